import { BaseResponse, joined, listOf } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';

export class InsertEmergencyContactRequest {
  name = '';
  phone = '';
  /** 0 family, 1 friend, 2 colleague, 3 spouse. */
  relation_type = 0;
  address = '';
  case_report_id = '';
}

export class SaveEmergencyContactRequest extends joined(
  class {
    id = '';
  },
  InsertEmergencyContactRequest,
) {}

export class RequestGetEmergencyContactById {
  id = '';
}

export class EmergencyContactData {
  /** Goes back to the server as `id`. */
  id_ = '';
  created_time = '';
  name = '';
  phone = '';
  relation_type = 0;
  address = '';
  case_report_id = '';
}

export class ResponseGetEmergencyContact extends BaseResponse {
  data = new EmergencyContactData();
}

export class RequestGetEmergencyContactByCaseReportId {
  case_report_id = '';
  skip_count = 0;
}

export class ResponseGetEmergencyContactList extends BaseResponse {
  data = listOf(EmergencyContactData);
}

export class RequestDeleteEmergencyContact {
  id = '';
}

export class RequestDeleteEmergencyContactList {
  case_report_id = '';
}

/** Whom to reach when the person of a health archive needs help. */
export class ServiceCaseEmergencyContact extends serviceClient('serviceCaseEmergencyContact', {
  InsertEmergencyContact: callOnce(InsertEmergencyContactRequest, BaseResponse),
  SaveEmergencyContact: call(SaveEmergencyContactRequest, BaseResponse),
  GetEmergencyContactById: call(RequestGetEmergencyContactById, ResponseGetEmergencyContact),
  GetEmergencyContactList: call(
    RequestGetEmergencyContactByCaseReportId,
    ResponseGetEmergencyContactList,
  ),
  DeleteEmergencyContact: call(RequestDeleteEmergencyContact, BaseResponse),
  DeleteEmergencyContactList: call(RequestDeleteEmergencyContactList, BaseResponse),
}) {}
