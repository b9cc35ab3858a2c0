import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

/** In cents; the days are those of this week. */
export class ResponseIncomeMoneyData {
  week_income = 0;
  month_income = 0;
  history_income = 0;
  monday_income = 0;
  tuesday_income = 0;
  wednesday_income = 0;
  thursday_income = 0;
  friday_income = 0;
  saturday_income = 0;
  sunday_income = 0;
}

export class ResponseIncomeMoney extends BaseResponse {
  data = new ResponseIncomeMoneyData();
}

class RequestThisMonthIncomeMoney {
  /** That of the last row held; empty for the first page. */
  create_time = '';
}

export class ResponseThisMonthIncomeMoneyData {
  id = '';
  /** A whole address, not an id. */
  goods_image = '';
  goods_title = '';
  useful_time = '';
  trading_time = '';
  goods_price = 0;
  goods_number = 0;
  create_time = '';
  goods_content = '';
}

export class ResponseThisMonthIncomeMoney extends BaseResponse {
  data = listOf(ResponseThisMonthIncomeMoneyData);
}

/** What the user's store has earned. */
export class ServiceStoreIncome extends serviceClient('serviceStoreIncome', {
  GetIncomeMoneyInfo: ask(ResponseIncomeMoney),
  GetThisMonthIncomeMoneyList: call(RequestThisMonthIncomeMoney, ResponseThisMonthIncomeMoney),
}) {}
