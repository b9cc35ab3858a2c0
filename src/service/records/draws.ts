import { BaseResponse, listOf, required } from '@/core/records';

/** A prize on the board. */
export class ResponseGetRuleDataGood {
  /** Its id in the rights market. */
  store_id = '';
  name = '';
  image = '';
  /** A tap on it opens its detail. */
  can_click = false;
}

/** What both games tell of their activity. The times are those of its current period. */
export class ActivityRules {
  activity_id = '';
  rule_title = '';
  rule_context = '';
  start_time = '';
  end_time = '';
  closed = false;
  /** Eight, clockwise from the top left. */
  goods = listOf(ResponseGetRuleDataGood);
}

export class ResponsePayAndGetGoodQueueData {
  id = '';
  order_id = required('');
  /** The prize that was won. */
  store_id = '';
}

export class ResponsePayAndGetGoodQueue extends BaseResponse {
  data = new ResponsePayAndGetGoodQueueData();
}

export class RequestGetSimpleGoodInfo {
  order_id = '';
}

export class ResponseGetSimpleGoodInfoData {
  store_id = '';
  /** What the result dialog says. */
  title = '';
  image = '';
}

export class ResponsePrizeListData {
  /** Its id in the rights market. */
  id = '';
  image_id = '';
  name = '';
  count = 0;
}

export class ResponsePrizeList extends BaseResponse {
  data = listOf(ResponsePrizeListData);
}
