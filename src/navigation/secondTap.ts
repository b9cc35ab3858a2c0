import { machine } from '@/core/machine';
import { stack } from './stack';

/**
 * A browser shows a new screen at once, and the second tap of a double tap would press what stands
 * there now, as the back button. On phones the screen slides in more slowly than that.
 */
export function dropSecondTaps() {
  if (!machine.isBrowser) return { remove() {} };
  let first: EventTarget | null = null;
  const onClick = (event: MouseEvent) => {
    const hasMoved = !stack.debounce || !stack.mayTapBack;
    if (event.detail < 2) first = event.target;
    else if (hasMoved && event.target !== first) event.stopPropagation();
  };
  window.addEventListener('click', onClick, true);
  return { remove: () => window.removeEventListener('click', onClick, true) };
}
