import { BaseResponse } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RequestSign {
  sign_address = '';
  /** The phone's local time. */
  sign_time = '';
}

export class ResponseSignData {
  /** The points after the sign-in. */
  sign_integral = 0;
  add_sign_integral = 0;
  /** Today included. */
  continous_sign_days = 0;
}

export class ResponseSign extends BaseResponse {
  data = new ResponseSignData();
}

export class ResponseGetMinePageInfoData {
  nick_name = '';
  header_image_id = '';
  sign_point = 0;
  /** `Certified_Status` of the real name. */
  store_authentication = 0;
  /** Empty until the store has been set up. */
  shop_name = '';
  /** `AccountType` */
  account_type = 0;
}

export class ResponseGetMinePageInfo extends BaseResponse {
  data = new ResponseGetMinePageInfoData();
}

export class ServiceMine extends serviceClient('serviceMine', {
  Sign: call(RequestSign, ResponseSign),
  GetMinePageInfo: ask(ResponseGetMinePageInfo),
}) {}
