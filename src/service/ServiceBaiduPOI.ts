import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestRadiusPOI {
  query = '';
  countryCode = '';
  latitude = 0;
  province = '';
  cityCode = '';
  street = '';
  description = '';
  businessCircle = '';
  address = '';
  city = '';
  streetNumber = '';
  longitude = 0;
  country = '';
  adCode = '';
  /** In metres. */
  distance = '';
}

export class Location {
  lat = 0;
  lng = 0;
}

export class ResponseRadiusPOIData {
  name = '';
  /** The same as `name` for a shop without branches. */
  simple_name = '';
  location = new Location();
  address = '';
  province = '';
  city = '';
  area = '';
  street_id = '';
  detail = 0;
  /** Cards and offers keep it as `poi_id`. */
  uid = '';
}

export class ResponseRadiusPOI extends BaseResponse {
  data = listOf(ResponseRadiusPOIData);
}

export class RequestCityPOI {
  query = '';
  tag = '';
  region = '';
  city_limit = '';
  output = '';
  scope = '';
  filter = '';
  coord_type = '';
  ret_coordtype = '';
  page_size = '';
  page_num = '';
  ak = '';
  sn = '';
  timestamp = '';
}

/** Finds shops and other places. */
export class ServiceBaiduPOI extends serviceClient('serviceBaiduPOI', {
  GetPOISurrounding: call(RequestRadiusPOI, ResponseRadiusPOI),
  GetPOICity: call(RequestCityPOI, ResponseRadiusPOI),
}) {}
