import { BaseResponse, joined, listOf, ResponseTexts } from '@/core/records';
import { call, picture, serviceClient, upload } from '@/core/serviceClient';
import { DetailedPlace } from './records/DetailedPlace';

export class RequestGetCommonMedicineByCode extends joined(
  class {
    code = '';
  },
  DetailedPlace,
) {}

export class ResponseGetCommonMedicineData {
  medicine_id = '';
  /** Empty: nobody knows this medicine yet. */
  goods_name = '';
  english_name = '';
  company_name = '';
  code_id = '';
  address = '';
  orientation_symptom = '';
  element = '';
  functions = '';
  usage = '';
  untoward_effect = '';
  taboo = '';
  time_validity = '';
  notice = '';
  storage = '';
  price = 0;
  image_id = '';
  image_ids: string[] = [];
  is_collected = false;
  license_number = '';
  specification = '';
  category_name = '';
  company_phone = '';
  company_address = '';
}

/** Its `code` is a `DataSourceType`. */
export class ResponseGetCommonMedicine extends BaseResponse {
  data = new ResponseGetCommonMedicineData();
}

export class RequestGetCommonMedicineById {
  id = '';
}

/** What a user knows of a medicine. */
export class RequestUpsertMedicineInfo {
  code = '';
  /** `ScanCodeType` */
  code_type = 0;
  /** Comes back as `goods_name`. */
  medicine_name = '';
  company_name = '';
  element = '';
  price = 0;
  usage = '';
  image_ids: string[] = [];
  cover_image = '';
  license_number = '';
  specification = '';
  orientation_symptom = '';
  taboo = '';
  storage = '';
  notice = '';
  untoward_effect = '';
  category_name = '';
  company_phone = '';
  company_address = '';
}

export class RequestGetMedicineHistory {
  skip_number = 0;
  limit = 0;
}

export class ScanMedicineHistory {
  medicine_name = '';
  usage = '';
  taboo = '';
  notice = '';
  keyword = '';
  interaction = '';
  scan_time = '';
}

export class ResponseGetMedicineHistory extends BaseResponse {
  data = listOf(ScanMedicineHistory);
}

/** Medicines known by the code on their package. */
export class ServiceCommonMedicine extends serviceClient('serviceCommonMedicine', {
  GetCommonMedicineInfoByCode: call(RequestGetCommonMedicineByCode, ResponseGetCommonMedicine),
  GetCommonMedicineInfoById: call(RequestGetCommonMedicineById, ResponseGetCommonMedicine),
  UpsertMedicineInfo: call(RequestUpsertMedicineInfo, BaseResponse),
  GetMedicineHistory: call(RequestGetMedicineHistory, ResponseGetMedicineHistory),
  MedicineImageUpload: upload(ResponseTexts),
  /** Pictures that users uploaded. */
  GetUserDataImageData: picture,
  /** Pictures of the library itself. */
  GetCommonImageData: picture,
}) {}
