import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { ShareSDKNative, WeChatWebShare } from '@/platform/share';
import { openDialog } from './DialogHost';
import { ShareDialog } from './ShareDialog';

interface SharedLink {
  link: string;
  title: string;
  text: string;
  /** The address of a picture of its own. */
  picture?: string;
}

/** Hands a link on to people outside: through WeChat on iOS, else by the phone's own sheet. */
export function shareLink({ link, title, text, picture }: SharedLink): void {
  if (!Util.isIOSPlatform()) {
    ShareSDKNative.showShare(title, text, link, picture ?? `${ImageRoots.MINE_ICON}LumoICon1.png`);
    return;
  }
  const share = (scene: number) => () =>
    void new WeChatWebShare().WXShareWeb(link, title, text, scene, picture ?? '');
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
