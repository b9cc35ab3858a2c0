/*
 * Plays the life of offers and demands to pay for another: publishing, accepting, settling,
 * refunding, cancelling and deleting. Most tests sign in one or two people with known balances,
 * and the money left at the end proves what really happened, whatever the page said. Balances
 * count in hundredths of the amounts shown, so 1700 is 17.00￥. Answers are lost, delayed or
 * refused on purpose, to check that nothing is paid or accepted twice and that a page which missed
 * some news does not act on its old state. Faults have to be set before the press they are meant
 * for.
 */
import type { Page } from '@playwright/test';
import { getFormatDateStr } from '@/core/dateFormat';
import { loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { openFromMine, switchDevelopmentOn } from './steps/mine';
import {
  makeOffer,
  openOrder,
  openRoute,
  openShop,
  ownName,
  payFromBalance,
  press,
  rowWith,
  see,
} from './steps/offer';
import { newGoods } from './steps/scan';
import { expectMoney, signInWith, typePayPassword } from './steps/wallet';
import {
  back,
  button,
  doubleTap,
  expect,
  homeTab,
  makePeople,
  messages,
  openScreen,
  pickPicture,
  sandbox,
  shown,
  swipe,
  test,
} from './support';

// The cashier learns from a refusal that it has to ask for the password.
test.beforeEach(({ allowErrors }) => allowErrors(/serviceAppPay\/Pay .*code=7005/));

/**
 * Expected when a sent acceptance gets no proper answer, and expected to be missing when nothing
 * was sent.
 */
const mayBeAccepted = '接单可能已成功，请查看订单确认';

/**
 * Exact, because some field names are contained in longer ones.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Through the steps of shop, need and discount. */
async function beginPublishing(page: Page, shop: string, need: string): Promise<void> {
  // Shop and discount are each tried wrongly once before the right entry. A discount counts in
  // tenths, so 8.5 means paying 85 of 100 and 0.85 is refused. The caller goes on at the step
  // after the discount.
  await press(page, '更多操作');
  await page.getByRole('menuitem', { name: '代付/拼单' }).tap();
  await press(page, '下一步');
  await see(page, '请输入正确的店铺名称');
  await press(page, '请输入店铺名称');
  await page.getByPlaceholder('请输入内容').fill(shop);
  // Typing the name is not enough, the shop has to be picked from the results.
  await page.getByRole('button', { name: shop }).first().tap();
  await press(page, '下一步');
  await page.getByPlaceholder('请填写需求（不超过100字）').fill(need);
  await press(page, '下一步');
  await page.getByPlaceholder('请输入折扣').fill('0.85');
  await press(page, '下一步');
  await see(page, '请输入正确的折扣');
  await page.getByPlaceholder('请输入折扣').fill('8.5');
  await press(page, '下一步');
}

async function swipeAway(page: Page, text: string): Promise<void> {
  // A row that still slides in with its screen would be missed.
  await swipe(shown(page, text), 160);
  // Whatever follows is left to the caller: some lists ask for a confirmation, a published offer
  // refuses, and the older wish list removes the row at once.
  await press(page, '删除');
}

test('an offer is published, taken, settled and received', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const name = ownName('会员价');
  const other = await openWindow();
  // Each person has a window of their own, so both can sign in at the same time.
  const [provider, demander] = await Promise.all([
    signInWith(page, { balance: 2000 }),
    signInWith(other, { balance: 10_000 }),
  ]);
  await page.setViewportSize({ width: 375, height: 667 });
  await beginPublishing(page, '叶底茶饮', name);
  await press(page, '下一步');
  await field(page, '保证金').fill('20');
  // Today, as the phone's clock has it.
  const [today = '', month = '', day = ''] = /-(..)-(..)/.exec(getFormatDateStr(Date.now())) ?? [];
  // From 2031-03-09 the pattern takes -03-09 as the whole match, 03 as the month and 09 as the
  // day. The whole match is looked for in the finished time below.
  await page.getByLabel('月份').selectOption(month);
  await page.getByLabel('日期').selectOption(day);
  await field(page, '结束时间').fill('23:59');
  // Hours need two digits: 0:00 is refused, 00:00 is taken.
  await field(page, '开始时间').fill('0:00');
  await press(page, '完成');
  await see(page, '请输入正确的时间格式');
  await field(page, '开始时间').fill('00:00');
  await press(page, '完成');
  await see(page, new RegExp(`${today} 00:00:00`));

  // What is in force shows when it is changed, and what no longer shows is gone.
  await press(page, '折扣修改');
  // Discount and amount together show both parts. Going back to the discount alone has to drop the
  // 5.00 from the terms, not just hide its field.
  await page.getByRole('radio', { name: '折扣+金额' }).tap();
  await field(page, '优惠金额').fill('5');
  await press(page, '修改完成');
  await see(page, '8.50折后再减5.00');
  await press(page, '折扣修改');
  await expect(field(page, '优惠金额')).toHaveValue('5.00');
  await page.getByRole('radio', { name: '折扣', exact: true }).tap();
  await press(page, '修改完成');
  await see(page, '8.50折');
  // The offer is stored though its answer is lost. Publishing again must therefore warn first, and
  // the list may hold one published entry in spite of the double tap.
  await loseLine(page, 'AddPayForOtherOrShareBill');
  await doubleTap(button(page, /发\s布/));
  await see(page, noNetwork);
  await press(page, /发\s布/);
  await see(page, mayHaveWorked);
  await press(page, '查看发布');
  await expect(page.getByRole('button').filter({ hasText: '已发布' })).toHaveText([/20%.*8\.50折/]);

  await openShop(other, '叶底茶饮');
  await rowWith(other, name).tap();
  await press(other, '邀请代付');
  await field(other, '订单总金额').fill('100');
  // At 8.5 a total of 100 saves 15.00 and leaves 85.00 to pay.
  await see(other, '15.00');
  await see(other, '85.00');
  await pickPicture(other, '添加图片');
  // Two quick taps may create and pay one order, which the demander's final balance of 1500
  // confirms.
  await doubleTap(button(other, '提交'));
  await payFromBalance(other);
  await see(other, '提交成功');
  await expect(button(other, '邀请代付')).toBeVisible();

  await openOrder(page);
  // The deposit is 20 percent of the 85.00 to pay. Accepting moves it out of the balance: 2000 -
  // 1700 = 300, with 1700 frozen.
  await see(page, '17.00￥');
  await press(page, '接单');
  await press(page, '是');
  await see(page, '接单成功');
  await expectMoney(provider, { balance: 300, frozen: 1700 });
  await press(page, '申请结算');
  await page.getByPlaceholder('请输入相应证明').fill('小票尾号0417');
  await pickPicture(page, '添加图片');
  await press(page, '提交');
  await see(page, '发货成功');
  await see(page, '已发货');

  // Offer and shop are left by going back, the search that led there by 取消.
  await back(other);
  await back(other);
  await press(other, '取消');
  await openOrder(other);
  await press(other, '收货');
  await typePayPassword(other);
  await see(other, '已收货');
  await press(other, '删除订单');
  await press(other, '是');
  await see(other, '删除成功');
  await see(other, '暂时没有相关数据');
  // Receipt frees the deposit and pays the provider: 300 + 1700 + 8500 = 10,500. The demander is
  // left with 10,000 - 8500 = 1500.
  await expectMoney(provider, { balance: 10_500, frozen: 0 });
  await expectMoney(demander, { balance: 1500 });
});

test('a demand is published by paying it, accepted, and cancelled for its deposit', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const name = ownName('下午茶');
  const other = await openWindow();
  const [demander, provider] = await Promise.all([
    signInWith(page, { balance: 10_000 }),
    signInWith(other, { balance: 3000 }),
  ]);
  // The small screen puts the check of the deposit panel further down to a real test.
  await page.setViewportSize({ width: 375, height: 667 });
  await beginPublishing(page, '麦浪烘焙', name);
  await page.getByRole('radio', { name: '我需要优惠' }).tap();
  await press(page, '下一步');
  await field(page, '原价').fill('100');
  await pickPicture(page, '添加图片');
  await expect(button(page, '删除图片')).toBeVisible();
  await press(page, '下一步');
  // All that has been entered so far leaves the panel its room.
  await expect(field(page, '保证金')).toBeInViewport({ ratio: 1 });
  await field(page, '保证金').fill('20');
  await press(page, '完成');
  // Whoever leaves the cashier and comes again has still one demand.
  await press(page, /发\s布/);
  await see(page, '¥85');
  await back(page);
  await press(page, /发\s布/);
  await payFromBalance(page);
  await see(page, '添加店铺:');

  await openShop(other, '麦浪烘焙');
  await rowWith(other, name).tap();
  await expect(button(other, '查看图片')).toBeVisible();
  await press(other, '提供代付');
  // For a demand the margin is an amount, not a percentage. 20.85 is the 20 entered plus 0.85, a
  // hundredth of the 85 paid; 84.15 is 85 less the same 0.85.
  await see(other, '￥20.85');
  await see(other, '￥84.15');

  // The demander hears nothing of its being accepted.
  await back(page);
  await openFromMine(page, '代付拼单');
  await rowWith(page, '已发布').tap();
  await expect(button(page, '停止发布')).toBeVisible();
  // With this fault the demander's page cannot refresh after the acceptance and goes on offering
  // 停止发布. The call without fail lifts it again.
  const calls = { user: demander.id, method: 'GetDemandDetailByPaymentId' };
  await sandbox.control('serviceFaults', { ...calls, fail: true });
  await loseLine(other, 'AcceptMarketPayment');
  await press(other, /提\s交/);
  await see(other, noNetwork);
  await see(other, mayBeAccepted);
  await expect(button(other, '提供代付')).toBeDisabled();
  // The money shows that the acceptance went through although its answer was lost: 3000 - 2085 =
  // 915.
  await expectMoney(provider, { balance: 915, frozen: 2085 });
  await press(other, '查看订单');
  await expect(rowWith(other, '待发货')).toBeVisible();
  await see(page, '刷新失败，点击重试');
  await sandbox.control('serviceFaults', calls);
  // Pressed on a page that still shows the demand as open. The server has to refuse, since an
  // order is running by now.
  await press(page, '停止发布');
  await press(page, '是');
  await see(page, '该需求已被接单，订单正在进行中');

  await back(page);
  await expect(page.getByRole('button').filter({ hasText: name })).toHaveText([/进行中/]);
  await page.getByRole('tab', { name: '订单列表' }).tap();
  await rowWith(page, '待发货').tap();
  await press(page, '取消订单');
  await press(page, '是');
  await typePayPassword(page);
  await see(page, '取消成功');
  await see(page, '删除订单');
  // Cancelling costs the demander a deposit of 2000, which goes to the provider. The provider gets
  // the frozen 2085 back as well: 915 + 2085 + 2000 = 5000. The demander keeps 10,000 - 2000 =
  // 8000.
  await expectMoney(provider, { balance: 5000, frozen: 0 });
  await expectMoney(demander, { balance: 8000 });
});

test('too little balance accepts nothing and leads to the recharge', async ({ page }) => {
  const { id: owner } = await sandbox.control('person', { balance: 10_000 });
  const terms = { user_market_payment_type: 4, amount_total: 10_000, min_concessional: 900 };
  const title = ownName('两本小说');
  const offer = await sandbox.control('offer', {
    owner,
    title,
    shop: '灯下书店',
    margin: 5000,
    ...terms,
  });
  await sandbox.control('trade', { offer });
  // The balance equals the margin exactly and still falls short, because accepting takes a little
  // more than the margin.
  const me = await signInWith(page, { balance: 5000 });
  await openShop(page, '灯下书店');
  await rowWith(page, title).tap();
  await press(page, '提供代付');
  await press(page, /提\s交/);
  await see(page, '余额不足，无法冻结保证金，请充值');
  await press(page, '确定');
  await expect(page.getByRole('heading', { name: /充值/ })).toBeVisible();
  await expectMoney(me, { balance: 5000, frozen: 0 });
});

test('an unpaid order is paid, and withdrawn before anybody accepts it', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/serviceAppPay\/Pay/);
  const [provider] = await makePeople('安琪');
  const me = await signInWith(page, { balance: 10_000 });
  // Three trades are made from this one order: the first lapses before paying, the second is found
  // lapsed in the list, the third is paid and withdrawn.
  const order = { offer: await makeOffer(provider), person: me.id };
  const trade = await sandbox.control('trade', order);
  await openOrder(page);
  // Nobody is told that it has lapsed.
  await expect(button(page, '去支付')).toBeVisible();
  await sandbox.control('tradeMoves', { trade, moves: ['Lapse'] });
  // The page still offers the payment, so it is the cashier that finds out the order is closed; no
  // money may move.
  await press(page, '去支付');
  await press(page, /^确认支付/);
  await see(page, '订单已关闭');
  await back(page);
  await press(page, '删除订单');
  await press(page, '是');
  await see(page, '暂时没有相关数据');

  const next = await sandbox.control('trade', order);
  await openOrder(page);
  await expect(button(page, '去支付')).toBeVisible();
  await sandbox.control('tradeMoves', { trade: next, moves: ['Lapse'] });
  // Here going back is what brings the news: the list reads the order again and shows it as timed
  // out.
  await back(page);
  await expect(rowWith(page, '订单超时')).toBeVisible();
  await swipeAway(page, '代付');
  await press(page, '确定');
  await see(page, '暂时没有相关数据');

  await sandbox.control('trade', order);
  await openOrder(page);
  await press(page, '去支付');
  await payFromBalance(page);
  await press(page, '取消订单');
  await see(page, '已申请退款');
  // Nobody had accepted yet, so the withdrawal returns the full amount without a penalty.
  await expectMoney(me, { balance: 10_000 });
  await back(page);
  await expect(rowWith(page, '退款完成')).toBeVisible();
  await swipeAway(page, '代付');
  await press(page, '确定');
  await see(page, '暂时没有相关数据');
});

test('a bill is paid once, whatever the line does', async ({ page, allowErrors }) => {
  allowErrors(lostAnswer);
  const [provider] = await makePeople('书瑶');
  const me = await signInWith(page, { balance: 20_000 });
  await openScreen(page, 'gotoMarketProvideDetail', { paymentId: await makeOffer(provider) });
  await press(page, '邀请代付');
  await field(page, '订单总金额').fill('100');
  // The order is created but its answer is lost. The next submission has to warn, and the unpaid
  // order can be seen behind 查看订单.
  await loseLine(page, 'CreateOrder');
  await press(page, '提交');
  await see(page, noNetwork);
  await press(page, '提交');
  await see(page, mayHaveWorked);
  await press(page, '查看订单');
  await expect(rowWith(page, '待付款')).toBeVisible();
  await back(page);
  await press(page, '提交');
  // Chosen knowingly, so a further order is created and goes on to the cashier.
  await press(page, '仍要提交');
  await press(page, /^确认支付/);
  await expect(page.getByText('请输入支付密码')).toBeVisible();
  // The payment is booked while the cashier reports a broken line.
  await loseLine(page, 'Pay');
  await typePayPassword(page);
  await see(page, noNetwork);
  // Whoever does not wait for the cashier finds the form as it was.
  await page.goBack();
  await field(page, '订单总金额').fill('200');
  await press(page, '提交');
  // Submitting again reports the earlier payment as done, though the form now says 200, and opens
  // no new bill.
  await see(page, /支付成功$/);
  await expect(button(page, '邀请代付')).toBeVisible();
  // One payment of 85.00 has left the account: 20,000 - 8500 = 11,500. A second one, or one for
  // the total of 200, would show here.
  await expectMoney(me, { balance: 11_500 });
});

test('both sides see what the other does, and a late withdrawal opens no dispute', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(/ViewOrderDetail/);
  const other = await openWindow();
  const [demander, provider] = await Promise.all([
    signInWith(page, { balance: 10_000 }),
    signInWith(other, { balance: 2000 }),
  ]);
  const offer = await makeOffer(provider);
  // The moves are carried out on the server in the order given, so the trade is already paid when
  // both pages open it.
  const trade = await sandbox.control('trade', { offer, person: demander.id, moves: ['Pay'] });
  await openOrder(page);
  await openOrder(other);
  await expect(button(page, '取消订单')).toBeVisible();

  // The news does not get through.
  const calls = { user: demander.id, method: 'ViewOrderDetail' };
  await sandbox.control('serviceFaults', { ...calls, fail: true });
  await press(other, '接单');
  await press(other, '是');
  await see(page, '刷新失败，点击重试');
  await sandbox.control('serviceFaults', calls);
  // On the old state this would be a plain withdrawal, but the order has been accepted in the
  // meantime. The page must notice, let the user choose again and show the new buttons.
  await press(page, '取消订单');
  await see(page, '订单状态已改变，请重新选择');
  await expect(button(page, '收货')).toBeVisible();

  // From here on nobody touches the pages: the moves happen on the server, and the open pages have
  // to follow by themselves.
  await sandbox.control('tradeMoves', { trade, moves: ['provider Send'] });
  await expect(button(page, '申请退款')).toBeVisible();
  await expect(button(other, '申请结算')).toBeVisible();
  await sandbox.control('tradeMoves', { trade, moves: ['demander Receive'] });
  await see(other, '已收货');
});

test('a move whose answer is lost is told as done, on either side', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  // Once the lost deletion has worked, reading the order again fails with this text.
  allowErrors(/订单不存在/);
  const other = await openWindow();
  const [demander, provider] = await Promise.all([
    signInWith(page, { balance: 10_000 }),
    signInWith(other, { balance: 2000 }),
  ]);
  const offer = await makeOffer(provider);
  await sandbox.control('trade', { offer, person: demander.id, moves: ['Pay'] });
  await openOrder(page);
  await openOrder(other);
  // Acceptance and later the refund request lose their answers, yet both are expected to be told
  // as done.
  await loseLine(other, 'ApplyOrder');
  await press(other, '接单');
  await press(other, '是');
  await see(other, '接单成功');
  await press(other, '申请结算');
  await press(other, '提交');
  await see(other, '发货成功');

  await loseLine(page, 'Refund');
  await press(page, '申请退款');
  await press(page, '提交');
  await see(page, '已申请退款');
  await press(other, '不同意买家退款请求(未支付违约金)');
  await press(other, '提交');
  await see(other, '卖家拒绝退款');
  // The shop is paid, and a penalty would not make up for it.
  await expect(button(page, '支付违约金')).toBeHidden();
  await press(page, '申请客服协助');
  await see(page, '已成功邀请客服介入，请耐心等待');
  await see(other, '申请客服介入');
  // The service decides against the refund, so the order returns to 已发货 and can still be received.
  await sandbox.control('review', { of: demander.id, approve: false });
  await see(other, '已发货');

  await loseLine(page, 'Receive');
  await press(page, '收货');
  await typePayPassword(page);
  await see(page, '已收货');
  await see(other, '已收货');
  // The page cannot tell that the order is gone: it reports the line, and then the refresh fails.
  // The second deletion finds nothing left to delete and counts as a success.
  await loseLine(page, 'DeleteOrder');
  await press(page, '删除订单');
  await press(page, '是');
  await see(page, noNetwork);
  await see(page, '刷新失败，点击重试');
  await press(page, '删除订单');
  await press(page, '是');
  await see(page, '删除成功');
  await see(page, '暂时没有相关数据');
  // The provider ends with the deposit released and the price paid once: 2000 + 8500 = 10,500.
  await expectMoney(provider, { balance: 10_500, frozen: 0 });
});

test('a refund is asked for, refused and decided by the service', async ({ page, openWindow }) => {
  const other = await openWindow();
  const [demander, provider] = await Promise.all([
    signInWith(page, { balance: 10_000 }),
    signInWith(other, { balance: 2000 }),
  ]);
  const moves = ['Pay', 'provider ApplyOrder'];
  await sandbox.control('trade', { offer: await makeOffer(provider), person: demander.id, moves });
  await openOrder(page);
  await press(page, '取消订单');
  // 是 would cancel at the price of the deposit, as another test does; 否 leads to a refund request
  // with a reason instead.
  await press(page, '否');
  await page.getByPlaceholder('请输入相应证明').fill('订错了');
  await pickPicture(page, '添加图片');
  await expect(button(page, '删除图片')).toBeVisible();
  await press(page, '提交');
  await see(page, '已申请退款');

  await openOrder(other);
  await press(other, '查看原因');
  await see(other, '对方');
  await see(other, '订错了');
  await expect(button(other, '查看图片')).toBeVisible();
  await back(other);
  await press(other, '不同意买家退款请求(未支付违约金)');
  await press(other, '提交');
  await see(other, '卖家拒绝退款');

  await back(page);
  await rowWith(page, '退款中').tap();
  await press(page, '申请客服协助');
  await see(page, '已成功邀请客服介入，请耐心等待');
  // Without approve set to false the review grants the refund. The demander has the full 10,000
  // again, and the provider's deposit is released without a loss.
  await sandbox.control('review', { of: demander.id });
  await expectMoney(demander, { balance: 10_000 });
  await expectMoney(provider, { balance: 2000, frozen: 0 });
});

test('a provider refuses one order, and pays the penalty for another once', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const demander = await sandbox.control('person', { balance: 20_000 });
  const me = await signInWith(page, { balance: 2000 });
  const order = { offer: await makeOffer(me), person: demander.id };
  // Makes a new trade, brings it to the wanted state and opens it on the provider's side.
  const open = async (...moves: string[]) =>
    openScreen(page, 'gotoOrderProvideDetail', {
      orderId: await sandbox.control('trade', { ...order, moves }),
    });
  // The order is paid but not accepted, so refusing it costs the provider nothing.
  await open('Pay');
  await press(page, '拒绝订单');
  await page.getByPlaceholder('请输入原因').fill('今天不在店里');
  await press(page, '确定');
  await see(page, '订单已取消');
  await back(page);

  await open('Pay', 'provider ApplyOrder');
  // The penalty is booked though its answer is lost, and must not be booked again.
  await loseLine(page, 'Cancel');
  await press(page, '取消接订单');
  await press(page, '是');
  await typePayPassword(page);
  await see(page, '取消成功');
  await see(page, '订单已取消');
  // The penalty is 20 percent of 85.00, taken once: 2000 - 1700 = 300. The demander gets both
  // payments back and the penalty on top: 20,000 + 1700 = 21,700.
  await expectMoney(me, { balance: 300, frozen: 0 });
  await expectMoney(demander, { balance: 21_700 });
});

test('an own offer is stopped, edited and published again, and keeps its time', async ({
  page,
}) => {
  const me = await signInWith(page);
  // 330 days ahead lies in the next calendar year except during the first weeks of a year, so an
  // edit that filled in the current year would be noticed. The first ten characters are the date.
  const lastDay = getFormatDateStr(Date.now() + 330 * 24 * 3600_000).slice(0, 10);
  await makeOffer(me, { limit_end_time: `${lastDay} 12:00:00` });
  await openFromMine(page, '代付拼单');
  await swipeAway(page, '代付');
  // A published offer cannot be removed from the list, it has to be stopped first.
  await see(page, '该订单处于发布中，暂时不能关闭');
  await rowWith(page, '已发布').tap();
  await press(page, '停止发布');
  await see(page, '取消成功');
  await press(page, '编辑');
  await page.getByLabel('选择优惠类型').selectOption('优惠折扣和优惠金额');
  // Another kind of discount empties the field, so an old number cannot pass for a new one.
  await expect(field(page, '折扣')).toHaveValue('');
  await field(page, '折扣').fill('0.9');
  await press(page, '提交');
  await see(page, '请输入正确的折扣');
  await field(page, '折扣').fill('9');
  await field(page, '优惠金额').fill('5');
  await field(page, '备注').fill('周末也可以');
  // Other hours leave the day in its year.
  await field(page, '结束时间').fill('20:00');
  await doubleTap(button(page, '提交'));
  await see(page, '更新成功');
  for (const text of ['周末也可以', '9.00折再减5.00元', `${lastDay} 20:00:00`])
    await see(page, text);
  await press(page, '发布');
  await see(page, '发布成功');
  await back(page);
  await expect(rowWith(page, '已发布')).toBeVisible();
});

test('a demand from the one-page form is stopped, edited and paid anew', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const name = ownName('一箱脐橙');
  const me = await signInWith(page, { balance: 30_000 });
  await openRoute(page, 'AddMarketPayment');
  await page.getByRole('radio', { name: '需求方' }).tap();
  await field(page, '店铺').fill('晨露鲜果');
  await page.getByRole('button', { name: '晨露鲜果' }).first().tap();
  await press(page, /添加更多分店/);
  // Typed but not picked from the results, so the second shop is refused.
  await field(page, '分店').fill('晨露');
  await field(page, '标题').fill(name);
  await field(page, '订单总额').fill('100');
  await field(page, '期望优惠').fill('9');
  await press(page, /提\s交/);
  await see(page, '您的第2条未选择正确的店铺');
  await page.getByRole('button', { name: '晨露鲜果' }).nth(1).tap();
  // The first submission is stored with a total of 100, although the page hears nothing of it.
  await loseLine(page, 'AddPayForOtherOrShareBill');
  await press(page, /提\s交/);
  await see(page, noNetwork);
  // What is corrected is paid as corrected.
  await field(page, '订单总额').fill('200');
  await press(page, /提\s交/);
  await see(page, mayHaveWorked);
  await press(page, '查看发布');
  // This is the first submission, unpaid and still at 100; the correction to 200 must not have
  // changed it.
  await expect(rowWith(page, '未发布')).toContainText('100');
  await back(page);
  await press(page, /提\s交/);
  await press(page, '仍要提交');
  // The corrected total counts: 200 at 9 makes 180, and 30,000 - 18,000 leaves 12,000.
  await see(page, '¥180');
  await payFromBalance(page);
  await expect(field(page, '标题')).toHaveValue('');
  await expectMoney(me, { balance: 12_000 });

  const other = await openWindow();
  const provider = await signInWith(other, { balance: 3000 });
  await openShop(other, '晨露鲜果');
  await rowWith(other, name).tap();
  await press(other, '提供代付');
  // No margin was entered, so what remains is a hundredth of the price of 180.
  await see(other, '￥1.8');

  await back(page);
  await openFromMine(page, '代付拼单');
  await rowWith(page, '已发布').tap();
  await press(page, '停止发布');
  await press(page, '是');
  await press(page, '编辑');
  await field(page, '保证金').fill('20');
  await field(page, '期望优惠').fill('0.9');
  await press(page, '提交');
  await see(page, '请输入正确的折扣');
  // Now the number means an amount taken off, and the field is emptied by the change of kind.
  await page.getByRole('radio', { name: '可优惠金额' }).tap();
  await expect(field(page, '期望优惠')).toHaveValue('');
  await field(page, '期望优惠').fill('30');
  await press(page, '提交');
  await see(page, '30.00￥');

  // The cashier does not follow whoever has left before the order is there.
  const calls = { user: me.id, method: 'CreateOrder' };
  // The order is held up for a second, long enough to leave the page before it arrives.
  await sandbox.control('serviceFaults', { ...calls, delay: 1000 });
  const answered = page.waitForResponse(/CreateOrder/);
  await press(page, '发布');
  await page.goBack();
  // Waits until the late answer has come in completely; only then does the list below prove that
  // no cashier opened over it.
  await (await answered).finished();
  await sandbox.control('serviceFaults', calls);
  await rowWith(page, '30.00￥').tap();
  await press(page, '发布');
  await payFromBalance(page);
  await press(page, '停止发布');
  await press(page, '是');
  await press(page, '发布');
  await payFromBalance(page);
  await see(page, '停止发布');
  // Each stop gives the money back, so one payment is outstanding: 200 - 30 = 170, and 30,000 -
  // 17,000 = 13,000.
  await expectMoney(me, { balance: 13_000 });

  // Its provider still sees what it cost before.
  await press(other, /提\s交/);
  // The provider's page still holds the price of 180. The change has to be noticed before any
  // money is frozen, hence the untouched 3000.
  await see(other, '该需求的金额已变更，请重新确认');
  await expectMoney(provider, { balance: 3000 });
  const reading = { user: provider.id, method: 'GetDemandDetailByPaymentId' };
  await press(other, '提供代付');
  // The 20 of the margin plus a hundredth of 170.
  await see(other, '￥21.7');
  await sandbox.control('serviceFaults', { ...reading, fail: true });
  await press(other, /提\s交/);
  // Nothing has been sent yet.
  await see(other, noNetwork);
  await expect(button(other, /提\s交/)).toBeHidden();
  await expect(other.getByText(mayBeAccepted)).toBeHidden();
  await sandbox.control('serviceFaults', reading);
  // The call that accepts fails this time, not the reading before it. The outcome is then unknown
  // to the page, so it has to warn.
  const acceptance = { user: provider.id, method: 'AcceptMarketPayment' };
  await sandbox.control('serviceFaults', { ...acceptance, fail: true });
  await press(other, '提供代付');
  await press(other, /提\s交/);
  await see(other, mayBeAccepted);
  await press(other, '取消');
  await press(other, '提供代付');
  await press(other, /提\s交/);
  await press(other, '查看订单');
  // The list is empty: the failed acceptance has left no order behind.
  await see(other, '暂时没有相关数据');
  await expect(button(other, /提\s交/)).toBeHidden();
  await back(other);
  // Whoever does not wait for the answer finds the demand taken.
  await sandbox.control('serviceFaults', { ...acceptance, delay: 1000 });
  await press(other, '提供代付');
  await press(other, /提\s交/);
  await press(other, '仍要提交');
  await other.goBack();
  await expect(button(other, '提供代付')).toBeDisabled();
  // One acceptance at the new terms has gone through: 3000 - 2170 = 830.
  await expectMoney(provider, { balance: 830, frozen: 2170 });
});

test('an offer is collected, its provider contacted, and the entry removed', async ({ page }) => {
  const [provider] = await makePeople('书瑶');
  const name = ownName('金卡会员价');
  await makeOffer(provider, { concessional_name: name });
  await signInWith(page);
  await openShop(page, '灯下书店');
  await rowWith(page, name).tap();
  await press(page, '收藏');
  await see(page, '收藏成功');
  await press(page, '联系卖家');
  await expect(messages(page)).toBeVisible();
  await see(page, '书瑶');
  // Three screens lie above the search; the words name them and are not used otherwise.
  for (const _ of ['chat', 'offer', 'shop']) await back(page);
  await press(page, '取消');

  await openFromMine(page, '收藏');
  await press(page, '市场');
  await page.getByRole('menuitem', { name: '代付/拼单' }).tap();
  await rowWith(page, name).tap();
  await see(page, '代付订单详情');
  await back(page);
  await swipeAway(page, name);
  await press(page, '确定');
  await see(page, '删除成功');
  await see(page, '暂时没有相关数据');
});

test('a tester’s collection has a menu of states, too', async ({ page }) => {
  await switchDevelopmentOn(page, await signInWith(page));
  await expect(homeTab(page)).toBeVisible();
  await openFromMine(page, '收藏', '降价中');
  await page.getByRole('menuitem', { name: '失效' }).tap();
  await press(page, '失效');
  // A tap that comes with its opening closes nothing.
  await expect(async () => {
    const cover = page.getByLabel('关闭菜单');
    if (await cover.isVisible()) await cover.tap({ position: { x: 200, y: 700 } });
    // The short limit makes a failed attempt end quickly, so that the block can be tried again.
    await expect(page.getByRole('menu')).toBeHidden({ timeout: 500 });
  }).toPass();
  await expect(button(page, '失效')).toBeVisible();
});

test('the purchases show an order to pay for another, and say where it is handled', async ({
  page,
}) => {
  const [provider] = await makePeople('安琪');
  const me = await signInWith(page, { balance: 10_000 });
  const offer = await makeOffer(provider, { margin: 0 });
  // The order is brought as far as sent, the state in which a receipt would be due. The purchases
  // must still not offer it here.
  const moves = ['Pay', 'provider ApplyOrder', 'provider Send'];
  await sandbox.control('trade', { offer, person: me.id, title: '两本小说', moves });
  const wish = {
    user_market_payment_type: 3,
    amount_total: 1000,
    min_concessional: 900,
    margin: 0,
  };
  await sandbox.control('trade', { offer: await makeOffer(me, { ...wish, shop: '晨露鲜果' }) });
  await openScreen(page, 'gotoMyOrder');
  // Nobody has accepted the demand, so it has no seller to stand under.
  await expect(button(page, '晨露鲜果')).toBeVisible();
  await shown(page, /两本小说/).tap();
  await see(page, '￥85');
  await see(page, /请到“代付拼单”中处理此订单/);
  await expect(button(page, '确认收货')).toBeHidden();
});

test('the older wish list shows prices, and forgets a row', async ({ page }) => {
  const me = await signInWith(page);
  // The price counts in hundredths, 5980 shows as ￥59.80.
  const code = await newGoods('挂耳咖啡', { price: 5980 });
  const { id } = await sandbox.control('stock', { shelf: 'goods', code });
  await sandbox.control('collect', { person: me.id, source: 4, id });
  await openScreen(page, 'gotoMyFavorite');
  await see(page, '￥59.80');
  await swipeAway(page, '挂耳咖啡');
  await see(page, '暂时没有相关数据');
});

test('a request that nobody has grabbed is matched for longer', async ({ page }) => {
  const me = await signInWith(page);
  const wish = { original_amount: 10_000, reduce_amount: 1500, remark: '', wait: 0 };
  const orderID = await sandbox.control<string>('matching', { buyer: me.id, ...wish });
  await openRoute(page, 'WaitSellerPay', { orderID });
  await press(page, '继续匹配');
  await see(page, '已增加15分钟');
  // The minute reads 14 because the fifteen minutes have already begun to run when the timer is
  // looked at.
  await expect(page.getByRole('timer')).toHaveText(/^0:14:\d\d$/);
});
