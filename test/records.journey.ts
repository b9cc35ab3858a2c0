/*
 * Four browser tests take single screens through awkward moments: a call that fails or hangs,
 * swipes between tabs, a return to a filled form. The first two cut off or hold back a service
 * call before they open the screen, because a route set afterwards would miss its first request.
 * They then restore the call and check that the same screen recovers. Each test signs a person in
 * before it opens a screen by its name.
 */
import type { Page } from '@playwright/test';
import {
  back,
  button,
  drag,
  expect,
  holdBack,
  homeTab,
  makePeople,
  openScreen,
  sandbox,
  signIn,
  test,
} from './support';

/** Until the answer is called, the calls that the pattern names find no network. */
async function cutOff(page: Page, address: RegExp) {
  // Aborting makes the request fail at once instead of hanging. `unroute` without a handler drops
  // whatever is registered for this pattern, so the answer must be called before a retry is
  // tapped.
  await page.route(address, (route) => route.abort());
  return () => page.unroute(address);
}

// An aborted request surfaces in the browser as ERR_FAILED or "Failed to fetch", so the errors
// that these tests provoke are named as expected beforehand.
test.beforeEach(({ allowErrors }) =>
  allowErrors(/ERR_FAILED|服务器应答false|Failed to fetch|Entity check/),
);

test('a guarded person is never told otherwise, and help stays at hand without a network', async ({
  page,
}) => {
  const [me] = await makePeople('小安');
  await sandbox.control('guard', { owner: me.id, plate: '沪A12345' });
  await signIn(page, me);
  const mend = await cutOff(page, /GetUserCurrentProtectInfo/);
  await openScreen(page, 'gotoGuardianPage');
  await expect(page.getByText('加载失败')).toBeVisible();
  await expect(button(page, '一键急救')).toBeVisible();
  await expect(button(page, '一键报警')).toBeVisible();
  // The failure text was awaited above, so this zero cannot come from a screen that has not drawn
  // yet. Neither starting nor ending the guard may be guessed at.
  await expect(button(page, /扫车牌|开启守护/)).toHaveCount(0);

  await mend();
  await button(page, '点击重新加载').tap();
  await expect(button(page, '关闭守护')).toBeVisible();

  // This time the state is already loaded. A failed refresh has to keep 关闭守护 on the screen and add
  // a retry, not fall back to the empty failure page.
  await cutOff(page, /GetUserCurrentProtectInfo/);
  await drag(page, button(page, '提升守护指数'), 0, 120);
  await expect(button(page, '刷新失败，点击重试')).toBeVisible();
  await expect(button(page, '关闭守护')).toBeVisible();
  await expect(button(page, '一键报警')).toBeVisible();
});

test('a QR card and a profile show nothing made up while they wait or have failed', async ({
  page,
}) => {
  const [me, stranger] = await makePeople('小安', '路人');
  await signIn(page, me);
  const code = page.getByRole('img', { name: /二维码/ });
  const letGo = await holdBack(page, /GenUserQRCode/);
  await openScreen(page, 'gotoMineQRCode');
  await expect(page.getByRole('heading', { name: '我的二维码名片' })).toBeVisible();
  await expect(page.getByRole('progressbar', { name: '加载中' })).toBeVisible();
  await expect(code).toHaveCount(0);
  letGo();
  await expect(code).toBeVisible();
  await back(page);

  const mend = await cutOff(page, /GetUnFriendPersonalInfo/);
  await openScreen(page, 'gotoDetailedInformations', { userId: stranger.id });
  await expect(page.getByText('加载失败')).toBeVisible();
  await expect(button(page, '添加到通讯录')).toHaveCount(0);
  await mend();
  await button(page, '点击重新加载').tap();
  await expect(page.getByText('路人')).toBeVisible();
  await expect(button(page, '添加到通讯录')).toBeVisible();
});

test('tabs follow taps and swipes, and the back key leaves them', async ({ page }) => {
  await signIn(page, await sandbox.control('person'));
  const openTab = page.getByRole('tab', { selected: true, name: /全部订单|代付款|退款/ });
  const panel = page.getByRole('tabpanel');
  await openScreen(page, 'gotoOrderTab');
  await expect(openTab).toHaveText('全部订单');
  await expect(page.getByText('待支付')).toHaveCount(0);

  // The swipe to the right must change nothing on the tab that opens first. Had it wrapped round
  // to the last tab, the swipe back would end on 全部订单 instead of 代付款.
  await drag(page, panel, 120, 0);
  await drag(page, panel, -120, 0);
  await expect(openTab).toHaveText('代付款');
  await expect(button(page, '待支付')).toHaveCount(2);
  await page.getByRole('tab', { name: '退款' }).tap();
  await expect(button(page, '退款详情')).toHaveCount(2);
  await expect(button(page, '待支付')).toHaveCount(0);

  // One step back leaves the whole screen although the tab was changed twice, so changing tabs
  // must not add to the history.
  await page.goBack();
  await expect(homeTab(page)).toBeVisible();
  await expect(openTab).toHaveCount(0);
  await openScreen(page, 'gotoOrderTab');
  await expect(openTab).toHaveText('全部订单');
});

test('the complaint form is as it was left after its confirmation', async ({ page }) => {
  await signIn(page, await sandbox.control('person'));
  // The locator is looked up afresh at each expectation, so it finds the default choice first and
  // the new one after the return.
  const chosen = page.getByRole('radio', { checked: true });
  await openScreen(page, 'gotoComplaintFir');
  await expect(chosen).toHaveText('发布暴力恐怖信息');
  await page.getByRole('radio', { name: '发布色情信息' }).tap();
  await page.getByRole('checkbox').tap();
  await page.getByPlaceholder('请填补充说明').fill('反复发送');
  await button(page, /提\s+交/).tap();
  await expect(page.getByText('提交成功')).toBeVisible();
  await back(page);
  await expect(chosen).toHaveText('发布色情信息');
  await expect(page.getByRole('checkbox')).toBeChecked();
  await expect(page.getByPlaceholder('请填补充说明')).toHaveValue('反复发送');
});
