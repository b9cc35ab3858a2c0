/*
 * Feeds replies through `readReply`, and once through `EntityCheck.check`, to pin down which gaps
 * are filled quietly, which are named on the console and which turn a success into a failure. The
 * small records declare the defaults that the replies are completed from. The tests share one
 * console spy, cleared before each of them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { readReply } from './HttpClient';
import { LongNumber } from './json';
import {
  BaseResponse,
  type Class,
  EntityCheck,
  isOutcomeUnknown,
  listOf,
  required,
} from './records';

class Label {
  text = '';
}

class Person {
  name = '';
  labels = listOf(Label);
}

class OnePerson extends BaseResponse {
  data = new Person();
}

class People extends BaseResponse {
  data = listOf(Person);
}

/**
 * `mockClear` forgets the calls but keeps the silent implementation, so one spy serves the whole
 * run.
 */
const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => void errors.mockClear());

/**
 * Wrapped in a list because `mock.calls` holds the list of arguments of each call.
 */
const missing = (key: string, flag: string) => [`Entity check key = ${key} 未定义! flag=${flag}`];

/** What a client does with a successful reply. */
function read<T extends BaseResponse>(entity: Class<T>, raw: object): T {
  // A complete envelope, so what is complained of lies in `data`. `raw` is spread last and can
  // turn the success into a refusal.
  const envelope = { success: true, code: 0, code_message: '', time: '' };
  return readReply(entity, { ...envelope, ...raw }, 'callIt');
}

test.each<[string, Class<BaseResponse>, object, unknown]>([
  ['a missing list', People, {}, []],
  ['null for a list', People, { data: null }, []],
  ['an empty text for a list', People, { data: '' }, []],
  ['an empty text for a record', OnePerson, { data: '' }, new Person()],
])('reads %s as its default, quietly', (_, entity, raw, data) => {
  expect(read(entity, raw)).toMatchObject({ data });
  expect(errors).not.toHaveBeenCalled();
});

test('keeps declared fields only, and names those that are missing', () => {
  const reply = EntityCheck.check(
    OnePerson,
    { success: true, code: 0, time: '', more: 1 },
    'callIt',
  );
  expect(reply).toEqual({ ...new OnePerson(), success: true });
  expect(errors.mock.calls).toEqual([missing('code_message', 'callIt'), missing('data', 'callIt')]);
});

// The second and fourth rows both lack a fitting `name`, yet it is named once, since the absences
// are kept in a set. `null` and 'three' are dropped, as they are no records. The long number
// stands for a text because `isObject` does not count it as an object.
test('completes every row at every depth, keeps what is not declared, and names a gap once', () => {
  const long = new LongNumber('1545900000123456789');
  const { data } = read(People, {
    data: [
      { name: long, more: 1 },
      { name: null, labels: null },
      null,
      { name: { a: 1 }, labels: [{ text: '一' }, { text: ['二'], more: 2 }, 'three'] },
    ],
  });
  expect(data).toEqual([
    { name: long, labels: [], more: 1 },
    { name: '', labels: [] },
    { name: '', labels: [{ text: '一' }, { text: '', more: 2 }] },
  ]);
  expect(errors.mock.calls).toEqual([missing('name', 'Person'), missing('text', 'Label')]);
});

test('checks records within records', () => {
  read(OnePerson, { data: { name: '一', labels: [{}] } });
  expect(errors.mock.calls).toEqual([missing('text', 'Label')]);
});

/**
 * Made by plain `new`, it holds '' and 0; the marks appear only while the check constructs it for
 * a successful reply.
 */
class Order {
  order_id = required('');
  amount = required(0);
}

class OneOrder extends BaseResponse {
  data = new Order();
}

class Orders extends BaseResponse {
  data = listOf(Order);
}

class Balance extends BaseResponse {
  data = required(0);
}

const order = { order_id: 'o1', amount: 0 };

// 'many' gives NaN and '' counts as no number, so `demand` throws, and the reply comes out with
// its defaults and code -1.
test.each<[string, Class<BaseResponse>, unknown]>([
  ['no data', OneOrder, ''],
  ['no amount', OneOrder, { order_id: 'o1' }],
  ['a word for an amount', OneOrder, { ...order, amount: 'many' }],
  ['an empty id', OneOrder, { ...order, order_id: '' }],
  ['a gap in a later row', Orders, [order, { ...order, amount: null }]],
  ['no balance', Balance, ''],
])('a money reply with %s is a failure whose outcome is unknown', (_, entity, data) => {
  const reply = read(entity, { data });
  expect(reply).toMatchObject({ ...new entity(), code: -1, time: expect.any(String) });
  expect(isOutcomeUnknown(reply)).toBe(true);
});

// `demand` refuses only `undefined`, so 0 passes, as does '0' once converted. A refusal is
// completed from unmarked defaults.
test('nothing is an amount too, and a refusal needs none', () => {
  expect(read(OneOrder, { data: order })).toMatchObject({ success: true, data: order });
  expect(read(Balance, { data: '0' })).toMatchObject({ success: true, data: 0 });
  const refused = read(OneOrder, { success: false, code: 1, data: '' });
  expect(refused).toMatchObject({ code: 1, data: { order_id: '', amount: 0 } });
  expect(isOutcomeUnknown(refused)).toBe(false);
});
