/*
 * Calls clients built by `serviceClient`, and one built by `dataClient`, against a fake backend,
 * and compares the addresses and bodies that went out and the replies that came back. The tables
 * at the top cover the kinds of method, and their records supply the defaults that fill both
 * requests and replies. Console output is silenced before each test, with the calls of the shared
 * spies cleared, and stubbed globals are put back after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { attempts } from './attempts';
import { dataClient, link, post, postFile, postForReply } from './dataClient';
import { BaseResponse, joined, listOf, ResponseTexts, required } from './records';
import { ask, call, callOnce, picture, serviceClient, upload, uploadWith } from './serviceClient';
import { StorageTokens } from './storage';
import { fakeBackend } from './testing/fakeBackend';

class Place {
  city = '';
}

/**
 * The joined fields come first to last as name, count, tags, city; the bodies expected below
 * depend on that order.
 */
class RequestFindThings extends joined(
  class {
    name = '';
    count = 0;
    tags: string[] = [];
  },
  Place,
) {}

class Thing {
  id = '';
  labels: string[] = [];
}

/**
 * A record within a record and a list of records, so that completion has to go down both ways.
 */
class Things {
  owner = new Thing();
  rows = listOf(Thing);
}

class ResponseFindThings extends BaseResponse {
  data = new Things();
}

class ResponseCount extends BaseResponse {
  data = 0;
}

class ServiceThing extends serviceClient('serviceThing', {
  FindThings: call(RequestFindThings, ResponseFindThings),
  CountThings: ask(ResponseCount),
  AddPicture: upload(ResponseTexts),
  AddNamedPicture: uploadWith(Place, ResponseTexts),
  GetPicture: picture,
}) {}

class RequestSaveThing {
  id = '';
}

/**
 * The price is required, so a success with empty data becomes a failure that leaves open whether
 * the server has acted.
 */
class ResponsePrice extends BaseResponse {
  data = required(0);
}

/**
 * The given `isOnce` replaces the plain `true` of `callOnce`: a request with an empty id adds, one
 * with an id changes.
 */
class ServiceSaving extends serviceClient('serviceSaving', {
  SaveThing: callOnce(RequestSaveThing, ResponsePrice, { isOnce: ({ id }) => !id }),
}) {}

class ServiceElsewhere extends serviceClient(
  'serviceElsewhere',
  { Ask: ask(BaseResponse) },
  'other',
) {}

class ServiceOldThing extends dataClient('serviceOldThing', {
  callGetThing: post('GetThing', (id = '') => ({ id })).giving(() => new Thing()),
  callBuyThing: postForReply('BuyThing'),
  callAddPicture: postFile('AddPicture', (id = '') => ({ id })),
  urlPicture: link('GetPicture', 'file_name'),
}) {}

const silent = () => {};
const errors = vi.spyOn(console, 'error');
const warnings = vi.spyOn(console, 'warn');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(silent);
  // These two spies outlive a test, so the calls of the one before must be cleared for the
  // expectations to hold.
  for (const spy of [errors, warnings]) spy.mockClear().mockImplementation(silent);
  await StorageTokens.setUserId('u1');
});

afterEach(() => vi.unstubAllGlobals());

// An explicit `undefined` counts as not given: `name` goes out as '', while the given 2 replaces
// the default 0 of `count`.
test('sends a whole record, its fields in their order, for the few that are given', async () => {
  const few = { name: undefined, count: 2 };
  const [request] = await answered('{}', () => new ServiceThing().callFindThings(few));
  expect(request?.address).toMatch(/\/api\/daDavirirOzu\/serviceThing\/FindThings$/);
  expect(request?.body).toBe('{"name":"","count":2,"tags":[],"city":""}');
});

// Checked twice over. The type check fails if either marked line stops being an error, and at run
// time `filled` walks the record's own fields, so `secret` is not copied into the body.
test('refuses a field that the record does not declare, and never sends it', async () => {
  const client = new ServiceThing();
  const row = { city: '上海', secret: '1' };
  const requests = await answered('{}', async () => {
    // @ts-expect-error: held in a variable
    await client.callFindThings(row);
    // @ts-expect-error: spread
    await client.callAddNamedPicture({ ...row }, ['/a.jpg']);
  });
  expect(requests.map(({ body }) => body)).toEqual([
    '{"name":"","count":0,"tags":[],"city":"上海"}',
    '{"city":"上海"}',
  ]);
});

// `ask` has no request class, so the client passes no body on, and yet '{}' must arrive. The third
// argument of `serviceClient` takes the place of the usual application in the address.
test('sends an empty object where nothing is asked, to the application of the service', async () => {
  const [request] = await answered('', () => new ServiceElsewhere().callAsk());
  expect(request?.address).toMatch(/\/api\/other\/serviceElsewhere\/Ask$/);
  expect(request?.body).toBe('{}');
});

// `labels` is missing in the owner and in the row. Both get an empty list without a complaint,
// while the undeclared `more` is kept.
test('hands on what the server sent, with an empty list for each missing one', async () => {
  fakeBackend(() => ({ data: '{"owner":{"id":"1","more":true},"rows":[{"id":"2"}]}' }));
  const { success, data } = await new ServiceThing().callFindThings({});
  expect(success).toBe(true);
  expect(data).toEqual({
    owner: { id: '1', more: true, labels: [] },
    rows: [{ id: '2', labels: [] }],
  });
  expect(errors).not.toHaveBeenCalled();
});

// The default 0 makes the completion convert '12'. Compared by shape alone, the text would fit and
// be handed on as a text.
test('reads a bare number as a number', async () => {
  fakeBackend(() => ({ data: '12' }));
  expect((await new ServiceThing().callCountThings()).data).toBe(12);
});

// A failure resolves instead of throwing, and its `data` has the full default shape, so a caller
// can read `data.rows` without looking at `success` first.
test('gives a record with its defaults for a failure, and names the method', async () => {
  fakeBackend(() => ({ success: false, code: 7, code_message: '没有' }));
  const reply = await new ServiceThing().callFindThings({});
  expect(reply).toBeInstanceOf(ResponseFindThings);
  expect(reply).toMatchObject({ success: false, code: 7, data: new Things() });
  expect(warnings).toHaveBeenCalledWith('调用 FindThings 返回失败！');
});

// The files are the first argument where the method has no record and the second where it has one.
// The form holds the file under the last part of its path.
test('uploads files, with a record or without', async () => {
  const client = new ServiceThing();
  const requests = fakeBackend(() => ({ data: '["picture-1"]' }));
  expect((await client.callAddPicture(['/a.jpg'])).data).toEqual(['picture-1']);
  await client.callAddNamedPicture({ city: '上海' }, ['/a.jpg']);
  expect(requests.map(({ address, body, form }) => [address, body, form?.has('a.jpg')])).toEqual([
    [expect.stringMatching(/\/upload\/daDavirirOzu\/serviceThing\/AddPicture$/), '{}', true],
    [expect.stringMatching(/\/AddNamedPicture$/), '{"city":"上海"}', true],
  ]);
});

// The first call adds and gets no usable price, so its outcome stays open. The second has an id
// and goes out unasked. The third would add again: `mayRepeat` is asked, answers false, and
// nothing is sent, which leaves two bodies for three calls. A new client is made for each call, so
// the memory of the open attempt must not lie in the client.
test('asks before more is added after an answer that tells nothing, and never before a change', async () => {
  const mayRepeat = vi.spyOn(attempts, 'mayRepeat').mockResolvedValue(false);
  const requests = fakeBackend(() => ({ data: '' }));
  for (const id of ['', 'known', '']) await new ServiceSaving().callSaveThing({ id });
  expect(mayRepeat).toHaveBeenCalledOnce();
  expect(requests.map(({ body }) => body)).toEqual(['{"id":""}', '{"id":"known"}']);
});

// An `&` within an id has to be escaped, or it would end `file_id` and begin another parameter.
// The address for uploading takes no id and so ends with the token type.
test('builds addresses that a view fetches by itself', () => {
  const client = new ServiceThing();
  expect(client.getUrlGetPicture('5f3a')).toMatch(
    /\/upload\/daDavirirOzu\/serviceThing\/GetPicture\?user_token=.+&token_type=android&file_id=5f3a$/,
  );
  expect(client.getUrlGetPicture('a&user_token=b')).toMatch(/&file_id=a%26user_token=b$/);
  expect(client.getUrlAddPicture()).toMatch(/&token_type=android$/);
});

// `postForReply` is the exception among these methods: on the same failure it hands back the
// reply, where `callGetThing` rejects with the code and message in its text.
test('a client of the older kind gives the data alone and throws on failure', async () => {
  const client = new ServiceOldThing();
  const requests = fakeBackend(() => ({ data: '{"id":"1"}' }));
  expect(await client.callGetThing('1')).toEqual({ id: '1', labels: [] });
  await client.callAddPicture('1', '/a.jpg');
  expect(requests.map(({ body }) => body)).toEqual(['{"id":"1"}', '{"id":"1"}']);
  expect(requests[1]?.form?.has('a.jpg')).toBe(true);
  expect(client.urlPicture('a.jpg')).toMatch(/\/serviceOldThing\/GetPicture\?.+&file_name=a\.jpg$/);

  fakeBackend(() => ({ success: false, code: 3, code_message: '没有' }));
  await expect(client.callGetThing('1')).rejects.toThrow('fail code=3 message=没有');
  expect(await client.callBuyThing()).toMatchObject({ success: false, code: 3 });
});

/**
 * The backend has to stand before the action runs; the requests it recorded are returned for
 * inspection.
 */
async function answered(data: string, action: () => Promise<unknown>) {
  const requests = fakeBackend(() => ({ data }));
  await action();
  return requests;
}
