import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { ShareSDKNative, WeChatWebShare } from '@/platform/share';
import { openDialog } from './DialogHost';
import { ShareDialog } from './ShareDialog';

interface SharedLink {
  link: string;
  title: string;
  text: string;
}

/**
 * Hands a link on to people outside: through WeChat on iOS, else by the phone's own sheet. It takes
 * no picture: the address of an uploaded one carries the login token.
 */
export function shareLink({ link, title, text }: SharedLink): void {
  if (!Util.isIOSPlatform()) {
    ShareSDKNative.showShare(title, text, link, `${ImageRoots.MINE_ICON}LumoICon1.png`);
    return;
  }
  const share = (scene: number) => () =>
    void new WeChatWebShare().WXShareWeb(link, title, text, scene, '');
  void openDialog((answer) => (
    <ShareDialog
      show
      numMethod={2}
      wxShareTimeLine={share(1)}
      wxShareFri={share(0)}
      closeModal={() => answer()}
    />
  ));
}
