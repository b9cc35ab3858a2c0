import { getFormatDateStr } from '@/core/dateFormat';
import { PayWay } from '@/core/money';
import { accounts, type Entry } from './ledger';

/** An entry of the ledger as one person sees it. */
export interface Bill extends Entry {
  readonly hasLeft: boolean;
  readonly way: PayWay;
  /** `yyyy-MM-dd hh:mm:ss`, never the same for two bills of a person: the app pages by it. */
  readonly shownTime: string;
}

/** What has moved a person's balance, and what they paid by a channel; the newest first. */
export function billsOf(personId: string, balance = accounts.balance(personId)): Bill[] {
  const outside = [PayWay.PayWay_AliPay, PayWay.PayWay_WxPay].map((way) =>
    accounts.channel(way, personId),
  );
  const own = [balance, ...outside];
  const entries = [...new Set(own.flatMap((account) => account.entries))];
  let second = 0;
  return entries
    .sort((one, other) => one.time - other.time)
    .map((entry) => {
      second = Math.max(Math.floor(entry.time / 1000), second + 1);
      return {
        ...entry,
        hasLeft: !own.includes(entry.to),
        way: entry.from.way ?? entry.to.way ?? PayWay.PayWay_AppPay,
        shownTime: getFormatDateStr(second * 1000),
      };
    })
    .reverse();
}
