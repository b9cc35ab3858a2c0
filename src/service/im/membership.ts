/*
 * Asks the backend to delete members from a group, with success only if both request and deletion
 * succeeded.
 */
import { ServiceGroupManage } from '../ServiceGroupManage';

/** Puts members out of a group. */
export async function removeMembers(group_id: string, ids: string[]) {
  // The whole list goes in one request, so the single answer stands for all ids together.
  const reply = await new ServiceGroupManage().callDeleteGroupMember({
    group_id,
    member_to_del_account: ids,
  });
  return { ...reply, success: reply.success && reply.data.delete_group_member_succ };
}
