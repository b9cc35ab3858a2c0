/*
 * Checks how `getTimeStr` words a time, with and without the clock, on both sides of its age
 * limits. Time is frozen at 10:05 on a Wednesday, and a row's age is subtracted from that moment.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { imUtil } from './chatRecords';

afterEach(() => void vi.useRealTimers());

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

test.each([
  ['now', 0, '2024-03-13 10:05', '2024-03-13 10:05'],
  ['ten minutes ago', 10 * minute, ' 09:55', ' 09:55'],
  ['last night', 11 * hour, '昨天 23:05', '昨天'],
  ['a day ago to the millisecond', day, '昨天 10:05', '昨天'],
  ['a little longer ago', day + minute, '昨天  10:04', '昨天'],
  ['two days and a little ago', 2 * day + minute, '前天  10:04', '前天'],
  ['three days ago', 3 * day, '星期日 10:05', '星期日'],
  ['a week ago', 7 * day, '星期三 10:05', '星期三'],
  ['longer ago', 7 * day + minute, '2024-03-06 10:04', '2024-03-06 10:04'],
])('a chat names the time: %s', (_, age, withClock, without) => {
  const now = new Date(2024, 2, 13, 10, 5);
  vi.useFakeTimers({ now });
  const time = now.getTime() - age;
  expect(imUtil.getTimeStr(time, true)).toBe(withClock);
  // Passes the time as text, which the method parses, and leaves `withClock` at its default of
  // false.
  expect(imUtil.getTimeStr(String(time))).toBe(without);
});
