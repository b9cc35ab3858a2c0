/*
 * Keeps one user's chats in step with the server and tells the app of every change to a message.
 * What the user writes goes into the outbox first and is announced as being sent; the server's
 * delivery then takes it out again and is announced in its place. On their way to the app messages
 * become records, and those with files are remembered, because later downloads name only the
 * message. Deliveries carry rising numbers, and a gap in them makes the session ask for what it
 * missed.
 */
import { toBase64 } from '@/core/cipher';
import { Endpoints } from '@/core/config';
import { getFormatDateStr } from '@/core/dateFormat';
import { readList } from '@/core/json';
import { machine } from '@/core/machine';
import { Connection } from './Connection';
import { checkFile, fileAddress, isRefusal, uploadFile } from './files';
import { MessageStatus, TIMError, TIMEventEmitterDefine, TIMMessageType } from './kinds';
import { outgoing, toRecord } from './messages';
import { Outbox, type Unsent } from './Outbox';
import type {
  Calls,
  Delivery,
  Failure,
  Peer,
  ServerEvent,
  UploadedFile,
  WireMessage,
} from './protocol';
import type {
  ConversationAndLastMessage,
  ElemImage,
  ElemSound,
  IMSendResult,
  OfflinePushSettings,
  SoundDownloadResult,
  TIMElem,
  ZConversation,
  ZElemImageViewObject,
  ZMessage,
  ZUserProfile,
} from './records';

const sent: IMSendResult = { success: true, code: 0, desc: '' };
const noFile: Failure = { code: 404, message: '文件不存在' };
/**
 * Uuids of played sounds, the newest first.
 */
const soundsKept = 500;

const peerOf = ({ type, receiverId }: ZConversation): Peer => ({ kind: type, peer: receiverId });
/**
 * The kind is part of the name, so that equal ids of different kinds stay apart.
 */
const nameOf = ({ kind, peer }: Peer) => `${kind} ${peer}`;

/** Whatever was thrown, as a failure that the app can show. */
const failureOf = (error: unknown): Failure => {
  // Errors without a numeric code of their own get 404.
  const { code, message } = error as Partial<Failure>;
  return { code: typeof code === 'number' ? code : noFile.code, message: String(message) };
};

/** In milliseconds: the pauses before an upload that broke is tried again. */
const uploadPauses = [500, 2000, 5000];

const hasPicture = ({ elements }: Unsent) =>
  elements.some(({ type }) => type === TIMMessageType.image);

/** A browser forgets a page's files when the page closes; their data can be kept. */
async function lasting(path: string): Promise<string> {
  // Other paths do not depend on the page, nor does a data address made by an earlier call.
  if (!path.startsWith('blob:')) return path;
  const file = await machine.filePart(path).catch(() => {
    throw noFile;
  });
  return `data:${file.type};base64,${toBase64(new Uint8Array(await file.arrayBuffer()))}`;
}

/**
 * The chats of one signed-in user, however many signatures follow each other. The next user starts
 * with nothing of it.
 */
export class Session {
  readonly connection: Connection;
  private signature = '';
  /** The number of the newest delivery that the app has seen. */
  private seq: number | undefined;
  private readonly outbox: Outbox;
  /** When all that waits from before is on its way: nothing new may overtake it. */
  private readonly resumed: Promise<void>;
  /**
   * The attempts under way, by message id: a second call for the same message joins the first
   * instead of sending it twice.
   */
  private readonly sending = new Map<string, Promise<IMSendResult>>();
  /**
   * By nameOf, as last heard from the server; getConversation answers from here without asking.
   */
  private readonly unread = new Map<string, number>();
  /** Messages with pictures and sounds that the app has seen. */
  private readonly withFiles = new Map<string, ZMessage>();
  /**
   * Lets only one question for missed deliveries run at a time.
   */
  private isCatchingUp = false;
  /** Opens the files of this user's messages. */
  private key = '';
  /**
   * The server's clock minus ours, in milliseconds, measured at every welcome.
   */
  private clockAhead = 0;
  private newestTime = 0;

  constructor(
    readonly userId: string,
    readonly address: string,
    private readonly emit: (eventName: string, payload: unknown) => void,
  ) {
    this.outbox = new Outbox(userId);
    this.connection = new Connection(address, {
      // Called anew at each connect, so a line that mends itself signs in with the latest
      // signature.
      greeting: () => ({ user: userId, signature: this.signature }),
      welcomed: (answer) => this.welcomed(answer),
      heard: (event) => this.heard(event),
      refused: ({ code, message }) =>
        emit(TIMEventEmitterDefine.eventErrorMessage, {
          functionName: 'login',
          time: getFormatDateStr(Date.now()),
          err: String(code),
          message: [message],
        }),
    });
    // The outbox has to be read before its messages can go on. Their answers are not waited for,
    // and those that failed stay until the user sends them again.
    this.resumed = this.outbox.ready.then(() => {
      for (const message of this.outbox.all()) {
        this.newestTime = Math.max(this.newestTime, message.time);
        if (!message.hasFailed) void this.deliver(message, true);
      }
    });
  }

  async signIn(signature: string, patience: number): Promise<void> {
    // With the same signature and a line that was not closed, the question below is enough.
    if (signature !== this.signature || this.connection.closedBy) {
      this.signature = signature;
      this.connection.open();
    }
    // The caller's patience counts only from here on; reading the outbox does not use it up.
    await this.resumed;
    await this.connection.signedIn(patience);
  }

  async getConversation(kind: number, peerId: string): Promise<ZConversation> {
    const peer = { kind, peer: peerId };
    return { receiverId: peerId, type: kind, unReadNum: this.unread.get(nameOf(peer)) ?? 0 };
  }

  getConversationList = async () =>
    (await this.getConversationListAndLastMessage()).map((row) => row.conversation);

  getMessage = async () =>
    (await this.getConversationListAndLastMessage()).flatMap((row) => row.lastMessage ?? []);

  async getConversationListAndLastMessage(): Promise<ConversationAndLastMessage[]> {
    const rows = new Map<string, ConversationAndLastMessage>();
    for (const { last, unread, ...peer } of await this.connection.ask('conversations', {})) {
      // Set first, because getConversation reads the count from this map.
      this.unread.set(nameOf(peer), unread);
      const conversation = await this.getConversation(peer.kind, peer.peer);
      rows.set(nameOf(peer), { conversation, lastMessage: last && this.record(last) });
    }
    for (const message of this.outbox.all()) {
      if (message.isUnlisted) continue;
      const lastMessage = this.unsentRecord(message);
      const known = rows.get(nameOf(message));
      // The newer message gets the row: with a last message at 1000, an unsent one at 999.5 is
      // passed over and one at 1001.5 takes its place. Among several unsent ones the newest wins
      // in the same way.
      if ((known?.lastMessage?.timestamp ?? 0) > message.time) continue;
      rows.set(nameOf(message), { conversation: lastMessage.conversation, lastMessage });
    }
    return [...rows.values()];
  }

  async deleteConversation(conversation: ZConversation): Promise<boolean> {
    const peer = peerOf(conversation);
    // The server comes first: when it cannot be asked, nothing has changed here either.
    const wasListed = await this.connection.ask('unlist', peer, Endpoints.requestTimeout);
    const unsent = this.outbox.in(peer);
    // They stay in the history and are only left out of the list. Saving them keeps it so after a
    // restart.
    for (const message of unsent) {
      message.isUnlisted = true;
      this.outbox.save(message);
    }
    return wasListed || unsent.length > 0;
  }

  setMuteConversationList = (muted: string[]) => this.connection.ask('account', { muted });

  async getLocalMessage(
    peerId: string,
    kind: number,
    count: number,
    before: string | null,
  ): Promise<ZMessage[]> {
    const peer = { kind, peer: peerId };
    // The server does not know the id of an unsent message, so its time marks the place instead.
    const page = await this.connection.ask('page', {
      ...peer,
      count,
      before: before === null ? undefined : (this.outbox.get(before)?.time ?? before),
    });
    // The server's page has no unsent messages, so those that belong before its starting point are
    // mixed in. With a count of 20, 20 from the server and 2 from here make 22; the newest 20 are
    // given, and the others come with the page that starts before the last of these.
    const unsent = this.outbox
      .in(peer)
      .filter(({ time }) => page.before === undefined || time < page.before)
      .map((message) => this.unsentRecord(message));
    return [...page.messages.map((message) => this.record(message)), ...unsent]
      .sort((one, other) => other.timestamp - one.timestamp)
      .slice(0, count);
  }

  async deleteLocalMessage(conversation: ZConversation): Promise<boolean> {
    await this.connection.ask('clear', peerOf(conversation), Endpoints.requestTimeout);
    // Only once the server has cleared its side. An attempt that is still waiting notices through
    // isDue that its message has gone.
    for (const { id } of this.outbox.in(peerOf(conversation))) this.outbox.remove(id);
    return true;
  }

  async deleteMessage(id: string): Promise<boolean> {
    // The server is asked only about messages that are not in the outbox.
    return (
      this.outbox.remove(id) || this.connection.ask('remove', { id }, Endpoints.requestTimeout)
    );
  }

  /** Messages that come while this is on its way stay unread. */
  async setReadMessage(conversation: ZConversation): Promise<boolean> {
    const peer = peerOf(conversation);
    // Before the question, not after it: a message that comes meanwhile sets a new count, which
    // has to survive.
    this.unread.delete(nameOf(peer));
    await this.connection.ask('read', { ...peer, seq: this.seq ?? 0 });
    return true;
  }

  getUnreadMessageNum = (conversation: ZConversation) =>
    this.connection.ask('unread', peerOf(conversation));

  async sendMessages(peer: string, elements: TIMElem[], kind: number): Promise<IMSendResult> {
    // An element may become several parts or none; elements and files are both taken from these
    // parts, so their positions agree.
    const parts = elements.flatMap(outgoing);
    // The time below must be taken after this wait, when newestTime already counts the unsent
    // messages from before. Otherwise the new message could sort ahead of them.
    await this.resumed;
    return this.deliver({
      id: machine.newId(),
      kind,
      peer,
      time: this.nextTime(),
      hasFailed: false,
      elements: parts.map(({ element }) => element),
      files: parts.map(({ file }) => file),
    });
  }

  async resendMessageById(id: string): Promise<IMSendResult> {
    const message = this.outbox.get(id);
    return message
      ? this.deliver(message)
      : { success: false, code: TIMError.invalid, desc: '消息不存在' };
  }

  async downloadSound(messageId: string): Promise<SoundDownloadResult> {
    const type = TIMMessageType.sound;
    try {
      const { path, uuid } = this.elementWithFile<ElemSound>(messageId, type);
      // A sound that has a path is used as it is, without a check or an entry in the list.
      const address = path || fileAddress(uuid, this.key);
      if (!path) {
        await checkFile(address);
        const sounds = [uuid, ...(await this.sounds())].slice(0, soundsKept);
        await machine.store.setItem(this.soundsKey, JSON.stringify([...new Set(sounds)]));
      }
      return { type, success: true, path: address, code: 0, message: '' };
    } catch (error) {
      // Unlike loadImageBase64Data, this answers with the failure instead of rejecting.
      return { type, success: false, path: '', ...failureOf(error) };
    }
  }

  /** Knows the paths of sounds: those that were played before count as being on the phone. */
  isFileExsits = async (path: string) => (await this.sounds()).includes(path);

  async loadImageBase64Data(messageId: string, size: number): Promise<ZElemImageViewObject> {
    const { imageList } = this.elementWithFile<ElemImage>(messageId, TIMMessageType.image);
    const image = imageList.find(({ type }) => type === size);
    if (!image) throw noFile;
    if (image.filePath) return image;
    const filePath = fileAddress(image.uuid, this.key, size);
    await checkFile(filePath);
    // A copy: the remembered record stays without a path, so the next call makes the address with
    // the key of that time.
    return { ...image, filePath };
  }

  getSelfProfile = async () => (await this.connection.ask('account', {})).profile;

  modifyProfile = (changes: Partial<ZUserProfile>) =>
    this.connection.ask('account', { profile: changes });

  getOfflinePushSettings = async () => (await this.connection.ask('account', {})).push;

  configOfflinePushSettings = (push: OfflinePushSettings) =>
    this.connection.ask('account', { push });

  getFriendList = () => this.connection.ask('friends', {});

  getUsersProfile = (ids: string[]) => this.connection.ask('profiles', { ids });

  addFriend = (id: string, wording: string) => this.connection.ask('addFriend', { id, wording });

  modifyMemberNameCard = (group: string, member: string, nameCard: string) =>
    this.connection.ask('nameCard', { group, member, nameCard });

  /**
   * The first welcome takes over the server's number. Later, with ours at 40, a 43 asks for what
   * was missed, a 40 changes nothing, and a 3 replaces ours.
   */
  private welcomed({ seq, time, key }: Calls['login']['gives']): void {
    this.key = key;
    // With the server at 5000 and the phone at 4200 this gives 800, which nextTime adds to the
    // phone's clock.
    this.clockAhead = time - Date.now();
    if (this.seq !== undefined) this.emit(TIMEventEmitterDefine.eventReconnected, {});
    // A smaller number than ours is that of a server which has started anew.
    if (this.seq === undefined || seq < this.seq) this.seq = seq;
    else if (seq > this.seq) void this.catchUp();
  }

  private heard(event: ServerEvent): void {
    if ('seq' in event) this.receive(event);
    else if ('friendship' in event) {
      this.emit(TIMEventEmitterDefine.eventZFriendshipProxyListener, event.friendship);
    }
  }

  /** Passes each message on once and in order, whatever the line does to them. */
  private receive({ seq, message }: Delivery): void {
    const wasUnsent = this.outbox.remove(message.id);
    // Before the first welcome there is no number to compare with, so the delivery counts as the
    // next one.
    const newest = this.seq ?? seq - 1;
    // With 40 as the newest, 41 is next in order and moves the number on. A 43 shows a gap: the
    // number stays, and 41 to 43 are asked for. A 40 or less has been seen. A message that was
    // still in the outbox is announced in all three cases, because the app has it as unsent.
    if (seq === newest + 1) this.seq = seq;
    else if (seq > newest) void this.catchUp();
    if (seq === newest + 1 || wasUnsent) this.announce(this.record(message));
  }

  private async catchUp(): Promise<void> {
    if (this.isCatchingUp) return;
    this.isCatchingUp = true;
    try {
      // Without a limit the question outlasts breaks of the line. Each delivery then moves the
      // number on through receive, so their order matters.
      const missed = await this.connection.ask('missed', { after: this.seq ?? 0 });
      for (const delivery of missed) this.receive(delivery);
    } catch {
      // The session has ended.
    } finally {
      this.isCatchingUp = false;
    }
  }

  /**
   * The patient wait for the line, however long that is down: a picture takes its time anyway, and
   * what waits from before has been waiting already.
   */
  private deliver(message: Unsent, isPatient = hasPicture(message)): Promise<IMSendResult> {
    const running = this.sending.get(message.id);
    if (running) return running;
    // The entry goes when the attempt ends, whatever its outcome, so that the message can be sent
    // again later.
    const result = this.attempt(message, isPatient).finally(() => this.sending.delete(message.id));
    this.sending.set(message.id, result);
    return result;
  }

  /**
   * Keeps the message, uploads its files, asks the server to send it and passes the delivery to
   * receive. A failure is given as a result with success false, and the message stays in the
   * outbox.
   */
  private async attempt(message: Unsent, isPatient: boolean): Promise<IMSendResult> {
    const limit = isPatient ? undefined : Endpoints.requestTimeout;
    const { id, kind, peer, elements } = message;
    /** Its writer may delete it while it waits. */
    const isDue = () => this.outbox.get(id) !== undefined;
    // Before anything is waited for, so that the message outlives an app that is closed meanwhile.
    this.keep(message, false);
    try {
      await this.uploadFiles(message, limit);
      if (!isDue()) return sent;
      // These are the same element objects that uploadFiles has just filled in, so they carry the
      // uploaded files.
      const call = { id, kind, peer, elements };
      // The answer is a delivery like those the server sends by itself. If that one came first,
      // the outbox no longer has the message and the number is known, so nothing is announced
      // twice.
      this.receive(await this.connection.ask('send', call, limit, isDue));
      return sent;
    } catch (error) {
      // It may have arrived all the same.
      if (!isDue()) return sent;
      // After the next sign-in it goes on by itself.
      if (!isPatient || !this.connection.closedBy) this.keep(message, true);
      const { code, message: desc } = failureOf(error);
      return { success: false, code, desc };
    }
  }

  private keep(message: Unsent, hasFailed: boolean): void {
    message.hasFailed = hasFailed;
    // This must be save and not update, which passes over a message that is not in the outbox yet.
    this.outbox.save(message);
    this.announce(this.unsentRecord(message));
  }

  private async uploadFiles(message: Unsent, limit?: number): Promise<void> {
    for (const [at, element] of message.elements.entries()) {
      const path = message.files[at];
      // Nothing to do for elements without a file or with one already uploaded. Read back from the
      // store, undefined has become null, which this covers too.
      if (!path) continue;
      // Kept before the upload starts, so that a reloaded page can still go on with it.
      message.files[at] = await lasting(path);
      this.outbox.update(message);
      Object.assign(element, await this.upload(path, limit));
      // Another attempt then skips this file and goes on with the next.
      message.files[at] = undefined;
      this.outbox.update(message);
    }
  }

  /** Each try waits for the line first, so only what breaks while the line stands uses one up. */
  private async upload(path: string, limit?: number): Promise<UploadedFile> {
    await this.connection.ask('ping', {}, limit);
    for (let tries = 0; ; tries++) {
      // Held on to, because a new sign-in may change the session's key during the upload.
      const { key } = this;
      try {
        return await uploadFile(path, key);
      } catch (error) {
        // Rejects when the session has ended, which also ends the tries.
        await this.connection.ask('ping', {}, limit);
        const pause = uploadPauses[tries];
        // Another signature has brought another key.
        const isOldKey = key !== this.key;
        // With the key unchanged, a refusal is final at once, and other errors are after the
        // pauses of 500, 2000 and 5000 have been used: the fourth failure finds none left. With a
        // new key the upload goes on in either case.
        if (!isOldKey && (pause === undefined || isRefusal(error))) throw error;
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
  }

  private announce(message: ZMessage): void {
    this.emit(TIMEventEmitterDefine.eventNewMessage, message);
  }

  private record(message: WireMessage): ZMessage {
    this.newestTime = Math.max(this.newestTime, message.time);
    this.unread.set(nameOf(message), message.unread);
    return this.remember(toRecord(message, this.userId, MessageStatus.SendSucc));
  }

  private unsentRecord(message: Unsent): ZMessage {
    const status = message.hasFailed ? MessageStatus.SendFail : MessageStatus.Sending;
    // The user's own message does not change the count, so the last known one is repeated.
    const unread = this.unread.get(nameOf(message)) ?? 0;
    // Adds what only the server's messages carry, so that toRecord can serve both.
    const full = { ...message, from: this.userId, unread };
    return this.remember(toRecord(full, this.userId, status, message.files));
  }

  private remember(message: ZMessage): ZMessage {
    const hasFile = message.elems.some(
      ({ type }) => type === TIMMessageType.image || type === TIMMessageType.sound,
    );
    // A later record with the same id replaces the earlier one.
    if (hasFile) this.withFiles.set(message.msgId, message);
    return message;
  }

  private elementWithFile<E extends TIMElem>(messageId: string, type: number): E {
    // Finds only messages that this session has already given to the app, and of those the first
    // element of the type.
    const element = this.withFiles.get(messageId)?.elems.find((other) => other.type === type);
    if (!element) throw noFile;
    return element as E;
  }

  private get soundsKey() {
    return `${this.userId}.im.sounds`;
  }

  private sounds = async () => readList<string>(await machine.store.getItem(this.soundsKey));

  /** After all that was seen, and between two ticks, where no message of the server can be. */
  private nextTime(): number {
    // With the phone at 10000, 800 behind the server, and the newest message at 10500, this gives
    // 10800 and the message gets 10799.5. If the newest is at 10900, it is moved on to 10901 and
    // the message gets 10900.5, still after all others.
    this.newestTime = Math.max(Date.now() + this.clockAhead, this.newestTime + 1);
    return this.newestTime - 0.5;
  }
}
