import type { WebSocket } from 'ws';
import type { Delivery, Failure, ServerEvent } from '@/platform/imModule/protocol';

/** What tests can make go wrong for one person. */
export interface Faults {
  /** The person's messages are refused with this code. */
  refuse?: number;
  /** So many of the person's messages are taken, but the line breaks before the answer. */
  loseAnswers?: number;
  /** Messages reach the person so many milliseconds late. */
  delay?: number;
  /** Messages reach the person twice. */
  repeat?: boolean;
  /** Every other message reaches the person after the one that follows it. */
  reorder?: boolean;
}

interface Line {
  socket: WebSocket;
  deviceId: string;
}

const open = new Map<string, Set<Line>>();
const faults = new Map<string, Faults>();
const cutUntil = new Map<string, number>();

const of = (personId: string) => [...(open.get(personId) ?? [])];
const overtakenBy = 30;

/** The live lines to each person's open windows. */
export const lines = {
  add(personId: string, line: Line): void {
    const all = open.get(personId) ?? new Set();
    open.set(personId, all.add(line));
    line.socket.on('close', () => all.delete(line));
  },

  tell(personId: string, event: ServerEvent): void {
    const text = JSON.stringify(event);
    for (const { socket } of of(personId)) socket.send(text);
  },

  deliver(personId: string, delivery: Delivery): void {
    const { delay = 0, repeat, reorder } = lines.faults(personId);
    const wait = delay + (reorder && delivery.seq % 2 ? overtakenBy : 0);
    const tell = () => {
      lines.tell(personId, delivery);
      if (repeat) lines.tell(personId, delivery);
    };
    if (wait) setTimeout(tell, wait);
    else tell();
  },

  /** Signs a person out everywhere, or everywhere but on one phone. */
  end(personId: string, { code, message }: Failure, sparedDeviceId?: string): void {
    for (const line of of(personId)) {
      if (line.deviceId === sparedDeviceId) continue;
      line.socket.send(JSON.stringify({ end: { code, message } }));
      line.socket.close();
    }
  },

  /** Breaks the person's lines; new ones break at once until the time is over. */
  cut(personId: string, milliseconds = 0): void {
    cutUntil.set(personId, Date.now() + milliseconds);
    for (const { socket } of of(personId)) socket.terminate();
  },
  isCut: (personId: string) => Date.now() < (cutUntil.get(personId) ?? 0),

  faults: (personId: string) => faults.get(personId) ?? {},
  setFaults: (personId: string, wanted: Faults) => void faults.set(personId, wanted),
};
