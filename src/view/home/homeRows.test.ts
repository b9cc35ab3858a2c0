/*
 * Checks which rows the home list gets, in what order and with what summary. The real message
 * store is used in place of the full chat service, and only the native module is stubbed. Each
 * test fills the store's lists directly or through _RefreshConversation, then reads the result
 * through homeRows.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ChatObject } from '@/service/im/chatRecords';
import { summaryOf } from '@/service/im/conversationRows';
import { ElemText, ZConversation, ZMessage } from '@/service/im/imRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetFriendListData } from '@/service/ServiceFriends';
import { homeRows } from './homeRows';

// Vitest hoists this call above the imports, so the factory has to import the class itself and
// cannot use one imported at the top.
vi.mock('@/service/im/ServiceIM', async () => {
  const { Messages } = await import('@/service/im/messages');
  return { ServiceIM: new Messages() };
});
vi.mock('@/platform/imModule', () => ({
  imModule: () => ({ host: { setMuteConversationList: async () => {} }, events: {} }),
}));

const { C2C, MEET } = TIMDefines.TIMConversationType;

/**
 * The name doubles as receiver id and message text, so a summary reveals whose message was picked.
 */
const chat = (name: string, timestamp: number, unReadNum = 0) =>
  new ChatObject(Object.assign(new ZConversation(), { type: C2C, receiverId: name, unReadNum }), {
    name,
    lastMessage: Object.assign(new ZMessage(), {
      timestamp,
      elems: [Object.assign(new ElemText(), { text: name })],
    }),
  });

/**
 * Reduces a row to name, unread count and summary, the three values that the tests compare.
 */
const shown = () => homeRows().map((row) => [row.name, row.conversation.unReadNum, summaryOf(row)]);

// The mocked module is created once for the file, so its lists would otherwise carry over from
// test to test.
beforeEach(() => ServiceIM.forget());

test('without any conversation the four standing rows say what they are for', () => {
  expect(shown()).toEqual([
    ['权益保姆', 0, '优惠都在这'],
    ['守护', 0, '守护您和家人的安全健康'],
    ['遇见', 0, '知音难觅…'],
    ['小二通知', 0, '店家通知都在这里'],
  ]);
});

// The unread counts add up to 2 + 1 + 0 = 3. The newest of the timestamps 1, 3 and 2 belongs to
// 书瑶, and 3 also puts the row ahead of 老周 with 2.
test('people met share one row with their unread messages and the latest text', () => {
  ServiceIM.conversationList = [chat('老周', 2)];
  ServiceIM.conversationListMeet = [chat('阿凯', 1, 2), chat('书瑶', 3, 1), chat('苏苏', 2)];
  expect(shown().slice(0, 2)).toEqual([
    ['遇见', 3, '书瑶'],
    ['老周', 0, '老周'],
  ]);
  // Now 老周 is newer, 9 against 3, so only the is_top setting can keep the shared row first.
  ServiceIM.conversationList = [chat('老周', 9)];
  ServiceIM.systemSession.session_config.push({ type: MEET, is_top: true, is_mute: true });
  expect(homeRows()[0]).toMatchObject({ name: '遇见', isTop: true, isShield: true });
  // Building the rows must not add the standing ones to the service's own list.
  expect(ServiceIM.conversationList).toHaveLength(1);
});

// The two cases differ: a message without elements still counts as the latest and gives an empty
// summary, while a missing message leaves the placeholder text.
test.each([
  ['its elements', Object.assign(new ZMessage(), { timestamp: 1, elems: null }), ''],
  ['all of it', null, '知音难觅…'],
])('a last message may lack %s', (_, lastMessage, summary) => {
  // The valid temporary friendship is what makes the store file this chat among the people met.
  const friend = { friend_id: 'kai', is_temporary_friend_ship_valid: true };
  const conversation = Object.assign(new ZConversation(), { type: C2C, receiverId: 'kai' });
  ServiceIM._RefreshConversation(
    [{ conversation, lastMessage: lastMessage as never }],
    [friend as GetFriendListData],
  );
  expect(shown()).toContainEqual(['遇见', 0, summary]);
});
