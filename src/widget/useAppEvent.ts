import { useEffect, useEffectEvent } from 'react';

import { AppEvents } from '@/core/events';

/** Hears one event, or any of several, for as long as the component is mounted. */
export function useAppEvent<P extends unknown[]>(
  names: string | readonly string[],
  handler: (...payload: P) => void,
) {
  const onEvent = useEffectEvent(handler);
  const key = [names].flat().join('\n');
  useEffect(() => {
    const listeners = key
      .split('\n')
      .filter(Boolean)
      .map((name) => AppEvents.addListener(name, (...payload: P) => onEvent(...payload)));
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [key]);
}
