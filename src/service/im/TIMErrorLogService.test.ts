/*
 * Checks that error reports are stored under the day they came, that a burst loses none, and that
 * only thirty days stay. The tests use an in-memory store and a date they set themselves.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { readList } from '@/core/json';
import { machine, memoryStore } from '@/core/machine';
import { ZAsyncStorage } from '@/core/storage';
import { TIMErrorLogService } from './TIMErrorLogService';

// An empty object is enough: the tests call `eventErrorMessage` directly, and only `initService`
// uses the chat module.
vi.mock('./TIMNative', () => ({ TIMNative: {} }));

const stored = async (key: string) => readList(await ZAsyncStorage.getItem(key));
const report = (functionName: string) => ({ functionName, time: '', err: '', message: [] });

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  machine.store = memoryStore();
  await ZAsyncStorage.setGlobalLoginUserId('ann');
});

it('loses no report of a burst', async () => {
  vi.setSystemTime(new Date(2026, 0, 5, 12));
  const names = ['login', 'send', 'send', 'logout'];
  // All four start without waiting for one another; unqueued, they could read the same old list
  // and overwrite each other's entry.
  await Promise.all(names.map((name) => TIMErrorLogService.eventErrorMessage(report(name))));
  expect(await stored('2026-01-05')).toEqual(names.map(report));
  expect(await stored('TIM.errorLog')).toEqual(['2026-01-05']);
});

it('keeps thirty days', async () => {
  // Day 31 is the first beyond the limit: it pushes out the 1st and leaves the 2nd to the 31st.
  for (let day = 1; day <= 31; day++) {
    vi.setSystemTime(new Date(2026, 0, day, 12));
    await TIMErrorLogService.eventErrorMessage(report('send'));
  }
  const days = await stored('TIM.errorLog');
  expect([days.length, days[0], days.at(-1)]).toEqual([30, '2026-01-02', '2026-01-31']);
  expect(await ZAsyncStorage.getItem('2026-01-01')).toBeNull();
  expect(await stored('2026-01-31')).toHaveLength(1);
});
