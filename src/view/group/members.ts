import { ImageRoots } from '@/core/config';
import { TIMDefines } from '@/service/im/TIMDefines';
import { type GetGroupMemberData, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { useWholeList } from '@/widget/list/usePagedList';
import type { ListedPerson } from '@/widget/people/PeopleRows';

/** Stands for a group, and for a member, without a picture. */
export const groupPicture = `${ImageRoots.CHAT_ICON}groupHeader.png`;

/** Everybody in a group, as `PeopleList` takes them. */
export function useGroupMembers(groupId: string) {
  const { rows, reload, list } = useWholeList({
    load: () => new ServiceGroupMember().callGetGroupMember({ group_id: groupId }),
    events: [TIMDefines.RNEventEmitterDefine.eventZFriendshipProxyListener],
  });
  return { rows, refreshState: list.refreshState, onReload: reload };
}

/** What the services tell of a member, as of somebody who wants to be one or may not. */
type Member = Pick<GetGroupMemberData, 'member_account' | 'nick_name' | 'face_url'>;

export const memberId = ({ member_account }: Member) => member_account;

export const memberView = (member: Member): ListedPerson => ({
  id: member.member_account,
  name: member.nick_name || member.member_account,
  picture: member.face_url || groupPicture,
});
