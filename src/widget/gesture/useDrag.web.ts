/*
 * Drives a Drag from the touch and mouse events of a DOM element. Each gesture gets a Way, which
 * measures from the starting point, asks `claims` once the pointer has gone beyond the tap slop,
 * and from then on reports moves and the end. Touches are heard on the element, a mouse drag on
 * the window until its button is released or the drag is refused. Abort signals take the listeners
 * off again.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { View, ViewProps } from 'react-native';
import { useLatest } from '../useLatest';
import { type Drag, tapSlop } from './drag';

/** The props of a view that can be dragged by finger and by mouse. */
export function useDrag(drag: Drag): ViewProps & { ref: RefObject<View | null> } {
  const ref = useRef<View>(null);
  const latest = useLatest(drag);
  useEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    return element ? listen(element, () => latest.current) : undefined;
  }, [latest]);
  return { ref };
}

/** One drag from its first touch to its end. */
class Way {
  private isClaimed = false;
  private dx = 0;
  private dy = 0;
  private speedX = 0;
  private time = 0;

  constructor(
    private readonly drag: () => Drag,
    private readonly x: number,
    private readonly y: number,
  ) {}

  /** Goes on to a point. The answer is whether the drag is the view's own, or undefined so far. */
  goTo(x: number, y: number, time: number): boolean | undefined {
    const dx = x - this.x;
    const dy = y - this.y;
    if (!this.isClaimed) {
      if (Math.hypot(dx, dy) <= tapSlop) return undefined;
      if (!this.drag().claims(dx, dy)) return false;
      this.isClaimed = true;
    }
    // The speed of the latest movement, not of the whole way: from 20 to 26 units within 10 ms
    // gives 0.6. Two events at the same time count as 1 ms apart, which avoids a division by zero.
    this.speedX = (dx - this.dx) / Math.max(1, time - this.time);
    Object.assign(this, { dx, dy, time });
    this.drag().onMove(dx, dy);
    return true;
  }

  end(): boolean {
    if (this.isClaimed) this.drag().onEnd(this.dx, this.dy, this.speedX);
    return this.isClaimed;
  }
}

function listen(element: HTMLElement, drag: () => Drag): () => void {
  const { signal, abort } = stopper();
  let way: Way | undefined;

  const onTouchStart = ({ touches: [touch, second] }: TouchEvent) => {
    const isOwn = touch && !second && !drag().isForMouse;
    way = isOwn ? new Way(drag, touch.clientX, touch.clientY) : undefined;
  };
  const onTouchEnd = () => {
    way?.end();
    way = undefined;
  };
  // The browser decides at the first movement whether the finger scrolls, and asks no more.
  const onTouchMove = (event: TouchEvent) => {
    const [touch] = event.touches;
    if (!touch || !way) return;
    // A movement that cannot be cancelled already belongs to the browser's scrolling, so the Way
    // ends here. While goTo answers undefined, neither branch runs and the next movement decides.
    const isOwn = event.cancelable && way.goTo(touch.clientX, touch.clientY, event.timeStamp);
    if (isOwn) event.preventDefault();
    else if (isOwn === false) onTouchEnd();
  };
  element.addEventListener('touchstart', onTouchStart, { signal, passive: true });
  // Not passive, since preventDefault would have no effect in a passive listener and the page
  // would scroll along.
  element.addEventListener('touchmove', onTouchMove, { signal, passive: false });
  element.addEventListener('touchend', onTouchEnd, { signal });
  element.addEventListener('touchcancel', onTouchEnd, { signal });

  const onMouseDown = (event: MouseEvent) => {
    // In a text field the mouse has to place the cursor and select.
    const isInText = event.target instanceof Element && event.target.closest('input, textarea');
    if (event.button !== 0 || isInText) return;
    const mouseWay = new Way(drag, event.clientX, event.clientY);
    const mouse = stopper();
    const onMouseMove = ({ clientX, clientY, timeStamp }: MouseEvent) => {
      const isOwn = mouseWay.goTo(clientX, clientY, timeStamp);
      // Dragging with the mouse selects the text it crosses, so the selection is cleared at each
      // movement.
      if (isOwn) window.getSelection()?.removeAllRanges();
      else if (isOwn === false) mouse.abort();
    };
    const onMouseUp = () => {
      if (mouseWay.end()) swallowClick();
      mouse.abort();
    };
    // On the window, so that the drag goes on and ends even when the pointer has left the element.
    window.addEventListener('mousemove', onMouseMove, { signal: mouse.signal });
    window.addEventListener('mouseup', onMouseUp, { signal: mouse.signal });
  };
  element.addEventListener('mousedown', onMouseDown, { signal });
  return abort;
}

function stopper() {
  const controller = new AbortController();
  return { signal: controller.signal, abort: () => controller.abort() };
}

/** The browser reports a click where a mouse drag ends; it presses nothing. */
function swallowClick() {
  const { signal, abort } = stopper();
  window.addEventListener('click', (event) => event.stopPropagation(), { signal, capture: true });
  // The click follows the release before this timer runs. Afterwards the listener is gone, and the
  // next real click gets through.
  setTimeout(abort);
}
