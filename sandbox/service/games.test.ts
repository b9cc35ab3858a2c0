/*
 * Tests the games, meaning prize draws, wishes, recommendations, impressions of goods and the
 * wheel. Draws are bought through the client's service, and the tests then compare what the player
 * has spent, the orders listed and the coupons held. Where money moves back, audit().sum must be
 * 0. The players are new people with the same starting balance, so one test does not spend
 * another's money.
 */
import { beforeAll, expect, test } from 'vitest';
import { AccountType } from '@/core/enumerations';
import { BargainRecommendApi } from '@/service/BargainRecommendApi';
import { type RequestPayAndGetGoodQueue, ServiceMarketRandom } from '@/service/ServiceMarketRandom';
import { ServiceMarketWish } from '@/service/ServiceMarketWish';
import { as, withSandbox } from '../testing';
import { cards, issueCard } from '../world/cards';
import { drawPrice, games } from '../world/games';
import { accounts, audit } from '../world/ledger';
import { library } from '../world/library';
import { putOnSale } from '../world/listings';
import { move, runOut } from '../world/orderMoves';
import { orders } from '../world/orders';
import { type Person, people } from '../world/people';
import { buying } from '../world/trading';
import { isPrize, wheel } from '../world/wheel';

withSandbox();

/**
 * The balance of 5000 is also the figure that spent subtracts from, so the two must change
 * together.
 */
const player = () =>
  people.settle({ password: '123456', payPassword: '246810', balance: 5000, passwordFree: 5000 });

beforeAll(() => {
  const prize = putOnSale({ seller: player().id, stock: 100 });
  // All games share one listing as their only prize, so its stock of 100 has to last for the draws
  // of the whole file.
  for (const game of Object.values(games)) game.prizes = [prize];
});

/**
 * The request is spread last, so a test can replace the activity as well as add an order or a
 * coupon.
 */
const buy = (person: Person, request?: Partial<RequestPayAndGetGoodQueue>) =>
  as(person, () =>
    new ServiceMarketRandom().callPayAndGetGoodQueue({ activity_id: games.random.id, ...request }),
  );
const look = (person: Person, order_id: string) =>
  as(person, () => new ServiceMarketRandom().callGetSimpleGoodInfo({ order_id }));
const spent = ({ id }: Person) => 5000 - accounts.balance(id).amount;
const coupon = ({ id }: Person, seller_type: number) =>
  issueCard({ owner: id, shop: 'Lumo', card_type: 3, seller_type }).id;

test('a draw is given again for nothing until it has been seen, and afterwards by its order', async () => {
  const me = player();
  const { data } = await buy(me);
  // The draw has not been looked at yet, so buying again gives the same data and costs nothing.
  expect((await buy(me)).data).toEqual(data);
  await look(me, data.order_id);
  // After the look, the old draw comes back only when its order is named. The price has still been
  // paid just once.
  expect((await buy(me, { order_id: data.order_id })).data).toEqual(data);
  expect(spent(me)).toBe(drawPrice);

  // Without an order named, a seen draw leads to a new one, which makes two prices and two orders.
  expect((await buy(me)).data.order_id).not.toBe(data.order_id);
  expect([spent(me), orders.listed('buyer', me.id).length]).toEqual([2 * drawPrice, 2]);
});

test("other people's draws and coupons, coupons of other shops and closed activities are refused", async () => {
  const [me, other, late] = [player(), player(), player()];
  const { order_id } = (await buy(other)).data;
  // The end time is set for this one person, so the activity stays open for the other players.
  games.random.ownTerms.set(late.id, { end_time: '2020-01-01 00:00:00' });
  const replies = [
    await buy(me, { order_id }),
    await look(me, order_id),
    await buy(me, { card_bag_id: coupon(other, AccountType.AccountType_RandomSheller) }),
    await buy(me, { card_bag_id: coupon(me, AccountType.AccountType_Recharge) }),
    await buy(me, { activity_id: games.wish.id }),
    await buy(late),
  ];
  // Comparing the list of successes with an empty one shows, on failure, which reply got through.
  expect(replies.filter(({ success }) => success)).toEqual([]);
  expect([spent(me), spent(late), orders.listed('buyer', me.id)]).toEqual([0, 0, []]);
});

test('a prize that is never sent gives back the money or the coupon', async () => {
  const me = player();
  const card_bag_id = coupon(me, AccountType.AccountType_RandomSheller);
  // The first round pays with money and the second with the coupon, both by the same player.
  for (const payment of [{}, { card_bag_id }]) {
    const { order_id } = (await buy(me, payment)).data;
    await look(me, order_id);
    // Letting the deadline pass stands for a seller who never sends the prize.
    runOut(orders.find(order_id));
  }
  // The money of the first round and the coupon of the second are both back: nothing spent, one
  // card held.
  expect([spent(me), cards.of(me.id).length, audit().sum]).toEqual([0, 1, 0]);
});

test.each([
  ['was shipped gives no money back', true, drawPrice],
  ['was not shipped is taken back', false, 0],
])('a prize that %s', async (_what, isShipped, price) => {
  const me = player();
  const order = orders.find((await buy(me)).data.order_id);
  // Shipping is the only difference between the two cases: a shipped prize keeps its price paid,
  // and an unshipped one ends with 0 spent.
  if (isShipped) move(order, 'ship');
  const said = { refund_reason: '不想要了', refund_explain: '', refund_img: [] };
  buying.askRefund(me, { id: order.id, refund_price: drawPrice, ...said });
  // After the request an order may still have a deadline; where it has one, it is run out so that
  // the refund reaches its end.
  if (order.deadline) runOut(order);
  expect([spent(me), audit().sum]).toEqual([price, 0]);
});

test('a wish is granted once however often it is asked for', async () => {
  const me = player();
  const service = as(me, () => new ServiceMarketWish());
  const { order_id } = (await service.callPayAndGetGoodQueue()).data;
  // Until the wish has been looked at, asking again gives the same order; after the look it is
  // refused.
  expect((await service.callPayAndGetGoodQueue()).data.order_id).toBe(order_id);
  await service.callGetSimpleGoodInfo({ order_id });
  expect((await service.callPayAndGetGoodQueue()).code_message).toBe('剩余次数不足');
  // However many calls were made, the player holds a single card.
  expect(cards.of(me.id)).toHaveLength(1);
});

test('the older client votes and takes its vote back', async () => {
  const { id } = library.goods.put('2100000000012', { goods_name: '桂花糕' }, 1);
  const api = as(player(), () => new BargainRecommendApi());
  await api.callAddMyRecommend(id, 3, 0);
  expect(await api.callGetCommodityDetail(id)).toMatchObject({
    title: '桂花糕',
    peopleNumber: '1',
  });
  // Taking back the only vote leaves the player's own list of recommendations empty.
  await api.callPostRecommend(id, false);
  expect(await api.callGetMyRecommend(0, 3, 0)).toEqual([]);
});

test('a person has one impression of goods, and only of those on offer', async () => {
  const { id } = library.goods.put('2100000000029', { goods_name: '龙井茶' }, 1);
  const choose = (person: ReturnType<typeof player>, impression: string) =>
    as(person, () => new BargainRecommendApi()).callPostCommodityImpression(id, impression);
  const me = player();
  await choose(player(), '1');
  await choose(me, '1');
  // The second choice replaces the first. The other player's '1' remains, so each of the two
  // impressions counts 1, and only the second is marked as chosen by me.
  await choose(me, '2');
  // An impression that is not on offer is rejected, and the choice made before it stands.
  await expect(choose(me, '9')).rejects.toThrow();
  const { impressions } = await as(me, () => new BargainRecommendApi()).callGetCommodityDetail(id);
  expect(impressions.slice(0, 2)).toMatchObject([
    { count: '1', isChosen: false },
    { count: '1', isChosen: true },
  ]);
});

test('the last spin of the day still has its prize to show', () => {
  const { id } = player();
  // The 0 stands before the spread, so it counts only where a spin's answer has no residue_degree.
  // Four spins must leave 3, 2, 1 and 0.
  const left = [1, 2, 3, 4].map(() => ({ residue_degree: 0, ...wheel.spin(id) }).residue_degree);
  expect(left).toEqual([3, 2, 1, 0]);
});

test('nobody is congratulated on a blank while they have spins left', () => {
  // Each of the 60 spins is the first of a new player, who therefore has spins left. Many are made
  // because a single one could miss a blank by chance.
  const names = Array.from({ length: 60 }, () => wheel.spin(player().id).prize_name);
  expect(names.filter((name) => !isPrize(name))).toEqual([]);
});
