/*
 * Shows a merchant's balance, bills and withdrawals, and applies for a new withdrawal. Each entry
 * in the closing table pairs its classes with a Chinese title and description, which tell what a
 * user loses when that permission is taken away. `ApplyWithdraw` is the one entry declared with
 * `callOnce`, and it shares `RequestFund` with the order service.
 */
import { BaseResponse, listOf, ResponseText, required } from '@/core/records';
import { ask, call, callOnce, serviceClient } from '@/core/serviceClient';
import { RequestFund } from './records/RequestFund';

export class BalanceAccount {
  /**
   * Amounts of money in these answers are wrapped in `required`, while the other fields have plain
   * defaults.
   */
  account_balance = required(0);
  account_frozen = required(0);
  /** `Certified_Status` */
  certified_status = 0;
}

export class ResponseBalanceAccount extends BaseResponse {
  data = new BalanceAccount();
}

export class RequestGetBusinessBills {
  /** `GetBillType` */
  bill_type = 0;
  timestamp = 0;
  search_text = '';
}

export class ResponseGetBusinessBillsdData {
  bill_id = '';
  bill_name = '';
  order_number = '';
  time = '';
  /**
   * Read it together with `is_income`: a row with 20 here and `is_income` true is 20 that has left
   * the account.
   */
  money = required(0);
  /** Despite its name, true for money that has left. */
  is_income = false;
  timestamp = 0;
}

export class ResponseGetBusinessBills extends BaseResponse {
  data = listOf(ResponseGetBusinessBillsdData);
}

export class RequestGetWithdrawList {
  timestamp = 0;
}

export class ResponseGetWithdrawListData {
  id = '';
  order_number = '';
  /** `PayWay` */
  withdraw_platform = 0;
  create_time = '';
  withdraw_money = required(0);
  /** 0 while it is under way. */
  withdraw_type = 0;
  timestamp = 0;
}

export class ResponseGetWithdrawList extends BaseResponse {
  data = listOf(ResponseGetWithdrawListData);
}

/** The money of a merchant. */
export class ServiceFundsManager extends serviceClient('serviceFundsManager', {
  GetAccountMoney: ask(ResponseBalanceAccount, {
    title: '获取商户账户金额',
    description: '获取商户账户金额数据，取消这个权限用户将查看不到账户金额',
  }),
  GetBusinessBills: call(RequestGetBusinessBills, ResponseGetBusinessBills, {
    title: '账单信息',
    description: '获取商户账户账单数据，取消这个权限用户将查看不到账单金额',
  }),
  GetWithdrawList: call(RequestGetWithdrawList, ResponseGetWithdrawList, {
    title: '提现列表',
    description: '获取商户账户提现列表数据，取消这个权限用户将查看不到提现信息',
  }),
  ApplyWithdraw: callOnce(RequestFund, ResponseText, {
    title: '申请提现',
    description: '商户账户申请提现，取消这个权限用户不能申请提现',
  }),
}) {}
