import { randomInt } from 'node:crypto';
import type { Page } from '@playwright/test';
import { button, expect, type Person, sandbox } from '../support';

/** The cell on which a run from the first one ends soonest. */
const nearestCell = 2;

/** Fixes how a game stands for somebody, and answers the prize that their draws win. */
export async function rig({ id }: Person, game: 'random' | 'wish', terms: object = {}) {
  await sandbox.control('openGames', {});
  const order = { person: id, game, cell: nearestCell, ...terms };
  return (await sandbox.control<string[]>('game', order))[nearestCell] as string;
}

export const pressStart = (page: Page) => button(page, '开始抽奖').last().tap();

export const litCell = (page: Page) => page.locator('[role=button][aria-current=true]').last();

/** Waits until the board has run, rests on the prize and tells of it. */
export async function expectWin(page: Page, prize: string): Promise<void> {
  await expect(page.getByText(`获得${prize}`)).toBeVisible({ timeout: 30_000 });
  await expect(litCell(page)).toHaveText(prize);
}

export const won = ({ id }: Person, game: 'random' | 'wish') =>
  sandbox.control<string[]>('won', { person: id, game });

/** New goods in one of a person's collections. */
export async function collectGoods({ id: person }: Person, goods_name: string, source: number) {
  const goods = { shelf: 'goods', code: `21${randomInt(1e10, 1e11)}`, goods_name };
  const { id } = await sandbox.control<{ id: string }>('stock', goods);
  await sandbox.control('collect', { person, source, id });
}
