/*
 * Takes a page through phone verification and registration. Each helper builds on a smaller one:
 * `sendRegistration` ends with the tap and leaves the outcome to its caller, while
 * `fillRegistration` also waits for the personal details form.
 */
import type { Page } from '@playwright/test';
import { button, expect, sandbox } from '../support';

/**
 * Cutting off the leading `0.` leaves eight digits: 0.4829163075 gives 13748291630.
 */
export const freePhone = () => `137${String(Math.random()).slice(2, 10)}`;

/** Forms of screens below stay in the page; the one in front comes last. */
export const field = (page: Page, placeholder: string) => page.getByPlaceholder(placeholder).last();

export async function verifyPhone(page: Page, phone: string) {
  await expect(field(page, '短信验证码')).toBeVisible();
  await field(page, '请输入手机号码').fill(phone);
  await typeCode(page, phone);
}

export async function typeCode(page: Page, phone: string) {
  await page.getByText('获取验证码').last().tap();
  await expect(page.getByText('秒后重新获取').last()).toBeVisible();
  // The code may not exist yet when the countdown appears, so an empty answer is asked for again.
  await expect.poll(() => sandbox.control('smsCode', { phone })).toBeTruthy();
  await field(page, '短信验证码').fill(await sandbox.control('smsCode', { phone }));
}

export async function fillRegistration(page: Page, phone: string) {
  await sendRegistration(page, phone);
  await expect(page.getByText('填写个人信息')).toBeVisible();
}

export async function sendRegistration(page: Page, phone: string) {
  await verifyPhone(page, phone);
  await field(page, '请输入6位密码').fill('secret_1');
  await field(page, '重复输入密码').fill('secret_1');
  await button(page, '注册').last().tap();
}
