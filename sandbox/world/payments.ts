import { randomUUID } from 'node:crypto';
import { type Bill_Type, isAmount, PayErrorCode, PayWay } from '@/core/money';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { channels } from './channels';
import { type Account, accounts, checkCover, newOrderNumber, paidSince, transfer } from './ledger';
import { type Person, people } from './people';

/** Something that the cashier can settle. Its feature says what it costs and what follows. */
export interface Payable {
  /** The `order_id` that the app pays with. */
  id: string;
  number: string;
  ownerId: string;
  title: string;
  description?: string;
  billType?: Bill_Type;
  /** Asked anew at every attempt: a seller may change the price. */
  amount(): number;
  /** Where the money goes, mostly `accounts.held(id)`. An account of points is paid in points. */
  to: Account;
  /** Why it cannot be paid now, if so: cancelled, expired, sold out. */
  refusal?(): string | undefined | false;
  /** May refuse just before so much is taken from a balance. A channel shows the amount itself. */
  checkAmount?(amount: number): void;
  /** All three when left out. */
  ways?: readonly PayWay[];
  /** The password-free limit does not cover it. */
  needsPassword?: boolean;
  /** Runs once, after the money has moved. It must not refuse. */
  onPaid?(payment: Payment): void;
}

interface Payment {
  readonly way: PayWay;
  readonly from: Account;
  readonly amount: number;
  readonly time: number;
  refunded: number;
}

const payables = new Map<string, Payable>();
const made = new Map<string, Payment>();

const isInPoints = ({ to }: Payable) => to.unit === 'points';

const refusalOf = (payable: Payable) => (made.has(payable.id) ? '订单已支付' : payable.refusal?.());

function toBePaid(person: Person, id: string, way: number): Payable {
  const payable = payables.get(id);
  if (payable?.ownerId !== person.id) throw new Refusal('订单不存在');
  const refusal = refusalOf(payable);
  if (refusal) throw new Refusal(refusal);
  const ways = isInPoints(payable) ? [PayWay.PayWay_AppPay] : payable.ways;
  if (!(ways ?? Object.values(PayWay)).includes(way as PayWay)) {
    throw new Refusal('该订单不支持此支付方式');
  }
  return payable;
}

const reasonOf = ({ id, number, title, description, billType }: Payable) => ({
  title,
  description,
  type: billType,
  orderId: id,
  orderNumber: number,
});

function settle(payable: Payable, way: PayWay, from: Account): void {
  const payment = { way, from, amount: payable.amount(), time: Date.now(), refunded: 0 };
  transfer(from, payable.to, payment.amount, reasonOf(payable));
  made.set(payable.id, payment);
  payable.onPaid?.(payment);
}

/** These three codes come without a message: the app answers them by asking for the password. */
function checkPasswordFree({ passwordFree }: Person, payable: Payable): void {
  if (!passwordFree.isOn) throw new Refusal('', PayErrorCode.ERROR_Pay_Password_No_Post);
  if (payable.needsPassword || isInPoints(payable)) {
    throw new Refusal('', PayErrorCode.Error_Pay_Exemption_Limit_Not_Options);
  }
  if (passwordFree.used + payable.amount() > passwordFree.limit) {
    throw new Refusal('', PayErrorCode.Error_Pay_Exemption_Limit_Not_Enough);
  }
}

/** Everything that is paid for, whichever feature sells it: at most once, and only by its owner. */
export const payments = {
  expect(payable: Payable): void {
    payables.set(payable.id, payable);
  },

  /** How it was paid; nothing while it is not. */
  of: (id: string): Readonly<Payment> | undefined => made.get(id),

  ownerOf: (id: string) => payables.get(id)?.ownerId,

  /** An empty proof asks to pay within the password-free limit. */
  byBalance(person: Person, id: string, proof: string, time: string): void {
    const payable = toBePaid(person, id, PayWay.PayWay_AppPay);
    const from = isInPoints(payable) ? accounts.points(person.id) : accounts.balance(person.id);
    const amount = payable.amount();
    if (!person.hasPayPassword) person.checkPayPassword(proof, time);
    payable.checkAmount?.(amount);
    checkCover(from, amount);
    if (proof) {
      person.checkPayPassword(proof, time);
    } else {
      checkPasswordFree(person, payable);
      person.passwordFree.used += amount;
    }
    settle(payable, PayWay.PayWay_AppPay, from);
  },

  /** Nothing moves until the channel tells that the person has paid there. */
  byChannel(person: Person, id: string, way: number) {
    if (way !== PayWay.PayWay_AliPay && way !== PayWay.PayWay_WxPay) {
      throw new Refusal('不支持的支付方式');
    }
    const payable = toBePaid(person, id, way);
    const amount = payable.amount();
    if (!isAmount(amount) || amount === 0) throw new Refusal('金额不正确');
    return channels.prepare(way, {
      title: payable.title,
      amount,
      isOpen: () => !refusalOf(payable) && payable.amount() === amount,
      paid: () => settle(payable, way, accounts.channel(way, person.id)),
    });
  },

  /** For seeds, controls and logic tests: pays as the owner would have, without the questions. */
  inOwnersPlace(id: string, way: PayWay = PayWay.PayWay_AppPay): void {
    const owner = people.find(payments.ownerOf(id) ?? '');
    const payable = toBePaid(owner, id, way);
    const own = isInPoints(payable) ? accounts.points(owner.id) : accounts.balance(owner.id);
    settle(payable, way, way === PayWay.PayWay_AppPay ? own : accounts.channel(way, owner.id));
  },

  /**
   * Sends money back the way it came: all that is left of it, unless an amount is given.
   * `from` names where it lies when it has been passed on since.
   */
  refund(id: string, { amount, from }: { amount?: number; from?: Account } = {}): void {
    const [payable, payment] = [payables.get(id), made.get(id)];
    if (!payable || !payment) {
      throw new Refusal('订单尚未支付', PayErrorCode.ERROR_Pay_Can_Not_Refund);
    }
    const left = payment.amount - payment.refunded;
    const back = amount ?? left;
    if (!isAmount(back)) throw new Refusal('退款金额不正确', PayErrorCode.Error_Refund_Num_Wrong);
    if (back > left) {
      throw new Refusal('退款金额不能超过实付金额', PayErrorCode.Error_Refund_To_Much);
    }
    const reason = { ...reasonOf(payable), title: `退款-${payable.title}` };
    transfer(from ?? payable.to, payment.from, back, reason);
    payment.refunded += back;
  },
};

/** Plays the story of an order. One that was placed in the past is paid a moment after that. */
export function paidSoonAfter<T extends { id: string }>(
  placed: number | undefined,
  story: () => T,
): T {
  const time = placed && placed + 42_000;
  const order = paidSince(time, story);
  if (time) Object.assign(payments.of(order.id) ?? {}, { time });
  return order;
}

addControls({
  /** Something for a person to pay to the platform. The answer opens the cashier. */
  payable: (order: { owner: string; amount: number; title?: string; needsPassword?: boolean }) => {
    const { owner, amount, title = '商品', needsPassword } = order;
    const [id, number] = [randomUUID(), newOrderNumber()];
    const ownerId = people.named(owner).id;
    const to = accounts.platform;
    payments.expect({ id, number, ownerId, title, amount: () => amount, to, needsPassword });
    return { order_id: id, order_number: number, order_amount: amount };
  },

  /** An order is paid elsewhere, as in another window. */
  pay: ({ order, way }: { order: string; way?: PayWay }) => payments.inOwnersPlace(order, way),
});
