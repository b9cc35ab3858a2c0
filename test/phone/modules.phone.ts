/*
 * Calls the app's platform modules directly, without a screen, and checks what they return against
 * what the simulated device noted. Sounds, recordings, opened addresses, the gallery and location
 * all leave their traces on that shared device. Where a person or another app would act, the test
 * does it: it finishes a sound, switches the app's state or answers a login.
 */
import { expect, test } from '@jest/globals';
import { Platform } from 'react-native';
import { findCode } from '@/platform/camera/decoder';
import { saveToGallery } from '@/platform/gallery';
import { dial } from '@/platform/openAddress';
import { phone } from '@/platform/phone';
import { playSound } from '@/platform/SoundPlayer';
import { StateService } from '@/platform/StateService';
import { microphone } from '@/platform/VoiceRecorderNative';
import { WeChatService } from '@/platform/WeChatService';
import { device, outside, pause, setAppState, wifi } from './device';

test('a stopped sound is silent, and one that has ended may be stopped as well', async () => {
  const stopped = playSound('/cache/voice.m4a');
  stopped.stop();
  // The promise tells how a sound ended: false when it was cut short, true when it was heard to
  // its end.
  expect(await stopped.ended).toBe(false);
  expect(device.players[0]?.playing).toBe(false);

  const heard = playSound('/cache/voice.m4a');
  device.players[1]?.finish();
  // Stopping after the end must neither throw nor turn the answer into false.
  heard.stop();
  expect(await heard.ended).toBe(true);
});

test('who speaks is recorded alone and to the end, and then sounds play again', async () => {
  const earlier = playSound('/cache/voice.m4a');
  await microphone.start();
  // The earlier sound was still playing when start() was called, so it has to be silenced before
  // the recording begins.
  expect(device.recordings).toMatchObject([{ isAlone: true }]);
  expect(await earlier.ended).toBe(false);
  // A sound asked for during a recording is not played; its promise still resolves, so that nobody
  // waits for it forever.
  expect(await playSound('/cache/voice.m4a').ended).toBe(false);
  await pause(1100);
  const { recordings } = device;
  // 1100 ms come back as 1, so the time is in whole seconds. The path is that of the first
  // recording.
  expect(await microphone.stop()).toEqual({ path: recordings[0]?.uri, time: 1 });
  expect(device.mayRecord).toBe(false);
  playSound('/cache/voice.m4a').stop();

  await microphone.start();
  // Longer than the 100 ms after which an iPhone ends its audio, so a late cut caused by the sound
  // stopped just before would fall into this recording and show as isCut.
  await pause(200);
  await microphone.stop();
  expect(recordings).toMatchObject([{ isCut: false }, { isCut: false }]);
});

test('what is decided in another app arrives, however long that takes', async () => {
  const login = new WeChatService().WeChatLogin();
  await pause(200);
  setAppState('background');
  const choice = new URLSearchParams({ choice: 'agree', nickname: '小明' });
  // The address opened last is where the login waits for its decision; the choice is posted there
  // while the app is in the background.
  await outside.fetch(String(device.opened.pop()), { method: 'POST', body: choice });
  setAppState('active');
  expect(await login).toMatchObject({ errCode: 0, code: expect.any(String) });
});

test('secrets are kept under any key, and a picture is saved from its address', async () => {
  await phone.secretStore.setItem('user:1/token', 'a');
  expect(await phone.secretStore.getItem('user:1/token')).toBe('a');
  expect(await saveToGallery(`${outside.sandbox}/im/file/1`)).toBe(true);
  expect(device.gallery).toHaveLength(1);
});

test('whoever leaves location off is asked once, and located once it is on', async () => {
  device.location.isOn = false;
  void StateService.initService();
  await pause(1500);
  // Only Android shows a dialog that can be refused. The second start below comes after location
  // is on, and by then one fix must have been made.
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

test('a code is read whole, and lies where the picture shows it', async () => {
  const code = await findCode('file:///cache/picture.jpg');
  expect(code).toEqual({ text: wifi, area: { x: 20, y: 30, width: 50, height: 50 } });
});
