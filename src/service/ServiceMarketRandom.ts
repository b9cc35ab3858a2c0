import { BaseResponse, required } from '@/core/records';
import { ask, call, picture, serviceClient } from '@/core/serviceClient';
import {
  ActivityRules,
  RequestGetSimpleGoodInfo,
  ResponseGetSimpleGoodInfoData,
  ResponsePayAndGetGoodQueue,
  ResponsePrizeList,
} from './records/draws';

export const PhonePlatform = {
  PhonePlatform_UnSet: 0,
  PhonePlatform_Ios: 1,
  PhonePlatform_Android: 2,
} as const;

export class RequestGetNewRule {
  phone_platform: number = PhonePlatform.PhonePlatform_UnSet;
}

export class ResponseGetRuleData extends ActivityRules {
  /** The balance covers one draw. */
  account_is_enough = false;
  /** The password-free limit covers one draw. */
  exemption_is_enough = false;
  is_exemption_password = false;
  /** The price of one draw, in fen. */
  once_money = required(0);
  is_set_pay_password = false;
  /** The draws left today. Only iPhones count them. */
  play_count = 0;
}

export class ResponseGetRule extends BaseResponse {
  data = new ResponseGetRuleData();
}

export class RequestPayAndGetGoodQueue {
  activity_id = '';
  /** The digest, and the time that went into it. */
  pay_password = '';
  post_time = '';
  /** Of the draw in progress; empty for a new one. */
  order_id = '';
  /** The card that pays, if one does. */
  card_bag_id = '';
}

export class ResponseGetSimpleGoodInfo extends BaseResponse {
  data = new ResponseGetSimpleGoodInfoData();
}

/** The random purchase: a fixed price for one of eight prizes. */
export class ServiceMarketRandom extends serviceClient('serviceMarketRandom', {
  GetRuleNew: call(RequestGetNewRule, ResponseGetRule),
  PayAndGetGoodQueue: call(RequestPayAndGetGoodQueue, ResponsePayAndGetGoodQueue),
  GetSimpleGoodInfo: call(RequestGetSimpleGoodInfo, ResponseGetSimpleGoodInfo),
  GetMarketRandomPrizeListNew: ask(ResponsePrizeList),
  DownloadADImage: picture,
}) {}
