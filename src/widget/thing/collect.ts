import { toast } from '@/core/events';
import { ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';

/** Adds something to the user's collection of this `MyRecommendSourceType`. */
export function collect(recommend_type: number, data_id: string) {
  const isCollected = async () => {
    const newest = { timestamp: 0, recommend_type };
    const { data } = await new ServiceBargainRecommend().callGetMyRecommend(newest);
    // What stands under another id there cannot be told from what is missing.
    return data.some(({ goods_id }) => goods_id === data_id) || undefined;
  };
  return new ServiceBargainRecommend()
    .ifLost(isCollected)
    .callAddMyRecommend({ recommend_type, data_id });
}

export async function AddToMyCollection(recommend_type: number, data_id: string, done: string) {
  const { success } = await collect(recommend_type, data_id);
  if (success) toast(done);
}
