/*
 * Checks the day count, the sign-up line and the place names with fixed inputs; the current time
 * is passed in, so no result depends on the clock.
 */
import { expect, test } from 'vitest';
import { daysUntil, participantsLine, placesLine } from './campaigns';

test('days are counted by the calendar, whatever the time of day', () => {
  for (const hour of [0, 23]) {
    // The span crosses a month end and, in zones whose clocks change on 31 March 2024, a day of 23
    // hours, yet it must stay 3.
    const now = new Date(2024, 2, 30, hour, 30);
    expect([daysUntil('2024-03-30', now), daysUntil('2024-04-02', now)]).toEqual([0, 3]);
  }
});

test('an activity is open, full or overbooked', () => {
  const lines = [20, 30, 35].map((signedUp) => participantsLine(signedUp, 30));
  expect(lines).toEqual(['人数: 20/30', '人数: 已满员', undefined]);
});

// 9 has no entry in the map and drops out; the others keep the order of the input, not that of
// their numbers.
test('a place without a name is left out', () => {
  expect(placesLine([2, 9, 1])).toBe('随机购/启动页');
});
