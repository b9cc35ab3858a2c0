/*
 * Drives `WXLogin` from its three origins with WeChat, push, user services and navigation mocked,
 * and checks what comes out. The mocks take their answers from `world`, while toasts, the session
 * start and navigation push onto `world.effects` in the order they happen. A test changes `world`,
 * runs the flow and compares the whole list, so an extra or misplaced effect fails as well.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppEvents } from '@/core/events';
import { WeChatLoginFlow } from './WeChatLoginFlow';

/** What the other side answers; each test changes what it is about. */
const world = vi.hoisted(() => ({
  isInstalled: true,
  weChat: { errCode: 0, code: 'code' } as object | undefined,
  pushToken: 'push',
  login: { success: true, data: {} },
  canBind: { success: true, data: {} },
  effects: [] as unknown[],
}));

vi.mock('@/platform/WeChatService', () => ({
  WeChatLoginResult: class {
    /**
     * 1 is none of the codes the flow compares with, so a result left at its defaults ends it
     * without a toast.
     */
    errCode = 1;
    code = '';
  },
  WeChatService: class {
    isSupported = async () => world.isInstalled;
    WeChatLogin = async () => world.weChat;
  },
}));
vi.mock('@/platform/XGPushService', () => ({
  XGPushService: { getRegisterToken: async () => world.pushToken },
}));
vi.mock('@/service/ServiceUser', () => ({
  ServiceUser: class {
    callWXCanBindForAppCurrentAccount = async () => world.canBind;
  },
}));
vi.mock('@/service/session/ServiceUserState', () => ({
  ServiceUserState: {
    callWXLogin: async () => world.login,
    // `push` answers the new length, 1 here, which is truthy, so the flow goes on to `gotoLQHome`.
    weChatLoginSuccess: async () => world.effects.push('session'),
  },
}));
vi.mock('./NavigationService', () => ({
  NavigationService: {
    gotoLQHome: () => world.effects.push('home'),
    gotoRegister: (param: unknown) => world.effects.push(param),
  },
}));

let isCovered = false;
AppEvents.addListener('EventCommonError', (text: string) => void world.effects.push(text));
AppEvents.addListener('SHOWLOADING', (isLoading: boolean) => {
  isCovered = isLoading;
});

/**
 * A shallow copy: `effects` would stay one shared array, so `beforeEach` puts in a new one, which
 * mocks and listeners look up on `world` when called.
 */
const start = { ...world };
beforeEach(() => {
  Object.assign(world, start, { effects: [] });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // A new `Response` for each call, since a body can be read only once.
  vi.stubGlobal(
    'fetch',
    vi.fn(async () => new Response('{"nickname":"小雨","headimgurl":"http://head"}')),
  );
});
afterEach(() => vi.unstubAllGlobals());

/**
 * The login flow reads `openid` and the settings flow `open_id`, so the record carries both.
 */
const stranger = { token: 'bind', access_token: 'access', openid: 'id', open_id: 'id' };
const registration = {
  whereRegister: '来自微信的注册',
  wxheadimgurl: 'http://head',
  wxnickname: '小雨',
  token: 'bind',
  showRegisterOrBindPhone: false,
};
/**
 * Replaces the `fetch` that `beforeEach` has set, so it has to run inside the test.
 */
const noAnswer = () => vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));

test.each<[string, Partial<typeof world>, unknown[], (() => void)?]>([
  ['not installed', { isInstalled: false }, ['您还没有安装微信哦！']],
  ['WeChat fails', { weChat: undefined }, []],
  ['no code in the answer', { weChat: {} }, []],
  ['refused', { weChat: { errCode: -4 } }, ['登录被拒绝']],
  ['cancelled', { weChat: { errCode: -2 } }, ['登录已取消']],
  ['no push token', { pushToken: '' }, ['服务初始化中']],
  ['a known person', {}, ['session', 'home']],
  ['a new person', { login: { success: false, data: stranger } }, [registration]],
  [
    'a new person whom WeChat tells nothing of',
    { login: { success: false, data: stranger } },
    ['服务器繁忙，请稍后再试'],
    noAnswer,
  ],
  [
    'a blocked account',
    { login: { success: false, data: { token: '', access_token: '', openid: '' } } },
    [],
  ],
])('from the login screen: %s', async (_, change, effects, arrange) => {
  Object.assign(world, change);
  arrange?.();
  await new WeChatLoginFlow().WXLogin('来自登录界面');
  // The login flow is started but not awaited, so its effects may come after `WXLogin` has
  // resolved.
  await vi.waitFor(() => expect(isCovered).toBe(false));
  expect(world.effects).toEqual(effects);
});

test('the settings lead to the registration, with the token that binds', async () => {
  // With `token` empty, the 'bind' in the registration can only come from `wx_bind_token`.
  world.canBind = { success: true, data: { ...stranger, token: '', wx_bind_token: 'bind' } };
  await new WeChatLoginFlow().WXLogin('来自设置界面');
  await vi.waitFor(() => expect(isCovered).toBe(false));
  expect(world.effects).toEqual([registration]);
});

test('the register screen gets the token that binds, or nothing', async () => {
  world.canBind = { success: true, data: { wx_bind_token: 'bind' } };
  expect(await new WeChatLoginFlow().WXLogin('来自注册界面')).toBe('bind');
  world.canBind = { success: false, data: { wx_bind_token: '' } };
  expect(await new WeChatLoginFlow().WXLogin('来自注册界面')).toBeUndefined();
  expect(isCovered).toBe(false);
});
