import { BaseResponse, joined, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { DiscountTicket, FoundFlight } from './records/discounts';

// The order creation has records of the same names with other fields.

export class RequestOrderDiscount {
  store_id = '';
}

export class ResponseOrderDiscount extends BaseResponse {
  data = listOf(DiscountTicket);
}

export class RequestCreateFlightMarketXC extends joined(RequestOrderDiscount, FoundFlight) {}

export class ResponseCreateFlightMarketDate {
  store_id = '';
  discount_data = listOf(DiscountTicket);
}

export class ResponseCreateFlightMarketXC extends BaseResponse {
  data = new ResponseCreateFlightMarketDate();
}

/** The tickets that make an order cheaper. */
export class ServiceOrderDiscount extends serviceClient('serviceOrderDiscount', {
  GetOrderDiscountList: call(RequestOrderDiscount, ResponseOrderDiscount),
  CreateFlightMarketXC: call(RequestCreateFlightMarketXC, ResponseCreateFlightMarketXC),
}) {}
