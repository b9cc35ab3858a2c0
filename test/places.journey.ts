/*
 * Walks through sending a location from a chat, in a browser. Both tests start with openMap, which
 * makes two friends, signs the first in and leaves the page at the map. The place buttons there
 * carry the addresses, and a sent location shows up in the chat as a button named after its
 * address. The first test follows it into the friend's window, the second searches, moves the map
 * and loses the address service for a while.
 */
import type { Page } from '@playwright/test';
import { back, button, doubleTap, drag, expect, makeChats, signIn, test } from './support';

const places = (page: Page) => page.getByRole('button').filter({ hasText: /市.+号$/ });
/**
 * The space matters: it leaves out the button that opens the map, whose name is the bare word.
 */
const sent = (page: Page) => button(page, /^位置 /);

/** Two friends; the first one stands at the map, opened from their chat. */
async function openMap(page: Page) {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await page.getByText('夏雨', { exact: true }).tap();
  await button(page, '更多').tap();
  await button(page, '位置').tap();
  return friend;
}

test('somebody sends where they are, and the friend sees it on the map', async ({
  page,
  openWindow,
}) => {
  const friend = await openMap(page);
  await expect(page.getByRole('img', { name: '我的位置' })).toBeVisible();
  await expect(places(page)).toHaveText('上海市黄浦区人民大道42号');
  // Two quick taps must send one message, which the count below proves.
  await doubleTap(button(page, '发送'));
  await expect(sent(page)).toHaveCount(1);
  await button(page, '位置').tap();
  await expect(places(page)).toHaveText('上海市黄浦区人民大道42号');
  await back(page);

  const other = await openWindow();
  await signIn(other, friend);
  await other.getByText('我自己', { exact: true }).tap();
  await button(other, '位置 上海市黄浦区人民大道42号').tap();
  await expect(other.getByText('位置详情')).toBeVisible();
  const marker = other.getByRole('img', { name: '所选位置' });
  const before = await marker.boundingBox();
  await drag(other, other.locator('.leaflet-container'), 60, -90);
  // The map is dragged 60 to the right and the marker must go along. Half of that suffices, and
  // polling allows for a map that is still moving.
  await expect
    .poll(async () => (await marker.boundingBox())?.x)
    .toBeGreaterThan((before?.x ?? 0) + 30);
});

test('a place is searched, moved a little and sent once its address is known', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/ERR_FAILED.*geocode/);
  await openMap(page);
  await expect(places(page)).toHaveCount(1);
  await button(page, '搜索地点').tap();
  const search = page.getByPlaceholder('搜索地点(不超过50字哦)');
  await search.fill('园'.repeat(50));
  await expect(page.getByText('不能超过50字')).toBeVisible();
  await search.fill('图书馆');
  const hit = page.getByRole('button').filter({ hasText: '图书馆' }).first();
  const address = (await hit.locator('div').last().textContent()) ?? '';
  await hit.tap();
  await expect(places(page)).toHaveText(address);

  await drag(page, page.locator('.leaflet-container'), 0, 150);
  // Moving away from the hit adds a second place to the list; the first is read as the one now
  // under the map.
  await expect(places(page)).toHaveCount(2);
  const moved = (await places(page).first().textContent()) ?? '';

  // Cut off only now, after the list was filled, so the failure strikes the sending and not the
  // search.
  await page.route('**/geocode?*', (route) => route.abort());
  await button(page, '发送').tap();
  await expect(page.getByText('获取地址失败，请稍后重试')).toBeVisible();
  await page.unroute('**/geocode?*');
  await button(page, '发送').tap();
  // The address read before the failure is the one that has to arrive, not that of the search hit.
  await expect(sent(page)).toHaveAccessibleName(`位置 ${moved}`);
});
