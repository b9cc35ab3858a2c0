/*
 * Turns an encrypted call into a handler's result and that into an encrypted envelope. The cookie
 * yields the parts of the key, the parameters are decrypted with it, and the token leads to the
 * person; then the faults set for this call decide whether the handler runs and whether its answer
 * arrives. A Refusal becomes a normal reply with its own code, while other errors go on to the
 * caller.
 */
import type { IncomingMessage } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { AESDecode, AESEncryption } from '@/core/cipher';
import { Format, timePattern } from '@/core/dateFormat';
import { getSecretkey } from '@/core/HttpClient';
import { parseJson, writeJson } from '@/core/json';
import { bare, type Page } from '../pages';
import { notLoggedIn, Refusal } from '../refusal';
import { Answer, type Call, type Served } from '../serve';
import { logins } from '../world/people';
import { faultsOf } from './faults';
import { readRequest } from './readRequest';
import { BadRequest, isMultipart, readCookie, readForm, readText } from './requests';

interface Reply {
  success: boolean;
  code: number;
  code_message: string;
  data?: unknown;
}

/** An encrypted call of the app, from its cookie to its envelope. */
export async function answerCall(served: Served, request: IncomingMessage): Promise<Page> {
  const { user_token: token = '', _time: time = '', _d_token: deviceId = '' } = readCookie(request);
  const { fields, files } = isMultipart(request)
    ? await readForm(request)
    : { fields: { params: await readText(request) }, files: [] };
  const sent = decrypt(fields.params ?? '', getSecretkey(deviceId, token, time), time);
  const person = logins.person(token);

  const { fail, refuse, delay, loss } = faultsOf(person?.id ?? '', served);
  const act = () =>
    run(served, {
      // A getter, so that an open service also runs without a login: only a handler that reads
      // `user` is refused then.
      get user() {
        if (!person) throw notLoggedIn();
        return person;
      },
      token,
      deviceId,
      os: readCookie(request).token_type ?? '',
      origin: `http://${request.headers.host}`,
      request: readRequest(served.request(), sent),
      files: files.map((file) => ({ ...file, ownerId: person?.id, service: served.service })),
    });
  const reply = fail
    ? undefined
    : await orRefusal(() => {
        // A planned refusal comes before the login check, and both before `act`, so the handler
        // has not run in either case.
        if (refuse !== undefined) throw new Refusal(refuse);
        if (!person && !served.isOpen) throw notLoggedIn();
        return act();
      });

  // The handler has already acted by now. Delay and loss touch only the answer, so the app may
  // repeat a call whose effect is already there.
  if (delay) await pause(delay, undefined, { ref: false });
  if (loss === 'reset') request.socket.resetAndDestroy();
  if (loss === 'silence') await new Promise((gone) => request.socket.once('close', gone));
  // Without a reply the call failed before the service (503); with a loss the work was done but
  // its answer is gone (502).
  if (!reply || loss) return bare(loss ? 502 : 503);
  return envelope(reply, deviceId, token);
}

function decrypt(params: string, key: string, time: string): unknown {
  try {
    return parseJson(AESDecode(params, key, time));
  } catch {
    throw new BadRequest();
  }
}

export async function run(
  { handler, reply: Declared }: Served,
  call: Call<unknown>,
): Promise<Reply> {
  const result = await handler(call);
  const { data, code, message } = result instanceof Answer ? result : new Answer(result, 0);
  const reply = { success: true, code, code_message: message };
  if (!Declared) return { ...reply, data };
  // A handler names only the fields that it knows something about.
  const record = Object.assign(new Declared(), reply);
  record.DataEntityCheck(data);
  // The record is spread last, so a `data` field of its own replaces the raw data.
  return { data, ...record };
}

async function orRefusal(act: () => Promise<Reply>): Promise<Reply> {
  try {
    return await act();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { success: false, code: error.code, code_message: error.message, data: error.data };
  }
}

function envelope(reply: Reply, deviceId: string, token: string): Page {
  const time = Format(new Date(), timePattern);
  // The key depends on this time, so the same `time` must go out unencrypted beside the data, or
  // the receiver could not derive the key.
  const key = getSecretkey(deviceId, token, time);
  const data = reply.data === undefined ? '' : AESEncryption(writeJson(reply.data), key, time);
  return { type: 'application/json', body: JSON.stringify({ ...reply, time, data }) };
}
