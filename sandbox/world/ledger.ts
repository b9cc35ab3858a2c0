import { randomInt, randomUUID } from 'node:crypto';
import { Format } from '@/core/dateFormat';
import { minute } from '@/core/durations';
import { Bill_Type, isAmount, PayErrorCode, PayWay } from '@/core/money';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { nextTime } from './paging';

type Unit = 'fen' | 'points';

/** Where money or points lie. Only `transfer` changes what it holds. */
export interface Account {
  readonly unit: Unit;
  readonly amount: number;
  /** The oldest first. */
  readonly entries: readonly Entry[];
  /** Money comes into the world from these, so they alone go below 0. */
  readonly isSource?: boolean;
  /** Of an account at Alipay or WeChat Pay. */
  readonly way?: PayWay;
  /** Of held money: the account beside which its owner sees it as frozen. */
  readonly frozenIn?: Account;
}

/** What a bill says of a transfer. */
interface Reason {
  title: string;
  /** An online purchase when left out. */
  type?: Bill_Type;
  /** The goods or the service; the title when left out. */
  description?: string;
  orderId?: string;
  orderNumber?: string;
  /** For seeds, which tell of the past. */
  time?: number;
}

export interface Entry extends Required<Reason> {
  readonly id: string;
  readonly from: Account;
  readonly to: Account;
  readonly amount: number;
}

type Booked = Omit<Account, 'amount' | 'entries'> & { amount: number; entries: Entry[] };

const book = new Map<string, Booked>();

function account(key: string, traits: Partial<Booked> = {}): Account {
  const opened = book.get(key) ?? { unit: 'fen', amount: 0, entries: [], ...traits };
  book.set(key, opened);
  return opened;
}

/** Every account opens when it is first named. */
export const accounts = {
  /** Takes fees and stakes, gives prizes and what tickets are worth. */
  platform: account('platform', { isSource: true }),
  /** Where withdrawals have gone. */
  paidOut: account('paid out'),
  /** Gives points and takes them back. */
  pointsPool: account('points', { unit: 'points', isSource: true }),

  balance: (personId: string) => account(`balance ${personId}`),
  /** A merchant's takings, kept apart from their own balance. */
  funds: (personId: string) => account(`funds ${personId}`),
  points: (personId: string) => account(`points ${personId}`, { unit: 'points' }),
  /** What a person has at Alipay or WeChat Pay, which is none of our business and never runs out. */
  channel: (way: PayWay, personId: string) =>
    account(`channel ${way} ${personId}`, { way, isSource: true }),
  /** Belongs to nobody until the trade ends. The traits count when it is first named. */
  held: (tradeId: string, traits?: Pick<Partial<Account>, 'frozenIn' | 'unit'>) =>
    account(`held ${tradeId}`, traits),
};

/** As people read it out on the phone: the day and twelve digits. */
export const newOrderNumber = (time = Date.now()) =>
  Format(new Date(time), 'yyyyMMdd') + randomInt(1e11, 1e12);

/** Refuses what `transfer` would refuse, for a move that must know before it changes anything. */
export function checkCover(from: Account, amount: number): void {
  if (!isAmount(amount)) throw new Refusal('金额不正确');
  if (from.isSource || from.amount >= amount) return;
  const message = from.unit === 'points' ? '积分不足' : '余额不足';
  throw new Refusal(message, PayErrorCode.Error_Money_Not_Enough);
}

/** While a seed tells of the past: when its next transfer takes place. */
let past: number | undefined;

/** What is paid in this story begins at that time, if it has one, and goes on every half hour. */
export function paidSince<T>(time: number | undefined, story: () => T): T {
  past = time;
  try {
    return story();
  } finally {
    past = undefined;
  }
}

function timeOfTransfer(): number {
  if (past === undefined) return nextTime();
  const time = Math.min(past, Date.now());
  past += 31.7 * minute;
  return time;
}

/** The one way in which money and points move: wholly or not at all. 0 leaves no entry. */
export function transfer(from: Account, to: Account, amount: number, reason: Reason): void {
  if (from.unit !== to.unit || from === to) throw new Error(`no such transfer: ${reason.title}`);
  checkCover(from, amount);
  if (amount === 0) return;
  const { title, time = timeOfTransfer() } = reason;
  const entry: Entry = {
    id: randomUUID(),
    from,
    to,
    amount,
    title,
    time,
    type: reason.type ?? Bill_Type.Bill_Type_OnlineCost,
    description: reason.description ?? title,
    orderId: reason.orderId ?? '',
    orderNumber: reason.orderNumber ?? newOrderNumber(time),
  };
  for (const [side, change] of [
    [from as Booked, -amount],
    [to as Booked, amount],
  ] as const) {
    side.amount += change;
    side.entries.push(entry);
  }
}

const total = (some: readonly Account[]) => some.reduce((sum, { amount }) => sum + amount, 0);

/** What is still held and shows as frozen beside an account. */
export const heldFor = (owner: Account): Account[] =>
  [...book.values()].filter(({ frozenIn, amount }) => frozenIn === owner && amount > 0);

export const frozenIn = (owner: Account) => total(heldFor(owner));

/** The sums are 0 and nothing is overdrawn, whatever has happened. */
export function audit() {
  const all = [...book.values()];
  return {
    sum: total(all.filter(({ unit }) => unit === 'fen')),
    pointsSum: total(all.filter(({ unit }) => unit === 'points')),
    overdrawn: all.filter(({ isSource, amount }) => !isSource && amount < 0).length,
  };
}

addControls({
  /** The audit, and with a person's id also what that person has. */
  ledger: ({ of }: { of?: string }) => ({
    ...audit(),
    ...(of && {
      balance: accounts.balance(of).amount,
      frozen: frozenIn(accounts.balance(of)),
      funds: accounts.funds(of).amount,
      points: accounts.points(of).amount,
      paidByAlipay: 0 - accounts.channel(PayWay.PayWay_AliPay, of).amount,
      paidByWeChat: 0 - accounts.channel(PayWay.PayWay_WxPay, of).amount,
    }),
  }),
});
