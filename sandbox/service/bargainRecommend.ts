import { LQUrl } from '@/core/config';
import { getFormatDateStr } from '@/core/dateFormat';
import { yuan } from '@/core/money';
import { readTime } from '@/core/offerTerms';
import { ListLength } from '@/core/Util';
import { MyRecommendSourceType, ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';
import { ServiceMyFavorite } from '@/service/ServiceMyFavorite';
import { pageOf } from '../paging';
import { serve } from '../serve';
import { collections } from '../world/collections';
import { library } from '../world/library';
import { things } from '../world/things';

const { MyRecommendSourceType_Random: votes, MyRecommendSourceType_WishShop: wishes } =
  MyRecommendSourceType;

function entriesOf(personId: string, type: number, before: number) {
  const counts = collections.counts(type);
  const rows = collections.of(personId).flatMap((entry) => {
    const looks = entry.source === type && collections.looksOf(entry);
    const recommend = counts.get(entry.goodsId) ?? 0;
    return looks ? [{ ...looks, id: entry.id, type, time: entry.time, recommend }] : [];
  });
  return pageOf(rows, ({ time }) => time, before);
}

/** What has the most votes, from the place after a ranking on. */
const hotAfter = (ranking: number) =>
  [...collections.counts(votes)]
    .sort(([, one], [, other]) => other - one)
    .map(([id, recommend], at) => ({ id, recommend, ranking: at + 1 }))
    .filter((row) => row.ranking > ranking)
    .slice(0, ListLength)
    .map((row) => {
      const thing = things.find(row.id);
      const { place, unit, size } = library.goods.of(thing);
      const { code, title, kind, picture: img } = thing;
      return {
        ...row,
        scanner_type: kind,
        title: title || code,
        code_id: code,
        img,
        place,
        unit,
        size,
      };
    });

/** With its milliseconds, so that rows of one second are not lost between two pages. */
const cursorOf = (time: number) =>
  `${getFormatDateStr(time)}.${String(time % 1000).padStart(3, '0')}`;

function timeOf(cursor: string): number {
  const [second = '', milliseconds = 1000] = cursor.split('.');
  return readTime(second) + Number(milliseconds);
}

const picturePath = 'serviceCommonGoods/GetCommonImageData';

export default [
  serve(ServiceBargainRecommend, {
    AddMyRecommend: ({ user, request }) =>
      collections.add(user.id, request.recommend_type, request.data_id),

    DeleteMyRecommend: ({ user, request }) => collections.remove(user.id, request.id),

    GetMyRecommend: ({ user, request }) =>
      entriesOf(user.id, request.recommend_type, request.timestamp),

    GetHotRecommend: () => hotAfter(0),
    GetNextHotRecommend: ({ request }) => hotAfter(request.last_ranking),
  }),

  // The older way to the same wish list.
  serve(ServiceMyFavorite, {
    GetMyFavoriteList({ user, token, origin, request }) {
      const pictures = `${origin}/${LQUrl.urlUploadRoot}/${LQUrl.urlServerApp}/${picturePath}?user_token=${token}&file_id=`;
      return entriesOf(user.id, wishes, timeOf(request.create_time)).map((entry) => ({
        id: entry.id,
        goods_image: entry.img && pictures + entry.img,
        goods_title: entry.title,
        goods_price: yuan(library.goods.of(things.byId(entry.goods_id)).price),
        goods_popularity: String(entry.recommend),
        creat_time: cursorOf(entry.time),
      }));
    },

    DeleteFavoriteItem: ({ user, request }) => collections.remove(user.id, request.id),
  }),
];
