/*
 * Hands the app's calls over to the native chat module and settles what differs between iOS and
 * the other platform. A typical method passes its arguments to `host` and runs the promise through
 * `logged`, which writes a short note and returns the answer unchanged. The platform is asked
 * about at call time: it decides the push ids given at start, the extra argument of some calls,
 * the shape of outgoing elements and whether notifications are cancelled at all. The only values
 * kept here are `host` and `events`, taken once from `imModule`.
 */
import { LQUrl, SdkConfig } from '@/core/config';
import { machine } from '@/core/machine';
import { imModule } from '@/platform/imModule';
import type {
  OfflinePushSettings,
  TIMElem,
  ZConversation,
  ZElemImageViewObject,
  ZUserProfile,
} from './imRecords';
import { TIMDefines } from './TIMDefines';

const { TIMMessageType } = TIMDefines;
/**
 * Runs while this module is being loaded, so a test must replace `imModule` before anything
 * imports `TIMNative`.
 */
const { host, events } = imModule();

/**
 * A function and not a constant: `machine.os` is read at the moment of the call, not at import.
 */
const isIos = () => machine.os === 'ios';

/** On iOS a method without arguments still takes one. */
const nothing = (): [null?] => (isIos() ? [null] : []);

/** Notes how a call ended, and nothing of what people wrote. */
async function logged<T>(operation: string, answer: Promise<T>): Promise<T> {
  // A rejection leaves the function here, so a failed call writes no line and the caller gets the
  // original error.
  const result = await answer;
  // `Object(result)` makes an empty object of null or undefined; destructuring those directly
  // would throw after a call that succeeded.
  const { success, code } = Object(result) as { success?: boolean; code?: number };
  const brief = success === undefined ? 'done' : { success, code };
  // An object is cut down to its outcome: `{ success: true, code: 0, data }` logs the first two
  // fields, and a list of conversations, which has no `success`, logs "done". So does null, whose
  // `typeof` is "object" as well. Other values, such as a boolean, are logged as they are.
  console.log(`TIMHost.${operation}`, typeof result === 'object' ? brief : result);
  return result;
}

const withoutScheme = (path: string) => path.replace('file://', '');

/** The shape in which the iOS module takes an element. */
function reshapeForIos(element: TIMElem): void {
  // The cast only widens the type. It is still the caller's object, so the fields assigned below
  // show up there, too.
  const sent = element as TIMElem & Record<string, unknown>;
  if (sent.type === TIMMessageType.image) {
    // `format` repeats `imageFormat`, which stays in place beside it.
    Object.assign(sent, { path: withoutScheme(String(sent.path)), format: sent.imageFormat });
  } else if (sent.type === TIMMessageType.sound) {
    const path = withoutScheme(String(sent.path));
    Object.assign(sent, { path, businessId: 0, downloadFlag: '' });
  }
}

/** The app's one door to the chat module. Failures `{ code, message }` pass to the caller. */
export const TIMNative = {
  /** The handler gets each payload of a `TIMEventEmitterDefine` event. */
  addListener: <P>(eventName: string, handler: (payload: P) => void) =>
    events.addListener(eventName, handler),

  /** Another host than the default one stands for the test application. */
  gotoInit() {
    // This one comparison picks both the app id and the push ids, so the two belong to the same
    // environment.
    const isRelease = LQUrl.defHost === LQUrl.urlHost;
    const { TIMID, HWBussId, MeizuBussId, MiBussId } = SdkConfig;
    const appId = isRelease ? TIMID.mReleaseSDKAppId : TIMID.mDebugSDKAppId;
    if (isIos()) {
      // iOS chooses between two sets and passes both ids of the chosen one; the branch below
      // chooses one id from each channel instead.
      const ids = isRelease ? SdkConfig.IOSOuterBussId : SdkConfig.IOSInnerBussId;
      return logged('init', host.init(appId, ids.mDebugBussId, ids.mReleaseBussId));
    }
    const kind = isRelease ? 'mReleaseBussId' : 'mDebugBussId';
    // `host.init` receives these by position, so the order of the channels must not change.
    const ids = [HWBussId, MeizuBussId, MiBussId].map((channel) => channel[kind]);
    return logged('init', host.init(appId, ...ids));
  },
  Login: (userId: string, signature: string) => logged('login', host.login(userId, signature)),
  // The spread gives `host.logout(null)` on iOS and `host.logout()` elsewhere.
  logout: () => logged('logout', host.logout(...nothing())),

  getConversation: (kind: number, peerId: string) =>
    logged('getConversation', host.getConversation(kind, peerId)),
  getConversationList: () => logged('getConversationList', host.getConversationList(...nothing())),
  // Bypasses `logged`, so it leaves no line in the console; a rejection still reaches whoever
  // awaits it.
  getConversationListAndLastMessage: () => host.getConversationListAndLastMessage(...nothing()),
  deleteConversation: (conversation: ZConversation) =>
    logged('deleteConversation', host.deleteConversation(conversation)),
  setMuteConversationList: (peerIds: string[]) =>
    logged('setMuteConversationList', host.setMuteConversationList(peerIds)),

  /** A page of history, newest first; `before` is the id of the last message held. */
  getLocalMessage: (peerId: string, kind: number, count: number, before: string | null) =>
    logged('getLocalMessage', host.getLocalMessage(peerId, kind, count, before)),
  getMessages: () => logged('getMessage', host.getMessage()),
  deleteLocalMessage: (conversation: ZConversation) =>
    logged('deleteLocalMessage', host.deleteLocalMessage(conversation)),
  deleteMessage: (messageId: string) => logged('deleteMessage', host.deleteMessage(messageId)),
  setReadMessage: (conversation: ZConversation) =>
    logged('setReadMessage', host.setReadMessage(conversation)),
  getUnreadMessageNum: (conversation: ZConversation) =>
    logged('getUnreadMessageNum', host.getUnreadMessageNum(conversation)),

  sendMessages(peerId: string, elements: TIMElem[], kind: number) {
    if (isIos()) elements.forEach(reshapeForIos);
    return logged('sendMessages', host.sendMessages(peerId, elements, kind));
  },
  resendMessageById: (messageId: string) =>
    logged('resendMessageById', host.resendMessageById(messageId)),

  downLoadSoundMessage: (messageId: string) =>
    logged('downloadSound', host.downloadSound(messageId)),
  isFileExsits: (path: string) => logged('isFileExsits', host.isFileExsits(path)),
  /** One size (`TIMImageType`) of a picture message, fetched to the phone. */
  loadImageBase64Data: (messageId: string, size: number) =>
    logged('loadImageBase64Data', host.loadImageBase64Data(messageId, size)),
  /** Puts a picture into the phone's gallery. */
  saveImage: (image: ZElemImageViewObject) =>
    logged('saveImage', host.saveImage(Object.assign(image, { base64Data: '' }))),

  getSelfProfile: () => logged('getSelfProfile', host.getSelfProfile(...nothing())),
  modifyProfile: (profile: Partial<ZUserProfile>) =>
    logged('modifyProfile', host.modifyProfile(profile)),
  getUsersProfile: (userIds: string[]) => logged('getUsersProfile', host.getUsersProfile(userIds)),
  getFriendList: () => logged('getFriendList', host.getFriendList(...nothing())),
  addFriend: (userId: string, wording: string) =>
    logged('addFriend', host.addFriend(userId, wording)),
  modifyMemberNameCard: (imGroupId: string, userId: string, nameCard: string) =>
    logged('modifyMemberNameCard', host.modifyMemberNameCard(imGroupId, userId, nameCard)),

  configOnAppRegistAPNSWithDeviceToken: (deviceToken: string) =>
    logged(
      'configOnAppRegistAPNSWithDeviceToken',
      host.configOnAppRegistAPNSWithDeviceToken(deviceToken),
    ),
  getOfflinePushSettings: () => logged('getOfflinePushSettings', host.getOfflinePushSettings()),
  // Waits for the answer but drops it: the caller learns only that the call has ended, or gets its
  // rejection.
  configOfflinePushSettings: async (settings: OfflinePushSettings) => {
    await logged('configOfflinePushSettings', host.configOfflinePushSettings(settings));
  },

  /** Sets how loud notifications are while the app is in front; gives the flags from before. */
  setForegroundNotificationCompat: (flags: number) =>
    logged('setForegroundNotificationCompat', host.setForegroundNotificationCompat(flags)),
  canclerNotification: async () => {
    // On iOS nothing is called and the promise simply resolves, so callers need no platform check
    // of their own.
    if (!isIos()) await logged('canclerNotification', host.canclerNotification());
  },
};
