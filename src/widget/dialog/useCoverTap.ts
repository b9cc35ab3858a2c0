import { useEffect, useRef } from 'react';

/** In milliseconds: as long as a slow double tap takes. */
export const doubleTapTime = 450;

/** A tap beside a dialog closes it, unless it is the second one of the finger that opened it. */
export function useCoverTap(isOpen: boolean, close: () => void): () => void {
  const openedAt = useRef(0);
  useEffect(() => {
    if (isOpen) openedAt.current = Date.now();
  }, [isOpen]);
  return () => {
    if (Date.now() - openedAt.current > doubleTapTime) close();
  };
}
