import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { RespIdCardBackData, RespIdCardFrontData } from './records/idCard';

/** A photo is the id of an uploaded file; a sex is 0 for a man and 1 for a woman. */
class CarDocuments {
  /** The claimed plate's. */
  id = '';
  vehicle_license_identity_photo = '';
  vehicle_license_identity_number = '';
  vehicle_license_vehicle_type = '';
  vehicle_license_vehicle_owner = '';
  vehicle_license_address = '';
  vehicle_license_brand_model = '';
  vehicle_license_identification_code = '';
  vehicle_license_engine_number = '';
  vehicle_license_register_date = '';
  vehicle_license_release_date = '';
  vehicle_license_use_nature = '';
  vehicle_license_reserve_data = '';
  drive_license_identity_number = '';
  drive_license_identity_photos = '';
  drive_license_name = '';
  drive_license_sex = 0;
  drive_license_address = '';
  drive_license_birth_day = '';
  drive_license_release_date = '';
  drive_license_quasi_driving_type = '';
  drive_license_valid_start_date = '';
  drive_license_valid_end_date = '';
  drive_license_valid_period = '';
  drive_license_reserve_data = '';
  id_card_front_photo = '';
  id_card_number = '';
  id_card_name = '';
  id_card_national = '';
  id_card_sex = 0;
  id_card_birthday = '';
  id_card_address = '';
  id_card_reserve = '';
}

/** The earlier form, with a passport in place of the identity card's back. */
export class RequestAddCarBrandCertificateFileInfo extends CarDocuments {
  passport_identity_number_mrz = '';
  passport_identity_number = '';
  passport_identity_photo = '';
  passport_chinese_name = '';
  passport_english_name = '';
  passport_sex = 0;
  passport_birth_day = '';
  passport_valid_date = '';
  passport_issue_country = '';
  passport_english_family_name = '';
  passport_english_given_name = '';
  passport_mrz_1 = '';
  passport_mrz_2 = '';
  passport_holder_country = '';
  passport_birth_place = '';
  passport_issue_place = '';
  passport_issue_date = '';
  passport_rfidmrz = '';
  passport_ocrmrz = '';
  passport_birth_place_pinyin = '';
}

export class RequestAddCertificateFileInfoVer0p1p3 extends CarDocuments {
  id_card_back_photo = '';
  id_card_back_issue_authority = '';
  id_card_back_valid_period = '';
  id_card_back_valid_date = '';
  id_card_back_issue_date = '';
  id_card_back_reserve = '';
}

export class RequestGetCarBrandCertifyInfo {
  id = '';
}

export class RespVehicleLicenseData {
  identity_photo = '';
  identity_number = '';
  vehicle_type = '';
  vehicle_owner = '';
  address = '';
  brand_model = '';
  identification_code = '';
  engine_number = '';
  register_date = '';
  release_date = '';
  use_nature = '';
  reserve_data = '';
}

export class RespDriveLicenseData {
  identity_number = '';
  identity_photos = '';
  name = '';
  sex = 0;
  address = '';
  birth_day = '';
  release_date = '';
  quasi_driving_type = '';
  valid_start_date = '';
  valid_end_date = '';
  valid_period = '';
  reserve_data = '';
}

export class RespCarbrandCertifyInfoData {
  vehicle_license = new RespVehicleLicenseData();
  drive_license = new RespDriveLicenseData();
  id_card = new RespIdCardFrontData();
  id_card_back = new RespIdCardBackData();
}

export class ResponseGetCarBrandCertifyInfo extends BaseResponse {
  data = new RespCarbrandCertifyInfoData();
}

/** The documents that prove a claimed plate. */
export class ServiceCarBrandCertification extends serviceClient('serviceCarBrandCertification', {
  AddCertificateFileInfo: call(RequestAddCarBrandCertificateFileInfo, BaseResponse),
  AddCertificateFileInfoVer0p1p3: call(RequestAddCertificateFileInfoVer0p1p3, BaseResponse),
  GetCarBrandCertifyInfo: call(RequestGetCarBrandCertifyInfo, ResponseGetCarBrandCertifyInfo),
}) {}
