import { AppEvents, EventNames } from '@/core/events';
import { type CurrentProtectInfo, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { GuardianLocationUpload } from '@/service/session/GuardianLocationUpload';

export const guardedPlate = (info: CurrentProtectInfo) =>
  info.protect_status === ProtectStatus.ProtectStatus_Ing ? info.car_brand_info.car_brand : '';

/** The phone's position and the row on the first screen follow the guarded plate. */
export function followGuarding(plate: string): void {
  if (plate) GuardianLocationUpload.resumeUpload();
  else GuardianLocationUpload.stopUpload();
  AppEvents.emit(EventNames.homeGuardianStateRefresh, plate);
}

/** Turns the guarding of a car on or off. Answers whether it stands as wanted now. */
export async function changeGuarding(car_brand: string, isWanted: boolean): Promise<boolean> {
  const service = new ServiceProtect();
  const standsAsWanted = async () => {
    const { success, data } = await service.callGetIsProtect({ car_brand });
    return success ? data.is_open === isWanted : undefined;
  };
  // The server only knows a toggle, which would undo what stands as wanted already.
  const stood = await standsAsWanted();
  if (stood === undefined) return false;
  if (!stood) {
    const toggling = new ServiceProtect();
    if (!(await toggling.callChangeProtectStatus({ car_brand })).success) return false;
  }
  if (isWanted) GuardianLocationUpload.protectUpload();
  // Another car may have taken the place of one that was to be let go.
  const { success, data } = await service.callGetUserCurrentProtectInfo({});
  followGuarding(success ? guardedPlate(data) : isWanted ? car_brand : '');
  return true;
}
