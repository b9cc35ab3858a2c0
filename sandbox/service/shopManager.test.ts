/*
 * Exercises a seller's listings, from the client services down to stock, reviews and income. Some
 * steps go through a service as a signed-in person, others call the world directly to set up a
 * state or reach a rule. The tests keep the listing objects and read status, price and stock from
 * them after each step, so they rely on changes being made in place.
 */
import { expect, test } from 'vitest';
import { UserMarketStoreStatus } from '@/core/enumerations';
import {
  down,
  inReview,
  listingMoves,
  onShelves,
  rejected,
  saved,
  soldOut,
} from '@/core/listingMoves';
import { CardRule } from '@/service/records/CardRule';
import { ServiceGoodsManager } from '@/service/ServiceGoodsManager';
import { ServiceSellerStoreInfo } from '@/service/ServiceSellerStoreInfo';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { ServiceStoreIncome } from '@/service/ServiceStoreIncome';
import { as, withSandbox } from '../testing';
import { type Card, cards } from '../world/cards';
import { type Listing, listings, putOnSale } from '../world/listings';
import { type Person, people } from '../world/people';
import { reviews } from '../world/reviews';
import { stores } from '../world/stores';

withSandbox();

const shop = new ServiceShopManager();
const backOffice = new ServiceGoodsManager();
/**
 * Each call gives a fresh owner with a store, so tests that count a seller's listings or sales
 * start from nothing.
 */
const newSeller = () => stores.open(people.settle({})).owner;

/**
 * Tells only whether the move was granted: a refusal arrives as success false, not as an
 * exception.
 */
const askFor = async (user: Person, { id: store_id }: Listing, status: number) => {
  const request = { store_id, update_user_market_store_status: status };
  return (await as(user, () => shop.callUpdateUserMarketStoreStatus(request))).success;
};

test('the server grants the moves that the menu offers, and no others', async () => {
  const seller = newSeller();
  for (const status of Object.values(UserMarketStoreStatus)) {
    const granted = [];
    for (const target of Object.values(UserMarketStoreStatus)) {
      // Each pair of statuses needs its own listing, because a granted move would change the
      // starting point of the next attempt.
      const listing = putOnSale({ seller: seller.id, status });
      if (await askFor(seller, listing, target)) granted.push(target);
    }
    // Targets are gathered in the order of the enumeration and compared by position, so
    // listingMoves has to name them in that order. A status without an entry there must grant
    // nothing.
    expect(granted, `from ${status}`).toEqual(listingMoves[status] ?? []);
  }
});

test('only what a reviewer has passed gets onto the shelves', async () => {
  const seller = newSeller();
  const listing = putOnSale({ seller: seller.id, status: inReview });
  // Taking the listing down withdraws it from review, and that must not be a way round the
  // reviewer: it cannot go onto the shelves, and the reviewer finds 0 listings to decide on.
  await askFor(seller, listing, down);
  expect(await askFor(seller, listing, onShelves)).toBe(false);
  expect(reviews.decide(seller.id, {})).toBe(0);

  await askFor(seller, listing, inReview);
  reviews.decide(seller.id, { approve: false });
  expect(listing.status).toBe(rejected);
  // A rejected listing can be sent in again, and a decision without approve counts as a pass.
  await askFor(seller, listing, inReview);
  reviews.decide(seller.id, {});
  expect(listings.onMarket()).toContain(listing);

  // A pass holds for what the reviewer saw, so changing the name takes the listing off the shelves
  // and back to saved.
  listings.change(listing, { name: '别的东西' });
  expect(listing.status).toBe(saved);
  expect(() => listings.find(listing.id, 'somebody else')).toThrow('商品不存在');
});

test('the last piece is sold once, and is on the shelves again when its order fails', () => {
  const listing = putOnSale({ seller: newSeller().id, stock: 1 });
  listings.take(listing, 1, 'first');
  // Taking the only piece leaves a stock of 0, which changes the status by itself.
  expect(listing.status).toBe(soldOut);
  expect(() => listings.take(listing, 1, 'second')).toThrow('库存不足');
  listings.putBack(listing, 1);
  expect(listing).toMatchObject({ status: onShelves, stock: 1 });
});

test('a refused edit changes nothing, and nobody edits what is not theirs', async () => {
  const [seller, other] = [newSeller(), newSeller()];
  const listing = putOnSale({ seller: seller.id, status: saved, price: 1000 });
  const edit = { store_id: listing.id, price: 500, stock: 3, sell_state: -1 };
  // Each entry spoils one field of an otherwise unchanged edit, so every rule is met alone. The
  // last shows that an edit cannot put a saved listing straight onto the shelves.
  const wrong = [{ price: 0 }, { price: 0.5 }, { stock: -1 }, { sell_state: onShelves }];
  for (const change of [...wrong, { cover_image: 'nothing' }]) {
    const reply = await as(seller, () => shop.callUpdateSellInfoById({ ...edit, ...change }));
    expect(reply.success, JSON.stringify(change)).toBe(false);
  }
  expect((await as(other, () => shop.callUpdateSellInfoById(edit))).success).toBe(false);
  expect(await askFor(other, listing, inReview)).toBe(false);
  // The edits also carried a price of 500 and mostly a stock of 3; the old 1000 and 10 show that
  // no refused request was applied in part.
  expect(listing).toMatchObject({ price: 1000, stock: 10, status: saved });
});

test("a card of the bag is offered once, by its owner, and all of a request's cards or none", async () => {
  const [seller, other] = [newSeller(), newSeller()];
  const issued = { card_name: '咖啡券', come_from_id: 'autumn' };
  const card_id = [cards.add(seller.id, issued).id, cards.add(seller.id, issued).id];
  // The lists run in parallel, with one place for each card: card_price[1] and store_count[1]
  // belong to card_id[1].
  const offer = async (user: Person, card_price: number[], store_count = [0, 1]) => {
    const flags = { store_count, is_need_logistics: [0, 0], is_free_packages: [1, 1] };
    const request = { card_id, card_price, place_delivery: [' ', ' '], ...flags };
    return (await as(user, () => shop.callAddCardFormCardBagToWarehouse(request))).success;
  };
  expect(await offer(other, [100, 100])).toBe(false);
  // The first card's price is good, but it must not be offered alone: a listing left behind here
  // would make the full offer below fail, as a card cannot be offered twice.
  expect(await offer(seller, [100, 0])).toBe(false);
  // A card of the bag is a single piece, so a count of 2 is refused, while the default counts of 0
  // and 1 both end as a stock of 1.
  expect(await offer(seller, [100, 200], [1, 2])).toBe(false);
  expect(await offer(seller, [100, 200])).toBe(true);
  expect(await offer(seller, [100, 200])).toBe(false);
  // The listing made last comes first, so the second card's price of 200 stands before 100.
  expect(listings.of(seller.id)).toMatchObject([
    { price: 200, stock: 1 },
    { price: 100, stock: 1 },
  ]);
});

test('an issued card is sold for as long as it holds, and for no longer', async () => {
  const seller = newSeller();
  // Only the end date differs from a default rule, so the outcomes below depend on that date.
  const issue = (base_end_time: string) =>
    cards.add(seller.id, { card_name: '咖啡券', rule: { ...new CardRule(), base_end_time } });
  const offer = ({ id }: Card) =>
    as(seller, () => shop.callAddCardFromCardBag({ card_bag_id: [id], price: 100 }));
  expect((await offer(issue('2020-12-31'))).code_message).toContain('已过期');

  const card = issue('2099-06-30');
  // The two cards are alike except for their last day, and that is enough to refuse them as one
  // offer.
  const both = { card_bag_id: [issue('2099-12-31').id, card.id], price: 100 };
  expect((await as(seller, () => shop.callAddCardFromCardBag(both))).success).toBe(false);
  await offer(card);
  const listing = listings.ofCard(card.id) as Listing;
  const write = (base_end_time: string) => {
    const rule = { id: listing.id, base_end_time, base_money_limit: '满100元可用' };
    return as(seller, () => shop.callUpdateSellCardRulerInfo(rule));
  };
  // A listing may not promise more than its card holds: 2099-12-31 lies beyond the card's
  // 2099-06-30 and is refused, while the card's own last day is accepted.
  expect((await write('2099-12-31')).code_message).toContain('有效期');
  expect((await write('2099-06-30')).success).toBe(true);

  // A card that runs out while it is on sale cannot be waited for, so the state is set by hand.
  // The purchase check has to look at the date itself and not rely on the status.
  Object.assign(listing, { status: onShelves, rule: issue('2020-12-31').rule });
  expect(() => listings.checkPurchase(listing, 1, 'buyer')).toThrow('已过期');
});

test('the back office is for owners of a shop, and moves a batch wholly or not at all', async () => {
  // Being certified is not enough for the back office: this person has no store.
  const stranger = people.settle({ certified: true });
  expect((await as(stranger, () => backOffice.callSelectGetGoodsList({}))).success).toBe(false);

  const seller = newSeller();
  const batch = [onShelves, saved].map((status) => putOnSale({ seller: seller.id, status }));
  const request = { store_ids: batch.map(({ id }) => id), operation_type: down };
  await as(seller, () => backOffice.callUpdateBatchOperationGoods(request));
  // The saved listing cannot be taken down, so the one on the shelves has to stay there too.
  expect(batch.map(({ status }) => status)).toEqual([onShelves, saved]);
});

test('others see only what is on the shelves of an open store', async () => {
  const [seller, viewer] = [newSeller(), people.settle({})];
  for (const status of [onShelves, saved, down]) putOnSale({ seller: seller.id, status });
  const shelf = () =>
    as(viewer, () => new ServiceSellerStoreInfo().callGetSellerSellCard({ seller_id: seller.id }));
  expect((await shelf()).data).toHaveLength(1);
  // Closing the store hides its listings without touching their status.
  stores.of(seller.id).isClosed = true;
  expect((await shelf()).data).toHaveLength(0);
});

test("the month's sales come once each, also when a page would end within a second", async () => {
  const seller = newSeller();
  const listing = putOnSale({ seller: seller.id });
  // Midnight on the first of this month in local time. setDate returns a number, which needs a new
  // Date before setHours can be called.
  const first = new Date(new Date().setDate(1)).setHours(0, 0, 0, 0);
  // Fifteen sales, 340 ms apart: the one at -1 falls in the month before, and 0 to 13 in this one.
  // Up to three share a second, so a cursor cut to whole seconds could lose or repeat a row.
  for (let at = -1; at < 14; at++) listings.recordSale(listing, 1, 100, first + at * 340);

  const income = new ServiceStoreIncome();
  const pageAfter = async (create_time?: string) =>
    (await as(seller, () => income.callGetThisMonthIncomeMoneyList({ create_time }))).data;
  const page = await pageAfter();
  const rows = [...page, ...(await pageAfter(page.at(-1)?.create_time))];
  // The set shows that none of the fourteen sales is missing, and the length below that none comes
  // twice.
  expect(new Set(rows.map(({ id }) => id)).size).toBe(14);
  expect(rows).toHaveLength(14);
  const sums = await as(seller, () => income.callGetIncomeMoneyInfo());
  // Fourteen sales of 100 make 1400 for the month, and the one before it brings the whole history
  // to 1500.
  expect(sums.data).toMatchObject({ month_income: 1400, history_income: 1500 });
});
