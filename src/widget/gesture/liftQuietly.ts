import { machine } from '@/core/machine';

/**
 * To be called by a long press that opens something. It may lie under the finger, and a browser
 * would press it as soon as the finger is lifted.
 */
export function liftQuietly(): void {
  if (!machine.isBrowser) return;
  const isOver = new AbortController();
  const { signal } = isOver;
  const options = { signal, capture: true, passive: false };
  const end = (event: Event) => {
    if (event.type === 'touchend') event.preventDefault();
    isOver.abort();
  };
  for (const name of ['touchend', 'touchcancel', 'mouseup']) {
    window.addEventListener(name, end, options);
  }
}
