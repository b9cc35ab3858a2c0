import { toastLow } from '@/core/events';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';

const { FAILURE, SUCCESS, WAIT_ADMIN_CONFIRM } = TIMDefines.AddGroupMemberResult;

const outcomes: Record<number, string> = {
  [FAILURE]: '申请失败',
  [SUCCESS]: '申请成功,您已经是群成员了',
  [WAIT_ADMIN_CONFIRM]: '申请成功,等待管理员同意',
};

/** Asks a group to take the user in and tells the answer, whose status is an `AddGroupMemberResult`. */
export async function applyToJoin(group_id: string, message = '') {
  const reply = await new ServiceGroupMember().callApplyJoinGroup({ group_id, message });
  if (reply.success) toastLow(outcomes[reply.data.status]);
  return { ...reply, status: reply.data.status };
}
