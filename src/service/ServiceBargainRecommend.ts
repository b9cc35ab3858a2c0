import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

/** Where an entry of the user's collection comes from. */
export const MyRecommendSourceType = {
  MyRecommendSourceType_unset: 0,
  MyRecommendSourceType_Store: 1,
  MyRecommendSourceType_Payment: 2,
  /** A vote. */
  MyRecommendSourceType_Random: 3,
  MyRecommendSourceType_WishShop: 4,
  MyRecommendSourceType_Explore: 5,
  MyRecommendSourceType_Subscribe: 6,
  MyRecommendSourceType_Seller: 7,
} as const;

export const MyRecommendGoodsType = {
  MyRecommendGoodsType_Goods: 0,
  MyRecommendGoodsType_Card: 1,
  MyRecommendGoodsType_Coupons: 2,
  MyRecommendGoodsType_App_All: 10000,
} as const;

export class RequestGetMyRecommend {
  /** The `time` of the last entry held, 0 for the first page. */
  timestamp = 0;
  /** `MyRecommendSourceType` */
  recommend_type = 0;
}

export class ResponseMyRecommendData {
  /** The entry's own. */
  id = '';
  /** That of what was collected. */
  goods_id = '';
  /** `MyRecommendSourceType` */
  type = 0;
  /** `ScanCodeType` */
  scanner_type = 0;
  code_id = '';
  title = '';
  info = '';
  color = '';
  recommend = 0;
  img = '';
  is_recommend = false;
  time = 0;
  /** An offer's `UserMarketPaymentType`. */
  data_type = 0;
  image_ids: string[] = [];
}

export class ResponseMyRecommend extends BaseResponse {
  data = listOf(ResponseMyRecommendData);
}

export class RequestDeleteMyRecommend {
  id = '';
}

export class RequestAddMyRecommend {
  /** `MyRecommendSourceType` */
  recommend_type = 0;
  data_id = '';
}

export class ResponseGetHotRecommendListData {
  id = '';
  scanner_type = 0;
  title = '';
  code_id = '';
  place = '';
  unit = '';
  size = '';
  img = '';
  recommend = 0;
  browse = 0;
  ranking = 0;
}

export class ResponseGetHotRecommend extends BaseResponse {
  data = listOf(ResponseGetHotRecommendListData);
}

export class RequestGetNextHotRecommend {
  /** The `ranking` of the last row held, 0 for the first page. */
  last_ranking = 0;
}

/** What the user has collected, wished and voted for, and what is voted for most. */
export class ServiceBargainRecommend extends serviceClient('serviceBargainRecommend', {
  GetMyRecommend: call(RequestGetMyRecommend, ResponseMyRecommend),
  DeleteMyRecommend: call(RequestDeleteMyRecommend, BaseResponse),
  GetHotRecommend: ask(ResponseGetHotRecommend),
  GetNextHotRecommend: call(RequestGetNextHotRecommend, ResponseGetHotRecommend),
  AddMyRecommend: call(RequestAddMyRecommend, BaseResponse),
}) {}
