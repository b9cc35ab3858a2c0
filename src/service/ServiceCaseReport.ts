import { BaseResponse, joined, listOf, ResponseTexts, required } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';
import { EmergencyContactData } from './ServiceCaseEmergencyContact';

/** The reply's code for a band that is bound to nobody yet. */
export const labelNotBound = 4054;

export class RequestInsertCaseReport {
  patient_name = '';
  /** 0 woman, 1 man. */
  patient_sex = 0;
  patient_birthday = '';
  patient_address = '';
  /** A, B, AB, O, Rh positive, Rh negative, not given. */
  patient_blood_type = 0;
  /** `RelationType` */
  patient_relation_type = 0;
  medicine_allergy_history = '';
  /** Words joined by commas. */
  food_allergy_history = '';
  special_medicine_record = '';
  medicine_recent = '';
  health_product_recent = '';
  /** One id each, which is empty without a picture. */
  id_card_front_picture_id: string[] = [];
  id_card_back_picture_id: string[] = [];
  id_card_with_hand_picture_id: string[] = [];
  phone_number = '';
  special_medicine_record_description = '';
}

export class RequestGetCaseReportById {
  id = '';
}

/** Replaces the whole file. */
export class RequestSaveCaseReport extends joined(
  RequestGetCaseReportById,
  RequestInsertCaseReport,
) {}

/** The health file of one person. */
export class CaseReportInfo extends RequestInsertCaseReport {
  /** A reply without it is no file: its defaults would read as a woman of blood type A. */
  id = required('');
  create_time = '';
  user_id = '';
}

export class RequestCaseReportList {
  /** How many rows the caller already holds. */
  skip_count = 0;
}

export class RequestGetMineCaseReport {}

export class RequestCreateCaseReportImage {
  /** Empty for a file that is not saved yet, and for a family member's portrait. */
  case_report_id = '';
}

export class RequestInsertFamilyCaseReport {
  head_image_id: string[] = [];
  address = '';
  phone_number = '';
  name = '';
  emergency_medicine = '';
}

export class RequestSaveFamilyCaseReport extends joined(
  RequestGetCaseReportById,
  RequestInsertFamilyCaseReport,
) {}

export class RequestGetFamilyCaseReportFromAppScanner {
  /** What follows the last slash of a band's code. */
  label_id = '';
}

export class RequestBindCaseReport {
  case_report_id = '';
  label_id = '';
  label_title = '';
}

/** A claimed family member. The id is that of a health file, too. */
export class FamilyCaseReportInfo {
  id = '';
  name = '';
  address = '';
  phone_number = '';
  head_image_id: string[] = [];
  emergency_medicine = '';
}

export class FamilyCaseReportFromAppScanner extends FamilyCaseReportInfo {
  /** Whether the one who scans is certified as police or medical staff: `Certified_Status`. */
  certified_status = 0;
  emergency_contacts = listOf(EmergencyContactData);
}

/** For a sex or a blood type that nobody has given: 0 would read as a woman, or as type A. */
export const notKnown = -1;

/** A file as it is read: what the server leaves out is not known. */
class KeptCaseReport extends CaseReportInfo {
  override patient_sex = notKnown;
  override patient_blood_type = notKnown;
}

export class ResponseGetCaseReport extends BaseResponse {
  data: CaseReportInfo = new KeptCaseReport();
}

export class ResponseGetCaseReportList extends BaseResponse {
  data: CaseReportInfo[] = listOf(KeptCaseReport);
}

export class ResponseGetFamilyCaseReportFromAppScanner extends BaseResponse {
  data = new FamilyCaseReportFromAppScanner();
}

export class ResponseFamilyCaseReportListFromSmallProgram extends BaseResponse {
  data = listOf(FamilyCaseReportInfo);
}

/** Health files, and the lighter ones of claimed family members, which a band can lead to. */
export class ServiceCaseReport extends serviceClient('serviceCaseReport', {
  InsertCaseReport: callOnce(RequestInsertCaseReport, BaseResponse),
  SaveCaseReport: call(RequestSaveCaseReport, BaseResponse),
  GetCaseReport: call(RequestGetCaseReportById, ResponseGetCaseReport),
  GetCaseReportList: call(RequestCaseReportList, ResponseGetCaseReportList),
  /** Deletes family members, too. */
  DeleteCaseReport: call(RequestGetCaseReportById, BaseResponse),
  /** The user's own file, in a list that is empty without one. */
  GetMineCaseReport: call(RequestGetMineCaseReport, ResponseGetCaseReportList),
  CreateCaseReportImage: uploadWith(RequestCreateCaseReportImage, ResponseTexts),
  ReadCaseReportImage: picture,
  InsertFamilyCaseReport: callOnce(RequestInsertFamilyCaseReport, BaseResponse),
  SaveFamilyCaseReport: call(RequestSaveFamilyCaseReport, BaseResponse),
  GetFamilyCaseReportByScanner: call(
    RequestGetFamilyCaseReportFromAppScanner,
    ResponseGetFamilyCaseReportFromAppScanner,
  ),
  GetFamilyCaseReportList: call(
    RequestCaseReportList,
    ResponseFamilyCaseReportListFromSmallProgram,
  ),
  BindCaseReportWithLabel: call(RequestBindCaseReport, BaseResponse),
}) {}
