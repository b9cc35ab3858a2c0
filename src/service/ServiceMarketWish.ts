import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';
import {
  ActivityRules,
  RequestGetSimpleGoodInfo,
  ResponseGetRuleDataGood,
  ResponseGetSimpleGoodInfoData,
  ResponsePayAndGetGoodQueue,
  ResponsePrizeList,
} from './records/draws';

export class ResponseGetRuleWishDataGood extends ResponseGetRuleDataGood {
  type = 0;
}

export class ResponseGetRuleWishData extends ActivityRules {
  override goods = listOf(ResponseGetRuleWishDataGood);
  /** The draws that are left. */
  count = 0;
  /** The address of a shop page outside the app, if there is one. */
  random_shop = '';
}

export class ResponseGetRuleWish extends BaseResponse {
  data = new ResponseGetRuleWishData();
}

export class ResponseGetSimpleGoodInfoWishData extends ResponseGetSimpleGoodInfoData {
  type = 0;
  empty = false;
}

export class ResponseGetSimpleGoodInfoWish extends BaseResponse {
  data = new ResponseGetSimpleGoodInfoWishData();
}

/** The wish space: free draws, as many as the server allows. */
export class ServiceMarketWish extends serviceClient('serviceMarketWish', {
  GetRuleNew: ask(ResponseGetRuleWish),
  PayAndGetGoodQueue: ask(ResponsePayAndGetGoodQueue),
  GetSimpleGoodInfo: call(RequestGetSimpleGoodInfo, ResponseGetSimpleGoodInfoWish),
  GetMarketWishListNew: ask(ResponsePrizeList),
}) {}
