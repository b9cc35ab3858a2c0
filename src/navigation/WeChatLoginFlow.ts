/*
 * Gets a login code from WeChat and spends it in one of three ways, chosen by where the person
 * started. `WXLogin` asks under a lock, sorts out the error codes and hands the code on. The login
 * and settings flows run on behind the loading cover and end in navigation, a toast or nothing,
 * while the register flow is awaited and returns its token. A person new to the app passes through
 * `_getWXUserInfo` first, because the registration is opened with their nickname and picture.
 */
import { Endpoints } from '@/core/config';
import { toast, withLoading } from '@/core/events';
import { readObject } from '@/core/json';
import { EntityCheck } from '@/core/records';
import { WeChatLoginResult, WeChatService } from '@/platform/WeChatService';
import { XGPushService } from '@/platform/XGPushService';
import { ServiceUser } from '@/service/ServiceUser';
import { ServiceUserState } from '@/service/session/ServiceUserState';
import { NavigationService } from './NavigationService';

const WX_OK = 0;
const WX_AUTH_DENIED = -4;
const WX_USER_CANCEL = -2;

interface WeChatUserInfo {
  headimgurl?: string;
  nickname?: string;
}

function openRegister({ headimgurl, nickname }: WeChatUserInfo, token: string): void {
  NavigationService.gotoRegister({
    whereRegister: '来自微信的注册',
    wxheadimgurl: headimgurl,
    wxnickname: nickname,
    token,
    showRegisterOrBindPhone: false,
  });
}

/** True while WeChat is in front: a second tap does not open it again. */
let isAsking = false;

/** Lets a person in by WeChat, and takes one who is new to the registration. */
export class WeChatLoginFlow {
  private readonly weChatNative = new WeChatService();

  registerApp(appId: string): Promise<void> {
    return this.weChatNative.registerAppForWXLogin(appId);
  }

  /** Gives the bind token to the register screen; the other flows go on by themselves. */
  async WXLogin(
    origin: '来自设置界面' | '来自登录界面' | '来自注册界面',
  ): Promise<string | undefined> {
    // Check and set have no `await` between them, so two quick taps cannot both pass. The flag
    // belongs to the module and therefore holds across instances.
    if (isAsking) return;
    isAsking = true;
    // `finally` frees the lock after a rejection too; otherwise WeChat could not be asked again
    // until a restart.
    const answer = await this.ask().finally(() => {
      isAsking = false;
    });
    if (!answer) return;
    const { errCode, code } = EntityCheck.check(WeChatLoginResult, answer, 'weChatLogin');
    if (errCode === WX_AUTH_DENIED) toast('登录被拒绝');
    if (errCode === WX_USER_CANCEL) toast('登录已取消');
    // Refused and cancelled end here as well, after their toast; any other code, such as 1, ends
    // without a word.
    if (errCode !== WX_OK) return;
    if (origin === '来自注册界面') return this._WXLoginFromRegister(code);
    // Not awaited: the caller gets `undefined` at once and learns nothing of the outcome.
    if (origin === '来自登录界面') void withLoading(() => this._WXLoginFromLoginPage(code));
    if (origin === '来自设置界面') void withLoading(() => this._WXLoginFromSetting(code));
  }

  private async ask() {
    // Only a plain `false` counts as not installed; an `undefined` answer still tries WeChat.
    if ((await this.weChatNative.isSupported()) !== false) return this.weChatNative.WeChatLogin();
    toast('您还没有安装微信哦！');
  }

  private async _WXLoginFromLoginPage(code: string): Promise<void> {
    const pushToken = await XGPushService.getRegisterToken();
    if (!pushToken) return toast('服务初始化中');
    const { success, data } = await ServiceUserState.callWXLogin(code, pushToken);
    if (success) {
      // The home screen replaces the stack only once the session has been accepted.
      if (await ServiceUserState.weChatLoginSuccess(data)) NavigationService.gotoLQHome();
      return;
    }
    // Only an identity without an account comes with these; a blocked account or a dead line doesn't.
    if (!data.token || !data.access_token || !data.openid) return;
    const user = await this._getWXUserInfo(data.access_token, data.openid);
    if (user) openRegister(user, data.token);
    else toast('服务器繁忙，请稍后再试');
  }

  private async _WXLoginFromSetting(code: string): Promise<void> {
    // Here the bind token is `wx_bind_token` and the id `open_id`, unlike `token` and `openid` in
    // the login answer.
    const { success, data } = await new ServiceUser().callWXCanBindForAppCurrentAccount({ code });
    if (!success) return;
    const user = await this._getWXUserInfo(data.access_token, data.open_id);
    if (user) openRegister(user, data.wx_bind_token);
  }

  private async _WXLoginFromRegister(code: string): Promise<string | undefined> {
    const { success, data } = await withLoading(() =>
      new ServiceUser().callWXCanBindForAppCurrentAccount({ code }),
    );
    // A failed call gives `undefined` even if its data holds an empty token.
    return success ? data.wx_bind_token : undefined;
  }

  /** What WeChat tells of a person; nothing when it cannot be had. */
  private async _getWXUserInfo(
    accessToken: string,
    openId: string,
  ): Promise<WeChatUserInfo | undefined> {
    // Encoding keeps the values whole: a `+` goes out as `%2B`, where a bare one could be read as
    // a space.
    const query = `access_token=${encodeURIComponent(accessToken)}&openid=${encodeURIComponent(openId)}`;
    const late = new AbortController();
    // The timer runs until the body has been read, so a stalled body is aborted like a stalled
    // connection.
    const timer = setTimeout(() => late.abort(), Endpoints.requestTimeout);
    try {
      const answer = await fetch(`${Endpoints.weChatApi}/sns/userinfo?${query}`, {
        signal: late.signal,
      });
      // The `await` keeps a failed read inside this `try`; without it the rejection would pass the
      // `catch` by.
      return readObject(await answer.text());
    } catch (error) {
      console.log('_getWXUserInfo:', error);
      return undefined;
    } finally {
      clearTimeout(timer);
    }
  }
}
