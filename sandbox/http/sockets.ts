import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { addressOf } from './requests';

type SocketHandler = (socket: WebSocket, url: URL) => void;

/** In bytes. */
const largestFrame = 2 * 1024 * 1024;

const handlers = new Map<string, SocketHandler>();

/** Answers the live connections to one path. */
export function addSockets(path: string, handler: SocketHandler): void {
  handlers.set(path, handler);
}

/** Opens a server to live connections; the result ends them all. */
export function acceptSockets(server: Server): () => void {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: largestFrame });
  server.on('upgrade', (request, stream, head) => {
    stream.on('error', () => stream.destroy());
    const url = addressOf(request);
    const handler = url && handlers.get(url.pathname);
    if (!handler) return void stream.destroy();
    sockets.handleUpgrade(request, stream, head, (socket) => {
      // Without a listener, a broken frame would end the whole sandbox.
      socket.on('error', () => socket.terminate());
      handler(socket, url);
    });
  });
  return () => {
    for (const socket of sockets.clients) socket.terminate();
  };
}
