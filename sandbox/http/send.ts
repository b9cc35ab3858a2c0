import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';

/** Sends content, or the part that was asked for: an iPhone plays only what it gets in parts. */
export function sendContent(
  request: IncomingMessage,
  response: ServerResponse,
  headers: OutgoingHttpHeaders,
  content: Uint8Array,
): void {
  const size = content.length;
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (request.method !== 'GET' || !(from || to)) {
    response.writeHead(200, { ...headers, 'Accept-Ranges': 'bytes', 'Content-Length': size });
    response.end(content);
    return;
  }
  // Without a beginning it is the last so many bytes.
  const start = from ? Number(from) : Math.max(size - Number(to), 0);
  const end = from && to ? Math.min(Number(to) + 1, size) : size;
  const isThere = start < end;
  const part = content.subarray(start, end);
  response.writeHead(isThere ? 206 : 416, {
    ...headers,
    'Content-Range': `bytes ${isThere ? `${start}-${end - 1}` : '*'}/${size}`,
    'Content-Length': part.length,
  });
  response.end(part);
}
