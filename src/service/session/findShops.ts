import { StateService } from '@/platform/StateService';
import { ServiceBaiduPOI } from '../ServiceBaiduPOI';

/** The places around the user that fit a text. Nothing without a location, or when the search fails. */
export async function findShops(query: string) {
  const { hasInit, location } = await StateService.getLocationData();
  if (!hasInit) return undefined;
  const { longitude, latitude } = location;
  const reply = await new ServiceBaiduPOI().callGetPOISurrounding({ query, longitude, latitude });
  return reply.success ? reply.data : undefined;
}
