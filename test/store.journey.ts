/*
 * Plays a seller's own store in a browser: setting it up, listing goods and cards, editing them
 * while pieces are sold and deleting them. It also takes the visitor's side, who searches, follows
 * or scans the store, and the search for a shop. The screen is worked by its text, while sandbox
 * calls bring sales about or make a service fail. Prices are typed in yuan and read back in fen,
 * except in a points store. Where an answer is lost or a button tapped twice, the stored listings
 * often decide, not only the screen.
 */
import { AccountType, CardBagType, CommonType } from '@/core/enumerations';
import { giveCamera } from './steps/camera';
import { bagRow, openCardBag } from './steps/cardbag';
import { loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { switchDevelopmentOn } from './steps/mine';
import { openExplore } from './steps/scan';
import {
  expectText,
  moveListing,
  openOwnStore,
  scrollToCount,
  signInAsSeller,
  tab,
} from './steps/store';
import {
  back,
  button,
  doubleTap,
  expect,
  homeTab,
  makePeople,
  openScreen,
  type Person,
  pickPicture,
  row,
  sandbox,
  signIn,
  test,
} from './support';

/**
 * Reads the listings from the sandbox anew at each call, the newest first: the points journey
 * lists prices of 60, 20, 30 and 30 in turn and expects them back as 30, 30, 20 and 60.
 */
const offersOf = ({ id }: Person) => sandbox.control<{ id: string }[]>('listings', { of: id });

/** Somebody orders pieces of the seller's newest listing. */
async function sellPieces(seller: Person, count: number): Promise<void> {
  const [buyer] = await makePeople('买家');
  const [listing] = await offersOf(seller);
  await sandbox.control('order', { buyer: buyer.id, listing: listing?.id, count });
}

test('a store is set up, and its settings are saved only once they have been loaded', async ({
  page,
  allowErrors,
}) => {
  const me = await sandbox.control<Person>('person', { nickname: '阿禾', certified: true });
  await signIn(page, me);
  await openOwnStore(page);
  await expect(page.getByLabel('店铺名称:')).toHaveValue('阿禾的小店');
  await page.getByLabel('店铺名称:').fill('禾下小铺');
  await pickPicture(page, '店铺头像');
  await expect(button(page, '店铺头像').locator('img[src^="data:"]')).toBeAttached();
  await button(page, '开始时间 00:00').tap();
  await page.getByRole('radio', { name: '08时' }).tap();
  await page.getByRole('radio', { name: '30分' }).tap();
  await button(page, '选择').tap();
  await button(page, '确定').tap();

  await expectText(page, '暂时没有相关数据');
  await expect(page.locator('img[src*="DownloadShopImage"]')).toBeAttached();
  // The fault is set before the settings are opened, so the form has nothing loaded to show. It
  // must then offer a reload and no save, as saving could put empty values over the store's own.
  allowErrors(/503|callMineStoreInfo/);
  await sandbox.control('serviceFaults', { user: me.id, method: 'MineStoreInfo', fail: true });
  await row(page, '店铺名：禾下小铺').tap();
  await expectText(page, '加载失败');
  await expect(button(page, '保存')).toBeHidden();

  await sandbox.control('serviceFaults', { user: me.id });
  await button(page, '点击重新加载').tap();
  await expect(button(page, '开始时间 08:30')).toBeVisible();
  await expect(button(page, '进入商家版')).toBeHidden();
  await page.getByLabel('店铺名称', { exact: true }).fill('禾下杂货');
  await row(page, '店铺状态').tap();
  await button(page, '歇业').tap();
  await button(page, '保存').tap();
  await row(page, '店铺名：禾下杂货').tap();
  await expect(row(page, '店铺状态')).toContainText('歇业');
});

test('goods are added, reviewed, edited, taken down and deleted', async ({ page }) => {
  const me = await signInAsSeller(page, { accountType: AccountType.AccountType_Admin });
  await openOwnStore(page);
  await button(page, '添加商品').tap();
  // Submits the form as it stands and waits for its complaint. The calls follow the order in which
  // the form checks: goods, picture, address. Each gap is filled before the next complaint can
  // show.
  const refusal = async (text: string) => {
    await button(page, '提交').tap();
    await expectText(page, text);
  };
  await refusal('请选择正确的商品');
  await button(page, /^店铺名称/).tap();
  await page.getByPlaceholder('请输入商品名称').fill('咖啡');
  await button(page, '咖啡奶泡器').tap();
  await refusal('请至少选择一张图片');
  await pickPicture(page, '添加图片');
  await expect(page.locator('img[src^="data:image/jpeg"]')).toBeAttached();
  await refusal('实物商品请选择发货地址');
  await button(page, /^发货地/).tap();
  await button(page, '确定').tap();
  await page.getByRole('radio', { name: '否' }).tap();
  await page.getByLabel('库存', { exact: true }).fill('5');
  await page.getByPlaceholder('请输入定价').fill('12.5');
  await doubleTap(button(page, '提交'));
  const listing = row(page, '内容：咖啡奶泡器');
  await expect(listing).toContainText('已保存');

  await moveListing(page, '咖啡奶泡器', '申请上架');
  await expect(listing).toContainText('待审核');
  // Taken back it is only saved, and can be handed in again.
  await moveListing(page, '咖啡奶泡器', '下架');
  await expect(listing).toContainText('已保存');
  await moveListing(page, '咖啡奶泡器', '申请上架');
  await expect(listing).toContainText('待审核');
  await sandbox.control('review', { of: me.id });

  // Editing only the stock leaves the buyer's postage alone.
  await listing.tap();
  await expect(page.getByPlaceholder('请输入定价')).toHaveValue('12.50');
  await page.getByLabel('库存', { exact: true }).fill('7');
  await button(page, '提交').tap();
  await expect(listing).toContainText(/上架.*库存：7/);
  // The price typed as 12.5 is held as 1250 fen. toMatchObject compares the length of an array
  // too, so one entry here also shows that the double tap on the button made a single listing.
  expect(await offersOf(me)).toMatchObject([{ price: 1250, stock: 7, isPostFree: false }]);

  await listing.tap();
  // Two pieces go while the form still shows a stock of 7. Only the price is edited, so the stock
  // must end at 7 - 2 = 5 and not return to 7.
  await sellPieces(me, 2);
  await page.getByPlaceholder('请输入定价').tap();
  // What stands there is selected a moment after the tap, and typing replaces it.
  await expect.poll(() => page.evaluate(() => String(getSelection()))).toBe('12.50');
  await page.keyboard.type('9.9');
  await button(page, '提交').tap();
  await expect(listing).toContainText('库存：5');
  expect(await offersOf(me)).toMatchObject([{ price: 990, stock: 5 }]);

  await moveListing(page, '咖啡奶泡器', '下架');
  await expect(listing).toContainText('下架');
  await moveListing(page, '咖啡奶泡器', '删除');
  await expectText(page, '暂时没有相关数据');
});

test('what is sold while a card is edited stays sold, and new rules leave the rest as typed', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const me = await signInAsSeller(page);
  await sandbox.control('listing', { seller: me.id, name: '读书卡', price: 1000, stock: 10 });
  await openOwnStore(page);
  const listing = row(page, '内容：读书卡');
  await listing.tap();
  const [price, stock] = [page.getByLabel('定价'), page.getByLabel('库存', { exact: true })];
  await price.fill('12.5');
  await button(page, '规则').tap();
  await button(page, '基础规则（选填）').tap();
  await page.getByPlaceholder('金额限制').fill('满100元可用');
  // The card's form below has a 确定 of its own, and the screen in front comes last in the page.
  await button(page, '确定').last().tap();
  await expectText(page, '满100元可用');
  await expect(price).toHaveValue('12.5');

  await sellPieces(me, 3);
  await button(page, '确定').tap();
  await expect(listing).toContainText('库存：7');
  expect(await offersOf(me)).toMatchObject([{ price: 1250, stock: 7 }]);

  await listing.tap();
  await stock.fill('20');
  // This time a stock was typed as well. One more piece is sold, 7 - 1 = 6, so the 20 rests on an
  // outdated count and is refused, and the field takes the new count.
  await sellPieces(me, 1);
  await button(page, '确定').tap();
  await expectText(page, '库存已变为6，请重新填写');
  await expect(stock).toHaveValue('6');
  await stock.fill('20');
  // The update is carried out and only its answer is lost, so the service holds 20 while the app
  // reports no network. The next try still starts from 6 and is told of the 20; typing 6 again
  // then goes through.
  await sandbox.control('loseAnswer', { user: me.id, method: 'UpdateSellInfoById' });
  await button(page, '确定').tap();
  await expectText(page, noNetwork);
  await stock.fill('6');
  await button(page, '确定').tap();
  await expectText(page, '库存已变为20，请重新填写');
  await stock.fill('6');
  await button(page, '确定').tap();
  await expect(listing).toContainText('库存：6');
});

test('a points store prices its goods in points', async ({ page, allowErrors }) => {
  allowErrors(lostAnswer);
  const accountType = AccountType.AccountType_IntegralStore;
  const me = await signInAsSeller(page, { accountType });
  // In a points store the price is a plain number of points: the 50 shows as 50, and the 60 typed
  // below is stored as 60, not 6000.
  const goods = { name: '台历', kind: CommonType.CommonType_Goods, price: 50 };
  await sandbox.control('listing', { seller: me.id, ...goods });
  await openOwnStore(page);
  await expectText(page, '添加兑换卡券');
  await expect(button(page, '添加商品')).toBeHidden();
  await row(page, '内容：台历').tap();
  await expect(page.getByPlaceholder('兑换该商品所需积分')).toHaveValue('50');
  await page.getByPlaceholder('兑换该商品所需积分').fill('60');
  await pickPicture(page, '添加图片');
  await expect(page.locator('img[src^="data:image/jpeg"]')).toBeAttached();
  await button(page, '提交').tap();
  await expectText(page, '更新成功');
  expect(await offersOf(me)).toMatchObject([{ price: 60 }]);

  // So are the cards of the bag, by either form.
  for (const shop of ['慢火咖啡', '灯下书店', '灯下书店']) {
    await sandbox.control('card', { owner: me.id, shop, come_from_id: shop });
  }
  // A locator searches again at each use, so this one serves both forms; the last match is in the
  // one in front.
  const points = page.getByPlaceholder('兑换该商品所需积分').last();
  await button(page, '添加卡券').tap();
  await button(page, '卡券包').tap();
  await page.getByRole('checkbox', { name: /慢火咖啡/ }).tap();
  await button(page, '完成').tap();
  await expectText(page, '有效期:');
  await points.fill('20');
  await button(page, '提交').tap();
  await expect(row(page, '内容：慢火咖啡会员卡')).toBeVisible();
  await openScreen(page, 'gotoAddToCardStore', { activeId: '灯下书店' });
  const alike = page.getByRole('checkbox', { name: /灯下书店/ });
  await alike.first().tap();
  await points.fill('30');
  await loseLine(page, 'AddCardFromCardBag');
  await button(page, /^提\s交$/).tap();
  // The card is in the store: it has left the choice, and is not sent again with the other one.
  await expect(alike).toHaveCount(1);
  await alike.tap();
  await button(page, /^提\s交$/).tap();
  // After a lost answer the app cannot know whether the earlier card got in, so it asks before it
  // sends another. Here the other card is meant, and the question is answered with yes.
  await button(page, '仍要提交').tap();
  await expectText(page, '添加成功');
  // Four entries and no fifth: the card whose answer was lost is in the store once.
  const prices = [30, 30, 20, 60].map((price) => ({ price }));
  expect(await offersOf(me)).toMatchObject(prices);
});

test('cards of the card bag go on sale, each at its own price', async ({ page, allowErrors }) => {
  allowErrors(lostAnswer);
  const me = await signInAsSeller(page);
  for (const shop of ['灯下书店', '慢火咖啡']) {
    await sandbox.control('card', { owner: me.id, shop, come_from_id: shop });
  }
  await openOwnStore(page);
  await button(page, '添加卡券').tap();
  await button(page, '卡券包').tap();
  await page.getByRole('checkbox', { name: /灯下书店/ }).tap();
  await page.getByRole('checkbox', { name: /慢火咖啡/ }).tap();
  await button(page, '完成').tap();
  await page.getByPlaceholder('￥00.00').first().fill('12.5');
  await button(page, '提交').tap();
  await expectText(page, '请填写第2条售价');
  await page.getByPlaceholder('￥00.00').last().fill('8');
  await loseLine(page, 'AddCardFormCardBagToWarehouse');
  await doubleTap(button(page, '提交'));
  await expectText(page, noNetwork);
  await button(page, '提交').tap();
  // The submission may have reached the service although no answer came, so a second one is
  // questioned. It is cancelled, and the cards must be in the store all the same.
  await expectText(page, mayHaveWorked);
  await button(page, '取消').tap();
  for (const _ of ['the form', 'the picker', 'the other form']) await back(page);
  await expect(row(page, '内容：灯下书店会员卡')).toContainText('已保存');
  await expect(page.getByText('我的店铺')).toBeVisible();
  // The later card stands first, with 8 yuan as 800 fen. Two entries mean that neither the double
  // tap nor the second try listed anything twice.
  expect(await offersOf(me)).toMatchObject([{ price: 800 }, { price: 1250 }]);

  await loseLine(page, 'UpdateUserMarketStoreStatus');
  await moveListing(page, '慢火咖啡会员卡', '删除');
  await expectText(page, '更新成功');
  await expect(row(page, '内容：慢火咖啡会员卡')).toBeHidden();
});

test("a visitor searches a store's two shelves and follows it", async ({ page }) => {
  const [me, seller] = await makePeople('顾客', '老板');
  const offer = (name: string, cardType: number) =>
    sandbox.control('listing', { seller: seller.id, name, cardType, price: 1250 });
  const storeId = await offer('最早的卡', CardBagType.CardBagType_Normal);
  for (let at = 0; at < 10; at++) await offer(`书店卡${at}`, CardBagType.CardBagType_Normal);
  await offer('咖啡券', CardBagType.CardBagType_Ticket);
  await offer('书店券', CardBagType.CardBagType_Ticket);
  await signIn(page, me);
  await openScreen(page, 'gotoSellerStore', { storeId });
  await expectText(page, '老板的小店');
  // Eleven are the first card and the ten after it. The two tickets cost the same but stand on the
  // other shelf.
  await scrollToCount(page.getByText('￥12.5元'), 11);

  await tab(page, '会员卡').tap();
  await tab(page, '优惠券').tap();
  await expect(row(page, '咖啡券')).toBeVisible();
  await page.getByPlaceholder('搜索商铺的宝贝').fill('书店');
  await button(page, '搜索').tap();
  await expect(row(page, '咖啡券')).toBeHidden();
  await expect(row(page, '书店券')).toBeVisible();
  // The search typed on the ticket shelf holds for the cards as well, without being sent again:
  // 最早的卡 lacks 书店 in its name and drops out.
  await tab(page, '会员卡').tap();
  await expect(row(page, '书店卡9')).toBeVisible();
  await expect(row(page, '最早的卡')).toBeHidden();

  // The button turns into its opposite once tapped, so a second tap that got through could undo
  // the first.
  await doubleTap(button(page, '关注'));
  await expect(button(page, '已关注')).toBeVisible();
  await back(page);
  await openScreen(page, 'gotoSellerStore', { sellerId: seller.id });
  await button(page, '已关注').tap();
  await expect(button(page, '关注')).toBeVisible();
});

test("a store's code leads whoever scans it to the store", async ({ page, openWindow }) => {
  await signInAsSeller(page);
  await openOwnStore(page);
  await button(page, '店铺二维码').tap();
  const code = await page.getByRole('img', { name: '店铺二维码' }).screenshot();

  const [[visitor], phone] = await Promise.all([makePeople('顾客'), openWindow()]);
  const camera = await giveCamera(phone);
  await signIn(phone, visitor);
  await openExplore(phone);
  await camera.hold(code);
  await expectText(phone, '街角小店');
  await expect(button(phone, '关注')).toBeVisible();
});

test('cards of one activity go on sale together, at one price', async ({ page }) => {
  const me = await signInAsSeller(page);
  const card = { owner: me.id, shop: '慢火咖啡', come_from_id: 'autumn' };
  for (let at = 0; at < 3; at++) await sandbox.control('card', card);
  await switchDevelopmentOn(page, me);
  await expect(homeTab(page)).toBeVisible();
  await openCardBag(page);
  await bagRow(page, /慢火咖啡/)
    .first()
    .tap();
  await button(page, '添加到小店').tap();
  const submit = button(page, /^提\s交$/);
  await submit.tap();
  await expectText(page, '请至少选择一张');
  // The second box is tapped twice and so ends up clear; the first and third stay ticked, which
  // makes the stock of 2 below.
  for (const at of [0, 1, 2, 1]) await page.getByRole('checkbox').nth(at).tap();
  await submit.tap();
  await expectText(page, '请输入正确的价格');
  await page.getByLabel('售价').fill('9.9');
  await submit.tap();
  await expectText(page, '添加成功');
  expect(await offersOf(me)).toMatchObject([{ price: 990, stock: 2 }]);

  await button(page, '已加入小店,去小店管理').tap();
  await moveListing(page, '慢火咖啡会员卡', '删除');
  await expectText(page, '更新成功');
  await back(page);
  // Deleting the listing frees its cards, and the card page that lay below must offer them for
  // sale again.
  await expect(button(page, '添加到小店')).toBeVisible();
});

test('the search for a shop tells a failure from finding nothing', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/503|callGetPOISurrounding/);
  const [me] = await makePeople('顾客');
  await signIn(page, me);
  await openCardBag(page);
  await button(page, '添加会员卡').tap();
  await button(page, /^店铺名称/).tap();
  const search = page.getByPlaceholder('请输入内容');
  await search.fill('没有这家店');
  await expectText(page, '没找到相关门店');

  // An empty answer has its own text above; a failed call must show another, with a way to try
  // again.
  await sandbox.control('serviceFaults', { user: me.id, method: 'GetPOISurrounding', fail: true });
  await search.fill('慢火咖啡');
  await expectText(page, '加载失败');
  await sandbox.control('serviceFaults', { user: me.id });
  // Nothing is typed again: the reload repeats the search for what already stands in the field.
  await button(page, '点击重新加载').tap();
  const branch = button(page, /^慢火咖啡/).first();
  await expect(branch).toBeVisible();
  await doubleTap(branch);
  await expect(button(page, /^店铺名称/)).toContainText('慢火咖啡');
});
