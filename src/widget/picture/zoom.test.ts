/*
 * Checks the arithmetic of `zoomAt` and `within` on plain numbers: the first holds a point in
 * place, the second limits the shift.
 */
import { expect, test } from 'vitest';
import { within, zoomAt } from './zoom';

const frame = { width: 400, height: 800 };
const landscape = { width: 1200, height: 800 };

test('what lies under the fingers stays there, up to the closest look', () => {
  const closer = zoomAt({ scale: 1, x: 0, y: 0 }, 2, { x: 100, y: -50 });
  expect(closer).toEqual({ scale: 2, x: -100, y: 50 });
  expect(zoomAt(closer, 0.5, { x: 100, y: -50 })).toEqual({ scale: 1, x: 0, y: 0 });
  expect(zoomAt(closer, 100, { x: 0, y: 0 }).scale).toBe(5);
});

test('a picture is dragged no further than its edges', () => {
  const lost = { x: 999, y: 999 };
  expect(within({ scale: 1, ...lost }, frame, landscape)).toEqual({ scale: 1, x: 0, y: 0 });
  // The fit is 2 × 1/3, so the picture measures 800 by about 533: 200 spare on each side, none
  // above or below.
  expect(within({ scale: 2, ...lost }, frame, landscape)).toEqual({ scale: 2, x: 200, y: 0 });
  const unknown = { width: 0, height: 0 };
  expect(within({ scale: 2, ...lost }, frame, unknown)).toEqual({ scale: 2, x: 200, y: 400 });
});
