/*
 * Lets the mouse drag what scrolls inside a view: the first child's scroll position is noted when
 * the drag is claimed, and each movement is counted from there. Content that fits its frame claims
 * nothing.
 */
import { useRef } from 'react';
import { useDrag } from './useDrag.web';

/** The props of a view around something that scrolls: a browser's mouse alone would not drag it. */
export function useMouseScroll() {
  const from = useRef({ left: 0, top: 0 });
  const drag = useDrag({
    isForMouse: true,
    claims: () => {
      const scroller = scrollerIn(drag);
      if (!scroller) return false;
      from.current = { left: scroller.scrollLeft, top: scroller.scrollTop };
      const { scrollWidth, clientWidth, scrollHeight, clientHeight } = scroller;
      return scrollWidth > clientWidth || scrollHeight > clientHeight;
    },
    onMove: (dx, dy) => {
      const { left, top } = from.current;
      // The content follows the pointer, so the way is subtracted: from 100, 30 to the right gives
      // 70.
      Object.assign(scrollerIn(drag) ?? {}, { scrollLeft: left - dx, scrollTop: top - dy });
    },
    onEnd: () => {},
  });
  return drag;
}

const scrollerIn = ({ ref }: ReturnType<typeof useDrag>) =>
  (ref.current as unknown as HTMLElement | null)?.firstElementChild;
