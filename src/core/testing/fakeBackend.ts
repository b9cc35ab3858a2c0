/*
 * Plays the server for tests that run the app's real requests. The stubbed `fetch` takes the
 * cookie apart, decrypts the body with a key made from it, records the request and asks the test's
 * `answer` for a reply. Data in that reply goes back encrypted under the same cookie but with the
 * reply's own time.
 */
import { createCipheriv, createDecipheriv, createHash } from 'node:crypto';
import { vi } from 'vitest';

/** A request as a server sees it. */
interface Seen {
  address: string;
  headers: Record<string, string>;
  cookie: Record<string, string>;
  /** The decrypted JSON text. */
  body: string;
  form?: FormData;
}

export interface Envelope {
  success?: boolean;
  code?: number;
  code_message?: string;
  time?: string;
  /** Sent encrypted. */
  data?: string;
}

type Answer = (seen: Seen, init: RequestInit) => Envelope | Response | Promise<Response>;

/** The other end of the protocol, written with another library than the app's. */
function keyAndIv({ _d_token, user_token }: Record<string, string>, time: string) {
  // The 32 hex digits serve as the 32 bytes of an AES-256 key. The time enters the key whole, but
  // only its first 16 characters form the start vector: `2026-01-02 03:04:05` gives `2026-01-02
  // 03:04`.
  const key = createHash('md5').update(`${time}${_d_token}${user_token}sandbox`).digest('hex');
  return ['aes-256-cfb', key, time.slice(0, 16)] as const;
}

function decrypt(text: string, cookie: Record<string, string>): string {
  const decipher = createDecipheriv(...keyAndIv(cookie, cookie._time ?? ''));
  const padded = Buffer.concat([decipher.update(text, 'base64'), decipher.final()]);
  // The last byte tells how many bytes of padding to cut off; an empty text has none.
  return padded.subarray(0, padded.length - (padded.at(-1) ?? 0)).toString('utf8');
}

export function encrypt(text: string, cookie: Record<string, string>, time: string): string {
  const plain = Buffer.from(text);
  // Between 1 and 16: 5 bytes get 11 more, and 16 bytes get a full 16, so that the last byte is
  // always padding.
  const padding = 16 - (plain.length % 16);
  const cipher = createCipheriv(...keyAndIv(cookie, time));
  return Buffer.concat([
    cipher.update(Buffer.concat([plain, Buffer.alloc(padding, padding)])),
    cipher.final(),
  ]).toString('base64');
}

/** Puts a server in place of `fetch` and returns what it gets to see. */
export function fakeBackend(answer: Answer): Seen[] {
  const requests: Seen[] = [];
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    const headers = init.headers as Record<string, string>;
    // Pairs are split at the bare semicolon and not trimmed, so a space after it would become part
    // of the next name.
    const pairs = (headers.cookie ?? headers['X-Cookie'] ?? '').split(';');
    const cookie = Object.fromEntries(pairs.map((pair) => pair.split('=')));
    const form = init.body instanceof FormData ? init.body : undefined;
    const params = String(form ? form.get('params') : init.body);
    const seen: Seen = { address, headers, cookie, body: decrypt(params, cookie), form };
    requests.push(seen);
    const reply = await answer(seen, init);
    if (reply instanceof Response) return reply;
    const time = '2026-01-02 03:04:05';
    const data = reply.data === undefined ? undefined : encrypt(reply.data, cookie, time);
    // `data` comes after the spread so that the encrypted text replaces the plain one. When
    // undefined, it is left out of the JSON.
    return Response.json({ success: true, code: 0, code_message: '', time, ...reply, data });
  });
  return requests;
}
