import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestGetTrainCodeDetailByCode {
  code = '';
}

export class ResponseTrainCodeDetailData {
  id = '';
  code = '';
  trainNumber = '';
  compartmentNumber = '';
  seatNumber = '';
}

export class ResponseGetTrainCodeDetail extends BaseResponse {
  data = new ResponseTrainCodeDetailData();
}

export class RequestUpsertTrainCodeInfo {
  code = '';
  train_number = '';
  compartment_number = '';
  seat_number = '';
}

/** The codes on train seats. */
export class ServiceTrainCode extends serviceClient('serviceTrainCode', {
  GetTrainCodeInfoByCode: call(RequestGetTrainCodeDetailByCode, ResponseGetTrainCodeDetail),
  UpsertTrainCode: call(RequestUpsertTrainCodeInfo, BaseResponse),
}) {}
