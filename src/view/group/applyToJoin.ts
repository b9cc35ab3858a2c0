import { toastLow } from '@/core/events';
import { isInGroup } from '@/service/im/membership';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';

const { JoinGroupType, PendencyType } = TIMDefines;
const { FAILURE, SUCCESS, WAIT_ADMIN_CONFIRM } = TIMDefines.AddGroupMemberResult;

const outcomes: Record<number, string> = {
  [FAILURE]: '申请失败',
  [SUCCESS]: '申请成功,您已经是群成员了',
  [WAIT_ADMIN_CONFIRM]: '申请成功,等待管理员同意',
};

/** For an application without an answer: the user is in the group by now, or on the way there. */
async function findAnswer(group_id: string) {
  if (await isInGroup(group_id)) return { status: SUCCESS };
  const newest = await new ServiceGroupMember().callGetUserPendencyList({ sort_time: 0 });
  const isWaiting = newest.data.some(
    (row) =>
      row.group_id === group_id &&
      row.type === JoinGroupType.Active &&
      row.status === PendencyType.ValidPendency,
  );
  return isWaiting && { status: WAIT_ADMIN_CONFIRM };
}

/** Asks a group to take the user in and tells the answer, whose status is an `AddGroupMemberResult`. */
export async function applyToJoin(group_id: string, message = '') {
  const { success, data } = await new ServiceGroupMember()
    .ifLost(() => findAnswer(group_id))
    .callApplyJoinGroup({ group_id, message });
  toastLow(outcomes[success ? data.status : FAILURE]);
  return { success, status: data.status };
}
