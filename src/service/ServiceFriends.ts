/*
 * Covers the life of a friendship: asking, agreeing, listing, naming and ending it. Each entry in
 * the closing table pairs a request class with an answer class, and `GetFriendList` takes no
 * request. Adding and agreeing answer with a status code, deleting with a flag, and updating the
 * remark with no data of its own.
 */
import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RequestAddFriend {
  /** What the user says to the other. */
  message = '';
  /** The other user, or a friend request. */
  id = '';
  /** `FriendSourceType` */
  source_type = 0;
}

export class AddSingleFriendData {
  user_id = '';
  /** `ADD_FRIEND_RESULT` */
  status = 0;
}

export class ResponseAddFriend extends BaseResponse {
  data = new AddSingleFriendData();
}

export class RequestAgreeToAddFriend {
  friend_id = '';
}

export class AgreeToAddFriendData {
  /** `ADD_FRIEND_RESULT` */
  status = 0;
}

export class ResponseAgreeToAddFriend extends BaseResponse {
  data = new AgreeToAddFriendData();
}

/** How the user treats a conversation: pinned, muted. */
export class ResponseSessionParam {
  is_top = false;
  /**
   * The mute flag; `SessionConfig` in the session service calls it `is_mute`.
   */
  is_shield = false;
}

export class GetFriendListData {
  friend_id = '';
  account_id = 0;
  nick_name = '';
  sex = 0;
  header_image_id = '';
  self_signature = '';
  location = '';
  remark = '';
  /**
   * Starts as a record of its own with both flags false, so a friend counts as neither pinned nor
   * muted by default. Joined groups use the same class.
   */
  session_param = new ResponseSessionParam();
  /** How the two met: `FRIEND_ORIGIN`. */
  source = 0;
  /** A passing contact, not a friend. */
  is_temporary_friend_ship_valid = false;
  is_delete = false;
  label = '';
}

export class ResponseGetFriendList extends BaseResponse {
  data = listOf(GetFriendListData);
}

export class RequestDeleteFriends {
  friend_id = '';
}

export class DeleteFriendsData {
  succ = false;
}

export class ResponseDeleteFriends extends BaseResponse {
  data = new DeleteFriendsData();
}

/**
 * Carries both texts at once: a request on which only `remark` is set still holds an empty
 * `label`.
 */
export class RequestUpdateFriendRemarkAndLabel {
  friend_user_id = '';
  remark = '';
  label = '';
}

export class RequestGetSingleFriendInfo {
  friend_user_id = '';
}

export class ResponseGetSingleFriendInfo extends BaseResponse {
  /**
   * The same record as a row of the friend list, so one friend can be refreshed without converting
   * anything.
   */
  data = new GetFriendListData();
}

export class ServiceFriends extends serviceClient('serviceFriends', {
  AddFriend: call(RequestAddFriend, ResponseAddFriend),
  AgreeToAddFriend: call(RequestAgreeToAddFriend, ResponseAgreeToAddFriend),
  GetFriendList: ask(ResponseGetFriendList),
  DeleteFriends: call(RequestDeleteFriends, ResponseDeleteFriends),
  UpdateFriendRemarkAndLabel: call(RequestUpdateFriendRemarkAndLabel, BaseResponse),
  GetSingleFriendInfo: call(RequestGetSingleFriendInfo, ResponseGetSingleFriendInfo),
}) {}
