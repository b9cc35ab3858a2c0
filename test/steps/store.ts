import type { Locator, Page } from '@playwright/test';
import type { ResponseOrderDetailsData } from '@/service/ServiceOrderList';
import { button, expect, type Person, pickPicture, row, sandbox, signIn, swipe } from '../support';
import { openFromMine } from './mine';

/** Somebody who is signed in and has a store. */
export async function signInAsSeller(page: Page, store: object = {}, means: object = {}) {
  const me = await sandbox.control<Person>('person', { nickname: '店主', ...means });
  await sandbox.control('store', { owner: me.id, name: '街角小店', ...store });
  await signIn(page, me);
  return me;
}

export const openOwnStore = (page: Page) => openFromMine(page, '小店管理');

/** An order that a stranger has placed with the seller, in an `OrderState`. */
export async function sell(seller: Person, state: number, goods: object = {}) {
  const buyer = await sandbox.control<Person>('person', { nickname: '买家' });
  const story = { buyer: buyer.id, seller: seller.id, state, goods };
  return { ...(await sandbox.control<ResponseOrderDetailsData>('order', story)), buyer };
}

export const soldOrder = (page: Page, { order_number }: { order_number: string }) =>
  page.getByRole('group', { name: `订单${order_number}` });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export const expectText = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).last()).toBeVisible();

/** Swipes a row of the own store open and confirms one of its moves. */
export async function moveListing(page: Page, name: string, move: string): Promise<void> {
  const listing = row(page, `内容：${name}`);
  await swipe(listing, 160);
  await button(page, move).tap();
  await expectText(page, `确定${move}?`);
  await button(page, '确定').tap();
}

/** Scrolls after the last of some rows until there are so many. */
export const scrollToCount = (rows: Locator, count: number) =>
  expect(async () => {
    // A list overlooks a jump to its end that comes in the moment its rows appear.
    await rows.first().evaluate((first) => first.scrollIntoView());
    await expect(rows.first()).toBeInViewport({ timeout: 500 });
    await rows.last().evaluate((last) => last.scrollIntoView());
    await expect(rows).toHaveCount(count, { timeout: 500 });
  }).toPass();

/** In the own store: adds three cards of 慢火咖啡 at a price in yuan, and hands them in. */
export async function listCard(page: Page, name: string, price: string): Promise<void> {
  await button(page, '添加卡券').tap();
  await pickPicture(page, '添加图片');
  await expect(button(page, '删除图片')).toBeVisible();
  await page.getByPlaceholder('请输入店铺名称').fill('慢火咖啡');
  await button(page, /^慢火咖啡/)
    .first()
    .tap();
  await page.getByPlaceholder('请输入卡名称').fill(name);
  await page.getByLabel('库存', { exact: true }).fill('3');
  await page.getByPlaceholder('售价').fill(price);
  await button(page, /^确\s定$/).tap();
  await moveListing(page, name, '申请上架');
  await expect(row(page, `内容：${name}`)).toContainText('待审核');
}
