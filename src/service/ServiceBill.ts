import { BaseResponse, listOf, required } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestGetBill {
  /** `yyyy-MM-dd hh:mm:ss`: the page begins before it. */
  time = '';
}

export class ResponseGetBillData {
  id = '';
  title = '';
  info = '';
  time = '';
  money = required(0);
  img = '';
  /** `Bill_Type` */
  type = 0;
  /** Despite its name, true for money that has left. */
  is_income = false;
}

export class ResponseGetBill extends BaseResponse {
  data = listOf(ResponseGetBillData);
}

export class RequestBillDetail {
  /** Of a bill, or of the order that it is for. */
  id = '';
}

export class ResponseBillDetailData {
  title = '';
  order_number = '';
  pay_money = required(0);
  bill_type = '';
  /** `PayWay` */
  pay_type = 0;
  description = '';
  create_time = '';
  commodity_order_number = '';
}

export class ResponseBillDetail extends BaseResponse {
  data = new ResponseBillDetailData();
}

export class ServiceBill extends serviceClient('serviceBill', {
  GetBill: call(RequestGetBill, ResponseGetBill),
  BillDetail: call(RequestBillDetail, ResponseBillDetail),
}) {}
