/*
 * Tests the sandbox from outside, through the app's own clients, plain `fetch` calls and raw
 * sockets, and checks the effects by reading the world's state directly, since both run in one
 * process. Every test starts with two new people, already logged in: mostly `ann` acts while `bo`
 * shows that others are unaffected. Faults and expiries are set through the control addresses, the
 * same way a script outside would do it.
 */
import { once } from 'node:events';
import { connect } from 'node:net';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { LQUrl } from '@/core/config';
import { HttpClient } from '@/core/HttpClient';
import { machine } from '@/core/machine';
import { isOutcomeUnknown } from '@/core/records';
import { TIMError } from '@/platform/imModule/kinds';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ServiceUser } from '@/service/ServiceUser';
import { controlOf } from '../scripts/control';
import { signatures } from './chat/signatures';
import { as, withSandbox } from './testing';
import { files } from './world/files';
import { logins, type Person, people } from './world/people';

withSandbox();

let ann: Person;
let bo: Person;

beforeEach(() => {
  [ann, bo] = [people.settle({ nickname: '安' }), people.settle({ nickname: '波' })];
  for (const person of [ann, bo]) logins.open(person);
  // Failed replies name the keys that they lack.
  vi.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => vi.mocked(console.error).mockRestore());

const client = new ServicePersonalInfo();
/**
 * The host is read at each call, so an address set after this module has loaded still counts.
 */
const control = (name: string, body: object) => controlOf(LQUrl.urlHost)(name, body);
const rename = (person: Person, nick_name: string) =>
  as(person, () => client.callSavePersonalInfo({ nick_name }));
/**
 * Goes around the typed methods of the client, so that a body of the wrong shape can be posted at
 * all.
 */
const send = (method: string, body: object) =>
  as(ann, () =>
    new HttpClient().callPostResponse(client.getUrl('servicePersonalInfo', method), body),
  );

/**
 * The login travels in the query here, as it does for pictures, and `method` includes the service.
 */
const look = (viewer: Person, method: string, query: string, request?: RequestInit) =>
  fetch(
    `${LQUrl.urlHost}/upload/daDavirirOzu/${method}?user_token=${logins.tokenOf(viewer)}&${query}`,
    request,
  );

test.each<[string, object]>([
  ['SavePersonalInfo', { nick_name: { a: 1 } }],
  ['SavePersonalInfo', { nick_name: 5 }],
  ['SavePersonalInfo', ['一']],
  ['SetUserAddModel', { add_model: 1 }],
  ['SetUserAddModel', { add_model: [{ a: 1 }] }],
  ['SetUserAddModel', { add_model: [null] }],
])('%s refuses %j and stores nothing', async (method, body) => {
  // The copy is needed because the profile is a live object: a mere reference would be compared
  // with itself and always match.
  const before = structuredClone(ann.profile);
  const reply = await send(method, body);
  expect(reply).toMatchObject({ success: false, code: 1 });
  expect(reply.code_message).toContain('请求参数格式错误');
  expect(ann.profile).toEqual(before);
});

// The surplus field is dropped without refusing the call: the new name is stored while the id
// stays that of `ann`.
test('a field that the record lacks never reaches a handler', async () => {
  await send('SavePersonalInfo', { nick_name: '新', user_id: bo.id });
  expect(ann.profile).toMatchObject({ nick_name: '新', user_id: ann.id });
});

test('a GET does not act', async () => {
  // The address lies under `upload`, so the 405 comes from the picture handler and not from the
  // server's own check for `api`.
  expect((await look(ann, 'servicePersonalInfo/SavePersonalInfo', 'nick_name=x')).status).toBe(405);
  expect(ann.profile.nick_name).toBe('安');
});

test('a page uploaded as a picture is no page to a browser', async () => {
  // Makes the next upload carry HTML, declared as such, whatever path the client is given.
  vi.spyOn(machine, 'filePart').mockResolvedValueOnce(
    new Blob(['<script>'], { type: 'text/html' }),
  );
  const { data: id } = await as(ann, () => client.callUserHeaderImageUpload(['/a.html']));
  expect(files.of(ann.id, id)).toMatchObject({ service: 'servicePersonalInfo' });
  // Another person fetches the file, since the danger would be a page shown to somebody else. It
  // must come with an image type, and `nosniff` keeps the browser from guessing a different one.
  const { headers } = await look(bo, 'servicePersonalInfo/GetUserHeaderImageData', `file_id=${id}`);
  expect(headers.get('content-type')).toMatch(/^image\/(png|jpeg)$/);
  expect(headers.get('x-content-type-options')).toBe('nosniff');
});

// The file has five bytes, at 0 to 4. An end past the last byte is cut to 4, `-2` means the last
// two bytes, and a start at 5 lies outside, so the reply is 416 and names only the full length.
test.each<[string | undefined, number, string, string | null]>([
  [undefined, 200, 'abcde', null],
  ['bytes=0-1', 206, 'ab', 'bytes 0-1/5'],
  ['bytes=2-', 206, 'cde', 'bytes 2-4/5'],
  ['bytes=-2', 206, 'de', 'bytes 3-4/5'],
  ['bytes=3-99', 206, 'de', 'bytes 3-4/5'],
  ['bytes=5-', 416, '', 'bytes */5'],
])('a file asked for by %s comes with %i and its length', async (range, status, part, place) => {
  const id = files.add({ bytes: Buffer.from('abcde'), type: '', name: '' });
  const answer = await look(ann, 'servicePersonalInfo/GetUserHeaderImageData', `file_id=${id}`, {
    headers: range ? { range } : {},
  });
  expect(answer.status).toBe(status);
  // The length is that of the part sent, not of the file. The text is ASCII, so characters and
  // bytes agree.
  expect(answer.headers.get('content-length')).toBe(`${part.length}`);
  expect(answer.headers.get('content-range')).toBe(place);
  expect(await answer.text()).toBe(part);
});

test('a private file reaches only its owner, and only at its own service', async () => {
  const file = { bytes: new Uint8Array([1]), type: '', name: '' };
  const id = files.addPrivate({ ...file, ownerId: ann.id, service: 'serviceDocuments' });
  const status = async (viewer: Person, method: string) =>
    (await look(viewer, method, `file_id=${id}`)).status;
  expect(await status(ann, 'serviceDocuments/Load')).toBe(200);
  expect(await status(bo, 'serviceDocuments/Load')).toBe(403);
  // Being the owner is not enough: the file was stored for `serviceDocuments`, so another service
  // refuses it even to her.
  expect(await status(ann, 'servicePersonalInfo/GetUserHeaderImageData')).toBe(403);
  // The plain lookup does not find a private file, so code that uses it cannot hand one out by
  // accident.
  expect(files.get(id)).toBeUndefined();
});

const json = { 'Content-Type': 'application/json' };
const save = '/api/daDavirirOzu/servicePersonalInfo/SavePersonalInfo';
const multipart = { 'Content-Type': 'multipart/form-data; boundary=x' };

// Rows without a method are posted. A string body without headers goes out as `text/plain`, which
// is why the control given as a form ends in 415 and not in a complaint about its content.
test.each<[string, string, RequestInit, number]>([
  ['a control by GET', '/control/person', { method: 'GET' }, 405],
  ['a control by a form', '/control/person', { body: '{}' }, 415],
  [
    'a control from a site',
    '/control/person',
    { headers: { ...json, Origin: 'http://a.example' } },
    403,
  ],
  ['a control with broken JSON', '/control/person', { headers: json, body: '{' }, 400],
  ['a call that is not encrypted', save, { body: '{}' }, 400],
  ['a broken form', save, { headers: multipart, body: 'x' }, 400],
  ['a body without end', save, { body: 'x'.repeat(5_000_000) }, 413],
  ['a method that every object has', '/api/daDavirirOzu/serviceUser/constructor', {}, 404],
  ['an address that cannot be read', '/mobile/%E0', { method: 'GET' }, 400],
])('turns away %s', async (_, path, request, status) => {
  expect((await fetch(LQUrl.urlHost + path, { method: 'POST', ...request })).status).toBe(status);
});

async function openLine() {
  const line = new WebSocket(`${LQUrl.urlHost.replace('http', 'ws')}/im`);
  await once(line, 'open');
  // Hears only the next message from the moment it is called; one that arrives while nobody
  // listens is lost. In `say` the listener is set in the same tick as the sending, so the reply
  // cannot slip past.
  const hear = async () => JSON.parse(String((await once(line, 'message'))[0]));
  const say = (frame: object) => {
    line.send(JSON.stringify({ n: 1, ...frame }));
    return hear();
  };
  return { hear, say };
}

test('odd sockets and frames end nothing but themselves', async () => {
  // `//` is no readable address, so the upgrade has to fail. `resume` discards whatever arrives;
  // unread data would keep the `close` event from coming.
  const socket = connect(Number(new URL(LQUrl.urlHost).port), '127.0.0.1').resume();
  socket.write('GET // HTTP/1.1\r\nHost: a\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n');
  await once(socket, 'close');
  const { say } = await openLine();
  // Turning such an object into a string throws. Each frame must be answered with an error, and
  // the second one shows that the line has survived the first.
  for (const frame of [{ call: 'login', user: { toString: 1 } }, { call: { toString: 1 } }]) {
    expect(await say(frame)).toMatchObject({ error: { code: TIMError.invalid } });
  }
});

test.each<[string, () => unknown, number]>([
  ['a logout', () => as(ann, () => new ServiceUser().callLogout()), TIMError.signatureInvalid],
  ['a session that runs out', () => control('expire', ann), TIMError.signatureInvalid],
  ['a newer login', () => logins.open(ann), TIMError.signedInElsewhere],
])('%s ends the sign-in to the chat', async (_, end, code) => {
  const login = { call: 'login', user: ann.id, signature: signatures.issue(ann.id, 'phone') };
  const { say, hear } = await openLine();
  const { result } = await say(login);
  // `hear` stands first so that it listens before the sign-in is ended; the other way round the
  // message could be missed.
  const [heard] = await Promise.all([hear(), end()]);
  expect(heard).toMatchObject({ end: { code } });
  // The old signature stays unusable on a new line and is refused with the same code, and its key
  // no longer leads to anyone.
  expect(await (await openLine()).say(login)).toMatchObject({ error: { code } });
  expect(signatures.ownerOf(result.key)).toBeUndefined();
});

test.each(['reset', 'gateway'])('a call acts and loses its answer by %s, once', async (how) => {
  await control('loseAnswer', { user: ann.id, method: 'SavePersonalInfo', how });
  expect((await rename(bo, '别人')).success).toBe(true);
  // The reply is lost but the name has changed, so the app must treat the outcome as unknown
  // instead of failed. The next call succeeds because the fault is used up.
  expect(isOutcomeUnknown(await rename(ann, '一'))).toBe(true);
  expect(ann.profile.nick_name).toBe('一');
  expect((await rename(ann, '二')).success).toBe(true);
});

test('services fail, refuse or take their time for one person until all is well again', async () => {
  await control('serviceFaults', { user: ann.id, fail: true });
  expect((await rename(ann, '一')).code).toBe(-1);
  expect((await rename(bo, '别人')).success).toBe(true);

  await control('serviceFaults', {
    user: ann.id,
    service: 'servicePersonalInfo',
    refuse: '维护中',
  });
  // A refusal is a known outcome, unlike a lost answer. The name is still the first one, so the
  // failed call before it did not act either.
  const refused = await rename(ann, '一');
  expect([refused.code_message, isOutcomeUnknown(refused)]).toEqual(['维护中', false]);
  expect(ann.profile.nick_name).toBe('安');

  // The new setting replaces the refusal, so the call succeeds, only later. The limit of 90 leaves
  // some room below the 100 milliseconds for timer rounding.
  await control('serviceFaults', { user: ann.id, delay: 100 });
  const start = Date.now();
  expect((await rename(ann, '一')).success).toBe(true);
  expect(Date.now() - start).toBeGreaterThan(90);
});
