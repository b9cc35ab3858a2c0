/*
 * Takes money through the recharge, cashier, pay password and withdrawal screens, and compares
 * what the page says with what the sandbox has booked. Amounts given to `control` and
 * `expectMoney` are in hundredths of those on the screen: 10_250 is 102.50. Many tests break a
 * call at a chosen moment, to show that the app finds out what became of the money or warns before
 * sending again. Waiters, holds and faults are therefore set up before the tap that they concern.
 */
import type { Page, Route } from '@playwright/test';
import { AccountType, CardBagType } from '@/core/enumerations';
import { lineIsBack, loseLine, mayHaveWorked, noNetwork } from './steps/line';
import { backToTabs, openFromMine, switchDevelopmentOn } from './steps/mine';
import { see } from './steps/offer';
import {
  atChannel,
  expectMoney,
  openCashier,
  payPassword,
  signInWith,
  typePayPassword,
} from './steps/wallet';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  homeTab,
  openScreen,
  row,
  sandbox,
  test,
} from './support';

const { control } = sandbox;
/**
 * `exact` applies to a string only. Where the label goes on after the name, callers pass a pattern
 * such as /^微信支付/.
 */
const pick = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name, exact: true }).tap();
/**
 * The amount is part of the button's name, so only its beginning is matched.
 */
const confirm = (page: Page) => button(page, /^确认支付/);

/**
 * For tests in which the server answers but says no. `brokenLine` also covers requests that get no
 * proper answer.
 */
const refusals = /服务器应答false/;
const brokenLine = /服务器应答false|Failed to load resource|Failed to fetch|Entity check|50[23]/;

async function openRecharge(page: Page) {
  await openFromMine(page, '账户');
  await button(page, '充值').tap();
  await see(page, '账户充值');
}

/**
 * Expects the recharge screen with an amount chosen, and ends where the payment channel takes
 * over.
 */
async function orderRecharge(page: Page) {
  await button(page, '立即充值').tap();
  await button(page, '立即支付').tap();
}

test('a recharge by Alipay reaches the balance and the bills, a cancelled one does not', async ({
  page,
}) => {
  const me = await signInWith(page, { balance: 250 });
  await openRecharge(page);
  await button(page, '立即充值').tap();
  await see(page, '最低充值10元');

  const custom = page.getByPlaceholder('输入自定义金额，最低10元');
  // Typed key by key, so that the field has to clean its content as it grows: the minus, the x and
  // the third decimal are dropped, which leaves 30.50.
  await custom.pressSequentially('-3x0.505');
  await expect(custom).toHaveValue('30.50');
  // A fixed amount and a custom one exclude each other, so choosing 100 empties the field.
  await pick(page, '100');
  await expect(custom).toHaveValue('');
  await orderRecharge(page);
  await atChannel(page, '取消').tap();
  await see(page, '取消支付');
  await expectMoney(me, { balance: 250 });

  // Alipay does not open over the page to which somebody has gone back meanwhile.
  const letGo = await holdBack(page, /CreateRechargeOrder/);
  const sent = page.waitForRequest(/CreateRechargeOrder/);
  await orderRecharge(page);
  // Going back before the request is out would test nothing: the order has to be under way when
  // its screen is left.
  await sent;
  await page.goBack();
  const ordered = page.waitForResponse(/CreateRechargeOrder/);
  letGo();
  // Only after the late answer has arrived is the next recharge begun, which must then work as
  // usual.
  await ordered;
  await button(page, '充值').tap();
  await pick(page, '100');
  await orderRecharge(page);
  await atChannel(page, '立即支付').tap();
  await see(page, '充值成功');
  await see(page, '102.50');
  await button(page, '账单').tap();
  await row(page, '+100.00').tap();
  await see(page, '账单详情');
  await see(page, '支付宝支付');
  // 250 + 10_000. The cancelled payment and the order that was left behind have added nothing.
  await expectMoney(me, { balance: 10_250 });
});

test('a ticket lowers what WeChat Pay takes, or pays all; lost answers are found out', async ({
  page,
  allowErrors,
}) => {
  allowErrors(brokenLine);
  const me = await signInWith(page);
  // Two tickets of 800 each: the first is used to lower a price, the second to pay in full.
  for (const card_name of ['周年充值券', '新人充值券']) {
    await control('card', {
      owner: me.id,
      shop: 'Lumo',
      card_name,
      card_type: CardBagType.CardBagType_Ticket,
      seller_type: AccountType.AccountType_Recharge,
      discount: 800,
    });
  }
  await openRecharge(page);
  await pick(page, '100');
  await page.getByRole('checkbox', { name: '周年充值券' }).tap();
  await button(page, '立即充值').tap();
  await see(page, '¥92');
  await pick(page, '微信支付');
  // WeChat takes the money, and what it tells the app breaks on the way.
  const breakOff = (route: Route) => route.fetch().then(() => route.abort());
  // `breakOff` lets the request through and then drops the answer. With `times: 1` only the first
  // such call is hit, so the app can learn the result by asking again.
  await page.route(/\/decision/, breakOff, { times: 1 });
  await button(page, '立即支付').tap();
  await atChannel(page, '立即支付').tap();
  await see(page, '100.00');
  // The ticket takes 800 off what is paid, not off what is credited: 10_000 arrives for 9200.
  await expectMoney(me, { balance: 10_000, paidByWeChat: 9200 });

  await button(page, '充值').tap();
  const ticket = page.getByRole('checkbox', { name: '新人充值券' });
  await ticket.tap();
  await expect(page.getByText('周年充值券')).toBeHidden();
  // The wait begins before the cut that causes the reading. The tick must survive the new list of
  // tickets.
  const read = page.waitForResponse(/GetBalanceAccountAndTicket/);
  await control('chatCut', { user: me.id });
  await read;
  await expect(ticket).toBeChecked();
  // Nothing was sent: there is nothing to find out.
  await page.context().setOffline(true);
  await button(page, '立即充值').tap();
  await see(page, noNetwork);
  // Still offline. The tap has to get through within five seconds, so the button must be usable
  // again, with no question lying over it.
  await button(page, '立即充值').tap({ timeout: 5000 });
  await page.context().setOffline(false);
  await loseLine(page, 'CreateRechargeOrder');
  await button(page, '立即充值').tap();
  // No amount is picked this time: the ticket alone brings its 8.00 on top of 100.00, and the sum
  // paid by WeChat stays at 9200.
  await see(page, '108.00');
  await expectMoney(me, { balance: 10_800, paidByWeChat: 9200 });
});

test('the cashier asks for the pay password, refuses a wrong one and takes the money once', async ({
  page,
  allowErrors,
}) => {
  allowErrors(refusals);
  const me = await signInWith(page, { balance: 2000 });
  await openCashier(page, me, 1250);
  // Two taps must open one dialog. The check below names a single element and would fail on two.
  await doubleTap(confirm(page));
  await expect(page.getByRole('dialog')).toContainText('请输入支付密码¥12.5');
  await button(page, '关闭').tap();
  await expect(page.getByText('请输入支付密码')).toBeHidden();
  await confirm(page).tap();
  await typePayPassword(page, '000000');
  await see(page, '支付密码错误');
  await confirm(page).tap();
  await typePayPassword(page);
  await see(page, '支付成功');
  await expect(homeTab(page)).toBeVisible();
  // 2000 - 1250. Neither the closed dialog nor the wrong password has cost anything.
  await expectMoney(me, { balance: 750 });

  // The remaining 750 do not cover another 1250, so the balance is refused and the order goes on
  // with WeChat. It must remain payable after the failed attempt there.
  await openCashier(page, me, 1250);
  await confirm(page).tap();
  await see(page, '余额不足请跟换支付方式');
  await pick(page, /^微信支付/);
  await confirm(page).tap();
  await atChannel(page, '模拟支付失败').tap();
  await see(page, '支付失败');
  await confirm(page).tap();
  await atChannel(page, '立即支付').tap();
  await expect(homeTab(page)).toBeVisible();
  await expectMoney(me, { balance: 750, paidByWeChat: 1250 });
});

test('an order is not paid again, neither after another window nor after a lost answer', async ({
  page,
  allowErrors,
}) => {
  allowErrors(brokenLine);
  const me = await signInWith(page, { balance: 5000 });
  const { order_id } = await openCashier(page, me, 1000);
  await pick(page, /^支付宝支付/);
  await confirm(page).tap();
  await expect(atChannel(page, '立即支付')).toBeVisible();
  // Stands for the other window: the order is paid while Alipay is already open for it.
  await control('pay', { order: order_id });
  await atChannel(page, '立即支付').tap();
  await see(page, '支付失败');
  await confirm(page).tap();
  await see(page, '订单已支付');
  // The 1000 came from the balance. The 5000 by Alipay were there before this order, as the next
  // one raises them by exactly its own 700.
  await expectMoney(me, { balance: 4000, paidByAlipay: 5000 });
  await back(page);

  // Paid there, and back before Alipay has told.
  await openCashier(page, me, 700);
  await pick(page, /^支付宝支付/);
  // The function that would let the answer go is not kept, so it stays held. The app has to find
  // out about the payment in another way.
  await holdBack(page, /\/decision/);
  await confirm(page).tap();
  // Narrowed to the posted payment itself, since other answers may come from the same address.
  // Going back sooner could leave the order unpaid.
  const paid = page.waitForResponse(
    (answer) => answer.request().method() === 'POST' && /alipay/.test(answer.url()),
  );
  await atChannel(page, '立即支付').tap();
  await paid;
  await page.goBack();
  await see(page, '支付成功');
  await expectMoney(me, { balance: 4000, paidByAlipay: 5700 });

  await openCashier(page, me, 1500);
  await confirm(page).tap();
  await see(page, '请输入支付密码');
  await control('loseAnswer', { user: me.id, method: 'Pay' });
  // With the answer to `Pay` lost and the bills out of reach, the app cannot know the result. It
  // must then offer only to ask again, not to pay again.
  await control('serviceFaults', { user: me.id, service: 'serviceBill', fail: true });
  await typePayPassword(page);
  await expect(button(page, '查询结果')).toBeVisible();
  await expect(confirm(page)).toBeHidden();
  await control('serviceFaults', { user: me.id, service: 'serviceBill' });
  await button(page, '查询结果').tap();
  await see(page, '支付成功');
  // 4000 - 1500, taken once.
  await expectMoney(me, { balance: 2500 });
});

test('a first pay password and a password-free limit, within which the cashier does not ask', async ({
  page,
  allowErrors,
}) => {
  allowErrors(brokenLine);
  const me = await signInWith(page, { balance: 20_000, payPassword: '' });
  await openFromMine(page, '设置', '账户安全', '设置免密额度');
  await see(page, '您还未设置支付密码，是否立即设置?');
  // Read again, the settings ask nothing anew.
  const again = page.waitForResponse(/GetSecretPayment/);
  await control('chatCut', { user: me.id });
  await again;
  await button(page, '是').tap();
  await page.getByPlaceholder('填写新密码').fill(payPassword);
  await page.getByPlaceholder('重复新密码').fill('111111');
  await button(page, '完成').tap();
  await see(page, '两次输入密码不一致');
  await page.getByPlaceholder('重复新密码').fill(payPassword);
  // The phone must end up with the time that the server has, or no password would ever fit.
  await loseLine(page, 'UpdatePayPassword');
  await button(page, '完成').tap();
  await see(page, '支付密码可能已修改，支付时请先试新密码，再试原密码');
  await button(page, '确定').tap();
  // The settings are read on the way back, which needs the connection. The wait for that reading
  // starts before leaving, or it could be missed.
  await lineIsBack(page);
  const read = page.waitForResponse(/GetSecretPayment/);
  await back(page);
  await read;

  // Found by its name for the closed state. The second tap thus also proves that the wrong
  // password has not turned the switch on.
  const freeSwitch = page.getByRole('switch', { name: '已关闭免密' });
  await freeSwitch.tap();
  await typePayPassword(page, '000000');
  await see(page, '支付密码错误');
  await freeSwitch.tap();
  await typePayPassword(page);
  // Opening it grants nothing yet: the limit is 0.00 until an amount is chosen and confirmed with
  // the password.
  await see(page, '已开启免密(免密额度为0.00元)');
  await pick(page, '100');
  await button(page, '确定').tap();
  await typePayPassword(page);
  await button(page, '设置免密额度').tap();
  await see(page, '已开启免密(免密额度为100.00元)');
  await backToTabs(page);

  // The limit of 100.00 counts over payments, not for each alone. The first 6000 fit into 10_000,
  // while the second would make 12_000 and is asked for the password. Both are paid: 20_000 -
  // 12_000 = 8000.
  await openCashier(page, me, 6000);
  await confirm(page).tap();
  await see(page, '支付成功');
  await openCashier(page, me, 6000);
  await confirm(page).tap();
  await typePayPassword(page);
  await expect(homeTab(page)).toBeVisible();
  await expectMoney(me, { balance: 8000 });

  // What could not be closed does not look closed.
  await openFromMine(page, '设置', '账户安全', '修改支付密码');
  const refusal = { user: me.id, method: 'ExemptionState', refuse: '系统繁忙' };
  await control('serviceFaults', refusal);
  await page.getByRole('switch').tap();
  await see(page, '系统繁忙');
  await see(page, '开启免密(免密额度为100.00元)');
});

test('a withdrawal is frozen until it is paid out', async ({ page }) => {
  const me = await signInWith(page, { balance: 150_000, certified: true });
  await switchDevelopmentOn(page, me);
  await openFromMine(page, '账户');
  await button(page, '提现').tap();
  const apply = button(page, '48小时内到账，确认提现');
  // Agreeing to the terms enables the button, whatever the amount. The amount is checked when it
  // is tapped.
  await expect(apply).toBeDisabled();
  await page.getByRole('checkbox', { name: '同意<支付服务协议>' }).tap();
  await page.getByLabel('提现余额').fill('50');
  // Emptied after typing, the field must count as no valid amount and give the message about the
  // range.
  await page.getByLabel('提现余额').fill('');
  await apply.tap();
  await see(page, '提现金额在10-1000之间');
  await button(page, '全部提现').tap();
  // The balance is 1500.00, but a single withdrawal takes at most 1000.
  await expect(page.getByLabel('提现余额')).toHaveValue('1000');
  await page.getByLabel('提现账号').fill('xiaoyu');
  await button(page, '提现至 支付宝').tap();
  await pick(page, '微信');
  await apply.tap();
  await typePayPassword(page);
  await see(page, '申请成功');
  await see(page, '500.00');
  // The money leaves the balance at once and is shown as frozen: 1500.00 becomes 500.00 and
  // 1000.00.
  await see(page, '冻结余额: 1000.00元');

  // Passing the request pays it out: the frozen part goes to 0 and the balance stays as it was.
  await control('review', { of: me.id });
  await button(page, '账单').tap();
  await row(page, '-1000.00').tap();
  await see(page, '提现至微信 xiaoyu');
  await expectMoney(me, { balance: 50_000, frozen: 0 });
});

test('a withdrawal that was left in doubt is not made again unasked', async ({
  page,
  allowErrors,
}) => {
  allowErrors(brokenLine);
  const me = await signInWith(page, { balance: 10_000, certified: true });
  await switchDevelopmentOn(page, me);
  await openFromMine(page, '账户');
  // Fills in the same amount and account at each call, so that the app has a repetition to
  // recognise.
  const withdraw = async () => {
    await button(page, '提现').tap();
    await page.getByRole('checkbox', { name: '同意<支付服务协议>' }).tap();
    await page.getByLabel('提现余额').fill('20');
    await page.getByLabel('提现账号').fill('xiaoyu');
    await button(page, '48小时内到账，确认提现').tap();
  };
  await loseLine(page, 'CreateDrawDepositsOrder');
  await withdraw();
  await typePayPassword(page);
  await see(page, noNetwork);
  await lineIsBack(page);
  await button(page, '48小时内到账，确认提现').tap();
  await see(page, mayHaveWorked);
  // The bill shows that the first withdrawal did arrive, although its answer was lost.
  await button(page, '查看账单').tap();
  await see(page, '-20.00');
  await backToTabs(page);

  // Back in the middle of a slow one, and the same again.
  await openFromMine(page, '账户');
  // The delay keeps the answer away long enough to go back while the request is still open.
  await control('serviceFaults', { user: me.id, method: 'CreateDrawDepositsOrder', delay: 3000 });
  await withdraw();
  await see(page, mayHaveWorked);
  // Sent again on purpose, after the warning. This makes the second withdrawal.
  await button(page, '仍要提交').tap();
  const sent = page.waitForRequest(/CreateDrawDepositsOrder/);
  await typePayPassword(page);
  await sent;
  await page.goBack();
  await withdraw();
  await see(page, mayHaveWorked);
  await button(page, '取消').tap();
  await expect(page.getByLabel('提现账号')).toHaveValue('xiaoyu');
  // Two withdrawals of 20.00 are frozen, 4000 in all. The third was cancelled at the warning and
  // has taken nothing.
  await expectMoney(me, { balance: 6000, frozen: 4000 });
});

test('a balance that has not loaded is not 0, and who is not certified cannot withdraw', async ({
  page,
  allowErrors,
}) => {
  allowErrors(brokenLine);
  const me = await signInWith(page, { balance: 5000 });
  await switchDevelopmentOn(page, me);
  // Set for a whole service instead of one method, so the account screen cannot load its balance.
  await control('serviceFaults', { user: me.id, service: 'serviceMyAccount', fail: true });
  await openFromMine(page, '账户');
  await expect(button(page, '点击重新加载')).toBeVisible();
  // An unknown balance must not look like an empty account.
  await expect(page.getByText('0.00')).toBeHidden();
  await control('serviceFaults', { user: me.id, service: 'serviceMyAccount' });
  await button(page, '点击重新加载').tap();
  await button(page, '提现').tap();
  await see(page, '你还未进行实名认证');
  await button(page, '以后再说').tap();

  // Opens the cashier directly with an amount of 0, which it must refuse when the payment is
  // confirmed.
  await openScreen(page, 'gotoPayOrder', { order_id: '', order_amount: 0, order_number: '' });
  await confirm(page).tap();
  await see(page, '价格错误');
});
