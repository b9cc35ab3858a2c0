/*
 * Runs a group from its creation to its end: members, texts, owner and administrators, and the
 * list of people waiting to join. Each entry in the closing table pairs a request with an answer,
 * and `CreateGroup` alone is declared with `callOnce`. Most changes answer with a single flag that
 * is false by default, so an answer that was never filled in reads as a failure.
 */
import { BaseResponse, listOf } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';

export class RequestCreateGroup {
  /** `GroupType` */
  type = '';
  name = '';
  introduction = '';
  notification = '';
  face_url = '';
  /** `AddGroupOption` */
  apply_join_option = '';
  member_list: string[] = [];
}

/**
 * The new group has two ids. The other requests here take `group_id`, while `im_group_id` is its
 * id in the chat, the one that the session service expects.
 */
export class CreateGroupData {
  group_id = '';
  im_group_id = '';
}

export class ResponseCreateGroup extends BaseResponse {
  data = new CreateGroupData();
}

export class RequestDestroyGroup {
  group_id = '';
}

export class DestoryGroupData {
  destory_group_succ = false;
}

export class ResponseDestoryGroup extends BaseResponse {
  data = new DestoryGroupData();
}

export class RequestAddGroupMember {
  group_id = '';
  member_list: string[] = [];
}

/**
 * Each account has a row with its own `result`, so adding three people can end differently for
 * each of them. Check every row, not just the answer as a whole.
 */
export class AddGroupMemberData {
  member_account = '';
  result = 0;
}

export class ResponseAddGroupMember extends BaseResponse {
  data = listOf(AddGroupMemberData);
}

export class RequestGetGroupPendencyList {
  group_id = '';
  /** That of the last row held, 0 for the newest page. */
  sort_time = 0;
}

/** Somebody who wants to join. */
export class GetGroupPendencyListData {
  member_account = '';
  face_url = '';
  nick_name = '';
  /**
   * Goes back as `sort_time` of the request to get the page after this row.
   */
  sort_time = 0;
  /** `PendencyType` */
  status = 0;
  type = 0;
}

class ResponseGetGroupPendencyList extends BaseResponse {
  data = listOf(GetGroupPendencyListData);
}

export class RequestDeleteGroupMember {
  group_id = '';
  reason = '';
  member_to_del_account: string[] = [];
}

/**
 * One flag stands for the whole list of accounts, so it cannot tell which of several was not
 * removed.
 */
export class DeleteGroupMemberData {
  delete_group_member_succ = false;
}

export class ResponseDeleteGroupMember extends BaseResponse {
  data = new DeleteGroupMemberData();
}

/** Replaces all five texts of a group, the unchanged ones included. */
export class RequestUpdateGroupInfo {
  group_id = '';
  /**
   * To change just the name, copy the other four texts from the group's current info first: a
   * field left alone goes out empty.
   */
  name = '';
  introduction = '';
  notification = '';
  face_url = '';
  apply_join_option = '';
}

export class UpdateGroupInfoData {
  update_group_info_succ = false;
}

class ResponseUpdateGroupInfo extends BaseResponse {
  data = new UpdateGroupInfoData();
}

export class RequestChangeGroupOwner {
  group_id = '';
  new_owner_account = '';
}

export class ChangeGroupOwnerData {
  change_group_owner_succ = false;
}

class ResponseChangeGroupOwner extends BaseResponse {
  data = new ChangeGroupOwnerData();
}

export class RequestSetOrCancelGroupAdmin {
  group_id = '';
  user_id = '';
  /** `AdministratorType` */
  set_or_cancel = 0;
}

/**
 * Setting and cancelling share this answer, so the direction has to be remembered from
 * `set_or_cancel` in the request.
 */
export class SetOrCancelGroupAdminData {
  succ = false;
}

class ResponseSetOrCancelGroupAdmin extends BaseResponse {
  data = new SetOrCancelGroupAdminData();
}

export class ServiceGroupManage extends serviceClient('serviceGroupManage', {
  CreateGroup: callOnce(RequestCreateGroup, ResponseCreateGroup),
  DestroyGroup: call(RequestDestroyGroup, ResponseDestoryGroup),
  AddGroupMember: call(RequestAddGroupMember, ResponseAddGroupMember),
  GetGroupPendencyList: call(RequestGetGroupPendencyList, ResponseGetGroupPendencyList),
  DeleteGroupMember: call(RequestDeleteGroupMember, ResponseDeleteGroupMember),
  UpdateGroupInfo: call(RequestUpdateGroupInfo, ResponseUpdateGroupInfo),
  ChangeGroupOwner: call(RequestChangeGroupOwner, ResponseChangeGroupOwner),
  SetOrCancelGroupAdmin: call(RequestSetOrCancelGroupAdmin, ResponseSetOrCancelGroupAdmin),
}) {}
