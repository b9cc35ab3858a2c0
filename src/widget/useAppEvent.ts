import { useEffect, useEffectEvent } from 'react';

import { AppEvents, type EventName, type EventPayloads } from '@/core/events';

/** Hears one event, or any of several, for as long as the component is mounted. */
export function useAppEvent<Name extends EventName>(
  names: Name | readonly Name[],
  handler: (...payload: EventPayloads[Name]) => void,
) {
  const onEvent = useEffectEvent(handler);
  const key = [names].flat().join('\n');
  useEffect(() => {
    const listeners = key
      .split('\n')
      .filter(Boolean)
      .map((name) => AppEvents.addListener(name as Name, (...payload) => onEvent(...payload)));
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [key]);
}
