/*
 * Checks the timing and the texts of the loading overlay's state without drawing anything. The
 * fake clock moves Date.now and the timers together, and the state relies on both.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { LoadingState } from './LoadingState';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// Hidden at 100 of 300 ms, the overlay has 200 left: still there at 299, gone at 300. After 2000
// ms nothing is left, so it hides at once.
test('the overlay stays its minimum time after the latest show, then hides', () => {
  const overlay = new LoadingState();
  overlay.onMessage(true, '保存中', 300);
  vi.advanceTimersByTime(100);
  overlay.onMessage(false);
  vi.advanceTimersByTime(199);
  expect(overlay.isShown).toBe(true);
  vi.advanceTimersByTime(1);
  expect(overlay.isShown).toBe(false);

  overlay.onMessage(true, '保存中', 300);
  vi.advanceTimersByTime(2000);
  overlay.onMessage(false);
  expect(overlay.isShown).toBe(false);
});

// The second show cancels the waiting hide but keeps the first text, as an overlay already shown
// is not redrawn.
test('a pending hide does not uncover the screen while the next operation runs', () => {
  const overlay = new LoadingState();
  overlay.onMessage(true, '第一步', 300);
  overlay.onMessage(false);
  overlay.onMessage(true, '第二步', 300);
  vi.advanceTimersByTime(1000);
  expect(overlay.view?.text).toBe('第一步');
  overlay.onMessage(false);
  expect(overlay.isShown).toBe(false);
});

test.each([
  { given: undefined, shown: '数据加载中...' },
  { given: '', shown: '请稍候' },
  { given: '提交中', shown: '提交中' },
])('a request with the text $given shows $shown', ({ given, shown }) => {
  const overlay = new LoadingState('请稍候');
  overlay.onMessage(true, given);
  expect(overlay.view?.text).toBe(shown);
});

// The second round is hidden by hand, which clears its timer, so the callback count stays at one.
test('after its time-out the overlay hides once by itself', () => {
  const onLoadingTimeout = vi.fn();
  const overlay = new LoadingState('', 5000, onLoadingTimeout);
  overlay.onMessage(true);
  vi.advanceTimersByTime(20_000);
  expect(overlay.isShown).toBe(false);
  overlay.onMessage(true);
  overlay.onMessage(false);
  vi.advanceTimersByTime(20_000);
  expect(onLoadingTimeout).toHaveBeenCalledTimes(1);
});
