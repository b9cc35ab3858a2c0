import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestGetOrderMealInfoByCode {
  code = '';
}

export class StoreData {
  name = '';
  address = '';
  has_wifi = false;
  has_bathroom = false;
  has_phone_order = false;
}

/** Its `code` is a `DataSourceType`. */
export class ResponseGetOrderMealInfoByCode extends BaseResponse {
  data = new StoreData();
}

export class RequestUpsertStoreInfo {
  code = '';
  /** The page that the code leads to. */
  source_html = '';
  poi_id = '';
  shop_name = '';
  shop_address = '';
  has_wifi = false;
  /** Comes back as `has_bathroom`. */
  has_bath_room = false;
  has_phone_order = false;
}

/** The shops behind the codes on restaurant tables. */
export class ServiceOrderMealCode extends serviceClient('serviceOrderMealCode', {
  GetOrderMealInfoByCode: call(RequestGetOrderMealInfoByCode, ResponseGetOrderMealInfoByCode),
  UpsertStoreInfo: call(RequestUpsertStoreInfo, BaseResponse),
}) {}
