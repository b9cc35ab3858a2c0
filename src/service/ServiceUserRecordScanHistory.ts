import { BaseResponse, joined, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { DetailedPlace } from './records/DetailedPlace';

export class RequestSelectTimeDesc {
  skip_number = 0;
  page_size = 0;
}

/** A code that the user has scanned. */
export class ScanData {
  scan_record_id = '';
  image_id = '';
  /** The picture was uploaded by users. */
  is_self = false;
  /** The user's remark on it, if there is one. */
  name = '';
  code = '';
  /** What it leads to: 0 the people who met there, 1 the thing's own page. */
  resource_type = 0;
  create_time = '';
  /** `ScanCodeType` */
  common_object_type = 0;
  scan_address = '';
  /** The user has proved that the thing is theirs. */
  is_mine_authentication = false;
}

export class ResponseSelectTimeDesc extends BaseResponse {
  data = listOf(ScanData);
}

export class RequestSelectTimeDescByCommonType extends RequestSelectTimeDesc {
  /** `ScanCodeType` */
  common_type = 0;
}

export class RequestDeleteScanRecord {
  scan_record_id = '';
}

export class RequestInsertScanRecordAndLocation extends joined(
  class {
    code = '';
    /** `ScanCodeType` */
    scanner_type = 0;
    resource_type = 0;
  },
  DetailedPlace,
) {}

export class RequestSetCodeRemark {
  code = '';
  remark = '';
}

export class RequestSetCarBrandFriendRelation {
  friend_id = '';
  /** The plate. */
  common_car_brand = '';
}

/** The user's footprint: all that they have scanned, the newest first. */
export class ServiceUserRecordScanHistory extends serviceClient('serviceUserRecordScanHistory', {
  SelectTimeDesc: call(RequestSelectTimeDesc, ResponseSelectTimeDesc),
  SelectTimeDescByCommonType: call(RequestSelectTimeDescByCommonType, ResponseSelectTimeDesc),
  DeleteById: call(RequestDeleteScanRecord, BaseResponse),
  InsertUserRecordScanAndLocation: call(RequestInsertScanRecordAndLocation, BaseResponse),
  SetRemarkByCode: call(RequestSetCodeRemark, BaseResponse),
  SetCarBrandFriendRelation: call(RequestSetCarBrandFriendRelation, BaseResponse),
}) {}
