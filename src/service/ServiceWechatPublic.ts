import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestUpsertWechatPublicInfo {
  code = '';
  name = '';
}

/** What users know of the codes of official accounts. */
export class ServiceWechatPublic extends serviceClient('serviceWechatPublic', {
  UpsertWechatPublicInfo: call(RequestUpsertWechatPublicInfo, BaseResponse),
}) {}
