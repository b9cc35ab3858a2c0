import { toast } from '@/core/events';
import { ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';
import { submitOnce } from '../form/submitOnce';

/** Adds something to the user's collection of this `MyRecommendSourceType`. */
export function AddToMyCollection(recommend_type: number, data_id: string, done: string) {
  const add = () => new ServiceBargainRecommend().callAddMyRecommend({ recommend_type, data_id });
  return submitOnce(add, { onSuccess: () => toast(done) });
}
