/*
 * Checks the pace of the highlight, the edges of the period and the pause before the rules are
 * read again, all with fixed times instead of the clock.
 */
import { expect, test } from 'vitest';
import { delayBefore, isLastStep, pauseBeforeReload, placeIn } from './timing';

const at = (time: string) => new Date(`2024-05-01T${time}`).getTime();

test.each([
  ['the first cell on which it may stop', 2, 42, 5960],
  ['the cell just before that', 1, 49, 8410],
  ['no cell', -1, 49, 8410],
])('a run from the first cell with its prize on %s', (_where, prize, steps, milliseconds) => {
  // Step 42 is cell 2, as 42 % 8 = 2. Cell 1 was passed on step 41, too early to stop, and comes
  // again on 49, which is also where a run without a prize ends.
  let [step, time] = [0, 0];
  do time += delayBefore(++step);
  while (!isLastStep(step, step % 8 === prize));
  expect([step, time]).toEqual([steps, milliseconds]);
});

test.each([
  ['08:59:59.999', 'before'],
  ['09:00:00', 'within'],
  ['21:00:00.900', 'within'],
  ['21:00:01', 'after'],
])('%s lies %s the period', (time, place) => {
  const period = { start_time: '2024-05-01 09:00:00', end_time: '2024-05-01 21:00:00' };
  expect(placeIn(period, at(time))).toBe(place);
});

test.each([
  [true, '2024-05-01 23:00:00', 30],
  [true, '2024-05-01 11:59:00', 62],
  [true, '2024-04-30 12:00:00', 300],
  [true, '', 300],
  [true, 'soon', 30],
  [false, '2024-05-01 12:01:00', 62],
  [false, '2024-05-01 11:59:00', 62],
  [false, '2025-05-01 12:00:00', 86_400],
])(
  'an activity (closed: %s) that ends at "%s" is asked for after %i s',
  (closed, end_time, seconds) => {
    expect(pauseBeforeReload({ closed, end_time }, at('12:00:00'))).toBe(seconds * 1000);
  },
);
