import { toast } from '@/core/events';
import { ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';

/** Adds something to the user's collection of this `MyRecommendSourceType`. */
export function collect(recommend_type: number, data_id: string) {
  return new ServiceBargainRecommend().callAddMyRecommend({ recommend_type, data_id });
}

export async function AddToMyCollection(recommend_type: number, data_id: string, done: string) {
  const { success } = await collect(recommend_type, data_id);
  if (success) toast(done);
}
