/*
 * Sends messages of many kinds through the real dispatcher and compares what they set off. Calls
 * to the navigation and chat services and the listed events all land in one array, `effects`, in
 * the order they happen. `OrderMessageRouter` is not replaced, so the rows for orders test its
 * table as well. Each message is sent three times: as arrived, as tapped and as opened from the
 * list.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AppEvents } from '@/core/events';
import { PushTrigger } from '@/core/pushMessages';
import { StorageTokens } from '@/core/storage';
import { PushMessageDispatcher } from './PushMessageDispatcher';

/**
 * Vitest moves `vi.mock` above the imports, so the array its factories use must be created there
 * too, which `vi.hoisted` does.
 */
const { effects } = vi.hoisted(() => ({ effects: [] as unknown[][] }));

vi.mock('./NavigationService', () => ({
  NavigationService: new Proxy(
    {},
    {
      // Any name asked for yields a function that records its call: `gotoBillDetail({ id: 'o1' })`
      // becomes `['gotoBillDetail', { id: 'o1' }]`. A new `goto` function needs no change here.
      get:
        (_, name) =>
        (...given: unknown[]) =>
          effects.push([name, ...given]),
    },
  ),
}));
vi.mock('@/service/im/ServiceIM', () => ({
  ServiceIM: {
    setFriendTemporary: (...given: unknown[]) => effects.push(['setFriendTemporary', ...given]),
  },
}));

/**
 * An event missing from this list goes unnoticed, so a new one that the dispatcher emits has to be
 * added.
 */
const events = [
  'EventCommonError',
  'EventMineTab',
  'messageRefreshFriendList',
  'AllOrder_orderRefresh',
  'requestMoveCar',
] as const;
// The payload is spread, so an event sent without one leaves just its name, while an explicit null
// shows up as a second element.
for (const name of events) {
  AppEvents.addListener(name, (...payload) => void effects.push([name, ...payload]));
}

const { onNotificationArrived: arrived, onNotificationClicked: clicked, MsgList } = PushTrigger;

async function effectsOf(envelope: unknown, trigger: PushTrigger) {
  // Cleared in place, since the mocks and listeners hold this same array. The result is that array
  // too, so it must be checked before the next call.
  effects.length = 0;
  // A string goes in untouched, which lets the table send text that is not JSON.
  PushMessageDispatcher.processMessage(
    typeof envelope === 'string' ? envelope : JSON.stringify(envelope),
    trigger,
  );
  // `processMessage` does not wait for system messages, and one that names a user first reads the
  // stored id. A timer fires after those promises have settled, so late effects are still caught.
  await new Promise((done) => setTimeout(done));
  return effects;
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The rows with a `user_id` depend on this: `me` is the current user and `other` an earlier one.
  await StorageTokens.setUserId('me');
});

/**
 * The order counts as well: the login screen comes first, then the message.
 */
const forcedOut = [['gotoLogin'], ['EventCommonError', '此账户已在其他设备登录，您被迫下线！']];
const refreshed = [['AllOrder_orderRefresh', '']];
const friends = ['messageRefreshFriendList', null];
/**
 * Two fields are called `message_type`: the outer 2 marks an order message, the inner one tells
 * the kind and thereby buyer or seller.
 */
const order = (kind: number, type: number) => ({
  message_type: 2,
  data: { message_type: kind, order_id: 'o1', order_typr: type },
});
const question = { message_type: 5, data: { question_id: 'q1', question_type: 1 } };
/**
 * Expected back whole, since the event carries the entire message and not just its `data`.
 */
const moveCar = { message_type: 4, data: { type: 3002 } };

describe('a message of each kind, arrived, tapped and opened from the list', () => {
  // After the title and the message come the effects on arrival, on a tap and from the list.
  // `order(25, 6)` only refreshes the orders when it arrives; in the other two cases its kind 25
  // means a buyer and its type 6 goods, so `gotoOrderDetails` is called.
  test.each<[string, object | string, unknown[][], unknown[][], unknown[][]]>([
    ['sign-in elsewhere', { message_type: 0, data: { type: 1 } }, forcedOut, forcedOut, []],
    [
      'sign-in elsewhere of this user',
      { message_type: 0, data: { type: 1, user_id: 'me' } },
      forcedOut,
      forcedOut,
      [],
    ],
    [
      'sign-in elsewhere of an earlier user',
      { message_type: 0, data: { type: 1, user_id: 'other' } },
      [],
      [],
      [],
    ],
    [
      'certificate denied',
      { message_type: 0, data: { type: 3 } },
      [['EventMineTab']],
      [['EventMineTab']],
      [['EventMineTab']],
    ],
    [
      'friend request',
      { message_type: 1, data: { type: 2001 } },
      [friends],
      [friends, ['gotoNewFriend']],
      [friends, ['gotoNewFriend']],
    ],
    [
      'friend added',
      { message_type: 3, data: { type: 2002 } },
      [],
      [['gotoFriendList']],
      [['gotoFriendList']],
    ],
    [
      'friend request agreed',
      { message_type: 1, data: { type: 2003, id: 'u2' } },
      [['setFriendTemporary', 'u2', false]],
      [],
      [],
    ],
    [
      'question replied',
      question,
      [],
      [['gotoChildCommentDetails', { questionId: 'q1', requestType: 1 }]],
      [['gotoChildCommentDetails', { questionId: 'q1', requestType: 1 }]],
    ],
    [
      'move-car request',
      moveCar,
      [['requestMoveCar', moveCar]],
      [['requestMoveCar', moveCar]],
      [['requestMoveCar', moveCar]],
    ],
    [
      'goods order of a buyer',
      order(25, 6),
      refreshed,
      [['gotoOrderDetails', { orderId: 'o1' }]],
      [['gotoOrderDetails', { orderId: 'o1' }]],
    ],
    [
      'goods order of a seller',
      order(10014, 9),
      refreshed,
      [['gotoSellerOrderDetail', { orderId: 'o1', isBusiness: false }]],
      [['gotoSellerOrderDetail', { orderId: 'o1', isBusiness: false }]],
    ],
    [
      'recharge',
      order(10000, 2),
      refreshed,
      [['gotoBillDetail', { id: 'o1' }]],
      [['gotoBillDetail', { id: 'o1' }]],
    ],
    [
      'paying for another',
      order(1, 7),
      refreshed,
      [['gotoOrderDemandDetail', { orderId: 'o1' }]],
      [['gotoOrderDemandDetail', { orderId: 'o1' }]],
    ],
    [
      'being paid for',
      order(10001, 8),
      refreshed,
      [['gotoOrderProvideDetail', { orderId: 'o1' }]],
      [['gotoOrderProvideDetail', { orderId: 'o1' }]],
    ],
    ['flight order', order(1, 10), refreshed, [], []],
    ['order of no kind', order(0, 6), [], [], []],
    ['no data', { message_type: 2 }, [], [], []],
    ['unknown type', { message_type: 99 }, [], [], []],
    ['no object', 'null', [], [], []],
    ['no JSON', 'hello', [], [], []],
  ])('%s', async (_, envelope, onArrival, onTap, inList) => {
    expect(await effectsOf(envelope, arrived)).toEqual(onArrival);
    expect(await effectsOf(envelope, clicked)).toEqual(onTap);
    expect(await effectsOf(envelope, MsgList)).toEqual(inList);
  });
});
