import { useEffect, useState } from 'react';
import { EventNames } from '@/core/events';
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

  /** Covers nothing while it waits: whoever needs help can still dial. */
  const [isChanging, setIsChanging] = useState(false);
  const change = async (car_brand: string, isWanted: boolean) => {
    setIsChanging(true);
    if (await changeGuarding(car_brand, isWanted)) {
      const wanted = isWanted ? car_brand : '';
      guarding.setData((info) => ({
        ...info,
        car_brand_info: { car_brand: wanted },
        protect_status: isWanted ? ProtectStatus_Ing : ProtectStatus_Normal,
      }));
    }
    setIsChanging(false);
    // Also after a failure: it may have come to pass without an answer.
    void guarding.reload();
  };

  return {
    guarding,
    plate,
    isChanging,
    isGuarding: guarding.data?.protect_status === ProtectStatus_Ing,
    start: (car_brand: string) => change(car_brand, true),
    stop: () => change(plate, false),
  };
}
