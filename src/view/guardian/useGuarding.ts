import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppEvents, EventNames, toast, withLoading } from '@/core/events';
import { fillDeviceReport } from '@/platform/DeviceInfo';
import { DeviceReport } from '@/service/records/DeviceReport';
import { CurrentProtectInfo, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { GuardianLocationUpload } from '@/service/session/GuardianLocationUpload';
import { useAppEvent } from '@/widget/useAppEvent';

/** From 30 on: who does all tasks gets 100. */
export const scoreOf = (info: CurrentProtectInfo) =>
  30 + ((info.urgent_contact_score + info.health_score + info.user_certification_score) / 3) * 0.7;

/** Whether a car is guarded, and what turns that on and off. */
export function useGuarding() {
  const [info, setInfo] = useState(() => new CurrentProtectInfo());
  /** The latest, for who has waited for it to load. */
  const plate = useRef('');

  const load = async () => {
    const { success, data } = await new ServiceProtect().callGetUserCurrentProtectInfo({});
    if (!success) return;
    plate.current = data.car_brand_info?.car_brand ?? '';
    setInfo(data);
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);
  useAppEvent(EventNames.guardianPageRefresh, load);

  const change = async (car_brand: string): Promise<boolean> => {
    const { success } = await new ServiceProtect().callChangeProtectStatus({ car_brand });
    if (!success) return false;
    void load().then(() => AppEvents.emit(EventNames.homeGuardianStateRefresh, plate.current));
    return true;
  };

  return {
    info,
    plate: info.car_brand_info?.car_brand ?? '',
    isGuarding: info.protect_status === ProtectStatus.ProtectStatus_Ing,

    start: async (car_brand: string) => {
      if (await change(car_brand)) GuardianLocationUpload.protectUpload();
    },

    stop: async () => {
      const isStopped = await withLoading(() => change(plate.current));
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
