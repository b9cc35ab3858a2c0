import { afterEach, expect, test } from 'vitest';
import { DevelopmentReturn, LQUrl } from './config';
import { machine } from './machine';

afterEach(() => {
  machine.os = 'android';
  LQUrl.Development = false;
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
