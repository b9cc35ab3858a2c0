/*
 * Declares two calls keyed by `code`: one reads the description of a website, the other sends what
 * a user supplies about it. The reply has no fields for the name, type and key words that are
 * sent.
 */
import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestWebsiteDetailByCode {
  code = '';
}

export class ResponseWebsiteDetailData {
  description = '';
  id = '';
}

export class ResponseWebsiteDetail extends BaseResponse {
  data = new ResponseWebsiteDetailData();
}

export class RequestUpsertWebsiteInfo {
  code = '';
  website_type = '';
  key_words: string[] = [];
  name = '';
}

/** What users know of the web addresses that codes hold. */
export class ServiceWebsite extends serviceClient('serviceWebsite', {
  GetWebsiteDetailByCode: call(RequestWebsiteDetailByCode, ResponseWebsiteDetail),
  UpsertWebsiteInfo: call(RequestUpsertWebsiteInfo, BaseResponse),
}) {}
