import { formatDay } from '@/core/dateFormat';
import { readList } from '@/core/json';
import { ZAsyncStorage } from '@/core/storage';
import { TIMDefines } from './TIMDefines';
import { TIMNative } from './TIMNative';

/** What the chat module tells of a failure of its own. It is stored whole, as it comes. */
export interface TIMErrorRecord {
  functionName: string;
  time: string;
  err: string;
  message: unknown[];
}

const dayIndex = 'TIM.errorLog';
const keptDays = 30;

const append = async (key: string, entry: unknown) => {
  const list = readList(await ZAsyncStorage.getItem(key));
  await ZAsyncStorage.setItem(key, JSON.stringify([...list, entry]));
};

/** Keeps the chat module's error reports of the last thirty days on the phone. */
export const TIMErrorLogService = {
  /** The report in work: reports that come in bursts wait for one another. */
  last: Promise.resolve(),

  initService() {
    return TIMNative.addListener(
      TIMDefines.TIMEventEmitterDefine.eventErrorMessage,
      TIMErrorLogService.eventErrorMessage,
    );
  },

  eventErrorMessage(report: TIMErrorRecord): Promise<void> {
    const day = formatDay();
    TIMErrorLogService.last = TIMErrorLogService.last
      .then(() => store(day, report))
      .catch((error: unknown) => console.warn('TIM error log:', error));
    return TIMErrorLogService.last;
  },
};

async function store(day: string, report: TIMErrorRecord): Promise<void> {
  await append(day, report);
  const days = readList<string>(await ZAsyncStorage.getItem(dayIndex));
  if (days.includes(day)) return;
  days.push(day);
  const outdated = days.length > keptDays ? days.shift() : undefined;
  if (outdated) await ZAsyncStorage.removeItem(outdated);
  await ZAsyncStorage.setItem(dayIndex, JSON.stringify(days));
}
