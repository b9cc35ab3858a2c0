import { removeMembers } from '@/service/im/membership';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupBlacklist } from '@/service/ServiceGroupBlacklist';
import { type GroupList, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { choose } from '@/widget/dialog/choose';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';

const { GroupRole, GroupType } = TIMDefines;

const block = {
  title: '拉黑',
  done: '添加成功',
  async run(group_id: string, member_account: string) {
    const request = { group_id, member_account };
    const reply = await new ServiceGroupBlacklist().callAddBlackListUser(request);
    return { ...reply, success: reply.success && reply.data.add_ok };
  },
};

const kick = {
  title: '踢人',
  done: '操作成功',
  run: (group_id: string, member: string) => removeMembers(group_id, [member]),
};

/** What those who run a group can do about somebody who has written in it. */
export async function openMemberMenu({ group_id, group_type }: GroupList, userId: string) {
  // Asked each time: roles change while the chat is open.
  const { data: me } = await new ServiceGroupMember().callGetJoinedGroupMember({
    group_id,
    user_id: ServiceIM.userId,
  });
  if (me.role !== GroupRole.GroupOwner && me.role !== GroupRole.GroupAdmin) return;

  const { nick_name } = await ServiceIM.getGroupMemberHeader(group_id, userId);
  // Only a chat room shows its blacklist: elsewhere nobody could be let off it again.
  const actions = group_type === GroupType.CHATROOM ? [block, kick] : [kick];
  const action = await choose(actions, ({ title }) => title, nick_name);
  if (!action) return;
  await submitOnce<Outcome>(() => action.run(group_id, userId), {
    failure: '操作失败',
    toast: action.done,
  });
}
