import { toastSuccess } from '../core/events';
import { ServiceGroupMember } from '../service/ServiceGroupMember';
import { TIMDefines } from '../service/TIMDefines';
import { openGroupChat } from './openChat';

const { SUCCESS, IS_MEMBER, WAIT_ADMIN_CONFIRM, FAILURE } = TIMDefines.AddGroupMemberResult;

/** Joins the chat room of a scanned thing, once it has opened, and opens its chat. */
export async function joinChatRoom(group_id: string, pop = 0): Promise<void> {
  const { success, data } = await new ServiceGroupMember().callApplyJoinGroup({ group_id });
  if (!success) return;
  const { status } = data;
  if (status === SUCCESS || status === IS_MEMBER) await openGroupChat(group_id, { pop });
  if (status === WAIT_ADMIN_CONFIRM) toastSuccess('等待管理员审核');
  if (status === FAILURE) toastSuccess('申请失败');
}
