/*
 * Walks isDue through three days with only Date faked. The offer from the login screen on day 5 is
 * not noted, so the ordinary one after it still passes and uses up the day; the next is refused.
 * On iOS even the login screen gets no offer.
 */
import { expect, it, vi } from 'vitest';
import { machine } from '@/core/machine';
import { ZAsyncStorage } from '@/core/storage';
import { isDue } from './updateRule';

it('offers an update once a day, and whenever the login screen asks', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await ZAsyncStorage.setGlobalLoginUserId('ann');
  const update = { updateText: '', url: '' };
  const offers = async (day: number, form?: string) => {
    vi.setSystemTime(new Date(2026, 0, day, 12));
    return isDue({ ...update, form });
  };
  expect(await offers(5, 'Login')).toBe(true);
  expect(await offers(5)).toBe(true);
  expect(await offers(5)).toBe(false);
  expect(await offers(5, 'Login')).toBe(true);
  expect(await offers(6)).toBe(true);
  machine.os = 'ios';
  expect(await offers(7, 'Login')).toBe(false);
  machine.os = 'android';
});
