import { toast } from '@/core/events';
import { StateService } from '@/platform/StateService';
import type { UserPlace } from '../records/UserPlace';

/** Where the user is. Nothing while the phone does not know; the user is told when only the address is missing. */
export async function findUserPlace(): Promise<UserPlace | undefined> {
  const { hasInit, location, detailAddress } = await StateService.getLocationData();
  if (!hasInit) return undefined;
  if (!detailAddress) {
    toast('获取位置信息失败，请稍后重试！');
    return undefined;
  }
  const { latitude, longitude } = location;
  const { province, city, district: area } = detailAddress;
  return { latitude, longitude, province, city, area };
}
