import { WeChatService } from '@/platform/WeChatService';
import { useLoaded } from '@/widget/record/useLoaded';

async function isWXAppSupported() {
  const isSupported = await new WeChatService().isSupported();
  console.log('isWXAppSupported: ', JSON.stringify(isSupported));
  return isSupported;
}

/** Whether the phone has WeChat; false until it has answered. */
export const useHasWeChat = () => useLoaded(isWXAppSupported).data === true;
