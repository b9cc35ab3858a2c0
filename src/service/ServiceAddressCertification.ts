import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { RespIdCardBackData, RespIdCardFrontData } from './records/idCard';

/** `front` and `back` are the identity card's sides. Pictures are the ids of uploaded files. */
export class RequestAddAddressCertificateFileInfo {
  /** The claimed address's. */
  id = '';
  front_photo = '';
  house_property_card = '';
  business_license = '';
  /** The claimant, holding the document. */
  hander_photo = '';
  front_name = '';
  front_national = '';
  /** 0 a man, 1 a woman. */
  front_sex = 0;
  front_birthday = '';
  front_address = '';
  front_id_card_number = '';
  front_reserve = '';
  back_photo = '';
  back_issue_authority = '';
  back_valid_period = '';
  back_valid_date = '';
  back_issue_date = '';
  back_reserve = '';
}

export class RequestGetAddressCertifyInfo {
  id = '';
}

export class RespGetAddressCertifyInfoData {
  id_card = new RespIdCardFrontData();
  id_card_back = new RespIdCardBackData();
  house_property_card = '';
  business_license = '';
  hander_photo = '';
}

export class ResponseGetAddressCertifyInfo extends BaseResponse {
  data = new RespGetAddressCertifyInfoData();
}

/** The documents that prove a claimed home or company. */
export class ServiceAddressCertification extends serviceClient('serviceAddressCertification', {
  AddAddressCertificateFileInfo: call(RequestAddAddressCertificateFileInfo, BaseResponse),
  GetAddressCertifyInfo: call(RequestGetAddressCertifyInfo, ResponseGetAddressCertifyInfo),
}) {}
