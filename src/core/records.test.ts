import { beforeEach, expect, test, vi } from 'vitest';
import { BaseResponse, type Class, EntityCheck, listOf } from './records';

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

const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => void errors.mockClear());

const missing = (key: string, flag: string) => [`Entity check key = ${key} 未定义! flag=${flag}`];

/** What a client does with a successful reply. */
function read<T extends BaseResponse>(entity: Class<T>, raw: object): T {
  const envelope = { success: true, code: 0, code_message: '', time: '' };
  const reply = EntityCheck.check(entity, { ...envelope, ...raw }, 'callIt');
  reply.DataEntityCheck();
  return reply;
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

test('leaves the data as they came but for missing lists, and looks at first rows only', () => {
  const { data } = read(People, { data: [{ more: 1 }, { name: '二' }] });
  expect(data).toEqual([{ more: 1, labels: [] }, { name: '二' }]);
  expect(errors.mock.calls).toEqual([missing('name', 'Person')]);
});

test('checks records within records', () => {
  read(OnePerson, { data: { name: '一', labels: [{}] } });
  expect(errors.mock.calls).toEqual([missing('text', 'Label')]);
});
