import { BaseResponse, listOf, ResponseText, required } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';

export const UserMarketRandomActivityType = {
  UserMarketRandomActivityType_noset: 0,
  UserMarketRandomActivityType_random_shop: 1,
  UserMarketRandomActivityType_wish_shop: 2,
  UserMarketRandomActivityType_Article: 3,
  UserMarketRandomActivityType_AdvertLottery: 4,
  UserMarketRandomActivityType_IntegralStore: 5,
} as const;

export class RequestUserAccountScore {
  /** `UserMarketRandomActivityType` */
  type = 0;
}

export class GoodInfo {
  id = '';
  name = '';
  image = '';
  /** In points, for one copy. */
  price = 0;
  account = 0;
  validity = '';
  status = 0;
}

export class ScoreActiveList {
  active_id = '';
  good_list = listOf(GoodInfo);
}

export class AccountScore {
  score_balance = required(0);
  active_detail = new ScoreActiveList();
}

export class ResponseUserAccountScore extends BaseResponse {
  data = new AccountScore();
}

export class RequestExchangeScore {
  active_id = '';
  good_id = '';
  count = 0;
}

/** The most copies of one exchange. */
export const mostExchanged = 100;

export class ServiceUserAccountScore extends serviceClient('serviceUserAccountScore', {
  QueryScore: call(RequestUserAccountScore, ResponseUserAccountScore),
  ExchangeScore: callOnce(RequestExchangeScore, ResponseText),
}) {}
