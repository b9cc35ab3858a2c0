/*
 * Runs the waiting of `readAgain` on fake time, with the balance request as the probe and an event
 * listener as the witness that it has finished.
 */
import { expect, test, vi } from 'vitest';
import { AppEvents, EventNames } from '@/core/events';
import { ResultCode } from '@/core/records';
import { readAgain } from './readAgain';
import { ServiceMyAccount } from './ServiceMyAccount';

test('all is read again soon after the server answers, which is seldom asked while the line is gone', async () => {
  vi.useFakeTimers();
  const ask = vi.spyOn(ServiceMyAccount.prototype, 'callGetBalanceAccount');
  const lost = { success: false, code: ResultCode.HttpClient_Error_Code_OperateFail };
  ask.mockResolvedValue(lost as never);
  const told = vi.fn();
  AppEvents.addListener(EventNames.serverAnswersAgain, told);

  void readAgain();
  await vi.advanceTimersByTimeAsync(10_000);
  // The quick first tries are not counted. After them a 10-second pause between tries gives about
  // six in a minute, so fewer than eight.
  ask.mockClear();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ask.mock.calls.length).toBeLessThan(8);
  expect(told).not.toHaveBeenCalled();

  ask.mockResolvedValue({ success: true } as never);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(told).toHaveBeenCalledOnce();

  ask.mockResolvedValue(lost as never);
  void readAgain();
  // Long enough to be inside a long pause, which the next call has to cut short without any time
  // passing.
  await vi.advanceTimersByTimeAsync(11_000);
  // The chat tells sooner that the line is back.
  ask.mockResolvedValue({ success: true } as never);
  void readAgain();
  await vi.advanceTimersByTimeAsync(0);
  expect(told.mock.calls.length).toBeGreaterThan(1);
});
