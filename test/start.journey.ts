/*
 * Covers what shows while parts of the app are still loading, and how the built app is served. The
 * loading tests hold back or abort scripts matched by file name, so they depend on how the build
 * names its chunks. The last test sends plain requests without opening a page.
 */
import {
  back,
  button,
  expect,
  holdBack,
  homeTab,
  openScreen,
  sandbox,
  signIn,
  test,
} from './support';

test('the launch screen stays until the first screen stands', async ({ page }) => {
  const deliver = await holdBack(page, /\.js$/);
  // By default `goto` waits for the load event, which held scripts would keep from coming.
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#launch')).toBeVisible();
  deliver();
  await expect(page.getByPlaceholder('请输入手机号码')).toBeVisible();
  await expect(page.locator('#launch')).not.toBeAttached();
});

test('a screen whose code is on its way shows a wheel and the way back; lost code is asked for again', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/Lottery-/);
  // A control of the next screen's header is there before that screen is.
  const ahead = page.waitForRequest(/\/mine\/icon\/setting\.png$/);
  await signIn(page, await sandbox.control('person'));
  // The wait was set up before signing in, as `waitForRequest` misses requests made before it is
  // called.
  await ahead;
  const deliver = await holdBack(page, /\/Integral-\w+\.js$/);
  await openScreen(page, 'gotoIntegral');
  await expect(page.getByLabel('加载中').last()).toBeVisible();
  // A count of zero would also pass without any such button; the tap that follows shows that it
  // exists.
  await expect(button(page, '返回').locator('img')).toHaveCount(0);
  await back(page);
  await expect(homeTab(page)).toBeVisible();
  deliver();

  await openScreen(page, 'gotoIntegral');
  await page.route(/\/Lottery-\w+\.js$/, (route) => route.abort());
  await button(page, '积分').tap();
  await expect(page.getByText('页面加载失败')).toBeVisible();
  // Until the aborting route is gone, a reload would fail again.
  await page.unrouteAll();
  await button(page, '点击重新加载').tap();
  await expect(page.getByText('抽奖', { exact: true })).toBeVisible();
});

test('the app comes compressed, and the sandbox has a page of its own', async ({ request }) => {
  test.skip(Boolean(process.env.APP), 'the development server serves the app');
  const script = /src="([^"]+\/index-\w+\.js)"/.exec(await (await request.get('/')).text())?.[1];
  expect((await request.get(`${script}`)).headers()['content-encoding']).toBe('gzip');
  // The encoded slashes keep the client from resolving the dots; a plain `/../../package.json`
  // would be sent as `/package.json`.
  expect((await request.get('/..%2f..%2fpackage.json')).status()).toBe(404);
  expect(await (await request.get('/sandbox')).text()).toContain('Lumo 沙盒');
});
