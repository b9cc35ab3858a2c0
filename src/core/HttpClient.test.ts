import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AESEncryption } from './cipher';
import { Endpoints } from './config';
import { AppEvents, FeedbackEvents } from './events';
import { getSecretkey, HttpClient } from './HttpClient';
import type { LongNumber } from './json';
import { machine } from './machine';
import { StorageTokens } from './storage';
import { type Envelope, encrypt, fakeBackend } from './testing/fakeBackend';

const address = 'http://host/api/daDavirirOzu/serviceThing/DoIt';
const uploadAddress = 'http://host/upload/daDavirirOzu/serviceThing/AddPicture';
const networkFailure = '网络请求失败，请检查您的网络！';
const gotoLogin = vi.fn();

let client: HttpClient;
let toasts: unknown[];
let logged: string;

AppEvents.addListener(FeedbackEvents.eventCommonError, (text) => toasts.push(text));

beforeEach(async () => {
  toasts = [];
  logged = '';
  for (const level of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, level).mockImplementation((...line) => {
      logged += `${line.join(' ')}\n`;
    });
  }
  client = new HttpClient();
  machine.uniqueId = async () => 'device-1';
  HttpClient.gotoLogin = gotoLogin.mockClear();
  await StorageTokens.setUserId('u1');
  await StorageTokens.setLoginToken('token-1');
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('encrypts as OpenSSL does', () => {
  const time = '2026-01-02 03:04:05';
  const key = getSecretkey('device-1', 'token-1', time);
  expect(key).toBe('91c219bf60881a28c6e0e7030c5543ad');
  expect(AESEncryption('{"a":"中文"}', key, time)).toBe('RRyG7olIzFjahVheU/DQZw==');
});

test('sends what the server needs to read the request, and logs none of it', async () => {
  const [request] = await answered({}, () => client.callPostResponse(address, { secret: '暗号' }));
  expect(request?.body).toBe('{"secret":"暗号"}');
  expect(request?.cookie).toMatchObject({
    user_token: 'token-1',
    _d_token: 'device-1',
    token_type: 'android',
    _v: '1',
  });
  expect(request?.cookie._time).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  expect(logged).toContain(address);
  expect(logged).not.toMatch(/token-1|device-1|暗号/);
});

test('sends files beside the encrypted request', async () => {
  const [request] = await answered({}, () =>
    client.callPostResponse(uploadAddress, null, ['/pictures/a.jpg', 'file:///pictures/b.jpg']),
  );
  expect(request?.body).toBe('{}');
  expect([...(request?.form?.keys() ?? [])]).toEqual([
    'a.jpg',
    'fileNames',
    'b.jpg',
    'fileNames',
    'params',
  ]);
});

test.each<[string, string | undefined, unknown]>([
  ['a record', '{"a":[1,"二"]}', { a: [1, '二'] }],
  ['an empty list', '[]', []],
  ['a quoted text', '"text"', 'text'],
  ['a bare word', 'done', 'done'],
  ['a bare number, which stays a text', '12', '12'],
  ['nothing, as an empty text', '', ''],
  ['nothing, as null', 'null', null],
  ['nothing at all', undefined, undefined],
])('reads %s', async (_, sent, read) => {
  fakeBackend(() => ({ data: sent }));
  expect((await client.callPostResponse(address)).data).toEqual(read);
});

test('gives an id back digit for digit', async () => {
  const requests = fakeBackend(() => ({ data: '[{"create_timestamp":1545900000123456789}]' }));
  const [row] = await client.callPost<{ create_timestamp: LongNumber }[]>(address);
  await client.callPost(address, row);
  expect(requests[1]?.body).toBe('{"create_timestamp":1545900000123456789}');
});

const envelope = (reply: object) => () => Response.json({ success: true, code: 0, ...reply });

test.each<[string, Parameters<typeof fakeBackend>[0]]>([
  ['a failing server', () => new Response('{}', { status: 500 })],
  ['a page in place of a reply', () => new Response('<html>')],
  ['a reply that breaks off', () => new Response('{"success":tr')],
  ['data without a time', envelope({ data: 'AAAA' })],
  ['data with a short time', envelope({ data: 'AAAA', time: '2026' })],
  ['data that is no Base64', envelope({ data: '?', time: '2026-01-02 03:04:05' })],
  [
    'data encrypted for somebody else',
    ({ cookie }) => {
      const time = '2026-01-02 03:04:05';
      const data = encrypt('{"a":1}', { ...cookie, user_token: 'other' }, time);
      return Response.json({ success: true, code: 0, time, data });
    },
  ],
  ['data that decrypt to broken JSON', () => ({ data: '{"a":' })],
  ['a refused connection', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['a connection that says nothing', (_, { signal }) => silence(signal)],
])('takes %s for a network failure', async (_, answer) => {
  vi.spyOn(Endpoints, 'requestTimeout', 'get').mockReturnValue(5);
  fakeBackend(answer);
  const reply = await client.callPostResponse(address);
  expect(reply).toMatchObject({ success: false, code: -1, data: null });
  expect(toasts).toEqual([networkFailure]);
  expect(gotoLogin).not.toHaveBeenCalled();
});

test.each<[string, Envelope, unknown[]]>([
  ['shows why the server refuses', { code: 1, code_message: '余额不足' }, ['余额不足']],
  ['keeps quiet about a bare code', { code: 5 }, []],
])('%s', async (_, reply, shown) => {
  await answered({ success: false, ...reply }, () => client.callPostResponse(address));
  expect(toasts).toEqual(shown);
  await expect(client.callPost(address)).rejects.toThrow(
    `fail code=${reply.code} message=${reply.code_message ?? ''}`,
  );
});

test('an expired session leads to the login, without a toast', async () => {
  const expired = { success: false, code: 2, code_message: '请登录' };
  await answered(expired, () => client.callPostResponse(address));
  expect(gotoLogin).toHaveBeenCalledOnce();
  expect(toasts).toEqual([]);
});

test('the end of an older session ends no newer one', async () => {
  const expired = { success: false, code: 2 };
  await answered(expired, () =>
    client.callPostResponse(address, {}, undefined, { endsSession: true }),
  );
  fakeBackend(async () => {
    await StorageTokens.setLoginToken('token-2');
    return Response.json(expired);
  });
  await client.callPostResponse(address);
  expect(gotoLogin).not.toHaveBeenCalled();
});

/** What a look finds each time: whether the lost call has acted, or nothing. */
type Found = (boolean | undefined)[];

test.each<[string, { isOnce?: boolean; mayRepeat?: boolean; found?: Found }, number, unknown[]]>([
  ['what is harmless is sent again unasked', {}, 2, [false, true]],
  ['what would be stored twice is not, if the user says no', { isOnce: true }, 1, [false, false]],
  ['and is, if they say yes', { isOnce: true, mayRepeat: true }, 2, [false, true]],
  [
    'what is found counts as answered, and can be sent anew',
    { isOnce: true, found: [true] },
    2,
    [true, true],
  ],
  [
    'what arrives late is found before the second call',
    { isOnce: true, found: [false, true] },
    1,
    [false, true],
  ],
  [
    'what never arrived is sent again unasked',
    { isOnce: true, found: [false, false] },
    2,
    [false, true],
  ],
  ['what cannot be looked for is asked about', { isOnce: true, found: [] }, 1, [false, false]],
])('after a lost answer %s', async (name, { isOnce, mayRepeat = false, found }, sent, outcomes) => {
  vi.spyOn(HttpClient, 'mayRepeat').mockResolvedValue(mayRepeat);
  let calls = 0;
  fakeBackend(() => (calls++ ? {} : Promise.reject(new TypeError('lost'))));
  const send = async () => {
    const service = new HttpClient();
    if (found) service.ifLost(async () => found.shift());
    // The proof of the pay password is another each time.
    const request = { name, pay_password: String(Math.random()) };
    return (await service.callPostResponse(address, request, undefined, { isOnce })).success;
  };
  expect([await send(), await send()]).toEqual(outcomes);
  expect(calls).toBe(sent);
  expect(toasts).toEqual(outcomes[0] ? [] : [networkFailure]);
});

test('a lost picture that turns up is no answer to the next one', async () => {
  const found = [undefined, true];
  let calls = 0;
  fakeBackend(() => (calls++ ? {} : Promise.reject(new TypeError('lost'))));
  for (const picture of ['/first.jpg', '/second.jpg']) {
    client.ifLost(async () => found.shift());
    await client.callPostResponse(uploadAddress, {}, [picture]);
  }
  expect(calls).toBe(2);
});

async function answered(reply: Envelope, call: () => Promise<unknown>) {
  const requests = fakeBackend(() => reply);
  await call();
  return requests;
}

const silence = (signal?: AbortSignal | null) =>
  new Promise<never>((_, fail) => {
    signal?.addEventListener('abort', () => fail(signal.reason));
  });
