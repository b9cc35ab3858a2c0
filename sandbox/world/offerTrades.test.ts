/*
 * Plays trades between a demander, who pays a bill, and a provider, who lays down a stake, and
 * checks where the money ends. Most tests publish an offer or a demand, let `tradeOn` or `play`
 * run named moves, then compare order status and balances in fen. The tests share one world of
 * accounts, offers and messages, so they settle new people instead of resetting anything, and
 * measure the platform's account from a starting value. The last one makes random moves and checks
 * that money is neither lost nor made.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { getFormatDateStr } from '@/core/dateFormat';
import { day } from '@/core/durations';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { Refusal } from '../refusal';
import { collections, offerFor } from './collections';
import { accounts, audit, frozenIn } from './ledger';
import { messageBox } from './messageBox';
import { type Offer, offerAt, offers } from './offers';
import { play, type Trade, tradeMoves, tradeOn, trades } from './offerTrades';
import { payments } from './payments';
import { type Person, people } from './people';
import { reviews } from './reviews';

const shop = '慢火咖啡';
const means = 20_000;
const noBill = { text: '', pictures: [] };
const balanceOf = ({ id }: Person) => accounts.balance(id).amount;
const somebody = (balance = means) => people.settle({ balance });

/**
 * The discount counts in thousandths and the margin in percent of the discounted price: a bill of
 * 10,000 costs 8500, and 20% of that makes the deposit 1700. `terms` comes last, so a test can
 * override any of these.
 */
const offerOf = ({ id: owner }: Person, terms = {}) =>
  offerAt({ owner, shop, concessional_discount: 850, margin: 20, ...terms });

/** A bill of 100 yuan that is to cost 90; the deposit is 20, the service charge 0.90. */
const demandOf = ({ id: owner }: Person, terms = {}) =>
  offerAt({
    ...{ owner, shop, user_market_payment_type: 3 },
    ...{ amount_total: 10_000, min_concessional: 900, margin: 2000, ...terms },
  });

// Runs after a failed test too; otherwise the tests after it would inherit a clock that stands
// still.
afterEach(() => vi.useRealTimers());

/**
 * A move is written as the side and its name, or as the name alone where neither side makes it, as
 * with `Pay` and `Lapse`.
 */
const accepted = ['Pay', 'provider ApplyOrder'];

// The bill of 100 yuan costs 85, and the deposit is 17.
test.each([
  ['received', [...accepted, 'provider Send', 'demander Receive'], 9, 8500],
  ['not confirmed in time', [...accepted, 'provider Send', 'Lapse'], 9, 8500],
  ['refused', ['Pay', 'provider RefuseOrder'], 4, 0],
  ['never accepted', ['Pay', 'Lapse'], 14, 0],
  ['withdrawn', ['Pay', 'demander Refund'], 11, 0],
  ['cancelled by the demander', [...accepted, 'demander Cancel'], 4, 1700],
  ['cancelled by the provider', [...accepted, 'provider Cancel'], 4, -1700],
  ['refunded', [...accepted, 'demander Refund', 'provider Agree', 'Lapse'], 11, 0],
  ['given up', [...accepted, 'provider Refund', 'demander Reject', 'provider Cancel'], 4, -1700],
  ['accepted, and then forgotten by both', [...accepted, 'Lapse'], 11, 0],
])('an order that is %s', (_, moves, state, gain) => {
  const [provider, demander] = [somebody(), somebody()];
  const trade = tradeOn({ offer: offerOf(provider).id, person: demander.id, moves });
  expect(trade.state.order_status).toBe(state);
  // Whatever the provider gains the demander has lost, so one signed number serves both. Whoever
  // cancels an accepted order loses 1700 to the other side, hence the minus where the provider
  // does.
  expect([balanceOf(provider), balanceOf(demander)]).toEqual([means + gain, means - gain]);
});

test.each([
  [true, 11, means, '客服已同意退款'],
  [false, 8, means - 8500, '客服未同意退款'],
])('the service decides a dispute: %s', (approve, state, left, told) => {
  const demander = somebody();
  const dispute = ['demander Refund', 'provider Reject', 'demander RequestServices'];
  const moves = [...accepted, 'provider Send', ...dispute];
  const provider = somebody();
  const trade = tradeOn({ offer: offerOf(provider).id, person: demander.id, moves });
  reviews.decide(demander.id, { approve });
  expect([trade.state.order_status, balanceOf(demander)]).toEqual([state, left]);
  // Both sides have to hear of the decision, and as the newest message in their box.
  for (const { id } of [demander, provider]) expect(messageBox.of(id).at(-1)?.text).toContain(told);
});

test.each([
  ['provider does not answer', ['provider Send', 'demander Refund'], 11, 0],
  ['demander does not answer', ['provider Refund'], 11, 0],
  // Seven days later the order counts as received.
  ['demander drops', ['provider Send', 'demander Refund', 'provider Reject'], 9, 8500],
  // Seven days later both have forgotten it.
  ['provider drops', ['provider Refund', 'demander Reject'], 11, 0],
])('a refund that the %s does not wait for ever', (_, moves, state, spent) => {
  // Comes before the trade is made, so that the deadlines it sets run on the fake clock. The ten
  // days must cover a chain of them: first the unanswered step, then the seven days that follow a
  // dropped refund.
  vi.useFakeTimers();
  const demander = somebody();
  const order = { offer: offerOf(somebody()).id, person: demander.id };
  const trade = tradeOn({ ...order, moves: [...accepted, ...moves] });
  vi.advanceTimersByTime(10 * day);
  expect([trade.state.order_status, means - balanceOf(demander)]).toEqual([state, spent]);
});

test('a demander cannot leave for the deposit once the shop has been paid', () => {
  const moves = [...accepted, 'provider Send', 'demander Refund', 'provider Reject'];
  const trade = tradeOn({ offer: offerOf(somebody()).id, person: somebody().id, moves });
  // Cancelling an accepted order costs the demander 1700 of the 8500. After `Send` that would be a
  // cheap way out of the full price, so the move is refused and the whole 8500 stays held.
  expect(() => trades.move(trade, 'demander', 'Cancel')).toThrow('请申请客服协助');
  expect(trade.payment.amount).toBe(8500);
});

describe('an offer', () => {
  // The tables call this while the tests are being collected, before the first one runs. A whole
  // hour's distance keeps the times past or future until then.
  const inHours = (hours: number) => getFormatDateStr(Date.now() + hours * 3600_000);

  // The bills lie just beyond each limit, such as 4999 against 5000. The 100.5 is above one yuan
  // but no whole number of fen, and gets the same refusal as a bill that is too small.
  test.each([
    [{ limit_end_time: inHours(-1) }, 10_000, '该发布已过期'],
    [{ limit_start_time: inHours(1) }, 10_000, '该发布尚未开始'],
    [{ concessional_lower: 5000 }, 4999, '不能低于50元'],
    [{ concessional_upper: 5000 }, 5001, '不能高于50元'],
    [{ concessional_money: 900 }, 1000, '需高于优惠金额'],
    [{}, 100.5, '不能低于1元'],
  ])('with %o takes no bill of %d', (terms, total, refusal) => {
    expect(() => trades.order(somebody().id, offerOf(somebody(), terms), total, noBill)).toThrow(
      refusal,
    );
  });

  test('that has not begun is not offered', () => {
    const begun = offerOf(somebody(), { limit_start_time: inHours(-1) });
    const later = offerOf(somebody(), { limit_start_time: inHours(1) });
    // Other tests leave offers at the same shop, so only membership can be checked, not the whole
    // list.
    expect(offers.at(shop)).toContain(begun);
    expect(offers.at(shop)).not.toContain(later);
  });

  test('takes no order of its owner, and none is paid once it is stopped', () => {
    const provider = somebody();
    const offer = offerOf(provider);
    expect(() => trades.order(provider.id, offer, 1000, noBill)).toThrow('自己');
    const trade = trades.order(somebody().id, offer, 1000, noBill);
    offers.setReleased(offer, false);
    expect(() => play(trade, 'Pay')).toThrow('该发布已停止');
    // An order that was not paid does not exist for the provider, though the offer is theirs.
    expect(() => trades.own(provider.id, trade.id)).toThrow('订单不存在');
  });

  test('that is stopped is read only by its owner, its collectors and its customers', () => {
    const [owner, collector, customer] = [somebody(), somebody(), somebody()];
    const offer = offerOf(owner);
    collections.add(collector.id, MyRecommendSourceType.MyRecommendSourceType_Payment, offer.id);
    // Ordering and collecting come before the stop, for they are what keeps the offer readable
    // afterwards.
    tradeOn({ offer: offer.id, person: customer.id });
    offers.setReleased(offer, false);
    for (const { id } of [owner, collector, customer]) expect(offerFor(id, offer.id)).toBe(offer);
    expect(() => offerFor(somebody().id, offer.id)).toThrow('该发布已停止');
  });

  test.each([
    [{ margin: 51 }, '0%-50%'],
    [{ concessional_discount: 0 }, '正确的优惠'],
    [{ concessional_discount: 1001 }, '正确的折扣'],
    [{ concessional_discount: 85 }, '正确的折扣'],
    [{ limit_end_time: '2099-02-31 10:00:00' }, '时间格式'],
    [{ limit_start_time: inHours(2), limit_end_time: inHours(1) }, '晚于'],
    [{ images: ['of somebody else'] }, '图片不存在'],
  ])('is not changed to %o', (terms, refusal) => {
    const offer = offerOf(somebody());
    offers.setReleased(offer, false);
    expect(() => offers.update(offer, terms)).toThrow(refusal);
    // A refused change must leave every old term in place, not only the one that was wrong.
    expect(offer).toMatchObject({ margin: 20, concessional_discount: 850, limit_end_time: '' });
  });
});

describe('a demand', () => {
  test('goes to the first provider who can lay down the stake, and ends with its order', () => {
    // The stake is the deposit of 2000 and the service charge of 90, so 2089 is one fen short and
    // 2090 just enough.
    const [demander, poor, provider] = [somebody(), somebody(2089), somebody(2090)];
    const demand = demandOf(demander, { accept_pay: 1 });
    expect(() => trades.acceptDemand(provider.id, demand)).toThrow(Refusal);
    // With no person named, the demand is paid and waits for a provider. Before that, even one
    // with enough money was refused.
    const trade = tradeOn({ offer: demand.id });
    expect(() => trades.acceptDemand(demander.id, demand)).toThrow('自己');
    expect(() => trades.acceptDemand(poor.id, demand)).toThrow('余额不足');
    expect(trades.of(poor.id)).toEqual([]);
    trades.acceptDemand(provider.id, demand);
    expect([demand.status, frozenIn(accounts.balance(provider.id))]).toEqual([3, 2090]);
    expect(() => trades.acceptDemand(somebody().id, demand)).toThrow('已被接单');
    play(trade, 'demander Receive');
    // The provider gets the stake back and the price less the charge: 2090 + 9000 - 90 = 11,000.
    // The demander has 20,000 - 9000 left.
    expect([demand.status, balanceOf(provider), balanceOf(demander)]).toEqual([4, 11_000, 11_000]);
  });

  test('that was edited is not paid on its old terms', () => {
    const demand = demandOf(somebody(), { min_money: 500 });
    const old = trades.forDemand(demand);
    // Asking again while nothing has changed gives the same unpaid trade, not a second one.
    expect([old.price, trades.forDemand(demand)]).toEqual([8500, old]);
    offers.update(demand, { amount_total: 5000 });
    trades.dropUnpaid(demand);
    expect(() => play(old, 'Pay')).toThrow('订单已关闭');
    expect(trades.forDemand(demand).price).toBe(3500);
  });

  test('that was stopped while its order runs is not paid a second time', () => {
    const demand = demandOf(somebody());
    // Here a person is named, so the demand is also accepted and `Receive` can follow at once.
    // Stopping the demand leaves that running trade alone.
    const trade = tradeOn({ offer: demand.id, person: somebody().id });
    trades.stopDemand(demand);
    expect(() => trades.forDemand(demand)).toThrow('订单正在进行中');
    play(trade, 'demander Receive');
    expect(trades.forDemand(demand).stage).toBe('unpaid');
  });

  test('is refunded when its time is over', () => {
    vi.useFakeTimers();
    const demander = somebody();
    const demand = demandOf(demander, { limit_end_time: getFormatDateStr(Date.now() + 60_000) });
    tradeOn({ offer: demand.id });
    vi.advanceTimersByTime(60_000);
    expect([demand.status, balanceOf(demander)]).toEqual([2, means]);
  });
});

test('whoever tries whatever, each held fen ends with exactly one side', () => {
  let seed = 20_190_214;
  const below = (limit: number) => {
    // The product stays below 2^53, so it is exact, and the fixed seed gives the same choices on
    // each run.
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % limit;
  };
  // Of an empty list this gives undefined in spite of its type, since a remainder by 0 is NaN. The
  // loop below relies on it until the first trade is made.
  const oneOf = <T>(some: readonly T[]) => some[below(some.length)] as T;

  const crowd = Array.from({ length: 6 }, () => somebody(400_000));
  const published = crowd.flatMap((person) => [
    offerOf(person, { margin: below(51), concessional_money: below(90) }),
    // Its deposit may be more than its price.
    ...[1, 2, 3, 4].map(() =>
      demandOf(person, { min_concessional: 100 + below(900), margin: below(5000) }),
    ),
  ]);
  // A set, because `forDemand` may hand out the same unpaid trade again, and its money must be
  // counted once.
  const made = new Set<Trade>();
  const platform = accounts.platform.amount;

  const onOffers: ((person: Person, offer: Offer) => unknown)[] = [
    ({ id }, offer) =>
      made.add(
        offer.isProvided
          ? trades.order(id, offer, 100 + below(9000), noBill)
          : trades.forDemand(offer),
      ),
    ({ id }, offer) => trades.acceptDemand(id, offer),
    (_, offer) =>
      offer.isProvided
        ? offers.setReleased(offer, below(4) > 0)
        : below(4) || trades.stopDemand(offer),
  ];
  const onTrade = (trade: Trade) => {
    // The side and the move are drawn without regard to the stage, so many do not fit and are
    // refused. `Ref` covers both `Refund` and `RefuseOrder`; `Reject` and `RequestServices` are
    // not held back, which lets disputes go on.
    const [by, name] = oneOf(tradeMoves);
    // What ends a trade comes seldom, or no dispute would ever get far.
    const isHeldBack =
      /Lapse|Drop|Cancel|Receive|Ref|Agree/.test(name) && below(name === 'Lapse' ? 12 : 3) > 0;
    if (below(6) === 0) payments.inOwnersPlace(trade.id);
    else if (!trade.providerId && below(2) === 0) trades.acceptDemand(oneOf(crowd).id, trade.offer);
    else if (name !== 'Pay' && !isHeldBack) trades.move(trade, by, name);
  };

  const met = new Set<string>();
  for (let step = 0; step < 60_000; step++) {
    // Only the eight newest trades are played, so that each gets enough moves to go far. Older
    // ones stay at the stage they had reached, which leaves some still holding money at the end.
    const trade = oneOf([...made].slice(-8));
    try {
      if (!trade || below(25) === 0) oneOf(onOffers)(oneOf(crowd), oneOf(published));
      else onTrade(trade);
    } catch (error) {
      // A refusal is a proper answer to a senseless move. Any other error means that the world
      // itself broke, and fails the test.
      if (!(error instanceof Refusal)) throw error;
    }
    if (trade) met.add(trade.stage);
  }

  const running = /^(waiting|accepted|settled|withService)$|Asks|Refuses/;
  let held = 0;
  let charges = 0;
  for (const trade of made) {
    const isRunning = running.test(trade.stage);
    const stake = trade.providerId ? trade.stake.amount : 0;
    // A running trade holds exactly its price, and from acceptance on the stake too; one that has
    // ended holds nothing. An empty account on one side cannot hide a surplus on the other, since
    // both are compared.
    expect([trade.payment.amount, stake]).toEqual([
      isRunning ? trade.price : 0,
      isRunning && trade.stage !== 'waiting' ? trade.stakeAmount : 0,
    ]);
    held += trade.payment.amount + stake;
    if (trade.stage === 'received') charges += trade.serviceCharge;
  }
  // Every stage must have come up, or the sums would prove less than they seem to. Another seed,
  // other odds or a new stage can change this count.
  expect(met.size).toBe(16);
  expect(accounts.platform.amount - platform).toBe(charges);
  // Six people began with 400,000 each. What they have now, what is still held and what the
  // platform charged must add up to that again.
  expect(crowd.reduce((sum, person) => sum + balanceOf(person), held + charges)).toBe(2_400_000);
  expect(audit()).toMatchObject({ sum: 0, overdrawn: 0 });
}, 30_000);
