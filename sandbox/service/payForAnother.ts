/*
 * Lets a buyer offer an order for which a seller is sought. Both sides work on one record in
 * matchings and read it through infoOf; the role given to seenBy tells which side asks.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { ServicePayForAnother } from '@/service/ServicePayForAnother';
import { serve } from '../serve';
import { type Matching, matchings } from '../world/matchings';

/** As the waiting page numbers its states. */
const [waitsForSeller, waitsForSettlement] = [2, 3];

/**
 * The state is derived, not stored: a record without sellerId shows 2, one with it 3. An amount of
 * 100 reduced by 20 gives 80 as actually_paid.
 */
const infoOf = ({ original_amount, reduce_amount, remark, sellerId, endsAt }: Matching) => ({
  order_status: sellerId ? waitsForSettlement : waitsForSeller,
  original_amount,
  reduce_amount,
  actually_paid: original_amount - reduce_amount,
  remark,
  effective_time: getFormatDateStr(endsAt),
});

export default serve(ServicePayForAnother, {
  BuyerApply: ({ user, request }) => matchings.add(user.id, request),
  GetApplyInfo: ({ user, request }) => infoOf(matchings.seenBy(user.id, request.order_id, 'buyer')),
  AddMateTime: ({ user, request }) => matchings.extend(user.id, request.order_id),
  SellerBrowseOrderInfo: ({ user, request }) =>
    infoOf(matchings.seenBy(user.id, request.order_id, 'seller')),
  SellerRobOrder: ({ user, request }) => matchings.grab(user.id, request.order_id),
});
