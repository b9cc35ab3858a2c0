import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { type EventName, EventNames } from '@/core/events';
import { TabContext } from '../tabs/TabContext';
import { useAppEvent } from '../useAppEvent';

export interface Reloads {
  /** What the loader depends on, as an id or a filter. With other values all starts from nothing. */
  keys?: readonly (string | number | boolean | undefined)[];
  /** Events after which it loads anew. */
  events?: readonly EventName[];
  /** Loads anew when the user comes back to the screen or its tab. */
  reloadsOnReturn?: boolean;
}

interface Source {
  reload: () => unknown;
  close: () => void;
}

/**
 * Loads a source at once and whenever there is reason to, until the screen closes: also when
 * something may have been missed, as `readAgain` tells. A covered screen waits for the return with
 * that: its overlay and its refusals would lie over what somebody does in front of it.
 */
export function useReloads(source: Source, { events = [], reloadsOnReturn }: Reloads) {
  const isInView = useRef(true);
  const isDue = useRef(false);
  useEffect(() => {
    source.reload();
    return source.close;
  }, [source]);
  useAppEvent(events, () => void source.reload());
  useAppEvent(EventNames.serverAnswersAgain, () => {
    if (isInView.current) source.reload();
    else isDue.current = true;
  });

  // Dialogs load too, and stand outside every navigator.
  const navigation = use(NavigationContext);
  const { isShown } = use(TabContext);
  useEffect(() => {
    const follow = (isFocused: boolean) => {
      const hasLeft = !isInView.current;
      isInView.current = isFocused && isShown;
      if (!hasLeft || !isInView.current) return;
      if (reloadsOnReturn || isDue.current) source.reload();
      isDue.current = false;
    };
    follow(navigation?.isFocused() ?? true);
    const stops = [
      navigation?.addListener('blur', () => follow(false)),
      navigation?.addListener('focus', () => follow(true)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation, isShown, reloadsOnReturn, source]);
}
