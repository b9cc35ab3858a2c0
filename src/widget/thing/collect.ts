import { toast } from '@/core/events';
import { ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';

/** Adds a thing to the user's collection of this `MyRecommendSourceType`. */
export async function AddToMyCollection(recommend_type: number, data_id: string, done: string) {
  const request = { recommend_type, data_id };
  const { success } = await new ServiceBargainRecommend().callAddMyRecommend(request);
  if (success) toast(done);
}
