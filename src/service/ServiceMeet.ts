import { BaseResponse, joined, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { DetailedPlace } from './records/DetailedPlace';
import { GoodsInfo, PublicProfile, UserLabel } from './ServicePersonalInfo';

/** Registers a visit to a code, and asks for a page of the others who were there. */
export class RequestMeet extends joined(
  class {
    code = '';
    /** The user's own entry counts as the first. */
    skip_number = 0;
    page_size = 0;
  },
  DetailedPlace,
) {
  district = '';
  /** `ScanCodeType` */
  scanner_type = 0;
}

export class ResponseScannerData {
  user_meet_id = '';
  surround_user_meet_id: string[] = [];
  /** Empty while nobody knows the thing's name. */
  title = '';
  /** What comments, rooms and collections hang on. */
  common_object_id = '';
  /** Of the record of the goods, book or medicine. */
  detail_object_id = '';
  /** The user is hidden from the others at this code. */
  is_closed = false;
}

export class ResponseMeet extends BaseResponse {
  data = new ResponseScannerData();
}

export class RequestMeetSimplePersonalInfo {
  current_meet_id = '';
  /** Without any, the user's own card comes. */
  meet_ids: string[] = [];
  scan_text = '';
}

export class UserMeetSimplePersonalInfo extends PublicProfile {
  meet_id = '';
  /** As finely as the person allows; empty when not at all. */
  current_address = '';
  /** In kilometres. */
  current_distance = 0;
}

export class ResponseMeetSimplePersonalInfo extends BaseResponse {
  data = listOf(UserMeetSimplePersonalInfo);
}

export class RequestMeetPersonalInfo extends RequestMeetSimplePersonalInfo {
  recent_Goods_count = 0;
  recent_day_num = 0;
}

export class UserMeetPersonalInfo extends UserMeetSimplePersonalInfo {
  labels = listOf(UserLabel);
  is_friend = false;
  location: unknown[] = [];
  recent_goods = listOf(GoodsInfo);
}

export class ResponseMeetPersonalInfo extends BaseResponse {
  data = listOf(UserMeetPersonalInfo);
}

export class RequestChangeViewStatus {
  /** What the code says. */
  code_id = '';
  is_closed = false;
}

/** How finely others are told where the user scanned a code. */
export const locationStatusRage = {
  default: 0,
  province: 1,
  city: 2,
  district: 3,
  street: 4,
  hidden: 5,
} as const;

export class RequestSetAddressShowStatus {
  /** `locationStatusRage` */
  show_status = 0;
}

/** People meet by scanning the same code. */
export class ServiceMeet extends serviceClient('serviceMeet', {
  GetMeetInfo: call(RequestMeet, ResponseMeet),
  GetUserMeetSimplePersonalInfo: call(
    RequestMeetSimplePersonalInfo,
    ResponseMeetSimplePersonalInfo,
  ),
  ChangeViewStatus: call(RequestChangeViewStatus, BaseResponse),
  SetAddressShowStatus: call(RequestSetAddressShowStatus, BaseResponse),
}) {
  static readonly ActionGetUserPersonalInfo = {
    action: 'serviceMeet_GetUserPersonalInfo',
    title: '',
    description: '',
  };
}
