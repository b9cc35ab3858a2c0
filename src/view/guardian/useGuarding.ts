import { useEffect } from 'react';
import { AppEvents, EventNames, withLoading } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import { type CurrentProtectInfo, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { GuardianLocationUpload } from '@/service/session/GuardianLocationUpload';
import { useLoaded } from '@/widget/record/useLoaded';

/** From 30 on: who does all tasks gets 100. */
export const scoreOf = (info: CurrentProtectInfo) =>
  30 + ((info.urgent_contact_score + info.health_score + info.user_certification_score) / 3) * 0.7;

const { ProtectStatus_Ing, ProtectStatus_Normal } = ProtectStatus;

const guardedPlate = (info: CurrentProtectInfo) =>
  info.protect_status === ProtectStatus_Ing ? info.car_brand_info.car_brand : '';

/** The phone's position and the row on the first screen follow the guarded plate. */
function follow(plate: string): void {
  if (plate) GuardianLocationUpload.resumeUpload();
  else GuardianLocationUpload.stopUpload();
  AppEvents.emit(EventNames.homeGuardianStateRefresh, plate);
}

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
    if (guarded !== undefined) follow(guarded);
  }, [guarded]);

  const change = async (car_brand: string, isWanted: boolean) => {
    const service = new ServiceProtect();
    // The server only knows a toggle, which would undo what stands as wanted already.
    const before = await service.callGetIsProtect({ car_brand });
    if (!before.success) return;
    if (before.data.is_open !== isWanted) {
      const reply = await service.callChangeProtectStatus({ car_brand });
      if (!reply.success) {
        const info = isOutcomeUnknown(reply) && (await guarding.reload());
        return info ? follow(guardedPlate(info)) : undefined;
      }
    }
    const wanted = isWanted ? car_brand : '';
    guarding.setData((info) => ({
      ...info,
      car_brand_info: { car_brand: wanted },
      protect_status: isWanted ? ProtectStatus_Ing : ProtectStatus_Normal,
    }));
    if (isWanted) GuardianLocationUpload.protectUpload();
    // The page may have been closed meanwhile.
    follow(wanted);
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
