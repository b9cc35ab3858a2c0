/*
 * Declares the calls that page through friend applications and acknowledge them, with the records
 * they carry. Paging goes by `sort_time`, not by an offset: the `create_time` of the last row held
 * marks where the next page begins.
 */
import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RequestGetUserFriendApplication {
  /** The `create_time` of the last row held, 0 for the newest page. */
  sort_time = 0;
}

export class FriendApplicaitonData {
  friend_id = '';
  message = '';
  /** `FriendFuture` */
  status = 0;
  face_url = '';
  nick_name = '';
  create_time = 0;
  is_read = false;
}

export class ResponseGetUserFriendApplication extends BaseResponse {
  data = listOf(FriendApplicaitonData);
}

export class ServiceUserFriendApplication extends serviceClient('serviceUserFriendApplication', {
  GetUserFriendApplication: call(RequestGetUserFriendApplication, ResponseGetUserFriendApplication),
  ReadFriendApplication: ask(BaseResponse),
}) {}
