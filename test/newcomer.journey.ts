/*
 * Follows the first steps of the README with a mouse, in a browser without touch or permissions.
 * Two windows of one sandbox play buyer and shop, and their steps build on each other: a card has
 * to be bought before it can be sent, and received before it lies in the bag. A step usually ends
 * by going back, so that the next one finds the tabs or the menu it starts from.
 */
import type { Page } from '@playwright/test';
import { appFolder } from '../scripts/build';
import { runSandbox } from '../scripts/sandbox';
import { atChannel, typePayPassword } from './steps/wallet';
import { button, expect, messages, sees, test } from './support';

// A desktop browser that has been asked for nothing yet.
test.use({
  hasTouch: false,
  permissions: [],
  geolocation: undefined,
  // Starts a seeded sandbox for these tests, hands over its address and stops it when the test is
  // done. Playwright insists on a destructuring pattern as the first parameter, hence the empty
  // braces.
  async host({}, use) {
    const { url, stop } = await runSandbox(appFolder, { isSeeded: true });
    await use(url);
    stop();
  },
});

const card = '慢火咖啡会员年卡';

/**
 * Earlier screens can leave buttons of the same name behind, so the last visible one is taken. It
 * clicks, because a tap needs touch, which is switched off here.
 */
const press = (page: Page, name: string | RegExp) =>
  button(page, name).filter({ visible: true }).last().click();
/** Other orders stand in the same lists. */
const pressOrder = (page: Page, name: string) =>
  page
    .getByRole('group', { name: /^订单/ })
    .filter({ hasText: card, visible: true })
    .getByRole('button', { name })
    .click();
const openTab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).click();

async function logIn(page: Page, phone: string) {
  await page.goto('/');
  await page.getByPlaceholder('请输入手机号码').fill(phone);
  await page.getByPlaceholder('请输入密码').fill('123456');
  await press(page, '登录');
  // Three hints cover the page after the first login and have to be pressed away in this order.
  for (const name of ['下一步', '下一步', '朕知道了']) await press(page, name);
}

async function say(page: Page, name: string, text: string) {
  // A digit and a space may stand before the name, so both 安琪 and 1 安琪 are found.
  await press(page, new RegExp(`^(\\d )?${name}`));
  await page.getByRole('textbox', { name: '消息' }).fill(text);
  await press(page, '发送');
}

test('what the README tells to try first works with a mouse', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  // Triples the time limit, as the whole tour runs as one test.
  test.slow();
  // The cashier learns by a refusal that it needs the pay password.
  allowErrors(/fail code=7005/);
  const shop = await openWindow();
  await logIn(page, '13800000001');
  await logIn(shop, '13800000003');

  await test.step('the two write to each other', async () => {
    await say(page, '安琪', '咖啡卡还有吗？');
    await say(shop, '小雨', '还有一张');
    await expect(messages(page)).toContainText('还有一张');
    await expect(messages(shop)).toContainText('咖啡卡还有吗？');
    await press(page, '返回');
    await press(shop, '返回');
  });

  await test.step('a card is bought, sent and received', async () => {
    await openTab(page, 'Orvane');
    await press(page, new RegExp(`^${card}`));
    await press(page, '立即购买');
    await press(page, '提交订单');
    await press(page, /^确认支付/);
    await typePayPassword(page, '654321');
    await sees(page, '支付成功');
    await press(page, '返回');

    await openTab(shop, /我的/);
    await press(shop, '小店管理');
    await press(shop, '订单管理');
    await pressOrder(shop, '发货');
    // The card number is filled in by the page itself, so the shop just confirms it.
    await expect(shop.getByRole('textbox', { name: '卡号' })).toHaveValue(/^\d+$/);
    await press(shop, '确定');

    await openTab(page, /我的/);
    await press(page, '待确认');
    await pressOrder(page, '确认收货');
    await typePayPassword(page, '654321');
    await sees(page, '收货成功');
    await press(page, '返回');
  });

  await test.step('it lies in the card bag', async () => {
    await press(page, '卡券包');
    await press(page, new RegExp(card));
    await press(page, '返回');
    await press(page, '返回');
  });

  await test.step('the wallet is topped up', async () => {
    await press(page, '账户');
    await press(page, '充值');
    // Without exact, 100 would also match a larger amount that contains it.
    await page.getByRole('radio', { name: '100', exact: true }).click();
    await press(page, '立即充值');
    await press(page, '立即支付');
    // The second button of this name belongs to the payment channel and is looked up there.
    await atChannel(page, '立即支付').click();
    await sees(page, '充值成功');
    await press(page, '返回');
  });

  await test.step('others have scanned the coffee, and are near', async () => {
    await openTab(page, '探索');
    await press(page, '我知道了');
    await press(page, '手动输入');
    await page.getByPlaceholder('请输入编号').fill('2000000000015');
    await press(page, /确\s定/);
    await sees(page, '慢火挂耳咖啡');
    await sees(page, /^个性签名/);
  });
});
