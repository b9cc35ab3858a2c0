import { ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';
import { pageOf } from '../paging';
import { serve } from '../serve';
import { collections } from '../world/collections';

export default serve(ServiceBargainRecommend, {
  AddMyRecommend: ({ user, request }) =>
    collections.add(user.id, request.recommend_type, request.data_id),

  DeleteMyRecommend: ({ user, request }) => collections.remove(user.id, request.id),

  GetMyRecommend({ user, request: { recommend_type: type, timestamp } }) {
    const rows = collections.of(user.id).flatMap((entry) => {
      const looks = entry.source === type && collections.looksOf(entry);
      return looks ? [{ ...looks, id: entry.id, type, time: entry.time }] : [];
    });
    return pageOf(rows, ({ time }) => time, timestamp);
  },
});
