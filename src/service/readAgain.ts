import { AppEvents, EventNames } from '@/core/events';
import { oneAtATime } from '@/core/oneAtATime';
import { isOutcomeUnknown } from '@/core/records';
import { untilKnown } from '@/core/untilKnown';
import { ServiceMyAccount } from './ServiceMyAccount';

/** Has all that is shown read again as soon as the server answers: something may have been missed. */
export const readAgain = oneAtATime(async () => {
  const isThere = async () => {
    const reply = await new ServiceMyAccount().quietly().callGetBalanceAccount();
    return isOutcomeUnknown(reply) ? undefined : true;
  };
  while (!(await untilKnown(isThere)));
  AppEvents.emit(EventNames.serverAnswersAgain);
});
