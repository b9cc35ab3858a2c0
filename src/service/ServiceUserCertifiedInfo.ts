import { BaseResponse, joined, listOf, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';

/** What is certified: who somebody is, or that they are police or medical staff. */
export const CertifiedInfoType = { realName: 0, role: 2 } as const;

/** To whom health files are open. */
export const RescuerRole = { police: 1, medicalStaff: 2 } as const;

export class RequestInsertCertifiedInfo {
  name = '';
  /** 0 woman, 1 man. */
  sex = 0;
  nationality = '';
  birthday = '';
  address = '';
  /** 0 identity card, 1 passport, 2 permit for Hong Kong and Macau. */
  identity_type = 0;
  /** Of a role: the police badge's number. */
  identity_number = '';
  /** Front and back, each empty without a picture. A role has one. */
  identity_photos: string[] = [];
  /** `Certified_Status`, which only the server sets. */
  status = 0;
}

class Overwritten {
  /** The record's `_id`. */
  id_ = '';
}

export class RequestSaveCertifiedInfo extends joined(Overwritten, RequestInsertCertifiedInfo) {}

export class CertifiedInfo extends RequestInsertCertifiedInfo {
  /** Empty while the user has handed in nothing. */
  _id = '';
  create_time = '';
  status_modify_reason = '';
  /** `CertifiedInfoType` */
  certified_info_type = 0;
  /** `RescuerRole` */
  small_program_user_identity_type = 0;
}

export class RequestGetCertifiedInfo {
  certified_info_type = 0;
}

export class RequestGetCertifiedInfoList {
  skip_count = 0;
}

export class RequestCreateCertifiedImage {
  certified_info_id = '';
}

export class RequestInsertCertifiedAuthInfo {
  identity_number = '';
  identity_photos: string[] = [];
  certified_info_type = 0;
  small_program_user_identity_type = 0;
}

export class RequestSaveCertifiedAuthInfo extends joined(
  Overwritten,
  RequestInsertCertifiedAuthInfo,
) {}

export class ResponseGetCertifiedInfo extends BaseResponse {
  data = new CertifiedInfo();
}

export class ResponseGetCertifiedInfoList extends BaseResponse {
  data = listOf(CertifiedInfo);
}

/** What the user has handed in to be certified, and how its review stands. */
export class ServiceUserCertifiedInfo extends serviceClient('serviceUserCertifiedInfo', {
  InsertCertifiedInfo: callOnce(RequestInsertCertifiedInfo, BaseResponse),
  SaveCertifiedInfo: call(RequestSaveCertifiedInfo, BaseResponse),
  GetCertifiedInfo: call(RequestGetCertifiedInfo, ResponseGetCertifiedInfo),
  GetCertifiedInfoList: call(RequestGetCertifiedInfoList, ResponseGetCertifiedInfoList),
  CreateCertifiedImage: uploadWith(RequestCreateCertifiedImage, ResponseTexts),
  ReadCertifiedImage: picture,
  InsertCertifiedAuthInfo: callOnce(RequestInsertCertifiedAuthInfo, BaseResponse),
  SaveCertifiedAuthInfo: call(RequestSaveCertifiedAuthInfo, BaseResponse),
}) {}
