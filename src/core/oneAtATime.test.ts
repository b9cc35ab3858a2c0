/*
 * Holds runs open by hand to see when the next one starts, and checks that a failure does not
 * block later calls.
 */
import { expect, test } from 'vitest';
import { oneAtATime } from './oneAtATime';

test('what is asked for during a run is done once, after it', async () => {
  const finish: (() => void)[] = [];
  const run = oneAtATime(() => new Promise<void>((done) => finish.push(done)));
  const both = Promise.all([run(), run(), run()]);
  // The action starts within the first call; the other two only mark one more run as due.
  expect(finish).toHaveLength(1);
  finish[0]?.();
  // Polled, because the loop goes on only after the awaited promise has settled.
  await expect.poll(() => finish.length).toBe(2);
  finish[1]?.();
  await both;
  expect(finish).toHaveLength(2);
  void run();
  expect(finish).toHaveLength(3);
});

test('a failed run holds up no later one', async () => {
  let runs = 0;
  const run = oneAtATime(async () => {
    runs += 1;
    throw new Error('no network');
  });
  await expect(run()).rejects.toThrow('no network');
  // Starts afresh, because the failed run cleared its shared promise in the finally block.
  await expect(run()).rejects.toThrow('no network');
  expect(runs).toBe(2);
});
