/*
 * Checks the rotations of the slowdown and the easing built from them.
 */
import { expect, test } from 'vitest';
import { easingOf, slowdownTo } from './slowdown';

// Eleven rounds are 11 * 360 = 3960 degrees. A time of 1/400 is half of the first of 200 steps, so
// half of its 200 degrees.
test.each([0, 45.5, 359])('200 steps end eleven rounds past %d degrees', (angle) => {
  const rotations = slowdownTo(angle);
  expect(rotations).toHaveLength(201);
  expect(rotations.at(-1)).toBeCloseTo(angle + 3960, 1);
  const easing = easingOf(rotations);
  expect([0, 1 / 400, 1].map((time) => Math.round(easing(time) * 4000))).toEqual([0, 100, 4000]);
});
