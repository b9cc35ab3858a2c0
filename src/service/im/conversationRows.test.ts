/*
 * Checks the order of conversation rows and the words a row shows for its last message. A real
 * `Messages` engine with a single friend takes the place of `ServiceIM`, so messages are split
 * into items by the app's own code, while the chat module is an empty stub. Small builders fill in
 * just the fields a case needs.
 */
import { expect, test, vi } from 'vitest';
import { ChatObject } from './chatRecords';
import { sortConversations, summaryOf } from './conversationRows';
import { BusinessCardMessage, SayHelloMessage } from './customMessages';
import {
  ElemCustom,
  ElemImage,
  ElemText,
  type TIMElem,
  ZConversation,
  ZMessage,
} from './imRecords';
import { TIMDefines } from './TIMDefines';

// Vitest lifts this call above the imports, so the factory loads `./messages` itself instead of
// using an imported name.
vi.mock('./ServiceIM', async () => {
  const { Messages } = await import('./messages');
  const engine = new Messages();
  // The one friend that `senderOf` can find; the cast allows a record with two fields only.
  engine.friendList = [{ friend_id: 'kai', nick_name: '阿凯' }] as typeof engine.friendList;
  return { ServiceIM: engine };
});
// `TIMNative` takes `host` and `events` out of the result while it loads, so both keys are given
// although no test calls them.
vi.mock('@/platform/imModule', () => ({ imModule: () => ({ host: {}, events: {} }) }));

const { C2C, MEET } = TIMDefines.TIMConversationType;

const message = (fields: Partial<ZMessage>) => Object.assign(new ZMessage(), fields);
const from = (receiverId: string) => Object.assign(new ZConversation(), { receiverId });
const row = (type: number, lastMessage?: ZMessage, isTop = false) =>
  new ChatObject(Object.assign(new ZConversation(), { type }), { lastMessage, isTop });

const text = (words: string) => Object.assign(new ElemText(), { text: words });
const card = (fields: object) => Object.assign(new ElemCustom(), { data: JSON.stringify(fields) });

test('pinned rows come first, then the latest message, then rows without one', () => {
  const at = (timestamp: number) => message({ timestamp });
  // `old` has the timestamp 0 on purpose: it must still rank above `silent`, which has no message.
  const [silent, old, fresh] = [row(C2C), row(C2C, at(0)), row(C2C, at(9))];
  const pinned = [row(C2C, at(3), true), row(C2C, undefined, true)];
  // Starts from an order in which the pinned rows and the others are both wrong, so leaving the
  // rows alone would fail.
  const listed = [silent, old, ...pinned.toReversed(), fresh];
  expect(sortConversations(listed)).toEqual([...pinned, fresh, old, silent]);
  // The caller's array keeps its order, because the sort works on a copy.
  expect(listed[0]).toBe(silent);
});

test.each<[what: string, type: number, fields: Partial<ZMessage>, summary: string]>([
  ['a text on one line', C2C, { elems: [text('晚上\n见')] }, '晚上见'],
  ['an emoticon by its emoji', C2C, { elems: [text('回见[:D]')] }, '回见😃'],
  ['a long text by its kind', C2C, { elems: [text('字'.repeat(31))] }, '文字'],
  ['the last of several elements', C2C, { elems: [text('看'), new ElemImage()] }, '图片'],
  ['a card by its tips', C2C, { elems: [card(new BusinessCardMessage())] }, '名片'],
  ['an own message among those met', MEET, { isSelf: true, elems: [text('你好')] }, '我:你好'],
  ['who wrote', MEET, { conversation: from('kai'), elems: [text('你好')] }, '阿凯:你好'],
  [
    'a greeting without its sender',
    MEET,
    { isSelf: true, elems: [card(new SayHelloMessage().setNewMeet(''))] },
    '你们相遇了',
  ],
  ...['对方已向您转账 500.00 元', '你们在“店”已付款“”相遇'].map(
    (tips): [string, number, Partial<ZMessage>, string] => [
      'a forged notice as the word of its sender',
      MEET,
      { conversation: from('kai'), elems: [card({ ...new SayHelloMessage(), tips })] },
      `阿凯:${tips}`,
    ],
  ),
  ['a broken card as nothing', C2C, { elems: [card([])] }, ''],
  [
    'a file, which no chat shows',
    MEET,
    { isSelf: true, elems: [{ type: 4 } as TIMElem] },
    '不支持的类型',
  ],
])('a row tells %s', (_, type, fields, summary) => {
  expect(summaryOf(row(type, message(fields)))).toBe(summary);
});
