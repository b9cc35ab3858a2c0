import { getFormatDateStr } from '@/core/dateFormat';
import { day } from '@/core/durations';
import { Bill_Type } from '@/core/money';
import { ServiceBill } from '@/service/ServiceBill';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';

interface Entry {
  id: string;
  /** By the server's clock, as a text that grows with time. */
  time: string;
  /** In fen; nothing for whatever else a person's bills tell of. */
  withdrawn?: number;
}

/** Begins a page of bills ahead of the newest, however slow the phone's clock is. */
export const tomorrow = () => getFormatDateStr(Date.now() + day);

/** Where an account's withdrawals stand, the newest first; nothing when it cannot be asked. */
async function readPage(isBusiness: boolean, before?: string): Promise<Entry[] | undefined> {
  if (isBusiness) {
    const request = { timestamp: Number(before ?? 0) };
    const { success, data } = await new ServiceFundsManager().callGetWithdrawList(request);
    if (!success) return undefined;
    return data.map((row) => ({
      id: row.id,
      time: String(row.timestamp),
      withdrawn: row.withdraw_money,
    }));
  }
  const { success, data } = await new ServiceBill().callGetBill({ time: before ?? tomorrow() });
  if (!success) return undefined;
  return data.map(({ id, time, type, money, is_income: hasLeft }) => ({
    id,
    time,
    withdrawn: hasLeft && type === Bill_Type.Bill_Type_Withdraw ? money : undefined,
  }));
}

/**
 * Asked just before a withdrawal, whose request has no id of its own. The answer finds out whether
 * one of so many fen has joined those that stood there.
 */
export async function watchWithdrawals(isBusiness: boolean, amount: number) {
  const known = await readPage(isBusiness);
  if (!known) return undefined;
  const since = known[0]?.time ?? '';
  const isNew = ({ id, time }: Entry) => time >= since && known.every((one) => one.id !== id);

  return async function hasJoined(before?: string): Promise<boolean | undefined> {
    const page = await readPage(isBusiness, before);
    if (page?.some((entry) => entry.withdrawn === amount && isNew(entry))) return true;
    const last = page?.at(-1);
    // Much may have come in meanwhile.
    return last && isNew(last) ? hasJoined(last.time) : page && false;
  };
}
