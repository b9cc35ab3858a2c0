/*
 * Reads the raw parts of a request: its address, body, form and cookie. The body readers share one
 * loop with a size limit, and their failures surface as a BadRequest that carries the status to
 * answer with. A body can be read only once, so a caller chooses between readText and readForm.
 */
import type { IncomingMessage } from 'node:http';
import type { Posted } from '../pages';

/** A request that is not even worth a refusal: its status is all the answer. */
export class BadRequest extends Error {
  constructor(readonly status = 400) {
    super(`status ${status}`);
  }
}

const megabyte = 1024 * 1024;
const largestText = 4 * megabyte;
const largestUpload = 32 * megabyte;

/** Nothing, if what was asked for is no address. */
export function addressOf({ url = '', headers }: IncomingMessage): URL | undefined {
  try {
    // The result is dropped: this call is here to throw on broken escapes such as `%zz`, so that
    // such an address counts as none.
    decodeURIComponent(url.split('?')[0] ?? '');
    // Only the origin is kept, so a path inside the Host header does not get into the address.
    const { origin } = new URL(`http://${headers.host}`);
    return url.startsWith('/') ? new URL(origin + url) : undefined;
  } catch {
    return undefined;
  }
}

/** What goes beyond the limit is read and dropped: a sender who is cut off hears no answer. */
async function readBody(request: IncomingMessage, limit: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  try {
    for await (const chunk of request as AsyncIterable<Buffer>) {
      size += chunk.length;
      if (size <= limit) chunks.push(chunk);
    }
  } catch {
    throw new BadRequest();
  }
  // `size` counts dropped chunks as well. With the text limit, 4194304 bytes still pass and one
  // more gives 413.
  if (size > limit) throw new BadRequest(413);
  return Buffer.concat(chunks);
}

export const readText = async (request: IncomingMessage) =>
  (await readBody(request, largestText)).toString('utf8');

export const isMultipart = ({ headers }: IncomingMessage) =>
  headers['content-type']?.startsWith('multipart/') ?? false;

export async function readForm(request: IncomingMessage): Promise<Posted> {
  if (!isMultipart(request)) {
    return { fields: Object.fromEntries(new URLSearchParams(await readText(request))), files: [] };
  }
  const body = new Uint8Array(await readBody(request, largestUpload));
  const headers = { 'Content-Type': request.headers['content-type'] ?? '' };
  // The content type must be the sender's own, as it names the boundary between the parts.
  const form = await new Response(body, { headers }).formData().catch(() => {
    throw new BadRequest();
  });
  const posted: Posted = { fields: {}, files: [] };
  for (const [field, part] of form) {
    if (typeof part === 'string') {
      // If a field is sent twice, the last text wins.
      posted.fields[field] = part;
    } else {
      const bytes = new Uint8Array(await part.arrayBuffer());
      posted.files.push({ bytes, type: part.type, name: part.name });
    }
  }
  return posted;
}

export function readCookie({ headers }: IncomingMessage): Record<string, string> {
  const text = String(headers['x-cookie'] ?? headers.cookie ?? '');
  return Object.fromEntries(
    text.split(';').map((pair) => {
      // Only the first `=` separates, so a value keeps its own: `a=b==` gives `b==`.
      const at = pair.indexOf('=');
      return [pair.slice(0, at).trim(), pair.slice(at + 1)];
    }),
  );
}
