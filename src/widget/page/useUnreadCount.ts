/*
 * Gives components the unread count and draws them again when it has changed after either event.
 */
import { useSyncExternalStore } from 'react';
import { AppEvents, EventNames } from '@/core/events';
import { startLoadNotRedData } from '@/service/session/startLoadNotRedData';

/**
 * Kept outside the hook, so its identity stays the same and renders do not subscribe anew.
 */
function subscribe(onChange: () => void) {
  const names = [EventNames.sendUnreadMessages, EventNames.readOneMessage];
  const listeners = names.map((name) => AppEvents.addListener(name, onChange));
  return () => {
    for (const listener of listeners) listener.remove();
  };
}

/** How many messages wait in the inbox; below 1 there are none. */
export const useUnreadCount = (): number =>
  useSyncExternalStore(subscribe, () => startLoadNotRedData.unreadMessageNum);
