/*
 * Hands a link on, either through the phone's share sheet or through WeChat. `ShareSDKNative`
 * prefers the native share module and otherwise opens the system's sheet, or copies the link in a
 * browser that has none. `WeChatWebShare` waits for WeChat's result code and turns it into a
 * toast.
 */
import { Share } from 'react-native';
import { toast, toastLow } from '@/core/events';
import { machine } from '@/core/machine';
import { Clipboard } from './clipboard';
import { nativeModule } from './nativeModule';
import { WeChatService } from './WeChatService';

interface ShareModule {
  showShare(title: string, text: string, url: string, imageUrl: string): void;
}

async function shareByPhone(title: string, text: string, url: string): Promise<void> {
  try {
    // The link is part of the message because Android's sheet ignores a separate `url`.
    await Share.share({ title, message: `${text}\n${url}` });
  } catch (error) {
    // Also what a browser answers when the person closes its sheet.
    console.log('share:', error);
  }
}

const shareModule = nativeModule<ShareModule>('ShareSDKNative', {
  showShare(title, text, url) {
    if (!machine.isBrowser || 'share' in navigator) return void shareByPhone(title, text, url);
    void Clipboard.setString(url).then(() => toastLow('链接已复制'));
  },
});

/** The phone's own sheet for handing on a link. */
export const ShareSDKNative = {
  showShare(title: string, text: string, url: string, imageUrl: string): void {
    shareModule.showShare(title, text, url, imageUrl);
    // Logged once the share was asked for; it doesn't show that anything was sent.
    console.log('ShareSDK分享：分享URL：', JSON.stringify(url));
  },
};

/**
 * Keyed by WeChat's result code. Codes not listed, such as -2, get the general text in
 * `WXShareWeb`.
 */
const outcomes: Record<number, string> = {
  0: '您还可以分享给更多的好友哦！',
  [-4]: '发送被拒绝',
  [-5]: '分享发生错误，请稍后再试！',
};

export class WeChatWebShare {
  private readonly weChatNative = new WeChatService();

  /** Scene 0 is a WeChat friend, 1 the timeline. A toast tells how it ended. */
  async WXShareWeb(
    link: string,
    title: string,
    description: string,
    scene: number,
    imageUrl: string,
  ): Promise<void> {
    // Only a plain `false` ends it here; an unclear answer still tries to share.
    if ((await this.weChatNative.isSupported()) === false) return toast('您还没有安装微信哦！');
    const code = await this.weChatNative.WXShareWebPage(link, title, description, scene, imageUrl);
    toast(outcomes[code ?? Number.NaN] ?? '发送返回');
  }
}
