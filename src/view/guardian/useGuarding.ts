import { EventNames } from '@/core/events';
import { readAgain } from '@/service/readAgain';
import { type CurrentProtectInfo, ProtectStatus } from '@/service/ServiceProtect';
import { useLoaded } from '@/widget/record/useLoaded';
import { guarding, useGuardedCar } from '@/widget/thing/guarding';

/** From 30 on: who does all tasks gets 100. */
export const scoreOf = (info: CurrentProtectInfo) =>
  30 + ((info.urgent_contact_score + info.health_score + info.user_certification_score) / 3) * 0.7;

/** Covers nothing while it waits: whoever needs help can still dial. */
async function change(car_brand: string, isWanted: boolean) {
  const { success } = await guarding.change(car_brand, isWanted);
  if (!success) void readAgain();
}

/** Whether a car is guarded, how well, and what turns that on and off. */
export function useGuarding() {
  const loaded = useLoaded(() => guarding.read(), {
    events: [EventNames.guardianPageRefresh],
    // A review, a changed file or a deleted contact moves the scores without an event.
    reloadsOnReturn: true,
  });
  const { plate = '', isChanging } = useGuardedCar();
  const isExpired = loaded.data?.protect_status === ProtectStatus.ProtectStatus_Expire;
  return {
    loaded,
    plate: plate || (isExpired && loaded.data?.car_brand_info.car_brand) || '',
    isChanging,
    isGuarding: plate !== '',
    start: (car_brand: string) => change(car_brand, true),
    stop: () => change(plate, false),
  };
}
