import { machine } from '@/core/machine';
import { stack } from './stack';

/** In milliseconds and points: so far apart the taps of a double tap may be. */
const slowest = 500;
const farthest = 24;

/**
 * A browser shows another screen at once, and the second tap of a double tap would press what stands
 * there now, as the button in the same corner. On phones the screen slides in more slowly than that.
 */
export function dropSecondTaps() {
  if (!machine.isBrowser) return { remove() {} };
  let first: MouseEvent | undefined;
  const onClick = (event: MouseEvent) => {
    const hasMoved = !stack.debounce || !stack.mayTapBack || !stack.isSettled;
    if (first && hasMoved && isSecondOf(first, event)) event.stopPropagation();
    else first = event;
  };
  window.addEventListener('click', onClick, true);
  return { remove: () => window.removeEventListener('click', onClick, true) };
}

function isSecondOf(first: MouseEvent, event: MouseEvent): boolean {
  const way = Math.hypot(event.clientX - first.clientX, event.clientY - first.clientY);
  return (
    event.timeStamp - first.timeStamp < slowest &&
    way < farthest &&
    event.target !== first.target &&
    !(isBackArrow(first) && isBackArrow(event))
  );
}

/** These see to double taps themselves: whoever goes back far taps them quickly. */
const isBackArrow = ({ target }: MouseEvent) =>
  target instanceof Element && target.closest('[aria-label="返回"]') !== null;
