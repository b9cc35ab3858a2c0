/*
 * Journeys through the draw games: the random purchase, the wish space and the prize wheels. The
 * outcome is fixed in the sandbox beforehand, so a journey knows what must be won, and it is
 * checked both on the screen and in the balance, the orders or the cards that the sandbox reports.
 * Much of it is about paying once, whether a finger taps twice, a tab is hidden or an answer is
 * lost. Accounts start with just the money, password-free limit or chances that make the next
 * press succeed or be refused.
 */
import type { Page } from '@playwright/test';
import { AccountType } from '@/core/enumerations';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { openCardBag } from './steps/cardbag';
import { collectGoods, expectWin, litCell, pressStart, rig, won } from './steps/game';
import { lineIsBack, loseLine, lostAnswer, noNetwork } from './steps/line';
import { openFromMine } from './steps/mine';
import { atChannel, expectMoney, signInWith, typePayPassword } from './steps/wallet';
import {
  back,
  button,
  doubleTap,
  expect,
  homeTab,
  openScreen,
  row,
  sandbox,
  swipe,
  test,
} from './support';

/**
 * In hundredths of a yuan, like the balances: the screen shows it as ¥9.9.
 */
const price = 990;

/**
 * The tab has another name on an iPhone, so that journey passes its own.
 */
const openGames = (page: Page, name = '超值购') => page.getByRole('tab', { name }).tap();
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).last();

/**
 * Expects an account without a password-free limit, since the dialog about it is what leads to the
 * password. Without digits, typePayPassword falls back on its own default.
 */
async function payByPassword(page: Page, digits?: string) {
  await pressStart(page);
  await expect(text(page, '您还未设置免密额度')).toBeVisible();
  await button(page, '密码支付').tap();
  await expect(text(page, '请输入支付密码')).toBeVisible();
  await typePayPassword(page, digits);
}

test('a draw is paid with the password, waits while its tab is hidden, and becomes an order', async ({
  page,
}) => {
  const me = await signInWith(page, { balance: 2000 });
  const prize = await rig(me, 'random');
  await openGames(page);
  await payByPassword(page, '000000');
  await expect(text(page, '支付密码错误')).toBeVisible();
  await expectMoney(me, { balance: 2000 });

  await payByPassword(page);
  await expect(litCell(page)).not.toHaveText('蓝牙耳机');
  // A press during a running draw gets a message and starts no second one; the balance of 2000 -
  // 990 = 1010 at the end confirms it.
  await pressStart(page);
  await expect(text(page, '抽奖中，请稍后。。。')).toBeVisible();
  await homeTab(page).tap();
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');
  const restsOn = await litCell(page).textContent();
  await expect(text(page, '抽奖中，请稍后。。。')).toBeHidden();
  // The message needed time to vanish. That the lit cell is still the same after it shows that the
  // draw stood still behind the hidden tab.
  expect(await litCell(page).textContent()).toBe(restsOn);

  await openGames(page);
  await expectWin(page, prize);
  await button(page, '立即前往').tap();
  await expect(button(page, '填写收货地址')).toBeVisible();
  await expectMoney(me, { balance: 2000 - price });
  expect(await won(me, 'random')).toEqual([prize]);
});

test('a draw whose answer is lost is shown at the next press, though the balance is spent', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  // The balance covers exactly one draw. After the lost answer it is 0, so the next press must
  // look for the paid draw before it complains about money.
  const me = await signInWith(page, { balance: price });
  const prize = await rig(me, 'random');
  await openGames(page);
  await loseLine(page, 'PayAndGetGoodQueue');
  await payByPassword(page);
  await expect(page.getByText('未能获取抽奖结果')).toBeVisible();
  await homeTab(page).tap();
  await openGames(page);
  await lineIsBack(page);

  await pressStart(page);
  await expectWin(page, prize);
  await expectMoney(me, { balance: 0 });
  expect(await won(me, 'random')).toEqual([prize]);

  await button(page, '再来一次').tap();
  // The earlier draw has now been shown, so this press asks for a new one, and there is nothing
  // left to pay it with.
  await pressStart(page);
  await expect(text(page, '余额不足，是否立即充值？')).toBeVisible();
  await expect(button(page, '去充值')).toBeVisible();
});

test('within the password-free limit a double tap pays once; beyond it the person is asked', async ({
  page,
}) => {
  // A limit of 1000 allows one draw at 990 and leaves 10. The balance would pay for five, so it is
  // the limit that stops the second.
  const me = await signInWith(page, { balance: 5000, passwordFree: 1000 });
  const prize = await rig(me, 'random');
  await openGames(page);
  await doubleTap(button(page, '开始抽奖'));
  await expectWin(page, prize);
  // The back key ends the draw as its buttons do.
  await page.keyboard.press('Escape');

  const reread = page.waitForResponse(/GetRuleNew/);
  await pressStart(page);
  await expect(text(page, '免密额度不足')).toBeVisible();
  // The second press must find the rules that were read again, as the message it expects differs
  // from the one before.
  await (await reread).finished();
  await pressStart(page);
  await expect(text(page, '您的免密额度不足，是否重新设置？')).toBeVisible();
  await expectMoney(me, { balance: 5000 - price });
});

test('a coupon pays one draw, and does not come back after a change of games', async ({ page }) => {
  const me = await signInWith(page);
  const prize = await rig(me, 'random');
  const seller_type = AccountType.AccountType_RandomSheller;
  await sandbox.control('ticket', { owner: me.id, shop: 'Lumo', seller_type });
  await openCardBag(page);
  await page.getByRole('tab', { name: '劵包' }).tap();
  await button(page, '去使用').tap();
  await pressStart(page);
  await expectWin(page, prize);
  await button(page, '再来一次').tap();
  // An empty card bag shows that the coupon was used up on the server, not merely hidden on the
  // screen.
  expect(await sandbox.control('cards', { of: me.id })).toEqual([]);

  // Going to the other game and back must not revive the spent coupon: the press has to ask for
  // money, of which this account has none.
  await button(page, '心愿空间>').tap();
  await button(page, '随机购>').tap();
  await pressStart(page);
  await expect(text(page, '余额不足，是否立即充值？')).toBeVisible();
});

test('rules that fail can be asked for again, and a closed activity is asked for seldom', async ({
  page,
}) => {
  // The clock is replaced before the app loads, so that its timers obey fastForward.
  await page.clock.install();
  const me = await signInWith(page);
  const faults = { user: me.id, service: 'serviceMarketRandom' };
  await rig(me, 'random', { closed: true, end_time: '2099-01-01 00:00:00' });
  await sandbox.control('serviceFaults', { ...faults, refuse: '系统繁忙' });
  await openGames(page);
  await expect(text(page, '系统繁忙')).toBeVisible();
  await expect(button(page, '开始抽奖')).toBeHidden();

  // The same target without a refusal clears the fault.
  await sandbox.control('serviceFaults', faults);
  await button(page, /重新加载|重试/).tap();
  await expect(text(page, '活动已结束')).toBeVisible();
  // The activity is open on the server from here on, but the page still holds the old rules. After
  // 5 seconds a press is answered from those; 30 seconds later the rules are read again.
  await rig(me, 'random');
  await page.clock.fastForward(5000);
  await pressStart(page);
  await expect(text(page, '活动已结束,请等待活动开始')).toBeVisible();

  const reread = page.waitForResponse(/GetRuleNew/);
  await page.clock.fastForward(30_000);
  await (await reread).finished();
  await pressStart(page);
  // Being asked for money means that the press got past the check for a closed activity.
  await expect(text(page, '余额不足，是否立即充值？')).toBeVisible();
});

test('the wish space gives a coupon, tells of it after a lost answer, and has no draw left', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const me = await signInWith(page);
  await rig(me, 'wish', { cell: 3 });
  await openGames(page);
  await button(page, '心愿空间>').tap();
  await expect(page.getByLabel('剩余1次')).toBeVisible();
  await text(page, '规 则>').tap();
  await expect(page.getByText('每天可以免费许愿')).toBeVisible();
  await back(page);

  await loseLine(page, 'GetSimpleGoodInfo');
  await pressStart(page);
  await expect(page.getByText('未能获取抽奖结果')).toBeVisible({ timeout: 30_000 });
  await lineIsBack(page);
  await pressStart(page);
  await expectWin(page, '超市3元券');
  await expect(button(page, '立即前往')).toBeHidden();
  await button(page, '明天再来').tap();
  await pressStart(page);
  await expect(text(page, '剩余次数不足')).toBeVisible();
  expect(await sandbox.control('cards', { of: me.id })).toMatchObject([{ card_name: '超市3元券' }]);

  // As on the next day.
  await rig(me, 'wish', { chances: 2 });
  await homeTab(page).tap();
  await openGames(page);
  await expect(page.getByLabel('剩余1次')).toBeVisible();

  await button(page, '钢笔').tap();
  await expect(button(page, '进入店铺')).toBeVisible();
  // A prize of the wish space can be looked at and its shop entered, but it is not for sale here.
  await expect(button(page, '立即购买')).toBeDisabled();
  await back(page);

  await button(page, '更多').last().tap();
  await row(page, '商品库').tap();
  await row(page, '钢笔').last().tap();
  await expect(page.getByText('Lumo心愿空间的本期奖品。')).toBeVisible();
});

test.describe('on an iPhone', () => {
  test.use({ os: 'ios' });

  test('a draw is paid at Alipay once, also when the answer after it is lost', async ({
    page,
    allowErrors,
  }) => {
    allowErrors(lostAnswer);
    // An order that is still to be paid comes as a refusal without words.
    allowErrors(/PayAndGetGoodQueue ,服务器应答false/);
    const me = await signInWith(page);
    const prize = await rig(me, 'random', { chances: 1 });
    await openGames(page, '心愿空间');
    await expect(button(page, '权益市场>')).toBeVisible();
    await expect(button(page, '随机购>')).toBeHidden();
    // The market opens in a page of its own, and the wait for it must begin before the tap.
    const opened = page.context().waitForEvent('page');
    await button(page, '权益市场>').tap();
    await expect(await opened).toHaveURL(`${sandbox.url}/rights-shop`);

    // The link to this game is hidden on an iPhone, so the screen is opened directly.
    await openScreen(page, 'gotoRandomShopping', { isRandom: true });
    await expect(text(page, '次机会，每次 ¥9.9')).toBeVisible();
    await pressStart(page);
    await button(page, '立即支付').tap();
    await atChannel(page, '取消').tap();
    await expect(text(page, '取消支付')).toBeVisible();

    await pressStart(page);
    await button(page, '立即支付').tap();
    // The line is cut only after the order has gone to the cashier, so the answer that gets lost
    // is the one that follows the payment.
    await loseLine(page, 'PayAndGetGoodQueue');
    await atChannel(page, '立即支付').tap();
    await expect(text(page, '支付成功，请再点一次开始抽奖')).toBeVisible();
    await lineIsBack(page);
    await pressStart(page);
    await expectWin(page, prize);
    await button(page, '明天再来').tap();
    await pressStart(page);
    await expect(text(page, '对不起,今天可玩次数不足')).toBeVisible();
    // The channel was visited twice, but the first visit was cancelled, so 990 is charged once.
    await expectMoney(me, { paidByAlipay: price });
    expect(await won(me, 'random')).toEqual([prize]);
  });
});

test('a wish is voted into my goods, and leaves the list only when its deletion succeeds', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const me = await signInWith(page);
  await collectGoods(me, '桂花糕', MyRecommendSourceType.MyRecommendSourceType_WishShop);
  await openFromMine(page, '心愿清单');
  const swipeAndPress = async (name: string) => {
    // The overlay of the last call takes all touches until it has gone.
    await swipe(row(page, '桂花糕').last());
    await button(page, name).last().tap();
  };
  await expect(row(page, '桂花糕')).toContainText('推荐人数：0');
  await swipeAndPress('投票');
  await expect(text(page, '投票成功')).toBeVisible();

  const faults = { user: me.id, method: 'DeleteMyRecommend' };
  // Three ways to go wrong in turn. A refusal shows its own words and a failed call the network
  // message, and both leave the row. The last deletion succeeds on the server with only its answer
  // lost, so there the row has to go.
  await sandbox.control('serviceFaults', { ...faults, refuse: '暂时不能删除' });
  await swipeAndPress('删除');
  await expect(text(page, '暂时不能删除')).toBeVisible();
  await sandbox.control('serviceFaults', { ...faults, fail: true });
  await swipeAndPress('删除');
  await expect(text(page, noNetwork)).toBeVisible();
  await expect(row(page, '桂花糕')).toBeVisible();
  // Clears the failure first; otherwise the deletion itself would fail instead of just its answer.
  await sandbox.control('serviceFaults', faults);
  await loseLine(page, 'DeleteMyRecommend');
  await swipeAndPress('删除');
  await expect(row(page, '桂花糕')).toBeHidden();

  await back(page);
  await openGames(page);
  await button(page, '更多').last().tap();
  await row(page, '我的商品').tap();
  await expect(row(page, '桂花糕')).toContainText('推荐人数：1');
});

test('the wheel stops with the drawn sector under its pointer', async ({ page }) => {
  const me = await signInWith(page);
  await sandbox.control('wheel', { person: me.id, sector: 4 });
  await openScreen(page, 'gotoTenThousand');
  const wheel = page.getByLabel('转盘', { exact: true });
  await expect(wheel).toBeVisible();
  await pressStart(page);
  await button(page, '奖品列表').tap();
  // Opening the prize list during the spin is met with a message, which also shows that the wheel
  // is turning.
  await expect(text(page, '正在抽奖中...')).toBeVisible();
  await expect(text(page, '蛋糕券')).toBeVisible({ timeout: 20_000 });
  const [, degrees] = /rotate\(([\d.]+)deg/.exec((await wheel.getAttribute('style')) ?? '') ?? [];
  // Whole turns are dropped and the rest must lie near 180, the middle of sector 4. With 22.5 as
  // half a sector, 1995 degrees leave 195, which is 15 off and passes. A style without a rotation
  // gives NaN and fails.
  expect(Math.abs((Number(degrees) % 360) - 180)).toBeLessThan(22.5);
  await button(page, '再来一次').tap();
  expect(await sandbox.control('cards', { of: me.id })).toMatchObject([
    { card_name: '麦浪烘焙蛋糕券' },
  ]);
});

test('a spin beyond the day’s last congratulates on nothing', async ({ page }) => {
  const me = await signInWith(page);
  // Three spins are already used up today, so the press must be refused although a sector has been
  // set.
  await sandbox.control('wheel', { person: me.id, sector: 4, spun: 3 });
  await openScreen(page, 'gotoHundredThousand');
  await expect(page.getByLabel('转盘', { exact: true })).toBeVisible();
  await pressStart(page);
  await expect(text(page, '抽奖机会已用完')).toBeVisible();
  await expect(button(page, '再来一次')).toBeHidden();
});
