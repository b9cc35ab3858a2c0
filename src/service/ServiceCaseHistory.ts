import { BaseResponse, joined, listOf, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';

/** By `clinic_center`. */
export const departments = [
  '内科',
  '外科',
  '儿科',
  '妇科',
  '眼科',
  '耳鼻喉科',
  '口腔科',
  '皮肤科',
  '中医科',
  '针灸推拿科',
  '心理咨询室',
];

export class RequestCreateCaseHistoryImage {
  /** For a visit that is not saved yet, the id of its health file. */
  case_history_id = '';
}

export class InsertCaseHistoryRequest {
  create_time = '';
  clinic_time = '';
  clinic_hospital = '';
  clinic_center = 0;
  clinic_description = '';
  clinic_pictures: string[] = [];
  case_report_id = '';
}

export class SaveCaseHistoryRequest extends joined(
  class {
    id_ = '';
  },
  InsertCaseHistoryRequest,
) {}

export class RequestGetCaseHistoryById {
  id = '';
}

/** One visit to a clinic. Its `id` goes back as `id_` when it is saved. */
export class CaseHistoryInfo extends joined(RequestGetCaseHistoryById, InsertCaseHistoryRequest) {}

export class RequestGetCaseHistoryByCaseReportId {
  case_report_id = '';
  skip_count = 0;
}

export class RequestDeleteCaseHistoryList {
  case_report_id = '';
}

export class ResponseGetCaseHistory extends BaseResponse {
  data = new CaseHistoryInfo();
}

export class ResponseGetCaseHistoryList extends BaseResponse {
  data = listOf(CaseHistoryInfo);
}

/** The clinic visits of a health file. */
export class ServiceCaseHistory extends serviceClient('serviceCaseHistory', {
  AddCaseHistoryImage: uploadWith(RequestCreateCaseHistoryImage, ResponseTexts),
  GetCaseHistoryImage: picture,
  InsertCaseHistory: callOnce(InsertCaseHistoryRequest, BaseResponse),
  SaveCaseHistory: call(SaveCaseHistoryRequest, BaseResponse),
  GetCaseHistoryById: call(RequestGetCaseHistoryById, ResponseGetCaseHistory),
  GetCaseHistoryList: call(RequestGetCaseHistoryByCaseReportId, ResponseGetCaseHistoryList),
  DeleteCaseHistory: call(RequestGetCaseHistoryById, BaseResponse),
  DeleteCaseHistoryList: call(RequestDeleteCaseHistoryList, BaseResponse),
}) {}
