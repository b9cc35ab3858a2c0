/*
 * Journeys through the flight search, from the query by way of sorting and booking to the cashier.
 * The sandbox plays the airline site, and its behaviour is set per day, so the journeys that need
 * a certain state of the site search on dates of their own. Fares are read from the rendered rows
 * and then compared with the amount on the pay button, which shows whether a coupon was taken off.
 * Whatever shapes the page or the site, such as a shorter time limit or a rewritten answer, has to
 * be in place before the search opens.
 */
import type { Page } from '@playwright/test';
import { Format } from '@/core/dateFormat';
import { openCardBag } from './steps/cardbag';
import { fillPassenger } from './steps/order';
import { expectMoney, signInWith, typePayPassword } from './steps/wallet';
import { back, button, expect, openScreen, type Person, sandbox, test } from './support';

const flights = (page: Page) => page.getByRole('group', { name: /^航班 / });

/**
 * The discount is in hundredths of a yuan: 10_000 takes 100 off a fare. The control call answers
 * with a string that serves as the cardbagId of a search.
 */
const giveCoupon = ({ id }: Person) =>
  sandbox.control<string>('ticket', {
    owner: id,
    shop: '云海航空',
    card_type: 5,
    discount: 10_000,
  });

/** Each journey has a day of its own, on which the site has its trouble. */
async function searchOn(page: Page, day: string, trouble?: string, cardbagId = '') {
  // The site must know its trouble before the screen opens, because opening it starts the search.
  await sandbox.control('flightSite', { day, trouble });
  const Url = `${sandbox.url}/flights/international/Hong Kong-Xi'An-HKG-SIA?${day}&y_s`;
  await openScreen(page, 'gotoTicketInquirestList', { Url, startTime: day, cardbagId });
}

/**
 * An init script runs on page loads that come after it is added, so call this before signing in.
 */
const shortenTimeLimit = (page: Page) =>
  page.addInitScript('globalThis.__LUMO__ && (__LUMO__.requestTimeout = 8000)');

async function lowestFares(page: Page): Promise<number[]> {
  const rows = await flights(page).allInnerTexts();
  // A row with "￥1,280" gives 1280. Only the first comma is removed, which is enough below a
  // million; a row without a price gives NaN.
  return rows.map((row) => Number(/￥([\d,]+)/.exec(row)?.[1]?.replace(',', '')));
}

test('a coupon leads to a flight that is sorted out, booked and paid', async ({
  page,
  allowErrors,
}) => {
  // The cashier learns by a refusal that it needs the pay password.
  allowErrors(/fail code=7005/);
  const me = await signInWith(page, { balance: 1_000_000 });
  await giveCoupon(me);
  await openCardBag(page);
  await page.getByRole('tab', { name: '劵包' }).tap();
  await button(page, '去使用').tap();

  await button(page, '出发地 杭州').tap();
  await button(page, /^北京/).tap();
  await button(page, '目的地 巴黎').tap();
  await button(page, /^阿姆斯特丹/).tap();
  await button(page, '交换出发地和目的地').tap();
  // Listening starts before the tap, otherwise a quick request could be gone before anyone waits
  // for it.
  const asked = page.waitForRequest(/\/flights\//);
  await button(page, '搜索').tap();
  const today = Format(new Date(), 'yyyy-MM-dd');
  expect((await asked).url()).toContain(`/international/Amsterdam-Beijing-AMS-BJS?${today}&y_s`);
  await expect(flights(page)).toHaveCount(8);
  await expect(flights(page).first()).toContainText(/阿姆斯特丹机场.*北京机场.*转\(.+\).*商务优选/);

  // Of two quick taps the second counts.
  const fares = (await lowestFares(page)).toSorted((one, other) => one - other);
  await button(page, '直飞优先').tap();
  await button(page, '价格').tap();
  // Compares the whole list, not just its first row, and polls because the rows are drawn anew
  // after the tap.
  await expect.poll(() => lowestFares(page)).toEqual(fares);

  await button(page, '预定').first().tap();
  await fillPassenger(page);
  await page.getByRole('checkbox', { name: '云海航空优惠券' }).tap();
  await button(page, '提交订单').tap();
  // The first row is now the cheapest. If it costs 1280, the coupon leaves 1180 to pay, and the
  // balance checked below falls by 118,000 hundredths to 882,000.
  const price = Math.min(...fares) - 100;
  await button(page, new RegExp(`^确认支付\\s¥${price}$`)).tap();
  await typePayPassword(page);
  await expect(button(page, '航程时长')).toBeVisible();
  await expectMoney(me, { balance: 1_000_000 - price * 100 });

  // The search still names the coupon, which is spent.
  await button(page, '预定').first().tap();
  await expect(button(page, '提交订单')).toBeVisible();
});

test('a coupon that an unpaid order holds is no longer offered for the next', async ({ page }) => {
  const me = await signInWith(page);
  await searchOn(page, '2098-01-06', undefined, await giveCoupon(me));
  await expect(flights(page)).toHaveCount(8);
  const [fare] = await lowestFares(page);
  await button(page, '预定').first().tap();
  await fillPassenger(page);
  const coupon = page.getByRole('checkbox', { name: '云海航空优惠券' });
  await coupon.tap();
  await button(page, '提交订单').tap();
  await expect(button(page, /^确认支付/)).toBeVisible();
  // Leaving the cashier without paying keeps the order open, and the order keeps the coupon.
  await back(page);
  await expect(coupon).toBeHidden();
  await button(page, '提交订单').tap();
  await expect(button(page, new RegExp(`^确认支付\\s¥${fare}$`))).toBeVisible();
});

test('a flight that was found without a coupon is ordered at its full fare', async ({ page }) => {
  await signInWith(page);
  await openScreen(page, 'gotoTicketTab');
  await button(page, '搜索').first().tap();
  await expect(flights(page)).toHaveCount(8);
  const [fare] = await lowestFares(page);
  await button(page, '预定').first().tap();
  await fillPassenger(page);
  await button(page, '提交订单').tap();
  await expect(button(page, new RegExp(`^确认支付\\s¥${fare}$`))).toBeVisible();
});

test('flights that the page gets late are read, and direct ones sorted first', async ({ page }) => {
  await signInWith(page);
  await searchOn(page, '2098-01-01', 'late');
  await expect(flights(page)).toHaveCount(8);
  await button(page, '直飞优先').tap();
  // 转 marks a flight with a change, so its absence from the first row shows that a direct one
  // leads.
  await expect(flights(page).first()).not.toContainText('转');
});

test('a day without flights says so', async ({ page }) => {
  await shortenTimeLimit(page);
  await signInWith(page);
  await searchOn(page, '2098-01-02', 'empty');
  await expect(page.getByText('暂无航班')).toBeVisible();
});

for (const [day, trouble] of [
  ['2098-01-03', 'down'],
  ['2098-01-04', 'broken'],
] as const) {
  test(`a site that is ${trouble} ends the wait, and is asked again`, async ({
    page,
    allowErrors,
  }) => {
    // One pattern serves both rounds of the loop: a 503 answer for one trouble, a script error in
    // the page for the other.
    allowErrors(/503|\$ is not defined/);
    await shortenTimeLimit(page);
    await signInWith(page);
    // Coming later, the greeting would take the place of the failure's toast.
    await expect(page.getByText('欢迎您来到Lumo')).toBeVisible();
    await searchOn(page, day, trouble);
    await expect(page.getByText('航班查询失败')).toBeVisible();
    // Naming the same day without a trouble heals the site. The day must not change, as the reload
    // repeats the old search.
    await sandbox.control('flightSite', { day });
    await button(page, '点击重新加载').tap();
    await expect(flights(page)).toHaveCount(8);
  });
}

test('a price that the page has made up cannot be booked', async ({ page, allowErrors }) => {
  allowErrors(/票价已变动/);
  const me = await signInWith(page);
  const coupon = await giveCoupon(me);
  // The route has to stand before the search, so that the app gets the altered page at its first
  // reading.
  await page.route(/\/flights\//, async (route) => {
    const response = await route.fetch();
    // Neither pattern is global, so each call changes one match. The first price becomes 售罄, which
    // the second call no longer matches, and so the next price becomes ￥1: "￥900, ￥1,200" turns
    // into "售罄, ￥1".
    const body = (await response.text()).replace(/￥[\d,]+/, '售罄').replace(/￥[\d,]+/, '￥1');
    await route.fulfill({ response, body });
  });
  await searchOn(page, '2098-01-05', undefined, coupon);
  await button(page, '预定').first().tap();
  await expect(page.getByText('该舱位暂时无法预定')).toBeVisible();
  // The second row carries the made-up ￥1. It looks bookable, and the refusal comes after the tap.
  await button(page, '预定').nth(1).tap();
  await expect(page.getByText('票价已变动').first()).toBeVisible();
});
