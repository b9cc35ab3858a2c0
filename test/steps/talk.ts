import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { button, type Person } from '../support';
import { openFromMine, switchDevelopmentOn } from './mine';

/** A text that no rule of the scanner knows. */
export const newUnknownCode = () => `LUMO-${randomUUID()}`;

/** Writes into the box below a thread. */
export async function post(page: Page, placeholder: string, text: string): Promise<void> {
  await page.getByPlaceholder(placeholder).fill(text);
  await button(page, '提交').last().tap();
}

/** Writes into the bar that has popped up. */
export async function sendInBar(page: Page, text: string): Promise<void> {
  await page.getByPlaceholder('输入内容').fill(text);
  await button(page, '发送').tap();
}

export const openMyQuestions = (page: Page) => openFromMine(page, '问问');

/** Its entry shows only behind the developers' switch. */
export async function openMessageBoard(page: Page, me: Person): Promise<void> {
  await switchDevelopmentOn(page, me);
  await openFromMine(page, '留言板');
}
