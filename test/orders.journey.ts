/*
 * Drives the shop's pages in a browser through the life of an order: buying, paying, cancelling,
 * shipping, receiving, evaluating and refunding. Each test signs in a person, puts the goods,
 * orders or addresses it needs into the sandbox, and then taps as a buyer would; the sandbox also
 * plays the seller and the passing of time. Results are read from the page and, where that proves
 * too little, from the orders or the balance that the sandbox keeps. Several tests lose the answer
 * to a request on purpose, so that the page must find out by itself what became of it. The sandbox
 * counts in cents and the page in yuan: a balance of 5000 less ¥15 leaves 3500.
 */
import type { Page } from '@playwright/test';
import { OrderState, OrderType, VirtualType } from '@/core/orderStates';
import { loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { backToTabs, openFromMine } from './steps/mine';
import {
  fillPassenger,
  makeOrder,
  offerCard,
  offerFlight,
  orderButton,
  orderRow,
} from './steps/order';
import { scrollToCount } from './steps/store';
import { expectMoney, signInWith, typePayPassword } from './steps/wallet';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  messages,
  openScreen,
  type Person,
  pickPicture,
  sandbox,
  sees,
  test,
} from './support';

const S = OrderState;
/**
 * Shared by several tests, which spread it when they need another name. Postage is not free, so
 * this parcel costs ¥18 at the cashier.
 */
const parcel = { name: '帆布包', isPosted: true, isPostFree: false };

/**
 * More than one tab can match a name; the last one in the document is tapped.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).last().tap();
/**
 * Reads the orders from the sandbox and not from the page, so it also shows a duplicate or a
 * missing order that the page would not reveal.
 */
const kept = ({ id }: Person) => sandbox.control<object[]>('orders', { of: id });

/**
 * Goes back to the tabs first, so a test can call it from a page further in. The default entry
 * opens the full list; the other entries passed here, such as 待付款 or 售后, open a part of it.
 */
async function openOrders(page: Page, entry = '查看更多订单 >>') {
  await backToTabs(page);
  await openFromMine(page, entry);
}

async function openDetails(page: Page, goods: string) {
  await openOrders(page);
  await orderRow(page, goods).getByText(`卡的内容：${goods}`).tap();
}

/**
 * Waits for the delete button, so that a form sent right after this call already has its picture.
 */
async function addPicture(page: Page) {
  await pickPicture(page, '添加图片');
  await expect(button(page, '删除图片')).toBeVisible();
}

/**
 * Needs an open cashier and an account with a pay password. The pattern is anchored at both ends,
 * so the amount is checked by the tap itself: 15 matches ¥15 but neither ¥150 nor ¥15.5.
 */
async function pay(page: Page, yuan: number) {
  await button(page, new RegExp(`^确认支付\\s¥${yuan}$`)).tap();
  await typePayPassword(page);
  await sees(page, '支付成功');
}

// The cashier learns by a refusal that it needs the pay password, and answers are lost on purpose.
test.beforeEach(({ allowErrors }) =>
  allowErrors(new RegExp(`fail code=7005|${lostAnswer.source}`)),
);

// The totals follow from ¥10 a piece, ¥8 postage and a ticket worth ¥13: two pieces cost 28, or 15
// with the ticket; one piece costs 18, or 5 with the ticket.
test('a posted card is bought with a ticket, and the first address added on the way', async ({
  page,
}) => {
  const me = await signInWith(page, { balance: 5000 });
  const { storeId: id, goodsName: title } = await offerCard(me);
  await openScreen(page, 'gotoOrvaneCardDetail', { id, title });
  await button(page, '立即购买').tap();
  await sees(page, '有效期至：2026-01-01至2099-12-31');
  await button(page, '提交订单').tap();
  await sees(page, '请选择收货地址');
  await button(page, '添加收货地址').tap();
  await button(page, '新增地址').tap();
  await page.getByPlaceholder('收货人姓名').fill('林小雨');
  await page.getByPlaceholder('联系号码').fill('13800001234');
  await button(page, /^所在地区/).tap();
  await button(page, '确定').tap();
  await page.getByLabel('详细地址').fill('花园路1号');
  await button(page, '保存').tap();
  await page.getByRole('group', { name: '林小雨' }).getByText('林小雨').tap();
  await sees(page, '收货人: 林小雨');

  const total = page.getByText('合计金额：');
  await button(page, '增加数量').tap();
  // Two pieces are all there is, so this second tap leaves the count at 2 and only brings the
  // message.
  await button(page, '增加数量').tap();
  await sees(page, '不能超过最大值');
  // Each round checks the total and then taps the ticket: 28 without it, 15 with it, 28 without it
  // again. The third tap leaves it ticked, which the later totals of 15 and 5 depend on.
  for (const amount of ['28.00', '15.00', '28.00']) {
    await expect(total).toContainText(`￥${amount}`);
    await page.getByRole('checkbox', { name: '灯下书店优惠券' }).tap();
  }
  // The address book is changed in between: the parcel goes where the page says.
  await button(page, /^收货人/).tap();
  await page.getByRole('group', { name: '林小雨' }).getByRole('button', { name: '编辑' }).tap();
  await page.getByLabel('详细地址').fill('花园路2号');
  await button(page, '保存').tap();
  await sees(page, /花园路2号/);
  await back(page);
  await sees(page, /收货地址.*花园路2号/);
  await expect(total).toContainText('￥15.00');

  // A count beyond the stock is put right by the tap, which orders nothing yet.
  await page.getByLabel('数量', { exact: true }).fill('1');
  await expect(total).toContainText('￥5.00');
  // The field accepts 12, and the submit tap brings it down to the stock of 2, hence 2 × 10 + 8 −
  // 13 = 15. The buyer gets to see the corrected total before anything is ordered.
  await page.getByLabel('数量', { exact: true }).fill('12');
  await button(page, '提交订单').tap();
  await expect(total).toContainText('￥15.00');
  expect(await kept(me)).toEqual([]);
  await loseLine(page, 'CreateOrder');
  // Two quick taps must still make one order. The lost answer leaves the form open, unable to tell
  // whether the order was made.
  await doubleTap(button(page, '提交订单'));
  await sees(page, noNetwork);
  // The order stands and holds the ticket; the corrected form does not take it for its own.
  await button(page, '减少数量').tap();
  // One piece now costs the full 18, since the ticket belongs to the order made before.
  await expect(total).toContainText('￥18.00');
  await button(page, '提交订单').tap();
  await sees(page, mayHaveWorked);
  await button(page, '查看订单').tap();
  // The earlier order keeps its own terms, two pieces with the ticket for ¥15, whatever the form
  // says by now.
  await expect(orderRow(page, '九折会员卡')).toContainText('￥15');
  await back(page);
  await expect(total).toContainText('￥18.00');

  // The unpaid order holds the last pieces.
  await button(page, '提交订单').tap();
  // Insisting on a second order still makes none: the server points to the unpaid one, and that is
  // the order paid below.
  await button(page, '仍要提交').tap();
  await sees(page, '您有一笔该商品的订单待付款，是否查看？');
  await button(page, '查看订单').tap();
  await button(page, '去支付').tap();
  await pay(page, 15);
  await sees(page, '待发货');
  await back(page);
  await expectMoney(me, { balance: 3500 });

  await openOrders(page);
  // The s flag lets the dot match line breaks, so state, amount and refund button must follow one
  // another in this order within the row.
  await expect(orderRow(page, '九折会员卡')).toHaveText(/待发货.*实际支付￥15申请退款/s);
});

test('a price that has risen since the page was read is agreed to before the cashier opens', async ({
  page,
}) => {
  const me = await signInWith(page, { balance: 5000 });
  // Only the price handed to the page is lowered to 700; the sandbox still sells at its own. That
  // is how the page comes to show an outdated price.
  const shown = { ...(await offerCard(me)), price: 700 };
  await sandbox.control('address', { owner: me.id });
  await openScreen(page, 'gotoConfirmedOrder', shown);
  await button(page, '提交订单').tap();
  await sees(page, '价格有变，现需支付18元，是否继续？');
  await button(page, '取消').tap();
  await sees(page, '订单取消成功');
  await expect(button(page, '提交订单')).toBeHidden();
  // The order exists before the buyer is asked about the price, so declining has to cancel it. The
  // array must match in length too: exactly one order is left, and it is cancelled.
  expect(await kept(me)).toMatchObject([{ state: S.OrderCanceled }]);

  await openScreen(page, 'gotoConfirmedOrder', shown);
  await button(page, '提交订单').tap();
  await button(page, '去支付').tap();
  await pay(page, 18);
});

// A held request stands for a slow one: the test leaves the page while it is under way and ends
// the hold by calling the function that holdBack returned. Each hold has to be in place before the
// tap that sends the request.
test('who leaves the cashier in the middle of a payment is not charged again', async ({ page }) => {
  const me = await signInWith(page, { balance: 9000 });
  const card = await offerCard(me);
  await sandbox.control('address', { owner: me.id });
  await openScreen(page, 'gotoConfirmedOrder', card);
  const submit = button(page, '提交订单');
  const confirm = button(page, /^确认支付/);
  await submit.tap();

  // The server asks for the pay password by then: nobody is there to be asked.
  const ask = await holdBack(page, /\/Pay$/);
  await confirm.tap();
  await page.goBack();
  await submit.tap();
  ask();
  await confirm.tap();
  await sees(page, '请输入支付密码');
  // Within this test the name pay means this release function and hides the helper above.
  const pay = await holdBack(page, /\/Pay$/);
  // The wait begins before the password is typed, because a request sent earlier than the wait
  // would be missed. Awaiting it afterwards makes sure that the payment has left the page before
  // the test goes back.
  const sent = page.waitForRequest(/\/Pay$/);
  await typePayPassword(page);
  await sent;
  await page.goBack();
  // Opens the cashier again while the first payment is still under way. Once that one succeeds,
  // both cashier and form must close, with nothing left to pay a second time.
  await submit.tap();
  pay();
  await sees(page, '支付成功');
  await expect(submit).toBeHidden();
  await expect(confirm).toBeHidden();
  // 9000 − 1800 = 7200: the card was charged once.
  await expectMoney(me, { balance: 7200 });

  // One that is paid late closes no other purchase.
  const other = await offerCard(me);
  await openScreen(page, 'gotoConfirmedOrder', other);
  await submit.tap();
  await confirm.tap();
  await sees(page, '请输入支付密码');
  const payLate = await holdBack(page, /\/Pay$/);
  const sentLate = page.waitForRequest(/\/Pay$/);
  await typePayPassword(page);
  await sentLate;
  await page.goBack();
  // The first step back leaves the cashier and the second the form, so this payment has no page of
  // its own left when it ends.
  await page.goBack();
  await expect(submit).toBeHidden();
  await openScreen(page, 'gotoConfirmedOrder', await offerCard(me));
  await submit.tap();
  await expect(confirm).toBeVisible();
  await page.goBack();
  payLate();
  await sees(page, '支付成功');
  // The form of the other purchase must still be there and able to open its cashier after the late
  // success.
  await submit.tap();
  await expect(confirm).toBeVisible();

  // Whoever has left the form hears that there is an order.
  await openScreen(page, 'gotoConfirmedOrder', await offerCard(me));
  const order = await holdBack(page, /\/CreateOrder$/);
  const ordered = page.waitForRequest(/\/CreateOrder$/);
  await submit.tap();
  await ordered;
  await page.goBack();
  order();
  await sees(page, '订单已提交，请查看订单');
});

test('unpaid orders are paid, cancelled and deleted, and a long list goes on', async ({ page }) => {
  const me = await signInWith(page, { balance: 5000 });
  for (let at = 1; at <= 10; at++) await makeOrder(me, S.OrderCanceled, { name: `旧货${at}` });
  await makeOrder(me, S.OrderToBePay, { name: '台历' });
  await makeOrder(me, S.OrderToBePay, parcel);
  await openOrders(page, '待付款');
  await orderButton(page, '帆布包', '去支付').tap();
  await pay(page, 18);
  await expect(orderRow(page, '帆布包')).toBeHidden();
  await loseLine(page, 'CancelOrder');
  await orderButton(page, '台历', '取消订单').tap();
  await button(page, '确定').tap();
  // The list is empty although the answer to the cancelling was lost: the page has to learn the
  // new state in another way.
  await sees(page, '暂时没有相关数据');

  await tab(page, '全部');
  await orderRow(page, '台历').getByText('卡的内容：台历').tap();
  await loseLine(page, 'DeleteOrder');
  await button(page, '删除订单').last().tap();
  await button(page, '确定').tap();
  await sees(page, noNetwork);
  await back(page);
  await expect(orderRow(page, '帆布包')).toBeVisible();
  // The deletion went through even though the page reported no network, so the row must be gone on
  // return.
  await expect(orderRow(page, '台历')).toBeHidden();
  // Ten old orders and the paid parcel make 11; the deleted one no longer counts.
  await scrollToCount(page.getByRole('group', { name: /^订单 / }), 11);
  await sees(page, '已加载全部数据');
});

test('a list that has missed pushes is read again after a refusal, and when the line is back', async ({
  page,
}) => {
  let isDeaf = false;
  let cut = () => {};
  // Must be set before signing in, since only sockets opened afterwards are routed. With a handler
  // on the server's side, its messages reach the page only through send, so isDeaf can drop them
  // unnoticed. Each new connection puts its own close into cut.
  await page.routeWebSocket(/\/push/, (line) => {
    line.connectToServer().onMessage((message) => isDeaf || line.send(message));
    cut = () => void line.close();
  });
  const me = await signInWith(page);
  // Makes the order at once but returns the step that lets it time out, so the test can choose the
  // moment.
  const lapse = async (name: string) => {
    const { order_id: order } = await makeOrder(me, S.OrderToBePay, { name });
    return () => sandbox.control('orderStep', { order, step: 'timeOut' });
  };
  // These two are made before the twelve others, and all 14 rows are loaded before the first one
  // lapses.
  const [lapseFirst, lapseSecond] = [await lapse('台历'), await lapse('帆布包')];
  for (let at = 1; at <= 12; at++) await makeOrder(me, S.OrderCanceled, { name: `旧货${at}` });
  await openOrders(page);
  await scrollToCount(page.getByRole('group', { name: /^订单 / }), 14);
  isDeaf = true;
  await lapseFirst();
  // The page still offers to cancel an order that has timed out. The refusal is its only hint to
  // read the list again.
  await orderButton(page, '台历', '取消订单').tap();
  await button(page, '确定').tap();
  // Being in the viewport asks for more than being visible: reading again must not throw the buyer
  // back to the top of the long list.
  await expect(orderButton(page, '台历', '删除订单')).toBeInViewport();
  await lapseSecond();
  // isDeaf stays true, so the new connection brings no pushes either. The second change can only
  // come from reading the list again once the line is back.
  cut();
  await expect(orderButton(page, '帆布包', '删除订单')).toBeInViewport();
});

test('a parcel is followed, received and evaluated', async ({ page, allowErrors }) => {
  allowErrors(/fail code=7006/);
  const me = await signInWith(page);
  const { order_id: order } = await makeOrder(me, S.OrderToBeSend, parcel);
  await openOrders(page, '待确认');
  await sees(page, '暂时没有相关数据');
  // The time in milliseconds gives each run a parcel number of its own.
  const number = String(Date.now());
  await sandbox.control('orderStep', { order, step: 'ship', expressNumber: number });
  await orderButton(page, '帆布包', '查看物流').tap();
  await expect(page.getByRole('listitem')).toHaveText(['待揽件']);
  await back(page);
  await sandbox.control('parcel', { number, hours: 8 });
  await orderButton(page, '帆布包', '查看物流').tap();
  // A list of patterns fixes both number and order: exactly three entries, the latest first.
  await expect(page.getByRole('listitem')).toHaveText([/下一站杭州市/, /转运中心/, /上门揽件/]);
  await back(page);

  await orderButton(page, '帆布包', '确认收货').tap();
  await typePayPassword(page, '000000');
  await sees(page, '支付密码错误');
  await orderButton(page, '帆布包', '确认收货').tap();
  await loseLine(page, 'ConfirmReceipt');
  await typePayPassword(page);
  // Success is expected although the answer to the receipt was lost.
  await sees(page, '收货成功');
  await expect(orderRow(page, '帆布包')).toBeHidden();

  await tab(page, '待评价');
  await orderButton(page, '帆布包', '去评价').tap();
  await expect(button(page, '发布')).toBeDisabled();
  await page.getByPlaceholder('评价宝贝').fill('很结实');
  // The two marks differ, 3 and 4, so that a mix-up of the fields would show in the stored
  // evaluation.
  await page.getByLabel('物流服务3分').tap();
  await page.getByLabel('服务态度4分').tap();
  await page.getByRole('checkbox', { name: '匿名' }).tap();
  await addPicture(page);
  await loseLine(page, 'EvaluateOrder');
  await button(page, '发布').tap();
  await sees(page, '评论成功');
  await expect(orderRow(page, '帆布包')).toBeHidden();
  const evaluation = {
    logistics_service: 3,
    service_attitude: 4,
    is_anonymity: true,
    evaluate_image: [expect.any(String)],
  };
  expect(await kept(me)).toMatchObject([{ state: S.OrderOk, evaluation }]);
});

test('a tracking page that fails, has changed or never answers ends in a text', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/parcels/);
  // Puts the page's timers under the test's control, so that a long wait can be skipped further
  // down.
  await page.clock.install();
  await signInWith(page);
  await page.route('**/parcels', (route) => route.abort());
  await openScreen(page, 'gotoLogisticsInformation', { expressNumber: '7701' });
  await sees(page, '物流信息查询失败');
  // Of several routes for the same address the one added last is used, so the earlier ones need
  // not be removed in between.
  await page.route('**/parcels', (route) => route.fulfill({ body: '<p>请完成验证</p>' }));
  await button(page, '点击重新加载').tap();
  await sees(page, '暂时无法读取物流信息');
  // This one keeps the script from ever reading its result.
  const silent = `<input id="J_SearchInput"><button id="J_SearchBtn"></button>
    <script>setTimeout = () => 0</script>`;
  await page.route('**/parcels', (route) => route.fulfill({ body: silent }));
  await button(page, '点击重新加载').tap();
  await sees(page, '数据请求中...');
  // Moves the page's clock on by 21 seconds without waiting; by then the page must have given up
  // on the answer.
  await page.clock.fastForward(21_000);
  await sees(page, '物流信息查询失败');
  // Removes all three routes at once, so the last attempt gets a real answer.
  await page.unroute('**/parcels');
  await button(page, '点击重新加载').tap();
  await sees(page, '待揽件');
});

test('without a pay password the details offer one once, and then confirm', async ({ page }) => {
  const me = await signInWith(page, { payPassword: undefined });
  await makeOrder(me, S.OrderToBeReceived, parcel);
  await openDetails(page, '帆布包');
  await button(page, '确认收货').last().tap();
  await sees(page, '您未设置支付密码');
  // Closed without an answer, the question comes again.
  await page.goBack();
  await expect(button(page, '取消')).toBeHidden();
  await button(page, '确认收货').last().tap();
  await sees(page, '您未设置支付密码');
  // Cancelling counts as an answer, unlike going back: the next tap confirms the receipt without a
  // password.
  await button(page, '取消').tap();
  await button(page, '确认收货').last().tap();
  await sees(page, '收货成功');
  await expect(button(page, '评价')).toBeVisible();

  // A finger that taps twice meets the next order's button in the first one's place.
  await makeOrder(me, S.OrderToBeReceived, parcel);
  await makeOrder(me, S.OrderToBeReceived, { ...parcel, name: '水壶' });
  await openOrders(page, '待确认');
  // No question about the password is expected here, so the answer given on the details page must
  // also hold for the list.
  await doubleTap(orderButton(page, '水壶', '确认收货'), 400);
  await expect(orderRow(page, '水壶')).toBeHidden();
  // This works only if the second of the two taps has not confirmed the parcel that moved up.
  await orderButton(page, '帆布包', '确认收货').tap();
  await expect(orderRow(page, '帆布包')).toBeHidden();
});

test('a refund of what was paid is asked for, refused, and asked for again', async ({ page }) => {
  const me = await signInWith(page, { balance: 500 });
  const ticket = await sandbox.control('ticket', { owner: me.id, shop: '青禾', discount: 500 });
  const goods = { name: '储值卡', shopName: '青禾' };
  const { order_id: order, seller_shop_id: seller } = await makeOrder(me, S.OrderToBeSend, goods, {
    ticket,
    way: 0,
  });
  const submit = button(page, /^提\s交$/);
  // Used for both applications. Submitting stays disabled until a reason is chosen; the optional
  // fill adds details just before the form is sent, and the second application goes without them.
  const apply = async (fill?: () => Promise<void>) => {
    await button(page, /^仅退款/).tap();
    await expect(submit).toBeDisabled();
    await button(page, /^退款原因/).tap();
    await button(page, '卖家缺货').tap();
    await fill?.();
    await submit.tap();
    await expect(submit).toBeHidden();
    await back(page);
  };
  await openOrders(page, '待接单');
  await orderButton(page, '储值卡', '申请退款').tap();
  await apply(async () => {
    await page.getByLabel('退款说明:').fill('等不及了');
    // The refused text replaces nothing: the stored statement further down still has the words
    // filled in before it.
    await page.getByLabel('退款说明:').fill('长'.repeat(80));
    await sees(page, '不能超过80个字');
    await addPicture(page);
    // Set as the last step of fill, right before the submit tap. The form must close even though
    // this answer is lost.
    await loseLine(page, 'BuyerLaunchRefund');
  });
  const statement = { refuse_detail: '等不及了', voucher_image: [expect.any(String)] };
  expect(await kept(me)).toMatchObject([{ refund: { amount: 500, statement } }]);

  await openOrders(page, '售后');
  await expect(orderRow(page, '储值卡')).toContainText('已申请退款');
  const evidence = await sandbox.control('evidence', { owner: seller, count: 1 });
  await sandbox.control('orderStep', {
    order,
    step: 'refuseRefund',
    explanation: '明天就发',
    evidence,
  });
  await orderButton(page, '储值卡', '拒绝原因').tap();
  await sees(page, '明天就发');
  await expect(page.locator('img[src*=DowandIamge]')).toHaveCount(1);
  await button(page, '再次申请').tap();
  await apply();
  await back(page);
  // The list is open when the seller agrees, and its row must change without being opened again.
  await sandbox.control('orderStep', { order, step: 'agreeRefund' });
  await expect(orderRow(page, '储值卡')).toContainText('退款完成');
  // The refund of 500 covers the money paid and not the ticket's 500, which would have raised the
  // balance further.
  await expectMoney(me, { balance: 500 });
});

test('virtual goods show in the form that their seller chose', async ({ page }) => {
  const me = await signInWith(page);
  // The locators are only looked up when they are expected, so they can be built before any page
  // shows them. The exact match for the card number keeps it from finding the goods' name, which
  // contains the same digits.
  const deliveries = [
    [VirtualType.VirtualType_BarCode, 'AB12', page.getByRole('img', { name: '条形码' })],
    [VirtualType.VirtualType_BarCode, 'AB-12', page.getByText('该条码不可用,请及时联系卖家')],
    [VirtualType.VirtualType_QRCode, '取货码 7', page.getByRole('img', { name: '二维码' })],
    [VirtualType.VirtualType_CardNumber, '6222 0001', page.getByText('6222 0001', { exact: true })],
    [VirtualType.VirtualType_BarCode, '', page.getByText('发货内容无法读取')],
  ] as const;
  for (const [contentType, content, shown] of deliveries) {
    // The content is part of the name because the orders of earlier rounds stay in the list.
    const name = `券${content}号`;
    await makeOrder(me, S.OrderToBeReceived, { name }, { content, contentType });
    await openOrders(page);
    await orderButton(page, name, '查看卡密').tap();
    await expect(shown).toBeVisible();
  }
});

test('the details count down, follow the seller, and send their card once', async ({ page }) => {
  const me = await signInWith(page);
  const { order_id: order, order_number } = await makeOrder(me, S.OrderToBeSend, parcel);
  await openDetails(page, '帆布包');
  // Just under three days remain after the order is made. Once it is shipped, the open page must
  // change to the longer term by itself.
  await sees(page, /订单还剩2天23时.*自动取消并退款/);
  await sandbox.control('orderStep', { order, step: 'ship' });
  await sees(page, /订单还剩9天.*自动确认/);

  const card = messages(page).getByText('帆布包');
  await button(page, '联系卖家').tap();
  await expect(card).toBeVisible();
  await back(page);
  await button(page, '联系卖家').tap();
  await card.tap();
  await sees(page, `订单编号：${order_number}`);
  await back(page);
  // Contacting the seller twice, and opening the order from the card in between, must leave a
  // single card in the chat.
  await expect(card).toHaveCount(1);
});

test('a parcel is sent to no address that has left the book', async ({ page }) => {
  const me = await signInWith(page);
  await sandbox.control('address', { owner: me.id, receive_name: '林小雨' });
  const { order_id: orderId } = await makeOrder(me, S.WaitRandomShopShowGood, parcel);
  const checkouts = [
    ['gotoConfirmedOrder', await offerCard(me)],
    ['gotoSubmitOrder', { orderId }],
  ] as const;
  for (const [goto, params] of checkouts) {
    // Added in every round, because the round before has deleted it.
    await sandbox.control('address', { owner: me.id, receive_name: '老家' });
    await openScreen(page, goto, params);
    await button(page, /收货人: 林小雨/)
      .last()
      .tap();
    const card = page.getByRole('group', { name: '老家' });
    await card.getByText('老家').tap();
    // The chosen address is deleted from the book while the checkout stays open underneath. On
    // return the checkout must have dropped it and show the one that remains.
    await button(page, /收货人: 老家/)
      .last()
      .tap();
    await card.getByRole('button', { name: '删除' }).tap();
    await expect(card).toHaveCount(0);
    await back(page);
    await sees(page, '收货人: 林小雨');
  }
});

test('a prize gets its address', async ({ page }) => {
  const me = await signInWith(page);
  await sandbox.control('address', { owner: me.id, receive_name: '林小雨' });
  await makeOrder(me, S.WaitRandomShopShowGood, parcel);
  await openOrders(page, '待接单');
  await orderButton(page, '帆布包', '填写收货地址').tap();
  await sees(page, '收货人: 林小雨');
  await page.getByLabel('买家留言').fill('要红色的');
  await loseLine(page, 'SetRandomAndWishAddress');
  await button(page, '提交订单').tap();
  await expect(orderRow(page, '帆布包')).toContainText('待发货');
  await expect(orderButton(page, '帆布包', '填写收货地址')).toBeHidden();
  expect(await kept(me)).toMatchObject([{ buyerRemark: '要红色的' }]);
});

test('a draw that is paid and not yet played leads to its own game', async ({ page }) => {
  const me = await signInWith(page);
  const games = { 随机购: OrderType.OrderType_RandomShop, 心愿空间: OrderType.OrderType_WishShop };
  for (const [name, unplayed] of Object.entries(games)) {
    // Both orders exist before the list is opened, so each button has to find its game by its own
    // order's type and not by its place in the list.
    await makeOrder(me, S.BuyerRecharge, { ...parcel, name: `${name}一次` }, { unplayed });
  }
  await openOrders(page, '待接单');
  for (const name of Object.keys(games)) {
    await orderButton(page, `${name}一次`, '去转盘').tap();
    await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
    await page.goBack();
  }
});

test('a flight is ordered once, for the passengers who are left and for no others', async ({
  page,
}) => {
  const me = await signInWith(page, { balance: 1_000_000 });
  const flight = await offerFlight(me);
  await openScreen(page, 'gotoFlightOrder', flight);
  await fillPassenger(page);
  await button(page, '增加数量').tap();
  // The second passenger gets a name and nothing else, which blocks the order until that passenger
  // is removed.
  await page.getByLabel('乘机人姓名').last().fill('王杰');
  await button(page, '提交订单').tap();
  await sees(page, '请填写完整的乘机人信息');
  await button(page, '减少数量').tap();
  await page.getByRole('checkbox', { name: '云海航空优惠券' }).tap();
  await loseLine(page, 'CreateAirlineOrder');
  await button(page, '提交订单').tap();
  await sees(page, noNetwork);
  await button(page, '提交订单').tap();
  // The second tap must warn instead of ordering again; the count of one order below confirms it.
  await sees(page, mayHaveWorked);
  await button(page, '查看订单').tap();
  await button(page, '去支付').tap();
  // The price is in cents, hence the division by 100; the ticket then takes off ¥100.
  await pay(page, flight.ReferencePrice / 100 - 100);
  expect(await kept(me)).toHaveLength(1);

  await openOrders(page);
  await page.getByText(/^航班信息：YH501/).tap();
  await sees(page, 'E12345678');
  // Only the passenger who was left is on the order; the removed one must not have been sent
  // along.
  await expect(page.getByText('乘机人姓名')).toHaveCount(1);
});
