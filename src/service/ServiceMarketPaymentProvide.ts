import { BaseResponse, ResponseText } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';
import { methodsOfBothSides, RequestPaymentId } from './records/paymentOrders';

export class DemandToBeAcceptByPaymentID {
  order_id = '';
  seller_pay_money = 0;
}

/** A success with the code `Error_Money_Not_Enough` has accepted nothing. */
export class ResponseApplyOrder extends BaseResponse {
  data = new DemandToBeAcceptByPaymentID();
}

export class RequestApplyOrder {
  order_id = '';
  can_accept_money = 0;
}

export class RequestRefuseOrder {
  order_id = '';
  reject_explain = '';
}

export class RequestSend {
  order_id = '';
  /** The proof that the shop has been paid. */
  mark = '';
  certificate_image: string[] = [];
}

export class RequestUpdateProvide {
  payment_id = '';
  title = '';
  remark = '';
  /** A whole percent. */
  margin = 0;
  limit_start_time = '';
  limit_end_time = '';
  concessional_money = 0;
  concessional_discount = 0;
  concessional_upper = 0;
  concessional_lower = 0;
  images: string[] = [];
  /** `DiscountFrom` */
  discount_from_type = 0;
  discount_from_text = '';
  concessional_name = '';
}

/** The side of somebody who has a discount. */
export class ServiceMarketPaymentProvide extends serviceClient('serviceMarketPaymentProvide', {
  ...methodsOfBothSides,
  /** Takes on somebody's demand. */
  AcceptMarketPayment: callOnce(RequestPaymentId, ResponseApplyOrder),
  /** Accepts an order on the user's own offer. */
  ApplyOrder: call(RequestApplyOrder, ResponseApplyOrder),
  RefuseOrder: call(RequestRefuseOrder, ResponseText),
  Send: call(RequestSend, ResponseText),
  UpdateProvide: call(RequestUpdateProvide, ResponseText),
  StopProvide: call(RequestPaymentId, ResponseText),
  StartPayment: call(RequestPaymentId, ResponseText),
}) {}
