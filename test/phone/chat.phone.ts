/*
 * Drives the chat and the forwarding screen as a signed-in person, while the other side acts
 * through control calls to the sandbox. One account serves all the tests, and each test ends by
 * going home, so the next starts from there. What the phone itself did is read from the shared
 * device: its recordings, its deleted files and whether it may record.
 */
import { afterEach, beforeAll, expect, test } from '@jest/globals';
import { openChat } from '@/navigation/openChat';
import { device } from './device';
import { boxOf } from './layout';
import {
  control,
  fireEvent,
  goHome,
  openScreen,
  press,
  screen,
  settle,
  signIn,
  waitFor,
} from './support';

let me: { id: string; phone: string; password: string };
beforeAll(async () => {
  me = await control('person');
  await signIn(me);
});
afterEach(goHome);

test('friends write to each other, and a picture is sent', async () => {
  const friend = await control('person', { nickname: '夏雨' });
  await control('friends', { one: me.id, other: friend.id });
  await openChat({ id: friend.id, name: '夏雨', header: '' });
  await settle();

  await fireEvent.changeText(screen.getByLabelText('消息'), '在吗？');
  await press('发送');
  await control('chatWrite', { from: friend.id, to: me.id, text: '在，怎么了？' });
  await screen.findByText('在，怎么了？');

  await fireEvent.press(screen.getByLabelText('更多'));
  await press('相册');
  const lowerBar = device.window.height - device.insets.bottom;
  // The last entry of the menu must end above the strip that the system keeps at the foot of the
  // window.
  expect(boxOf(screen.getByText('取消')).bottom).toBeLessThanOrEqual(lowerBar);
  await press('从手机相册选择');
  await screen.findByLabelText('图片');
  // A missing resend mark says something only once nothing is still being sent, hence the wait
  // before it.
  await waitFor(() => expect(screen.queryByLabelText('发送中')).toBeNull());
  expect(screen.getByText('在吗？')).toBeTruthy();
  expect(screen.queryByText('重发')).toBeNull();
});

test('whoever leaves while speaking leaves no recording, and the phone plays as before', async () => {
  await openChat({ id: me.id, name: '我', header: '' });
  await settle();
  await fireEvent.press(screen.getByLabelText('语音'));
  const nativeEvent = { pageY: device.window.height };
  await fireEvent(await screen.findByText('按住说话'), 'responderGrant', { nativeEvent });
  // Leaving before the recording has begun would give nothing to delete, and the test would prove
  // nothing.
  await waitFor(() => expect(device.recordings).toHaveLength(1));
  expect(device.mayRecord).toBe(true);
  await goHome();
  // Exactly one file is deleted, and it is the one just recorded.
  await waitFor(() => expect(device.deleted).toEqual([device.recordings[0]?.uri]));
  expect(device.mayRecord).toBe(false);
});

test('the dialog for forwarding shows whom it is for', async () => {
  await openScreen('TransmitToFriend');
  await press('好友1');
  const row = (await screen.findByText('小雨')).parent;
  expect(row && boxOf(row).height).toBeGreaterThan(40);
});
