import { randomInt } from 'node:crypto';
import type { Page } from '@playwright/test';
import { withCheckDigit } from '../../sandbox/pictures/codes';
import { button, expect, sandbox } from '../support';

/** Codes that no other journey has. */
export const newBarCode = () => withCheckDigit(`21${randomInt(1e9, 1e10)}`);
export const newIsbn = () => withCheckDigit(`978${randomInt(1e8, 1e9)}`);
export const newPlate = () =>
  `京B${randomInt(36 ** 4, 36 ** 5)
    .toString(36)
    .toUpperCase()}`;

/** Goods that the library knows. Answers their code. */
export async function newGoods(goods_name: string, fields: object = {}): Promise<string> {
  const code = newBarCode();
  await sandbox.control('stock', { shelf: 'goods', code, goods_name, ...fields });
  return code;
}

/** From the tabs to the camera of "探索", past the explanation of a first visit. */
export async function openExplore(page: Page): Promise<void> {
  await page.getByRole('tab', { name: '探索' }).tap();
  await expect(button(page, /^(我知道了|手动输入)$/)).toBeVisible();
  if (await button(page, '我知道了').isVisible()) await button(page, '我知道了').tap();
}

/** Types a code on a scanner that is open. */
export async function typeCode(page: Page, code: string): Promise<void> {
  await button(page, '手动输入').tap();
  await page.getByPlaceholder('请输入编号').fill(code);
  await button(page, /确\s定/).tap();
}

/** From the tabs to whatever a code opens. */
export async function scanByHand(page: Page, code: string): Promise<void> {
  await openExplore(page);
  await typeCode(page, code);
}

/** On the page of a scanned thing: an option of its function bar, or of the bar behind "更多". */
export async function chooseOption(page: Page, option: string, bar = '功能'): Promise<void> {
  await button(page, bar).tap();
  await page.getByRole('toolbar', { name: bar }).getByRole('button', { name: option }).tap();
}
