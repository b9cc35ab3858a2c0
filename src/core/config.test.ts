import { afterEach, expect, test, vi } from 'vitest';
import { DevelopmentReturn, LQUrl } from './config';
import { machine } from './machine';

afterEach(() => {
  machine.os = 'android';
  LQUrl.Development = false;
  vi.unstubAllGlobals();
});

test('a phone finds the sandbox on the machine that its code came from', async () => {
  vi.resetModules();
  vi.stubGlobal('location', new URL('http://192.168.1.7:8081/'));
  const config = await import('./config');
  expect(config.LQUrl.defHost).toBe('http://192.168.1.7:8099');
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
    expect(DevelopmentReturn('value', '待测试验收', android, ios)).toBe(shown[os]);
  }
  LQUrl.Development = true;
  expect(DevelopmentReturn('value', '待测试验收', android, ios)).toBe('value');
  expect(DevelopmentReturn()).toBe(true);
});
