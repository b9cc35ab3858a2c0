import { ServiceGroupManage } from '../ServiceGroupManage';
import { ServiceGroupMember } from '../ServiceGroupMember';
import { TIMDefines } from './TIMDefines';

const { AddGroupMemberResult, AdministratorType, GroupRole } = TIMDefines;

/** Whether the server has the user in a group; nothing when it did not tell. */
export async function isInGroup(groupId: string): Promise<boolean | undefined> {
  const { success, data } = await new ServiceGroupMember().callGetJoinGroup();
  return success ? data.some(({ group_id }) => group_id === groupId) : undefined;
}

/** Invites people into a group, or lets those in who have applied. */
export const addMembers = (group_id: string, member_list: string[]) =>
  new ServiceGroupManage().callAddGroupMember({ group_id, member_list });

/** Puts members out of a group. */
export async function removeMembers(group_id: string, ids: string[]) {
  const reply = await new ServiceGroupManage().callDeleteGroupMember({
    group_id,
    member_to_del_account: ids,
  });
  return { ...reply, success: reply.success && reply.data.delete_group_member_succ };
}

/** Appoints an administrator of a group, or ends the appointment. */
export async function setAdministrator(group_id: string, user_id: string, isAdmin: boolean) {
  const reply = await new ServiceGroupManage().callSetOrCancelGroupAdmin({
    group_id,
    user_id,
    set_or_cancel: isAdmin ? AdministratorType.setting : AdministratorType.cancler,
  });
  return { ...reply, success: reply.data.succ };
}
