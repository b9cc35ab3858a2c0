/** A finger's or the mouse's way over a view, in layout units from where it began. */
export interface Drag {
  /** Whether the way so far is this view's business; else it scrolls or belongs to another view. */
  claims: (dx: number, dy: number) => boolean;
  onMove: (dx: number, dy: number) => void;
  /** The end of a claimed drag, with its speed in units per millisecond. */
  onEnd: (dx: number, dy: number, speedX: number) => void;
  /** Leaves fingers to the browser. */
  isForMouse?: boolean;
}

/** Shorter ways are taps. */
export const tapSlop = 8;

/** In units per millisecond. */
const flickSpeed = 0.3;

/** Whether a sideways drag was meant: it went far enough, or was a flick however short. */
export const isMeantSwipe = (dx: number, speedX: number, length: number) =>
  Math.abs(speedX) > flickSpeed || Math.abs(dx) > length;
