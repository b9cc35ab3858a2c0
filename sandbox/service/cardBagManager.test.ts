/*
 * Tests the card bag together with sharing, coupons, stores and benefits, since one card passes
 * through all of them. Each test makes its own people, acts for them through `as`, and sets up or
 * inspects the world directly where no service call is needed. Calls made outside `as` rely on the
 * person it named last, so their order matters. Reviews are decided by hand between two looks,
 * which shows what others see before and after. Newer services report a refusal in `success`, the
 * older ones reject.
 */
import { expect, test } from 'vitest';
import { formatDay } from '@/core/dateFormat';
import { UserCardBagUseRange, UserMarketStoreStatus } from '@/core/enumerations';
import { inReview } from '@/core/listingMoves';
import { OrderState } from '@/core/orderStates';
import { Util } from '@/core/Util';
import { CouponsInterface } from '@/service/CouponsInterface';
import { sealCardNumber } from '@/service/envelope';
import { CardRule } from '@/service/records/CardRule';
import { ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { RequestPoseFillInformation, ServiceEquityNanny } from '@/service/ServiceEquityNanny';
import { ServiceMarket } from '@/service/ServiceMarket';
import { ServiceMineStore, StoreCardCouponUpdate } from '@/service/ServiceMineStore';
import { ServiceShare } from '@/service/ServiceShare';
import { ServiceStoreIntroduce } from '@/service/ServiceStoreIntroduce';
import { ShareCardApi } from '@/service/ShareCardApi';
import { as, withSandbox } from '../testing';
import { articles } from '../world/articles';
import { cards, issueCard } from '../world/cards';
import { type Listing, listings, putOnSale } from '../world/listings';
import { tellOrder } from '../world/orderStories';
import { people } from '../world/people';
import { places } from '../world/places';
import { reviews } from '../world/reviews';
import { stores } from '../world/stores';
import { tickets } from '../world/tickets';

withSandbox();

const bag = new ServiceCardBagManager();
const share = new ServiceShare();
const coupons = new CouponsInterface();
const newPerson = () => people.settle({});
const shanghai = { latitude: 31.2304, longitude: 121.4737 };
/**
 * Still Shanghai but away from the first spot, which tells the range of a branch from that of a
 * city.
 */
const acrossTown = { latitude: 31.3, longitude: 121.5 };
const beijing = { latitude: 39.915, longitude: 116.404 };

test('nobody reads, changes or deletes the card of another', async () => {
  const [owner, other] = [newPerson(), newPerson()];
  const { id } = issueCard({ owner: owner.id, shop: '青禾超市', number: '2900' });
  // The owner's own entry serves as the form for the other's update, so that the form itself gives
  // no reason to refuse it.
  const { data: entry } = await as(owner, () => bag.callGetAddCardInfo({ card_id: id }));
  const replies = await as(other, () =>
    Promise.all([
      bag.callGetCardDetailInfoById({ id }),
      bag.callGetAddCardInfo({ card_id: id }),
      bag.callUpdateCard({ ...entry, card_id: id }),
      bag.callUpdateCardRulerInfo({ id }),
      bag.callSetIsShare({ card_id: id, is_share: true }),
      bag.callDeleteCardById({ card_id: id }),
      share.callGetShareCardInfoByCardBagId({ card_bag_id: id }),
    ]),
  );
  expect(replies.filter(({ success }) => success)).toEqual([]);
  // The older calls throw instead of answering, so each needs its own expectation.
  await expect(as(other, () => new ShareCardApi().callShareDetail(id, 1))).rejects.toThrow();
  await expect(as(other, () => coupons.callGetCouponsDetail(id))).rejects.toThrow();
  await expect(as(other, () => coupons.callIsSubstitute(true, id))).rejects.toThrow();
  await expect(as(other, () => coupons.callDeleteCoupons(id))).rejects.toThrow();
  // Asking by the shared id is answered, but number and secret must be empty because the card was
  // never shared.
  const asked = as(other, () => share.callGetShareCardInfoByShareId({ shared_id: id }));
  expect((await asked).data).toMatchObject({ card_number: '', secret_key: '' });
});

test('the next card is one that has a number and holds at this branch', async () => {
  const [owner, other] = [newPerson(), newPerson()];
  const shop = '云杉超市';
  // One shop with two branches, so that a card can be bound to the one far away.
  const [poi_id, elsewhere] = [shanghai, beijing].map((spot) => places.branchNear(spot, shop)?.uid);
  const useOnly = { poi_id: elsewhere, use_range: UserCardBagUseRange.UserCardBagUseRange_Once };
  // Only the first and the last card qualify: the second has no number, and the third holds at the
  // Beijing branch alone.
  const ids = [{ number: '1' }, {}, { number: '3', ...useOnly }, { number: '4' }].map(
    (card) => issueCard({ owner: owner.id, shop, is_shared: true, ...card }).id,
  );
  const after = (shared_id?: string) =>
    as(other, () => share.callGetShareCardInfoByShareId({ shared_id, poi_id, next: true }));
  // Skips the places 1 and 2 and lands on 3.
  expect((await after(ids[0])).data.shared_id).toBe(ids[3]);
  // This round began with the first card, so nothing is left after the last.
  expect((await after(ids[3])).success).toBe(false);

  // Whoever begins with the last card of the list gets the first.
  await as(other, () => share.callGetShareCardInfoByShareId({ shared_id: ids[3] }));
  expect((await after(ids[3])).data.shared_id).toBe(ids[0]);
});

test('a friend hears of a recommended card that it is shared no more', async () => {
  const [owner, friend] = [newPerson(), newPerson()];
  const { id } = issueCard({ owner: owner.id, shop: '青禾超市', number: '1', is_shared: true });
  const ask = () => as(friend, () => share.callGetShareCardInfoByCardBagId({ card_bag_id: id }));
  // Shows that the friend could read the card before, so the later refusal comes from the change
  // alone.
  expect((await ask()).data.card_number).not.toBe('');
  await as(owner, () => bag.callSetIsShare({ card_id: id, is_share: false }));
  expect(await ask()).toMatchObject({ success: false, code_message: '该卡已不再共享' });
});

// Dates are inclusive, so a coupon that ends today still pays; empty dates set no bound. The other
// two rows lie wholly in the past and wholly in the future.
test.each([
  ['', '', true],
  ['2020-01-01', formatDay(), true],
  ['2020-01-01', '2020-12-31 00:00:00', false],
  ['2999-01-01', '2999-12-31', false],
])('a coupon that holds from "%s" to "%s" pays: %s', (base_start_time, base_end_time, pays) => {
  const owner = newPerson();
  const rule = { ...new CardRule(), has_base: true, base_start_time, base_end_time };
  const ticket = issueCard({ owner: owner.id, shop: '青禾超市', card_type: 3, rule });
  // The list of usable tickets and the amount written off must agree on whether the coupon pays.
  expect(tickets.of(owner.id)).toEqual(pays ? [ticket] : []);
  expect(ticket.writeOff > 0).toBe(pays);
});

const { UserCardBagUseRange_Once, UserCardBagUseRange_City, UserCardBagUseRange_All } =
  UserCardBagUseRange;

// The three results stand for the branch itself, another part of the same city, and another city.
// The city range, for example, is found at the first two.
test.each([
  [UserCardBagUseRange_Once, [true, false, false]],
  [UserCardBagUseRange_City, [true, true, false]],
  [UserCardBagUseRange_All, [true, true, true]],
])(
  'a card shared in range %i is found only there, and only as it was reviewed',
  async (use_range, found) => {
    const [owner, other] = [newPerson(), newPerson()];
    // With the owner's id as its name, a search for that id can meet only the card of this row.
    const entry = {
      poi_id: places.branchNear(shanghai, '纸鸢便利')?.uid,
      shop_name: '纸鸢便利',
      card_name: owner.id,
      card_type: 1,
      is_shared: true,
      use_range,
      ...sealCardNumber('8820'),
    };
    // Searches as the other person, because what counts is what others find.
    const isFoundAt = async (spot: typeof shanghai) => {
      const search = { ...spot, search_text: owner.id };
      return (await as(other, () => share.callGetCanUseCard(search))).data.length > 0;
    };
    expect((await as(owner, () => bag.callAddCard(entry))).data.pre_review).toBe(true);
    // Shared by its owner, but still waiting for review and therefore hidden.
    expect(await isFoundAt(shanghai)).toBe(false);
    // An empty decision lets the card pass, as the searches after it show.
    reviews.decide(owner.id, {});
    expect(await Promise.all([shanghai, acrossTown, beijing].map(isFoundAt))).toEqual(found);

    const card_id = cards.of(owner.id)[0]?.id;
    // A new number makes the approved card wait again: it vanishes even from the spot where it was
    // just found.
    await as(owner, () => bag.callUpdateCard({ ...entry, card_id, ...sealCardNumber('1') }));
    expect(await isFoundAt(shanghai)).toBe(false);
  },
);

test('a coupon that is offered reaches the market by its review, and can be neither spent nor deleted', async () => {
  const [owner, other] = [newPerson(), newPerson()];
  stores.open(owner);
  const { id } = issueCard({ owner: owner.id, shop: '青禾超市', card_type: 3 });
  // The price of 500 and the postage of 800 come back below as `sell_price` and `express_fare`.
  await as(owner, () => coupons.callPostCouponsIsShare(id, 500, 800, '', false));
  const listing = listings.ofCard(id);
  expect(listing?.status).toBe(UserMarketStoreStatus.UserMarketStoreStatus_ApplySale);
  // Looks as the other person, so it fails until the review and then reports `is_my` as false.
  const look = () =>
    as(other, () => new ServiceMarket().callGetMarketsCardInfoById({ store_id: listing?.id }));
  expect((await look()).success).toBe(false);
  reviews.decide(owner.id, {});
  expect((await look()).data).toMatchObject({ sell_price: 500, express_fare: 800, is_my: false });
  // `take` throws at once instead of returning a promise, so it has to be wrapped in a function.
  expect(() => tickets.take(owner.id, id)).toThrow();
  const spend = as(owner, () => new ShareCardApi().callSetCouponUsed(id, 0, true));
  await expect(spend).rejects.toThrow('该卡已加入小店');
  expect((await as(owner, () => bag.callDeleteCardById({ card_id: id }))).success).toBe(false);
});

test('the older store pages through listings of one second, and keeps its phone from strangers', async () => {
  const [owner, other] = [newPerson(), newPerson()];
  // Made in one quick loop, so they normally share a second and a cursor of whole seconds could
  // not tell them apart.
  for (let count = 0; count < 12; count++) putOnSale({ seller: owner.id });
  await as(owner, () => new ServiceMineStore().callStoreDescribe('诚心转让'));
  const page = (time: string) =>
    as(other, () => new ServiceStoreIntroduce().callStoreInfo(owner.id, time));
  const first = await page(Util.getFormatDateStr(listings.of(owner.id)[0]?.time ?? 0));
  expect(first).toMatchObject({
    store_describe: '诚心转让',
    phone: '',
    coupon_club_card_list: { length: 10 },
  });
  // Twelve listings less the ten of the first page leave two, so none is lost or repeated at the
  // seam.
  const second = await page(first.coupon_club_card_list.at(-1)?.create_time ?? '');
  expect(second.coupon_club_card_list).toHaveLength(2);
});

test('an older coupon is added with its rules, paid with for another, marked and deleted', async () => {
  const [owner, other] = [newPerson(), newPerson()];
  const rules = ['满100元可用', '', '学生', '', '', 0] as const;
  // `as const` keeps the rules a tuple of fixed length, which lets them be spread into the
  // parameters.
  await as(owner, () => coupons.callAddCoupons('青禾超市', '减十元', '2030-12-31', 1, ...rules));
  const id = cards.of(owner.id)[0]?.id ?? '';
  expect(await coupons.callGetCouponsDetail(id)).toMatchObject({
    shop_name: '青禾超市',
    limit_amount: '满100元可用',
    designated_population: '学生',
  });

  // Tries to pay a bill of 1000 for the lowered amount given.
  const apply = (lowered: number) =>
    as(other, () => new ServiceStoreIntroduce().callApplyPay(owner.id, id, 1000, lowered, ''));
  // The same 900 is accepted further down, so what stops it here is the owner's missing consent.
  await expect(apply(900)).rejects.toThrow('该卡不能代付');
  await as(owner, () => coupons.callIsSubstitute(true, id));
  // The lowered amount may not exceed the full one: 1100 against 1000 fails.
  await expect(apply(1100)).rejects.toThrow('金额不正确');
  await apply(900);

  const older = new ShareCardApi();
  await as(owner, () => older.callSetCouponUsed(id, 0, true));
  // From here on the calls run as the owner, who was signed in last; the deletion depends on that.
  expect((await older.callShareDetail(id, 0)).is_used).toBe(true);
  await coupons.callDeleteCoupons(id);
  expect(await coupons.callGetCoupons('')).toEqual([]);
});

test('the older store offers, changes and deletes only what is its owner’s', async () => {
  const [owner, other] = [newPerson(), newPerson()];
  // Both have a store, so a refusal to the other cannot come from lacking one.
  for (const seller of [owner, other]) stores.open(seller);
  const store = new ServiceMineStore();
  const { id } = issueCard({ owner: owner.id, shop: '青禾超市', card_type: 3 });
  const offer = () => store.callBatchAddFromCardCoupon([{ id, stock_num: 5, sell_price: 500 }]);
  await expect(as(other, offer)).rejects.toThrow();
  await as(owner, offer);
  const listingId = listings.ofCard(id)?.id ?? '';
  // Changes the price from 500 to 450 and asks for a stock of nine; the price is taken over, the
  // stock is not.
  const terms = { id: listingId, card_name: '五元券', sale_price: 450, stock_num: 9 };
  const change = () =>
    store.callModifyStoreCardCoupon({ ...new StoreCardCouponUpdate(), ...terms });
  const remove = () => store.callDeleteCoupon(listingId, 0);
  // Must run before the owner's change, since both need the listing to be there and untouched.
  for (const act of [change, remove]) await expect(as(other, act)).rejects.toThrow();

  await as(owner, change);
  // One card of the card bag stays one, and nothing is on the shelves without a review.
  expect(await store.callGetStoreCoupons('')).toMatchObject([{ price: 450, stock_num: 1 }]);
  // A coupon is listed among the coupons and not among the cards.
  expect(await store.callGetStoreCard('')).toEqual([]);
  expect(listings.onMarket().map(({ id }) => id)).not.toContain(listingId);
  await remove();
  expect(await store.callGetStoreGoods('')).toEqual([]);
});

test('a card of the bag is sold once, and shared no more once it is offered', async () => {
  const [owner, buyer] = [newPerson(), newPerson()];
  stores.open(owner);
  const card = issueCard({ owner: owner.id, shop: '青禾超市', number: '1', is_shared: true });
  const store = new ServiceMineStore();
  const offer = { id: card.id, stock_num: 1, sell_price: 500 };
  await as(owner, () => store.callBatchAddFromCardCoupon([offer]));
  // Offering the card is enough to end its sharing; no review or sale is needed.
  expect(cards.sharedWith(buyer.id)).not.toContain(card);

  const listing = listings.ofCard(card.id) as Listing;
  // Only a listing in review can be decided on, so it is moved there first.
  listings.move([listing], inReview);
  reviews.decide(owner.id, {});
  // Tells an order that is already awaiting its evaluation, by which time the card has reached the
  // buyer.
  tellOrder({ buyer: buyer.id, listing: listing.id, state: OrderState.OrderToBeEvaluated });
  const again = { id: listing.id, card_name: '会员卡', sale_price: 500, stock_num: 1 };
  const restock = () =>
    store.callModifyStoreCardCoupon({ ...new StoreCardCouponUpdate(), ...again });
  // The seller asks for a stock of one again, although the only card is gone.
  await as(owner, restock);
  // The stock stays at 0 and the buyer holds exactly one card.
  expect([listing.stock, cards.of(buyer.id).length]).toEqual([0, 1]);
});

test('a benefit of the equity nanny is claimed once', async () => {
  const me = newPerson();
  const nanny = new ServiceEquityNanny();
  // Publishing an article with a coupon for this reader is what gives the nanny a benefit to list.
  articles.publish({
    title: '礼包',
    readerId: me.id,
    coupons: [{ shop: '青禾超市', name: '五元券' }],
  });
  const [benefit] = await as(me, () => nanny.callReceiveList(0));
  // Only the id is filled in; the other fields keep their defaults.
  const claim = () =>
    nanny.callFillInformation({ ...new RequestPoseFillInformation(), id: benefit?.id ?? '' });
  await claim();
  await expect(claim()).rejects.toThrow('您已经领取过这个优惠券');
  // Checked after the second attempt, so it also shows that the refused claim issued no card.
  expect(cards.of(me.id).map(({ card_name }) => card_name)).toEqual(['五元券']);
  // A claimed benefit stays in the list and is merely marked as received.
  expect((await nanny.callReceiveList(0))[0]?.is_receive).toBe(1);
});
