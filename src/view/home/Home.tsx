import { useEffect } from 'react';
import { toast } from '../../core/events';
import { NavigationService } from '../../navigation/NavigationService';
import { ServiceIM } from '../../service/ServiceIM';
import { ServiceUserState } from '../../service/ServiceUserState';
import { TIMNative } from '../../service/TIMNative';
import { PageContainer } from '../../widget/PageContainer';
import { useHeader } from '../../widget/useHeader';

const signInDelay = 100;

/** The first tab decides whether somebody is signed in. */
export default function Home() {
  useHeader({ title: 'Lumo' });
  useEffect(() => {
    let isOpen = true;
    async function signIn() {
      if (!(await ServiceUserState.getUserLoginState())) return NavigationService.gotoLogin();
      await TIMNative.gotoInit();
      await new Promise((resolve) => setTimeout(resolve, signInDelay));
      if (!isOpen) return;
      const { success } = await ServiceIM.login();
      if (!isOpen) return;
      if (!success) {
        toast('登录已经失效，请重新登录！');
        return NavigationService.gotoLogin();
      }
      toast('欢迎您来到Lumo！');
      await ServiceIM.initService();
    }
    void signIn();
    return () => {
      isOpen = false;
    };
  }, []);

  return <PageContainer />;
}
