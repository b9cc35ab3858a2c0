import type { IncomingMessage } from 'node:http';
import { findControl } from '../control';
import { bare, type Page } from '../pages';
import { readText } from './requests';

const loopback = /^(::1|(::ffff:)?127\.[\d.]+)$/;
/** Any other name may be a stranger's, pointed at this machine for the occasion. */
const ownOrigin = /^http:\/\/(localhost|[\d.]+|\[[\da-f:]+\])(:\d+)?$/;

function isFromHere({ socket, headers: { origin } }: IncomingMessage, url: URL): boolean {
  const { remoteAddress = '', localAddress } = socket;
  if (!loopback.test(remoteAddress) && remoteAddress !== localAddress) return false;
  return origin === undefined || (origin === url.origin && ownOrigin.test(origin));
}

/** Controls can do anything, so neither another machine nor a page of another site gets to them. */
export async function answerControl(url: URL, request: IncomingMessage): Promise<Page> {
  if (!isFromHere(request, url)) return bare(403);
  if (request.method !== 'POST') return bare(405);
  if (!/^application\/json\b/.test(request.headers['content-type'] ?? '')) return bare(415);
  const name = url.pathname.slice('/control/'.length);
  const control = findControl(name);
  if (!control) return bare(404, `no control ${name}`);
  const body = await readText(request);
  try {
    const result = await control(body ? JSON.parse(body) : {});
    return { type: 'application/json', body: JSON.stringify(result ?? null) };
  } catch (error) {
    return bare(400, String(error));
  }
}
