import { TIMMessageType } from './kinds';
import type { OfflinePushSettings, ZFriendResult, ZUserProfile } from './records';

/**
 * What the stand-in and the sandbox's chat server say to each other, as JSON over one live
 * connection. The app asks `{ n, call, … }` and gets `{ n, result }` or `{ n, error }`; besides,
 * the server sends events.
 */

/** A message as one person sees it. Its files travel beforehand and are named by their ids. */
export interface WireMessage {
  /** Made by the sender's phone, so that a message sent again is known as the same one. */
  id: string;
  /** `TIMConversationType` */
  kind: number;
  /** The other person, or the group. */
  peer: string;
  from: string;
  time: number;
  elements: WireElement[];
  /** Unread messages of the conversation. */
  unread: number;
}

/** Each person's messages are numbered without a gap, so that a phone notices what it missed. */
export interface Delivery {
  seq: number;
  message: WireMessage;
}

export type ServerEvent =
  | Delivery
  /** Friends were added or removed. */
  | { friendship: unknown }
  /** The server ends the session. */
  | { end: Failure };

export interface Failure {
  code: number;
  message: string;
}

export interface Peer {
  kind: number;
  peer: string;
}

export interface Account {
  profile: ZUserProfile;
  push: OfflinePushSettings;
  muted: string[];
}

/** Files go by plain HTTP, as a form to `/im/file?key=…`; the answer is this, as JSON. */
export interface UploadedFile {
  file: string;
  size: number;
  /** Of pictures. */
  width: number;
  height: number;
}

/** What the app may ask, and what it gets. */
export interface Calls {
  login: {
    asks: { user: string; signature: string };
    /** The number of the newest delivery, the server's clock, and the key to files. */
    gives: { seq: number; time: number; key: string };
  };
  ping: { asks: object; gives: undefined };
  logout: { asks: object; gives: undefined };
  missed: { asks: { after: number }; gives: Delivery[] };
  send: { asks: Peer & { id: string; elements: WireElement[] }; gives: Delivery };
  unread: { asks: Peer; gives: number };
  conversations: { asks: object; gives: (Peer & { unread: number; last?: WireMessage })[] };
  /** `before` is the id or the time of the message that the page ends before. */
  page: {
    asks: Peer & { count: number; before: string | number | undefined };
    gives: { messages: WireMessage[]; before: number | undefined };
  };
  /** Marks read what had come with the deliveries up to `seq`. */
  read: { asks: Peer & { seq: number }; gives: undefined };
  clear: { asks: Peer; gives: undefined };
  unlist: { asks: Peer; gives: boolean };
  remove: { asks: { id: string }; gives: boolean };
  account: {
    asks: Partial<Omit<Account, 'profile'>> & { profile?: Partial<ZUserProfile> };
    gives: Account;
  };
  friends: { asks: object; gives: ZUserProfile[] };
  profiles: { asks: { ids: string[] }; gives: ZUserProfile[] };
  addFriend: { asks: { id: string; wording: string }; gives: ZFriendResult };
  /** What a member is called in a group, which goes by its chat id. */
  nameCard: { asks: { group: string; member: string; nameCard: string }; gives: undefined };
}

/** The fields of each kind of element. `file` is the id of an uploaded file. */
const shapes = {
  [TIMMessageType.text]: { text: '' },
  [TIMMessageType.image]: { file: '', width: 0, height: 0 },
  [TIMMessageType.sound]: { file: '', duration: 0, size: 0 },
  [TIMMessageType.location]: { latitude: 0, longitude: 0, desc: '' },
  [TIMMessageType.file]: { file: '', name: '', size: 0 },
  [TIMMessageType.custom]: { data: '', desc: '', ext: '' },
  [TIMMessageType.face]: { index: 0, data: [] as unknown[] },
};

type Shapes = typeof shapes;
export type WireElement = { [K in keyof Shapes]: { type: K } & Shapes[K] }[keyof Shapes];

export const isLike = (value: unknown, example: unknown) =>
  typeof value === typeof example && Array.isArray(value) === Array.isArray(example);

function fieldsOf(raw: unknown) {
  const source = Object(raw) as Record<string, unknown>;
  const { type } = source;
  const shape = typeof type === 'number' ? (shapes as Record<number, object>)[type] : undefined;
  return shape && { source, fields: Object.entries(shape) };
}

/** Whether an element is of a known kind and every field of the right type. */
export function isElement(raw: unknown): boolean {
  const known = fieldsOf(raw);
  return known?.fields.every(([name, example]) => isLike(known.source[name], example)) ?? false;
}

/** An element of a known kind; fields that are missing or of another type are empty. */
export function readElement(raw: unknown): WireElement | undefined {
  const known = fieldsOf(raw);
  if (!known) return undefined;
  const { source, fields } = known;
  const values = fields.map(([name, example]) => [
    name,
    isLike(source[name], example) ? source[name] : example,
  ]);
  return { type: source.type, ...Object.fromEntries(values) } as WireElement;
}
