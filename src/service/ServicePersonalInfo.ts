import { BaseResponse, listOf, ResponseText } from '@/core/records';
import { ask, call, callOnce, picture, serviceClient, upload } from '@/core/serviceClient';

export class RequestSavePersonalInfo {
  nick_name = '';
  company_name = '';
  name = '';
  duty = '';
  phone = '';
  email = '';
  address = '';
  net = '';
  phone_switch = false;
  email_switch = false;
  birthday = '';
  sex = 0;
  /** Who may add the user as a friend: `FriendAllowTypeServer`. */
  allow_type = 0;
  self_signature = '';
  location = '';
  remark = '';
  profession = '';
  industry = '';
  constellation = 0;
  header_image_id = '';
}

export class UserLabel {
  label = '';
  comments = 0;
}

export class ResponsePersonalInfoData extends RequestSavePersonalInfo {
  sign = 0;
  user_id = '';
  certificate_status = 0;
  labels = listOf(UserLabel);
  account_type = 0;
  auto_match_phone_contact = false;
  /** The ways in which others may add the user: 1 by account id, 2 by phone number. */
  add_model: number[] = [];
  account_id = 0;
  is_bind_wx = false;
  can_bind_promote_user = false;
  meet_show_status = 0;
  protect_car_brand = '';
}

export class ResponseGetPersonalInfo extends BaseResponse {
  data = new ResponsePersonalInfoData();
}

export class RequestGetUnFriendPersonalInfo {
  user_id = '';
}

export class UnFriendPersonalInfoData {
  name = '';
  header_image_id = '';
}

export class ResponseGetUnFriendPersonalInfo extends BaseResponse {
  data = new UnFriendPersonalInfoData();
}

export class RequestAddUserPersonalLabels {
  /** The labelled user or object. */
  id = '';
  label = '';
  remark = '';
  /** `LabelSourceType` */
  source_type = 0;
}

export class RequestSetAllowType {
  allow_type = 0;
}

export class RequestSetAutoMatchPhoneContact {
  auto_match_phone_contact = false;
}

export class RequestSetUserAddModel {
  add_model: number[] = [];
}

export class RequestGetUserDetailInfo {
  id = '';
  /** `LabelSourceType` */
  type = 0;
  recent_Goods_count = 0;
  recent_day_num = 0;
}

export class GoodsInfo {
  goods_name = '';
  goods_type = 0;
  goods_head_image_id = '';
  goods_code = '';
}

/** What anybody who meets a person is told. */
export class PublicProfile {
  nick_name = '';
  sex = 0;
  head_image_id = '';
  self_signature = '';
  age = 0;
  constellation = 0;
  profession = '';
  industry = '';
}

export class UserDetailInfo extends PublicProfile {
  recent_goods = listOf(GoodsInfo);
  labels = listOf(UserLabel);
  is_friend = false;
  is_self = false;
}

export class ResponseGetUserDetailInfo extends BaseResponse {
  data = new UserDetailInfo();
}

export class ResponseGetUserIsOpenShopInfo {
  certified_status = 0;
}

export class ResponseGetUserIsOpenShop extends BaseResponse {
  data = new ResponseGetUserIsOpenShopInfo();
}

export class RequestRelieveWX {
  timestamp_str = '';
  /** The login password, digested with the time beside it. */
  password = '';
}

export class ServicePersonalInfo extends serviceClient('servicePersonalInfo', {
  SavePersonalInfo: call(RequestSavePersonalInfo, BaseResponse),
  UserHeaderImageUpload: upload(ResponseText),
  GetUserHeaderImageData: picture,
  GetPersonalInfo: ask(ResponseGetPersonalInfo),
  GetUnFriendPersonalInfo: call(RequestGetUnFriendPersonalInfo, ResponseGetUnFriendPersonalInfo),
  AddUserPersonalLabels: callOnce(RequestAddUserPersonalLabels, BaseResponse),
  SetAllowType: call(RequestSetAllowType, BaseResponse),
  SetAutoMatchPhoneContact: call(RequestSetAutoMatchPhoneContact, BaseResponse),
  SetUserAddModel: call(RequestSetUserAddModel, BaseResponse),
  GetUserPersonalDetailInfo: call(RequestGetUserDetailInfo, ResponseGetUserDetailInfo),
  GetUserIsOpenShop: ask(ResponseGetUserIsOpenShop),
  RelieveWX: call(RequestRelieveWX, BaseResponse),
}) {}
