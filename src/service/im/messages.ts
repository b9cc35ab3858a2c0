/*
 * Turns arriving messages into chat items and list updates, and outgoing items into elements for
 * the chat module. A message that arrives is made a record, goes to the registered chat handlers,
 * and then either updates the row of its conversation or starts the work that brings such a row
 * about. New sends and resends both end in `outcome`, which reports a failure to the user. The
 * state kept here is the chat in front and the set of handlers, while lists, friends and session
 * are inherited. A send that names no chat needs `initChat` first.
 */
import { AppEvents, toast } from '@/core/events';
import { readObject } from '@/core/json';
import { readRecord } from '@/core/records';
import { serverSender, TIMError } from '@/platform/imModule/kinds';
import { type ChatObject, MessageType, MessageViewEntity, type OutgoingItem } from './chatRecords';
import { Contacts } from './contacts';
import { isSameConversation } from './conversations';
import {
  type CustomMessage,
  readCustomMessage,
  SayHelloMessage,
  summaries,
} from './customMessages';
import {
  ElemCustom,
  ElemFace,
  ElemFile,
  ElemImage,
  ElemLocation,
  ElemSound,
  ElemText,
  type IMSendResult,
  MessageStatus,
  TIMConverter,
  type TIMElem,
  type ZConversation,
  type ZMessage,
} from './imRecords';
import { TIMDefines } from './TIMDefines';
import { TIMNative } from './TIMNative';

const { TIMConversationType, TIMMessageType, RNEventEmitterDefine } = TIMDefines;
const notFriends: number[] = [TIMError.notFriends, TIMError.blockedByPeer, TIMError.peerBlocked];

type ChatHandler = (items: MessageViewEntity[]) => void;

/** Receives, shows and sends messages. */
export class Messages extends Contacts {
  /** The chat in front. A screen that sends names its own chat and does not rely on this one. */
  chatObject: ChatObject | undefined;
  private readonly chatHandlers = new Set<ChatHandler>();

  /**
   * The handlers in `chatHandlers` are not touched here: each stays until the function returned at
   * its registration is called.
   */
  override forget(): void {
    super.forget();
    this.chatObject = undefined;
  }

  initChat(chatObject: ChatObject): void {
    this.chatObject = chatObject;
  }

  /** Hands every new item to a chat screen until the answer is called. */
  newMessageChatCallback(handler: ChatHandler): () => void {
    this.chatHandlers.add(handler);
    return () => void this.chatHandlers.delete(handler);
  }

  getConversation(kind: number, peerId: string): Promise<ZConversation> {
    return TIMNative.getConversation(kind, peerId);
  }

  /** Tells the lists of a new message. */
  private demitter(message: ZMessage): void {
    AppEvents.emit(RNEventEmitterDefine.eventNewMessage, message);
  }

  /**
   * An arrow function in a field, so it keeps its `this` when it is passed on as a bare listener.
   */
  protected eventNewMessage = (raw: ZMessage): void => {
    const message = TIMConverter.ProcessZMessage(raw);
    const { conversation } = message;
    if (conversation.type === TIMConversationType.SYSTEM) {
      // A system conversation is only marked as read and reaches neither chats nor lists. The
      // promise may be dropped because `setReadMessage` catches its own errors.
      void this.setReadMessage(conversation);
      return;
    }
    this.showInChats(message);
    // The first match wins, in the order meet, service, ordinary.
    const listed = [
      ...this.conversationListMeet,
      ...this.conversationListService,
      ...this.conversationList,
    ].find((row) => isSameConversation(row.conversation, conversation));
    if (listed) {
      // The row object itself is changed, so holders of it see the update. With a last message at
      // time 20, another one of time 10 leaves it in place, but the same id at time 19 replaces
      // it, since that is a change of state. Equal times go to the arriving message, and so does a
      // row without a last message.
      Object.assign(listed, { conversation, lastMessage: newerOf(message, listed.lastMessage) });
      this.demitter(message);
    } else if (conversation.type === TIMConversationType.C2C) {
      // Nobody awaits this handler, so a rejection has to be caught here.
      this.meetPeer(message).catch((error: unknown) => console.log('请求失败：', error));
    } else if (this._groupList.has(conversation.receiverId)) {
      // A known group without a row needs only the lists refreshed; a group not in `_groupList`
      // takes the branch below.
      this.refreshLists();
    } else if (conversation.type === TIMConversationType.GROUP) {
      this.refreshServiceFriendList(false, true);
    }
  };

  private showInChats(message: ZMessage): void {
    if (this.chatHandlers.size === 0) return;
    const items = this.getMessageViewEntity(message);
    // The loop runs over a copy, so a handler that registers or removes others meanwhile does not
    // change who gets these items.
    if (items.length > 0) for (const handler of [...this.chatHandlers]) handler(items);
  }

  /** A first message of somebody who is in no list. */
  private async meetPeer(message: ZMessage): Promise<void> {
    const { receiverId } = message.conversation;
    if (!this.isFriend(receiverId)) {
      // If the peer cannot be added, the lists hear nothing of the message, though an open chat
      // has already been given it.
      if (!(await this.addFriend(receiverId))) return;
      this.storeFriends();
    }
    this.demitter(message);
    await this.initConversationList();
    this.notify();
  }

  /** The items that a chat shows of a message, one for each element that can be shown. */
  getMessageViewEntity(message: ZMessage): MessageViewEntity[] {
    // `place` is the index among all elements, not among the shown ones. A group tip followed by a
    // text gives one item, with place 1, so message id and place together name an element.
    return message.elems.flatMap((element, place) => {
      const content = readElement(element, message.sender);
      if (!content) return [];
      return Object.assign(
        new MessageViewEntity(),
        {
          messageId: message.msgId,
          place,
          isSending: message.status === MessageStatus.Sending,
          sendSuccess: message.status !== MessageStatus.SendFail,
          isDeleted: message.status === MessageStatus.HasDeleted,
          session: message.conversation.receiverId,
          timestamp: message.timestamp,
          sender: message.sender,
          isMe: message.isSelf,
        },
        content,
      );
    });
  }

  /** Sends to the given chat, or to the one opened last. */
  async sendMessages(items: OutgoingItem[], to = this.chatObject): Promise<IMSendResult> {
    // The default is read when the call is made, so a later `initChat` does not redirect a send
    // that has begun.
    return this._sendNativeMessage(items.map(toElement), to);
  }

  async _sendNativeMessage(elements: TIMElem[], to = this.chatObject): Promise<IMSendResult> {
    // As the method is async, this reaches the caller as a rejected promise.
    if (!to) throw new Error('no chat is open');
    const { receiverId, type } = to.conversation;
    return this.outcome(TIMNative.sendMessages(receiverId, elements, type), to);
  }

  async resendMessageById(messageId: string, to = this.chatObject): Promise<IMSendResult> {
    // The message is found by its id alone. `to` only chooses the wording of a failure, so a
    // resend works without an open chat.
    return this.outcome(TIMNative.resendMessageById(messageId), to);
  }

  /** Who is signed out meanwhile hears of that, and not of each message. */
  private async outcome(sending: Promise<IMSendResult>, to: ChatObject | undefined) {
    // Taken before the wait and compared after it, so a failure that arrives in another session
    // raises no toast. A rejected send passes through to the caller without one.
    const { session } = this;
    const result = await sending;
    if (!result.success && session === this.session) reportFailure(result, to);
    // Set on each result that comes back, on a success as well.
    return { ...result, isTold: true };
  }

  /** A page of stored messages, newest first; nothing when it cannot be read. */
  async getLocalMessage(
    peerId: string,
    kind: number,
    count: number,
    before: string | null,
  ): Promise<ZMessage[] | undefined> {
    try {
      const page = await TIMNative.getLocalMessage(peerId, kind, count, before);
      // One message that cannot be converted makes the whole page undefined. An empty page stays
      // an empty array, so the two can be told apart.
      return page.map(TIMConverter.ProcessZMessage);
    } catch (error) {
      console.log('getLocalMessage:', error);
      return undefined;
    }
  }

  async setReadMessage(conversation: ZConversation): Promise<unknown> {
    try {
      const result = await TIMNative.setReadMessage(conversation);
      await this.rebuildAndNotify();
      return result;
    } catch (error) {
      // The error is returned as a value, so a caller that cares must look at what it gets. A
      // failed rebuild of the lists ends here too.
      return error;
    }
  }

  getUnreadMessageNum(conversation: ZConversation): Promise<unknown> {
    return TIMNative.getUnreadMessageNum(conversation).catch((error: unknown) => error);
  }

  /** Removes a conversation's messages from the phone; answers whether they are gone. */
  async deleteLocalMessage(conversation: ZConversation): Promise<boolean> {
    try {
      return Boolean(await TIMNative.deleteLocalMessage(conversation));
    } catch (error) {
      console.log('deleteLocalMessage:', error);
      return false;
    }
  }

  deleteMessage = (messageId: string) => TIMNative.deleteMessage(messageId);
  downLoadSoundMessage = (messageId: string) => TIMNative.downLoadSoundMessage(messageId);
  isFileExsits = (path: string) => TIMNative.isFileExsits(path);
  canclerNotification = () => TIMNative.canclerNotification();
}

/** An old message that is sent again, and fails again, is not the last one of its conversation. */
const newerOf = (message: ZMessage, last = message) =>
  last.msgId === message.msgId || last.timestamp <= message.timestamp ? message : last;

/** What a peer sends may hold anything: fields of a wrong type read as their defaults. */
function readElement(raw: TIMElem, sender: string): Partial<MessageViewEntity> | undefined {
  // Undefined means that the element has no item in a chat. Image and sound pass their converter
  // first, which adds what the platform left out before the fields are read.
  switch (raw.type) {
    case TIMMessageType.text:
      return { messageType: MessageType.messageText, text: readRecord(ElemText, raw).text };
    case TIMMessageType.image: {
      const image = readRecord(ElemImage, TIMConverter.ProcessElemImage(raw));
      return { messageType: MessageType.messageImage, image };
    }
    case TIMMessageType.sound: {
      const sound = readRecord(ElemSound, TIMConverter.ProcessElemSound(raw));
      return { messageType: MessageType.messageVoice, sound, duration: sound.duration };
    }
    case TIMMessageType.location:
      return { messageType: MessageType.messageLocation, location: readRecord(ElemLocation, raw) };
    case TIMMessageType.custom: {
      const fields = readObject(readRecord(ElemCustom, raw).data);
      // Without readable fields `card` is undefined, and the item is still made, as a custom
      // message without a card.
      const card = fields && readCustomMessage(fields);
      // A grey line reads as the system's word: a peer's text stands in the peer's bubble.
      if (card instanceof SayHelloMessage && !card.isGreeting() && sender !== serverSender) {
        // For example, `tips` of '你好' from an ordinary peer becomes a text item, while '你们已经是好友了'
        // stays a grey line.
        return { messageType: MessageType.messageText, text: card.tips };
      }
      return { messageType: MessageType.messageCustom, customConvert: card };
    }
    case TIMMessageType.file:
      return { messageType: MessageType.messageFlie, file: readRecord(ElemFile, raw) };
    case TIMMessageType.groupTips:
    case TIMMessageType.groupSystem:
    case TIMMessageType.profileTips:
      return undefined;
    default:
      console.log('getMessageViewEntity 未处理的类型 :', raw.type);
      return undefined;
  }
}

/**
 * Chosen by `objectType`, which the cards share; they take the default branch.
 */
function toElement(item: OutgoingItem): TIMElem {
  switch (item.objectType) {
    case TIMMessageType.text:
      return Object.assign(new ElemText(), { text: item.text });
    case TIMMessageType.image:
      return Object.assign(new ElemImage(), { path: item.uri.replace('file://', '') });
    case TIMMessageType.sound:
      return Object.assign(new ElemSound(), {
        path: item.filePath.replace('file://', ''),
        duration: item.duration,
      });
    case TIMMessageType.face:
      return Object.assign(new ElemFace(), { index: item.index, data: item.data });
    case TIMMessageType.file:
      return Object.assign(new ElemFile(), { fileName: item.fileName, filePath: item.path });
    case TIMMessageType.location: {
      const { latitude, longitude, desc } = item;
      return Object.assign(new ElemLocation(), { latitude, longitude, desc });
    }
    default:
      return cardElement(item);
  }
}

/**
 * All fields of the card go into `data`, `type` among them, by which the receiving side finds the
 * class again. `desc` is empty for kinds that `summaries` does not list.
 */
const cardElement = (card: CustomMessage) =>
  Object.assign(new ElemCustom(), {
    data: JSON.stringify(card),
    desc: summaries[card.type] ?? '',
  });

/**
 * A code outside `notFriends` gets the general text. One inside it is put down to the friendship
 * only in a one-to-one chat; in a group, or when no chat is known, the code and the reason are
 * shown.
 */
function reportFailure({ code, desc }: IMSendResult, to: ChatObject | undefined): void {
  if (!notFriends.includes(code)) toast(`发送失败，错误码:${code} 错误消息：${desc}`);
  else if (to?.conversation.type === TIMConversationType.C2C) {
    toast(`你们暂时不是好友 错误码:${code}`);
  } else toast(`发送信息失败 错误码:${code} 错误消息：${desc}`);
}
