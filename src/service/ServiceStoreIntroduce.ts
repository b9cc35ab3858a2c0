import { dataClient, post } from '@/core/dataClient';
import { listOf } from '@/core/records';

export const StoreGoodsType = { sale: 0, payForAnother: 1 } as const;

export class StoreGoodsRow {
  coupon_club_card_id = '';
  /** An address. */
  coupon_club_card_image = '';
  regulation = '';
  /** `StoreGoodsType` */
  type_id = 0;
  /** In fen. */
  price = 0;
  /** What the buyer pays of the full price, in per cent. */
  discount = 0;
  create_time = '';
}

export class StoreIntroduceInfo {
  /** An address. */
  user_photo = '';
  user_name = '';
  store_describe = '';
  /** The number of deals. */
  turnover = 0;
  phone = '';
  coupon_club_card_list = listOf(StoreGoodsRow);
}

/** A provider's store on the older market, as its visitors see it. */
export class ServiceStoreIntroduce extends dataClient('serviceStoreIntroduce', {
  callStoreInfo: post('GetStoreIntroduceInfo', (provide_user_id = '', create_time = '') => ({
    provide_user_id,
    create_time,
  })).giving(() => new StoreIntroduceInfo()),
  callApplyPay: post(
    'ApplyPay',
    (
      user_id = '',
      club_car_id = '',
      original_price = 0,
      discount_price = 0,
      pay_describe = '',
    ) => ({
      user_id,
      club_car_id,
      original_price,
      discount_price,
      pay_describe,
    }),
  ),
}) {}
