import type { Page } from '@playwright/test';
import { button, expect, navigationOf, type Person, sandbox, shown } from '../support';
import { backToTabs, openFromMine } from './mine';
import { typePayPassword } from './wallet';

/** Opens a route that no screen leads to. */
export async function openRoute(page: Page, name: string, params: object = {}): Promise<void> {
  const service = await navigationOf(page);
  await service.evaluate(
    ({ navigation }, payload) => navigation?.dispatch({ type: 'PUSH', payload }),
    { name, params },
  );
}

export const see = (page: Page, text: string | RegExp) => expect(shown(page, text)).toBeVisible();

export const press = (page: Page, name: string | RegExp) => button(page, name).last().tap();

export const rowWith = (page: Page, text: string) =>
  page.getByRole('button').filter({ hasText: text }).last();

/** Journeys share their shops, so each tells its offers apart by a name of its own. */
export const ownName = (name: string) => `${name}${Math.random().toString().slice(2, 8)}`;

/** 8.5折 with a deposit of 20 percent. Answers its id. */
export const makeOffer = ({ id: owner }: Pick<Person, 'id'>, terms: object = {}) =>
  sandbox.control<string>('offer', {
    ...{ owner, shop: '灯下书店', concessional_discount: 850, margin: 20 },
    ...terms,
  });

/** From the first screen to the offers at a shop. */
export async function openShop(page: Page, shop: string): Promise<void> {
  await press(page, '附近店铺');
  await rowWith(page, shop).tap();
}

/** From anywhere to the one order of a person. */
export async function openOrder(page: Page): Promise<void> {
  await backToTabs(page);
  await openFromMine(page, '代付拼单');
  await page.getByRole('tab', { name: '订单列表' }).tap();
  await rowWith(page, '状态').tap();
}

export async function payFromBalance(page: Page): Promise<void> {
  await press(page, /^确认支付/);
  await typePayPassword(page);
}
