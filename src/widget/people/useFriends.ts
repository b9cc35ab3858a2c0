import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { ServiceEvents } from '@/core/events';
import { displayName, loadBlackIds } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';
import type { GetFriendListData } from '@/service/ServiceFriends';
import { useWholeList } from '../list/usePagedList';
import { useAppEvent } from '../useAppEvent';
import type { ListedPerson } from './PeopleRows';

interface FriendsOptions {
  /** Also people who have ended the friendship. */
  hasFormer?: boolean;
}

/** The user's friends, temporary ones too, without blocked people. */
export function useFriends({ hasFormer = false }: FriendsOptions = {}): GetFriendListData[] {
  // The engine changes its list in place: a copy tells React of it.
  const [friendList, setFriendList] = useState(() => [...ServiceIM.friendList]);
  const [blackIds, setBlackIds] = useState(ServiceIM.blackIds);

  useAppEvent([ServiceEvents.messageRefreshFriendList, ServiceEvents.eventRemoveFriend], () =>
    setFriendList([...ServiceIM.friendList]),
  );
  // Somebody may have been blocked on a screen that was opened from here.
  useFocusEffect(
    useCallback(() => {
      const read = () => setBlackIds(ServiceIM.blackIds);
      read();
      void loadBlackIds().then(read);
    }, []),
  );

  return useMemo(
    () =>
      friendList.filter(
        ({ friend_id, is_delete }) => (hasFormer || !is_delete) && !blackIds.has(friend_id),
      ),
    [friendList, blackIds, hasFormer],
  );
}

/** What `PeopleList` needs to know of the friends' loading: who has missed them is told no untruth. */
export function useFriendsLoading() {
  const { list, reload } = useWholeList({
    load: async () => ((await ServiceIM.learnFriends()) ? [] : undefined),
  });
  return { refreshState: list.refreshState, onReload: reload };
}

/** A friend as `PeopleList` shows one. */
export const friendView = (friend: GetFriendListData): ListedPerson => ({
  id: friend.friend_id,
  name: displayName(friend),
  picture: friend.header_image_id,
  note: friend.is_temporary_friend_ship_valid ? '(临时好友)' : '',
});

/** The same for pickers, which file friends by what they call themselves. */
export const friendToPick = (friend: GetFriendListData): ListedPerson => ({
  ...friendView(friend),
  filedUnder: friend.nick_name,
});

/**
 * How the user stands to somebody: the record of a friend, or of a former or passing one; null for
 * a stranger. Nothing until known.
 */
export function useFriend(userId: string): GetFriendListData | null | undefined {
  // The engine changes its records in place: a copy tells React of it.
  const read = () => {
    const known = ServiceIM.findFriend(userId);
    return known && { ...known };
  };
  const [friend, setFriend] = useState(read);
  const [isAsked, setAsked] = useState(!userId);

  useAppEvent(ServiceEvents.messageRefreshFriendList, () => setFriend(read()));
  useEffect(() => {
    if (!userId) return;
    void ServiceIM.addFriend(userId).then(() => {
      setFriend(ServiceIM.findFriend(userId));
      setAsked(true);
    });
  }, [userId]);

  return friend ?? (isAsked ? null : undefined);
}
