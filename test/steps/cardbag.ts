import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Locator, Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { CardRule } from '@/service/records/CardRule';
import { button, expect, openRights, pickPicture } from '../support';
import { openFromMine } from './mine';

export const openCardBag = (page: Page) => openFromMine(page, '卡券包');

/** A card in the lists of the card bag. */
export const bagRow = (page: Page, name: string | RegExp) => page.getByRole('group', { name });

/** From the main tabs to the list of all cards that others share nearby. */
export async function openSharedCards(page: Page): Promise<void> {
  await openRights(page, '共享');
  await page.getByRole('group', { name: '可用' }).getByRole('button', { name: '更多>>' }).tap();
}

export async function searchSharedCards(page: Page, text: string): Promise<void> {
  await page.getByPlaceholder('搜索您需要的卡').fill(text);
  await page.keyboard.press('Enter');
}

/** All journeys sell on one market: each finds its own listings by a word. */
export async function searchMarket(page: Page, text: string): Promise<void> {
  await page.getByRole('textbox', { name: '搜索', exact: true }).last().fill(text);
  await page.keyboard.press('Enter');
}

export const fullRule: CardRule = {
  ...new CardRule(),
  has_base: true,
  base_start_time: '2030-01-01 00:00:00',
  base_end_time: '2030-12-31',
  base_money_limit: '满100元可用',
  has_discount: true,
  discount: 850,
  product_description: '各门店通用，全年享八五折。',
};

/** Scrolls the list in front on until a row of a later page has come. */
export const scrollOnTo = (row: Locator) =>
  expect(async () => {
    const { mouse } = row.page();
    await mouse.move(200, 500);
    // A list that is scrolled the moment its rows appear has not measured them, and misses its end.
    await mouse.wheel(0, -20);
    await mouse.wheel(0, 2000);
    await expect(row).toBeInViewport({ timeout: 500 });
  }).toPass();

export async function addPicture(page: Page): Promise<void> {
  await pickPicture(page, button(page, '添加图片').last());
}

/** What the scanner at a till would read off the screen. */
export async function readCodes(page: Page): Promise<string[]> {
  const file = createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm');
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(file)).buffer } });
  const codes = await readBarcodes(await page.screenshot());
  return codes.map(({ format, text }) => `${format} ${text}`).sort();
}
