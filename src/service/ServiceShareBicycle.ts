import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestGetBicycleInfoByCode {
  code = '';
}

export class ShareBicycleData {
  share_bicycle_id = '';
  brand = '';
  number = '';
}

export class ResponseGetBicycleInfo extends BaseResponse {
  data = new ShareBicycleData();
}

export class RequestUpsertShareBicycle {
  code = '';
  brand = '';
}

export class ServiceShareBicycle extends serviceClient('serviceShareBicycle', {
  GetShardBicycleInfoByCode: call(RequestGetBicycleInfoByCode, ResponseGetBicycleInfo),
  UpsertCustomShareBicycleData: call(RequestUpsertShareBicycle, BaseResponse),
}) {}
