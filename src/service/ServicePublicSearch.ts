import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestSearchFor {
  search_text = '';
}

export class PublicSearchData {
  /** Of a user or of a group. */
  id = '';
  name = '';
  image = '';
  introduction = '';
  /** `SearchResponseType` */
  type = 0;
}

export class ResponseSearchFor extends BaseResponse {
  data = listOf(PublicSearchData);
}

export class ServicePublicSearch extends serviceClient('servicePublicSearch', {
  SearchFor: call(RequestSearchFor, ResponseSearchFor),
}) {}
