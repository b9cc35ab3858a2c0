/*
 * Joins two sources: a copy of the list that `ServiceIM` holds, renewed by an event, and the
 * blocked ids, loaded once per mount.
 */
import { useEffect, useMemo, useState } from 'react';

import { ServiceEvents } from '../core/events';
import { loadBlackIds } from '../service/relations';
import type { GetFriendListData } from '../service/ServiceFriends';
import { ServiceIM } from '../service/ServiceIM';
import { useAppEvent } from './useAppEvent';

/** The user's friends, temporary ones too, without deleted and blocked people. Nothing until known. */
export function useFriends(): GetFriendListData[] | undefined {
  const [friends, setFriends] = useState(() => [...ServiceIM.friendList]);
  const [blackIds, setBlackIds] = useState<Set<string>>();

  // The copy is a new array, so React renders even if the service changed its own in place.
  useAppEvent(ServiceEvents.messageRefreshFriendList, () => setFriends([...ServiceIM.friendList]));
  useEffect(() => {
    void loadBlackIds().then(setBlackIds);
  }, []);

  // An empty Set is truthy, so blocking nobody still yields the list.
  return useMemo(
    () =>
      blackIds &&
      friends.filter(({ friend_id, is_delete }) => !is_delete && !blackIds.has(friend_id)),
    [friends, blackIds],
  );
}
