/*
 * Walks a seller through the merchant side of the app: goods, orders, account and marketing forms.
 * The two helpers at the top do the way in, with openBackOffice building on enterBackOffice and
 * then opening one tile of the store tab. Each test must sign in as a seller first, and orders,
 * goods or funds are seeded before the screen that shows them is opened. Money is seeded in
 * hundredths and read on the page with two decimals.
 */
import type { Page } from '@playwright/test';
import { OrderState } from '@/core/orderStates';
import { switchDevelopmentOn } from './steps/mine';
import {
  expectText,
  openOwnStore,
  scrollToCount,
  sell,
  signInAsSeller,
  soldOrder,
  tab,
} from './steps/store';
import { expectMoney, payPassword, typePayPassword } from './steps/wallet';
import { back, button, expect, homeTab, type Person, row, sandbox, test } from './support';

/**
 * Development mode is switched on first, and the home tab must be back before the own store is
 * opened from there.
 */
async function enterBackOffice(page: Page, me: Person) {
  await switchDevelopmentOn(page, me);
  await expect(homeTab(page)).toBeVisible();
  await openOwnStore(page);
  await row(page, '店铺名：街角小店').tap();
  await button(page, '进入商家版').tap();
}

async function openBackOffice(page: Page, me: Person, tile: string) {
  await enterBackOffice(page, me);
  await tab(page, '店铺').tap();
  await button(page, tile).tap();
}

test('a merchant enters the back office, pages through the goods and leaves', async ({ page }) => {
  const me = await signInAsSeller(page, { isMerchant: true });
  for (let at = 1; at <= 12; at++) {
    await sandbox.control('listing', { seller: me.id, name: `货品${at}`, price: 1990 });
  }
  await enterBackOffice(page, me);
  await expect(tab(page, '首页')).toHaveAttribute('aria-selected', 'true');
  // The back office has no way back from its first screen; it is left through 回到用户端, as the end of
  // this test does.
  await expect(button(page, '返回')).toHaveCount(0);

  await tab(page, '店铺').tap();
  await button(page, '商品管理').tap();
  await button(page, '确定').tap();
  await button(page, '优惠管理').tap();
  // 1990 is shown as 19.90. All twelve goods share the price, so counting it shows that the later
  // pages have loaded as well.
  await scrollToCount(page.getByText('售价:19.90'), 12);
  await back(page);
  await button(page, '回到用户端').tap();
  await expect(homeTab(page)).toBeVisible();
  await expect(tab(page, '店铺')).toHaveCount(0);
});

test('a merchant ships a parcel and a code, and has the money after receipt', async ({ page }) => {
  const me = await signInAsSeller(page, { isMerchant: true });
  // One order is posted and the other is not, which decides the form behind 发货: a tracking number
  // for the parcel, a code for the other.
  const parcel = await sell(me, OrderState.OrderToBeSend, { isPosted: true });
  const code = await sell(me, OrderState.OrderToBeSend);
  await openBackOffice(page, me, '订单管理');
  await soldOrder(page, parcel).getByRole('button', { name: '发货' }).tap();
  await page.getByPlaceholder('请输入订单单号').fill('7712345678');
  // Listening starts before the tap; otherwise the request could be gone before anyone waits for
  // it.
  const shipping = page.waitForRequest(/serviceOrderManager\/SendOutWithLogistics/);
  await button(page, '确定').tap();
  await shipping;
  await expect(soldOrder(page, parcel)).toHaveCount(0);

  await soldOrder(page, code).getByRole('button', { name: '发货' }).tap();
  await page.getByPlaceholder('请输入内容或者扫描条码').fill('LM2048');
  await button(page, '确定').tap();
  await expectText(page, '暂时没有相关数据');
  await tab(page, '已发货').tap();
  await expect(soldOrder(page, parcel)).toContainText('查看物流');
  await expect(soldOrder(page, code)).not.toContainText('查看物流');

  // Receipt is reported for the code order alone, while the parcel stays under way.
  await sandbox.control('orderStep', { order: code.order_id, step: 'receive' });
  await expectMoney(me, { funds: 1000, balance: 0 });
});

test('a merchant reads the bills and withdraws', async ({ page }) => {
  const me = await signInAsSeller(page, { isMerchant: true }, { funds: 123_456, payPassword });
  await openBackOffice(page, me, '账户管理');
  await expectText(page, '1234.56');
  await button(page, '提现').tap();
  await page.getByLabel(/^提现账号/).fill(me.phone);
  await page.getByLabel('提现余额').fill('100');
  await page.getByRole('checkbox').tap();
  await button(page, '48小时内到账，确认提现').tap();
  await typePayPassword(page);
  // 1234.56 less the 100 withdrawn. The exact match keeps longer texts containing these digits
  // from passing.
  await expect(page.getByText('1134.56', { exact: true })).toBeVisible();

  await button(page, '已提现(元)').tap();
  await expectText(page, '提现中');
  await expectText(page, '100.00');
  await back(page);
  await button(page, '明细>').tap();
  // Picks the signed amounts. The locator is evaluated anew at each use, so it serves both the
  // full list and the income tab.
  const amounts = page.getByRole('tabpanel').getByText(/^[+-]\d/);
  // The list form checks number and order too: the withdrawal stands above the income that came
  // before it.
  await expect(amounts).toHaveText(['-100.00', '+1234.56']);
  await tab(page, '收入').tap();
  await expect(amounts).toHaveText(['+1234.56']);
});

test('the marketing forms keep what is typed while they are open', async ({ page }) => {
  const me = await signInAsSeller(page);
  await openBackOffice(page, me, '营销管理');
  await row(page, '专题活动').tap();
  await expectText(page, '人数: 20/30');
  await button(page, '添加').tap();
  await button(page, '下一步').tap();
  await page.getByPlaceholder('请输入专题标题').fill('秋日市集');
  await button(page, '下一步').tap();
  await button(page, '确定').tap();
  // Confirming the last step leads back to the form, where the title must still stand.
  await expect(page.getByPlaceholder('请输入专题标题')).toHaveValue('秋日市集');

  // Each step back closes one screen, so the headings are listed from the innermost outwards.
  for (const title of ['选择发布位置', '专题活动', '营销管理']) {
    await back(page);
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
  }
  await row(page, '广告发布').tap();
  await row(page, '状态：无').tap();
  await row(page, '链接').tap();
  await page.getByPlaceholder('请输入想修改的链接').fill('https://example.com');
  await button(page, '确定').tap();
  await expect(row(page, '链接')).toContainText('https://example.com');
});
