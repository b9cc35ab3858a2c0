/*
 * Exercises payments, recharges, refunds, withdrawals, bills and reviews through the app's own
 * clients, then looks at the sandbox's ledger for the outcome. The helpers create people with
 * known means and orders to be paid. The caller set by `as` stays in force, so calls made outside
 * it still run as the last person. All tests share one sandbox, which is why each settles people
 * of its own.
 */
import { randomUUID } from 'node:crypto';
import { afterEach, expect, test, vi } from 'vitest';
import { getFormatDateStr } from '@/core/dateFormat';
import { AccountType, CardBagType } from '@/core/enumerations';
import { GetBillType, PayWay } from '@/core/money';
import { Util } from '@/core/Util';
import { ServiceAppPay } from '@/service/ServiceAppPay';
import { ServiceBill } from '@/service/ServiceBill';
import { ServiceCreateOrder } from '@/service/ServiceCreateOrder';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';
import { as, withSandbox } from '../testing';
import { billsOf } from '../world/bills';
import { cards } from '../world/cards';
import { channels } from '../world/channels';
import { accounts, audit, transfer } from '../world/ledger';
import { type Payable, payments } from '../world/payments';
import { type Person, people } from '../world/people';
import { reviews } from '../world/reviews';
import { stores } from '../world/stores';

withSandbox();
afterEach(() => {
  // Done first, so that a test that failed with fake timers on does not pass them to the next.
  vi.useRealTimers();
  // Runs after each test, so a flow that creates or loses money fails even where the test looked
  // only at one balance.
  expect(audit()).toEqual({ sum: 0, pointsSum: 0, overdrawn: 0 });
});

const { PayWay_AliPay, PayWay_WxPay } = PayWay;
const [appPay, orders, funds] = [
  new ServiceAppPay(),
  new ServiceCreateOrder(),
  new ServiceFundsManager(),
];

/**
 * The given means come last and override the defaults: settle({ payPassword: '' }) makes a person
 * without a payment password.
 */
const settle = (means: object = {}) =>
  people.settle({ balance: 10_000, payPassword: '246810', certified: true, ...means });
const balanceOf = ({ id }: Person) => accounts.balance(id).amount;
/**
 * The proof mixes the time '1' into the hash, so a request must send the same '1' along with it.
 */
const proofOf = ({ payPassword }: Person, digits = '246810') =>
  Util.payMD5(payPassword.time, '1', digits);

/**
 * Each order pays into a held account of its own. The traits are spread last, so a test can
 * replace the price, the target or any other field.
 */
function order(owner: Person, amount: number, traits: Partial<Payable> = {}) {
  const id = randomUUID();
  const to = accounts.held(id);
  payments.expect({
    id,
    number: '1',
    ownerId: owner.id,
    title: '书',
    amount: () => amount,
    to,
    ...traits,
  });
  return id;
}

async function pay(payer: Person, order_id: string, digits?: string) {
  // Leaving digits out sends no password at all, which is answered differently from a wrong one:
  // 7005 against 7006.
  const proof = digits === undefined ? {} : { password: proofOf(payer, digits), time: '1' };
  return (await as(payer, () => appPay.callPay({ order_id, ...proof }))).code;
}

async function tradeAtWeChat(payer: Person, order_id: string) {
  const { data } = await as(payer, () => appPay.callCreatePay({ order_id, pay_way: PayWay_WxPay }));
  return data.wx_order_info.prepayid;
}

test('an order is paid once, by its owner, with the right password and enough money', async () => {
  const [me, stranger, novice] = [settle(), settle(), settle({ payPassword: '' })];
  const onPaid = vi.fn();
  const id = order(me, 4000, { onPaid });
  // The stranger proves a valid password of their own, so the refusal is about who owns the order.
  expect(await pay(stranger, id, '246810')).toBe(1);
  expect(await pay(novice, order(novice, 1), '')).toBe(7007);
  expect(await pay(me, id)).toBe(7005);
  expect(await pay(me, id, '000000')).toBe(7006);
  // One more than the balance of 10,000.
  expect(await pay(me, order(me, 10_001), '246810')).toBe(7010);
  expect(await pay(me, order(me, 1, { refusal: () => '订单已取消' }), '246810')).toBe(1);
  // The trade is opened while the order is unpaid, to show below that it can no longer be paid
  // once the balance has covered it.
  const trade = await tradeAtWeChat(me, id);
  // Both payments start together and either may win, hence the sorting: exactly one must answer 0.
  const codes = await Promise.all([pay(me, id, '246810'), pay(me, id, '246810')]);
  expect([codes.sort(), channels.pay(trade)]).toEqual([[0, 1], false]);
  expect([me, stranger, novice].map(balanceOf)).toEqual([6000, 10_000, 10_000]);
  expect(onPaid).toHaveBeenCalledOnce();
});

test('the password-free limit is used up, and covers neither points nor what insists on the password', async () => {
  const me = settle({ points: 50 });
  const setLimit = async (exemption_limit: number, pay_password = proofOf(me)) =>
    (
      await as(me, () =>
        appPay.callNonSecretPayment({ exemption_limit, pay_password, verify_time: '1' }),
      )
    ).success;
  // Zero, a negative, a fraction, and values just outside 1,000 and 50,000.
  for (const limit of [0, -1, 1000.5, 999, 50_001]) expect(await setLimit(limit)).toBe(false);
  expect([await setLimit(3000, ''), await setLimit(3000)]).toEqual([false, true]);
  const inPoints = order(me, 30, { to: accounts.pointsPool });
  // Of the limit of 3000, two payments leave 1000, so 1001 is too much although the balance would
  // cover it.
  for (const [amount, code] of [
    [1000, 0],
    [1000, 0],
    [1001, 7018],
  ] as const) {
    expect(await pay(me, order(me, amount))).toBe(code);
  }
  // An amount of 1 would fit into what is left of the limit, so 7022 comes from needsPassword
  // alone.
  expect(await pay(me, order(me, 1, { needsPassword: true }))).toBe(7022);
  expect([await pay(me, inPoints), await pay(me, inPoints, '246810')]).toEqual([7022, 0]);
  // 10,000 less twice 1000 is 8000, and 50 points less 30 are 20. The refused attempts took
  // nothing.
  expect([balanceOf(me), accounts.points(me.id).amount]).toEqual([8000, 20]);

  // These run as `me`, the last caller. Switching the exemption off cannot be undone by merely
  // switching it on, so even a payment of 1 asks for the password again.
  await appPay.callExemptionState({ exemption_state: false });
  expect((await appPay.callExemptionState({ exemption_state: true })).success).toBe(false);
  expect(await pay(me, order(me, 1))).toBe(7005);
});

test('a channel takes the price that stands, and a refund goes back to it, at most what was paid', async () => {
  const me = settle();
  let price = 3000;
  // The price is a function over the variable, so changing the variable reprices the order that
  // already exists.
  const id = order(me, 0, { amount: () => price });
  const stale = await tradeAtWeChat(me, id);
  price = 2500;
  const trade = await tradeAtWeChat(me, id);
  // The first trade was opened at 3000 and no longer matches 2500. The second pays once and is
  // turned down when repeated.
  expect([stale, trade, trade].map(channels.pay)).toEqual([false, true, false]);

  payments.refund(id, { amount: 1000 });
  // After 1000 of 2500 has gone back, 1500 is left, so 1501 is one too many.
  for (const amount of [1501, -1, 0.5])
    expect(() => payments.refund(id, { amount })).toThrow('退款金额');
  // Without an amount the remaining 1500 is returned. The second call finds nothing left and adds
  // no bill, or the three newest bills below would differ.
  payments.refund(id);
  payments.refund(id);
  // The money came from WeChat and went back there, so the balance never moved.
  expect(balanceOf(me)).toBe(10_000);
  expect(billsOf(me.id).slice(0, 3)).toMatchObject([
    { amount: 1500, hasLeft: false, way: PayWay_WxPay },
    { amount: 1000, hasLeft: false, way: PayWay_WxPay },
    { amount: 2500, hasLeft: true, way: PayWay_WxPay },
  ]);
});

test('a recharge needs a sound amount and a channel; a ticket serves its owner once', async () => {
  const [me, stranger] = [settle(), settle()];
  const ticket = cards.add(me.id, {
    card_type: CardBagType.CardBagType_Ticket,
    seller_type: AccountType.AccountType_Recharge,
    discount: 800,
  });
  const recharge = (person: Person, price: number, pay_type: number, card_bag_id = '') =>
    as(person, () => orders.callCreateRechargeOrder({ price, pay_type, card_bag_id }));
  // Wrapped in functions so that the attempts run one after another: `as` keeps a single current
  // caller, and overlapping calls by different people could mix them up.
  const refused = [
    ...[-1000, 0, 999, 1000.5, 2_000_001, 1e21].map(
      (price) => () => recharge(me, price, PayWay_AliPay),
    ),
    () => recharge(me, 1000, 0),
    () => recharge(me, 1000, 0, ticket.id),
    () => recharge(stranger, 800, 0, ticket.id),
  ];
  for (const attempt of refused) {
    expect(await attempt()).toMatchObject({
      success: false,
      code_message: expect.stringMatching(/./),
    });
  }

  // Both orders may name the ticket while it is unused. Only the first one paid gets it, and the
  // other can then not be paid.
  const twins = [
    await recharge(me, 5000, PayWay_WxPay, ticket.id),
    await recharge(me, 5000, PayWay_WxPay, ticket.id),
  ];
  expect([twins[0]?.data.pay_amount, balanceOf(me)]).toEqual([4200, 10_000]);
  expect(twins.map(({ data }) => channels.pay(data.wx_order_info.prepayid))).toEqual([true, false]);
  // The ticket lowers what is paid, 4200, but not what is credited, 5000.
  expect(balanceOf(me)).toBe(15_000);
});

test("a merchant's withdrawal is checked, frozen, and paid out or sent back", async () => {
  const me = settle({ funds: 5000 });
  const apply = async (person: Person, fields: object = {}) => {
    const sound = {
      amount: 2000,
      ali_account: 'me',
      withdraw_way: 1,
      pay_password: proofOf(person),
      time: '1',
    };
    return (await as(person, () => funds.callApplyWithdraw({ ...sound, ...fields }))).success;
  };
  // There are funds enough, so it is the shop that is lacking.
  expect(await apply(me), 'without a shop').toBe(false);
  expect((await funds.callGetAccountMoney()).success).toBe(false);
  stores.open(me);
  // 5001 is one more than the funds of 5000.
  const amounts = [999, -2000, 1000.5, 5001].map((amount) => ({ amount }));
  for (const fields of [
    ...amounts,
    { ali_account: ' ' },
    { withdraw_way: 0 },
    { pay_password: '' },
  ]) {
    expect(await apply(me, fields)).toBe(false);
  }

  const novice = settle({ certified: false });
  const own = {
    amount: 2000,
    ali_account: 'me',
    withdraw_way: 1,
    time: '1',
    pay_password: proofOf(novice),
  };
  const { code_message } = await as(novice, () => orders.callCreateDrawDepositsOrder(own));
  expect(code_message).toBe('请先完成实名认证');

  // The 2000 moves from available to frozen, leaving 3000 until the review is decided.
  await apply(me);
  expect((await funds.callGetAccountMoney()).data).toMatchObject({
    account_balance: 3000,
    account_frozen: 2000,
  });
  // Rejection returns the 2000, so the next withdrawal of 1000 starts from 5000 and leaves 4000.
  reviews.decide(me.id, { approve: false });
  await apply(me, { amount: 1000 });
  // The answer is how many reviews were decided; the second call finds none waiting.
  expect([reviews.decide(me.id, {}), reviews.decide(me.id, {})]).toEqual([1, 0]);
  expect((await funds.callGetAccountMoney()).data).toMatchObject({
    account_balance: 4000,
    account_frozen: 0,
  });
  // An array must match in length too, so the rejected withdrawal is not in this list, though its
  // bill is among the expenses below.
  expect((await funds.callGetWithdrawList({})).data).toMatchObject([
    { withdraw_money: 1000, withdraw_type: 1 },
  ]);
  const spent = await funds.callGetBusinessBills({ bill_type: GetBillType.GetBillType_Expend });
  expect(spent.data.map(({ money }) => money)).toEqual([1000, 2000]);
  expect(balanceOf(me)).toBe(10_000);
});

test('bills of one second page without a gap or a repeat, and only their owner reads them', async () => {
  const me = settle({ balance: 0 });
  // Made in one quick loop, so many bills share a second and time alone cannot tell pages apart.
  for (let fen = 1; fen <= 23; fen++)
    transfer(accounts.platform, accounts.balance(me.id), fen, { title: '奖励' });
  const service = new ServiceBill();
  const seen = [];
  // Starts a minute ahead so that the first page misses nothing. Each next page starts from the
  // time of the tenth row, and a shorter page ends the loop: 23 bills come as 10, 10 and 3.
  for (let time: string | undefined = getFormatDateStr(Date.now() + 60_000); time; ) {
    const { data } = await as(me, () => service.callGetBill({ time }));
    seen.push(...data);
    time = data[9]?.time as string | undefined;
  }
  expect(seen.map(({ money }) => money)).toEqual(Array.from({ length: 23 }, (_, at) => 23 - at));
  const id = seen[0]?.id;
  expect((await service.callBillDetail({ id })).data.pay_money).toBe(23);
  expect((await as(settle(), () => service.callBillDetail({ id }))).success).toBe(false);
});

test('left to itself a review passes, unless it was decided or taken back meanwhile', () => {
  // Must come before the reviews are submitted, so that their timers are the fake ones.
  vi.useFakeTimers();
  reviews.approveAfter(1000);
  const decided: string[] = [];
  for (const id of ['left', 'rejected', 'taken back']) {
    const [approve, reject] = [() => decided.push(id), (why: string) => decided.push(why)];
    reviews.submit({ kind: 'listing', id, ownerId: 'me', title: id, approve, reject });
  }
  reviews.decide('me', { id: 'rejected', approve: false, reason: '图片不清' });
  reviews.withdraw('listing', 'taken back');
  vi.advanceTimersByTime(1000);
  // The rejection arrives at once with its reason, 'left' passes after the 1000 ms, and the
  // withdrawn one calls neither function.
  expect(decided).toEqual(['图片不清', 'left']);
});
