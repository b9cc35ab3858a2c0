import { BaseResponse } from '@/core/records';
import { call, picture, serviceClient, uploadWith } from '@/core/serviceClient';

/** What a document proves. */
export const CertifyTarget = { CarBrand: 0, CompanyAddress: 1, HomeAddress: 2 } as const;

export const CertDocumentType = {
  IDCardFront: 0,
  IDCardBack: 1,
  VehicleLicense: 2,
  DriveLicense: 3,
  Passport: 4,
  HouseProperty: 5,
  BusinessLicense: 6,
  /** The user, holding the document. */
  Hander: 7,
} as const;

export const CertifyState = { UnSubmit: 0, Certifying: 1, Fail: 2, Success: 3 } as const;

export class RequestUploadCertFile {
  /** `CertifyTarget` */
  certification_type = 0;
  /** `CertDocumentType` */
  certification_file_type = 0;
}

export class RespUploadCertFileData {
  file_id = '';
}

export class ResponseUploadCertFile extends BaseResponse {
  data = new RespUploadCertFileData();
}

export class RequestGetCertifyStatus {
  /** The claimed plate or address; empty for other kinds. */
  id = '';
  /** `ScanCodeType` */
  type = 0;
}

export class ResponseGetCertifyStatusData {
  /** `CertifyState` */
  status = 0;
  submit_time = '';
}

export class ResponseGetCertifyStatus extends BaseResponse {
  data = new ResponseGetCertifyStatusData();
}

/** The documents that prove a claim. */
export class ServiceClaimCertFile extends serviceClient('serviceClaimCertFile', {
  UploadCertFile: uploadWith(RequestUploadCertFile, ResponseUploadCertFile),
  GetCertifyStatus: call(RequestGetCertifyStatus, ResponseGetCertifyStatus),
  LoadCertifyFile: picture,
}) {}
