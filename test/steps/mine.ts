import type { Page } from '@playwright/test';
import { button, expect, type Person } from '../support';

const mineTab = (page: Page) => page.getByRole('tab', { name: '我的' });

/** Back to the main tabs, into "我的", and on through the entries and rows of these names. */
export async function openFromMine(page: Page, ...names: (string | RegExp)[]): Promise<void> {
  await backToTabs(page);
  await mineTab(page).tap();
  await expect(page.getByText(/^积分:\d/)).toBeVisible();
  for (const name of names) await button(page, name).last().tap();
}

/** Goes back, screen by screen, until the main tabs are in front. */
export async function backToTabs(page: Page): Promise<void> {
  await expect(async () => {
    if (!(await mineTab(page).isVisible())) await button(page, '返回').last().tap({ timeout: 500 });
    await expect(mineTab(page)).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [0] });
}

/** Some entries are offered only with this switch, which the app reads when it starts. */
export async function switchDevelopmentOn(page: Page, { id }: Person): Promise<void> {
  await page.evaluate((key) => localStorage.setItem(key, 'true'), `${id}.Development`);
  await page.reload();
}

/** Turns the same switch on as a tester does: it shows once the blank of the settings is held. */
export async function revealTestFeatures(page: Page): Promise<void> {
  await openFromMine(page, '设置');
  await button(page, '退出登录').hover();
  await page.mouse.move(200, 780);
  await page.mouse.down();
  const tests = page.getByRole('checkbox', { name: '展示测试功能' });
  await expect(tests).toBeVisible();
  await page.mouse.up();
  await tests.tap();
}
