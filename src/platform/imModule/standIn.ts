/*
 * Offers the chat module's interface on top of a `Session` that talks to the server. One session
 * at most is current, and the calls that need a user look it up each time they run, so they follow
 * a login or logout at once. Events go the other way, from the session to the handlers registered
 * here by event name. `init` must come before `login`, and `login` before any call that needs a
 * session. Handlers belong to the module and not to a session, so they outlast a change of user.
 */
import { LQUrl } from '@/core/config';
import { notSignedIn } from './Connection';
import type { IMEvents, IMModule } from './IMModule';
import { TIMError } from './kinds';
import { Session } from './Session';

/** What the stand-in cannot do in plain TypeScript. */
interface PhoneParts {
  /** Puts the picture at an address into the gallery. */
  savePicture(address: string): Promise<boolean>;
  /** Calls back whenever the network returns or the phone wakes up. */
  onWake(callback: () => void): void;
}

const loginPatience = 5000;

type Handler = (payload: unknown) => void;
type ForUser = keyof IMModule & keyof Session;

/**
 * Takes the place of the phone's chat module and speaks to the sandbox. Notifications are the
 * phone's business: what the app sets about them is only kept.
 */
export function startStandIn({ savePicture, onWake }: PhoneParts): IMModule & IMEvents {
  const handlers = new Map<string, Set<Handler>>();
  let isInitialised = false;
  let notificationFlags = -1;
  let session: Session | undefined;

  // Registered once for the module's lifetime; it wakes whichever session is current and does
  // nothing while there is none.
  onWake(() => session?.connection.wake());

  function startSession(userId: string, address: string): Session {
    session?.connection.close();
    const started: Session = new Session(userId, address, (eventName, payload) => {
      // A replaced or ended session may still emit, and its events must not reach the next user's
      // screens. `started` has no value until the constructor returns, so `Session` must not emit
      // from within it.
      if (session !== started) return;
      // The copy keeps the round fixed when a handler adds or removes listeners while it runs.
      for (const handler of [...(handlers.get(eventName) ?? [])]) handler(payload);
    });
    return started;
  }

  // Being async, the wrapper turns a missing session into a rejected promise rather than a throw
  // at the call. The casts hide differences between the signatures in `Session` and `IMModule`, so
  // the two must be kept in step by hand.
  const forUser = <K extends ForUser>(method: K) =>
    (async (...given: unknown[]) => {
      if (!session) throw notSignedIn;
      return (session[method] as (...given: unknown[]) => unknown)(...given);
    }) as IMModule[K];

  return {
    addListener(eventName, handler) {
      // A set holds the same handler once per event: adding it twice still calls it once, and the
      // first `remove` ends it.
      const all = handlers.get(eventName) ?? new Set();
      handlers.set(eventName, all.add(handler));
      return { remove: () => void all.delete(handler) };
    },

    async init() {
      isInitialised = true;
    },

    async login(userId, signature) {
      if (!isInitialised) throw { code: TIMError.notInitialised, message: '尚未初始化' };
      const address = `${LQUrl.urlHost.replace(/^http/, 'ws')}/im`;
      // Another login by the same user at the same address keeps the session; a change of either
      // replaces it. A sign-in that fails rejects but leaves the session in place for the next
      // attempt.
      if (session?.userId !== userId || session.address !== address) {
        session = startSession(userId, address);
      }
      await session.signIn(signature, loginPatience);
      return { success: true, code: 0 };
    },

    async logout() {
      const ended = session;
      // Cleared before the connection is closed, so that new calls reject and late events are
      // dropped from here on. Without a session, logout simply succeeds.
      session = undefined;
      // The server need not answer: what was said before closing still goes out.
      ended?.connection.ask('logout', {}).catch(() => {});
      ended?.connection.close();
    },

    getConversation: forUser('getConversation'),
    getConversationList: forUser('getConversationList'),
    getConversationListAndLastMessage: forUser('getConversationListAndLastMessage'),
    deleteConversation: forUser('deleteConversation'),
    setMuteConversationList: forUser('setMuteConversationList'),
    getLocalMessage: forUser('getLocalMessage'),
    deleteLocalMessage: forUser('deleteLocalMessage'),
    deleteMessage: forUser('deleteMessage'),
    setReadMessage: forUser('setReadMessage'),
    getUnreadMessageNum: forUser('getUnreadMessageNum'),
    sendMessages: forUser('sendMessages'),
    resendMessageById: forUser('resendMessageById'),
    downloadSound: forUser('downloadSound'),
    isFileExsits: forUser('isFileExsits'),
    loadImageBase64Data: forUser('loadImageBase64Data'),
    getSelfProfile: forUser('getSelfProfile'),
    modifyProfile: forUser('modifyProfile'),
    getOfflinePushSettings: forUser('getOfflinePushSettings'),
    configOfflinePushSettings: forUser('configOfflinePushSettings'),
    getMessage: forUser('getMessage'),
    addFriend: forUser('addFriend'),
    getFriendList: forUser('getFriendList'),
    getUsersProfile: forUser('getUsersProfile'),
    modifyMemberNameCard: forUser('modifyMemberNameCard'),

    saveImage: ({ filePath }) => savePicture(filePath),

    async setForegroundNotificationCompat(flags) {
      // The caller gets the flags that held before, which is -1 on the first call.
      const before = notificationFlags;
      notificationFlags = flags;
      return before;
    },
    async canclerNotification() {},
    async configOnAppRegistAPNSWithDeviceToken() {},
  };
}
