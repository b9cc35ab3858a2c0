import { useCallback, useEffect, useState } from 'react';

import { useLatest } from './useLatest';

/**
 * Counts seconds down to 0 from each `start(seconds)`; before the first there is no count. It goes
 * by the clock, because a phone stops the timers of an app in the background.
 */
export function useCountdown(onEnd?: () => void) {
  const [end, setEnd] = useState<number>();
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const ended = useLatest(onEnd);

  useEffect(() => {
    if (end === undefined) return;
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSecondsLeft(left);
      if (left > 0) return;
      clearInterval(timer);
      ended.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [end, ended]);

  const start = useCallback((seconds: number) => {
    setEnd(Date.now() + seconds * 1000);
    setSecondsLeft(Math.max(0, Math.round(seconds)));
  }, []);

  return { secondsLeft, start };
}
