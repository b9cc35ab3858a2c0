import { useEffect } from 'react';
import { EventNames, withLoading } from '@/core/events';
import { type CurrentProtectInfo, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { useLoaded } from '@/widget/record/useLoaded';
import { changeGuarding, followGuarding, guardedPlate } from '@/widget/thing/guarding';

/** From 30 on: who does all tasks gets 100. */
export const scoreOf = (info: CurrentProtectInfo) =>
  30 + ((info.urgent_contact_score + info.health_score + info.user_certification_score) / 3) * 0.7;

const { ProtectStatus_Ing, ProtectStatus_Normal } = ProtectStatus;

/** Whether a car is guarded, and what turns that on and off. */
export function useGuarding() {
  const guarding = useLoaded(() => new ServiceProtect().callGetUserCurrentProtectInfo({}), {
    events: [EventNames.guardianPageRefresh],
    // A review, a changed file or a deleted contact moves the scores without an event.
    reloadsOnReturn: true,
  });
  const plate = guarding.data?.car_brand_info.car_brand ?? '';

  const guarded = guarding.data && guardedPlate(guarding.data);
  useEffect(() => {
    if (guarded !== undefined) followGuarding(guarded);
  }, [guarded]);

  const change = async (car_brand: string, isWanted: boolean) => {
    if (!(await changeGuarding(car_brand, isWanted))) return;
    const wanted = isWanted ? car_brand : '';
    guarding.setData((info) => ({
      ...info,
      car_brand_info: { car_brand: wanted },
      protect_status: isWanted ? ProtectStatus_Ing : ProtectStatus_Normal,
    }));
    void guarding.reload();
  };

  return {
    guarding,
    plate,
    isGuarding: guarding.data?.protect_status === ProtectStatus_Ing,
    start: (car_brand: string) => change(car_brand, true),
    stop: () => withLoading(() => change(plate, false)),
  };
}
