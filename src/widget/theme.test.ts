/*
 * Checks the text and length sizes that `scaling` computes for four combinations of window, pixel
 * ratio and font scale.
 */
import { expect, test } from 'vitest';

import { scaling } from './theme';

test.each([
  { window: [320, 568], pixelRatio: 2, fontScale: 1, texts: [33, 25, 23], lengths: [17.5, 30.5] },
  { window: [375, 667], pixelRatio: 2, fontScale: 1, texts: [39, 29, 27], lengths: [20, 35.5] },
  { window: [375, 667], pixelRatio: 2, fontScale: 1.3, texts: [30, 22, 21], lengths: [20, 35.5] },
  { window: [360, 640], pixelRatio: 3, fontScale: 1, texts: [38, 29, 26], lengths: [19.5, 34] },
])('$window at $pixelRatio and $fontScale', ({ window, pixelRatio, fontScale, ...sizes }) => {
  const [width = 0, height = 0] = window;
  const { setSpText, scaleSize } = scaling({ width, height }, pixelRatio, fontScale);
  expect([32, 24, 22].map(setSpText)).toEqual(sizes.texts);
  expect([34, 60].map(scaleSize)).toEqual(sizes.lengths);
});
