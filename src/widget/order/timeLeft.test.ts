/*
 * Checks `timeLeft` at one fixed moment.
 */
import { expect, test } from 'vitest';
import { timeLeft } from './timeLeft';

/**
 * The half second tests rounding down: 4.5 seconds show as 04.
 */
const now = new Date(2026, 0, 1, 10, 0, 0, 500).getTime();

test.each([
  ['2026-01-02 12:03:05', '1天02时03分04秒'],
  ['2026-01-01 10:00:01', '0天00时00分00秒'],
  ['2026-01-01 10:00:00', ''],
  ['', ''],
  ['明天', ''],
])('until "%s"', (deadline, text) => expect(timeLeft(deadline, now)).toBe(text));
