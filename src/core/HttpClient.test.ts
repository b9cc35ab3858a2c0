/*
 * Puts HttpClient before a fake server and checks what it sends, what it makes of each kind of
 * answer, and when it shows a toast or leads to the login. Much of it concerns calls marked
 * isOnce, where a lost answer leaves open whether the server acted. The stored user and token are
 * set anew before each test, and some tests then change them while a request is under way.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { attempts } from './attempts';
import { AESEncryption } from './cipher';
import { Endpoints } from './config';
import { AppEvents, FeedbackEvents, ServiceEvents } from './events';
import { attemptKey, getSecretkey, HttpClient } from './HttpClient';
import type { LongNumber } from './json';
import { machine } from './machine';
import { StorageTokens } from './storage';
import { type Envelope, encrypt, fakeBackend } from './testing/fakeBackend';
import { waits } from './waits';

const address = 'http://host/api/daDavirirOzu/serviceThing/DoIt';
const uploadAddress = 'http://host/upload/daDavirirOzu/serviceThing/AddPicture';
const networkFailure = '网络请求失败，请检查您的网络！';
const gotoLogin = vi.fn();

let client: HttpClient;
let toasts: unknown[];
let logged: string;

// Added once for the whole run. It reads the variable when an event comes, so it fills the new
// array that beforeEach puts there.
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

// The text takes 14 bytes in UTF-8, as each Chinese character takes three, and is padded to one
// block of 16, hence 24 characters of Base64. The time goes into the key as well as into the
// encryption, so the result holds for this time alone.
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
  // The address has to be there, or a log that stayed empty would pass the next check.
  expect(logged).toContain(address);
  expect(logged).not.toMatch(/token-1|device-1|暗号/);
});

test('sends files beside the encrypted request', async () => {
  const [request] = await answered({}, () =>
    client.callPostResponse(uploadAddress, null, ['/pictures/a.jpg', 'file:///pictures/b.jpg']),
  );
  expect(request?.body).toBe('{}');
  // A plain path and a file URI both give their last part as the name. Each file is followed by
  // its fileNames field, and params comes after them all.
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

/**
 * Makes a whole Response, so data and time reach the client as written here, while fakeBackend
 * encrypts the data of a plain record.
 */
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
      // The key is made from the token among other things, so text encrypted with another token
      // cannot be read by this client.
      const data = encrypt('{"a":1}', { ...cookie, user_token: 'other' }, time);
      return Response.json({ success: true, code: 0, time, data });
    },
  ],
  ['data that decrypt to broken JSON', () => ({ data: '{"a":' })],
  ['a refused connection', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['a connection that says nothing', (_, { signal }) => silence(signal)],
])('takes %s for a network failure', async (_, answer) => {
  // Shortened for the last row, whose promise ends only when the client aborts the request.
  vi.spyOn(Endpoints, 'requestTimeout', 'get').mockReturnValue(5);
  fakeBackend(answer);
  const reply = await client.callPostResponse(address);
  // The -1 is the client's own, as the envelopes above carry 0.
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
  // The fake server is still in place. callPost throws where callPostResponse returns the refusal,
  // and a missing code_message leaves the end of the text empty, as for code 5.
  await expect(client.callPost(address)).rejects.toThrow(
    `fail code=${reply.code} message=${reply.code_message ?? ''}`,
  );
});

test('an expired session leads to the login, without a toast', async () => {
  // Code 2 tells an ended session from the refusals above, so its code_message stays unshown.
  const expired = { success: false, code: 2, code_message: '请登录' };
  await answered(expired, () => client.callPostResponse(address));
  expect(gotoLogin).toHaveBeenCalledOnce();
  expect(toasts).toEqual([]);
});

test('the end of an older session ends no newer one, and leads nobody away who has signed out', async () => {
  const expired = { success: false, code: 2 };
  // Here token-1 is still in use, yet a quiet call does not lead to the login.
  await answered(expired, () => client.quietly().callPostResponse(address));
  fakeBackend(async () => {
    // The token changes while the request that carries token-1 is under way, so the refusal no
    // longer concerns the session in use.
    await StorageTokens.setLoginToken('token-2');
    return Response.json(expired);
  });
  await client.callPostResponse(address);
  expect(gotoLogin).not.toHaveBeenCalled();

  await StorageTokens.setUserId('');
  await answered(expired, () => client.callPostResponse(address));
  expect(gotoLogin).not.toHaveBeenCalled();
});

describe('a call that adds something', () => {
  const lost = () => Promise.reject(new TypeError('lost'));
  const mayRepeat = vi.fn<typeof attempts.mayRepeat>();
  let screen = 'form';

  beforeEach(() => {
    screen = 'form';
    // The variable is read at each call, so a test leaves the form just by setting it.
    vi.spyOn(waits, 'screenInFront').mockImplementation(() => screen);
    // No is the default answer, so a call that would have to ask stays unsent unless a test allows
    // it.
    vi.spyOn(attempts, 'mayRepeat').mockImplementation(
      mayRepeat.mockReset().mockResolvedValue(false),
    );
  });
  afterEach(() => {
    machine.isOffline = false;
  });

  /** Each case adds to another thing, since attempts are remembered. */
  const adding = (thing: string) => (words: object) =>
    client.callPostResponse(`${address}/${thing}`, words, undefined, { isOnce: true });

  // The number tells whether the first call leaves its outcome open, so that the next has to ask.
  // A refusal, or a start without a network, settles that nothing was added, even when the form
  // was left; a success that arrives after the form was left does not.
  test.each<[string, Parameters<typeof fakeBackend>[0], () => void, number]>([
    ['that was answered', () => ({}), () => {}, 0],
    ['that was refused', () => ({ success: false, code: 1 }), () => {}, 0],
    ['whose answer is lost', lost, () => {}, 1],
    ['that began without a network', lost, () => Object.assign(machine, { isOffline: true }), 0],
    ['whose form was left meanwhile', () => Response.json({ success: true }), () => {}, 1],
    ['that was refused when its form was left', () => ({ success: false, code: 1 }), () => {}, 0],
  ])('after one %s', async (name, answer, prepare, asked) => {
    fakeBackend((seen, init) => {
      // The form is left once the request has reached the server and before the answer is given.
      if (name.includes('left')) screen = 'home';
      return answer(seen, init);
    });
    const add = adding(name);
    prepare();
    await add({ text: 'first' });
    // Back on the form and online, so that only what the first call left behind can matter.
    screen = 'form';
    machine.isOffline = false;

    // Corrected words are the same attempt; whoever says no is asked again, whoever says yes is not.
    const requests = fakeBackend(() => ({}));
    expect((await add({ text: 'corrected' })).success).toBe(asked === 0);
    mayRepeat.mockResolvedValue(true);
    await add({ text: 'again' });
    await add({ text: 'another' });
    // With asked at 1, 'corrected' is held back, 'again' is let through and, being answered, frees
    // 'another': two questions and two requests. With 0 all three go out unasked.
    expect(mayRepeat).toHaveBeenCalledTimes(2 * asked);
    expect(requests).toHaveLength(3 - asked);
  });

  test('waits for the one before', async () => {
    const answers: ((reply: Response) => void)[] = [];
    const requests = fakeBackend(() => new Promise((resolve) => answers.push(resolve)));
    const add = adding('twice');
    const both = [add({}), add({})];
    // Two calls were made, but the second request must not go out until the first is answered.
    await vi.waitFor(() => expect(answers).toHaveLength(1));
    answers[0]?.(Response.json({ success: false, code: 1, code_message: '余额不足' }));
    await vi.waitFor(() => expect(answers).toHaveLength(2));
    answers[1]?.(Response.json({ success: true }));
    // The refusal settles the first call, so the second is sent without a question; had it been
    // asked about, the default no would have kept it back.
    expect((await Promise.all(both)).map(({ success }) => success)).toEqual([false, true]);
    expect(requests).toHaveLength(2);
  });

  test.each([
    ['is asked about, over whatever is in front', () => {}, 2],
    [
      'is neither asked about nor sent once its person has signed out',
      () => AppEvents.emit(ServiceEvents.sessionEnded),
      1,
    ],
  ])('one whose form was left while it waited %s', async (name, leave, sent) => {
    mayRepeat.mockResolvedValue(true);
    let arrive = () => {};
    // The function given to Promise runs at once, so arrive is set before a request can wait here.
    // Once opened, the line no longer holds back a second request.
    const line = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    const requests = fakeBackend(async () => {
      await line;
      return Response.json({ success: true });
    });
    const add = adding(name);
    const both = [add({ text: 'first' }), add({ text: 'second' })];
    await vi.waitFor(() => expect(requests).toHaveLength(1));
    // A form that would go on with questions of its own has none for whoever has left it.
    const mayBegin = attempts.mayBegin(attemptKey(`${address}/${name}`));
    // The order matters: the form is left while the first answer is still held back, so its
    // success comes too late for the form, and the second call must not simply go out.
    screen = 'home';
    leave();
    arrive();
    await Promise.all(both);
    expect(await mayBegin).toBe(false);
    // Either one question and a second request, or neither, as sent is 2 or 1.
    expect(mayRepeat).toHaveBeenCalledTimes(sent - 1);
    expect(requests).toHaveLength(sent);
  });
});

// Here undefined means not known yet, so the client looks again; true or false settles it. The
// emptied list shows that both answers were used, and only a call known to have acted counts as a
// success.
test.each<[string, (boolean | undefined)[], boolean]>([
  ['has acted', [undefined, true], true],
  ['has not acted', [undefined, false], false],
])(
  'a call whose answer is lost is looked for until it is known that it %s',
  async (_, found, done) => {
    fakeBackend(() => Promise.reject(new TypeError('lost')));
    const reply = await client.ifLost(async () => found.shift()).callPostResponse(address);
    expect([reply.success, found]).toEqual([done, []]);
    expect(toasts).toEqual(done ? [] : [networkFailure]);
  },
);

test('what arrives after another user has signed in says and tells nothing', async () => {
  fakeBackend(async () => {
    // The user changes while the reply, a success, is on its way, so u2 gets neither its result
    // nor a toast.
    await StorageTokens.setUserId('u2');
    return Response.json({ success: true, data: '' });
  });
  expect((await client.callPostResponse(address)).success).toBe(false);
  expect(toasts).toEqual([]);
});

/**
 * Returns the list that fakeBackend fills with the requests. The fake server stays after the call,
 * so later calls in the same test get the same reply.
 */
async function answered(reply: Envelope, call: () => Promise<unknown>) {
  const requests = fakeBackend(() => reply);
  await call();
  return requests;
}

/**
 * Never answers: the promise ends only through the signal, so without a timeout the call would
 * hang.
 */
const silence = (signal?: AbortSignal | null) =>
  new Promise<never>((_, fail) => {
    signal?.addEventListener('abort', () => fail(signal.reason));
  });
