import { HopeConcessional, UserMarketPaymentType } from './enumerations';
import { shortYuan, yuan } from './money';

/**
 * The terms of paying for another and of pooling a bill. A discount is the share of the bill that
 * is left to pay, in thousandths: 850 is 8.5折.
 */

const {
  UserMarketPaymentType_unset: unset,
  UserMarketPaymentType_PayForOther: payForOther,
  UserMarketPaymentType_PayTogether: payTogether,
  UserMarketPaymentType_WishPay: wishPay,
  UserMarketPaymentType_WishPayTogether: wishTogether,
} = UserMarketPaymentType;

export const fullPrice = 1000;
export const mostMarginPercent = 50;

/** Published by somebody who has a discount; every other kind counts as a demand. */
export const isProvided = (kind: number) => kind === payForOther || kind === payTogether;
export const isDemanded = (kind: number) => kind === wishPay || kind === wishTogether;
export const isForOther = (kind: number) => kind === payForOther || kind === wishPay;
export const kindText = (kind: number) => (isForOther(kind) ? '代付' : '拼单');

/** By the two choices of the forms: to pay for another or to pool, to provide or to demand. */
export const kindOf = (trade: number, role: number): number =>
  [
    [payForOther, wishPay],
    [payTogether, wishTogether],
  ][trade]?.[role] ?? unset;

export const wrongDiscount = '请输入正确的折扣';

/** From 1折 to 10折, the full price. */
export const isDiscount = (discount: number) => discount >= fullPrice / 10 && discount <= fullPrice;

export interface Concession {
  /** 0 for none. */
  concessional_discount: number;
  /** In fen, taken off after the discount. */
  concessional_money: number;
}

export const concessionOf = (discount: number, money: number): Concession => ({
  concessional_discount: discount,
  concessional_money: money,
});

/** A demand hopes for one of the two, by its `HopeConcessional`. */
export const hopedConcession = (hope: number, value: number) =>
  hope === HopeConcessional.HopeConcessional_discount
    ? concessionOf(value, 0)
    : concessionOf(0, value);

/** What is left of a bill, with parts of a fen, and below 0 where the concession is too large. */
export const exactPrice = (
  total: number,
  { concessional_discount, concessional_money }: Concession,
) => (total * (concessional_discount || fullPrice)) / fullPrice - concessional_money;

export const priceOf = (total: number, concession: Concession) =>
  Math.max(0, Math.round(exactPrice(total, concession)));

/** The deposit in fen. A provider's `margin` is a percent of the price, a demand's is fen already. */
export const depositOf = (kind: number, margin: number, price: number) =>
  isProvided(kind) ? Math.floor((margin * price) / 100) : margin;

/** A money field reports hundredths of what is typed: percent for a provider, yuan for a demand. */
export const marginFromField = (kind: number, hundredths: number) =>
  isProvided(kind) ? hundredths / 100 : hundredths;

export function marginInField(kind: number, margin: number): string {
  if (margin === 0) return '';
  return isProvided(kind) ? String(margin) : shortYuan(margin);
}

type Words = (discount: string, money: string) => [both: string, discount: string, money: string];

/** Each place has its own words for a concession. */
const wordings = {
  usual: (d, m) => [`${d}折再减${m}元`, `${d}折`, `${m}￥`],
  applying: (d, m) => [`${d}折再减${m}元`, `${d}折起`, `${m}￥`],
  publishing: (d, m) => [`${d}折后再减${m}`, `${d}折`, `直减${m}元`],
  atShop: (d, m) => [`${d} 折再减${m} 元`, `${d}折`, `￥${m}`],
  pooledAtShop: (d, m) => [`${d} 折再减${m} 元`, `拼单折扣${d}折`, `拼单最高优惠￥${m}`],
} satisfies Record<string, Words>;

export function concessionText(
  { concessional_discount: discount, concessional_money: money }: Concession,
  wording: keyof typeof wordings = 'usual',
): string {
  const [both, onlyDiscount, onlyMoney] = wordings[wording](yuan(discount), yuan(money));
  if (discount) return money ? both : onlyDiscount;
  return money ? onlyMoney : '';
}

export const hopeText = (hope: number, value: number) =>
  yuan(value) + (hope === HopeConcessional.HopeConcessional_discount ? '折' : '￥');

export const limitText = (end: string) => end || '永久有效';

/** A time as offers carry it, "2026-03-05 09:30:00", by the local clock. NaN for anything else. */
export function readTime(text: string): number {
  const isTime = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(text);
  return isTime ? new Date(text.replace(' ', 'T')).getTime() : Number.NaN;
}
