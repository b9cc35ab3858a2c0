import type { BaseMessage } from './pushMessages';
import { waits } from './waits';

/**
 * Every event by the text it is emitted under, with what its listeners are given. An event of one
 * area is added from the file that names it:
 *
 *     declare module '@/core/events' {
 *       interface EventPayloads {
 *         ChooseFriendInfo: [friend: ChosenFriend];
 *       }
 *     }
 */
export interface EventPayloads {
  sendUnreadMessages: [count: number];
  CardSellDetailSet: [empty?: Record<string, never>];
  ClubCardList: Signal;
  UserAddCertificateInfoSuccess: [];
  UserUpdateCertificateInfoSuccess: [];
  AddClaimHomeInfoSuccess: [];
  ApplyOtherPay: [];
  showGuardian: [isShown: boolean];
  carBrandText: [plate: string];
  /** What the seller has decided on an order's refund, if anything: 1 refused, 2 agreed. */
  Seller_Order_Refresh: [decision: { orderId?: string; stateType?: 1 | 2 }];
  AllOrder_orderRefresh: Signal;
  BalanceAccount: Signal;
  CardShare: Signal;
  meetDataRefresh: [hasChanged: boolean];
  readOneMessage: [isRead: true];
  Pay_Success: Signal;
  /** The `ScanCodeType` of the claims that have changed. */
  claimListRefresh: [kind: number];
  paymentRelease: Signal;
  guardianPageRefresh: [];
  emergencyListRefresh: [];
  /** Empty when guarding has stopped. */
  homeGuardianStateRefresh: [plate: string];
  need_Update_App: [update: Update];
  requestMoveCar: [message: MoveCarMessage];
  MineStoreManager_Refresh: [empty?: Record<string, never>];
  AddSellerShopNameSuccess: [shopName: string];
  REFRESH_CardInfo: [empty?: Record<string, never>];
  ServerAnswersAgain: [];

  EventCommonError: [text: string];
  EventCommonSuccess: [text: string];
  SHOWLOADING: [isShown: boolean, text?: string, minimum?: number];

  GetDetailAddressSuccess: [];
  messageRefreshFriendList: [nothing?: null];
  EventMineTab: [outcome?: string];
  eventRemoveFriend: [userId: string];
  SessionEnded: [];
}

export type EventName = keyof EventPayloads;

/** Says only that something has happened. */
type Signal = [empty?: ''];

export interface Update {
  updateText: string;
  /** Where it can be fetched. */
  url: string;
  /** "Login": the login screen asked. */
  form?: string;
}

export interface MoveCarMessage extends Partial<BaseMessage> {
  data?: { type?: number; user_id?: string };
  /** Only a message opened from the inbox has one. */
  content?: string;
}

type Listener = (...payload: unknown[]) => void;

const listeners = new Map<string, Set<Listener>>();

/** The app-wide event bus: synchronous, and a listener that fails stops no other. */
export const AppEvents = {
  emit<Name extends EventName>(name: Name, ...payload: EventPayloads[Name]): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        listener(...payload);
      } catch (error) {
        console.error(`${name}:`, error);
      }
    }
  },

  addListener<Name extends EventName>(
    name: Name,
    listener: (...payload: EventPayloads[Name]) => void,
  ) {
    const own: Listener = (...payload) => listener(...(payload as EventPayloads[Name]));
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(own));
    return { remove: () => void all.delete(own) };
  },
};

/** An event with its payload, among the options of something that emits it later. */
export type Announcement = {
  [Name in EventName]: { event?: Name } & ([] extends EventPayloads[Name]
    ? { payload?: EventPayloads[Name][number] }
    : { payload: EventPayloads[Name][0] });
}[EventName];

export function announce({ event, payload }: Announcement): void {
  if (event) AppEvents.emit(event, ...([payload] as EventPayloads[EventName]));
}

/** Events that more than one area of the app uses. */
export const EventNames = {
  sendUnreadMessages: 'sendUnreadMessages',
  CardSellDetailSet: 'CardSellDetailSet',
  ClubCardList: 'ClubCardList',
  UserAddCertificateInfoSuccess: 'UserAddCertificateInfoSuccess',
  UserUpdateCertificateInfoSuccess: 'UserUpdateCertificateInfoSuccess',
  AddClaimHomeInfoSuccess: 'AddClaimHomeInfoSuccess',
  ApplyOtherPay: 'ApplyOtherPay',
  showGuardian: 'showGuardian',
  carBrandText: 'carBrandText',
  orderRefresh: 'Seller_Order_Refresh',
  buyerOrderRefresh: 'AllOrder_orderRefresh',
  balanceAccount: 'BalanceAccount',
  cardShare: 'CardShare',
  meetDataRefresh: 'meetDataRefresh',
  readOneMessage: 'readOneMessage',
  paySuccess: 'Pay_Success',
  claimListRefresh: 'claimListRefresh',
  paymentRelease: 'paymentRelease',
  guardianPageRefresh: 'guardianPageRefresh',
  emergencyListRefresh: 'emergencyListRefresh',
  homeGuardianStateRefresh: 'homeGuardianStateRefresh',
  need_Update_App: 'need_Update_App',
  requestMoveCar: 'requestMoveCar',
  /** After a submission without success, or a line that was gone: whatever is shown may have changed. */
  serverAnswersAgain: 'ServerAnswersAgain',
} as const satisfies Record<string, EventName>;

/** What the user's store shares with the card bag and the own page. */
export const StoreEvents = {
  /** The store's goods or its information have changed. */
  MineStoreManager_Refresh: 'MineStoreManager_Refresh',
  /** The store has been set up. */
  AddSellerShopNameSuccess: 'AddSellerShopNameSuccess',
  REFRESH_CardInfo: 'REFRESH_CardInfo',
} as const satisfies Record<string, EventName>;

/** The layers over every screen listen to these. */
export const FeedbackEvents = {
  eventCommonError: 'EventCommonError',
  eventCommonSuccess: 'EventCommonSuccess',
  SHOWLOADING: 'SHOWLOADING',
  showPickerSheet: 'ShowPickerSheet',
} as const satisfies Record<string, EventName>;

/** Events of single services, kept here so that hearing one imports no service. */
export const ServiceEvents = {
  getDetailAddressSuccess: 'GetDetailAddressSuccess',
  messageRefreshFriendList: 'messageRefreshFriendList',
  asyncWeChatInfoFromRegister: 'asyncWeChatInfoFromRegister',
  eventMineTab: 'EventMineTab',
  chooseFriendInfo: 'ChooseFriendInfo',
  eventRemoveFriend: 'eventRemoveFriend',
  sessionEnded: 'SessionEnded',
} as const satisfies Record<string, EventName>;

/** A short message near the bottom of the screen. An empty text shows nothing and hides nothing. */
export function toast(text: string | undefined): void {
  if (text) AppEvents.emit(FeedbackEvents.eventCommonError, text);
}

/** The same a little lower, so that both can be read at once: confirmations and outcomes. */
export function toastLow(text: string | undefined): void {
  if (text) AppEvents.emit(FeedbackEvents.eventCommonSuccess, text);
}

/** Those who show and clear the overlay by hand share one wait. */
const byHand = {};

function beginWait(owner: object, text = '数据请求中...', minimum = 300): void {
  waits.begin(owner);
  AppEvents.emit(FeedbackEvents.SHOWLOADING, true, text, minimum);
}

export function showLoading(text?: string, minimum?: number): void {
  beginWait(byHand, text, minimum);
}

export function clearLoading(): void {
  waits.end(byHand);
  AppEvents.emit(FeedbackEvents.SHOWLOADING, false);
}

/**
 * Covers the screen until the action, and every other that runs beside it, has ended in any way,
 * or until the screen closes.
 */
export async function withLoading<T>(action: () => Promise<T>, text?: string): Promise<T> {
  const owner = {};
  beginWait(owner, text);
  try {
    return await action();
  } finally {
    if (waits.end(owner)) clearLoading();
  }
}
