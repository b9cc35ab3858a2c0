interface Point {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

/** How a picture is looked at: its scale, and how far its middle lies from the frame's. */
export interface Sight extends Point {
  scale: number;
}

const closest = 5;

const clamp = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

/** Comes closer, or goes back, while what lies under the point stays there. */
export function zoomAt({ scale, x, y }: Sight, factor: number, point: Point): Sight {
  const next = clamp(scale * factor, 1, closest);
  const change = next / scale;
  return { scale: next, x: point.x - (point.x - x) * change, y: point.y - (point.y - y) * change };
}

/**
 * The nearest sight that shows no more empty space than needed. At scale 1 the picture fits the
 * frame whole; one of unknown size counts as filling it.
 */
export function within({ scale, x, y }: Sight, frame: Size, { width, height }: Size): Sight {
  const picture = width && height ? { width, height } : frame;
  const fit = scale * Math.min(frame.width / picture.width, frame.height / picture.height);
  const reachX = Math.max(0, picture.width * fit - frame.width) / 2;
  const reachY = Math.max(0, picture.height * fit - frame.height) / 2;
  return { scale, x: clamp(x, -reachX, reachX), y: clamp(y, -reachY, reachY) };
}
