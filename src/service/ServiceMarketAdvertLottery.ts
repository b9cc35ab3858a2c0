import { BaseResponse } from '@/core/records';
import { ask, serviceClient } from '@/core/serviceClient';

export class CouponData {
  name = '';
  /** The last day on which it holds. */
  end_time = '';
  discount = 0;
}

export class RespPrizeData extends CouponData {
  card_coupon_type = 0;
}

export class ResponseGetAdvertActivityPrize extends BaseResponse {
  data = new RespPrizeData();
}

export class RandomInfinityPrizeData {
  prize_type = 0;
  coupon = new CouponData();
}

export class ResponseGetInfinitePrize extends BaseResponse {
  data = new RandomInfinityPrizeData();
}

/** The prize of the user's latest winning crystal ball. It counts only with the reply code 0. */
export class ServiceMarketAdvertLottery extends serviceClient('serviceMarketAdvertLottery', {
  GetAdvertActivityPrize: ask(ResponseGetAdvertActivityPrize),
  GetInfinitePrize: ask(ResponseGetInfinitePrize),
}) {}
