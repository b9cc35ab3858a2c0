import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

// The order creation has records of the same names with other fields.

export class RequestOrderDiscount {
  store_id = '';
}

export class ResponseOrderDiscountData {
  card_id = '';
  discount = 0;
  rule_explain = '';
  ticket_name = '';
}

export class ResponseOrderDiscount extends BaseResponse {
  data = listOf(ResponseOrderDiscountData);
}

export class RequestCreateFlightMarketXC {
  store_id = '';
  airline_company = '';
  start_time = '';
  flight_number: string[] = [];
  reference_price = 0;
}

export class ResponseCreateFlightMarketDate {
  store_id = '';
  discount_data = listOf(ResponseOrderDiscountData);
}

export class ResponseCreateFlightMarketXC extends BaseResponse {
  data = new ResponseCreateFlightMarketDate();
}

/** The tickets that make an order cheaper. */
export class ServiceOrderDiscount extends serviceClient('serviceOrderDiscount', {
  GetOrderDiscountList: call(RequestOrderDiscount, ResponseOrderDiscount),
  CreateFlightMarketXC: call(RequestCreateFlightMarketXC, ResponseCreateFlightMarketXC),
}) {}
