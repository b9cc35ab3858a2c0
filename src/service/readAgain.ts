import { AppEvents, EventNames } from '@/core/events';
import { oneAtATime } from '@/core/oneAtATime';
import { isOutcomeUnknown } from '@/core/records';
import { untilKnown } from '@/core/untilKnown';
import { ServiceMyAccount } from './ServiceMyAccount';

/** In milliseconds: a line that does not come back at once may be gone for long. */
const longPause = 10_000;

let endPause = () => {};

const readOnceBack = oneAtATime(async () => {
  const isThere = async () => {
    const reply = await new ServiceMyAccount().quietly().callGetBalanceAccount();
    return isOutcomeUnknown(reply) ? undefined : true;
  };
  let isBack = await untilKnown(isThere);
  while (!isBack) {
    const pause = new Promise<void>((resolve) => {
      endPause = resolve;
      setTimeout(resolve, longPause);
    });
    isBack = await isThere();
    if (!isBack) await pause;
  }
  AppEvents.emit(EventNames.serverAnswersAgain);
});

/** Has all that is shown read again as soon as the server answers: something may have been missed. */
export function readAgain(): Promise<void> {
  // Whoever asks now may know that the line is back.
  endPause();
  return readOnceBack();
}
