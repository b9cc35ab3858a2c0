/*
 * Checks how start-up ids, message elements and incoming records are shaped for Android and iOS,
 * with mocks that record what reaches the chat module. `machine.os` and `LQUrl.urlHost` are shared
 * by the tests and choose the branch, so `afterEach` puts both back.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { LQUrl, SdkConfig } from '@/core/config';
import { machine } from '@/core/machine';
import { ElemImage, ElemSound, TIMConverter, ZUserProfile } from './imRecords';
import { TIMNative } from './TIMNative';

/**
 * `vi.mock` is moved above the imports, so its factory could not read `host` unless this were
 * hoisted, too.
 */
const host = vi.hoisted(() => ({
  init: vi.fn(async (..._ids: number[]) => {}),
  sendMessages: vi.fn(async () => ({ success: true })),
  canclerNotification: vi.fn(async () => {}),
}));
vi.mock('@/platform/imModule', () => ({ imModule: () => ({ host, events: {} }) }));
vi.spyOn(console, 'log').mockImplementation(() => {});

afterEach(() => {
  machine.os = 'android';
  LQUrl.urlHost = LQUrl.defHost;
});

test('the test application serves every host but the default one', async () => {
  const { TIMID, HWBussId, MeizuBussId, MiBussId, IOSOuterBussId, IOSInnerBussId } = SdkConfig;
  const channels = [HWBussId, MeizuBussId, MiBussId];
  const startOn = async (os: typeof machine.os, urlHost: string) => {
    Object.assign(machine, { os });
    Object.assign(LQUrl, { urlHost });
    await TIMNative.gotoInit();
    return host.init.mock.lastCall;
  };
  const release = TIMID.mReleaseSDKAppId;
  const debug = TIMID.mDebugSDKAppId;
  const { defHost } = LQUrl;
  // The order counts: the application id first, then one id for each entry of `channels`.
  expect(await startOn('android', defHost)).toEqual([
    release,
    ...channels.map((ids) => ids.mReleaseBussId),
  ]);
  expect(await startOn('android', 'other')).toEqual([
    debug,
    ...channels.map((ids) => ids.mDebugBussId),
  ]);
  // On iOS the arguments follow the key order of the configuration object, so reordering its
  // fields changes the call. The default host pairs the release id with the outer set, another
  // host the debug id with the inner one.
  expect(await startOn('ios', defHost)).toEqual([release, ...Object.values(IOSOuterBussId)]);
  expect(await startOn('ios', 'other')).toEqual([debug, ...Object.values(IOSInnerBussId)]);
});

test('iOS gets elements and calls in its own shape', async () => {
  machine.os = 'ios';
  const image = Object.assign(new ElemImage(), { path: 'file:///a.jpg', imageFormat: 1 });
  const sound = Object.assign(new ElemSound(), { path: 'file:///a.m4a', businessId: 3 });
  await TIMNative.sendMessages('u1', [image, sound], 1);
  expect(image).toMatchObject({ path: '/a.jpg', format: 1 });
  expect(sound).toMatchObject({ path: '/a.m4a', businessId: 0, downloadFlag: '' });
  await TIMNative.canclerNotification();
  expect(host.canclerNotification).not.toHaveBeenCalled();
});

test('records are complete on both platforms', () => {
  // A function, so that each conversion starts from a fresh record and cannot see what an earlier
  // one changed.
  const raw = () => ({
    urls: ['a'],
    businessId: 2,
    uuid: '',
    path: '',
    taskId: 0,
    duration: 1,
    dataSize: 0,
    downloadFlag: 1,
    type: 2,
  });
  expect(TIMConverter.ProcessElemSound(raw())).toMatchObject({ urls: ['a'], downloadPath: '' });
  machine.os = 'ios';
  // The same input gives other values on iOS: the one url is dropped, and `businessId` goes from 2
  // to 0.
  expect(TIMConverter.ProcessElemSound(raw())).toMatchObject({ urls: [], businessId: 0 });

  const profile = new ZUserProfile();
  expect(profile.getBirthdayFormatStr()).toBe('0-0-0');
  profile.setBirthdayByStrdate('1990-03-07');
  // The date is packed as year × 10000 + month × 100 + day: 19900000 + 300 + 7 = 19900307.
  // Unpacking gives plain numbers, so the leading zeros are gone.
  expect([profile.birthday, profile.getBirthdayFormatStr()]).toEqual([19900307, '1990-3-7']);
});
