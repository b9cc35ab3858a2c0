/*
 * Checks when a right counts as granted and how often the user is asked for it, and then the path
 * to the plate camera. The permission calls are mocked, so each test sets the state that the phone
 * reports and counts the questions.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AppEvents, FeedbackEvents } from '@/core/events';
import { machine } from '@/core/machine';
import { AccessRight, PhoneStatePermission } from './AccessRight';
import * as permissions from './permissions';

vi.mock('react-native', () => ({ Linking: {} }));
vi.mock('./permissions', () => ({
  permissionState: vi.fn(),
  requestPermission: vi.fn(async () => 'authorized'),
  hasPhoneState: vi.fn(),
  requestPhoneState: vi.fn(),
}));

const state = vi.mocked(permissions.permissionState);
const request = vi.mocked(permissions.requestPermission);

// Clears the recorded calls but keeps the mocked answers, so the question counts start at zero in
// each case while `requestPermission` still answers 'authorized'.
beforeEach(() => vi.clearAllMocks());
// `machine` is shared by the tests, so a case that switched to iOS would otherwise change the next
// one.
afterEach(() => {
  machine.os = 'android';
});

describe('a right', () => {
  it.each([
    ['android', 'authorized', true, 0],
    ['android', 'denied', true, 1],
    ['android', 'undetermined', true, 1],
    ['android', 'restricted', false, 0],
    ['ios', 'denied', false, 0],
    ['ios', 'undetermined', true, 1],
  ] as const)('on %s, %s: granted %s after %i questions', async (os, held, granted, questions) => {
    machine.os = os;
    state.mockResolvedValue(held);
    expect(await AccessRight.accessRightCheck('camera')).toBe(granted);
    expect(request).toHaveBeenCalledTimes(questions);
  });

  it('is not asked for when the caller only wants to know', async () => {
    state.mockResolvedValue('undetermined');
    // Expects the state to decide, which holds only while `Endpoints.position` is not set; a set
    // position would answer true at once.
    expect(await AccessRight.accessRightCheck('location', false)).toBe(false);
    expect(request).not.toHaveBeenCalled();
  });
});

it('opens the plate camera only with the phone state on Android', async () => {
  const toasts: unknown[] = [];
  const listener = AppEvents.addListener(FeedbackEvents.eventCommonError, (text) =>
    toasts.push(text),
  );
  // This answer lasts for both Android checks below, whereas each `mockResolvedValueOnce` serves a
  // single request.
  vi.mocked(permissions.hasPhoneState).mockResolvedValue(false);
  vi.mocked(permissions.requestPhoneState).mockResolvedValueOnce('denied');
  expect(await PhoneStatePermission.shouldGotoPlateNumberRecog()).toBe(false);
  expect(toasts).toEqual(['请允许访问获取手机信息权限']);
  vi.mocked(permissions.requestPhoneState).mockResolvedValueOnce('granted');
  expect(await PhoneStatePermission.shouldGotoPlateNumberRecog()).toBe(true);
  machine.os = 'ios';
  // The two Android checks have already called this mock; without clearing it, the last
  // expectation would fail.
  vi.mocked(permissions.requestPhoneState).mockClear();
  expect(await PhoneStatePermission.shouldGotoPlateNumberRecog()).toBe(true);
  expect(permissions.requestPhoneState).not.toHaveBeenCalled();
  listener.remove();
});
