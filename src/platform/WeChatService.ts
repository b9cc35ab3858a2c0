import { Endpoints } from '@/core/config';
import { machine } from '@/core/machine';
import type { UnifyOrderServiceResponse } from '@/core/UnifyOrderServiceResponse';
import { askOutside } from './askOutside';
import { nativeModule } from './nativeModule';

export class WeChatLoginResult {
  errCode = 1;
  /** What the backend learns the person's WeChat identity with. */
  code = '';
}

/** Pays, shares and tells whether WeChat is installed. */
interface PayHost {
  registerApp(appId: string): Promise<void>;
  isSupported(nothing?: null): Promise<boolean>;
  /** Without a code when the person came back before WeChat told. */
  pay(order: UnifyOrderServiceResponse): Promise<{ errCode?: number }>;
  shareWebPage(
    url: string,
    title: string,
    description: string,
    scene: number,
    imageUrl: string,
  ): Promise<number>;
}

interface LoginModule {
  registerApp(appId: string): Promise<void>;
  login(): Promise<Partial<WeChatLoginResult>>;
}

const ask = <T>(path: string, fields?: object) =>
  askOutside<T>('微信', Endpoints.weChatApi, `wechat/${path}`, fields);

const payHost = nativeModule<PayHost>('WeChatPayHost', {
  registerApp: async () => {},
  isSupported: async () => true,
  pay: async (order) => (await ask('pay', order)) ?? {},
  shareWebPage: async (url, title, description, scene, imageUrl) =>
    (await ask('share', { url, title, description, scene, imageUrl })) ?? -2,
});

const loginModule = nativeModule<LoginModule>('WeChatLogin', {
  registerApp: async () => {},
  // A refusal has no code, and the entity check would report the gap as an error.
  login: async () => ({ errCode: -2, code: '', ...(await ask<object>('login')) }),
});

class WeChatFailure {
  readonly success = false;
  readonly code: unknown;

  constructor(error: unknown) {
    this.code = (error as { code?: unknown }).code;
  }
}

/** The only way to WeChat. No operation throws: a failure is an answer, too. */
export class WeChatService {
  /** For paying and sharing. */
  async registerApp(appId: string): Promise<WeChatFailure | undefined> {
    try {
      await payHost.registerApp(appId);
    } catch (error) {
      return new WeChatFailure(error);
    }
  }

  async registerAppForWXLogin(appId: string): Promise<void> {
    try {
      await loginModule.registerApp(appId);
    } catch (error) {
      console.log('registerAppForWXLogin:', error);
    }
  }

  async isSupported(): Promise<boolean> {
    try {
      return await (machine.os === 'ios' ? payHost.isSupported(null) : payHost.isSupported());
    } catch {
      return false;
    }
  }

  async weChatPay(order: UnifyOrderServiceResponse): Promise<{ errCode?: number } | WeChatFailure> {
    try {
      return await payHost.pay(order);
    } catch (error) {
      return new WeChatFailure(error);
    }
  }

  /** Scene 0 is a chat, 1 the timeline. */
  async WXShareWebPage(
    url: string,
    title: string,
    description: string,
    scene: number,
    imageUrl: string,
  ): Promise<number | undefined> {
    try {
      return await payHost.shareWebPage(url, title, description, scene, imageUrl);
    } catch (error) {
      console.log('WXShareWebPage:', error);
    }
  }

  async WeChatLogin(): Promise<Partial<WeChatLoginResult> | undefined> {
    try {
      return await loginModule.login();
    } catch (error) {
      console.log('WeChatLogin:', error);
    }
  }
}
