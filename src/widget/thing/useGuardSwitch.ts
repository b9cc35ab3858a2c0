import { toast, withLoading } from '@/core/events';
import { GuardianStorage } from '@/core/featureStorage';
import { ServiceProtect } from '@/service/ServiceProtect';
import { useLoaded } from '../record/useLoaded';
import { changeGuarding } from './guarding';

/** Whether the user has the guardian watch over a car, and what turns that over. */
export function useGuardSwitch(car_brand: string) {
  const status = useLoaded(() => new ServiceProtect().callGetIsProtect({ car_brand }), {
    // Another car may have been chosen meanwhile.
    reloadsOnReturn: true,
  });
  const isProtecting = status.data?.is_open ?? false;

  const changeProtectStatus = () =>
    withLoading(async () => {
      // The guardian's quick dialog shows this car from now on.
      void GuardianStorage.setCarbrand(car_brand);
      const isWanted = !isProtecting;
      if (await changeGuarding(car_brand, isWanted)) toast(isWanted ? '已开启守护' : '已关闭守护');
      await status.reload();
    });

  return { isProtecting, changeProtectStatus };
}
