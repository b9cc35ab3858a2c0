import { ServiceGroupManage } from '../ServiceGroupManage';
import { ServiceGroupMember } from '../ServiceGroupMember';
import { TIMDefines } from './TIMDefines';

const { AddGroupMemberResult, AdministratorType, GroupRole } = TIMDefines;

/** Whether the server has the user in a group; nothing when it did not tell. */
export async function isInGroup(groupId: string): Promise<boolean | undefined> {
  const { success, data } = await new ServiceGroupMember().callGetJoinGroup();
  return success ? data.some(({ group_id }) => group_id === groupId) : undefined;
}

/** The ids of those whom the server has in a group now; nothing when it did not tell. */
async function membersNow(group_id: string): Promise<string[] | undefined> {
  const { success, data } = await new ServiceGroupMember().callGetGroupMember({ group_id });
  return success ? data.map(({ member_account }) => member_account) : undefined;
}

/** Invites people into a group, or lets those in who have applied. */
export const addMembers = (group_id: string, member_list: string[]) =>
  new ServiceGroupManage()
    .ifLost(async () => {
      const members = await membersNow(group_id);
      const result = AddGroupMemberResult.IS_MEMBER;
      return (
        members &&
        member_list.every((id) => members.includes(id)) &&
        member_list.map((member_account) => ({ member_account, result }))
      );
    })
    .callAddGroupMember({ group_id, member_list });

/** Puts members out of a group. */
export async function removeMembers(group_id: string, ids: string[]) {
  const reply = await new ServiceGroupManage()
    .ifLost(async () => {
      const members = await membersNow(group_id);
      return (
        members && !ids.some((id) => members.includes(id)) && { delete_group_member_succ: true }
      );
    })
    .callDeleteGroupMember({ group_id, member_to_del_account: ids });
  return { ...reply, success: reply.success && reply.data.delete_group_member_succ };
}

/** Appoints an administrator of a group, or ends the appointment. */
export async function setAdministrator(group_id: string, user_id: string, isAdmin: boolean) {
  const reply = await new ServiceGroupManage()
    .ifLost(async () => {
      const member = await new ServiceGroupMember().callGetJoinedGroupMember({ group_id, user_id });
      const isNow = member.data.role === GroupRole.GroupAdmin;
      return member.success && isNow === isAdmin && { succ: true };
    })
    .callSetOrCancelGroupAdmin({
      group_id,
      user_id,
      set_or_cancel: isAdmin ? AdministratorType.setting : AdministratorType.cancler,
    });
  return { ...reply, success: reply.data.succ };
}
