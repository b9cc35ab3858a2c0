import { BaseResponse, joined, listOf } from '@/core/records';
import { call, callOnce, serviceClient, uploadWith } from '@/core/serviceClient';
import { StreetPlace } from './records/DetailedPlace';
import { DeviceReport } from './records/DeviceReport';

export const ProtectStatus = {
  ProtectStatus_Normal: 0,
  ProtectStatus_Ing: 1,
  /** Has come to its end. */
  ProtectStatus_Expire: 2,
} as const;

export class RequestGetUserCurrentProtectInfo {}

export class CarBrandInfo {
  /** The plate that is guarded, if any. */
  car_brand = '';
}

export class CurrentProtectInfo {
  car_brand_info = new CarBrandInfo();
  /** `ProtectStatus` */
  protect_status = 0;
  /** How much the user has done for each part, in percent. */
  user_certification_score = 0;
  health_score = 0;
  urgent_contact_score = 0;
  protect_count = 0;
}

export class ResponseGetUserCurrentProtectInfo extends BaseResponse {
  data = new CurrentProtectInfo();
}

/** Names a plate. */
export class RequestChangeProtectStatus {
  car_brand = '';
}

/** Asks for a page of rows. */
export class RequestGetProtectHistory {
  skip_number = 0;
  page_size = 0;
}

/** A time for which a plate was guarded, in milliseconds. */
export class CarBrandHistory {
  car_brand = '';
  /** `ProtectStatus` */
  status = 0;
  end_time = 0;
  start_time = 0;
}

export class ResponseGetProtectHistory extends BaseResponse {
  data = listOf(CarBrandHistory);
}

export class RequestChoseRelationFromClaim {
  relation_claim_id: string[] = [];
}

export class IsProtectData {
  is_open = false;
}

export class ResponseGetIsProtect extends BaseResponse {
  data = new IsProtectData();
}

export class ResponseRelationData {
  id = '';
  name = '';
}

export class ResponseGetExistRelationList extends BaseResponse {
  data = listOf(ResponseRelationData);
}

export class RequestDeleteRelation {
  relation_claim_id = '';
}

export class RequestAddRelation {
  name = '';
  contact_address = '';
  phone = '';
  urgent_medicine = '';
}

export class RequestInsertProtectEmergencyContact {
  name = '';
  phone = '';
  /** `RelationType` */
  relation_type = 0;
  address = '';
}

export class RequestDeleteProtectEmergencyContact {
  id = '';
}

export class RequestSaveProtectEmergencyContact extends joined(
  RequestDeleteProtectEmergencyContact,
  RequestInsertProtectEmergencyContact,
) {}

export class RequestGetProtectEmergencyContactList {
  /** How many rows the caller already holds. */
  skip_count = 0;
}

export class EmergencyContactProtectData {
  /** Requests call it `id`. */
  id_ = '';
  created_time = '';
  name = '';
  phone = '';
  /** `RelationType` */
  relation_type = 0;
  address = '';
}

export class ResponseGetProtectEmergencyContactList extends BaseResponse {
  data = listOf(EmergencyContactProtectData);
}

export class RequestUpdateUserLocation extends StreetPlace {
  district = '';
  ad_code = '';
}

/** The guardian: it watches over a car and its owner. */
export class ServiceProtect extends serviceClient('serviceProtect', {
  GetUserCurrentProtectInfo: call(
    RequestGetUserCurrentProtectInfo,
    ResponseGetUserCurrentProtectInfo,
  ),
  /** Starts to guard a plate, or ends it. */
  ChangeProtectStatus: call(RequestChangeProtectStatus, BaseResponse),
  GetProtectHistory: call(RequestGetProtectHistory, ResponseGetProtectHistory),
  ChoseRelationFromClaim: call(RequestChoseRelationFromClaim, BaseResponse),
  GetIsProtect: call(RequestChangeProtectStatus, ResponseGetIsProtect),
  GetExistRelationList: call(RequestGetProtectHistory, ResponseGetExistRelationList),
  DeleteRelation: call(RequestDeleteRelation, BaseResponse),
  /** Comes with a photo of the person. */
  AddRelation: uploadWith(RequestAddRelation, BaseResponse, { isOnce: true }),
  InsertEmergencyContact: callOnce(RequestInsertProtectEmergencyContact, BaseResponse),
  SaveEmergencyContact: call(RequestSaveProtectEmergencyContact, BaseResponse),
  DeleteEmergencyContact: call(RequestDeleteProtectEmergencyContact, BaseResponse),
  GetEmergencyContactList: call(
    RequestGetProtectEmergencyContactList,
    ResponseGetProtectEmergencyContactList,
  ),
  OneClickAlarm: call(DeviceReport, BaseResponse),
  UpdateUserLocation: call(RequestUpdateUserLocation, BaseResponse),
}) {}
