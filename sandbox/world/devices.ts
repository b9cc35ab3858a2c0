import type { WebSocket } from 'ws';
import { type BaseMessage, PushMessageType, SystemMessageType } from '@/core/pushMessages';

export type PushEnvelope = Partial<BaseMessage> & { data?: object; content?: string };

const lines = new Map<string, Set<WebSocket>>();
const users = new Map<string, string>();

/** The phones of the world by the push token of each, and who uses them. */
export const devices = {
  connect(token: string, line: WebSocket): void {
    const own = lines.get(token) ?? new Set();
    lines.set(token, own.add(line));
    line.on('close', () => own.delete(line));
  },

  /** A person has signed in on a phone. One used before is told that it is out. */
  register(personId: string, token: string): void {
    for (const [other, user] of users) {
      if (user !== personId || other === token) continue;
      users.delete(other);
      const data = { type: SystemMessageType.MessageTypeSystem_AccountLogin, user_id: personId };
      devices.send(other, { message_type: PushMessageType.MessageType_System, data });
    }
    if (token) users.set(token, personId);
  },

  /** A person has signed out, whatever phone that was on. */
  forget(personId: string): void {
    for (const [token, user] of users) if (user === personId) users.delete(token);
  },

  tokensOf: (personId: string) =>
    [...users].filter(([, user]) => user === personId).map(([token]) => token),

  /** Reaches the phone if it is on; a message to one that is off is lost. Tells how many windows got it. */
  send(token: string, envelope: PushEnvelope, kind = 'onNotificationArrived'): number {
    const message = JSON.stringify({ kind, extra: JSON.stringify(envelope) });
    const open = [...(lines.get(token) ?? [])];
    for (const line of open) line.send(message);
    return open.length;
  },
};
