import { BaseResponse, ResponseText, required } from '@/core/records';
import { call } from '@/core/serviceClient';
import { RequestOrderId } from './Order';

export class RequestPaymentId {
  payment_id = '';
}

/** An order to pay for another or to pool a bill, as both its sides see it. Money is in fen. */
export class ViewOrderDetail {
  pay_shop_name = '';
  branch_name = '';
  title = '';
  /** The bill. */
  amount_total = required(0);
  /** What is left of it after the concession. */
  total_pay_amount = required(0);
  /** Percent or fen, by the kind: see `depositOf`. */
  margin = 0;
  payment_id = '';
  payment_type = 0;
  concessional_money = 0;
  concessional_discount = 0;
  /** Since when the provider waits for the receipt; empty until the shop is paid. */
  wait_confirm_time = '';
  /** `OrderState` */
  order_status = required(0);
  /** `OrderRefundFlow` */
  order_refund_flow = 0;
  /** `UserMarketPaymentType` */
  user_market_payment_type = 0;
  service_charge = 0;
  order_number = '';
}

export class ResponseViewOrderDetail extends BaseResponse {
  data = new ViewOrderDetail();
}

export class RequestWithEvidence {
  order_id = '';
  explain = '';
  images: string[] = [];
}

export class RequestWithPassword {
  order_id = '';
  /** The digest of `provePayPassword`, and the time that went into it. */
  pay_password = '';
  verify_time = '';
}

/** What either side can do with an order. The service that is called tells which side it is. */
export const methodsOfBothSides = {
  ViewOrderDetail: call(RequestOrderId, ResponseViewOrderDetail),
  /** Asks to end the order without a penalty. */
  Refund: call(RequestWithEvidence, ResponseText),
  Reject: call(RequestWithEvidence, ResponseText),
  Agree: call(RequestWithPassword, ResponseText),
  /** Ends the order, and pays the deposit to the other side. */
  Cancel: call(RequestWithPassword, ResponseText),
  RequestServices: call(RequestOrderId, ResponseText),
};
