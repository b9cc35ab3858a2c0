/*
 * Plays what follows when somebody scans a code: people who meet there, a car and its guard, a
 * train's room, a book, a medicine. Each test first puts people and things into the sandbox, then
 * drives one or two signed-in pages, and in places reads the sandbox again to compare the server's
 * state with the screen. Faults are set up before the tap or scan that should run into them, and
 * errors they cause are announced through `allowErrors` at the start of the test.
 */
import type { Page } from '@playwright/test';
import { giveCamera } from './steps/camera';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import { chooseOption, newGoods, newIsbn, newPlate, scanByHand } from './steps/scan';
import {
  back,
  button,
  drag,
  expect,
  holdBack,
  makePeople,
  messages,
  openScreen,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

const card = (page: Page, name: string) => button(page, `${name}的主页`);

test('two people meet at a code, talk, label and befriend each other, until one hides', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  // Announced at the start because an answer is lost on purpose near the end.
  allowErrors(lostAnswer);
  const [me] = await makePeople('小满');
  const other = await sandbox.control('person', { nickname: '安安', self_signature: '你好呀' });
  const code = await newGoods('山泉水', { place: '千岛湖' });
  const otherPage = await openWindow();
  await Promise.all([signIn(page, me), signIn(otherPage, other)]);
  // The other person scans first, so she is already at the code when the first page asks who is
  // there.
  await scanByHand(otherPage, code);
  await expect(card(otherPage, '安安')).toBeVisible();

  await scanByHand(page, code);
  await expect(page.getByText('个性签名: 你好呀')).toBeVisible();
  await expect(page.getByText(/上海市黄浦区\s距您0m/)).toBeVisible();
  await button(page, '聊天').tap();
  await expect(messages(page).getByText('你们在“山泉水”相遇')).toBeVisible();
  await back(page);

  // A chat that is found only after the user has gone on does not open over the next screen.
  const deliver = await holdBack(page, /ContactMeetUser/);
  // The answer is being held back by now, so this tap leaves the search for the chat pending while
  // the page is closed.
  await button(page, '聊天').tap();
  await button(page, '关闭').tap();
  // Released after the close and not before, or the answer would not be late. The steps that
  // follow need the newly scanned page in front.
  deliver();
  await scanByHand(page, code);

  await card(page, '安安').tap();
  await expect(page.getByText('山泉水').last()).toBeVisible();
  await button(page, '还没有标签，快去添加').tap();
  // Sent empty first, to see the refusal, before a label is filled in.
  await button(page, '确定').tap();
  await expect(page.getByText('内容不能为空').last()).toBeVisible();
  await page.getByPlaceholder('最多输入30个字哦').fill('爱喝水');
  await button(page, '确定').tap();
  // The label starts with the count 1 from its making. Choosing it and confirming adds one more,
  // hence the 2 below.
  await button(page, '爱喝水 (1)').tap();
  await button(page, '确定').tap();
  await expect(button(page, '爱喝水 (2)')).toBeVisible();
  await button(page, '发送消息').tap();
  // The chat has been opened before from the code's page. A count of one shows that opening it
  // again from her own page does not announce the meeting twice.
  await expect(messages(page).getByText(/相遇/)).toHaveCount(1);
  await back(page);
  await button(page, '加为好友').tap();
  await button(page, '发送').tap();
  // Sending a request does not make them friends yet, so the button is still offered.
  await expect(button(page, '加为好友')).toBeVisible();
  await back(page);

  await chooseOption(page, '收藏', '更多');
  await expect(page.getByText('收藏成功')).toBeVisible();
  await button(page, '山泉水').tap();
  await expect(page.getByText('千岛湖')).toBeVisible();
  await back(page);
  await button(page, '功能').tap();
  // The toolbar's text is its entries run together: 评论, 问问, 记账, 优惠. One comparison thus checks
  // their order as well as that no other text stands among them.
  await expect(page.getByRole('toolbar', { name: '功能' })).toHaveText('评论问问记账优惠');
  await page.getByLabel('收起').tap();

  // Set before the three taps that follow. Each tap looks for the label that the one before should
  // have left, so a button that stayed put after a lost answer would stop the test there.
  await sandbox.control('loseAnswer', { user: other.id, method: 'ChangeViewStatus' });
  await button(otherPage, '关闭足迹').tap();
  await button(otherPage, '开启足迹').tap();
  await button(otherPage, '关闭足迹').tap();
  await expect(otherPage.getByText('您已关闭您的足迹，其他人不可以看见你了')).toBeVisible();
  await button(page, '关闭').tap();
  // Scanned afresh, so the people are asked for again after the other one has hidden. Now her own
  // card is the one looked for.
  await scanByHand(page, code);
  await expect(card(page, '小满')).toBeVisible();
});

test('the strip of people goes on past the first page', async ({ page }) => {
  const names = Array.from({ length: 12 }, (_, at) => `路人${at + 1}号`);
  const [me, ...others] = await makePeople('小满', ...names);
  const code = await newGoods('山泉水');
  // The scans run one after another on purpose, since the loop below counts on their order. Sent
  // together, they could arrive in any order.
  for (const { id } of others) await sandbox.control('scan', { person: id, code });
  await signIn(page, me);
  await scanByHand(page, code);
  // The latest scan stands first, so the names are walked backwards: 路人12号 at index 0, down to
  // 路人1号 at index 11.
  for (const [at, name] of names.toReversed().entries()) {
    await expect(card(page, name)).toBeVisible();
    // The twelfth person is the last, and there is no 路人0号 to wait for or drag to.
    if (at === 11) break;
    // Waits for the next person before dragging: at index 0 that is 11 - 0, 路人11号. Without the
    // wait a drag could run against the end of what has been loaded. The closing 号 keeps 路人1号 from
    // matching 路人11号.
    await expect(page.getByText(`路人${11 - at}号`)).toBeAttached();
    await drag(page, card(page, name), -170, 0);
  }
});

test('a plate before the camera: its owner is asked to move, the car guarded and corrected', async ({
  page,
  openWindow,
}) => {
  const [me, owner] = await makePeople('小满', '老周');
  const plate = newPlate();
  // Model and colour are set here because the correction form is later checked against them.
  await sandbox.control('car', { owner: owner.id, plate, models: '三厢', color: '米色' });
  await sandbox.control('scan', { person: owner.id, code: plate });
  const ownerPage = await openWindow();
  const camera = await giveCamera(page);
  await Promise.all([signIn(page, me), signIn(ownerPage, owner)]);
  await button(page, '更多操作').tap();
  await page.getByRole('menuitem', { name: '扫车牌' }).tap();
  await camera.holdPlate(plate);

  await button(page, '立即挪车').tap();
  await expect(page.getByText('发送成功')).toBeVisible();
  // Read in the owner's own window: 发送成功 on the first page alone would not show that the request
  // reached him.
  await expect(ownerPage.getByText(/挪车/).first()).toBeVisible();
  await expect(page.getByText('老周', { exact: true })).toHaveCount(1);
  await button(page, '开启守护').tap();
  await expect(page.getByText('已开启守护')).toBeVisible();
  // The toast speaks for the page, this for the server's record of which car is guarded.
  expect((await sandbox.control('profile', me)).protect_car_brand).toBe(plate);

  // The form begins with the car's own values: a new model does not repaint it.
  await chooseOption(page, '纠错');
  await expect(page.getByLabel('填写颜色')).toHaveValue('米色');
  // The model is emptied to make the form incomplete and have it refused.
  await page.getByLabel('型号').fill('');
  await button(page, '确定').tap();
  await expect(page.getByText('请确认提交信息完整')).toBeVisible();
  // The notice has a 确定 of its own on top of the form's, so the last one closes the notice. It
  // must be gone before the form can be sent again.
  await button(page, '确定').last().tap();
  await expect(page.getByText('请确认提交信息完整')).toBeHidden();
  await page.getByLabel('型号').fill('两厢');
  await button(page, '确定').tap();
  await expect(page.getByText('提交成功').last()).toBeVisible();
  // Opens the car itself to see both halves of the correction: the model has changed and the
  // untouched colour has not.
  await button(page, plate).tap();
  await expect(page.getByText('大众  两厢')).toBeVisible();
  await expect(page.getByText('米色')).toBeVisible();
});

test('a claimed car whose look-up got no answer is not taken for an unclaimed one', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me, owner] = await makePeople('小满', '老周');
  const plate = newPlate();
  await sandbox.control('car', { owner: owner.id, plate });
  await sandbox.control('scan', { person: owner.id, code: plate });
  // Names one method for one user. Sent with `fail` it sets the fault, and sent again without it,
  // further down, it lifts it.
  const lookUp = { user: me.id, method: 'GetCarBrandDetailByCodeId' };
  await sandbox.control('serviceFaults', { ...lookUp, fail: true });
  await signIn(page, me);
  await scanByHand(page, plate);
  await sees(page, '没能查到这辆车的车主');
  await chooseOption(page, '印象');
  // A check for something hidden also passes on a page that has not loaded yet. The message
  // awaited above makes sure that the failed look-up has been dealt with first.
  await expect(page.getByText('还没有车主认领，快去认领')).toBeHidden();
  await sandbox.control('serviceFaults', lookUp);
  await button(page, '点击重新加载').tap();
  await expect(button(page, '立即挪车')).toBeVisible();
  // Once the look-up is answered, the owner appears exactly once, so the reload has not added a
  // second card.
  await expect(card(page, '老周')).toHaveCount(1);
});

test('the guard on a page stands as the server has it, after a lost answer and another car', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('小满');
  const [plate, other] = [newPlate(), newPlate()];
  // A function, so that each use reads the guard anew and not as it was at the start.
  const guardian = () => sandbox.control('guardian', { owner: me.id });
  await signIn(page, me);
  await scanByHand(page, plate);
  await loseLine(page, 'ChangeProtectStatus');
  await button(page, '开启守护').tap();
  await sees(page, noNetwork);
  // The answer was lost, but the server had already carried out the change, as the next line
  // confirms. The button has to follow the server and not the failed call.
  await expect(button(page, '关闭守护')).toBeVisible();
  expect((await guardian()).plate).toBe(plate);
  await page.context().setGeolocation({ latitude: 31.25, longitude: 121.47 });
  // The position arrives in its own time, so the track is polled. While it is still empty,
  // `at(-1)?.` gives undefined and the poll goes on.
  await expect.poll(async () => (await guardian()).track.at(-1)?.latitude).toBe(31.25);

  await openScreen(page, 'gotoExploreGoodsList', { code: other, scannerType: 2 });
  // The first car's page remains underneath with buttons of the same names, so `last()` picks the
  // page on top.
  await button(page, '开启守护').last().tap();
  await expect(button(page, '关闭守护').last()).toBeVisible();
  await button(page, '关闭').last().tap();
  // Back on the first car's page, which was opened while that car was guarded. It has to notice
  // that the guard has since moved to the other car.
  await expect(button(page, '开启守护')).toBeVisible();
  expect((await guardian()).plate).toBe(other);
});

test('a guard whose state cannot be read stays as it is', async ({ page, allowErrors }) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小满');
  const plate = newPlate();
  await sandbox.control('guard', { owner: me.id, plate });
  const read = { user: me.id, method: 'GetIsProtect' };
  // The service answers here, but with a refusal, unlike the faults above that use `fail`.
  await sandbox.control('serviceFaults', { ...read, refuse: '暂时查不到' });
  await signIn(page, me);
  // Typed in small letters, though the guard was set with the plate as it was made. Both must lead
  // to the same car.
  await scanByHand(page, plate.toLowerCase());
  await expect(card(page, '小满')).toBeVisible();
  await chooseOption(page, '印象');
  // Nobody owns this car, so the invitation to claim it is right here. In the look-up test above
  // the same words would be wrong.
  await expect(page.getByText('还没有车主认领，快去认领')).toBeVisible();
  await button(page, '关闭守护').tap();
  await expect(page.getByText('暂时查不到')).toBeVisible();
  await expect(button(page, '关闭守护')).toBeVisible();
  // The tap must not have changed anything on the server while the state could not be read.
  expect((await sandbox.control('profile', me)).protect_car_brand).toBe(plate);

  await sandbox.control('serviceFaults', read);
  await button(page, '关闭守护').tap();
  await expect(button(page, '开启守护')).toBeVisible();
  expect((await sandbox.control('profile', me)).protect_car_brand).toBe('');
});

test("a train's room opens once enough people have asked for it", async ({ page }) => {
  const [me, ...others] = await makePeople('小满', '安安', '波波');
  // The person's id makes the code this test's own, so support counted for another run's train
  // does not mix in.
  const code = `https://train.example/${me.id}`;
  const train = await sandbox.control('stock', { shelf: 'trains', code, trainNumber: 'G7' });
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '聊天室');
  await expect(page.getByText('该聊天室需要有3人才能打开,现有1人,还剩2人')).toBeVisible();
  await back(page);
  // Two supporters join the one already counted: 1 + 2 = 3, the number the message above asks for.
  await sandbox.control('chatRoom', { object: train.id, supporters: others.map(({ id }) => id) });
  await chooseOption(page, '聊天室');
  await expect(page.getByText(/G7聊天室/).last()).toBeVisible();
  await expect(messages(page)).toBeVisible();
});

// Makes four tests, one for each place a book may come from. The last two keep the book on the
// site and disturb the database, so the search must get past a source that fails or lags.
for (const [way, source] of [
  ['in the public database', { at: 'database' }],
  ['on the book site', { at: 'site' }],
  ['on the book site while the database is down', { at: 'site', database: 'down' }],
  ['on the book site while the database is slow', { at: 'site', database: 'slow' }],
] as const) {
  test(`a book that nobody knows is found ${way}`, async ({ page, allowErrors }) => {
    // Allowed in all four tests, though not every one of them disturbs a source.
    allowErrors(/503/);
    const [me] = await makePeople('小满');
    const isbn = newIsbn();
    await sandbox.control('outsideBook', { isbn, title: '街角四季', author: '顾青', ...source });
    await signIn(page, me);
    await scanByHand(page, isbn);
    await button(page, '街角四季').tap();
    for (const text of ['书籍详情', '名字: 顾青', isbn]) {
      await expect(page.getByText(text).last()).toBeVisible();
    }
  });
}

test("a medicine's page leads to its leaflet", async ({ page }) => {
  const [me] = await makePeople('小满');
  const code = `8${newIsbn()}000000`;
  await sandbox.control('stock', { shelf: 'medicines', code, goods_name: '含片', usage: '含服' });
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '说明书');
  // Of the leaflet's sections just the usage was stocked. The other three have to say that there
  // is nothing to show.
  await expect(page.getByText('暂无信息')).toHaveCount(3);
  await button(page, /用法用量\s*含服/).tap();
  await expect(button(page, /用法用量/)).toHaveAttribute('aria-expanded', 'true');
});

test.describe('without the right to locate', () => {
  // Replaces the permissions for this group: the camera stays allowed, the position is left out.
  test.use({ permissions: ['camera'] });

  test('the page says why nobody is there, and finds them once it may', async ({
    page,
    context,
  }) => {
    const [me, other] = await makePeople('小满', '安安');
    const code = await newGoods('山泉水');
    await sandbox.control('scan', { person: other.id, code });
    // Her own scan is a hidden one, which is why the button offers 开启足迹 once the page can show it.
    await sandbox.control('scan', { person: me.id, code, isHidden: true });
    await signIn(page, me);
    await openScreen(page, 'gotoExploreGoodsList', { code, scannerType: 1 });
    await expect(page.getByText('需要您的位置，才能看到在这里相遇的人')).toBeVisible();
    await expect(button(page, '关闭足迹')).toBeHidden();
    const calls: string[] = [];
    // Attached after the first failed load, so the list holds calls from here on. Cutting up to
    // the last slash leaves the method's name.
    page.on('request', (request) => calls.push(request.url().replace(/.*\//, '')));
    await context.grantPermissions(['geolocation']);
    await button(page, '点击重新加载').tap();
    await expect(card(page, '安安')).toBeVisible();
    // The address that was found for this reading has started no second one.
    const [first, second] = calls.filter((name) => name.includes('Meet'));
    // The first two names with `Meet` are compared in order. A reading begun twice would put
    // `GetMeetInfo` in the second place and fail.
    expect([first, second]).toEqual(['GetMeetInfo', 'GetUserMeetSimplePersonalInfo']);
    await expect(button(page, '开启足迹')).toBeVisible();
  });
});
