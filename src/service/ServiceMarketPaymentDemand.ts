import { BaseResponse, ResponseText, required } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';
import { methodsOfBothSides, RequestPaymentId, RequestWithPassword } from './records/paymentOrders';

/** For the user's own demand it names nothing but that. */
export class RequestCreateOrder {
  payment_id = '';
  /** The bill, in fen. */
  need_pay_total_amount = 0;
  /** What the bill is for. */
  concessional_name = '';
  bill_image: string[] = [];
  is_accept_sys_matching = false;
  actual_payment = 0;
}

export class ApplyPayForOther {
  order_id = required('');
  /** To be paid now, in fen. */
  amount_money = required(0);
  order_number = '';
}

export class ResponseCreateOrder extends BaseResponse {
  data = new ApplyPayForOther();
}

export class RequestUpdateDemand {
  payment_id = '';
  title = '';
  remark = '';
  /** In fen. */
  margin = 0;
  concessional_name = '';
  images: string[] = [];
  limit_start_time = '';
  limit_end_time = '';
  amount_total = 0;
  /** `HopeConcessional` */
  hope_concessional_type = 0;
  min_concessional = 0;
  min_money = 0;
}

/** The side of somebody who has a bill and wants a discount on it. */
export class ServiceMarketPaymentDemand extends serviceClient('serviceMarketPaymentDemand', {
  ...methodsOfBothSides,
  CreateOrder: callOnce(RequestCreateOrder, ResponseCreateOrder, {
    // An own demand has one order, which a server that is asked again gives again.
    isOnce: ({ need_pay_total_amount }) => need_pay_total_amount > 0,
  }),
  Receive: call(RequestWithPassword, ResponseText),
  UpdateDemand: call(RequestUpdateDemand, ResponseText),
  StopDemand: call(RequestPaymentId, ResponseText),
}) {}
