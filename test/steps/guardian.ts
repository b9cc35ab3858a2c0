import type { Locator, Page } from '@playwright/test';
import { expect, sandbox } from '../support';
import { openFromMine } from './mine';

/** The screens below the one in front stay in the page, hidden. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last();

export const field = (page: Page, name: string) => page.getByRole('textbox', { name });
export const entry = (page: Page, name: string) => page.getByRole('group', { name });

export async function fill(page: Page, texts: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

export const expectLoadedPicture = (holder: Locator, method: string) =>
  expect(holder.locator(`img[src*="${method}"]`)).not.toHaveJSProperty('naturalWidth', 0);

export const openHealthFiles = (page: Page) => openFromMine(page, '健康');

/** Who is not certified is led there on the way to their store. */
export const openRealName = (page: Page) => openFromMine(page, '小店管理');

/** Has the server refuse a person's calls of a method until the answer is called. */
export async function refuse(user: string, method: string) {
  await sandbox.control('serviceFaults', { user, method, refuse: '服务繁忙' });
  return () => sandbox.control('serviceFaults', { user, method });
}
