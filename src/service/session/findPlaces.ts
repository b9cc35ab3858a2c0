import { StateService } from '@/platform/StateService';
import { ServiceBaiduPOI } from '../ServiceBaiduPOI';

/** Places of such a name around the user: none without a position, nothing when the call fails. */
export async function findPlaces(query: string) {
  const { hasInit, location } = await StateService.getLocationData();
  if (!hasInit) return [];
  const { longitude, latitude } = location;
  const reply = await new ServiceBaiduPOI().callGetPOISurrounding({ query, longitude, latitude });
  return reply.success ? reply.data : undefined;
}
