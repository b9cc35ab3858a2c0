import { useEffect, useEffectEvent } from 'react';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMNative } from '@/service/im/TIMNative';
import { ServiceUserState } from '@/service/session/ServiceUserState';

const signInDelay = 100;
/** So long the chat module may take to fetch what was written while the app was closed. */
const catchUpTime = 1000;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * Signs the stored user in to the chat, then has the conversations loaded. Without a user, or
 * when the sign-in fails, the login takes the place of every screen.
 */
export function useChatSession(initData: () => Promise<void>): void {
  const load = useEffectEvent(initData);

  useEffect(() => {
    let isOpen = true;

    async function signIn(isLoggedIn: boolean): Promise<void> {
      if (!isLoggedIn) return NavigationService.gotoLogin();
      await TIMNative.gotoInit();
      await pause(signInDelay);
      if (!isOpen) return;
      const { success } = await ServiceIM.login();
      if (!isOpen) return;
      if (!success) {
        toast('登录已经失效，请重新登录！');
        return NavigationService.gotoLogin();
      }
      toast('欢迎您来到Lumo！');
      // A phone that is new to the user knows no friends, and without them no chats.
      await Promise.all([ServiceIM.initService(), ServiceIM._getFriendList()]);
      if (isOpen) await load();
      await pause(catchUpTime);
      if (isOpen) await load();
    }

    void ServiceUserState.getUserLoginState().then(signIn);
    return () => {
      isOpen = false;
    };
  }, []);
}
