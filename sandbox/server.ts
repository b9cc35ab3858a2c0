import { readdir } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { AESDecode, AESEncryption } from '@/core/cipher';
import { Format, timePattern } from '@/core/dateFormat';
import { getSecretkey } from '@/core/HttpClient';
import { parseJson, writeJson } from '@/core/json';
import { type BuiltApp, sendAppFile } from './builtApp';
import { takeFile } from './chat/files';
import './chat/server';
import { complete } from './complete';
import { findControl } from './control';
import './frontPage';
import { findPage, type Page } from './pages';
import './push';
import { notLoggedIn, Refusal } from './refusal';
import { Answer, type Call, type Served } from './serve';
import { acceptSockets } from './sockets';
import { files, type StoredFile } from './world/files';
import { logins } from './world/people';

const here = fileURLToPath(new URL('.', import.meta.url));
const services = new Map<string, Served>();

/** Every file of the folder takes part by being there. */
async function loadFolder(folder: string): Promise<unknown[]> {
  const names = (await readdir(join(here, folder)))
    .filter((name) => /^[^.]+\.ts$/.test(name))
    .sort();
  const modules = names.map((name) => import(pathToFileURL(join(here, folder, name)).href));
  return (await Promise.all(modules)).map((module) => module.default);
}

interface SandboxOptions {
  port?: number;
  host?: string;
  /** The built web app, served at the same address. */
  app?: BuiltApp;
}

/** Starts the world that the app runs in. It forgets everything when it stops. */
export async function startSandbox({ port = 0, host = '127.0.0.1', app }: SandboxOptions = {}) {
  for (const served of (await loadFolder('service')) as Served[])
    services.set(served.service, served);
  await loadFolder('pages');
  const server = createServer((request, response) => {
    answer(request, response, app).catch((error) => {
      console.error(request.method, request.url?.split('?')[0], error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  const endSockets = acceptSockets(server);
  await new Promise<void>((listening) => server.listen(port, host, listening));
  return {
    server,
    port: (server.address() as AddressInfo).port,
    close: () => {
      endSockets();
      server.closeAllConnections();
      return new Promise((closed) => server.close(closed));
    },
  };
}

async function answer(request: IncomingMessage, response: ServerResponse, app?: BuiltApp) {
  const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
  const [, root, ...rest] = url.pathname.split('/');
  if (root === 'control') return control(rest.join('/'), request, response);
  allowOtherOrigins(request, response);
  if (request.method === 'OPTIONS') return void response.writeHead(204).end();
  if ((root === 'api' || root === 'upload') && request.method === 'POST') {
    return post(rest as [string, string, string], request, response);
  }
  if (root === 'im' && request.method === 'POST') {
    return send(response, takeFile(url, (await readParams(request)).uploaded));
  }
  if (root === 'upload')
    return send(response, await picture(rest as [string, string, string], url));
  if (app && (await sendAppFile(app, url.pathname, request, response))) return;
  send(response, await findPage(url.pathname)?.(url));
}

/** The development server of the app listens on a port of its own. */
function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
  response.setHeader('Access-Control-Allow-Headers', 'Content-Type, X-Cookie');
  response.setHeader('Access-Control-Max-Age', '86400');
}

async function control(name: string, request: IncomingMessage, response: ServerResponse) {
  const action = findControl(name);
  if (!action) throw new Error(`no control ${name}`);
  const body = (await readBody(request)).toString('utf8');
  const result = await action(body ? JSON.parse(body) : {});
  response.setHeader('Content-Type', 'application/json');
  response.end(JSON.stringify(result ?? null));
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

function readCookie(request: IncomingMessage): Record<string, string> {
  const text = String(request.headers['x-cookie'] ?? request.headers.cookie ?? '');
  return Object.fromEntries(
    text.split(';').map((pair) => {
      const at = pair.indexOf('=');
      return [pair.slice(0, at).trim(), pair.slice(at + 1)];
    }),
  );
}

async function post(
  [application, service, method]: [string, string, string],
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { user_token: token = '', _time: time = '', _d_token: deviceId = '' } = readCookie(request);
  const { params, uploaded } = await readParams(request);
  const body = parseJson(AESDecode(params, getSecretkey(deviceId, token, time), time));
  const served = services.get(service);
  const handler = served?.handlers[method];
  if (!served || !handler || served.application !== application) {
    throw new Error(`the sandbox does not know ${application}/${service}/${method}`);
  }

  const now = Format(new Date(), timePattern);
  const reply = await run(served, method, {
    get user() {
      const user = logins.person(token);
      if (!user) throw notLoggedIn();
      return user;
    },
    token,
    deviceId,
    request: body,
    files: uploaded,
  });
  const data =
    reply.data === undefined
      ? ''
      : AESEncryption(writeJson(reply.data), getSecretkey(deviceId, token, now), now);
  response.setHeader('Content-Type', 'application/json');
  response.end(JSON.stringify({ ...reply, time: now, data }));
}

async function run(served: Served, method: string, call: Call<unknown>) {
  try {
    if (!served.open.includes(method)) void call.user;
    const result = await served.handlers[method]?.(call);
    const { data, code, message } = result instanceof Answer ? result : new Answer(result, 0);
    const declared = served.reply(method) as { data?: unknown } | undefined;
    return { success: true, code, code_message: message, data: complete(declared?.data, data) };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { code, message, data } = error;
    return { success: false, code, code_message: message, data };
  }
}

async function readParams(request: IncomingMessage) {
  const body = await readBody(request);
  const type = request.headers['content-type'] ?? '';
  const uploaded: StoredFile[] = [];
  if (!type.startsWith('multipart/')) return { params: body.toString('utf8'), uploaded };
  const form = await new Response(new Uint8Array(body), {
    headers: { 'Content-Type': type },
  }).formData();
  for (const [, part] of form) {
    if (typeof part === 'string') continue;
    uploaded.push({
      bytes: new Uint8Array(await part.arrayBuffer()),
      type: part.type,
      name: part.name,
    });
  }
  return { params: String(form.get('params')), uploaded };
}

async function picture(
  [, service, method]: [string, string, string],
  url: URL,
): Promise<Page | undefined> {
  const token = url.searchParams.get('user_token') ?? '';
  const user = logins.person(token);
  if (!user) return { status: 403, type: 'text/plain', body: 'not logged in' };
  const request = Object.fromEntries(url.searchParams);
  const call = { user, token, deviceId: '', request, files: [] };
  const handler = services.get(service)?.handlers[method];
  const file = handler ? await handler(call) : files.get(request.file_id ?? '');
  return file ? { type: file.type, body: file.bytes, keep: 3600 } : noPicture();
}

/** People without a picture are asked for with an empty id. */
const noPicture = () =>
  findPage('/mobile/')?.(new URL('http://sandbox/mobile/chat/icon/header.png'));

function send(response: ServerResponse, page: Page | undefined) {
  if (!page) return void response.writeHead(404).end();
  response.writeHead(page.status ?? 200, {
    'Content-Type': page.type,
    'Cache-Control': page.keep ? `max-age=${page.keep}` : 'no-cache',
  });
  response.end(page.body);
}
