import { toastLow } from '@/core/events';
import { waits } from '@/core/waits';
import { TIMDefines } from '@/service/im/TIMDefines';
import { type ChatRoomCreateInfo, ServiceChatRoom } from '@/service/ServiceChatRoom';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { NavigationService } from './NavigationService';
import { openGroupChat } from './openChat';

const { SUCCESS, IS_MEMBER, WAIT_ADMIN_CONFIRM, FAILURE } = TIMDefines.AddGroupMemberResult;

/** Joins the chat room of a scanned thing, once it has opened, and opens its chat. */
export async function joinChatRoom(room: ChatRoomCreateInfo, pop = 0) {
  const { group_id, im_group_id } = room;
  const front = waits.screenInFront();
  const reply = await new ServiceGroupMember().callApplyJoinGroup({ group_id });
  if (!reply.success) return reply;
  const { status } = reply.data;
  if (status === WAIT_ADMIN_CONFIRM) toastLow('等待管理员审核');
  if (status === FAILURE) toastLow('申请失败');
  if (status !== SUCCESS && status !== IS_MEMBER) {
    return { success: status === WAIT_ADMIN_CONFIRM, isTold: true };
  }
  // The user has gone elsewhere meanwhile.
  if (waits.screenInFront() !== front) return { success: true };
  if (!im_group_id) toastLow('获取会话参数失败');
  return { success: im_group_id !== '' && (await openGroupChat(group_id, { pop })), isTold: true };
}

/** Joins a thing's room, or asks for one. Opens nothing for a user who has gone elsewhere. */
export async function openObjectChatRoom(
  common_object_id: string,
  common_object_type: number,
  isInFront: () => boolean,
): Promise<void> {
  const service = new ServiceChatRoom();
  const room = await service.callGetChatRoomCreateInfo({ common_object_id });
  if (!room.success || !isInFront()) return;
  if (room.data.group_id) return void (await joinChatRoom(room.data));
  const asked = await service.callApplyForCreate({ common_object_id, common_object_type });
  if (!asked.success || asked.data.group_id || !isInFront()) return;
  NavigationService.gotoWaitOpenGroup({ id: common_object_id });
}
