/*
 * Walks one spot through the map, shop, card and share services: places are looked up first, then
 * an offer and cards are put at a shop there, and the lists around the spot must show them.
 */
import { expect, test } from 'vitest';
import { Util } from '@/core/Util';
import { ServiceBaiduPOI } from '@/service/ServiceBaiduPOI';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { ServiceShare } from '@/service/ServiceShare';
import { as, withSandbox } from '../testing';
import { issueCard } from './cards';
import { offerAt } from './offers';
import { people } from './people';
import { distance, places } from './places';

withSandbox();

// The second spot has negative coordinates, so its squares have rows near -1670 and uids with
// minus signs, which `places.find` must read back.
test.each([
  ['Shanghai', { latitude: 31.2304, longitude: 121.4737 }],
  ['the far south-west', { latitude: -33.4, longitude: -70.6 }],
])('%s has places, cards and offers around', async (_, here) => {
  const [ann, bo] = [people.settle({}), people.settle({})];
  const search = new ServiceBaiduPOI();
  const near = (query: string, metres = '') =>
    search.callGetPOISurrounding({ ...here, query, distance: metres });
  const roads = (await as(ann, () => near('路', '1000'))).data;
  expect(roads.length).toBeGreaterThan(5);
  const distances = roads.map((place) => distance(here, place));
  // Sorts a copy, because sort works in place and an array compared with itself would pass in any
  // order.
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
  expect(distances.at(-1)).toBeLessThanOrEqual(1000);
  const [coffee] = (await near('慢火咖啡')).data;
  expect(places.find(coffee?.uid ?? '')).toEqual(coffee);
  expect((await near('没有这样的地方')).data).toEqual([]);

  offerAt({ owner: bo.id, shop: '慢火咖啡', concessional_money: 500 });
  const shops = (await new ServiceMarketPayment().callGetShopList(here)).data;
  expect(shops).toMatchObject([{ id: coffee?.uid, is_pay_for_other: true, is_share_bill: false }]);

  issueCard({ owner: ann.id, shop: '慢火咖啡' });
  const shared = issueCard({ owner: bo.id, shop: '慢火咖啡', number: '8820 1', is_shared: true });
  issueCard({ owner: bo.id, shop: '慢火咖啡' });
  const client = new ServiceShare();
  const cards = (await client.callGetHomeShareCard(here)).data;
  // Three cards were issued but two are listed, so one of the unshared ones is held back.
  expect(cards.map((card) => card.shared)).toEqual([false, true]);
  const { data } = await client.callGetShareCardInfoByShareId({ shared_id: shared.id });
  expect(Util.getAESDecodeCardNumber(data.secret_key, data.card_number)).toBe('8820 1');
  // Changed on the object that `issueCard` returned, with no further call, so the next answer must
  // follow that same object.
  shared.is_shared = false;
  const withdrawn = await client.callGetShareCardInfoByShareId({ shared_id: shared.id });
  expect(withdrawn.data).toMatchObject({ card_number: '', secret_key: '' });
});
