/*
 * Drives the address screens in a browser as a signed-in person, checking what they show and what
 * they hand back. The first journey takes one account through adding, editing, choosing a default
 * and deleting, and its stages build on each other, so they cannot be reordered. Lost and failed
 * answers are arranged before the tap that meets them. The second journey opens the screen with a
 * callback and compares the address it receives with the seeded one.
 */
import type { Page } from '@playwright/test';
import { loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { openFromMine } from './steps/mine';
import {
  back,
  button,
  doubleTap,
  expect,
  homeTab,
  makePeople,
  navigationOf,
  sandbox,
  signIn,
  test,
} from './support';

/**
 * A string name matches any part of the accessible name, so names used in one journey must not
 * contain each other.
 */
const card = (page: Page, name: string) => page.getByRole('group', { name });
const mark = (page: Page, name: string) => card(page, name).getByRole('radio');

test('an address is checked, saved once, changed, made the default and deleted', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('收件人');
  await sandbox.control('address', { owner: me.id, receive_name: '老家' });
  await signIn(page, me);
  await openFromMine(page, '设置', '收货地址');
  await expect(mark(page, '老家')).toBeChecked();

  await button(page, '新增地址').tap();
  // Saves the form as it stands, so what has been filled in so far decides which message is due:
  // name first, then region, then street.
  const refusal = async (text: string) => {
    await button(page, '保存').tap();
    await expect(page.getByText(text)).toBeVisible();
  };
  await refusal('请输入有效的收件人');
  await page.getByPlaceholder('收货人姓名').fill('林小雨');
  await page.getByPlaceholder('联系号码').fill('12800001234');
  await page.getByPlaceholder('联系号码').blur();
  await expect(page.getByText('请输入正确的手机号')).toBeVisible();
  // The blanks are dropped on the way: the card further down shows 13800001234.
  await page.getByPlaceholder('联系号码').fill('138 0000 1234');
  await refusal('请输入正确的收件人地址');
  await button(page, /^所在地区/).tap();
  await button(page, '确定').tap();
  await page.getByLabel('详细地址').fill('长'.repeat(21));
  await refusal('请输入正确的详细人地址');
  await page.getByLabel('详细地址').fill('花园路1号');
  await loseLine(page, 'AddReceiveAddress');
  await doubleTap(button(page, '保存'));
  await expect(page.getByText(noNetwork)).toBeVisible();
  await button(page, '保存').tap();
  await expect(page.getByText(mayHaveWorked)).toBeVisible();
  await button(page, '取消').tap();
  await back(page);
  // A locator that finds two cards fails here, so this also proves that the double tap and the
  // second save left a single address.
  await expect(card(page, '林小雨')).toContainText('13800001234北京市,北京市,东城区、花园路1号');
  await expect(mark(page, '林小雨')).toBeChecked();

  await card(page, '老家').getByRole('button', { name: '编辑' }).tap();
  await expect(page.getByRole('switch', { name: '设为默认地址' })).not.toBeChecked();
  // The wheels open on the region that stands.
  await button(page, /^所在地区/).tap();
  await button(page, '确定').tap();
  await page.getByLabel('详细地址').fill('青竹巷7号');
  await button(page, '保存').tap();
  // The region was confirmed without turning the wheels, so it must still be the one the address
  // had.
  await expect(card(page, '老家')).toContainText('上海市,上海市,徐汇区、青竹巷7号');

  // What has not arrived is no success, though the address stands as it was sent.
  const saving = { user: me.id, method: 'AddReceiveAddress' };
  await sandbox.control('serviceFaults', { ...saving, fail: true });
  await card(page, '老家').getByRole('button', { name: '编辑' }).tap();
  await page.getByRole('switch', { name: '设为默认地址' }).tap();
  await button(page, '保存').tap();
  await expect(page.getByText('网络请求失败，请检查您的网络！')).toBeVisible();
  // The same call without fail lifts the fault. The form is still open with its switch on, so
  // saving again is enough.
  await sandbox.control('serviceFaults', saving);
  await button(page, '保存').tap();
  await expect(mark(page, '老家')).toBeChecked();
  await mark(page, '林小雨').tap();
  await expect(mark(page, '林小雨')).toBeChecked();

  await mark(page, '老家').tap();
  await expect(mark(page, '老家')).toBeChecked();
  await expect(mark(page, '林小雨')).not.toBeChecked();
  // Set before the loop: a card must go even when the answer to its deletion is lost.
  await loseLine(page, 'DeleteReceiveAddress');
  for (const name of ['林小雨', '老家']) {
    await card(page, name).getByRole('button', { name: '删除' }).tap();
    await expect(card(page, name)).toBeHidden();
  }
  await expect(page.getByText('暂时没有相关数据').last()).toBeVisible();
});

test('whoever asks for an address gets the one that is tapped', async ({ page }) => {
  const [me] = await makePeople('买家');
  await sandbox.control('address', { owner: me.id });
  const office = await sandbox.control('address', { owner: me.id, receive_name: '公司前台' });
  await signIn(page, me);
  // Not awaited here, because the promise settles when the callback runs, and that takes the tap
  // below. Awaiting it at once would hang the test.
  const picked = (await navigationOf(page)).evaluate(
    (gotos) => new Promise((callback) => gotos.gotoMyAddress({ callback })),
  );
  await page.getByText('公司前台').tap();
  expect(await picked).toEqual(office);
  await expect(homeTab(page)).toBeVisible();
});
