/*
 * Four journeys through an article that the app shows inside an iframe. Each starts from
 * findArticle, which seeds a reader, a picture and an article in the sandbox, signs in and stops
 * at the list, so the test itself taps the article open and can set up listeners or routes first.
 */
import type { Page } from '@playwright/test';
import { button, expect, makePeople, row, sandbox, signIn, test } from './support';

/** Somebody at the list of articles, with one that hands out a coupon. */
async function findArticle(page: Page) {
  const [me] = await makePeople('我');
  const [imageId] = await sandbox.control<string[]>('photos', { name: '咖啡' });
  await sandbox.control('article', {
    reader: me.id,
    title: '周末半价',
    imageId,
    coupons: [{ shop: '慢火咖啡', name: '半价券' }],
  });
  await signIn(page, me);
  await row(page, '权益保姆').tap();
  // A frame locator is looked up only when used, so it can be made before the iframe exists.
  return page.frameLocator('iframe[title="周末半价"]');
}

test('the app’s script takes an article’s coupons over; the page reaches nothing else', async ({
  page,
}) => {
  const article = await findArticle(page);
  const releases: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/EquityCouponRelease')) releases.push(request.url());
  });
  await button(page, /^20.*周末半价$/).tap();
  const coupon = article.getByRole('button', { name: '半价券' });
  // Retries until the inline handler is gone, so the steps below do not run ahead of the script.
  await expect(coupon).not.toHaveAttribute('onclick');
  await expect(coupon.evaluate(() => localStorage.length)).rejects.toThrow('sandboxed');
  await expect(coupon.evaluate(() => parent.localStorage.length)).rejects.toThrow('Blocked');

  // What does not come by the page's own line is not heard.
  await coupon.evaluate((it: HTMLButtonElement) => {
    // The button's value is sent two ways, to the parent window and over a fresh port.
    const { port1, port2 } = new MessageChannel();
    parent.postMessage(it.value, '*', [port2]);
    port1.postMessage(it.value);
  });
  await coupon.tap();
  await expect(page.getByText('领取成功')).toBeVisible();
  // One tap gives one request; had either hand-sent message been heard, there would be more.
  expect(releases).toHaveLength(1);
});

test('a link to another site opens outside, and learns nothing of the article’s address', async ({
  page,
}) => {
  const article = await findArticle(page);
  // Set on the context because a page's own route misses the first request of a page it opens.
  await page.context().route('https://shop.example/**', (route) => route.fulfill({ body: '' }));
  await button(page, /^20.*周末半价$/).tap();
  const coupon = article.getByRole('button', { name: '半价券' });
  await expect(coupon).not.toHaveAttribute('onclick');
  await expect(article.locator('meta[name=referrer]')).toHaveAttribute('content', 'no-referrer');
  await coupon.evaluate((it) =>
    it.insertAdjacentHTML('afterend', '<a href="https://shop.example/sale">去看看</a>'),
  );
  // Left unawaited until after the tap: awaiting here would hang, and listening later could miss
  // the event.
  const opened = page.context().waitForEvent('page');
  await article.getByRole('link', { name: '去看看' }).tap();
  await expect(await opened).toHaveURL('https://shop.example/sale');
  await expect(coupon).toBeVisible();
});

test('an article that does not come says so, and can be asked for again', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/equityNanny/);
  const article = await findArticle(page);
  // Only the first request fails, so the retry gets through.
  await page.route(/\/equityNanny\?/, (route) => route.fulfill({ status: 502 }), { times: 1 });
  await button(page, /^20.*周末半价$/).tap();
  await expect(page.getByText('页面加载失败')).toBeVisible();
  await button(page, '点击重新加载').tap();
  await expect(article.getByRole('heading', { name: '周末半价' })).toBeVisible();
});

test.describe('on an iPhone', () => {
  test.use({ os: 'ios' });

  test('an article goes to WeChat without an address that holds the login token', async ({
    page,
  }) => {
    await findArticle(page);
    await button(page, /^20.*周末半价$/).tap();
    await button(page, '分享').tap();
    await button(page, '朋友圈').tap();
    const weChat = page.locator('iframe[title="微信"]');
    await expect(weChat).toHaveAttribute('src', /share_code/);
    // Checked second, since a src not yet set would pass this too.
    await expect(weChat).not.toHaveAttribute('src', /user_token/);
  });
});
