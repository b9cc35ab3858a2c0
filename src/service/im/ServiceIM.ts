/*
 * Runs the user's chat session on top of the native chat module: it subscribes to events, signs in
 * with the stored user id and signature, and recovers when that fails. `login` leads to `signIn`,
 * whose errors go to `signInFailed`; that gives up, fetches a new signature or plans another try
 * in 30 seconds. Slow steps remember `session` and compare it after waiting, so that work begun
 * for one user does not act for the next. The exported `ServiceIM` is the one instance holding
 * this state.
 */
import { AppEvents, EventNames, toast } from '@/core/events';
import { FriendStorage, UserStorage } from '@/core/featureStorage';
import { HttpClient } from '@/core/HttpClient';
import { machine } from '@/core/machine';
import { isOutcomeUnknown, ResultCode } from '@/core/records';
import { StorageTokens } from '@/core/storage';
import { untilKnown } from '@/core/untilKnown';
import { AppStateService } from '@/platform/AppStateService';
import { showAlert } from '@/platform/alert';
import { TIMError } from '@/platform/imModule/kinds';
import { readAgain } from '../readAgain';
import type { GetFriendListData } from '../ServiceFriends';
import { ServicePersonalInfo } from '../ServicePersonalInfo';
import { ServiceTLS } from '../ServiceTLS';
import { startLoadNotRedData } from '../session/startLoadNotRedData';
import { Messages } from './messages';
import { TIMDefines } from './TIMDefines';
import type { TIMErrorRecord } from './TIMErrorLogService';
import { TIMNative } from './TIMNative';

const { TIMEventEmitterDefine } = TIMDefines;
const retryDelay = 30_000;
const expired = '登录已经失效，请重新登录！';

interface SignInResult {
  success: boolean;
}

/** The chat engine: one for the whole app, holding what belongs to the user who is signed in. */
class ChatEngine extends Messages {
  /** Handed up by the app's root, which knows the screens. */
  gotoLoginFun = (): void => {};
  gotoSetPersonalInformation = (): void => {};

  /**
   * Kept so that another `initService` can remove the earlier listeners; otherwise each event
   * would be handled twice.
   */
  private subscriptions: { remove(): void }[] = [];
  /**
   * Lets `eventErrorMessage` tell a session that ended midway from a sign-in that failed, which
   * `signIn` deals with itself.
   */
  private isSignedIn = false;
  private retryTimer: ReturnType<typeof setTimeout> | undefined;
  /**
   * Removes the app-state callback of a waiting retry; does nothing while none waits.
   */
  private stopWaitingForApp = (): void => {};

  override forget(): void {
    super.forget();
    this.isSignedIn = false;
    // A retry left planned would otherwise fire after its user has gone.
    this.cancelRetry();
    startLoadNotRedData.forget();
  }

  async initService(): Promise<void> {
    const { session } = this;
    const friends = await FriendStorage.getFriendListFromStorage<GetFriendListData>();
    if (session !== this.session) return;
    // A list filled while storage was being read is kept; the stored one only fills a gap.
    if (this.friendList.length === 0) this.friendList = friends;
    for (const subscription of this.subscriptions) subscription.remove();
    this.subscriptions = [
      TIMNative.addListener(TIMEventEmitterDefine.eventNewMessage, this.eventNewMessage),
      TIMNative.addListener(
        TIMEventEmitterDefine.eventZFriendshipProxyListener,
        this.eventZFriendshipProxy,
      ),
      TIMNative.addListener(TIMEventEmitterDefine.eventErrorMessage, this.eventErrorMessage),
      TIMNative.addListener(TIMEventEmitterDefine.eventReconnected, () => void readAgain()),
      AppEvents.addListener(EventNames.serverAnswersAgain, () => void this.reloadContacts()),
    ];
    await this.getSelfPersonalInfo();
  }

  async getSelfPersonalInfo() {
    const { session } = this;
    const service = new ServicePersonalInfo();
    let reply = await service.callGetPersonalInfo();
    try {
      await TIMNative.modifyProfile(await TIMNative.getSelfProfile());
    } catch (error) {
      console.log('getSelfPersonalInfo:', error);
      // The server's reply is dropped as well: the caller gets undefined whenever the chat module
      // fails here.
      return undefined;
    }
    // The chat module has waited for the network: it is back.
    if (reply.code === ResultCode.HttpClient_Error_Code_OperateFail && session === this.session) {
      reply = await service.callGetPersonalInfo();
    }
    if (!reply.success || session !== this.session) return reply;
    // A profile without a nickname counts as unfinished: the user is sent to fill it in, and
    // `selfProfile` stays as it was.
    if (reply.code === ResultCode.Error_Code_OperateFail || !reply.data.nick_name) {
      this.gotoSetPersonalInformation();
    } else {
      this.selfProfile = reply.data;
    }
    return reply;
  }

  /** The chat service ends a session in the middle when its signature has grown old. */
  private eventErrorMessage = async ({ functionName }: TIMErrorRecord): Promise<void> => {
    if (functionName !== 'login' || !this.isSignedIn) return;
    // Cleared before the wait, so a second error report during the renewal returns at once instead
    // of starting another.
    this.isSignedIn = false;
    const { success } = await this.renewSignature(true);
    if (success) this.notify();
  };

  /** Signs the stored user in to the chat. Its failures are answers, not exceptions. */
  login(): Promise<SignInResult> {
    return this.signIn(true);
  }

  private async signIn(mayRenew: boolean): Promise<SignInResult> {
    const { session } = this;
    this.userId = await StorageTokens.getUserId();
    const signature = await StorageTokens.getTIMSig();
    // Without a stored signature the sign-in fails silently: no alert, and no request for a new
    // one.
    if (!signature) return { success: false };
    await TIMNative.gotoInit();
    try {
      const result = await TIMNative.Login(this.userId, signature);
      await UserStorage.setIsLogin(result.success);
      if (result.success) await this.signedIn();
      return result;
    } catch (error) {
      // Who has signed out meanwhile need not hear that it failed.
      if (session !== this.session) return { success: false };
      // `Object` makes even a thrown null or string readable: its `code` is then undefined, which
      // ends in the `default` case.
      return this.signInFailed(Object(error) as { code?: number; message?: string }, mayRenew);
    }
  }

  private async signedIn(): Promise<void> {
    this.isSignedIn = true;
    startLoadNotRedData.startTimer();
    if (machine.os !== 'android') return;
    try {
      const settings = await TIMNative.getOfflinePushSettings();
      // The spread keeps the other push settings as they were read; only `enabled` changes.
      await TIMNative.configOfflinePushSettings({ ...settings, enabled: true });
    } catch (error) {
      // The chat works without its pushes.
      console.log('configOfflinePushSettings:', error);
    }
  }

  private async signInFailed(
    { code, message }: { code?: number; message?: string },
    mayRenew: boolean,
  ): Promise<SignInResult> {
    switch (code) {
      case TIMError.signedInElsewhere:
        showAlert('登录', '您的账号已经在其他终端登录，请重新登录！');
        return { success: false };
      case TIMError.notInitialised:
        await TIMNative.gotoInit();
        return this.renewSignature(mayRenew);
      case TIMError.signatureInvalid:
        return this.renewSignature(mayRenew);
      case TIMError.timeout:
      // Time-outs, too, that only a phone's own chat module tells apart.
      case 6200:
      case 6201:
        toast('请求超时，请等网络恢复后重试！30秒之后进行重试');
        this.planRetry();
        // Counts as success because a retry is planned, so it does not prove that the user is
        // signed in: `isSignedIn` is not set here.
        return { success: true };
      case TIMError.notSignedIn:
      case 6023:
        return { success: false };
      default:
        showAlert('聊天系统', `重新登录到即时通讯失败，code=${code} \n错误信息：${message}`);
        return { success: false };
    }
  }

  /** Once per sign-in: a service that refuses a fresh signature would refuse the next one, too. */
  private async renewSignature(mayRenew: boolean): Promise<SignInResult> {
    const { session } = this;
    let reply: Awaited<ReturnType<typeof newSignature>>;
    // What people write meanwhile waits, so it goes on for as long as the server is silent.
    while (mayRenew && !reply && session === this.session) reply = await untilKnown(newSignature);
    // Comes before the other checks, so that someone who has signed out sees neither the login
    // page nor an alert, and the new signature is not stored for the next user.
    if (session !== this.session) return { success: false };
    if (reply?.code === ResultCode.Error_Code_Not_Login) {
      HttpClient.gotoLogin?.();
      return { success: false };
    }
    // Also reached without any reply: with `mayRenew` false the loop never ran, so a refused fresh
    // signature ends in this alert.
    if (!reply?.success) {
      showAlert('聊天系统', '重新登录到即时通讯失败，请稍后重试！');
      return { success: false };
    }
    // Must be stored before `signIn` runs, since that reads the signature from storage and takes
    // none as an argument.
    await StorageTokens.setTIMSig(reply.data.user_new_sig);
    await StorageTokens.setTIMSigTime(reply.data.effect_time);
    // False bounds the recursion: sign in, renew, sign in once more, then give up.
    return this.signIn(false);
  }

  private planRetry(): void {
    // At most one retry is pending; a new plan replaces an earlier timer or wait.
    this.cancelRetry();
    this.retryTimer = setTimeout(() => {
      if (AppStateService.isActive()) void this.retry();
      else this.retryWhenActive();
    }, retryDelay);
  }

  private retryWhenActive(): void {
    const onChange = (state: string) => {
      if (state !== 'active') return;
      // Removes this very callback, so that later returns to the foreground do not each start a
      // sign-in.
      this.cancelRetry();
      void this.retry();
    };
    AppStateService.addAppStateChangeCallback(onChange);
    this.stopWaitingForApp = () => AppStateService.removeAppStateChangeCallback(onChange);
  }

  private cancelRetry(): void {
    // `clearTimeout` ignores undefined and timers that have already fired, so no check is needed.
    clearTimeout(this.retryTimer);
    this.stopWaitingForApp();
    this.stopWaitingForApp = () => {};
  }

  private async retry(): Promise<void> {
    const { session } = this;
    const { success } = await this.login();
    if (session !== this.session) return;
    // Also true after another time-out, which has already planned the next try. So a network that
    // stays away leads to a try every 30 seconds, not to the login page.
    if (success) return this.notify();
    toast(expired);
    this.gotoLoginFun();
  }

  /**
   * Tells only the chat module; the engine's own state is cleared by `forget`.
   */
  logout(): Promise<unknown> {
    return TIMNative.logout();
  }
}

/** The service's answer to the wish for another signature; nothing while there is none. */
async function newSignature() {
  const reply = await new ServiceTLS().quietly().callUpdateUserSigIdentity();
  // Only a definite answer, a refusal included, ends the loop in `renewSignature`.
  return isOutcomeUnknown(reply) ? undefined : reply;
}

export const ServiceIM = new ChatEngine();
