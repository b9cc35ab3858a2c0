import { attempts } from './attempts';
import { AESDecode, AESEncryption, md5 } from './cipher';
import { Endpoints, keySuffix, LQUrl } from './config';
import { getFormatDateStr, getUTCTimestamp } from './dateFormat';
import { toast } from './events';
import { parseJson, writeJson } from './json';
import { machine } from './machine';
import {
  type BaseResponse,
  type Class,
  calledOff,
  EntityCheck,
  isOutcomeUnknown,
  mayHaveActed,
  neverSent,
  ResultCode,
} from './records';
import { sendProved } from './spareProofs';
import { StorageTokens, ZAsyncStorage } from './storage';
import { untilKnown } from './untilKnown';

/** A reply as it comes: `data` is cipher text until the call has decrypted it. */
interface RawReply {
  success: boolean;
  code: number;
  code_message?: string;
  time: string;
  data?: unknown;
  /** The user has heard of this failure. */
  isTold?: boolean;
}

export interface CallOptions {
  /** A second call would store, order or publish the same thing again. */
  isOnce?: boolean;
}

/** Whether a call has acted: by the state of the thing that it names; nothing while that cannot be read. */
type Look = () => Promise<boolean | undefined>;

/** What an older client throws. The transport has told the user; `isOutcomeUnknown` reads it. */
export class CallFailure extends Error {
  readonly code: number;
  readonly code_message: string;
  readonly isTold: boolean;

  constructor({ code, code_message = '', isTold = false }: RawReply) {
    super(`fail code=${code} message=${code_message}`);
    this.code = code;
    this.code_message = code_message;
    this.isTold = isTold;
  }
}

const networkFailure = '网络请求失败，请检查您的网络！';
const ivLength = 16;

const answer = (success: boolean, code: number, data: unknown = null): RawReply => ({
  success,
  code,
  code_message: '',
  data,
  time: getFormatDateStr(Date.now()),
});

const failure = (code: number = ResultCode.HttpClient_Error_Code_OperateFail) =>
  answer(false, code);

/** By whom an attempt is known, and by what. */
export const attemptKey = (address: string) => `${ZAsyncStorage.userID} ${address}`;

/** The key that app and server both derive from what travels openly and a suffix that does not. */
export const getSecretkey = (deviceId: string, token: string, time: string) =>
  md5(time + deviceId + token + keySuffix);

/** Posts encrypted requests to the backend and reads its encrypted replies. */
export class HttpClient {
  /** The token last read from storage; picture addresses carry it. */
  static userToken = 'unknown token';
  /** What happens when the server says that nobody is logged in. */
  static gotoLogin: (() => void) | undefined;

  private look: Look | undefined;
  private isQuiet = false;

  constructor() {
    void HttpClient.readToken();
  }

  static async readToken(): Promise<string> {
    HttpClient.userToken = await StorageTokens.getLoginToken();
    return HttpClient.userToken;
  }

  /**
   * For the next call, where its success leads on and the thing that it changes has an id. Should the
   * answer be lost, the thing is read until the server answers:
   *
   *     new ServiceOrderList().ifLost(() => isCancelled(order_id)).callCancelOrder({ order_id });
   */
  ifLost(look: Look): this {
    this.look = look;
    return this;
  }

  /** Nobody hears of the next call's failure: for what the app reads by itself, as in a look. */
  quietly(): this {
    this.isQuiet = true;
    return this;
  }

  getUrl(service: string, method: string, application?: string | null): string {
    return this.address(LQUrl.urlApiRoot, service, method, application);
  }

  getUploadUrl(service: string, method: string, application?: string | null): string {
    return this.address(LQUrl.urlUploadRoot, service, method, application);
  }

  /** An address that an image view or a web page can fetch by itself. */
  getGetUrl(address: string, query: Record<string, string> = {}): string {
    const own = { user_token: HttpClient.userToken, token_type: machine.os };
    const pairs = Object.entries({ ...own, ...query });
    return `${address}?${pairs.map(([name, value]) => `${name}=${escapeValue(value)}`).join('&')}`;
  }

  /** The reply with its data decrypted. Never throws: a failure is a reply, too. */
  async callPostResponse(
    address: string,
    body?: object | null,
    files?: string[],
    options: CallOptions = {},
  ): Promise<RawReply> {
    const { look, isQuiet } = this;
    this.look = undefined;
    this.isQuiet = false;
    const token = await HttpClient.readToken();
    const { userID } = ZAsyncStorage;
    const post = () =>
      sendProved(body, (proved) =>
        this._post(address, proved, `user_token=${token}`, token, files),
      );
    let reply = await (options.isOnce ? attempts.run(attemptKey(address), post) : post());
    if (look && mayHaveActed(reply) && (await untilKnown(look))) {
      reply = answer(true, ResultCode.NoError, '');
    }
    // An answer to somebody who has left says and stores nothing in the next one's session.
    if (!reply || userID !== ZAsyncStorage.userID) return answer(false, calledOff, '');
    if (!reply.success && !isQuiet) await this.report(address, reply, token);
    return reply;
  }

  /** Only the data of a successful reply; throws on any failure. */
  async callPost<T = unknown>(address: string, body?: object | null, files?: string[]): Promise<T> {
    return dataOf(await this.callPostResponse(address, body, files)) as T;
  }

  private address(root: string, service: string, method: string, application?: string | null) {
    return [LQUrl.urlHost, root, application ?? LQUrl.urlServerApp, service, method].join('/');
  }

  private async _post(
    address: string,
    body: object | null | undefined,
    cookieStart: string,
    token: string,
    files?: string[],
  ): Promise<RawReply> {
    const gone = new AbortController();
    const limit = files ? Endpoints.uploadTimeout : Endpoints.requestTimeout;
    const timer = setTimeout(() => gone.abort(new Error('no answer in time')), limit);
    const { isOffline } = machine;
    try {
      const deviceId = await machine.uniqueId();
      const time = getFormatDateStr(getUTCTimestamp());
      const key = getSecretkey(deviceId, token, time);
      const params = AESEncryption(writeJson(body ?? {}), key, time);
      const cookie = `${cookieStart};_time=${time};_d_token=${deviceId};token_type=${machine.os};_v=1`;
      console.log('fetch:', address);
      const answer = await fetch(address, {
        method: 'POST',
        // A phone would send the server's own cookies in the place of this one.
        credentials: 'omit',
        headers: headers(cookie, files !== undefined),
        body: files ? await this.form(address, files, params) : params,
        signal: gone.signal,
      });
      const text = await answer.text();
      if (!answer.ok) {
        console.log('fetch result:', address, answer.status, ' statusText:', answer.statusText);
        return failure();
      }
      if (!text.startsWith('{')) {
        console.log('fetch result:', address, answer.status, ' responseText:', text);
        return failure();
      }
      return this.decrypt(JSON.parse(text), deviceId, token);
    } catch (error) {
      console.error('fetch catch:', error);
      return isOffline && machine.isOffline ? failure(neverSent) : failure();
    } finally {
      clearTimeout(timer);
    }
  }

  private async form(address: string, files: string[], params: string): Promise<FormData | string> {
    console.log('add files:', JSON.stringify(files.map(fileName)));
    if (!address.split('/').includes(LQUrl.urlUploadRoot)) {
      console.error('使用 filepaths 上传文件，必须指定 uploadroot');
      return params;
    }
    const form = new FormData();
    for (const path of files) {
      const name = fileName(path);
      const part = await machine.filePart(path.startsWith('/') ? `file://${path}` : path);
      form.append(name, part, name);
      form.append('fileNames', name);
    }
    form.append('params', params);
    return form;
  }

  private decrypt(reply: RawReply, deviceId: string, token: string): RawReply {
    if (typeof reply.data !== 'string' || reply.data === '') return reply;
    if (typeof reply.time !== 'string' || reply.time.length < ivLength) {
      throw new Error('the reply has no time to decrypt it with');
    }
    const text = AESDecode(reply.data, getSecretkey(deviceId, token, reply.time), reply.time);
    reply.data = text === 'null' ? null : /^[{["]/.test(text) ? parseJson(text) : text;
    return reply;
  }

  private async report(address: string, reply: RawReply, token: string) {
    const message = reply.code_message ?? '';
    console.log(`fail code=${reply.code} message=${message}`);
    if (reply.code === ResultCode.Error_Code_Not_Login) {
      // An answer that comes after the user has signed in anew says nothing about the new session.
      const isCurrent = token === (await StorageTokens.getLoginToken());
      // Whoever has signed out may be registering by then.
      if (isCurrent && ZAsyncStorage.userID) HttpClient.gotoLogin?.();
      return;
    }
    const text = message || (isOutcomeUnknown(reply) ? networkFailure : '');
    toast(text);
    reply.isTold = text !== '';
    if (!text) {
      console.error(address, ',服务器应答false：', `fail code=${reply.code} url=${address}`);
    }
  }
}

/**
 * The reply in its record, complete. A success without a required field is no usable reply, and an
 * attempt that was answered so stays open.
 */
export function readReply<T extends BaseResponse>(
  entity: Class<T>,
  raw: RawReply,
  flag: string,
  attempt?: string,
): T {
  const reply = Object.assign(EntityCheck.check(entity, raw, flag), { isTold: raw.isTold });
  try {
    const absent = reply.DataEntityCheck(raw.data);
    if (reply.success) for (const line of absent) console.error(line);
    return reply;
  } catch (error) {
    console.error(flag, error);
    toast(networkFailure);
    if (attempt) attempts.reopen(attempt);
    const { code, time } = failure();
    return Object.assign(new entity(), { code, time, isTold: true });
  }
}

/** How the older clients end a call. */
export function dataOf(reply: RawReply): unknown {
  if (reply.success) return reply.data;
  toast(reply.code_message ?? '');
  throw new CallFailure(reply);
}

function headers(cookie: string, isForm: boolean): Record<string, string> {
  // A page may set neither of the two; the server reads the substitute as both. Closing matters:
  // a browser posts again by itself when a connection that it has used before is reset.
  const own: Record<string, string> = machine.isBrowser
    ? { 'X-Cookie': cookie }
    : { cookie, Connection: 'close' };
  // A form's type needs a boundary, which only the platform knows.
  return isForm ? own : { 'Content-Type': 'application/x-"form-urlencoded', ...own };
}

/** Picked pictures may come as data addresses, whose text is no name. */
const fileName = (path: string) =>
  path.startsWith('data:') ? 'picture' : path.slice(path.lastIndexOf('/') + 1);

/** Ids go as they are; only what would end or split the value is escaped. */
const escapeValue = (value: string) =>
  String(value).replace(/[%&#+\s]/g, (character) => encodeURIComponent(character));
