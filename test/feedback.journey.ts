/*
 * Journeys on how the app answers touches: what lies on top, what goes away with a screen, and how
 * far a tap reaches. Two of them hold back a service request so that the loading overlay stays up
 * long enough to be looked at. The others send double taps and off-centre taps, and judge by the
 * screen or control that shows afterwards.
 */
import type { Locator, Page } from '@playwright/test';
import {
  button,
  doubleTap,
  expect,
  holdBack,
  homeTab,
  makeChats,
  openScreen,
  row,
  sandbox,
  signIn,
  test,
} from './support';

const overlay = (page: Page) => page.getByText('数据请求中...');

/** Whether nothing is drawn over it. A toast lets touches through, so it is made to take them. */
const isInSight = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    // Hit-tests the middle of the element: a box at x 100 with width 40 is probed at x 120. A
    // child found there counts as well, since contains() accepts descendants and the element
    // itself.
    const { x, y, width, height } = element.getBoundingClientRect();
    element.style.setProperty('pointer-events', 'auto', 'important');
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

test('the overlay and a toast lie over a sheet', async ({ page, allowErrors }) => {
  allowErrors(/服务器应答false/);
  await signIn(page, await sandbox.control('person'));
  await openScreen(page, 'gotoSetPersonalInfo');
  await page.getByText('性别').tap();
  await expect(page.getByRole('dialog')).toBeVisible();

  // As a notification would, while the sheet is open. There is no such group.
  const letGo = await holdBack(page, /GetGroupMember/);
  await openScreen(page, 'gotoHallOfFame', { groupInfo: { group_id: 'none' } });
  await expect.poll(() => isInSight(overlay(page))).toBe(true);
  // Letting the request go brings its failure, and with it the toast. Until then the overlay has
  // to stay for the poll above.
  letGo();
  await expect.poll(() => isInSight(page.getByRole('alert'))).toBe(true);
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('going back takes the overlay along', async ({ page }) => {
  const [me] = await makeChats('阿宁', '小北');
  await signIn(page, me);
  // The release function is dropped on purpose: the request stays held, so only going back can
  // take the overlay away.
  await holdBack(page, /UpdateFriendRemarkAndLabel/);
  await openScreen(page, 'gotoSetNotes', { isFriend: true });
  await button(page, '完成').tap();
  await expect(overlay(page)).toBeVisible();
  await page.goBack();
  await expect(overlay(page)).toBeHidden({ timeout: 5000 });

  await row(page, '小北').tap();
  await expect(button(page, '聊天设置')).toBeVisible();
});

for (const [arrow, goto] of [
  ["the header's arrow", 'gotoAddFriend'],
  ['the arrow of a white page', 'gotoAgreement'],
] as const) {
  test(`a double tap on ${arrow} closes one screen`, async ({ page }) => {
    await signIn(page, await sandbox.control('person'));
    await openScreen(page, 'gotoIntegral');
    await expect(button(page, '积分')).toBeVisible();
    await openScreen(page, goto);
    await expect(page.getByRole('heading', { name: /添加朋友|用户协议/ })).toBeVisible();
    await doubleTap(button(page, '返回').last());
    await expect(button(page, '积分')).toBeVisible();
    await doubleTap(button(page, '返回').last());
    await expect(homeTab(page)).toBeVisible();
  });
}

test('small controls take a thumb that lands beside them', async ({ page }) => {
  const [me] = await makeChats('阿宁', '小北');
  await signIn(page, me);
  const tapCorner = async (target: Locator) => {
    await target.hover();
    const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
    // With a control 20 wide at x 100 the middle is 110, so the tap lands at 89, which is 11
    // pixels outside its left edge.
    await page.touchscreen.tap(x + width / 2 - 21, y + height / 2 + 21);
  };
  await row(page, '小北').tap();
  await tapCorner(button(page, '语音'));
  await expect(button(page, '键盘')).toBeVisible();
  await button(page, '聊天设置').tap();
  const pinned = page.getByRole('switch', { name: '置顶聊天' });
  await tapCorner(pinned);
  await expect(pinned).toBeChecked();
  await tapCorner(button(page, '返回').last());
  await expect(pinned).toBeHidden();
});
