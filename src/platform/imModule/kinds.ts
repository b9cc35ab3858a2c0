/** Numbers and names that the chat module and the app agree on. */

/** Events of the module. */
export const TIMEventEmitterDefine = {
  eventNewMessage: 'TIM.newMessage',
  eventErrorMessage: 'TIM.errorMessage',
  eventZFriendshipProxyListener: 'ZFriendshipProxyListener',
  /** The line stands again after a break. Of all but messages something may have been missed. */
  eventReconnected: 'TIM.reconnected',
} as const;

/** Kinds of message elements. */
export const TIMMessageType = {
  text: 0,
  image: 1,
  sound: 2,
  location: 3,
  file: 4,
  custom: 5,
  face: 6,
  groupTips: 7,
  groupSystem: 8,
  snsTips: 9,
  profileTips: 10,
  video: 11,
  ugc: 12,
  invalid: 13,
} as const;

/** Kinds of conversations. Those from 10000 on exist only in the app's lists. */
export const TIMConversationType = {
  invalid: 0,
  /** With one other person; the peer is a user id. */
  C2C: 1,
  /** With a group; the peer is the group's chat id. */
  GROUP: 2,
  SYSTEM: 3,
  ARTICLE: 10000,
  PROTECT: 10001,
  /** Temporary friends met by scanning. */
  MEET: 10002,
  /** Temporary friends from the market, an order or a payment. */
  SERVICE: 10003,
} as const;

/** Sizes in which a received picture can be had. */
export const TIMImageType = { Original: 1, Thumb: 2, Large: 4 } as const;

/** How long the longer side of the smaller sizes is at most, in pixels. */
export const longestSides: Record<number, number> = {
  [TIMImageType.Thumb]: 480,
  [TIMImageType.Large]: 1280,
};

export const MessageStatus = {
  Invalid: 0,
  Sending: 1,
  SendSucc: 2,
  SendFail: 3,
  HasDeleted: 4,
  LocalImported: 5,
  HasRevoked: 6,
} as const;

/** The sender of what the backend itself tells a chat. No user can sign in as it. */
export const serverSender = 'administrator';

export const TIMError = {
  timeout: 6012,
  notInitialised: 6013,
  notSignedIn: 6014,
  invalid: 6017,
  signedInElsewhere: 6208,
  /** The other side is no friend, has blocked the sender, or is blocked by the sender. */
  notFriends: 20009,
  blockedByPeer: 20010,
  peerBlocked: 20011,
  signatureInvalid: 70001,
  tooLong: 80002,
} as const;
