type Listener = (...payload: unknown[]) => void;

const listeners = new Map<string, Set<Listener>>();

/** The app-wide event bus: synchronous, and a listener that fails stops no other. */
export const AppEvents = {
  emit(name: string, ...payload: unknown[]): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        listener(...payload);
      } catch (error) {
        console.error(`${name}:`, error);
      }
    }
  },

  addListener<P extends unknown[]>(name: string, listener: (...payload: P) => void) {
    const own: Listener = (...payload) => listener(...(payload as P));
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(own));
    return { remove: () => void all.delete(own) };
  },
};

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
} as const;

/** The layers over every screen listen to these. */
export const FeedbackEvents = {
  eventCommonError: 'EventCommonError',
  eventCommonSuccess: 'EventCommonSuccess',
  SHOWLOADING: 'SHOWLOADING',
  showPickerSheet: 'ShowPickerSheet',
} as const;

/** Events of single services, kept here so that hearing one imports no service. */
export const ServiceEvents = {
  getDetailAddressSuccess: 'GetDetailAddressSuccess',
  messageRefreshFriendList: 'messageRefreshFriendList',
  asyncWeChatInfoFromRegister: 'asyncWeChatInfoFromRegister',
  eventMineTab: 'EventMineTab',
  chooseFriendInfo: 'ChooseFriendInfo',
  eventRemoveFriend: 'eventRemoveFriend',
} as const;

/** A short message near the bottom of the screen. An empty text shows nothing and hides nothing. */
export function toast(text: string | undefined): void {
  if (text) AppEvents.emit(FeedbackEvents.eventCommonError, text);
}

/** The same a little lower, so that both can be read at once: confirmations and outcomes. */
export function toastLow(text: string | undefined): void {
  if (text) AppEvents.emit(FeedbackEvents.eventCommonSuccess, text);
}

export function showLoading(text = '数据请求中...', minimum = 300): void {
  AppEvents.emit(FeedbackEvents.SHOWLOADING, true, text, minimum);
}

export function clearLoading(): void {
  AppEvents.emit(FeedbackEvents.SHOWLOADING, false);
}

let running = 0;

/** Covers the screen until the action, and every other that runs beside it, has ended in any way. */
export async function withLoading<T>(action: () => Promise<T>, text?: string): Promise<T> {
  running++;
  showLoading(text);
  try {
    return await action();
  } finally {
    running--;
    if (running === 0) clearLoading();
  }
}
