/*
 * Plays the scanner itself: when its camera runs, what it makes of the codes held before it, and
 * how typed codes take the camera's place. Most tests install a played camera before signing in,
 * hold a code up to it and wait for the screen that the code leads to. Where another screen asks
 * for a scan, the test calls the navigation service with a callback and lets a promise carry the
 * result. The last tests look at the pages for scanned goods and for reporting a card's code.
 */
import { ScanCodeType } from '@/core/enumerations';
import { giveCamera, removeCamera } from './steps/camera';
import { newBarCode, newGoods, newPlate, openExplore, scanByHand, typeCode } from './steps/scan';
import {
  back,
  button,
  expect,
  homeTab,
  makeGroup,
  makePeople,
  navigationOf,
  openScreen,
  sandbox,
  signIn,
  test,
} from './support';

test('the tab explains itself once, reads a bar code, and has its camera on only in front', async ({
  page,
}) => {
  const [me] = await makePeople('小满');
  const code = await newGoods('山泉水');
  const camera = await giveCamera(page);
  await signIn(page, me);
  await page.getByRole('tab', { name: '探索' }).tap();
  await expect(page.getByText('探索说明')).toBeVisible();
  expect(await camera.isOn()).toBe(false);
  await button(page, '关闭').tap();
  await expect(button(page, '说明')).toBeVisible();
  // Polled because the camera starts in its own time after the explanation closes.
  await expect.poll(camera.isOn).toBe(true);

  await camera.holdBarCode(code);
  await expect(button(page, '山泉水')).toBeVisible();
  await expect(button(page, '小满的主页')).toBeVisible();
  // Nobody else has scanned these goods, so there is no one to chat with.
  await expect(button(page, '聊天')).toBeHidden();
  await expect.poll(camera.isOn).toBe(false);

  // Taken away before the page closes. Otherwise the camera would find the same code again as soon
  // as it is back on.
  await camera.lower();
  await button(page, '关闭').tap();
  await expect.poll(camera.isOn).toBe(true);
  // Two rounds, since a camera that stops and starts once may still fail to do so the next time.
  for (const _visit of ['first', 'second']) {
    await homeTab(page).tap();
    await expect.poll(camera.isOn).toBe(false);
    await page.getByRole('tab', { name: '探索' }).tap();
    await expect.poll(camera.isOn).toBe(true);
  }

  // A reload drops whatever the page held in memory, so the tab opens here as on a new start.
  await page.reload();
  await page.getByRole('tab', { name: '探索' }).tap();
  await expect(button(page, '手动输入')).toBeVisible();
});

test('a camera that is left while it starts does not stay on', async ({ page }) => {
  const [me] = await makePeople('小满');
  const camera = await giveCamera(page);
  await signIn(page, me);
  // Puts a promise in the way of the camera's start and keeps its `resolve` as a handle, so the
  // test decides when the camera comes up.
  const start = await page.evaluateHandle(() => {
    const { promise, resolve } = Promise.withResolvers<void>();
    playedCamera.start = promise;
    return resolve;
  });
  await openScreen(page, 'gotoQRcode');
  // Waiting for the video makes sure that the scanner has opened before it is left.
  await expect(page.locator('video')).toBeAttached();
  await back(page);
  await expect(page.locator('video')).not.toBeAttached();
  // The camera may start now, after its screen has gone.
  await start.evaluate((resolve) => resolve());
  // Waits until the late stream exists. Without this the next check could pass simply because the
  // camera had not come on yet.
  await expect.poll(() => page.evaluate(() => playedCamera.streams.length)).toBe(1);
  await expect.poll(camera.isOn).toBe(false);
});

test("the codes on one person's screen lead another's camera to her and into her group", async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(/GetSingleFriendInfo/);
  const [me, other] = await makePeople('小满', '安安');
  const group = await makeGroup({ owner: other.id, kind: 'Public', name: '夜跑团' });
  const otherPage = await openWindow();
  const camera = await giveCamera(page);
  await Promise.all([signIn(page, me), signIn(otherPage, other)]);
  // Takes a new picture at each call, because the other page shows a different code the second
  // time.
  const shownCode = () => otherPage.getByRole('img', { name: /二维码/ }).screenshot();

  await openScreen(otherPage, 'gotoQRcode', { addFriend: true });
  await openExplore(page);
  await camera.hold(await shownCode());
  await expect(page.getByText('安安', { exact: true })).toBeVisible();
  // Lowered before going back, so the scanner does not read her code a second time.
  await camera.lower();
  await back(page);

  await back(otherPage);
  await openScreen(otherPage, 'gotoGroupQRCode', { groupDetailInfo: { group_id: group.id } });
  await camera.hold(await shownCode());
  await expect(page.getByText('成功加入此群')).toBeVisible();
  await expect(page.getByText('夜跑团').last()).toBeVisible();
});

test('a code that opens nothing leaves the scanner waiting to go on', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小满');
  const kind = ScanCodeType.ScanCode_Type_GroupChatCode;
  const [gone, water] = [
    await sandbox.control('issueCode', { kind, target: '' }),
    await newGoods('山泉水'),
  ];
  const camera = await giveCamera(page);
  await signIn(page, me);
  await openExplore(page);
  await camera.holdQRCode(gone);
  await expect(button(page, '继续扫描')).toBeVisible();
  // Held up while the scanner is still paused. It is read after 继续扫描 is tapped, which shows that
  // the scanner really goes on.
  await camera.holdBarCode(water);
  await button(page, '继续扫描').tap();
  await expect(button(page, '山泉水')).toBeVisible();
});

test('without a camera codes are typed, and a plate is picked from the specimens', async ({
  page,
}) => {
  const [me] = await makePeople('小满');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate });
  await removeCamera(page);
  await signIn(page, me);
  await scanByHand(page, await newGoods('山泉水'));
  await expect(button(page, '山泉水')).toBeVisible();
  await button(page, '关闭').tap();
  // Closing the goods leads back to the scanner, which has to say why it shows no picture.
  await expect(page.getByText('没有可用的相机')).toBeVisible();

  await button(page, '扫车牌').tap();
  await button(page, '选择样张').tap();
  // The specimen is chosen by the plate of the car recorded above, so that record has to exist
  // first.
  await button(page, plate).tap();
  await expect(button(page, '立即挪车')).toBeVisible();
});

test('the plate camera takes no other code for a plate, and hands a plate to its opener', async ({
  page,
}) => {
  const [me] = await makePeople('小满');
  const plate = newPlate();
  const camera = await giveCamera(page);
  await signIn(page, me);
  const gotos = await navigationOf(page);
  // Not awaited here: the promise settles when the callback is called, which needs the steps
  // below. Awaiting it at once would block the test for good.
  const read = gotos.evaluate(
    (service) => new Promise((callback) => service.gotoPlateNumberRecog({ tag: 0, callback })),
  );
  await camera.holdQRCode('https://www.example.com/');
  await expect(page.getByText('识别错误')).toBeVisible();
  await button(page, '确定').tap();
  // The web address above was turned down without settling `read`, so this plate is the first
  // value the opener receives.
  await camera.holdPlate(plate);
  expect(await read).toBe(plate);
  await expect(homeTab(page)).toBeVisible();
  await expect.poll(camera.isOn).toBe(false);
});

test('the scanner hands its caller a typed text as it is, or goods that the user confirms', async ({
  page,
}) => {
  const [me] = await makePeople('小满');
  const code = await newGoods('山泉水', { price: 1250 });
  await signIn(page, me);
  const gotos = await navigationOf(page);

  const text = gotos.evaluate(
    (service) => new Promise((callback) => service.gotoQRcode({ tag: 0, callback })),
  );
  // Spaces at both ends would vanish if the text were trimmed, and the signs `/?#&` would cut or
  // change it if it went unescaped into an address.
  await typeCode(page, ' SF/12?#& ');
  expect(await text).toBe(' SF/12?#& ');
  await expect(homeTab(page)).toBeVisible();

  const goods = gotos.evaluate(
    (service) => new Promise((callback) => service.gotoQRcode({ invoice: true, callback })),
  );
  await typeCode(page, code);
  // Prices are kept in hundredths: 1250 is shown as 12.5.
  await expect(page.getByText('¥12.5')).toBeVisible();
  // Declining leads back to the scanner and leaves `goods` unsettled, so the same code can be
  // typed again and confirmed.
  await button(page, '返 回').tap();
  await typeCode(page, code);
  await button(page, '确 定').tap();
  // Compares just the fields named here; the result may carry more.
  expect(await goods).toMatchObject({
    code,
    scannerType: 1,
    goodsDetail: { goods_name: '山泉水' },
  });
  await expect(homeTab(page)).toBeVisible();
});

test('scanned goods show their latest comment, and are wished for and recommended', async ({
  page,
}) => {
  const [me, friend] = await makePeople('小满', '安安');
  await sandbox.control('friends', { one: me.id, other: friend.id });
  const code = await newGoods('山泉水', { price: 5, size: '550毫升' });
  // Written one after the other, so 很解渴 is the later comment and the one expected on the page. The
  // price 5 reads as 0.05 there.
  for (const text of ['有点甜', '很解渴']) {
    await sandbox.control('comment', { author: friend.id, code, text });
  }
  await signIn(page, me);
  await openScreen(page, 'gotoQRcode');
  await typeCode(page, code);
  for (const text of ['0.05', '550毫升', '评论(2)', '很解渴']) {
    await expect(page.getByText(text)).toBeVisible();
  }
  await button(page, '心愿清单').tap();
  await expect(page.getByText('添加成功')).toBeVisible();
  expect(await sandbox.control('collected', { person: me.id })).toEqual([[4, '山泉水']]);
  await button(page, '推荐').tap();
  await button(page, /暂\s不/).tap();
  await page.getByText('安安').last().tap();
  await expect(page.getByText('推荐成功')).toBeVisible();
});

test('goods that nobody knows are told apart from goods that could not be asked for', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/503|服务器应答false|Entity check/);
  const [me] = await makePeople('小满');
  await signIn(page, me);
  const goods = { user: me.id, service: 'serviceCommonGoods' };
  // The service fails first, which must offer another try and not pass for goods that nobody
  // knows.
  await sandbox.control('serviceFaults', { ...goods, fail: true });
  await openScreen(page, 'gotoScannerForGoods', { code: newBarCode(), scannerType: 1 });
  await expect(button(page, '点击重新加载')).toBeVisible();
  // The same call without `fail` lifts the fault.
  await sandbox.control('serviceFaults', goods);
  await button(page, '点击重新加载').tap();
  // Now the service answers, but the code is new to it: the page shows a price of zero and no line
  // of comments.
  await expect(page.getByText('0.00')).toBeVisible();
  await expect(page.getByText(/^评论/)).toBeHidden();
});

test("a member card's code is reported with a question of the second page", async ({ page }) => {
  const [me] = await makePeople('小满');
  const card = await sandbox.control('card', { owner: me.id, shop: '慢火咖啡' });
  await signIn(page, me);
  await openScreen(page, 'gotoQRFeedBack', { CardId: card });
  await expect(button(page, '提交')).toBeDisabled();
  await button(page, '12、其他问题').tap();
  await button(page, '提交').tap();
  await expect(page.getByText('提交成功')).toBeVisible();
  // The report keeps the question's text without the number 12、 that the list puts before it.
  expect(await sandbox.control('codeReports', { card })).toEqual(['其他问题']);
});
