import { ServiceGroupManage } from '../ServiceGroupManage';
import { type GetGroupMemberData, ServiceGroupMember } from '../ServiceGroupMember';

/** Whether the server has the user in a group; nothing when it did not tell. */
export async function isInGroup(groupId: string): Promise<boolean | undefined> {
  const { success, data } = await new ServiceGroupMember().callGetJoinGroup();
  return success ? data.some(({ group_id }) => group_id === groupId) : undefined;
}

/** Puts members out of a group; answers whether the server agreed. */
export async function removeMembers(group_id: string, ids: string[]): Promise<boolean> {
  const { success, data } = await new ServiceGroupManage()
    .ifLost(async () => {
      const { success, data } = await new ServiceGroupMember().callGetGroupMember({ group_id });
      const isMeant = ({ member_account }: GetGroupMemberData) => ids.includes(member_account);
      return success && !data.some(isMeant) && { delete_group_member_succ: true };
    })
    .callDeleteGroupMember({ group_id, member_to_del_account: ids });
  return success && data.delete_group_member_succ;
}
