import { BaseResponse, listOf, ResponseText } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { RequestOrderId } from './records/Order';

export class RequestGetPaymentOrderListByUserId {
  /** That of the last row held, 0 for the first page. */
  timestamp = 0;
}

export class GetPaymentOrderListByUserId {
  order_id = '';
  title = '';
  pay_shop_name = '';
  branch_name = '';
  user_market_payment_type = 0;
  total_amount = 0;
  amount_after_discount = 0;
  /** `OrderState` */
  order_status = 0;
  margin = 0;
  /** The user is the demander. */
  is_buyer = false;
  timestamp = 0;
  /** A server may add these two for an order whose offer is the user's own and still published. */
  is_mine = false;
  status = -1;
}

export class ResponseGetPaymentOrderListByUserId extends BaseResponse {
  data = listOf(GetPaymentOrderListByUserId);
}

/** One step of a dispute. */
export class DisputeFlow {
  is_mine = false;
  reason = '';
  explain = '';
  images: string[] = [];
}

export class ResponseDisputeFlow extends BaseResponse {
  data = listOf(DisputeFlow);
}

/** The user's orders to pay for another or to pool a bill, on either side. */
export class ServicePaymentOrder extends serviceClient('servicePaymentOrder', {
  GetPaymentOrderListByUserId: call(
    RequestGetPaymentOrderListByUserId,
    ResponseGetPaymentOrderListByUserId,
  ),
  DisputeFlow: call(RequestOrderId, ResponseDisputeFlow),
  DeleteProvideOrder: call(RequestOrderId, ResponseText),
  DeleteDemandOrder: call(RequestOrderId, ResponseText),
}) {}
