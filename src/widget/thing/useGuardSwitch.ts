import { GuardianStorage } from '@/core/featureStorage';
import { submitOnce } from '../form/submitOnce';
import { useLoaded } from '../record/useLoaded';
import { guarding, useGuardedCar } from './guarding';

/** Whether the user has the guardian watch over a car, and what turns that over. */
export function useGuardSwitch(car_brand: string) {
  // Another phone may have chosen another car.
  useLoaded(() => guarding.read(), { reloadsOnReturn: true });
  // The server writes a plate in capitals, however it was typed.
  const isProtecting = useGuardedCar().plate === car_brand.trim().toUpperCase();

  const changeProtectStatus = () => {
    // The guardian's quick dialog shows this car from now on.
    void GuardianStorage.setCarbrand(car_brand);
    return submitOnce(() => guarding.change(car_brand, !isProtecting), {
      toast: isProtecting ? '已关闭守护' : '已开启守护',
    });
  };

  return { isProtecting, changeProtectStatus };
}
