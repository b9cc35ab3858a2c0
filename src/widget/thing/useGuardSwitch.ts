import { AppEvents, EventNames, toast, withLoading } from '@/core/events';
import { GuardianStorage } from '@/core/featureStorage';
import { ServiceProtect } from '@/service/ServiceProtect';
import { GuardianLocationUpload } from '@/service/session/GuardianLocationUpload';
import { useLoaded } from '../record/useLoaded';

/** Whether the user has the guardian watch over a car, and what turns that over. */
export function useGuardSwitch(car_brand: string, plate: string) {
  const status = useLoaded(() => new ServiceProtect().callGetIsProtect({ car_brand }));
  const isProtecting = status.data?.is_open ?? false;

  const changeProtectStatus = () =>
    withLoading(async () => {
      // The guardian's quick dialog shows this car from now on.
      void GuardianStorage.setCarbrand(car_brand);
      const isWanted = !isProtecting;
      // The server can only turn it over: without knowing how it stands, that could end a guard.
      const now = await status.reload();
      if (!now) return;
      if (now.is_open !== isWanted) {
        const { success } = await new ServiceProtect().callChangeProtectStatus({ car_brand });
        if (!success) return;
      }
      toast(isWanted ? '已开启守护' : '已关闭守护');
      if (isWanted) GuardianLocationUpload.protectUpload();
      else GuardianLocationUpload.stopUpload();
      AppEvents.emit(EventNames.homeGuardianStateRefresh, isWanted ? plate : '');
      status.setData(() => ({ is_open: isWanted }));
    });

  return { isProtecting, changeProtectStatus };
}
