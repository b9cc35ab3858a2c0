import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Calls back when a browser shows an element again that lay under another screen. */
export function useShownAgain(ref: RefObject<HTMLElement | null>, callback: () => void): void {
  const onShown = useEffectEvent(callback);
  useEffect(() => {
    const element = ref.current;
    if (!element) return;
    let wasHidden = false;
    const observer = new ResizeObserver(() => {
      const isHidden = element.clientHeight === 0;
      if (wasHidden && !isHidden) onShown();
      wasHidden = isHidden;
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [ref]);
}
