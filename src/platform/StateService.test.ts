import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Address } from './location';
import type { Fix } from './position';

const appState = vi.hoisted(() => ({ change: (_state: string) => {} }));
vi.mock('react-native', () => ({
  AppState: {
    addEventListener: (type: string, change: (state: string) => void) => {
      if (type === 'change') appState.change = change;
    },
  },
}));

const phone = vi.hoisted(() => ({
  listeners: new Set<(fix: Fix) => void>(),
  isRunning: false,
  isAllowed: true,
  reverse: vi.fn<() => Promise<Partial<Address>>>(),
}));
vi.mock('./location', () => ({
  locationEngine: {
    init: async () => {},
    setOptions: () => {},
    addLocationListener(listener: (fix: Fix) => void) {
      phone.listeners.add(listener);
      return { remove: () => phone.listeners.delete(listener) };
    },
    start: () => {
      phone.isRunning = true;
    },
    stop: () => {
      phone.isRunning = false;
    },
  },
  geocoder: { reverse: phone.reverse },
}));
vi.mock('./AccessRight', () => ({
  AccessRight: { accessRightCheck: async () => phone.isAllowed },
}));

let { StateService } = await import('./StateService');

const move = (longitude: number) => {
  for (const listener of phone.listeners) {
    listener({ accuracy: 5, latitude: 31.2, longitude, direction: 0 });
  }
  return vi.advanceTimersByTimeAsync(300);
};
const settle = () => vi.advanceTimersByTimeAsync(0);

beforeEach(async () => {
  vi.useFakeTimers();
  vi.resetModules();
  Object.assign(phone, { isRunning: false, isAllowed: true });
  phone.listeners.clear();
  phone.reverse.mockReset().mockResolvedValue({ city: '上海市', cityCode: '289' });
  ({ StateService } = await import('./StateService'));
});
afterEach(() => vi.useRealTimers());

it('answers everybody who waits after one address, heard by one listener', async () => {
  const { AppEvents } = await import('@/core/events');
  const isTold = vi.fn();
  AppEvents.addListener(StateService.getDetailAddressSuccess, isTold);
  const all = Promise.all([StateService.getLocationData(), StateService.getLocationData()]);
  await settle();
  expect(phone.listeners.size).toBe(1);
  await move(121.4);
  const [data] = await all;
  expect(data).toMatchObject({
    hasInit: true,
    location: { longitude: 121.4 },
    detailAddress: { city: '上海市', cityCode: '289', city_code: '289' },
  });
  expect(isTold).toHaveBeenCalledTimes(1);
  expect(phone.isRunning).toBe(false);
  // The address is known now: nothing starts again.
  await StateService.getLocationData();
  expect(phone.isRunning).toBe(false);
});

it('waits five seconds for a place and no longer', async () => {
  const answer = vi.fn();
  void StateService.getLocationData().then(answer);
  await vi.advanceTimersByTimeAsync(4999);
  expect(answer).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(answer.mock.calls[0]?.[0]).toMatchObject({ hasInit: false });
});

it('keeps the coordinates when the address cannot be found', async () => {
  phone.reverse.mockRejectedValue(new Error('offline'));
  const answer = StateService.getLocationData();
  await settle();
  await move(121.4);
  expect(await answer).toMatchObject({ hasInit: true, location: { longitude: 121.4 } });
  expect((await answer).detailAddress).toBeUndefined();
});

it('takes no address of a place that was left meanwhile', async () => {
  let answerFirst = (_address: Partial<Address>) => {};
  phone.reverse.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerFirst = resolve;
      }),
  );
  const answer = StateService.getLocationData();
  await settle();
  await move(121.4);
  phone.reverse.mockResolvedValue({ city: '苏州市' });
  await move(120.6);
  answerFirst({ city: '上海市' });
  await settle();
  expect((await answer).detailAddress?.city).toBe('苏州市');
});

it('gives up at once without the right to locate', async () => {
  phone.isAllowed = false;
  expect(await StateService.getLocationData()).toMatchObject({ hasInit: false });
  expect(phone.isRunning).toBe(false);
});

it('keeps calling back over restarts and while the app was away', async () => {
  const callback = vi.fn();
  StateService.initLocationCallback(callback);
  expect(callback).toHaveBeenCalledTimes(1);
  void StateService.checkLocationRight();
  await settle();
  await move(121.4);
  expect(callback).toHaveBeenCalledTimes(2);
  expect(phone.isRunning).toBe(true);

  appState.change('background');
  expect(phone).toMatchObject({ isRunning: false, listeners: new Set() });
  appState.change('active');
  await settle();
  await move(121.5);
  expect(callback).toHaveBeenCalledTimes(3);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(phone.isRunning).toBe(true);

  StateService.initLocationCallback(null);
  expect(phone.isRunning).toBe(false);
  await move(121.6);
  expect(callback).toHaveBeenCalledTimes(3);
});

it('counts an app that has just started as active', async () => {
  const { AppStateService: fresh } = await import('./AppStateService');
  expect(fresh.isActive()).toBe(true);
  appState.change('background');
  expect(fresh.isActive()).toBe(false);
});
