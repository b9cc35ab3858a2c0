/*
 * Exercises the card bag with member cards and tickets: adding, showing, sharing, changing,
 * deleting, spending, and picking them for a store. Cards, tickets, faults and orders are seeded
 * through control, the page is driven by taps and drags, and cardsOf reads back what was stored.
 * Several tests hold back, lose or refuse an answer at a chosen moment, so the fault has to be set
 * before the tap and lifted before the retry. Lists keep earlier screens and tabs in the document,
 * which is why many lookups filter for visible elements or take the last match.
 */
import type { Page } from '@playwright/test';
import { AccountType, CardBagType } from '@/core/enumerations';
import { giveCamera } from './steps/camera';
import {
  addPicture,
  bagRow,
  openCardBag,
  openSharedCards,
  readCodes,
  scrollOnTo,
  searchSharedCards,
} from './steps/cardbag';
import { loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { switchDevelopmentOn } from './steps/mine';
import { openOwnStore } from './steps/store';
import {
  back,
  button,
  doubleTap,
  drag,
  expect,
  holdBack,
  makePeople,
  openRights,
  sandbox,
  signIn,
  test,
} from './support';

const { control } = sandbox;
/**
 * The label has one blank between its two characters, so a plain 提交 would not find it.
 */
const submit = (page: Page) => button(page, /^提\s交$/);
const shareBox = (page: Page) => page.getByRole('checkbox', { name: '共享' });
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const cardsOf = (of: string) => control<Record<string, unknown>[]>('cards', { of });

/**
 * Takes the first suggestion that has no space before the wanted name. The suggestion may carry
 * more than was typed: 纸鸢便利 later shows up with its city in brackets.
 */
async function pickShop(page: Page, name: string) {
  await button(page, /^店铺名称/).tap();
  await page.getByPlaceholder('请输入内容').fill(name);
  await button(page, new RegExp(`^[^ ]*${name}`))
    .first()
    .tap();
}

async function swipeTo(page: Page, card: string, action: string) {
  await drag(page, bagRow(page, card), -150, 0);
  // Other rows may hold the same action out of sight, so the visible one is tapped, and only after
  // the drag has uncovered it.
  await button(page, action).filter({ visible: true }).first().tap();
}

// The block keeps the higher pixel density to this one test, whose codes are read off the screen.
test.describe(() => {
  // Bars are thinner than a point.
  test.use({ deviceScaleFactor: 3 });

  test('a card is added, read at the till, and shared until its owner ends it', async ({
    page,
    openWindow,
  }) => {
    const [me, neighbour, friend] = await makePeople('我', '邻居', '朋友');
    const [shop, number] = ['纸鸢便利', 'ZY20481024'];
    const logged: string[] = [];
    // Collecting starts before sign-in, so that the check for the card number further down covers
    // the whole session.
    page.on('console', (message) => logged.push(message.text()));
    await signIn(page, me);
    await openCardBag(page);
    await expect(page.getByText('暂时没有相关数据')).toBeVisible();
    await button(page, '添加会员卡').tap();
    await submit(page).tap();
    await expect(page.getByText('请选择正确的店铺')).toBeVisible();
    await shareBox(page).tap();
    await expect(page.getByText('请输入卡号后再共享')).toBeVisible();

    await pickShop(page, shop);
    await expect(radio(page, '同城')).toBeChecked();
    await radio(page, '全国').tap();
    await page.getByPlaceholder('请填入会员卡号').fill(number);
    // The earlier tap on the box was refused for want of a number. With the number filled in, the
    // box must be ticked without another tap.
    await expect(shareBox(page)).toBeChecked();
    await doubleTap(submit(page));
    await expect(page.getByText('系统将对共享会员卡信息进行审核')).toBeVisible();
    await button(page, '确定').tap();

    const row = bagRow(page, `${shop}会员卡`);
    await expect(row).toContainText('普通卡');
    await row.getByText('普通卡').tap();
    await expect(page.getByText('审核中')).toBeVisible();
    // Both codes have to decode to the very number that was typed. Polling gives them time to be
    // drawn.
    await expect.poll(() => readCodes(page)).toEqual([`Code128 ${number}`, `QRCode ${number}`]);
    const stored = await cardsOf(me.id);
    // The form was submitted with a double tap, and still one card may exist.
    expect(stored).toHaveLength(1);
    // Neither the stored record nor the console may show the number in plain text.
    expect(JSON.stringify([stored, logged])).not.toContain(number);

    const other = await openWindow();
    // Without any card nearby there is no way to their list.
    await control('card', { owner: friend.id, shop: '青禾超市', number: '2900', is_shared: true });
    await signIn(other, neighbour);
    await openSharedCards(other);
    const search = () => searchSharedCards(other, shop);
    const nothingFound = other.getByText('暂时没有相关数据').filter({ visible: true });
    // The card is shared but still waiting for approval, so a neighbour must not find it yet. The
    // same search succeeds once control has let it through.
    await search();
    await expect(nothingFound).toBeVisible();
    await control('review', { of: me.id });
    await search();
    await button(other, `${shop}会员卡`).tap();
    await expect(other.getByText(number)).toBeVisible();
    await back(other);

    await back(page);
    await row.getByText('普通卡').tap();
    await shareBox(page).tap();
    await expect(page.getByText('修改成功')).toBeVisible();
    // The neighbour's list was loaded while the card was still shared, so its row is out of date.
    // Opening it must tell that the sharing has ended, and a new search must no longer find it.
    await button(other, `${shop}会员卡`).tap();
    await expect(other.getByText('用户已取消该会员卡的共享').last()).toBeVisible();
    await button(other, '确定').tap();
    // Leaving twice in quick succession must not go back one screen too many: the search has to
    // work right afterwards.
    await doubleTap(button(other, '退出'));
    await search();
    await expect(nothingFound).toBeVisible();
  });
});

test('a single shop locks the range; a scanned number is taken whole', async ({ page }) => {
  const [me] = await makePeople('我');
  const camera = await giveCamera(page);
  // 33 characters with dashes, to show that a scanned number reaches the field uncut.
  const number = '1234567890-'.repeat(3);
  await signIn(page, me);
  await openRights(page, '共享');
  await button(page, '还没有会员卡立即去添加').tap();
  await pickShop(page, '图书馆');
  // A shop without branches is fixed to its own range, whereas the chain in the test before
  // started at 同城 and could be widened to 全国.
  await expect(radio(page, '仅限本店')).toBeChecked();
  await expect(radio(page, '全国')).toBeDisabled();

  await camera.holdQRCode(number);
  await button(page, '扫描卡号').tap();
  await expect(page.getByPlaceholder('请填入会员卡号')).toHaveValue(number);
  // This kind cannot be shared and asks for a name of its own, which is stored as card_name.
  await radio(page, '其他').tap();
  await expect(shareBox(page)).toBeHidden();
  await page.getByPlaceholder('请输入名称').fill('借书证');
  await submit(page).tap();

  await page.getByRole('group', { name: '我的会员卡' }).getByText('图书馆').tap();
  await expect(page.getByText(number)).toBeVisible();
  expect(await cardsOf(me.id)).toMatchObject([
    { card_name: '借书证', use_range: 3, is_shared: false },
  ]);
});

test('cards are changed and deleted behind a swipe, and no failure loses one', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/serviceCardBagManager|服务器应答false/);
  const [me] = await makePeople('我');
  // With a fault it makes the whole card service misbehave for this person; called with nothing it
  // sets the service right again.
  const faults = (fault = {}) =>
    control('serviceFaults', { user: me.id, service: 'serviceCardBagManager', ...fault });
  await control('card', { owner: me.id, shop: '青禾超市', number: '2900' });
  await control('ticket', { owner: me.id, shop: '云杉超市' });
  await signIn(page, me);
  await openRights(page, '共享');
  const nearby = page.getByRole('group', { name: '我的会员卡' });
  await expect(nearby).toContainText('青禾超市');
  await openCardBag(page);
  await expect(bagRow(page, '青禾超市会员卡')).toBeVisible();

  await faults({ refuse: '系统维护中' });
  // Pulling down reloads the list. The reload is refused, yet the card must stay, since the next
  // step swipes it.
  await drag(page, bagRow(page, '青禾超市会员卡'), 0, 250);
  await expect(button(page, '点击重新加载')).toBeVisible();
  await swipeTo(page, '青禾超市会员卡', '修改');
  await expect(page.getByText('加载失败')).toBeVisible();
  // While the card could not be loaded there must be nothing to submit, or an empty form could
  // overwrite it.
  await expect(submit(page)).toBeHidden();
  await faults();
  // The list below has a retry button from its own failed reload; the last one belongs to the
  // form.
  await button(page, '点击重新加载').last().tap();
  await expect(page.getByPlaceholder('请填入会员卡号')).toHaveValue('2900');
  await pickShop(page, '纸鸢便利');
  await radio(page, '储值卡').tap();
  await submit(page).tap();
  await expect(bagRow(page, /纸鸢便利.*储值卡/)).toBeVisible();

  await page.getByRole('tab', { name: '劵包' }).tap();
  await swipeTo(page, '云杉超市优惠券', '修改');
  // A ticket issued by the system refuses a change, but its owner may still delete it.
  await expect(page.getByText('系统发放卡,禁止修改')).toBeVisible();
  await swipeTo(page, '云杉超市优惠券', '删除');
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(bagRow(page, '云杉超市优惠券')).toBeHidden();

  await back(page);
  await openRights(page, '共享');
  // This group was first read with the old shop, so it has to be loaded again after the change.
  await expect(nearby).toContainText('纸鸢便利');
});

test('after a lost answer no card is added twice, and what is shown is read again', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('我');
  await signIn(page, me);
  await openCardBag(page);
  await button(page, '添加会员卡').tap();
  await pickShop(page, '纸鸢便利');
  await page.getByPlaceholder('请填入会员卡号').fill('2900');
  await shareBox(page).tap();
  // The card is stored but its answer never arrives. Submitting again must ask before it sends,
  // even though the number has been altered in between.
  await loseLine(page, 'AddCard');
  await submit(page).tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  // Another number is the same attempt.
  await page.getByPlaceholder('请填入会员卡号').fill('2901');
  await submit(page).tap();
  await expect(page.getByText(mayHaveWorked)).toBeVisible();
  await button(page, '取消').tap();
  await back(page);
  // Leaving the form without a second send shows the one card that the first attempt made.
  await expect(bagRow(page, /纸鸢便利/)).toHaveCount(1);

  await loseLine(page, 'DeleteCardById');
  await swipeTo(page, '纸鸢便利(上海市)会员卡', '删除');
  // The deletion looks failed, but the list is read again and shows that the card is gone.
  await expect(page.getByText(noNetwork)).toBeVisible();
  await expect(bagRow(page, /纸鸢便利/)).toBeHidden();
});

test('rules are set with their pictures; a refused share is taken back', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/SetIsShare/);
  const [me] = await makePeople('我');
  // A number and key that do not fit together: the card still opens, with a message in place of
  // its number.
  const broken = { card_number: 'AAAA', secret_key: 'x' };
  await control('card', { owner: me.id, shop: '青禾超市', ...broken });
  await signIn(page, me);
  await openCardBag(page);
  await bagRow(page, '青禾超市会员卡').getByText('普通卡').tap();
  await expect(page.getByText('卡号无法读取')).toBeVisible();
  await control('serviceFaults', { user: me.id, method: 'SetIsShare', refuse: '暂时不能共享' });
  await shareBox(page).tap();
  await expect(page.getByText('暂时不能共享')).toBeVisible();
  // The tick is taken back after the refusal, so the box shows what the server holds.
  await expect(shareBox(page)).not.toBeChecked();

  await button(page, /^规则.*添加/).tap();
  await button(page, '基础规则（选填）').tap();
  await page.getByPlaceholder('金额限制').fill('满100元可用');
  await page.getByLabel('卡类型').selectOption('动态会员卡');
  await button(page, '积分规则').tap();
  await page.getByLabel('积分比率').fill('5');
  await button(page, '折扣规则').tap();
  // A discount of .5 is refused, while 8.5 is accepted and shown as 8.50折.
  await page.getByRole('textbox', { name: '折扣' }).fill('.5');
  await button(page, '确定').tap();
  await expect(page.getByText('请输入正确的折扣')).toBeVisible();
  await page.getByRole('textbox', { name: '折扣' }).fill('8.5');
  await page.getByLabel('面值').tap();
  // Typed key by key instead of filled in at once, so the field handles each keystroke; 25 ends up
  // as 25.00.
  await page.keyboard.type('25');

  await button(page, '图片上传（选填）').tap();
  // Keeps the upload waiting so that 确定 is tapped while the picture is still on its way. The rules
  // must be saved with it all the same, as the single 查看图片 button shows.
  const deliver = await holdBack(page, /UploadCardImage/);
  await addPicture(page);
  await expect(button(page, '设为封面')).toBeVisible();
  await button(page, '确定').tap();
  deliver();
  await expect(page.getByText('设置成功')).toBeVisible();
  await expect(button(page, /^规则.*修改/)).toBeVisible();
  for (const text of ['满100元可用', '动态会员卡', '100￥ = 5', '8.50折', '25.00']) {
    await expect(page.getByText(text)).toBeVisible();
  }
  await expect(button(page, '查看图片')).toHaveCount(1);
  // No recharge rule was filled in, so its section must be absent.
  await expect(page.getByText('充值规则')).toBeHidden();
});

test('a ticket leads to where it is spent, and to the store only past its check', async ({
  page,
}) => {
  const [me, seller] = await makePeople('我', '卖家');
  const owner = me.id;
  const listing = await control('listing', { seller: seller.id, name: '可抵用的年卡' });
  const own = { owner, issuerId: seller.id, come_from_id: 'fair' };
  await control('ticket', { ...own, shop: '老街书场' });
  // Filler that makes the list long enough to need scrolling to 老街书场, which was seeded first.
  for (let at = 0; at < 10; at++) await control('ticket', { ...own, shop: '灯下书店' });
  await control('ticket', { ...own, shop: '青禾超市' });
  const ticket = await control('ticket', { ...own, shop: '云杉超市', discount: 500 });
  const seller_type = AccountType.AccountType_Recharge;
  await control('ticket', { owner, shop: '充值', seller_type, discount: 1000 });
  await signIn(page, me);
  await switchDevelopmentOn(page, me);
  await openCardBag(page);
  await page.getByRole('tab', { name: '劵包' }).tap();
  const spend = (name: string) => bagRow(page, name).getByRole('button', { name: '去使用' }).tap();

  await spend('充值优惠券');
  await expect(button(page, '立即充值')).toBeVisible();
  await back(page);
  await spend('青禾超市优惠券');
  // The ticket opens a search already filled with a number, and the one result is the listing of
  // the seller who issued it.
  await expect(page.getByPlaceholder('搜索').last()).toHaveValue(/^NO:\d+$/);
  await expect(button(page, /￥$/)).toHaveText([/可抵用的年卡/]);
  // Spends the ticket outside the page, so the list has to be read again on return to drop it.
  await control('order', { buyer: owner, listing, ticket });
  await back(page);
  await expect(bagRow(page, '云杉超市优惠券')).toBeHidden();

  // A mere look at a card keeps the place in a long list.
  await scrollOnTo(bagRow(page, '老街书场优惠券'));
  // Counting starts after the tickets were spent, because the reloads up to there are wanted. From
  // here on, looking at a card must cause none.
  let reloads = 0;
  page.on('request', (request) => {
    if (request.url().includes('GetTicketList')) reloads++;
  });
  await bagRow(page, '青禾超市优惠券').getByText('青禾超市优惠券').tap();
  // The store check is held back while the person leaves the card, then let through. The late
  // answer must do nothing on the list that is now showing.
  const deliver = await holdBack(page, /GetUserIsOpenShop/);
  const answered = page.waitForResponse(/GetUserIsOpenShop/);
  await button(page, '添加到小店').tap();
  await page.goBack();
  await expect(bagRow(page, '青禾超市优惠券')).toBeVisible();
  deliver();
  await answered;
  await bagRow(page, '青禾超市优惠券').getByText('青禾超市优惠券').tap();
  await button(page, '添加到小店').tap();
  // A count of one also catches a second message left over from the abandoned attempt.
  await expect(page.getByText('你还未开通店铺')).toHaveCount(1);
  expect(reloads).toBe(0);
});

test('cards picked for the store stay ticked over pages and reloads', async ({ page }) => {
  const [me] = await makePeople('我');
  for (let at = 1; at <= 11; at++) {
    const kind = { card_type: CardBagType.CardBagType_Money, card_name: `第${at}张` };
    await control('card', { owner: me.id, shop: '青禾超市', ...kind });
  }
  await control('store', { owner: me.id });
  await signIn(page, me);
  await openOwnStore(page);
  await button(page, '添加卡券').tap();
  await button(page, '卡券包').tap();
  // The leading 第 matters: 第1张 is not part of 第11张, so each number finds its own card.
  const card = (at: number) => page.getByRole('checkbox', { name: `第${at}张` });
  await card(11).tap();
  await card(10).tap();
  // The second tap on 11 takes its tick away again, leaving 10 as the one that must survive the
  // reload.
  await card(11).tap();
  // Waiting is set up before the drag and finished before the check; otherwise the tick could be
  // read from the old list.
  const reloaded = page.waitForResponse(/GetCardList/);
  await drag(page, card(11), 0, 250);
  await reloaded;
  await expect(card(10)).toBeChecked();
  await scrollOnTo(card(1));
  await card(1).tap();

  await page.getByRole('tab', { name: '我的优惠券' }).tap();
  // The tickets tab counts its own ticks: nothing is chosen there, so it refuses although two
  // cards are ticked on the other tab.
  await button(page, '完成').tap();
  await expect(page.getByText('请至少选择一张')).toBeVisible();
  await page.getByRole('tab', { name: '我的会员卡' }).tap();
  await button(page, '完成').tap();
  // Exactly these two may arrive: 10, ticked before the reload, and 1, ticked further down the
  // list.
  await expect(page.getByText(/^第\d+张/).filter({ visible: true })).toHaveText([
    /第10张/,
    /第1张/,
  ]);
});
