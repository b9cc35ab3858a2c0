import {
  TIMConversationType,
  TIMEventEmitterDefine,
  TIMImageType,
  TIMMessageType,
} from '@/platform/imModule/kinds';
import type { ZConversation, ZMessage } from './imRecords';

/** The vocabulary of chats, friends and groups. */
export const TIMDefines = {
  TIMEventEmitterDefine,
  TIMMessageType,
  TIMConversationType,
  TIMImageType,

  /** Events that the chat engine and the chat settings raise on the app's own bus. */
  RNEventEmitterDefine: {
    eventNewMessage: 'RN.newMessage',
    eventZFriendshipProxyListener: 'RN.ZFriendshipProxyListener',
    eventMessageClear: 'RN.messageClear',
  },

  /** Kinds of custom chat messages. */
  CUSTOM: {
    BusinessCard: 1,
    commodity: 2,
    orderInfo: 3,
    sayHello: 4,
    vipCard: 5,
    sayAgree: 6,
    commonGoods: 7,
  },

  /** What a tap on a chat message asks for. */
  ActionType: { IMAGE: 'image', SOUND: 'sound', CUSTOM: 'custom', LOCATION: 'location' },

  /** Where a friendship came from. */
  FRIEND_ORIGIN: {
    friend: 0,
    meet: 1,
    market: 2,
    order: 3,
    licensePlate: 4,
    barCode: 5,
    payment: 6,
    family: 9,
  },
  /** State of a friend application. */
  FriendFuture: { apply: 0, alreadyAdd: 1, refuse: 2 },
  /** Who may add a user as a friend. */
  FriendAllowTypeServer: {
    TIM_FRIEND_NEED_CONFIRM: 0,
    TIM_FRIEND_ALLOW_ANY: 1,
    TIM_FRIEND_DENY_ANY: 2,
  },

  GroupType: {
    PRIVATE: 'Private',
    PUBLIC: 'Public',
    CHATROOM: 'ChatRoom',
    AVCHATROOM: 'AVChatRoom',
    BCHATROOM: 'BChatRoom',
  },
  GroupRole: { GroupOwner: 'Owner', GroupAdmin: 'Admin', GroupMember: 'Member' },
  /** Who may join a group. */
  AddGroupOption: {
    DisableApply: 'DisableApply',
    NeedPermission: 'NeedPermission',
    FreeAccess: 'FreeAccess',
  },
  /** What became of a wish to join. */
  AddGroupMemberResult: {
    FAILURE: 0,
    SUCCESS: 1,
    IS_MEMBER: 2,
    WAIT: 3,
    WAIT_ADMIN_CONFIRM: 4,
  },
  /** State of a group application. */
  PendencyType: {
    DisabledPendency: 0,
    ValidPendency: 1,
    SuccessPendency: 2,
    FailPendency: 3,
  },
  /** The group invited the user, or the user applied. */
  JoinGroupType: { Passive: 0, Active: 1 },
  /** Appoints a group administrator or ends the appointment. */
  AdministratorType: { setting: 0, cancler: 1 },

  /** What a search hit or the chat settings are about. */
  SearchResponseType: { User: 0, Group: 1 },
} as const;

declare module '@/core/events' {
  interface EventPayloads {
    'RN.newMessage': [message: ZMessage];
    /** As the chat module told it: listeners load anew. */
    'RN.ZFriendshipProxyListener': [change: unknown];
    'RN.messageClear': [isCleared: boolean, conversation: ZConversation];
  }
}
