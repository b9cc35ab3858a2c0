import { toast } from '@/core/events';
import { type LocationData, StateService } from '@/platform/StateService';
import type { UserPlace } from '../records/UserPlace';

/** Nothing while the position has no address. */
export function placeOf({ location, detailAddress }: LocationData): UserPlace | undefined {
  if (!detailAddress) return undefined;
  const { latitude, longitude } = location;
  const { province, city, district: area } = detailAddress;
  return { latitude, longitude, province, city, area };
}

/** Where the user is. Nothing while the phone does not know; the user is told when only the address is missing. */
export async function findUserPlace(): Promise<UserPlace | undefined> {
  const located = await StateService.getLocationData();
  if (!located.hasInit) return undefined;
  const place = placeOf(located);
  if (!place) toast('获取位置信息失败，请稍后重试！');
  return place;
}
