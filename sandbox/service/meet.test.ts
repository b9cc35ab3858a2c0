/*
 * Checks what people who scanned the same code learn of each other, and what a user's text may
 * change in the library of books and goods. `meet` sets up one code, two people and a scan, and
 * returns functions that call the services as the visitor. The visitor stays the acting person
 * after it, which the later calls rely on.
 */
import { randomUUID } from 'node:crypto';
import { beforeEach, expect, test, vi } from 'vitest';
import { ServiceCommonBooks } from '@/service/ServiceCommonBooks';
import { ServiceCommonGoods } from '@/service/ServiceCommonGoods';
import { locationStatusRage, ServiceMeet } from '@/service/ServiceMeet';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { as, withSandbox } from '../testing';
import { newCode } from '../world/codeKinds';
import { library } from '../world/library';
import { people } from '../world/people';
import { addScan } from '../world/scans';

withSandbox();
// `void` keeps the spy from being returned, because Vitest takes a function returned by
// `beforeEach` for a cleanup.
beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue());

async function meet(other: Parameters<typeof people.settle>[0] = {}) {
  const [code, me, person] = [randomUUID(), people.settle({}), people.settle(other)];
  library.goods.put(code, { goods_name: '山泉水' });
  // This scan and the visit below lie 0.0243 degrees of latitude and 0.0324 of longitude apart,
  // about 2.7 by 3.1 km. That makes some 4.1 km, the distance expected for `street`.
  const scan = addScan({ person: person.id, code, latitude: 31.2304, longitude: 121.4737 });
  const visit = async () => {
    const request = { code, page_size: 10, latitude: 31.2061, longitude: 121.4413 };
    return (await as(me, () => new ServiceMeet().callGetMeetInfo(request))).data;
  };
  // The visit has to come first, as it yields the visitor's own meet id, without which no cards
  // can be asked for.
  const ids = { current_meet_id: (await visit()).user_meet_id, scan_text: code };
  const cards = (meet_ids = [scan.id]) =>
    new ServiceMeet().callGetUserMeetSimplePersonalInfo({ ...ids, meet_ids });
  return { person, scan, visit, cards };
}

test.each([
  ['default', '上海市黄浦区', 3.6],
  ['province', '上海市', 0],
  ['street', '上海市黄浦区人民大道', 4.1],
  ['hidden', '', 0],
] as const)('a place is told as finely as %s allows', async (range, address, distance) => {
  // The setting belongs to the person who is met, not to the visitor who asks.
  const { cards } = await meet({ meet_show_status: locationStatusRage[range] });
  const { data } = await cards();
  expect(data).toMatchObject([{ current_address: address, current_distance: distance }]);
});

test('who has hidden is not handed out, not even for a meet id that was known before', async () => {
  const { person, scan, visit, cards } = await meet();
  // Hidden only after `meet` has already made a visit, so the scan's id counts as known from
  // before.
  scan.isHidden = true;
  expect((await visit()).surround_user_meet_id).toEqual([]);
  expect((await cards()).data).toEqual([]);
  const contact = await new ServiceTemporaryContact().callContactMeetUser({ meet_id: scan.id });
  expect(contact.success).toBe(false);

  const recent = { recent_day_num: 1, recent_Goods_count: 5 };
  const profile = (id: string) =>
    new ServicePersonalInfo().callGetUserPersonalDetailInfo({ id, ...recent });
  // The meet id no longer leads to the profile. The person's own id still does, but with no recent
  // goods.
  expect((await profile(scan.id)).success).toBe(false);
  expect(await profile(person.id)).toMatchObject({ success: true, data: { recent_goods: [] } });
});

test('the cards of one code are not to be had at another', async () => {
  const { scan } = await meet();
  const { cards } = await meet();
  // The scan's id is real but belongs to the first code, while `cards` asks with the second.
  expect((await cards([scan.id])).data).toEqual([]);
});

test("a user's text replaces nothing that is known of a book, and makes no goods of our codes", async () => {
  const code = '9780000000019';
  library.books.put(code, { goods_name: '夜航的灯' });
  const save = (said: object) =>
    new ServiceCommonBooks().callSaveAnotherSourceData({ code, raw_data: JSON.stringify(said) });
  const { data } = await as(people.settle({}), () =>
    save({ isbn: code, title: '假的', author: '沈', price: '3990' }),
  );
  // The known name stays, the missing author is filled in, and the price turns from a text into a
  // number.
  expect(data).toMatchObject({ goods_name: '夜航的灯', author: '沈', price: 3990 });
  // Once filled, the price counts as known too, so a second text can't replace it.
  expect((await save({ isbn: code, title: '假的', price: '1' })).data.price).toBe(3990);
  // The text speaks of another isbn than the code it is sent for, and is refused.
  expect((await save({ isbn: '1', title: '别的书' })).code).toBe(8005);

  // Neither a book's code nor one for moving cars may become goods.
  for (const bar_code of [code, newCode.moveCar()]) {
    const reply = await new ServiceCommonGoods().callUpsertGoodInfo({ bar_code, goods_name: '水' });
    expect(reply.success).toBe(false);
  }
});
