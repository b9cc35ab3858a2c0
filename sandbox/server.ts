/*
 * Runs the sandbox's HTTP server. Services and pages are loaded before it listens, so the first
 * request already finds them. Each request goes through `respond`, which tries controls, then
 * files of the built app, then `answer`, and turns errors into plain status pages. The imports
 * without names are there for what they set up when loaded.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import './chat/server';
import { type BuiltApp, sendAppFile } from './http/builtApp';
import './pages/shared/frontPage';
import { answerCall } from './http/calls';
import { answerControl } from './http/controls';
import { answerPicture } from './http/pictures';
import { addressOf, BadRequest, readForm } from './http/requests';
import { bare, findPage, findPost, type Page } from './pages';
import './push';
import { sendContent } from './http/send';
import { acceptSockets } from './http/sockets';
import { loadFolder, loadServices, type Services } from './services';

interface SandboxOptions {
  port?: number;
  host?: string;
  /** The built web app, served at the same address. */
  app?: BuiltApp;
}

/** Starts the world that the app runs in. It forgets everything when it stops. */
export async function startSandbox({ port = 0, host = '127.0.0.1', app }: SandboxOptions = {}) {
  const services = await loadServices();
  await loadFolder('pages');
  const server = createServer((request, response) => {
    // `respond` handles its own errors, so only a failure while sending the error page gets here,
    // and then cutting the connection is all that is left.
    respond(request, response, services, app).catch(() => response.destroy());
  });
  const endSockets = acceptSockets(server);
  await new Promise<void>((listening) => server.listen(port, host, listening));
  // Port 0 lets the system choose, so the real port can be read only once the server listens.
  return {
    server,
    port: (server.address() as AddressInfo).port,
    close: () => {
      // Upgraded sockets are not covered by `closeAllConnections`, and `close` would wait for
      // them, so they are ended first.
      endSockets();
      server.closeAllConnections();
      return new Promise((closed) => server.close(closed));
    },
  };
}

async function respond(
  request: IncomingMessage,
  response: ServerResponse,
  services: Services,
  app?: BuiltApp,
) {
  if (!staysOpen(request)) response.setHeader('Connection', 'close');
  try {
    const url = addressOf(request);
    if (!url) throw new BadRequest();
    // Controls are answered before the headers for other origins are set, so a page from another
    // site gets no permission to use them.
    if (url.pathname.startsWith('/control/'))
      return send(request, response, await answerControl(url, request));
    allowOtherOrigins(response);
    if (
      app &&
      request.method === 'GET' &&
      (await sendAppFile(app, url.pathname, request, response))
    )
      return;
    send(request, response, (await answer(url, request, services)) ?? bare(404));
  } catch (error) {
    if (error instanceof BadRequest) return send(request, response, bare(error.status));
    // The query is cut off because picture addresses carry the login token there.
    console.error(request.method, request.url?.split('?')[0], error);
    send(request, response, bare(500));
  }
}

async function answer(
  url: URL,
  request: IncomingMessage,
  services: Services,
): Promise<Page | undefined> {
  // `/api/app/service/method` gives the root `api` and the key `app/service/method`, the form of a
  // served method's `path`.
  const [, root, ...rest] = url.pathname.split('/');
  const served = services.get(rest.join('/'));

  switch (request.method) {
    case 'OPTIONS':
      return bare(204);
    case 'GET':
    case 'HEAD':
      if (root === 'api') return bare(405);
      if (root === 'upload') return answerPicture(url, served);
      return findPage(url.pathname)?.(url);
    case 'POST':
      if (root !== 'api' && root !== 'upload') {
        return findPost(url.pathname)?.(url, await readForm(request));
      }
      // A picture method cannot be posted to; it ends in the same 404 as an unknown one.
      if (served && !served.isPicture) return answerCall(served, request);
      console.error(`the sandbox does not know ${rest.join('/')}`);
      return bare(404);
    default:
      return bare(405);
  }
}

/**
 * A browser posts again by itself when a connection that it has used before is reset, although the
 * server may have acted. So only those for scripts and pictures stay open: calls, which go without
 * credentials, never share them.
 */
const staysOpen = ({ headers }: IncomingMessage) => headers['sec-fetch-mode'] === 'no-cors';

/** The development server of the app listens on a port of its own. */
function allowOtherOrigins(response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'Content-Type, X-Cookie');
  response.setHeader('Access-Control-Max-Age', '86400');
}

function send(request: IncomingMessage, response: ServerResponse, page: Page) {
  const headers = {
    'Content-Type': page.type,
    'X-Content-Type-Options': 'nosniff',
    'Cache-Control': page.keep ? `max-age=${page.keep}` : 'no-cache',
  };
  // Other bodies go through `sendContent`, which also gets the request.
  if (typeof page.body !== 'string') return sendContent(request, response, headers, page.body);
  response.writeHead(page.status ?? 200, headers).end(page.body);
}
