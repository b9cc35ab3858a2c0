import { getFormatDateStr } from '@/core/dateFormat';
import { day } from '@/core/durations';
import { Bill_Type } from '@/core/money';
import { ServiceBill } from '@/service/ServiceBill';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';

/** Begins a page of bills ahead of the newest, however slow or far west the phone's clock is. */
export const tomorrow = () => getFormatDateStr(Date.now() + day);

/** A merchant's withdrawals have a list of their own. */
export async function readFunds(before = '0') {
  const request = { timestamp: Number(before) };
  const { success, data } = await new ServiceFundsManager().callGetWithdrawList(request);
  if (!success) return undefined;
  return data.map(({ id, timestamp, withdraw_money }) => ({
    id,
    time: String(timestamp),
    withdrawn: withdraw_money,
  }));
}

/** A person's stand among all bills. */
export async function readBills(before = tomorrow()) {
  const { success, data } = await new ServiceBill().callGetBill({ time: before });
  if (!success) return undefined;
  return data.map(({ id, time, type, money, is_income: hasLeft }) => ({
    id,
    time,
    withdrawn: hasLeft && type === Bill_Type.Bill_Type_Withdraw ? money : 0,
  }));
}
