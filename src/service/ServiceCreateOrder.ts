import { BaseResponse, joined, listOf, ResponseText, required } from '@/core/records';
import { ask, call, callOnce, serviceClient } from '@/core/serviceClient';
import { UnifyOrderServiceResponse } from '@/core/UnifyOrderServiceResponse';
import { DiscountTicket, FoundFlight } from './records/discounts';
import { ReceiveAddressInfo } from './records/ReceiveAddressInfo';
import { RequestFund } from './records/RequestFund';

export class RequestGetCreateOrderViewData {
  /** What is to be bought. */
  store_id = '';
  /** Empty: the user's default address. */
  address_id = '';
}

/** A coupon that can be used for an order. */
export class ResponseOrderDiscountData extends DiscountTicket {
  /** It also waives the delivery fee. */
  free_package = false;
}

export class GetExpressFee {
  shop_name = '';
  seller_personal_info_image = '';
  express_fee = 0;
  receive_address = new ReceiveAddressInfo();
  discount_data = listOf(ResponseOrderDiscountData);
}

export class ResponseGetCreateOrderViewData extends BaseResponse {
  data = new GetExpressFee();
}

export class RequestCreateOrder {
  receiver_address_id = '';
  store_id = '';
  /** The coupon used, if any. */
  card_bag_id = '';
  buy_count = 0;
  buyer_remark = '';
}

export class ResponseCreateOrderData {
  order_id = required('');
  order_number = '';
  /** What is left to pay. */
  total_money = required(0);
}

export class ResponseCreateOrder extends BaseResponse {
  data = new ResponseCreateOrderData();
}

export class RequestRecharge {
  /** `PayWay`, 0 when a coupon covers all. */
  pay_type = 0;
  price = 0;
  card_bag_id = '';
}

export class AdvanceOrderInfo {
  /** For Alipay. */
  advance_order_info = '';
  wx_order_info = new UnifyOrderServiceResponse();
  order_id = '';
  /** 0: the money is there already. */
  pay_amount = required(0);
}

export class ResponseRecharge extends BaseResponse {
  data = new AdvanceOrderInfo();
}

/** The lists run side by side, one entry a passenger. */
export class RequestCreateAirlineOrder {
  store_id = '';
  card_bag_id = '';
  name: string[] = [];
  /** 1 male, 2 female. */
  sex: number[] = [];
  passport: string[] = [];
  country: string[] = [];
  birthday: string[] = [];
  buy_num = 0;
  buyer_remark = '';
}

/** Turns a flight coupon and a flight into something that can be ordered. */
export class RequestCreateFlightMarketXC extends joined(
  class {
    card_bag_id = '';
    airline_company_image = '';
  },
  FoundFlight,
) {}

export class ResponseCreateFlightMarketDate {
  store_id = '';
  discount_data = listOf(ResponseOrderDiscountData);
}

export class ResponseCreateFlightMarketXC extends BaseResponse {
  data = new ResponseCreateFlightMarketDate();
}

export class ResponseGetBalanceAccountAndTicketData {
  account_balance = required(0);
  discount_data = listOf(ResponseOrderDiscountData);
}

export class ResponseGetBalanceAccountAndTicket extends BaseResponse {
  data = new ResponseGetBalanceAccountAndTicketData();
}

export class ServiceCreateOrder extends serviceClient('serviceCreateOrder', {
  GetCreateOrderViewData: call(RequestGetCreateOrderViewData, ResponseGetCreateOrderViewData),
  CreateOrder: callOnce(RequestCreateOrder, ResponseCreateOrder),
  CreateRechargeOrder: call(RequestRecharge, ResponseRecharge),
  CreateDrawDepositsOrder: callOnce(RequestFund, ResponseText),
  CreateAirlineOrder: callOnce(RequestCreateAirlineOrder, ResponseCreateOrder),
  CreateFlightMarketXC: call(RequestCreateFlightMarketXC, ResponseCreateFlightMarketXC),
  GetBalanceAccountAndTicket: ask(ResponseGetBalanceAccountAndTicket),
}) {}
