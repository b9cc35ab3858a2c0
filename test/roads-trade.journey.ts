/*
 * One test follows a deal between two new people, with the seller in the window `shop` and the
 * buyer in `phone`. Both register on the screens themselves; then a card is listed, bought,
 * delivered and evaluated, and its price is withdrawn. Each step uses the money, orders and
 * passwords that earlier ones have left, so their order matters. The sums have to agree: 50.00
 * recharged less 19 leaves the buyer 31.00, and the seller's 19.00 is paid out down to 0.00.
 */
import type { Page } from '@playwright/test';
import { fillRegistration, freePhone } from './steps/account';
import { searchMarket } from './steps/cardbag';
import { fill } from './steps/guardian';
import { backToTabs, openFromMine, revealTestFeatures } from './steps/mine';
import { orderButton, orderRow } from './steps/order';
import { expectText, listCard, tab } from './steps/store';
import { atChannel, payPassword, typePayPassword } from './steps/wallet';
import {
  back,
  button,
  expect,
  messages,
  openRights,
  pickPicture,
  row,
  sandbox,
  test,
  write,
} from './support';

/** From the login to the main tabs, past the guide. Answers the new person's phone number. */
async function register(page: Page, nickname: string): Promise<string> {
  const phone = freePhone();
  await page.goto('/');
  await button(page, '注册').tap();
  await fillRegistration(page, phone);
  await pickPicture(page, '上传头像');
  // The uploaded picture must have appeared before 完成 is tapped, so that the registration does not
  // run ahead of the upload.
  await expect(page.locator('img[src*="GetUserHeaderImageData"]')).toBeAttached();
  await page.getByPlaceholder('请输入昵称').fill(nickname);
  // 下一步 is listed twice because it has to be tapped twice on the way through.
  for (const name of ['完成', '下一步', '下一步', '朕知道了']) await button(page, name).tap();
  return phone;
}

async function setPayPassword(page: Page): Promise<void> {
  await openFromMine(page, '设置', '账户安全', '修改支付密码');
  // `typePayPassword` is used for the payments later, so the password set here has to be the
  // shared constant.
  await page.getByPlaceholder('填写新密码').fill(payPassword);
  await page.getByPlaceholder('重复新密码').fill(payPassword);
  await button(page, '完成').tap();
  await expectText(page, '支付密码修改成功');
  await backToTabs(page);
}

/**
 * Without `exact`, 0.00 would also be found inside 50.00. The amount may stand on the page more
 * than once, and the last one is taken.
 */
const expectBalance = (page: Page, yuan: string) =>
  expect(page.getByText(yuan, { exact: true }).last()).toBeVisible();

test('two newcomers trade a card, from their registration to the withdrawal of its price', async ({
  page: shop,
  openWindow,
  allowErrors,
}) => {
  // The cashier learns by a refusal that it needs the pay password.
  allowErrors(/fail code=7005/);
  const phone = await openWindow();
  // The two windows are independent, so both people register at once. Only the seller's number is
  // kept: it names them in the reviews, marks the card and serves as the payout account.
  const [seller] = await Promise.all([register(shop, '阿禾'), register(phone, '小满')]);
  // The number in the name keeps this card apart from those of other runs when the buyer searches
  // the market.
  const name = `拿铁卡${seller}`;

  await test.step('the seller has their name certified and opens a store', async () => {
    await openFromMine(shop, '小店管理', '实名认证', '手动输入');
    await fill(shop, { 姓名: '何禾', 住址: '桂花路18号', 证件号: '31010019900615000X' });
    await button(shop, '确定').tap();
    await expectText(shop, '提交成功，等待系统审核');
    await backToTabs(shop);
    // A review is asked for anew after each submission: here for the certificate, later for the
    // card and for the withdrawal.
    await sandbox.control('review', { of: seller });
    await openFromMine(shop, '消息列表');
    await expectText(shop, '实名认证已通过');
    await back(shop);

    await button(shop, '小店管理').tap();
    await shop.getByLabel('店铺名称:').fill('禾下小铺');
    await button(shop, '确定').tap();
    await expectText(shop, '店铺名：禾下小铺');
  });

  await test.step('a card is listed, and a reviewer passes it', async () => {
    await listCard(shop, name, '19');
    await sandbox.control('review', { of: seller });
    await backToTabs(shop);
  });

  await test.step('the buyer recharges and buys it', async () => {
    // The password has to exist before the purchase, because the cashier asks for it after 确认支付.
    await setPayPassword(phone);
    await openFromMine(phone, '账户', '充值');
    await phone.getByPlaceholder('输入自定义金额，最低10元').fill('50');
    await button(phone, '立即充值').tap();
    await button(phone, '立即支付').tap();
    await atChannel(phone, '立即支付').tap();
    await expectBalance(phone, '50.00');
    await backToTabs(phone);

    await openRights(phone, '市场');
    await searchMarket(phone, name);
    await row(phone, name).tap();
    await button(phone, '立即购买').tap();
    await button(phone, '提交订单').tap();
    await button(phone, /^确认支付\s¥19$/).tap();
    await typePayPassword(phone);
    await expectText(phone, '支付成功');
    // One purchase does not sell the card out: the seller later sees one sold and two in stock, so
    // it can still be bought.
    await expect(button(phone, '立即购买')).toBeVisible();
    await backToTabs(phone);
  });

  await test.step('they chat, and the seller delivers', async () => {
    await openFromMine(phone, '待接单');
    await orderRow(phone, name).getByText(`卡的内容：${name}`).tap();
    await button(phone, '联系卖家').tap();
    await write(phone, '今天能发吗？');

    await tab(shop, 'Lumo').tap();
    for (const chat of ['小二通知', '小满']) await row(shop, chat).tap();
    await expect(messages(shop)).toContainText('今天能发吗？');
    await write(shop, '这就发');
    await expect(messages(phone)).toContainText('这就发');
    // The buyer has not typed the card's name, so it must have come along from the order where
    // 联系卖家 was tapped.
    await expect(messages(shop)).toContainText(name);
    await backToTabs(shop);
    await openFromMine(shop, '小店管理', '订单管理', '发货');
    await shop.getByLabel('发货类型').selectOption({ label: '卡号' });
    await shop.getByPlaceholder('请输入卡号').fill('6222 0419');
    await button(shop, '确定').tap();
    await expectText(shop, '发送成功');
    await Promise.all([backToTabs(shop), backToTabs(phone)]);
  });

  await test.step('the buyer reads the number, confirms and evaluates', async () => {
    await openFromMine(phone, '待确认', '查看卡密');
    await expectText(phone, '6222 0419');
    await back(phone);
    await orderButton(phone, name, '确认收货').tap();
    // Confirming the receipt asks for the pay password a second time, apart from the payment
    // itself.
    await typePayPassword(phone);
    await expectText(phone, '收货成功');
    await tab(phone, '待评价').tap();
    await button(phone, '去评价').tap();
    await phone.getByPlaceholder('评价宝贝').fill('很好喝');
    await button(phone, '发布').tap();
    await expectText(phone, '评论成功');
    await backToTabs(phone);
    await openFromMine(phone, '账户');
    await expectBalance(phone, '31.00');
  });

  await test.step('the seller sees the income and withdraws it', async () => {
    await openFromMine(shop, '小店管理');
    // The pattern has no gap between 1 and 库存 because the texts of neighbouring elements are
    // joined without a space.
    await expect(row(shop, `内容：${name}`)).toContainText(/销售量：1库存：2.*成交额：19/);
    await button(shop, '收入资产').tap();
    await row(shop, '¥19').tap();
    await expectText(shop, `卡的内容：${name}`);
    await backToTabs(shop);

    // The seller has needed no pay password so far, but the withdrawal ends with one.
    await setPayPassword(shop);
    await revealTestFeatures(shop);
    await openFromMine(shop, '账户', '提现', '全部提现');
    await shop.getByLabel('提现账号').fill(seller);
    await shop.getByRole('checkbox', { name: '同意<支付服务协议>' }).tap();
    await button(shop, '48小时内到账，确认提现').tap();
    await typePayPassword(shop);
    // Until the review the whole 19.00 counts as frozen. Afterwards both the frozen and the usable
    // balance have to read 0.00.
    await expectText(shop, '冻结余额: 19.00元');
    await sandbox.control('review', { of: seller });
    await button(shop, '账单').tap();
    await expect(row(shop, '+19.00')).toContainText(name);
    await back(shop);
    await expectText(shop, '冻结余额: 0.00元');
    await expectBalance(shop, '0.00');
  });
});
