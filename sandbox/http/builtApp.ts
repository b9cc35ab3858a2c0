/*
 * Serves one file of a built web app: the request's path is resolved below the app's folder, the
 * file is read, the index page gets its settings, and the result is gzipped where type and client
 * allow. On false nothing has been written to the response, so the caller can still answer in
 * another way. Packed copies of files with a checksum in their name are shared between requests
 * for as long as the process runs.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { sendContent } from './send';

export interface BuiltApp {
  folder: string;
  /** Where its page stands. At `/` it hides the sandbox's own page. */
  path: string;
  /** What its page sets for it, as `src/core/config.ts` reads it. */
  settings?: Record<string, string>;
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
};

const pack = promisify(gzip);
const packed = new Map<string, Promise<Buffer>>();

/** Sends a file of the built web app. Answers false when the request means none. */
export async function sendAppFile(
  app: BuiltApp,
  pathname: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  const root = resolve(app.folder) + sep;
  const file = join(root, pathname === app.path ? 'index.html' : readable(pathname));
  // `join` has already resolved any `..`, encoded ones too, so a path that leads out of the folder
  // fails the prefix test. The separator at the end of `root` matters: without it a sibling `app2`
  // would pass for `app`.
  if (!file.startsWith(root) || !extname(file)) return false;
  const found = await readFile(file).catch(() => undefined);
  if (!found) return false;
  const content = file === `${root}index.html` ? withSettings(found, app.settings) : found;

  const type = types[extname(file)] ?? 'application/octet-stream';
  // A name with a checksum always stands for the same content.
  const isLasting = /[.-][0-9a-f]{32}[.@]/.test(file);
  const shallPack =
    /^text|json|svg|wasm|ttf/.test(type) &&
    /\bgzip\b/.test(`${request.headers['accept-encoding']}`);
  // Keeps the promise, not the finished buffer, so requests that arrive during packing share one
  // run.
  if (shallPack && isLasting && !packed.has(file)) packed.set(file, pack(content));
  const body = shallPack ? await (packed.get(file) ?? pack(content)) : content;
  const headers = {
    'Content-Type': type,
    'Cache-Control': isLasting ? 'max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
    ...(shallPack && { 'Content-Encoding': 'gzip' }),
  };
  sendContent(request, response, headers, body);
  return true;
}

function withSettings(page: Buffer, settings?: BuiltApp['settings']): Buffer {
  if (!settings) return page;
  const script = `<script>Object.assign((globalThis.__LUMO__ ??= {}), ${JSON.stringify(settings)})</script>`;
  // Stands first in the head, so the settings exist before the page's own scripts run.
  return Buffer.from(String(page).replace('<head>', `<head>${script}`));
}

function readable(pathname: string): string {
  try {
    return decodeURIComponent(pathname);
  } catch {
    return '';
  }
}
