import { useRef } from 'react';
import { StorageTokens } from '@/core/storage';
import { chatWithGroup } from '@/navigation/openChat';
import { TIMDefines } from '@/service/im/TIMDefines';
import { GetGroupMemberData, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { useLoaded } from '@/widget/record/useLoaded';
import { useAppEvent } from '@/widget/useAppEvent';

export type Group = NonNullable<Awaited<ReturnType<typeof loadGroup>>>;

async function loadGroup(groupId: string, isFromOutside: boolean) {
  if (!groupId) return undefined;
  const service = new ServiceGroupMember();
  const request = { group_id: groupId };
  const [userId, info, members, chat] = await Promise.all([
    StorageTokens.getUserId(),
    service.callGetGroupInfo(request),
    service.callGetGroupMember(request),
    chatWithGroup(groupId).catch(() => undefined),
  ]);
  // Who is not told the members can still ask to join.
  if (!info.data.group_id || !(members.success || isFromOutside)) return undefined;
  const isMe = ({ member_account }: GetGroupMemberData) => member_account === userId;
  return {
    userId,
    info: info.data,
    members: members.data,
    /** What the group knows of the user; empty for people outside. */
    me: members.data.find(isMe) ?? new GetGroupMemberData(),
    /** The user's conversation with the group. */
    chat,
  };
}

/** A group as its settings show it. They follow what other members change. */
export function useGroup(groupId: string, isFromOutside: boolean) {
  const group = useLoaded(() => loadGroup(groupId, isFromOutside));
  const isLeaving = useRef(false);
  useAppEvent(TIMDefines.RNEventEmitterDefine.eventZFriendshipProxyListener, () => {
    if (!isLeaving.current) void group.reload();
  });
  return { group, isLeaving };
}
