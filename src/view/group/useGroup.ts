import { useCallback, useEffect, useRef, useState } from 'react';
import { withLoading } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { chatWithGroup } from '@/navigation/openChat';
import type { ChatObject } from '@/service/im/chatRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import { GetGroupInfo, GetGroupMemberData, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { useAppEvent } from '@/widget/useAppEvent';
import { useNewest } from '@/widget/useNewest';

class Group {
  info = new GetGroupInfo();
  members: GetGroupMemberData[] = [];
  userId = '';
  /** What the group knows of the user; empty for people outside. */
  me = new GetGroupMemberData();
  /** The user's conversation with the group. */
  chat?: ChatObject;
  isFailed = false;
}

/** A group as its settings show it. They follow what other members change. */
export function useGroup(groupId: string) {
  const [group, setGroup] = useState(new Group());
  const isLeaving = useRef(false);
  const begin = useNewest();

  const reload = useCallback(async () => {
    if (!groupId) return;
    const isNewest = begin();
    const service = new ServiceGroupMember();
    const request = { group_id: groupId };
    const [userId, info, members, chat] = await Promise.all([
      StorageTokens.getUserId(),
      service.callGetGroupInfo(request),
      service.callGetGroupMember(request),
      chatWithGroup(groupId).catch(() => undefined),
    ]);
    if (!isNewest()) return;
    const isMe = ({ member_account }: GetGroupMemberData) => member_account === userId;
    setGroup((known) => ({
      userId,
      info: info.data.group_id ? info.data : known.info,
      members: members.success ? members.data : known.members,
      me: members.success ? (members.data.find(isMe) ?? new GetGroupMemberData()) : known.me,
      chat: known.chat ?? chat,
      isFailed: !info.success || !members.success,
    }));
  }, [groupId, begin]);

  useEffect(() => void withLoading(reload), [reload]);
  useAppEvent(TIMDefines.RNEventEmitterDefine.eventZFriendshipProxyListener, () => {
    if (!isLeaving.current) void reload();
  });

  return { ...group, reload, isLeaving };
}
