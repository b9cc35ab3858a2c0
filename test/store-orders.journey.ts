/*
 * Plays the seller's work on orders in a browser: shipping, changing a price, answering refunds
 * and keeping the list through a failed reload. One journey takes the buyer's side at the cashier.
 * Each signs in a person of its own, has the sandbox make orders in the state it needs, acts by
 * the text on the screen and checks the screen or the buyers' ledgers. Several change an order
 * through the sandbox while a screen is open, so the order of the steps matters.
 */
import { OrderState } from '@/core/orderStates';
import { loseLine, lostAnswer } from './steps/line';
import { openFromMine } from './steps/mine';
import { makeOrder, orderButton, orderRow } from './steps/order';
import { expectText, sell, signInAsSeller, soldOrder, tab } from './steps/store';
import { expectMoney, signInWith, typePayPassword } from './steps/wallet';
import {
  back,
  button,
  doubleTap,
  expect,
  messages,
  openScreen,
  type Person,
  pickPicture,
  sandbox,
  test,
} from './support';

const { OrderToBePay, OrderToBeSend, OrderRefunding } = OrderState;
const parcel = { name: '帆布包', isPosted: true, isPostFree: false };

test('a parcel is shipped under a real number, and its buyer gets one card', async ({
  page,
  allowErrors,
}) => {
  // Errors in the page are collected and fail the journey at its end unless a pattern lets them
  // pass; the line lost below may provoke one.
  allowErrors(lostAnswer);
  const me = await signInAsSeller(page);
  const order = await sell(me, OrderToBeSend, parcel);
  await openFromMine(page, '小店管理', '订单管理');
  await soldOrder(page, order).getByRole('button', { name: '发货' }).tap();
  await button(page, '确定').tap();
  await expectText(page, '请输入正确的物流单号');
  // The blanks around the number and the suffix behind it must not keep it from being accepted.
  await page.getByPlaceholder('请输入订单单号').fill(' SF7712345678-1 ');
  await loseLine(page, 'AddExpressInfo');
  await doubleTap(button(page, '确定'));
  await expectText(page, '暂时没有相关数据');

  await tab(page, '已发货').tap();
  await expect(soldOrder(page, order)).toContainText('查看物流');
  await soldOrder(page, order).getByRole('button', { name: '帆布包' }).tap();
  await expectText(page, /订单还剩.*自动确认/);
  // The card has to be there after the first visit and still be alone after the second. Waiting
  // for its text first means that the chat has loaded when the cards are counted.
  for (const _ of ['first', 'again']) {
    await button(page, '联系买家').tap();
    await expect(messages(page).getByText('帆布包').first()).toBeVisible();
    await expect(messages(page).getByRole('button', { name: '帆布包' })).toHaveCount(1);
    await back(page);
  }
  // The card leads its seller back to the seller's page.
  await button(page, '联系买家').tap();
  await messages(page).getByRole('button', { name: '帆布包' }).tap();
  // The order page opened from the list still lies in the page beneath the chat, so reaching it
  // again from the card makes two matches.
  await expect(page.getByText(/^Lumo交易号/)).toHaveCount(2);
});

test('a changed price stays when only a remark follows', async ({ page }) => {
  const me = await signInAsSeller(page);
  const order = soldOrder(page, await sell(me, OrderToBePay, parcel));
  await openFromMine(page, '小店管理', '订单管理');
  await tab(page, '待付款').tap();
  await button(page, '修改价格').tap();
  await button(page, '确定').tap();
  await expectText(page, '您未做任何修改');
  await button(page, '价格').tap();
  await page.getByLabel('修改后商品价格').fill('7.5');
  await page.getByLabel('修改后商品运费').fill('0');
  await button(page, '确定').tap();
  await expect(order).toContainText('实际支付￥7.5');

  await button(page, '修改价格').tap();
  await page.getByPlaceholder('请输入备注').fill('老顾客');
  // The row already reads ￥7.5 before this tap, so without waiting for the new list the last check
  // would pass on the old one. The wait is set up before the tap, or a quick answer could be
  // missed.
  const reloaded = page.waitForResponse(/PendingDeliveryList/);
  await button(page, '确定').tap();
  await reloaded;
  await expect(order).toContainText('实际支付￥7.5');
});

test('an open cashier takes no price that it has not shown', async ({ page, allowErrors }) => {
  allowErrors(/fail code=7005/);
  const buyer = await signInWith(page, { balance: 10_000 });
  const offered = (name: string) => makeOrder(buyer, OrderToBePay, { name, price: 3000 });
  const [{ order_id: order }, { order_id: gift }] = [await offered('台历'), await offered('书签')];
  const reprice = (price: number, id = order) =>
    sandbox.control('orderStep', { order: id, step: 'reprice', price });
  await reprice(1000);
  await openScreen(page, 'gotoMyOrder', { tab: 'ToPay' });
  await orderButton(page, '台历', '去支付').tap();
  // The open cashier still shows ¥10 when the price goes back to 3000 fen. Confirming the old
  // price must not pay; it brings the message and the new amount.
  await reprice(3000);
  await button(page, /^确认支付\s¥10$/).tap();
  await expectText(page, '卖家已将价格改为30元');
  await button(page, /^确认支付\s¥30$/).tap();
  await expectText(page, '请输入支付密码');
  // Now the price moves between the question for the password and its answer. The password given
  // for ¥30 must not pay ¥50, so the new amount is confirmed and the password typed once more.
  await reprice(5000);
  await typePayPassword(page);
  await button(page, /^确认支付\s¥50$/).tap();
  await typePayPassword(page);
  await expectText(page, '支付成功');

  await orderButton(page, '书签', '去支付').tap();
  await reprice(0, gift);
  await button(page, /^确认支付\s¥30$/).tap();
  await expect(orderRow(page, '书签')).toBeHidden();
  // 10000 fen less 5000 for the calendar and 0 for the bookmark leaves 5000.
  await expectMoney(buyer, { balance: 5000 });
});

test('one refund is refused with a reason and a picture, another agreed to', async ({ page }) => {
  const me = await signInAsSeller(page);
  await sandbox.control('card', { owner: me.id, shop: '慢火咖啡', number: '6222 0419' });
  const numbers = await sandbox.control<object[]>('cards', { of: me.id });
  const first = await sell(me, OrderRefunding, { numbers, stock: 1 });
  const second = await sell(me, OrderRefunding);
  await openFromMine(page, '小店管理', '订单管理');
  await tab(page, '退款/售后').tap();
  await soldOrder(page, first).getByRole('button', { name: '查看原因' }).tap();
  await expectText(page, '数量选错了');
  await button(page, '拒绝').tap();
  await expect(button(page, /^提\s交$/)).toBeDisabled();
  await button(page, /请选择拒绝原因/).tap();
  await page.getByRole('radio', { name: '不支持退款' }).tap();
  await button(page, '确定').tap();
  await pickPicture(page, '添加图片');
  await expect(page.locator('img[src^="data:image/jpeg"]')).toBeAttached();
  await button(page, /^提\s交$/).tap();
  await expect(button(page, '已拒绝')).toBeVisible();
  await back(page);
  await soldOrder(page, first).getByRole('button', { name: '发货' }).tap();
  // It begins with the number that came with the listing.
  await expect(page.getByPlaceholder('请输入卡号')).toHaveValue('6222 0419');
  await back(page);

  await soldOrder(page, second).getByRole('button', { name: '查看原因' }).tap();
  await button(page, '同意').tap();
  await button(page, '确定').tap();
  await expect(button(page, '已同意')).toBeVisible();
  await expectMoney(second.buyer, { paidByAlipay: 0 });
  await expectMoney(first.buyer, { paidByAlipay: 1000 });
});

test('an open request for a refund follows what becomes of its order', async ({ page }) => {
  const me = await signInAsSeller(page);
  const order = await sell(me, OrderRefunding);
  await openFromMine(page, '小店管理', '订单管理');
  await tab(page, '退款/售后').tap();
  await button(page, '查看原因').tap();
  await expect(button(page, '同意')).toBeVisible();

  // What is decided about another order changes nothing here.
  const { order_id: orderId } = await sell(me, OrderRefunding);
  await openScreen(page, 'gotoBuyerRefuseInfo', { orderId });
  // The first request stays in the page below with a button of the same name; the last one is in
  // front.
  await button(page, '同意').last().tap();
  await button(page, '确定').tap();
  await expect(button(page, '已同意')).toBeVisible();
  await back(page);
  await expect(button(page, '同意')).toBeVisible();

  // No tap follows, so the open page has to take up the refund by itself.
  await sandbox.control('orderStep', { order: order.order_id, step: 'timeOut' });
  await expect(button(page, '已退款')).toBeDisabled();
  await expect(button(page, '同意')).toBeHidden();
});

test('the refund that a seller refuses is what was paid after a ticket', async ({ page }) => {
  const me = await signInAsSeller(page);
  const buyer = await sandbox.control<Person>('person');
  const ticket = await sandbox.control('ticket', { owner: buyer.id, shop: '青禾', discount: 300 });
  const goods = { shopName: '青禾', price: 1000 };
  const story = { buyer: buyer.id, seller: me.id, state: OrderRefunding, goods, ticket };
  await sandbox.control('order', story);
  await openFromMine(page, '小店管理', '订单管理');
  await tab(page, '退款/售后').tap();
  await button(page, '查看原因').tap();
  await button(page, '拒绝').tap();
  // 1000 fen less the ticket's 300 are 700, or ￥7; the end of the pattern keeps an amount such as
  // ￥70 from passing.
  await expectText(page, /金额: ￥7$/);
});

test('orders that could not be loaded anew stay on the screen', async ({ page, allowErrors }) => {
  const me = await signInAsSeller(page);
  const waiting = await sell(me, OrderToBeSend);
  await openFromMine(page, '小店管理', '订单管理');
  await expect(soldOrder(page, waiting)).toBeVisible();

  allowErrors(/503|callGetOrderManagementPendingDeliveryList/);
  const method = 'GetOrderManagementPendingDeliveryList';
  // The fault begins only once a list is on the screen, so that there are rows to lose. The next
  // sale makes the app load the list again without a tap.
  await sandbox.control('serviceFaults', { user: me.id, method, fail: true });
  const next = await sell(me, OrderToBeSend);
  await expect(button(page, '点击重新加载')).toBeVisible();
  await expect(soldOrder(page, waiting)).toBeVisible();
  await sandbox.control('serviceFaults', { user: me.id });
  await button(page, '点击重新加载').tap();
  await expect(soldOrder(page, next)).toBeVisible();
});
