/*
 * Covers groups from the side of a user: which ones have been joined, applying to join, leaving,
 * and reading about a group and its members. `GetJoinGroup` takes no request, and the other calls
 * that concern one group name it by `group_id`. Leaving and setting the name card answer with a
 * bare `BaseResponse`, so there is no data to read after them.
 */
import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';
import { ResponseSessionParam } from './ServiceFriends';

/** A group that the user has joined. */
export class GroupList {
  group_id = '';
  /** The group's id in the chat. */
  im_group_id = '';
  group_face_url = '';
  /** `GroupType` */
  group_type = '';
  group_name = '';
  session_param = new ResponseSessionParam();
}

export class ResponseGetJoinGroup extends BaseResponse {
  data = listOf(GroupList);
}

export class RequestApplyJoinGroup {
  group_id = '';
  message = '';
}

/**
 * An answer that arrives does not by itself mean that the user is in the group; `status` tells how
 * the application ended.
 */
export class ApplyJoinGroupData {
  /** `AddGroupMemberResult` */
  status = 0;
}

export class ResponseApplyJoinGroup extends BaseResponse {
  data = new ApplyJoinGroupData();
}

export class RequestGetUserPendencyList {
  /** That of the last row held, 0 for the newest page. */
  sort_time = 0;
}

/** An application of the user, or an invitation to the user. */
export class GetUserPendencyData {
  /**
   * Rows name the group here, whereas the list in `ServiceGroupManage` names the member who is
   * waiting.
   */
  group_id = '';
  group_name = '';
  group_face_url = '';
  /** `PendencyType` */
  status = 0;
  sort_time = 0;
  /** `JoinGroupType` */
  type = 0;
}

export class ResponseGetUserPendencyList extends BaseResponse {
  data = listOf(GetUserPendencyData);
}

export class RequestOutGroup {
  group_id = '';
}

export class RequestGetGroupMember {
  group_id = '';
}

/**
 * Serves both the full member list and the lookup of a single member, so a new field shows up in
 * both answers.
 */
export class GetGroupMemberData {
  member_account = '';
  face_url = '';
  nick_name = '';
  group_nickname = '';
  /** `GroupRole` */
  role = '';
}

export class ResponseGetGroupMember extends BaseResponse {
  data = listOf(GetGroupMemberData);
}

export class RequestGetJoinedGroupMember {
  group_id = '';
  user_id = '';
}

export class ResponseGetJoinedGroupMember extends BaseResponse {
  data = new GetGroupMemberData();
}

export class RequestGetGroupInfo {
  group_id = '';
}

/**
 * Shares its name with a call in the table below; this is the record found in the `data` of that
 * call's answer. It holds the five texts that `RequestUpdateGroupInfo` replaces, under the same
 * names.
 */
export class GetGroupInfo {
  owner_account = '';
  /** `GroupType` */
  type = '';
  name = '';
  group_id = '';
  introduction = '';
  notification = '';
  face_url = '';
  member_num = 0;
  /** `AddGroupOption` */
  apply_join_option = '';
}

export class ResponseGetGroupInfo extends BaseResponse {
  data = new GetGroupInfo();
}

export class RequestSetUserGroupNameCard {
  group_id = '';
  name = '';
}

export class ServiceGroupMember extends serviceClient('serviceGroupMember', {
  GetJoinGroup: ask(ResponseGetJoinGroup),
  ApplyJoinGroup: call(RequestApplyJoinGroup, ResponseApplyJoinGroup),
  GetUserPendencyList: call(RequestGetUserPendencyList, ResponseGetUserPendencyList),
  OutGroup: call(RequestOutGroup, BaseResponse),
  GetGroupMember: call(RequestGetGroupMember, ResponseGetGroupMember),
  GetJoinedGroupMember: call(RequestGetJoinedGroupMember, ResponseGetJoinedGroupMember),
  GetGroupInfo: call(RequestGetGroupInfo, ResponseGetGroupInfo),
  SetUserGroupNameCard: call(RequestSetUserGroupNameCard, BaseResponse),
}) {}
