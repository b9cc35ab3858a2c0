/*
 * Checks what `Messages` hands to the chat module, how it treats messages that arrive, and what
 * the user is told of a failed send. The module is replaced by a single `sendMessages` mock, whose
 * arguments are the receiver, the elements and the kind of chat. Each sending test queues one
 * answer for it before it sends.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AppEvents, FeedbackEvents } from '@/core/events';
import {
  ChatObject,
  type OutgoingItem,
  SendImageObject,
  SendLocationObject,
  SendSoundObject,
  SendTextObject,
} from './chatRecords';
import { BusinessCardMessage, CommonGoodsMessage, SayHelloMessage } from './customMessages';
import { ZConversation, ZMessage } from './imRecords';
import { Messages } from './messages';
import { TIMDefines } from './TIMDefines';

const { C2C, GROUP } = TIMDefines.TIMConversationType;

const sendMessages = vi.hoisted(() => vi.fn());
// This call is moved above the imports, so the mock it uses has to be made by `vi.hoisted`.
vi.mock('@/platform/imModule', () => ({
  imModule: () => ({ host: { sendMessages }, events: {} }),
}));
// `void` drops the spy: Vitest would take a returned function for a cleanup and call it after the
// test.
beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue());

const chat = (type: number) =>
  new ChatObject(Object.assign(new ZConversation(), { receiverId: 'peer', type }));

test.each<[OutgoingItem, object]>([
  [new SendTextObject('你好'), { type: 0, text: '你好' }],
  [new SendImageObject('file:///a/file://b.jpg'), { type: 1, path: '/a/file://b.jpg' }],
  [new SendSoundObject('file:///a.m4a', 2.5), { type: 2, path: '/a.m4a', duration: 2.5 }],
  [
    new SendLocationObject(31, 121, '上海'),
    { type: 3, latitude: 31, longitude: 121, desc: '上海' },
  ],
  [new BusinessCardMessage(), { type: 5, desc: '名片', ext: '' }],
  [new CommonGoodsMessage(), { type: 5, desc: '', ext: '' }],
])('what the app sends becomes an element of a message: %o', async (item, element) => {
  sendMessages.mockResolvedValueOnce({ success: true });
  await new Messages().sendMessages([item], chat(C2C));
  expect(sendMessages).toHaveBeenLastCalledWith('peer', [expect.objectContaining(element)], C2C);
});

test('an old message whose state changes does not become the last one', () => {
  // The handler is protected, and a subclass field can expose it because the base class has set
  // its own fields by then.
  class Engine extends Messages {
    receive = this.eventNewMessage;
  }
  const engine = new Engine();
  const { conversation } = chat(C2C);
  const message = (msgId: string, timestamp: number, status = 2) =>
    Object.assign(new ZMessage(), { msgId, timestamp, status, conversation });
  const listed = new ChatObject(conversation, { lastMessage: message('new', 20) });
  engine.conversationList = [listed];
  // Time 10 is before the listed 20 and the id differs, so the listed message stays.
  engine.receive(message('old', 10, 3));
  expect(listed.lastMessage?.msgId).toBe('new');
  // The same id wins although 19 is before 20, and brings the new status with it.
  engine.receive(message('new', 19, 3));
  expect(listed.lastMessage?.status).toBe(3);
});

test('a card travels with all its fields', async () => {
  sendMessages.mockResolvedValueOnce({ success: true });
  await new Messages().sendMessages([new SayHelloMessage().setNewMeet('公园')], chat(GROUP));
  const [, [{ data }]] = sendMessages.mock.lastCall ?? [];
  expect(JSON.parse(data)).toEqual({ objectType: 5, type: 4, tips: '你们在“公园”相遇' });
});

// The first two codes are worded by the kind of chat, and the friend text leaves out the reason.
// 6012 gets the general text in either kind.
test.each([
  [C2C, 20009, '你们暂时不是好友 错误码:20009'],
  [GROUP, 20010, '发送信息失败 错误码:20010 错误消息：原因'],
  [C2C, 6012, '发送失败，错误码:6012 错误消息：原因'],
])('a failure is told, by the kind of chat: %i %i', async (type, code, text) => {
  const told = vi.fn();
  const listener = AppEvents.addListener(FeedbackEvents.eventCommonError, told);
  sendMessages.mockResolvedValueOnce({ success: false, code, desc: '原因' });
  await new Messages().sendMessages([new SendTextObject('你好')], chat(type));
  expect(told).toHaveBeenCalledExactlyOnceWith(text);
  listener.remove();
});
