import { dataClient, post, postOnce } from '@/core/dataClient';
import { listOf } from '@/core/records';
import { OlderCardFacts } from './records/AddCardInfo';

/** A card or coupon that the store is to offer. */
export class StoreCardCouponInfo extends OlderCardFacts {
  unit_price = 0;
}

/** What can be changed of one that it offers. */
export class StoreCardCouponUpdate {
  id = '';
  card_name = '';
  card_image = '';
  useful_date = '';
  card_type = 0;
  send_price = 0;
  sale_price = 0;
  trade_type = 0;
  stock_num = 0;
}

export class StockPriceInfo {
  stock_num = 0;
  sell_price = 0;
}

/** A card of the card bag, with the terms on which it is offered. */
class OfferedBagCard extends StockPriceInfo {
  id = '';
}

const before = (create_time = '') => ({ create_time });

/** The older store, as its owner sees it. Prices are in fen. */
export class ServiceMineStore extends dataClient('serviceMineStore', {
  callMineStore: post('GetMineStoreInfo'),
  callGetStoreCoupons: post('GetStoreCoupons', before),
  callGetStoreCard: post('GetStoreCard', before),
  callStoreDescribe: post('SaveStoreDescribe', (store_describe = '') => ({ store_describe })),
  callDeleteCoupon: post('DeleteCoupon', (coupon_id = '', type_id = 0) => ({ coupon_id, type_id })),
  callGetStoreGoods: post('GetMineSotreGoodsList', before),
  callIncomeMoney: post('GetIncoumMoneyInfo'),
  callThisMonthIncomeMoney: post('GetThisMonthIncomeMoneyList', before),
  callStoreAddMemberCard: postOnce(
    'AddStoreCardCoupon',
    (card = new StoreCardCouponInfo()) => card,
  ),
  callBatchAddFromCardCoupon: postOnce(
    'BatchAddFromCardCoupon',
    (card_coupon_list = listOf(OfferedBagCard)) => ({ card_coupon_list }),
  ),
  callModifyStoreCardCoupon: post(
    'ModifyStoreCardCoupon',
    (card = new StoreCardCouponUpdate()) => card,
  ),
}) {}
