/*
 * Follows one coupon through a whole sale, with the seller in one window and the buyer in another,
 * both signed in throughout. The steps run in a fixed order and hand over through the server:
 * listing, payment, delivery, receipt, evaluation. Money is checked after paying and after the
 * receipt, in hundredths of the price shown. The last step adds further sales directly to test a
 * long list.
 */
import { OrderState } from '@/core/orderStates';
import { searchMarket } from './steps/cardbag';
import { openFromMine } from './steps/mine';
import {
  expectText,
  listCard,
  openOwnStore,
  scrollToCount,
  sell,
  signInAsSeller,
  tab,
} from './steps/store';
import { expectMoney, signInWith, typePayPassword } from './steps/wallet';
import { back, button, expect, openRights, row, sandbox, test } from './support';

test('a coupon goes from its listing to its evaluation, each side in a window', async ({
  page: shop,
  openWindow,
  allowErrors,
}) => {
  // The cashier learns by a refusal that it needs the pay password.
  allowErrors(/fail code=7005/);
  const phone = await openWindow();
  // The two sign-ins touch different windows and accounts, so they can run at the same time.
  const [seller, buyer] = await Promise.all([
    signInAsSeller(shop),
    signInWith(phone, { balance: 5000 }),
  ]);
  // The phone number makes the name unique, so the market search cannot hit a coupon of another
  // run.
  const name = `拿铁券${seller.phone}`;

  await test.step('the seller lists it, and a reviewer passes it', async () => {
    await openOwnStore(shop);
    await listCard(shop, name, '19');
    await sandbox.control('review', { of: seller.id });
    await button(shop, '订单管理').tap();
    await expectText(shop, '暂时没有相关数据');
  });

  await test.step('the buyer finds and pays it; the money is held', async () => {
    await openRights(phone, '市场');
    await searchMarket(phone, name);
    await row(phone, name).tap();
    await button(phone, '立即购买').tap();
    await button(phone, '提交订单').tap();
    await button(phone, /^确认支付\s¥19$/).tap();
    await typePayPassword(phone);
    await expect(button(phone, '立即购买')).toBeVisible();
    await expectText(phone, '支付成功');
    // The price of ¥19 is 1900 here: 5000 - 1900 = 3100. The seller still has 0, because the money
    // is passed on only when the buyer confirms the receipt.
    await expectMoney(buyer, { balance: 3100 });
    await expectMoney(seller, { balance: 0 });
    await openFromMine(phone, '待确认');
    await expectText(phone, '暂时没有相关数据');
  });

  await test.step("the seller delivers, and the buyer's open list follows", async () => {
    await button(shop, '发货').tap();
    // The hyphens are what gets this refused. The type chosen next takes free text instead.
    await shop.getByPlaceholder('请输入内容或者扫描条码').fill('LM-2048-77');
    await button(shop, '确定').tap();
    await expectText(shop, '条码只能包含字母和数字');
    await shop.getByLabel('发货类型').selectOption({ label: '其他' });
    await shop.getByPlaceholder('请输入卡密内容').fill('到店报暗号：秋天');
    await button(shop, '确定').tap();
    // The buyer's list was opened before the delivery and is not reloaded by the test, so this
    // button has to appear by itself.
    await button(phone, '查看卡密').tap();
    await expectText(phone, '到店报暗号：秋天');
    await back(phone);
  });

  await test.step('the buyer confirms and evaluates', async () => {
    await button(phone, '确认收货').tap();
    await typePayPassword(phone);
    await expectText(phone, '收货成功');
    await expectMoney(seller, { balance: 1900 });
    await tab(phone, '待评价').tap();
    await button(phone, '去评价').tap();
    await phone.getByPlaceholder('评价宝贝').fill('很好喝');
    await button(phone, '发布').tap();
    await expectText(phone, '评论成功');
  });

  await tab(shop, '已完成').tap();
  await expect(shop.getByRole('group', { name: /^订单\d/ })).toContainText('已完成');
  await back(shop);
  await button(shop, '收入资产').tap();
  await row(shop, '¥19').tap();
  await expectText(shop, `卡的内容：${name}`);
  await expect(shop.getByText(/^¥/).last()).toHaveText('¥19');
  await expect(shop.locator('img[src*="DownloadStoreImage"]').last()).toBeAttached();

  await test.step('a long list of sales stays whole when it is read again', async () => {
    const sellOne = () => sell(seller, OrderState.OrderToBeEvaluated);
    await back(shop);
    // With the sale made by hand these ten make 11.
    for (let at = 0; at < 10; at++) await sellOne();
    await row(shop, '¥19').tap();
    const sales = shop.getByText('交易时间：');
    await scrollToCount(sales, 11);
    await sellOne();
    // The twelfth sale is made while the list is open, and the cut connection has it read again.
    // All 12 must then be reachable, not only a first portion.
    await sandbox.control('chatCut', { user: seller.id });
    await scrollToCount(sales, 12);
  });
});
