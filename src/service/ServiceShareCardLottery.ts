import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestMembershipCardDraw {
  shared_id = '';
  poi_id = '';
}

export class ResponseMembershipCardDrawData {
  store_id = '';
  /** The card that was won. */
  prize_name = '';
  /** 0: nothing was won. */
  price = 0;
}

export class ResponseMembershipCardDraw extends BaseResponse {
  data = new ResponseMembershipCardDrawData();
}

/** Whoever shows a shared card may draw for another one. */
export class ServiceShareCardLottery extends serviceClient('serviceShareCardLottery', {
  MembershipCardDraw: call(RequestMembershipCardDraw, ResponseMembershipCardDraw),
}) {}
