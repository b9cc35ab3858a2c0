/*
 * Serves two lottery services from one store, `crystalBalls`. Codes are first resolved to a thing
 * by `thingOf`, and what was opened or drawn is kept by person and thing.
 */
import { CardBagType } from '@/core/enumerations';
import { RandomChoseType, ServiceLottery } from '@/service/ServiceLottery';
import { ServiceMarketAdvertLottery } from '@/service/ServiceMarketAdvertLottery';
import { serve } from '../serve';
import { thingOf } from '../world/codeKinds';
import { crystalBalls } from '../world/crystalBalls';

export default [
  serve(ServiceLottery, {
    GetUserLotteryData({ user, request }) {
      const thing = thingOf(request.code);
      const already_open = crystalBalls.openedBy(user.id, thing);
      return { already_open, common_object_id: thing.id, title: thing.title };
    },
    RandomActivity: ({ user, request }) =>
      crystalBalls.draw(user.id, thingOf(request.code), request.number),
  }),

  serve(ServiceMarketAdvertLottery, {
    // Both prize calls read through `prizeOf` and differ in the kind they ask for; this one
    // spreads the prize into the reply, the other nests it as `coupon`.
    GetAdvertActivityPrize: ({ user }) => ({
      ...crystalBalls.prizeOf(user.id, RandomChoseType.RandomChoseType_Award),
      card_coupon_type: CardBagType.CardBagType_Ticket,
    }),
    GetInfinitePrize: ({ user }) => ({
      coupon: crystalBalls.prizeOf(user.id, RandomChoseType.RandomChoseType_Infinite),
    }),
  }),
];
