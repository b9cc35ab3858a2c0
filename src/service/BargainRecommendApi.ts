import { dataClient, post } from '@/core/dataClient';
import { listOf } from '@/core/records';

class CommodityFact {
  key = '';
  value = '';
}

/** What may be said of goods, and how many people say it. */
export class CommodityImpression {
  id = '';
  title = '';
  count = '';
  isChosen = false;
}

/** Goods that people have recommended. Pictures are whole addresses. */
export class Commodity {
  image = '';
  title = '';
  /** A small picture beside the title. */
  share = '';
  peopleNumber = '';
  /** The chance of winning it. */
  percentage = '';
  /** In yuan. */
  price = '';
  detailImage = '';
  facts = listOf(CommodityFact);
  impressions = listOf(CommodityImpression);
}

/** The older client of the recommendations; the lists use `ServiceBargainRecommend`. */
export class BargainRecommendApi extends dataClient('serviceBargainRecommend', {
  callGetMyRecommend: post(
    'GetMyRecommend',
    (timestamp = 0, recommend_type = 0, screening_type = 0) => ({
      timestamp,
      recommend_type,
      screening_type,
    }),
  ),
  callDeleteMyRecommend: post('DeleteMyRecommend', (id = '') => ({ id })),
  callGetCommodityDetail: post('GetCommodityDetail', (id = '') => ({ id })).giving(
    () => new Commodity(),
  ),
  callPostRecommend: post('PostRecommend', (id = '', is_recommend = false) => ({
    id,
    is_recommend,
  })),
  callPostCommodityImpression: post('PostCommodityImpression', (id = '', impression_id = '') => ({
    id,
    impression_id,
  })),
  callGetHotRecommend: post('GetHotRecommend'),
  callGetNextHotRecommend: post('GetNextHotRecommend', (last_ranking = 0) => ({ last_ranking })),
  callAddMyRecommend: post(
    'AddMyRecommend',
    (goods_id = '', recommend_type = 0, goods_type = 0) => ({
      goods_id,
      recommend_type,
      goods_type,
    }),
  ),
}) {}
