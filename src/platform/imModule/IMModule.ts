import type {
  ConversationAndLastMessage,
  IMCallResult,
  IMSendResult,
  OfflinePushSettings,
  SoundDownloadResult,
  TIMElem,
  ZConversation,
  ZElemImageViewObject,
  ZFriendResult,
  ZMessage,
  ZUserProfile,
} from './records';

/**
 * The chat module: it holds the connection, the conversations and their history. A message that
 * the user sends is announced like any other, and again under the same id when its state changes.
 * Calls that fail reject with `{ code, message }`; the codes are those of `TIMError`.
 */
export interface IMModule {
  /** The application's id, and the ids under which the phone's push channels know it. */
  init(appId: number, ...businessIds: number[]): Promise<unknown>;
  login(userId: string, signature: string): Promise<IMCallResult>;
  logout(nothing?: null): Promise<unknown>;

  getConversation(kind: number, peerId: string): Promise<ZConversation>;
  getConversationList(nothing?: null): Promise<ZConversation[]>;
  getConversationListAndLastMessage(nothing?: null): Promise<ConversationAndLastMessage[]>;
  deleteConversation(conversation: ZConversation): Promise<boolean>;
  setMuteConversationList(peerIds: string[]): Promise<unknown>;

  /** The newest messages, or those before the message with the given id; newest first. */
  getLocalMessage(
    peerId: string,
    kind: number,
    count: number,
    before: string | null,
  ): Promise<ZMessage[]>;
  deleteLocalMessage(conversation: ZConversation): Promise<unknown>;
  deleteMessage(messageId: string): Promise<boolean>;
  setReadMessage(conversation: ZConversation): Promise<unknown>;
  getUnreadMessageNum(conversation: ZConversation): Promise<number>;

  sendMessages(peerId: string, elements: TIMElem[], kind: number): Promise<IMSendResult>;
  resendMessageById(messageId: string): Promise<IMSendResult>;

  downloadSound(messageId: string): Promise<SoundDownloadResult>;
  isFileExsits(path: string): Promise<boolean>;
  loadImageBase64Data(messageId: string, size: number): Promise<ZElemImageViewObject>;
  saveImage(image: ZElemImageViewObject & { base64Data: string }): Promise<boolean>;

  getSelfProfile(nothing?: null): Promise<ZUserProfile>;
  modifyProfile(profile: Partial<ZUserProfile>): Promise<unknown>;
  getOfflinePushSettings(): Promise<OfflinePushSettings>;
  configOfflinePushSettings(settings: OfflinePushSettings): Promise<unknown>;

  /** Gives the flags that were in force before. */
  setForegroundNotificationCompat(flags: number): Promise<number>;
  canclerNotification(): Promise<unknown>;
  configOnAppRegistAPNSWithDeviceToken(deviceToken: string): Promise<unknown>;

  /** The last message of each conversation. */
  getMessage(): Promise<ZMessage[]>;

  /** The chat service's own books of people. The app asks the backend for these. */
  addFriend(userId: string, wording: string): Promise<ZFriendResult>;
  getFriendList(nothing?: null): Promise<ZUserProfile[]>;
  getUsersProfile(userIds: string[]): Promise<ZUserProfile[]>;
  modifyMemberNameCard(imGroupId: string, userId: string, nameCard: string): Promise<unknown>;
}

export interface IMEvents {
  // biome-ignore lint/suspicious/noExplicitAny: each event has a payload of its own
  addListener(eventName: string, handler: (payload: any) => void): { remove(): void };
}
