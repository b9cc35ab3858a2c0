import { AppEvents, EventNames, toast, withLoading } from '@/core/events';
import { fillDeviceReport } from '@/platform/DeviceInfo';
import { DeviceReport } from '@/service/records/DeviceReport';
import { type CurrentProtectInfo, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { GuardianLocationUpload } from '@/service/session/GuardianLocationUpload';
import { useLoaded } from '@/widget/record/useLoaded';

/** From 30 on: who does all tasks gets 100. */
export const scoreOf = (info: CurrentProtectInfo) =>
  30 + ((info.urgent_contact_score + info.health_score + info.user_certification_score) / 3) * 0.7;

const { ProtectStatus_Ing, ProtectStatus_Normal } = ProtectStatus;

const plateOf = (info?: CurrentProtectInfo) => info?.car_brand_info?.car_brand ?? '';

/** Whether a car is guarded, and what turns that on and off. */
export function useGuarding() {
  const guarding = useLoaded(() => new ServiceProtect().callGetUserCurrentProtectInfo({}), {
    events: [EventNames.guardianPageRefresh],
  });
  const plate = plateOf(guarding.data);

  const change = async (
    car_brand: string,
    protect_status: CurrentProtectInfo['protect_status'],
  ) => {
    const { success } = await new ServiceProtect().callChangeProtectStatus({ car_brand });
    if (!success) return false;
    // The call is a toggle: were the old status to outlast a failed reload, a second try would undo it.
    guarding.setData((info) => ({ ...info, protect_status }));
    void guarding
      .reload()
      .then((info) =>
        AppEvents.emit(EventNames.homeGuardianStateRefresh, info ? plateOf(info) : plate),
      );
    return true;
  };

  return {
    guarding,
    plate,
    isGuarding: guarding.data?.protect_status === ProtectStatus_Ing,

    start: async (car_brand: string) => {
      if (await change(car_brand, ProtectStatus_Ing)) GuardianLocationUpload.protectUpload();
    },

    stop: async () => {
      const isStopped = await withLoading(() => change(plate, ProtectStatus_Normal));
      if (isStopped) GuardianLocationUpload.stopUpload();
    },

    alarm: async () => {
      const { success } = await withLoading(async () =>
        new ServiceProtect().callOneClickAlarm(await fillDeviceReport(new DeviceReport())),
      );
      if (success) toast('已发送短信');
    },
  };
}
