/*
 * Serves votes for goods and personal wish lists, which are both entries in `collections` told
 * apart by their source. Votes counted over all people give the popularity in a person's list, the
 * hot ranking and the share shown with a commodity. Impressions are kept apart, in a map of this
 * module. Two generations of clients reach the same entries: the older favourites service reads
 * the wishes through the same paging, but with a text cursor instead of a number.
 */
import { LQUrl } from '@/core/config';
import { getFormatDateStr } from '@/core/dateFormat';
import { yuan } from '@/core/money';
import { readTime } from '@/core/offerTerms';
import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { ListLength } from '@/core/Util';
import { BargainRecommendApi } from '@/service/BargainRecommendApi';
import {
  MyRecommendSourceType,
  RequestAddMyRecommend,
  ServiceBargainRecommend,
} from '@/service/ServiceBargainRecommend';
import { ServiceMyFavorite } from '@/service/ServiceMyFavorite';
import { Refusal } from '../refusal';
import { pictureAddress } from '../replies/pictureAddress';
import { serve } from '../serve';
import { collections } from '../world/collections';
import { library } from '../world/library';
import { pageOf } from '../world/paging';
import type { Thing } from '../world/things';
import { things } from '../world/things';

const { MyRecommendSourceType_Random: votes, MyRecommendSourceType_WishShop: wishes } =
  MyRecommendSourceType;

/**
 * Gives one page of a person's entries of one source, each with the votes of everybody for those
 * goods. Entries of another source, or without looks, are dropped before paging, so they take up
 * no room on a page.
 */
function entriesOf(personId: string, type: number, before: number) {
  const counts = collections.counts(votes);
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
      // Looked up after the cut, so only for the rows that are returned. Their places were
      // numbered before the filter: a ranking of 20 goes on with place 21.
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

/**
 * Reads back what cursorOf writes. A cursor without a fraction counts as the end of its second,
 * 1000 milliseconds on, whereas one that ends in `.250` adds just 250.
 */
function timeOf(cursor: string): number {
  const [second = '', milliseconds = 1000] = cursor.split('.');
  return readTime(second) + Number(milliseconds);
}

const picturePath = 'serviceCommonGoods/GetCommonImageData';

/** The older client names what it adds `goods_id`. */
class RequestOfEitherClient extends RequestAddMyRecommend {
  goods_id = '';
}

/**
 * Declared apart from the service's usual client so that the request is read with both id fields;
 * `data_id` is preferred and `goods_id` fills in when it is empty.
 */
const adding = serviceClient(ServiceBargainRecommend.service, {
  AddMyRecommend: call(RequestOfEitherClient, BaseResponse),
});

const impressionTitles = new Map([
  ['1', '质量很好'],
  ['2', '物有所值'],
  ['3', '包装精美'],
  ['4', '还会再买'],
]);

/** By the id of goods: the impression that each person has chosen. */
const impressions = new Map<string, Map<string, string>>();

/**
 * Lists every title, also those nobody has chosen, which get the count "0".
 */
function impressionsOf(goodsId: string, personId: string) {
  const chosen = impressions.get(goodsId) ?? new Map<string, string>();
  return [...impressionTitles].map(([id, title]) => ({
    id,
    title,
    count: String([...chosen.values()].filter((other) => other === id).length),
    isChosen: chosen.get(personId) === id,
  }));
}

/**
 * Goods without a price, or with a price of 0, take that of the book.
 */
const priceOf = (thing?: Thing) =>
  yuan(library.goods.of(thing).price || library.books.of(thing).price);

export default [
  serve(adding, {
    AddMyRecommend: ({ user, request }) =>
      collections.add(user.id, request.recommend_type, request.data_id || request.goods_id),
  }),

  serve(BargainRecommendApi, {
    GetCommodityDetail(asked) {
      const thing = things.find(asked.request.id);
      const counts = collections.counts(votes);
      const own = counts.get(thing.id) ?? 0;
      // With 3 votes out of 8 the percentage below is 37.5, rounded to 38%. Without any votes the
      // sum is 0, and dividing by 1 instead gives 0% rather than NaN.
      const all = [...counts.values()].reduce((sum, count) => sum + count, 0);
      const image = pictureAddress(asked, thing.picture);
      const { place, size, net_weight } = library.goods.of(thing);
      const facts = Object.entries({ 产地: place, 规格: size, 净含量: net_weight });
      return {
        title: thing.title,
        image,
        detailImage: image,
        peopleNumber: String(own),
        percentage: `${Math.round((100 * own) / (all || 1))}%`,
        price: priceOf(thing),
        facts: facts.flatMap(([key, value]) => (value ? [{ key, value }] : [])),
        impressions: impressionsOf(thing.id, asked.user.id),
      };
    },

    PostRecommend({ user, request: { id, is_recommend } }) {
      if (is_recommend) return collections.add(user.id, votes, id);
      // The request names the goods, but removing needs the id of the entry itself. Taking back a
      // vote that was never given does nothing.
      const vote = collections
        .of(user.id)
        .find((one) => one.source === votes && one.goodsId === id);
      if (vote) collections.remove(user.id, vote.id);
    },

    PostCommodityImpression({ user, request: { id, impression_id } }) {
      if (!impressionTitles.has(impression_id)) throw new Refusal('请选择印象');
      const chosen = impressions.get(things.find(id).id) ?? new Map<string, string>();
      // `set` returns the map, so this stores the choice and a newly made map in one go. A person
      // has one key in it, so a second choice replaces the first.
      impressions.set(id, chosen.set(user.id, impression_id));
    },
  }),

  serve(ServiceBargainRecommend, {
    DeleteMyRecommend: ({ user, request }) => collections.remove(user.id, request.id),

    GetMyRecommend: ({ user, request }) =>
      entriesOf(user.id, request.recommend_type, request.timestamp),

    GetHotRecommend: () => hotAfter(0),
    GetNextHotRecommend: ({ request }) => hotAfter(request.last_ranking),
  }),

  // The older way to the same wish list.
  serve(ServiceMyFavorite, {
    GetMyFavoriteList({ user, token, origin, request }) {
      // Ends in `file_id=` so that the picture of each entry can simply be appended; an entry
      // without a picture keeps its empty value.
      const pictures = `${origin}/${LQUrl.urlUploadRoot}/${LQUrl.urlServerApp}/${picturePath}?user_token=${token}&file_id=`;
      return entriesOf(user.id, wishes, timeOf(request.create_time)).map((entry) => ({
        id: entry.id,
        goods_image: entry.img && pictures + entry.img,
        goods_title: entry.title,
        goods_price: priceOf(things.byId(entry.goods_id)),
        goods_popularity: String(entry.recommend),
        creat_time: cursorOf(entry.time),
      }));
    },

    DeleteFavoriteItem: ({ user, request }) => collections.remove(user.id, request.id),
  }),
];
