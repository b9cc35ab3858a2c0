/*
 * Checks that `VoiceRecorder` keeps quick presses apart and asks for permission each time, using a
 * fake microphone that fails on overlap.
 */
import { expect, test } from 'vitest';
import { VoiceRecorder } from './VoiceRecorder';

/** A microphone that takes its time and bears no second recording before the first has ended. */
function slowMicrophone() {
  let isBusy = false;
  let count = 0;
  // A timer fires only after pending promise callbacks have run, so a start that did not wait
  // would come too early.
  const aMoment = () => new Promise((resolve) => setTimeout(resolve));
  return {
    async start() {
      if (isBusy) throw new Error('already recording');
      isBusy = true;
      count += 1;
      await aMoment();
    },
    async stop() {
      await aMoment();
      // Freed only after the pause: a start before that throws.
      isBusy = false;
      return { path: `${count}.m4a`, time: count };
    },
  };
}

test('a press right after another records a message of its own', async () => {
  const recorder = new VoiceRecorder(slowMicrophone(), async () => true);
  // Nothing is awaited between the four calls, so the recorder itself has to put them in order.
  void recorder._record();
  const first = recorder._stop();
  void recorder._record();
  const second = recorder._stop();
  expect(await first).toEqual({ path: '1.m4a', time: 1 });
  expect(await second).toEqual({ path: '2.m4a', time: 2 });
});

test('the right to the microphone is asked for at each press', async () => {
  const answers = [false, true];
  const recorder = new VoiceRecorder(slowMicrophone(), async () => answers.shift() ?? false);
  expect(await recorder._record()).toBe(false);
  // The refused press never reached the microphone, so the next recording is still number 1.
  expect(await recorder._stop()).toBeUndefined();
  expect(await recorder._record()).toBe(true);
  expect(await recorder._stop()).toEqual({ path: '1.m4a', time: 1 });
});
