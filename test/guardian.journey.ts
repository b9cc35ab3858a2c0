/*
 * Walks through guarding a car by its plate, raising the alarm, and keeping the contacts and
 * relatives who belong to it. The camera and the position are supplied by the tests, and the
 * sandbox is asked what really arrived, since the screen alone cannot prove that a message or a
 * position was sent. Many steps hold back, refuse or lose a call and then check that the page
 * neither blocks the person nor claims something untrue. Held calls hand back a function that lets
 * them go, refused ones a function that mends them, and the order of these around the taps is what
 * each test is about.
 */
import type { Page } from '@playwright/test';
import { giveCamera } from './steps/camera';
import { entry, field, fill, refuse, shown } from './steps/guardian';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  homeTab,
  makePeople,
  openScreen,
  pickPicture,
  row,
  sandbox,
  signIn,
  swipe,
  test,
} from './support';

/**
 * What the sandbox tells of one person's guarding. The newest position is the last in track, and
 * messages holds what the alarm sent.
 */
interface Guardian {
  plate: string;
  track: { latitude: number }[];
  messages: { phone: string; text: string }[];
}

const guardianOf = (owner: string) => sandbox.control<Guardian>('guardian', { owner });

/**
 * Sends no position itself: it moves the browser and polls until the app has uploaded the new
 * place. The longitude stays the same, so each call needs a latitude other than the last, as with
 * 31.24 and then 31.25; a repeated one would pass on the old point.
 */
async function driveTo(page: Page, owner: string, latitude: number) {
  await page.context().setGeolocation({ latitude, longitude: 121.47 });
  await expect.poll(async () => (await guardianOf(owner)).track.at(-1)?.latitude).toBe(latitude);
}

/**
 * The button has no name of its own to tell the tasks apart, so it is reached from the progress
 * bar through their common parent. Its text changes between 添加 and 查看.
 */
const task = (page: Page, name: string) =>
  page.getByRole('progressbar', { name }).locator('..').getByRole('button');

test.beforeEach(({ allowErrors }) => allowErrors(lostAnswer));

test('a scanned plate is guarded, and the alarm tells where the car is', async ({ page }) => {
  const [me] = await makePeople('小安');
  await sandbox.control('guardianContact', { owner: me.id, phone: '13800007777' });
  const camera = await giveCamera(page);
  await signIn(page, me);
  await row(page, '守护').tap();
  await camera.holdPlate('沪A8K215');
  await button(page, '扫车牌').tap();
  await expect(shown(page, /守护中\.+/)).toBeVisible();
  await driveTo(page, me.id, 31.24);

  const mend = await refuse(me.id, 'OneClickAlarm');
  await button(page, '一键报警').tap();
  await expect(shown(page, '报警没有发出')).toBeVisible();
  await button(page, '取消').tap();
  // The fault has to be lifted before the second attempt, or that one would be refused as well.
  await mend();
  await doubleTap(button(page, '一键报警'));
  await expect(shown(page, '已发送短信')).toBeVisible();
  const text = expect.stringMatching(/小安.*沪A8K215.*最后位置：上海市/);
  // The whole list is compared: one message to each number. Neither the refused attempt nor the
  // second of the two quick taps may add another.
  expect((await guardianOf(me.id)).messages).toEqual([
    { phone: '12110', text },
    { phone: '13800007777', text },
  ]);

  await button(page, '历史记录').tap();
  await expect(entry(page, '沪A8K215')).toContainText(/守护中开始于:\d{4}/);
  await back(page);
  await back(page);
  await expect(row(page, '守护')).toContainText('已开始守护，将持续跟踪<沪A8K215>车牌');

  await row(page, '守护').tap();
  await button(page, '关闭守护').tap();
  await button(page, '关闭').tap();
  await expect(shown(page, '扫车牌能守护安全')).toBeVisible();
  expect((await guardianOf(me.id)).plate).toBe('');
});

test('the alarm goes out while the page still waits for its answer', async ({ page }) => {
  const [me] = await makePeople('小安');
  await signIn(page, me);
  // A handler that neither answers nor aborts leaves the request hanging, so the page never learns
  // whether guarding is on. The alarm must work regardless, and scanning is not offered meanwhile.
  await page.route('**/GetUserCurrentProtectInfo', () => {});
  await row(page, '守护').tap();
  await button(page, '一键报警').tap();
  await expect(shown(page, '已发送短信')).toBeVisible();
  await expect(button(page, '扫车牌')).toBeHidden();
});

test('neither an alarm nor a switch that hangs is in the way of dialling', async ({ page }) => {
  const [me] = await makePeople('小安');
  await sandbox.control('guard', { owner: me.id, plate: '沪A8K215' });
  await signIn(page, me);
  await row(page, '守护').tap();
  const letGo = await holdBack(page, /OneClickAlarm/);
  await button(page, '一键报警').tap();
  await expect(button(page, '正在报警…')).toBeVisible();
  // A trial does all the checks of a tap, such as whether something covers the button, without
  // tapping, so nothing is dialled.
  await button(page, '一键急救').tap({ trial: true });
  // Help is offered long before the call is given up.
  await expect(shown(page, '报警可能没有发出')).toBeVisible({ timeout: 8000 });
  await button(page, '取消').tap();
  await expect(button(page, '一键报警')).toBeVisible();
  // The answer comes after the person has closed the warning, and the success still has to be
  // told.
  letGo();
  await expect(shown(page, '已发送短信')).toBeVisible();

  const letStop = await holdBack(page, /ChangeProtectStatus/);
  await button(page, '关闭守护').tap();
  await button(page, '关闭').tap();
  // While the switch is under way the button is gone and cannot be tapped twice, yet the emergency
  // call beside it stays within reach.
  await expect(button(page, '关闭守护')).toBeHidden();
  await button(page, '一键急救').tap({ trial: true });
  letStop();
  await expect(shown(page, '扫车牌能守护安全')).toBeVisible();
});

test('whoever leaves during a switch finds the truth when they come back', async ({ page }) => {
  const [me] = await makePeople('小安');
  const camera = await giveCamera(page);
  await signIn(page, me);
  await row(page, '守护').tap();
  // Held before the plate is shown, because the scan itself sends the call that starts guarding.
  const letStart = await holdBack(page, /ChangeProtectStatus/);
  await camera.holdPlate('沪A8K215');
  await button(page, '扫车牌').tap();
  await expect(button(page, '开启守护')).toBeHidden();
  await expect(shown(page, '扫车牌能守护安全')).toBeVisible();
  await back(page);
  await row(page, '守护').tap();
  await expect(shown(page, '扫车牌能守护安全')).toBeVisible();
  // The page opened anew did not start this switch, but has to show its outcome once the call gets
  // through.
  letStart();
  await expect(button(page, '一键报警')).toBeVisible();
  await expect(button(page, '关闭守护')).toBeVisible();

  await loseLine(page, 'ChangeProtectStatus');
  await button(page, '关闭守护').tap();
  await button(page, '关闭').tap();
  await expect(shown(page, noNetwork)).toBeVisible();
  // The answer was lost, not the request: the page reports the trouble and still shows guarding as
  // off.
  await expect(shown(page, '扫车牌能守护安全')).toBeVisible();
  await back(page);
  await expect(row(page, '守护')).toContainText('守护您和家人的安全健康');
});

test('switching on what is on already does not switch it off', async ({ page }) => {
  const [me] = await makePeople('小安');
  const camera = await giveCamera(page);
  await signIn(page, me);
  await row(page, '守护').tap();
  await button(page, '扫车牌').tap();
  // With the look-up refused and guarding switched on from outside, the page goes on believing it
  // is off. The scan then asks to start what already runs, and must not end it.
  const mend = await refuse(me.id, 'GetUserCurrentProtectInfo');
  await sandbox.control('guard', { owner: me.id, plate: '沪A8K215' });
  await camera.holdPlate('沪A8K215');
  await expect(button(page, '关闭守护')).toBeVisible();
  await mend();
  // A button alone could be wrong; a new position arriving shows that guarding really goes on.
  await driveTo(page, me.id, 31.25);
});

test('guarding goes on sending after a restart, and stops at logout', async ({ page }) => {
  const [me] = await makePeople('小安');
  await sandbox.control('guard', { owner: me.id, plate: '沪A8K215' });
  await signIn(page, me);
  // The guardian page is not opened in this test: positions go out from signing in onwards.
  await driveTo(page, me.id, 31.24);
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
  await driveTo(page, me.id, 31.25);

  // Listening begins before the way to the login page, or the line could be logged before anybody
  // waits for it.
  const stopped = page.waitForEvent('console', (line) => line.text() === 'stop upload');
  await openScreen(page, 'gotoLogin');
  await stopped;
});

test('an emergency contact waits as a draft, raises the score, is changed and deleted', async ({
  page,
}) => {
  const [me] = await makePeople('小安');
  await signIn(page, me);
  await row(page, '守护').tap();
  await button(page, '提升保护指数').tap();
  await task(page, '添加紧急联系人').tap();
  await field(page, '姓名').fill('林妈妈');
  await page.getByRole('combobox', { name: '关系' }).selectOption({ label: '配偶' });
  await button(page, '确定').tap();
  await expect(shown(page, '请填写必要信息')).toBeVisible();
  // Leaving a half-filled form asks what to do with it, and 保存 keeps it as a draft.
  await back(page);
  await button(page, '保存').tap();

  await task(page, '添加紧急联系人').tap();
  await expect(field(page, '姓名')).toHaveValue('林妈妈');
  // The relation is not chosen again. It comes out of the draft, and the 配偶 picked above is shown
  // as 爱人 in the list.
  await fill(page, { 电话: '13800001234', 通讯地址: '青竹巷7号' });
  await doubleTap(button(page, '确定'));
  await expect(shown(page, '50%')).toBeVisible();
  await expect(task(page, '添加紧急联系人')).toHaveText('查看');
  await task(page, '添加紧急联系人').tap();
  await expect(entry(page, '林妈妈')).toContainText('电话:13800001234关系:爱人地址:青竹巷7号');

  // The draft has gone with the contact, and an empty form closes without a question.
  await button(page, '添加').tap();
  await expect(field(page, '姓名')).toHaveValue('');
  await back(page);

  await swipe(entry(page, '林妈妈'));
  await button(page, '修改').tap();
  await field(page, '电话').fill('13900000000');
  await button(page, '确定').tap();
  await expect(entry(page, '林妈妈')).toContainText('电话:13900000000');
  await swipe(entry(page, '林妈妈'));
  await loseLine(page, 'DeleteEmergencyContact');
  await button(page, '删除').tap();
  await expect(shown(page, '还没有紧急联系人数据！快去添加')).toBeVisible();
  await back(page);
  // With the contact gone the task counts as undone again, and 查看 turns back into 添加.
  await expect(task(page, '添加紧急联系人')).toHaveText('添加');
});

test('a related person is entered with a photo, and leaves nothing to the next', async ({
  page,
}) => {
  const [me] = await makePeople('小安');
  await signIn(page, me);
  await openScreen(page, 'gotoGuardianFamilyPage');
  await button(page, '手动录入关联人信息').tap();
  await fill(page, { 名字: '林爸爸', 紧急用药: '硝酸甘油片' });
  await button(page, '确定').tap();
  await expect(shown(page, '请上传一张图片')).toBeVisible();
  await pickPicture(page, button(page, '照片上传'));
  await expect(button(page, '删除图片')).toBeVisible();
  await button(page, '确定').tap();
  await expect(entry(page, '林爸爸')).toBeVisible();

  await button(page, '添加').tap();
  await button(page, '手动添加').tap();
  await expect(field(page, '紧急用药')).toHaveValue('');
  // Back in the list without a question, since nothing was typed into this form.
  await page.goBack();
  await swipe(entry(page, '林爸爸'));
  await button(page, '删除').tap();
  await expect(button(page, '从认领列表中选择')).toBeVisible();
});

test('choosing from the claims keeps those who are on a page not yet seen', async ({ page }) => {
  const [me] = await makePeople('小安');
  const names = ['大姑', '二姑', '三姑', '四姑', '五姑', '六姑', '七姑'];
  for (const name of names) await sandbox.control('familyMember', { owner: me.id, name });
  await signIn(page, me);
  await openScreen(page, 'gotoGuardianFamilyPage');
  await button(page, '从认领列表中选择').tap();
  const claim = (name: string) => page.getByRole('checkbox', { name });
  for (const name of names) await claim(name).tap();
  await button(page, '完成').tap();
  await expect(entry(page, '大姑')).toBeVisible();

  await button(page, '添加').tap();
  await button(page, '从认领列表中选择').tap();
  // Waits until the earlier choice is shown before changing it. Taking 大姑 off must send the others
  // along unchanged, or 六姑 would be lost from the list below.
  await expect(claim('七姑')).toBeChecked();
  await claim('大姑').tap();
  await button(page, '完成').tap();
  await expect(entry(page, '六姑')).toBeVisible();
  await expect(entry(page, '大姑')).toBeHidden();
});

test("a scene's code is offered only while all its fields will do", async ({ page }) => {
  const [me] = await makePeople('小安');
  await signIn(page, me);
  await openScreen(page, 'gotoToolBox');
  await button(page, '老人').tap();
  // A name of one character is not enough: with 林 the hint stays and the button is disabled, with
  // 林奶奶 the code can be made.
  await fill(page, { 姓名: '林', 现居地址: '青竹巷7号', 家人联系方式: '13800001234' });
  await expect(shown(page, '请输入姓名')).toBeVisible();
  await expect(button(page, '生成二维码')).toBeDisabled();
  await field(page, '姓名').fill('林奶奶');
  await button(page, '生成二维码').tap();
  await expect(button(page, '打印')).toBeVisible();
});
