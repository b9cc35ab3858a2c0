import { md5 } from '@/core/cipher';
import { LQUrl } from '@/core/config';
import { AppEvents, ServiceEvents, toast } from '@/core/events';
import { HttpClient } from '@/core/HttpClient';
import { readObject } from '@/core/json';
import { StorageTokens, ZAsyncStorage } from '@/core/storage';
import { untilKnown } from '@/core/untilKnown';
import { fillDeviceReport, pushType } from '@/platform/DeviceInfo';
import { ServiceOpenInstall } from '@/platform/ServiceOpenInstall';
import { ServiceIM } from '../im/ServiceIM';
import { TIMNative } from '../im/TIMNative';
import type { DeviceReport } from '../records/DeviceReport';
import { ServiceTLS } from '../ServiceTLS';
import {
  RequestRegister,
  RequestUserLogin,
  RequestWXBind,
  RequestWXBindCurrentAccount,
  RequestWXLogin,
  RequestWXRegister,
  type ResponseDataRegister,
  type ResponseWXLoginData,
  ServiceUser,
} from '../ServiceUser';

interface Signature {
  sig: string;
  effect_time: string;
}

/** The digest that proves a login password, and the time that it holds for. */
export function loginDigest(password: string) {
  const timestamp_str = String(Date.now());
  return { password: md5(md5(password) + timestamp_str), timestamp_str };
}

/** The share code of the link that led to this install: as a record, or as its JSON text. */
async function shareCode(): Promise<string> {
  const answer: unknown = await ServiceOpenInstall.getInstall();
  const install = typeof answer === 'string' ? readObject(answer) : answer;
  return String((install as { shareCode?: string } | undefined)?.shareCode ?? '');
}

/** A request with the phone's facts. What cannot be learned stays empty and holds nothing up. */
async function report<T extends DeviceReport & { push_token: string; push_type: string }>(
  request: T,
  fields: Partial<T>,
): Promise<T> {
  Object.assign(request, fields, { push_type: pushType() });
  try {
    await fillDeviceReport(request);
    if ('share_code' in request) request.share_code = await shareCode();
  } catch (error) {
    console.log('device report:', error);
  }
  return request;
}

/** Answers whether the session stands: somebody else may have signed in meanwhile. */
async function startSession(
  user: { tim_id: string; token: string; pp_set_time: string },
  sign: () => Promise<Signature | undefined>,
  failure: string,
): Promise<boolean> {
  const isCurrent = () => ZAsyncStorage.userID === user.tim_id;
  const { userID } = ZAsyncStorage;
  // WeChat may have led from one account to another.
  if (userID && !isCurrent()) await ServiceUserState.userLogout();
  await ServiceUserState.userLogoutDone();
  ServiceIM.forget();
  await StorageTokens.setUserId(user.tim_id);
  LQUrl.Development = await StorageTokens.getDevelopment();
  await StorageTokens.setLoginToken(user.token);
  await StorageTokens.setPayPaswordTime(user.pp_set_time);
  // The token means something to this server only: the next start must ask the same one.
  await StorageTokens.setkeyHostUrl(LQUrl.urlHost === LQUrl.defHost ? '' : LQUrl.urlHost);
  const signature = await sign();
  if (!isCurrent()) return false;
  if (signature) {
    await StorageTokens.setTIMSig(signature.sig);
    await StorageTokens.setTIMSigTime(signature.effect_time);
    await ServiceIM.login();
  } else toast(failure);
  return isCurrent();
}

async function renewedSignature(): Promise<Signature | undefined> {
  const { success, data } = await new ServiceTLS().callUpdateUserSigIdentity();
  return success ? { sig: data.user_new_sig, effect_time: data.effect_time } : undefined;
}

async function firstSignature(): Promise<Signature | undefined> {
  const { success, data } = await new ServiceTLS().callRegisterTLS();
  return success ? data : undefined;
}

/** The next login waits no longer for a silent server. */
const logoutPatience = 5000;

let runningLogout: Promise<void> | undefined;

async function endSession(): Promise<void> {
  AppEvents.emit(ServiceEvents.sessionEnded);
  if (!(await ServiceUserState.getUserLoginState())) return;
  const token = await StorageTokens.getLoginToken();
  // The app may be closed before the server answers.
  await ZAsyncStorage.leaveUser();
  ServiceIM.forget();
  await TIMNative.logout().catch((error: unknown) => console.log('TIM logout:', error));
  await untilKnown(() => new ServiceUser().quietly().callLogout(), logoutPatience);
  if ((await StorageTokens.getLoginToken()) !== token) return;
  await StorageTokens.setkeyHostUrl('');
  await StorageTokens.setLoginToken('');
  await StorageTokens.setTIMSig('');
  await StorageTokens.setUserId('');
  await HttpClient.readToken();
}

/** How a session begins and ends. A stored user id is what counts as logged in. */
export const ServiceUserState = {
  userLoginSuccess: (data: ResponseDataRegister) =>
    startSession(data, renewedSignature, '登录消息服务器出现错误！'),

  weChatLoginSuccess: (data: ResponseWXLoginData) =>
    startSession(data, renewedSignature, '登录消息服务器出现错误！'),

  /** A new account has no pay password yet; one that WeChat is bound to may have. */
  userRegisterSuccess: (token: string, userId: string, payPasswordTime = '') =>
    startSession(
      { token, tim_id: userId, pp_set_time: payPasswordTime },
      firstSignature,
      '注册消息服务器出现错误！',
    ),

  /** Only one logout runs at a time, whoever asks. */
  userLogout(): Promise<void> {
    runningLogout ??= endSession().finally(() => {
      runningLogout = undefined;
    });
    return runningLogout;
  },

  /** A new session waits for the old one's end, or that end would take the new one with it. */
  userLogoutDone: async (): Promise<void> => runningLogout,

  async getUserLoginState(): Promise<boolean> {
    if (!(await StorageTokens.getUserId())) return false;
    const host = await StorageTokens.getkeyHostUrl();
    if (host && host !== LQUrl.defHost) {
      LQUrl.urlHost = host;
      toast(`当前调试URL=${host}`);
    }
    return true;
  },

  async callLogin(phone: string, password: string, pushToken: string) {
    await ServiceUserState.userLogoutDone();
    const fields = { phone, ...loginDigest(password), push_token: pushToken };
    return new ServiceUser().callLogin(await report(new RequestUserLogin(), fields));
  },

  async callRegister(phone: string, password: string, SMS: string, pushToken: string) {
    await ServiceUserState.userLogoutDone();
    const fields = { phone, password: md5(password), SMS, push_token: pushToken };
    const service = new ServiceUser();
    return service.callRegister(await report(new RequestRegister(), fields));
  },

  async callWXLogin(code: string, pushToken: string) {
    await ServiceUserState.userLogoutDone();
    const fields = { code, push_token: pushToken };
    return new ServiceUser().callWXLoginForApp(await report(new RequestWXLogin(), fields));
  },

  async callWXRegister(
    phone: string,
    password: string,
    SMS: string,
    token: string,
    pushToken: string,
  ) {
    await ServiceUserState.userLogoutDone();
    const fields = { phone, password: md5(password), SMS, token, push_token: pushToken };
    const service = new ServiceUser();
    return service.callWXRegisterForApp(await report(new RequestWXRegister(), fields));
  },

  async weChatBind(phone: string, password: string, token: string, pushToken: string) {
    await ServiceUserState.userLogoutDone();
    const fields = { phone, ...loginDigest(password), token, push_token: pushToken };
    return new ServiceUser().callWXBindForApp(await report(new RequestWXBind(), fields));
  },

  async weChatBindForAPPCurrentAccount(password: string, token: string, pushToken: string) {
    const fields = { ...loginDigest(password), token, push_token: pushToken };
    const request = await report(new RequestWXBindCurrentAccount(), fields);
    return new ServiceUser().callWXBindForAppCurrentAccount(request);
  },
};
