/*
 * Drives the market for cards and the screens around it: listing and pricing, searching,
 * collecting, contacting a seller, showing own cards and the company form. The tests create
 * people, stores, listings and cards through `control`, sign in and work the page by its words,
 * partly with shared steps. Where saving matters, the listings are read back from the sandbox as
 * well. Random words in the names let a search single out the listings of its own test.
 */
import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { AccountType, CardLoadType, UserMarketStoreStatus } from '@/core/enumerations';
import { addPicture, fullRule, scrollOnTo, searchMarket } from './steps/cardbag';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import { backToTabs } from './steps/mine';
import { openOwnStore } from './steps/store';
import {
  back,
  button,
  expect,
  makePeople,
  messages,
  openRights,
  openScreen,
  row,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

const { control } = sandbox;
/**
 * Six characters from the front of a UUID, before its first dash.
 */
const uniqueWord = () => randomUUID().slice(0, 6);
const offers = (page: Page) => button(page, /￥$/);
const listingsOf = (of: string) => control<{ id: string }[]>('listings', { of });

test('a card is listed, passes its review, and is found on the market', async ({ page }) => {
  const [me] = await makePeople('卖家');
  const name = `年卡${uniqueWord()}`;
  await control('store', { owner: me.id });
  await signIn(page, me);
  await openOwnStore(page);
  await button(page, '添加卡券').tap();
  // Sends the form and expects a complaint. The form stays open, so the next gap can be filled and
  // the next complaint tried.
  const refuses = async (text: string) => {
    // The pattern wants one blank between the two characters, unlike the plain 确定 of later
    // screens.
    await button(page, /^确\s定$/).tap();
    await expect(page.getByText(text)).toBeVisible();
  };
  // The complaints come one at a time: first the picture, then the shop, then the price. Each step
  // fills what the one before it missed.
  await refuses('请至少选择一张图片');
  await addPicture(page);
  await expect(button(page, '查看图片')).toBeVisible();

  const shop = page.getByPlaceholder('请输入店铺名称');
  const pickShop = async (text: string) => {
    await shop.fill(text);
    await button(page, new RegExp(`^${text}`))
      .first()
      .tap();
  };
  await pickShop('青禾超市');
  // Typing over a picked shop undoes the pick, so the form must refuse a name that was only typed.
  await shop.fill('别的店');
  await refuses('请选择正确的店铺名称');
  await pickShop('云杉超市');
  await page.getByPlaceholder('请输入卡名称').tap();
  await button(page, '云杉超市储值卡').tap();
  // Unlike the shop, the name of the card may be changed after a suggestion was tapped.
  await page.getByPlaceholder('请输入卡名称').fill(name);
  // The card numbers make the stock: two of them give the 2 checked below, and the form shows no
  // field for it.
  for (const [at, number] of ['A1', 'B2'].entries()) {
    await page.getByPlaceholder('请填入会员卡号').nth(at).fill(number);
  }
  await expect(page.getByText('库 存')).toBeHidden();
  await refuses('请输入正确的售卖价格');
  // The 12.5 typed here shows as 12.50 in the details, is stored as 1250 and reads 12.5￥ on the
  // market.
  await page.getByPlaceholder('售价').fill('12.5');
  await page.getByRole('checkbox', { name: '物流' }).tap();
  await page.getByRole('radio', { name: '否' }).tap();
  await button(page, /^确\s定$/).tap();
  await expect(page.getByText('添加成功')).toBeVisible();

  await row(page, `内容：${name}`).tap();
  await expect(page.getByLabel('定价')).toHaveValue('12.50');
  await page.getByRole('radio', { name: '申请上架' }).tap();
  await button(page, '规则').tap();
  await button(page, '商品简介').tap();
  await page.getByPlaceholder('请输入相应备注').fill('全场通用');
  await button(page, '确定').last().tap();
  await expect(page.getByText('设置成功')).toBeVisible();
  await expect(page.getByText('全场通用')).toBeVisible();
  // The choice made before the visit to the rules was not saved yet and must still stand.
  await expect(page.getByRole('radio', { name: '申请上架' })).toBeChecked();
  await button(page, '确定').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  // The list must hold exactly one listing, while fields not named here are free.
  expect(await listingsOf(me.id)).toMatchObject([
    { shopName: '云杉超市', cardType: 2, price: 1250, stock: 2, isPosted: true, isPostFree: false },
  ]);
  await expect(row(page, `内容：${name}`)).toContainText('待审核');

  await backToTabs(page);
  await openRights(page, '市场');
  await searchMarket(page, name);
  // Before its review the listing must not be found; the same search finds it afterwards.
  await expect(page.getByText('暂时没有相关数据')).toBeVisible();
  await control('review', { of: me.id });
  await searchMarket(page, name);
  await button(page, new RegExp(`${name}.*12.5￥`)).tap();
  await expect(page.getByText('邮费:不包邮')).toBeVisible();
  // The buyer would be the seller, so there is no button to buy.
  await expect(button(page, '立即购买')).toBeHidden();
});

test('a points store prices in points, and a listing that did not load cannot be saved', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/GetSellCardInfoById/);
  const [me] = await makePeople('卖家');
  const permission = AccountType.AccountType_IntegralStore;
  await control('store', { owner: me.id, accountType: permission });
  const cardID = await control('listing', { seller: me.id, price: 50 });
  const fault = { user: me.id, method: 'GetSellCardInfoById' };
  await signIn(page, me);
  // The fault is set before the screen opens, so the first load already fails.
  await control('serviceFaults', { ...fault, refuse: '系统维护中' });
  await openScreen(page, 'gotoCardSellDetailSet', { cardID, permission, canEditStock: false });
  await expect(page.getByText('系统维护中').first()).toBeVisible();
  // Without the loaded values there is nothing right to save, so the button must be missing.
  await expect(button(page, '确定')).toBeHidden();
  // Without `refuse` the fault is lifted, and loading again can succeed.
  await control('serviceFaults', fault);
  await button(page, '点击重新加载').tap();
  await expect(page.getByText('50积分')).toBeVisible();
  await expect(button(page, '增加库存')).toBeDisabled();
  await page.getByLabel('定价').fill('60');
  await button(page, '确定').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  // Points are stored as typed, 60 for 60, where the price of 12.5 above became 1250. The stock is
  // left as it was.
  expect(await listingsOf(me.id)).toMatchObject([{ price: 60, stock: 10, status: 7 }]);
});

test('the market pages on with the search that was sent, not the one being typed', async ({
  page,
}) => {
  const [me, seller] = await makePeople('我', '卖家');
  const word = uniqueWord();
  // Thirteen listings make a full page of ten and a second one of three.
  for (let at = 1; at <= 13; at++)
    await control('listing', { seller: seller.id, name: `${word}-${at}号` });
  await signIn(page, me);
  await openRights(page, '市场');
  await searchMarket(page, word);
  await expect(offers(page).filter({ hasText: word })).toHaveCount(10);
  // Typed but not sent: the next page must still belong to the first search.
  await page.getByRole('textbox', { name: '搜索', exact: true }).fill('别的');
  // The listing made first stands last, so reaching it loads the second page. The dash keeps 11号
  // from matching.
  await scrollOnTo(page.getByText(`${word}-1号`));
  await expect(page.getByText('已加载全部数据')).toBeVisible();
  await expect(offers(page)).toHaveCount(13);

  // This search finds the same thirteen, so a count of ten shows that the list began anew at its
  // first page.
  await searchMarket(page, `${word}-`);
  await expect(offers(page)).toHaveCount(10);
  // The newest listing is in view only if the list also went back to its top.
  await expect(page.getByText(`${word}-13号`)).toBeInViewport();
});

test('lists that read again keep to what was searched for, not to what is being typed', async ({
  page,
}) => {
  const [me] = await makePeople('我');
  const word = uniqueWord();
  // Makes a listing and a card of the same name, as the screens below do not all list the same
  // kind.
  const add = async (name: string) => {
    await control('listing', { seller: me.id, name });
    await control('card', { owner: me.id, shop: '灯下书店', card_name: name });
  };
  await add(`${word}-0`);
  await signIn(page, me);
  const screens = [
    ['gotoEnquityMarket', '搜索'],
    ['gotoShareClubCardList', '搜索您需要的卡'],
    ['gotoMineStoreManager', '请输入您要搜索商品的名称'],
  ] as const;
  // Each screen first finds the entry added last and then adds the next: the first finds 0 and
  // adds 1, the second finds 1 and adds 2.
  for (const [at, [goto, hint]] of screens.entries()) {
    await openScreen(page, goto, { currentLoadType: CardLoadType.loadType.myCard });
    // In the store the field appears only after this button.
    if (goto === 'gotoMineStoreManager') await button(page, '搜索').tap();
    const field = page.getByPlaceholder(hint, { exact: true });
    await field.fill(word);
    await page.keyboard.press('Enter');
    await sees(page, `${word}-${at}`);
    await field.fill('别的');
    await add(`${word}-${at + 1}`);
    // Once the line is cut, the list reads again. The new entry appears only if that reading uses
    // the word sent and not 别的.
    await control('chatCut', { user: me.id });
    await sees(page, `${word}-${at + 1}`);

    // An emptied field searches for nothing.
    const another = uniqueWord();
    await field.fill('');
    // This name lacks the earlier word, so it shows up only if the old search is dropped.
    await add(another);
    await control('chatCut', { user: me.id });
    await sees(page, another);
    await back(page);
  }
});

test('a listing is collected, asked about in a chat, and can be bought only on the shelves', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me, seller] = await makePeople('我', '卖家');
  const name = `年卡${uniqueWord()}`;
  await control('listing', { seller: seller.id, name, shopName: '青禾超市', rule: fullRule });
  await signIn(page, me);
  await openRights(page, '市场');
  await searchMarket(page, name);
  await button(page, new RegExp(name)).tap();
  await expect(page.getByText('有效期:2030-01-01至2030-12-31')).toBeVisible();
  await loseLine(page, 'AddMyRecommend');
  await button(page, '收藏').tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  // The page reported no network, and yet the listing was collected: the button has changed, and a
  // second tap is told so.
  await button(page, '已收藏').tap();
  await expect(page.getByText('你已收藏此商品')).toBeVisible();

  await button(page, '进入店铺').tap();
  await button(page, new RegExp(name)).last().tap();
  await button(page, '进入店铺').last().tap();
  await expect(page.getByRole('heading', { name })).toBeHidden();
  await back(page);

  await button(page, '联系卖家').tap();
  // The chat carries the listing, and tapping it there leads back to where it can be bought.
  await messages(page).getByText(name).tap();
  await button(page, '立即购买').last().tap();
  await expect(button(page, '提交订单')).toBeVisible();
  await back(page);

  const status = UserMarketStoreStatus.UserMarketStoreStatus_Down;
  const id = await control('listing', { seller: seller.id, name: '已下架的卡', status });
  // Opened by its id, without a search on the market. The listing still shows, but its button to
  // buy is disabled.
  await openScreen(page, 'gotoOrvaneCardDetail', { id });
  await expect(page.getByText('已下架的卡').last()).toBeVisible();
  await expect(button(page, '立即购买').last()).toBeDisabled();
});

test('own cards are shown at the shop from the shared cards, page by page', async ({ page }) => {
  const [me] = await makePeople('我');
  for (let at = 1; at <= 11; at++) {
    await control('card', {
      owner: me.id,
      shop: '青禾超市',
      card_name: `第${at}张`,
      number: `N${at}`,
    });
  }
  await signIn(page, me);
  await openRights(page, '共享');
  const own = page.getByRole('group', { name: '我的会员卡' });
  // The group shows only four of the eleven cards; the rest lie behind 更多>>.
  await expect(own.getByRole('button', { name: '青禾超市' })).toHaveCount(4);
  await own.getByRole('button', { name: '更多>>' }).tap();
  // The card made first stands far down, so the list has to load on. 第11张 does not contain 第1张.
  await scrollOnTo(button(page, '第1张'));
  await button(page, '第1张').tap();
  await expect(page.getByText('向商家出示会员码')).toBeVisible();
  // Without `exact`, N10 and N11 would match as well.
  await expect(page.getByText('N1', { exact: true })).toBeVisible();
  await expect(button(page, '换一张卡')).toBeHidden();
});

test('the card of a shop that is on no map leads to no offers, not to a failure', async ({
  page,
}) => {
  const [me] = await makePeople('我');
  await control('card', { owner: me.id, shop: '巷口修鞋铺', number: 'N1' });
  await signIn(page, me);
  await openRights(page, '共享');
  await page
    .getByRole('group', { name: '我的会员卡' })
    .getByRole('button', { name: '巷口修鞋铺' })
    .tap();
  await button(page, '代付').last().tap();
  // An empty list with its usual words is the right end here, not a message of failure.
  await sees(page, '暂时没有相关数据');
});

test('the company form can be saved only when all of it is right', async ({ page }) => {
  const [me] = await makePeople('我');
  await signIn(page, me);
  await openScreen(page, 'gotoCompany');
  // In the order of the form's fields, since they are filled by position.
  const texts = [
    '青禾商贸',
    '91310000MA1FL0000X',
    '花园路1号',
    'https://qinghe.example',
    '021-5550123',
    '青禾银行',
    '622200000000000',
    'a@qinghe.example',
  ];
  const fields = page.getByPlaceholder(/^请输入/);
  for (const [at, text] of texts.entries()) await fields.nth(at).fill(text);
  await expect(page.getByText('请输入公司网址')).toBeVisible();
  await expect(button(page, '保存')).toBeDisabled();
  await page.getByPlaceholder('请输入公司网址').fill('qinghe.test');
  await expect(button(page, '保存')).toBeEnabled();
});
