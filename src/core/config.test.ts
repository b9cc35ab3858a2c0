/*
 * Checks what the configuration takes from its surroundings, namely page address, build kind and
 * played position, and which features `DevelopmentReturn` shows. The first two tables import a
 * fresh copy of the module for each row; the last works on the shared one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DevelopmentReturn, LQUrl } from './config';
import { machine } from './machine';

// `machine` and `LQUrl` are shared objects, so a changed field would leak into the next row.
afterEach(() => {
  machine.os = 'android';
  LQUrl.Development = false;
  vi.unstubAllGlobals();
});

test.each([
  ['a phone', false, true, 'http://192.168.1.7:8099'],
  ['a page of the bundler', true, true, 'http://192.168.1.7:8099'],
  ['a built page', true, false, 'http://192.168.1.7:8081'],
])('%s finds the sandbox where it runs', async (_, isBrowser, isDevelopment, host) => {
  vi.resetModules();
  vi.stubGlobal('location', new URL('http://192.168.1.7:8081/'));
  vi.stubGlobal('__DEV__', isDevelopment);
  // The fresh `machine` must be changed before `./config` is imported, because both imports then
  // share that one instance.
  Object.assign((await import('./machine')).machine, { isBrowser });
  expect((await import('./config')).LQUrl.defHost).toBe(host);
});

test.each([
  ['31.2304,121.4737', { latitude: 31.2304, longitude: 121.4737 }],
  ['device', undefined],
  [undefined, undefined],
])('a position of %s is played as %o', async (position, played) => {
  vi.resetModules();
  vi.stubGlobal('__LUMO__', { position });
  expect((await import('./config')).Endpoints.position).toEqual(played);
});

test.each([
  { accepted: [false, false], android: undefined, ios: undefined },
  { accepted: [true, false], android: 'value', ios: undefined },
  { accepted: [false, true], android: undefined, ios: 'value' },
  { accepted: [true, true], android: 'value', ios: 'value' },
])('a feature accepted on Android and iOS $accepted', ({ accepted, ...shown }) => {
  const [android, ios] = accepted;
  for (const os of ['android', 'ios'] as const) {
    machine.os = os;
    // `shown` keeps the row's remaining fields, keyed by platform name.
    expect(DevelopmentReturn('value', '待测试验收', android, ios)).toBe(shown[os]);
  }
  LQUrl.Development = true;
  // With `Development` on, neither platform's acceptance matters.
  expect(DevelopmentReturn('value', '待测试验收', android, ios)).toBe('value');
  expect(DevelopmentReturn()).toBe(true);
});
