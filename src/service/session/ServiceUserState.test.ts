/*
 * Takes sign-in, sign-out and registration through real HTTP requests to a sandbox server, while
 * chat, device and install data are mocked. Before each test the previous session is ended and two
 * new people are settled, so that a session can be followed by somebody else's. Several tests hold
 * back the answer of one server method to make two sessions overlap, then ask the server whose
 * session is left.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { LQUrl } from '@/core/config';
import { AppEvents, FeedbackEvents } from '@/core/events';
import { HttpClient } from '@/core/HttpClient';
import { StorageTokens, ZAsyncStorage } from '@/core/storage';
import { startSandbox } from '../../../sandbox/server';
import { logins, type Person, people } from '../../../sandbox/world/people';
import { ServicePersonalInfo } from '../ServicePersonalInfo';
import { ServiceUser } from '../ServiceUser';
import { ServiceUserState } from './ServiceUserState';

/**
 * Hoisted because the `vi.mock` factories below run before the ordinary constants of this module
 * exist. One object stands for both chat modules, so a count covers calls through either.
 */
const chat = vi.hoisted(() => ({ login: vi.fn(), forget: vi.fn(), logout: vi.fn(async () => {}) }));
const install = vi.hoisted(() => ({ answer: '' as unknown }));

vi.mock('../im/ServiceIM', () => ({ ServiceIM: chat }));
vi.mock('../im/TIMNative', () => ({ TIMNative: chat }));
vi.mock('@/platform/DeviceInfo', () => ({
  fillDeviceReport: async (request: object) => request,
  pushType: () => 'android',
}));
vi.mock('@/platform/ServiceOpenInstall', () => ({
  ServiceOpenInstall: { getInstall: async () => install.answer },
}));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
  LQUrl.urlHost = LQUrl.defHost = `http://127.0.0.1:${sandbox.port}`;
});
afterAll(() => sandbox.close());

const gotoLogin = vi.fn();
let toasts: unknown[] = [];
AppEvents.addListener(FeedbackEvents.eventCommonError, (text) => toasts.push(text));

let ann: Person;
let bo: Person;
beforeEach(async () => {
  // Comes before the clearing, so that what this logout calls or reports does not count in the
  // next test.
  await ServiceUserState.userLogout();
  vi.clearAllMocks();
  toasts = [];
  HttpClient.gotoLogin = gotoLogin;
  ann = people.settle({});
  bo = people.settle({});
});
afterEach(() => vi.unstubAllGlobals());

async function signIn({ phone }: Person, password = '123456') {
  const reply = await ServiceUserState.callLogin(phone, password, `push ${phone}`);
  // The login answer alone starts no session on the phone; this second step does, and tests that
  // need the gap between them call the two separately.
  if (reply.success) await ServiceUserState.userLoginSuccess(reply.data);
  return reply.success;
}

const whoAmI = async () => (await new ServicePersonalInfo().callGetPersonalInfo()).data.user_id;

/** Keeps back the answers of one method until the returned function lets them go. */
function delay(method: string): () => void {
  // Taken before the stub is set, or the stub would call itself without end.
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    // The request goes out at once and only its answer waits, so the server has already acted
    // while the app still does not know. Once released, later calls of the method pass without
    // delay.
    const answer = await fetch(address, init);
    if (address.endsWith(`/${method}`)) await released;
    return answer;
  });
  return release;
}

test('a session begins, expires, and the next one belongs to somebody else', async () => {
  expect(await signIn(ann, 'wrong')).toBe(false);
  expect(toasts).toEqual(['手机号或密码错误']);
  expect(await ServiceUserState.getUserLoginState()).toBe(false);

  expect(await signIn(ann)).toBe(true);
  expect(await ServiceUserState.getUserLoginState()).toBe(true);
  expect(await whoAmI()).toBe(ann.id);
  expect(await StorageTokens.getTIMSig()).not.toBe('');
  expect(chat.login).toHaveBeenCalledOnce();

  // Only the server forgets the session. The phone still believes in it until the next request is
  // refused.
  logins.closeAll(ann);
  await whoAmI();
  expect(gotoLogin).toHaveBeenCalledOnce();
  // The login screen signs out; that the server knows nobody any more is no news then.
  await ServiceUserState.userLogout();
  expect(gotoLogin).toHaveBeenCalledOnce();
  expect(await ServiceUserState.getUserLoginState()).toBe(false);

  expect(await signIn(bo)).toBe(true);
  expect(await whoAmI()).toBe(bo.id);
});

test('nothing of a session is left on the phone', async () => {
  await signIn(ann);
  await ServiceUserState.userLogout();
  expect(logins.tokenOf(ann)).toBeUndefined();
  expect(chat.logout).toHaveBeenCalledOnce();
  // Makes ann the current user again, so that the two reads below look for what her session would
  // have left behind.
  await StorageTokens.setUserId(ann.id);
  expect(await StorageTokens.getLoginToken()).toBe('unknown token');
  expect(await StorageTokens.getTIMSig()).toBe('');
});

test('a slow logout leaves the next session alone', async () => {
  await signIn(ann);
  const release = delay('Logout');
  // Two logouts at once must end in a single chat logout, and the login starts while their answer
  // is still held back.
  const logouts = [ServiceUserState.userLogout(), ServiceUserState.userLogout()];
  const login = signIn(bo);
  // Let go by a timer and not after the login, which would hang here if it waits for the logout.
  setTimeout(release, 50);
  expect(await login).toBe(true);
  await Promise.all(logouts);
  expect(chat.logout).toHaveBeenCalledOnce();
  expect(await whoAmI()).toBe(bo.id);
});

test('signing in to another account without a logout ends the first session', async () => {
  await signIn(ann);
  const reply = await ServiceUserState.callLogin(bo.phone, '123456', '');
  const { token, tim_id } = reply.data;
  // Begins bo's session from a bare token while ann's is still open, so ending hers falls to this
  // call.
  expect(await ServiceUserState.userRegisterSuccess(token, tim_id)).toBe(true);
  expect(chat.logout).toHaveBeenCalledOnce();
  expect(logins.tokenOf(ann)).toBeUndefined();
  expect(await whoAmI()).toBe(bo.id);
});

test('a session that is overtaken while it begins says so, and stores nothing', async () => {
  const reply = await ServiceUserState.callLogin(ann.phone, '123456', '');
  const release = delay('UpdateUserSigIdentity');
  const overtaken = ServiceUserState.userLoginSuccess(reply.data);
  // By now the first session has named its user but cannot finish, as the answer it needs is held
  // back.
  await vi.waitFor(() => expect(ZAsyncStorage.userID).toBe(ann.id));
  // Bo's requests use the real `fetch` again; an answer that is already held stays held until
  // `release`.
  vi.unstubAllGlobals();
  await signIn(bo);
  const signature = await StorageTokens.getTIMSig();
  release();
  expect(await overtaken).toBe(false);
  expect(await StorageTokens.getTIMSig()).toBe(signature);
  expect(toasts).toEqual([]);
});

test('a late "not logged in" of an older session sends nobody away', async () => {
  await signIn(ann);
  logins.closeAll(ann);
  const release = delay('GetPersonalInfo');
  // Asked for ann, whose session the server has closed; the refusal arrives only when bo is signed
  // in.
  const late = whoAmI();
  await signIn(bo);
  release();
  await late;
  expect(gotoLogin).not.toHaveBeenCalled();
  expect(await whoAmI()).toBe(bo.id);
});

test('a chosen server is kept for the next start, and forgotten with the session', async () => {
  const { defHost } = LQUrl;
  // With another default, the sandbox address counts as a server that somebody chose.
  LQUrl.defHost = 'http://elsewhere';
  try {
    await signIn(ann);
    const chosen = LQUrl.urlHost;
    // Acts as a restart, after which the address is the default until the stored one is read back.
    LQUrl.urlHost = LQUrl.defHost;
    expect(await ServiceUserState.getUserLoginState()).toBe(true);
    expect(LQUrl.urlHost).toBe(chosen);
    await ServiceUserState.userLogout();
    expect(await StorageTokens.getkeyHostUrl()).toBe('');
  } finally {
    // Put back even when an expectation fails, because the other tests share `LQUrl`.
    LQUrl.defHost = defHost;
  }
});

// Each row holds a name, what the install service answers and the `share_code` expected from it.
// Text and record both give "s1"; an empty text, a missing code and `undefined` all give an empty
// code.
test.each([
  ['nothing', '', ''],
  ['no code', '{}', ''],
  ['JSON text', '{"shareCode":"s1"}', 's1'],
  ['a record', { shareCode: 's1' }, 's1'],
  ['no answer', undefined, ''],
])('the registration tells who recommended the app: %s', async (_, answer, share_code) => {
  install.answer = answer;
  // The spy replaces nothing, so the registration still reaches the sandbox; only what was sent is
  // checked.
  const register = vi.spyOn(ServiceUser.prototype, 'callRegister');
  await ServiceUserState.callRegister('13900000000', 'secret_1', '123456', '');
  expect(register).toHaveBeenCalledWith(expect.objectContaining({ share_code }));
});
