import { useCallback, useEffect, useRef } from 'react';

/**
 * Begins a request and answers whether it still counts: only the newest one does, and only while
 * the screen is open.
 *
 *     const isNewest = begin();
 *     const reply = await ask();
 *     if (isNewest()) show(reply);
 */
export function useNewest(): () => () => boolean {
  const newest = useRef(0);
  useEffect(() => () => void newest.current++, []);
  return useCallback(() => {
    newest.current += 1;
    const own = newest.current;
    return () => own === newest.current;
  }, []);
}
