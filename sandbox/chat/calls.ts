/*
 * Answers the calls that the app's chat module sends to the sandbox, except for login. A call
 * arrives with its visitor, and its answer reads or changes that person's mailbox, account or
 * contacts. A message passes through the checks of its form, its files and the writer's rights
 * before it is written for good. What is not allowed is thrown as a refusal with a code. Accounts
 * are made at first use and live as long as the process.
 */
import { TIMConversationType, TIMError, TIMMessageType } from '@/platform/imModule/kinds';
import {
  type Account,
  type Calls,
  isElement,
  isLike,
  type Peer,
  readElement,
  type WireElement,
} from '@/platform/imModule/protocol';
import { OfflinePushSettings, ZUserProfile } from '@/platform/imModule/records';
import { people } from '../world/people';
import { chats } from './chats';
import { contacts } from './contacts';
import { chatFiles } from './files';
import { lines } from './lines';
import { refuse } from './refuse';
import { rules } from './rules';
import { signatures } from './signatures';

/** In characters; the app's own input ends far below. */
const longestMessage = 64_000;
/**
 * Caps both the messages of a page and the profiles of one call, whatever number is asked for.
 */
const longestPage = 100;

const accounts = new Map<string, Account>();

/**
 * Name and picture are copied from the person once, at the first call. Later calls give the same
 * object, so changes to it last. An unknown person gets empty texts.
 */
function accountOf(personId: string): Account {
  const known = accounts.get(personId);
  if (known) return known;
  const { nick_name: nickName = '', header_image_id: faceUrl = '' } =
    people.byId(personId)?.profile ?? {};
  const profile = Object.assign(new ZUserProfile(), { identifier: personId, nickName, faceUrl });
  const account = { profile, push: new OfflinePushSettings(), muted: [] };
  accounts.set(personId, account);
  return account;
}

/** Takes over the fields that the record has, if they are of the right type. */
function change<T extends object>(record: T, changes: object = {}): void {
  for (const [name, value] of Object.entries(changes)) {
    if (Object.hasOwn(record, name) && isLike(value, record[name as keyof T])) {
      Object.assign(record, { [name]: value });
    }
  }
}

export interface Visitor {
  personId: string;
  signature: string;
}

const peer: Peer = { kind: 0, peer: '' };

/** What each call must carry at least, by example. */
export const needs: { [K in keyof Calls]: object } = {
  login: { user: '', signature: '' },
  ping: {},
  logout: {},
  missed: { after: 0 },
  send: { ...peer, id: '', elements: [] },
  conversations: {},
  page: { ...peer, count: 0 },
  unread: peer,
  read: { ...peer, seq: 0 },
  clear: peer,
  unlist: peer,
  remove: { id: '' },
  account: {},
  friends: {},
  profiles: { ids: [] },
  addFriend: { id: '', wording: '' },
  nameCard: { group: '', member: '', nameCard: '' },
};

/**
 * Login is left out, so it must be handled elsewhere. For each other call the compiler demands an
 * answer of the right type.
 */
type Answers = {
  [K in keyof Omit<Calls, 'login'>]: (
    asks: Calls[K]['asks'],
    visitor: Visitor,
  ) => Calls[K]['gives'];
};

export const answers: Answers = {
  ping: () => undefined,
  logout: (_, { signature }) => void signatures.revoke(signature),

  send({ id, kind, peer, elements }, { personId }) {
    const known = chats.find(id);
    // An app that missed the answer sends the same id again. It gets the old delivery back, and
    // nothing is written twice. This comes before the other checks, so that a message once
    // accepted is not refused later.
    if (known?.from === personId) return chats.of(personId).deliveryOf(known);
    // The id is taken by somebody else's message, or is not 16 to 64 word characters or hyphens.
    if (known || !/^[\w-]{16,64}$/.test(id)) throw nonsense();
    const checked = elements.map((element) => checkElement(element, personId));
    if (checked.length === 0) throw nonsense();
    // The length is that of the JSON, so field names and quotes count as well.
    if (JSON.stringify(checked).length > longestMessage) throw refuse(TIMError.tooLong, '消息过长');
    checkRight(kind, personId, peer);

    // With loseAnswers at 1, this call lowers it to 0 and cuts the writer's line, yet the message
    // is still written below. The repeated call then finds it by its id.
    const { loseAnswers = 0 } = lines.faults(personId);
    if (loseAnswers > 0) {
      lines.setFaults(personId, { ...lines.faults(personId), loseAnswers: loseAnswers - 1 });
      lines.cut(personId);
    }
    const message = chats.write({ id, kind, peer, from: personId, elements: checked });
    return chats.of(personId).deliveryOf(message);
  },

  missed: ({ after }, { personId }) => chats.of(personId).missed(after),
  conversations: (_, { personId }) => chats.of(personId).list(),

  page({ count, before, ...peer }, { personId }) {
    // A message id stands for that message's time, and only older ones are given. An unknown id
    // becomes 0, which no real time lies before, so the page is empty. Without any value the page
    // starts at the newest.
    const time = typeof before === 'string' ? (chats.find(before)?.time ?? 0) : before;
    const messages = chats.of(personId).page(peer, Math.min(count, longestPage), time);
    return { messages, before: time };
  },

  unread: (peer, { personId }) => chats.of(personId).unread(peer),
  read: ({ seq, ...peer }, { personId }) => void chats.of(personId).read(peer, seq),
  clear: (peer, { personId }) => void chats.of(personId).clear(peer),
  unlist: (peer, { personId }) => chats.of(personId).unlist(peer),

  remove({ id }, { personId }) {
    // It is removed from the visitor's own mailbox only; others keep their copy.
    const message = chats.find(id);
    return message !== undefined && chats.of(personId).remove(message);
  },

  account({ profile, push, muted }, { personId }) {
    const account = accountOf(personId);
    // The identifier is set last, so that nobody can take on another's through their profile.
    change(account.profile, { ...profile, identifier: personId });
    change(account.push, push);
    change(account, { muted });
    return account;
  },

  friends: (_, { personId }) => contacts.friendsOf(personId),
  profiles: ({ ids }, { personId }) => contacts.profiles(ids.slice(0, longestPage), personId),
  addFriend: ({ id, wording }, { personId }) => ({
    identifier: id,
    status: contacts.addFriend(personId, id, wording),
  }),
  nameCard: ({ group, member, nameCard }, { personId }) =>
    void contacts.setNameCard(personId, group, member, nameCard),
};

/**
 * Only makes the refusal; the caller has to throw it.
 */
const nonsense = () => refuse(TIMError.invalid, '消息格式错误');

/** The element with the facts of its file, which only the server knows for sure. */
function checkElement(raw: unknown, writer: string): WireElement {
  // The element is read twice: first to learn its file, then with the file's facts laid over what
  // the writer claimed, such as a false width. An element without a file returns after the first
  // reading.
  const element = readElement(raw);
  if (!element || !isElement(raw)) throw nonsense();
  if (!('file' in element)) return element;
  const file = chatFiles.find(element.file, writer);
  // The file must be one that chatFiles finds for this writer. An image without a width is no
  // picture that could be shown.
  if (!file || (element.type === TIMMessageType.image && file.width === 0)) throw nonsense();
  return readElement({ ...element, ...file }) as WireElement;
}

const reasons: Record<number, string> = {
  [TIMError.notFriends]: '你们不是好友',
  [TIMError.blockedByPeer]: '对方拒收了您的消息',
  [TIMError.peerBlocked]: '您已将对方加入黑名单',
};

/**
 * Returns nothing if the writer may write, and throws otherwise. Groups ask for membership,
 * persons for the rules between the two, and other kinds are refused.
 */
function checkRight(kind: number, writer: string, peer: string): void {
  if (kind === TIMConversationType.GROUP) {
    if (!rules.members(peer).includes(writer)) throw refuse(TIMError.blockedByPeer, '您不在该群中');
  } else if (kind !== TIMConversationType.C2C) {
    throw nonsense();
  }
  const isToPerson = kind === TIMConversationType.C2C;
  // A refusal set as a fault goes before the real rules and strikes groups, too. A code without a
  // text in the table gets the general one.
  const code =
    lines.faults(writer).refuse ?? (isToPerson ? rules.refusal(writer, peer) : undefined);
  if (code) throw refuse(code, reasons[code] ?? '发送失败');
}
