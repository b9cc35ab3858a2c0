/*
 * Runs the unread count request against mocked platform modules and fake time, and looks at what
 * is sent, what is announced and when it is asked again. The push message service is spied on, so
 * no request leaves the test. The mocked right, install answer, location and platform are set per
 * case, and the tested module keeps its timer and count from one test to the next.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LQUrl } from '@/core/config';
import { AppEvents, EventNames } from '@/core/events';
import { machine } from '@/core/machine';
import { LocationData, StateService } from '@/platform/StateService';
import {
  RequestGetPushMessageNotReadCount,
  ResponseGetPushMessageNotReadCount,
  ServicePushMessage,
} from '../ServicePushMessage';
import { startLoadNotRedData } from './startLoadNotRedData';

/**
 * vi.mock factories are lifted above the imports, so the values they use must be hoisted too, or
 * they would not exist yet when a factory runs.
 */
const right = vi.hoisted(() => ({ isGranted: true }));
const getInstall = vi.hoisted(() => vi.fn());
vi.mock('@/platform/AccessRight', () => ({
  AccessRight: { accessRightCheck: async () => right.isGranted },
}));
// The empty class has no hasInit, so a bare LocationData counts as a phone that does not know its
// position.
vi.mock('@/platform/StateService', () => ({
  LocationData: class {},
  StateService: { getLocationData: vi.fn() },
}));
vi.mock('@/platform/OpenAppMarket', () => ({
  OpenAppMarket: { getAppVersion: async () => '1.2' },
}));
vi.mock('@/platform/ServiceOpenInstall', () => ({
  ServiceOpenInstall: { getInstall },
}));
vi.mock('@/platform/DeviceInfo', () => ({ pushType: () => machine.os }));

/**
 * The spy sits on the prototype because the code under test creates a new service for each
 * request.
 */
const ask = vi.spyOn(ServicePushMessage.prototype, 'callGetMessageNotReadCount');
const place = vi.mocked(StateService.getLocationData);

const answer = (notRead: number, hasUpdate = false) => {
  const reply = Object.assign(new ResponseGetPushMessageNotReadCount(), { success: true });
  reply.data.not_read_count = notRead;
  reply.data.check_app_version_info = {
    has_update: hasUpdate,
    message: '新版本',
    url: 'http://new',
  };
  return reply;
};

// The spies live as long as the file, so their calls and answers are reset here; otherwise the
// call counts below would include earlier tests.
beforeEach(() => {
  vi.useFakeTimers();
  ask.mockReset().mockResolvedValue(answer(2));
  place.mockReset().mockResolvedValue(new LocationData());
  Object.assign(machine, { os: 'android' });
  right.isGranted = true;
});
afterEach(() => vi.useRealTimers());

const located = Object.assign(new LocationData(), {
  hasInit: true,
  location: { latitude: 31.2, longitude: 121.4, accuracy: 5, direction: 0 },
  detailAddress: { city: '上海市', cityCode: '289', city_code: '289' },
});

// Android reports the app version and no channel, iOS the reverse. In the last row the install
// answer is null, which typeof also calls an object, and the channel must still come out as an
// empty string.
it.each([
  ['android', '1.2', ''],
  ['ios', '', 'friend'],
  ['ios', '', ''],
] as const)('reports place, build and channel on %s', async (os, native_build_time, promotion) => {
  machine.os = os;
  getInstall.mockResolvedValue(promotion ? { shareCode: promotion } : null);
  place.mockResolvedValue(located);
  await startLoadNotRedData.uploadLocationAndGetUnreadMessage();
  expect(ask.mock.calls[0]?.[0]).toEqual({
    ...new RequestGetPushMessageNotReadCount(),
    latitude: 31.2,
    longitude: 121.4,
    city: '上海市',
    city_code: '289',
    rn_build_time: LQUrl.buildTime,
    push_type: os,
    native_build_time,
    promotion,
  });
});

it('asks without a place when nobody answers the question for it', async () => {
  place.mockReturnValue(new Promise(() => {}));
  // Not awaited, because the promise can settle only after the clock below has moved.
  void startLoadNotRedData.uploadLocationAndGetUnreadMessage();
  // After these 10,000 ms the race for the place ends with undefined, and the request goes out
  // with its defaults.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(ask.mock.calls).toEqual([[new RequestGetPushMessageNotReadCount()]]);
});

it('asks nothing on iOS without the right to locate', async () => {
  Object.assign(machine, { os: 'ios' });
  right.isGranted = false;
  await startLoadNotRedData.uploadLocationAndGetUnreadMessage();
  expect(ask).not.toHaveBeenCalled();
});

// Both events are collected in one list, so the order counts too: first the number, then the
// update. The second reply has no success, so it adds nothing and the count stays at 3.
it('tells the count and the update, and keeps the count when a call fails', async () => {
  const told: unknown[] = [];
  for (const name of [EventNames.sendUnreadMessages, EventNames.need_Update_App]) {
    AppEvents.addListener(name, (payload) => told.push(payload));
  }
  ask.mockResolvedValueOnce(answer(3, true));
  await startLoadNotRedData.uploadLocationAndGetUnreadMessage();
  ask.mockResolvedValueOnce(new ResponseGetPushMessageNotReadCount());
  await startLoadNotRedData.uploadLocationAndGetUnreadMessage();
  expect(told).toEqual([3, { updateText: '新版本', url: 'http://new' }]);
  expect(startLoadNotRedData.unreadMessageNum).toBe(3);
});

// Two starts ask twice at once, but the second clears the first one's timer, so ten minutes later
// a single repeat makes it 3. The repeat sets no new timer, hence still 3 after twenty minutes.
// The last start makes it 4, and forget cancels its repeat.
it('asks at once, once more in ten minutes, and not after the session', async () => {
  startLoadNotRedData.startTimer();
  startLoadNotRedData.startTimer();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(ask).toHaveBeenCalledTimes(3);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(ask).toHaveBeenCalledTimes(3);
  startLoadNotRedData.startTimer();
  startLoadNotRedData.forget();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(ask).toHaveBeenCalledTimes(4);
});
