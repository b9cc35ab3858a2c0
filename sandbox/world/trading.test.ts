/*
 * Plays purchases through `buying`, `selling`, `payments` and `flights` and checks where money,
 * stock and tickets end up. `shop` gives a new seller, buyer and listing; a test then buys step by
 * step or lets `tellOrder` bring an order straight to a given state. The smaller tests each pin a
 * rule with fixed amounts. The last one makes thousands of pseudo-random moves and then checks
 * that the totals still add up. Nothing is reset between tests here, so each test settles people
 * of its own.
 */
import { describe, expect, test, vi } from 'vitest';
import { CardBagType, UserMarketStoreStatus } from '@/core/enumerations';
import { PayWay } from '@/core/money';
import { OrderRefundFlow, OrderState } from '@/core/orderStates';
import { MessageTypeOrderBuyer, MessageTypeOrderSeller } from '@/core/pushMessages';
import { CardRule } from '@/service/records/CardRule';
import { RequestCreateAirlineOrder } from '@/service/ServiceCreateOrder';
import { RequestEvaluateOrder } from '@/service/ServiceOrderList';
import { Refusal } from '../refusal';
import { addressesOf } from './addresses';
import { type Card, cards, encryptNumber } from './cards';
import { faresOf, flights } from './flights';
import { accounts, audit } from './ledger';
import { type Listing, listings, putOnSale } from './listings';
import { messageBox } from './messageBox';
import { heldOf, runOut } from './orderMoves';
import { tellOrder } from './orderStories';
import { amountDue, type Order } from './orders';
import { payments } from './payments';
import { type Person, people } from './people';
import { reviews } from './reviews';
import { stores } from './stores';
import { tickets } from './tickets';
import { award, buying, hide, selling, ticketsFor } from './trading';

const S = OrderState;
const balanceOf = ({ id }: Person) => accounts.balance(id).amount;
const said = { refund_reason: '卖家缺货', refund_explain: '', refund_img: [] };

/**
 * `fields` comes last, so a test can replace the discount of 500, for example with 0.
 */
const ticketFor = (owner: Person, fields: object) =>
  cards.add(owner.id, { card_type: CardBagType.CardBagType_Ticket, discount: 500, ...fields });

/**
 * Always sends the buyer's default address. A listing that is not posted ignores it, but for a
 * posted one an empty id is refused.
 */
const buy = (buyer: Person, listing: Listing, buy_count = 1, card_bag_id = '') =>
  buying.buy(buyer, {
    store_id: listing.id,
    buy_count,
    card_bag_id,
    buyer_remark: '',
    receiver_address_id: addressesOf(buyer.id).defaultId,
  });

/**
 * Unless `fields` says otherwise, the listing costs 1000 and has 10 pieces; the amounts expected
 * below rest on that.
 */
function shop(fields: Partial<Listing> = {}) {
  const [seller, buyer] = [people.settle({}), people.settle({ balance: 10_000 })];
  addressesOf(buyer.id).save({ phone: buyer.phone }, true);
  return { seller, buyer, listing: putOnSale({ seller: seller.id, ...fields }) };
}

describe('a purchase', () => {
  // 3 is more than the stock, and the other counts are no positive whole numbers. `place` checks
  // the count before it takes pieces, so the stock has to stay at 2.
  test.each([0, -1, 1.5, 3, Number.NaN])('of %d pieces out of 2 is refused', (count) => {
    const { buyer, listing } = shop({ stock: 2 });
    expect(() => buy(buyer, listing, count)).toThrow(Refusal);
    expect(listing.stock).toBe(2);
  });

  test("of a card from the seller's bag moves it into the buyer's, with the rules that were read", () => {
    const rule = { ...new CardRule(), base_money_limit: '满100元可用' };
    const { seller, buyer, listing } = shop({ stock: 1, rule });
    // The listing points at the card by id, and the card stays in the seller's bag until the order
    // is fulfilled.
    listing.cardIds.push(ticketFor(seller, { card_name: '五元券' }).id);
    const story = { buyer: buyer.id, listing: listing.id, way: PayWay.PayWay_AppPay };
    tellOrder({ ...story, state: S.OrderToBeEvaluated });
    expect(cards.of(seller.id)).toEqual([]);
    expect(tickets.of(buyer.id)).toMatchObject([{ card_name: '五元券', rule }]);
  });

  test('of one of several cards brings the one whose number was sent, whichever order ends first', () => {
    const { seller, buyer, listing } = shop({ stock: 2 });
    const [first, second] = ['A', 'B'].map((text) => ticketFor(seller, encryptNumber(text)));
    const both = [first, second] as Card[];
    // The listing carries the sealed numbers in the same order as `cardIds`. That is how the card
    // belonging to a sent number can be told from its neighbours.
    const numbers = both.map(({ card_number, secret_key }) => ({ card_number, secret_key }));
    Object.assign(listing, { numbers, cardIds: both.map(({ id }) => id) });
    const story = { listing: listing.id, way: PayWay.PayWay_AppPay };
    tellOrder({ ...story, buyer: buyer.id, state: S.OrderToBeSend });
    // The second buyer's order is finished while the first one still waits to be sent. Were cards
    // simply handed over from the front, this buyer would get card A with the number of card B.
    const later = people.settle({ balance: 10_000 });
    tellOrder({ ...story, buyer: later.id, state: S.OrderToBeEvaluated });
    expect(cards.of(later.id)).toMatchObject([{ card_number: second?.card_number }]);
    expect(cards.of(seller.id)).toEqual([first]);
  });

  test("keeps a card of the seller's bag out of use for as long as it runs", () => {
    const { seller, buyer, listing } = shop({ stock: 1 });
    listing.cardIds.push(ticketFor(seller, {}).id);
    const { UserMarketStoreStatus_Deleted: deleted, UserMarketStoreStatus_Down: down } =
      UserMarketStoreStatus;
    const order = buy(buyer, listing);
    // An unfinished order blocks deletion by either way, `move` or `change`. Otherwise the card
    // would become usable for the seller although a buyer has a claim to it.
    expect(() => listings.move([listing], deleted)).toThrow('未完成的订单');
    expect(() => listings.change(listing, {}, deleted)).toThrow('未完成的订单');
    // The ticket is still in the seller's bag, but `tickets.of` leaves out cards that a listing
    // refers to.
    expect(tickets.of(seller.id)).toEqual([]);
    buying.cancel(buyer, order.id);
    for (const status of [down, deleted]) listings.move([listing], status);
    expect(tickets.of(seller.id)).toHaveLength(1);
  });

  test('takes the last piece from all others until it is cancelled', () => {
    const { buyer, listing } = shop({ stock: 1 });
    const other = people.settle({});
    const order = buy(buyer, listing);
    expect(() => buy(other, listing)).toThrow('库存不足');
    buying.cancel(buyer, order.id);
    // The refusal comes from the payment that `place` has registered: it asks for the order's
    // state at the time of paying, so a cancelled order can no longer be paid.
    expect(() => payments.inOwnersPlace(order.id)).toThrow('订单已关闭');
    expect(buy(other, listing).state).toBe(S.OrderToBePay);
  });

  test.each([
    ["the seller's own ticket", true, 1500],
    ["a ticket of the card's shop", false, 2000],
  ])('with %s is held until receipt', (_, isOwn, income) => {
    const { seller, buyer, listing } = shop({
      shopName: '青禾',
      isPosted: true,
      isPostFree: false,
    });
    // A ticket is tied either to the seller, by `issuerId`, or to the shop whose card is sold, by
    // `shop_name`. The buyer pays the same for both; only the seller's income differs.
    const issuer = isOwn ? { issuerId: seller.id } : { shop_name: '青禾' };
    const ticket = ticketFor(buyer, { ...issuer, free_package: true }).id;
    const story = { buyer: buyer.id, listing: listing.id, way: PayWay.PayWay_AppPay, count: 2 };
    const order = tellOrder({ ...story, ticket, state: S.OrderToBeReceived });
    // Two pieces at 1000 make 2000, the free package drops the postage and the ticket takes off
    // 500, so 1500 leave the buyer's 10,000. The seller has nothing yet, because the money is held
    // for the order.
    expect([balanceOf(buyer), balanceOf(seller)]).toEqual([8500, 0]);
    // The first order has taken the ticket out of the bag, so the same id finds nothing any more.
    expect(() => buy(buyer, listing, 1, ticket)).toThrow('优惠券不存在或已使用');
    // Lets the waiting time for receipt end, which counts as receipt. The seller bears the
    // discount of their own ticket and gets 1500; with the shop's ticket they get the full 2000.
    runOut(order);
    expect([order.state, balanceOf(seller)]).toEqual([S.OrderToBeEvaluated, income]);
  });

  test('is offered only tickets that make it cheaper', () => {
    const { seller, buyer, listing } = shop();
    // Takes off nothing and frees no postage, so `ticketsFor` has to leave it out.
    ticketFor(buyer, { issuerId: seller.id, discount: 0 });
    const ticket = ticketFor(buyer, { issuerId: seller.id });
    expect(ticketsFor(buyer.id, listing)).toEqual([ticket]);
  });

  test('that costs nothing passes the cashier, also after a new price', () => {
    const { seller, buyer, listing } = shop({ price: 300 });
    const ticket = ticketFor(buyer, { issuerId: seller.id });
    // The discount of 500 is capped at the price of 300. With 0 due, the order waits for delivery
    // as soon as `buy` returns, without a payment by the buyer.
    expect(buy(buyer, listing, 1, ticket.id).state).toBe(S.OrderToBeSend);
    const order = buy(buyer, listing);
    const free = { product_price: 0, postage_price: 0, pay_total_amount: 0, seller_remark: '' };
    // This order was placed without a ticket and waits for 300. Bringing its price down to 0 has
    // to carry it past the cashier as well.
    selling.reprice(seller, { order_id: order.id, ...free });
    expect([order.state, balanceOf(buyer)]).toEqual([S.OrderToBeSend, 10_000]);
  });
});

test('a refund is at most what was paid, can be asked again, and each side hears of it', () => {
  const { seller, buyer, listing } = shop();
  const ticket = ticketFor(buyer, { issuerId: seller.id });
  const order = buy(buyer, listing, 2, ticket.id);
  const { id } = order;
  const lastNews = (person: Person) => messageBox.of(person.id).at(-1)?.envelope.data;
  payments.inOwnersPlace(id);
  expect(() => buying.cancel(buyer, id)).toThrow('订单当前状态不能进行此操作');
  const ask = (refund_price: number) => buying.askRefund(buyer, { id, refund_price, ...said });
  // Two pieces less the ticket cost 1500, so 1501 is one too much and 1500 is the most that can be
  // asked.
  expect(() => ask(1501)).toThrow('退款金额不能大于订单实际付款金额');
  ask(1500);
  expect(lastNews(seller)).toEqual({
    message_type: MessageTypeOrderSeller.MessageTypeOrderSeller_BuyerRequestRefund,
    order_id: id,
    order_typr: 1,
  });
  // The buyer does have a part in this order, but not as its seller. The answer is the same as for
  // an id that does not exist.
  expect(() => selling.agreeRefund(buyer, id)).toThrow('订单不存在');
  selling.refuseRefund(seller, { order_id: id, ...said });
  // A refusal returns the order to the state from which the refund was asked: here it was not yet
  // sent, further down it is already on its way.
  expect(order).toMatchObject({
    state: S.OrderToBeSend,
    refundFlow: OrderRefundFlow.OrderRefundFlow_SellerRefuse,
  });
  // The listing is not posted, so the goods go as an envelope, whose key must have exactly 64
  // characters.
  selling.deliver(seller, { order_id: id, type: 1, data: 'x', secret_key: 'k'.repeat(64) });
  ask(1500);
  selling.refuseRefund(seller, { order_id: id, ...said });
  expect(order.state).toBe(S.OrderToBeReceived);
  ask(1500);
  selling.agreeRefund(seller, id);
  expect(lastNews(buyer)).toMatchObject({
    message_type: MessageTypeOrderBuyer.MessageTypeOrderBuyer_RefundSellerAgree,
  });
  // The full 1500 are back, both pieces are in stock again, and the ticket can be found in the bag
  // as the same card.
  expect([balanceOf(buyer), listing.stock, cards.find(ticket.id)]).toEqual([10_000, 10, ticket]);
});

test('who has a pay password confirms no receipt without it', () => {
  const buyer = people.settle({ payPassword: '246810' });
  const listing = putOnSale({ seller: people.settle({}).id });
  const story = { buyer: buyer.id, listing: listing.id, state: S.OrderToBeReceived };
  const { id: order_id } = tellOrder(story);
  const empty = { order_id, pay_password: '', verify_time: '' };
  expect(() => buying.receive(buyer, empty)).toThrow('支付密码错误');
});

test('an unpaid order lapses by itself after a day', () => {
  // Only the timers are faked, so the clock that `Date` reads goes on as usual. The orders must be
  // placed after this line, or their timeouts would be real ones.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { buyer, listing } = shop();
  const [unpaid, paid] = [buy(buyer, listing), buy(buyer, listing)];
  payments.inOwnersPlace(paid.id);
  vi.advanceTimersByTime(24 * 3600_000);
  vi.useRealTimers();
  // Two of the 10 pieces were taken and the lapsed order gives one back, which leaves 9. The paid
  // order must not be touched by its old timeout.
  expect([unpaid.state, paid.state, listing.stock]).toEqual([
    S.OrderPayOverTime,
    S.OrderToBeSend,
    9,
  ]);
});

test('a flight is sold at its fare only, and to as many passengers as are named', () => {
  const buyer = people.settle({ balance: 1_000_000 });
  const flight = {
    airline_company: '云海航空',
    flight_number: ['YH501'],
    start_time: '2099-05-01',
  };
  const price = faresOf(flight.flight_number, flight.start_time)[0]?.price ?? 0;
  expect(() => flights.offer(buyer, { ...flight, reference_price: 1 })).toThrow('票价已变动');
  const request = {
    ...new RequestCreateAirlineOrder(),
    store_id: flights.offer(buyer, { ...flight, reference_price: price }),
    ...{ name: ['林'], sex: [2], passport: ['E1'], country: ['中国'], birthday: ['1996-04-12'] },
  };
  expect(() => flights.book(buyer, { ...request, buy_num: 2 })).toThrow('乘机人信息');
  // An offer holds for the person it was made to; to somebody else the same id is unknown.
  expect(() => flights.book(people.settle({}), { ...request, buy_num: 1 })).toThrow('航班不存在');
  const order = flights.book(buyer, { ...request, buy_num: 1 });
  payments.inOwnersPlace(order.id);
  // Payment alone does not finish a flight: its booking still has to be decided, and then the
  // order goes on to `OrderToBeReceived`.
  reviews.decide(buyer.id, { kind: 'flight' });
  expect([order.state, balanceOf(buyer)]).toEqual([S.OrderToBeReceived, 1_000_000 - price]);
});

test('whoever tries whatever, no money, piece or ticket is made or lost', () => {
  // A fixed seed gives the same row of draws on each run, so a failure can be repeated. The
  // product stays below 2^53, so the arithmetic is exact. Adding, removing or reordering a draw
  // changes everything that follows it.
  let seed = 20_190_213;
  const below = (limit: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % limit;
  };
  const oneOf = <T>(some: T[]) => some[below(some.length)] as T;

  const [means, stock] = [300_000, 90];
  const crowd = Array.from({ length: 6 }, () => people.settle({ balance: means }));
  for (const { id, phone } of crowd) addressesOf(id).save({ phone }, true);
  const sellers = crowd.slice(0, 3);
  // One seller is a merchant, whose takings go to the funds and not to the balance. The last sum
  // therefore has to count both accounts.
  stores.open(oneOf(sellers), { isMerchant: true });
  const shelf = sellers.flatMap(({ id: seller }) =>
    [true, false].map((isPosted) =>
      putOnSale({ seller, isPosted, isPostFree: false, stock, price: 199 + below(2000) }),
    ),
  );
  // Hides the imported `tickets` within this test. The list keeps the card objects themselves, so
  // that they can be compared with `order.ticket` at the end.
  const tickets = Array.from({ length: 120 }, () =>
    ticketFor(oneOf(crowd), { issuerId: oneOf(sellers).id, free_package: below(2) === 0 }),
  );
  const placed: Order[] = [];

  // Each entry names the side that may make the move. Paying stands here twice, which makes it
  // twice as likely to be drawn. Where a draw decides whether to act at all, the entry answers
  // `false`, and that counts as a refusal.
  const moves: ['buyer' | 'seller' | 'server', (user: Person, order: Order) => unknown][] = [
    ['server', (_, { id }) => payments.inOwnersPlace(id)],
    ['server', (_, { id }) => payments.inOwnersPlace(id)],
    ['server', (_, order) => below(3) === 0 && runOut(order)],
    ['buyer', (user, { id }) => below(2) === 0 && buying.cancel(user, id)],
    ['buyer', (user, { id }) => hide('buyer', user, id)],
    ['buyer', (user, { id }) => buying.extend(user, id)],
    [
      'buyer',
      (user, { id: order_id }) => {
        const receiver_address_id = addressesOf(user.id).defaultId;
        buying.giveAddress(user, { order_id, receiver_address_id, buyer_remark: '' });
      },
    ],
    [
      'buyer',
      (user, { id }) => buying.receive(user, { order_id: id, pay_password: '', verify_time: '' }),
    ],
    [
      'buyer',
      (user, { id: order_id }) =>
        buying.evaluate(user, { ...new RequestEvaluateOrder(), order_id, evaluate_context: '好' }),
    ],
    [
      'buyer',
      (user, order) => {
        // Half of the draws ask for the full amount. One more or half a unit more must be refused,
        // and 100 less is a refund in part.
        const refund_price = amountDue(order) + oneOf([0, 0, 0, 1, -100, 0.5]);
        buying.askRefund(user, { id: order.id, refund_price, ...said });
      },
    ],
    ['seller', (user, { id }) => selling.ship(user, { order_id: id, express_id: '7701' })],
    [
      'seller',
      (user, { id }) =>
        selling.deliver(user, { order_id: id, type: 1, data: 'x', secret_key: 'k'.repeat(64) }),
    ],
    ['seller', (user, { id }) => selling.agreeRefund(user, id)],
    ['seller', (user, { id }) => selling.refuseRefund(user, { order_id: id, ...said })],
    [
      'seller',
      (user, { id: order_id }) => {
        // Goods prices run from -300 to 2699, so about one in ten is negative. The total always
        // matches its parts; only the amounts themselves can be wrong.
        const [product_price, postage_price] = [below(3000) - 300, oneOf([0, 0, 500])];
        const pay_total_amount = product_price + postage_price;
        const prices = { product_price, postage_price, pay_total_amount };
        selling.reprice(user, { order_id, ...prices, seller_remark: '' });
      },
    ],
  ];

  // Only a `Refusal` counts as an orderly no. Any other error is a defect and ends the test.
  const isRefused = (attempt: () => unknown) => {
    try {
      return attempt() === false;
    } catch (error) {
      if (error instanceof Refusal) return true;
      throw error;
    }
  };
  // A string, because the order changes in place: a kept reference would always equal itself.
  const standing = (order: Order) => JSON.stringify([order, heldOf(order).amount]);

  for (let turn = 0; turn < 12_000; turn++) {
    // About one turn in 18 places an order, some 670 in all. A tenth are prizes; the others ask
    // for 0 to 3 pieces, where 0 is bound to be refused.
    if (placed.length === 0 || below(18) === 0) {
      const [ticket, listing] = [oneOf(tickets), oneOf(shelf)];
      // The ticket's owner buys, so that the ticket has a chance to fit. Whether it suits the
      // listing is left to chance.
      const buyer = people.find(ticket.ownerId);
      isRefused(() =>
        placed.push(
          below(10) === 0
            ? award(buyer, listing)
            : buy(buyer, listing, below(4), oneOf(['', ticket.id])),
        ),
      );
      continue;
    }
    // Drawing from the last 12 orders alone gives each of them enough moves to get far before
    // newer ones push it out.
    const order = oneOf(placed.slice(-12));
    const user = people.find(oneOf([order.buyerId, order.sellerId, oneOf(crowd).id]));
    const [side, make] = oneOf(moves);
    const before = standing(order);
    // A refused move must leave both the order and its held money untouched. One that went through
    // must have been made by the buyer or seller it belongs to, never by a bystander.
    if (isRefused(() => make(user, order))) expect(standing(order)).toBe(before);
    else if (side !== 'server') expect(user.id).toBe(order[`${side}Id`]);
  }

  const isIn = (states: number[]) => (order: Order) => states.includes(order.state);
  // Orders that still lay claim to their pieces and ticket, finished ones included. Lapsed,
  // cancelled and refunded ones have given them back.
  const standingOrders = placed.filter(
    (order) => !isIn([S.OrderPayOverTime, S.OrderCanceled, S.OrderRefunded])(order),
  );
  const isHolding = isIn([S.OrderToBeSend, S.OrderToBeReceived, S.OrderRefunding]);
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

  // Makes sure that the run has really got around: the checks below would mean little if most
  // orders had stuck in a few states.
  expect(new Set(placed.map(({ state }) => state)).size).toBe(10);
  expect(audit()).toMatchObject({ sum: 0, overdrawn: 0 });
  for (const order of placed) {
    // The whole amount due is held from payment until receipt or refund, and nothing before or
    // after.
    expect(heldOf(order).amount).toBe(isHolding(order) ? amountDue(order) : 0);
  }
  for (const listing of shelf) {
    const gone = standingOrders.filter((order) => order.listing === listing);
    expect(listing.stock).toBeGreaterThanOrEqual(0);
    expect(listing.stock + sum(gone.map(({ count }) => count))).toBe(stock);
  }
  for (const ticket of tickets) {
    const holders = standingOrders.filter((order) => order.ticket === ticket);
    // A ticket is either in a bag or with one standing order. A sum of 0 would mean it was lost, 2
    // that it was spent and kept, or used twice.
    expect(holders.length + Number(!!cards.find(ticket.id))).toBe(1);
  }
  const owned = crowd.map((person) => balanceOf(person) + accounts.funds(person.id).amount);
  // Six people started with 300,000 each, so balances, funds and held money must still come to
  // 1,800,000.
  expect(sum(owned) + sum(placed.map((order) => heldOf(order).amount))).toBe(crowd.length * means);
}, 30_000);
