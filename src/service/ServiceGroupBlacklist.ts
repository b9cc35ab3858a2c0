/*
 * Puts members on a group's blacklist, takes them off and pages through those who are on it.
 * Adding and deleting take the same two fields but report under different flags, `add_ok` and
 * `del_ok`, both false by default.
 */
import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestAddBlackListUser {
  group_id = '';
  member_account = '';
}

export class AddBlackListUserData {
  add_ok = false;
}

export class ResponseAddBlackListUser extends BaseResponse {
  data = new AddBlackListUserData();
}

export class RequestDeleteBlackListUser {
  group_id = '';
  member_account = '';
}

export class DeleteBlackListUserData {
  del_ok = false;
}

class ResponseDeleteBlackListUser extends BaseResponse {
  data = new DeleteBlackListUserData();
}

export class RequestGetGroupBlackList {
  group_id = '';
  /** The `create_time` of the last row held, 0 for the newest page. */
  sort_time = 0;
}

export class GetGroupBlackListData {
  member_account = '';
  face_url = '';
  nick_name = '';
  /**
   * Doubles as the paging key: if the last row held has 500 here, the next request carries
   * `sort_time` 500.
   */
  create_time = 0;
}

export class ResponseGetGroupBlackList extends BaseResponse {
  data = listOf(GetGroupBlackListData);
}

export class ServiceGroupBlacklist extends serviceClient('serviceGroupBlacklist', {
  AddBlackListUser: call(RequestAddBlackListUser, ResponseAddBlackListUser),
  DeleteBlackListUser: call(RequestDeleteBlackListUser, ResponseDeleteBlackListUser),
  GetGroupBlackList: call(RequestGetGroupBlackList, ResponseGetGroupBlackList),
}) {}
