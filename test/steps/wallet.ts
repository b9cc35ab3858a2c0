import type { Page } from '@playwright/test';
import type { PayOrderParam } from '@/navigation/params/wallet';
import { expect, openScreen, type Person, sandbox, signIn } from '../support';

export const payPassword = '246810';

/** Somebody who is signed in and has a pay password. Amounts are in fen. */
export async function signInWith(page: Page, means: object = {}): Promise<Person> {
  const me = await sandbox.control<Person>('person', { payPassword, ...means });
  await signIn(page, me);
  return me;
}

export async function openCashier(page: Page, { id }: Person, amount: number) {
  const order = await sandbox.control<PayOrderParam>('payable', { owner: id, amount });
  await openScreen(page, 'gotoPayOrder', order);
  await expect(page.getByText(`订单编号：${order.order_number}`)).toBeVisible();
  return order;
}

/** Answers the question for the pay password. */
export async function typePayPassword(page: Page, digits = payPassword): Promise<void> {
  const cells = page.getByLabel('支付密码', { exact: true });
  await cells.fill(digits);
  await expect(cells).toBeHidden();
}

/** A button on the page of Alipay or WeChat Pay. */
export const atChannel = (page: Page, name: '立即支付' | '取消' | '模拟支付失败') =>
  page.frameLocator('iframe[title=支付宝], iframe[title=微信]').getByRole('button', { name });

/** What a person has, in fen; the books must add up, too. */
export async function expectMoney({ id }: Person, has: Record<string, number>): Promise<void> {
  expect(await sandbox.control('ledger', { of: id })).toMatchObject({ sum: 0, ...has });
}
