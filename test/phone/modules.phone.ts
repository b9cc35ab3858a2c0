import { expect, test } from '@jest/globals';
import { Platform } from 'react-native';
import { findCode } from '@/platform/camera/decoder';
import { dial } from '@/platform/openAddress';
import { playSound } from '@/platform/SoundPlayer';
import { StateService } from '@/platform/StateService';
import { device, pause } from './device';

test('a stopped sound is silent, and one that has ended may be stopped as well', async () => {
  const stopped = playSound('/cache/voice.m4a');
  stopped.stop();
  expect(await stopped.ended).toBe(false);
  expect(device.players[0]?.playing).toBe(false);

  const heard = playSound('/cache/voice.m4a');
  device.players[1]?.finish();
  heard.stop();
  expect(await heard.ended).toBe(true);
});

test('whoever leaves location off is asked once, and located once it is on', async () => {
  device.location.isOn = false;
  void StateService.initService();
  await pause(1500);
  expect(device.location.refusedDialogs).toBe(Platform.OS === 'android' ? 1 : 0);
  device.location.isOn = true;
  void StateService.initService();
  await pause(100);
  expect(device.location.fixes).toBe(1);
});

test('a number is dialled though Android does not tell that it can be', async () => {
  await dial('120');
  expect(device.opened).toEqual(['tel:120']);
});

test('a code lies where the picture shows it', async () => {
  const code = await findCode('file:///cache/picture.jpg');
  expect(code?.area).toEqual({ x: 20, y: 30, width: 50, height: 50 });
});
