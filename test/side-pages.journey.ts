/*
 * Walks through three forms off the main path: the claim of a move-car code, the report of a
 * bicycle and the crystal ball. In each the state of the sending button is checked as fields are
 * filled in. Signing in happens before every test, so a test begins by opening its screen.
 */
import { signInWith } from './steps/wallet';
import { button, expect, homeTab, openScreen, test } from './support';

test.beforeEach(({ page }) => signInWith(page));

test('the claim of a move-car code can be confirmed only while all fields pass', async ({
  page,
}) => {
  await openScreen(page, 'gotoTrafficCodeRecognition');
  // One character shorter than the plate accepted further down, 沪A12345.
  await page.getByLabel('车牌号').fill('沪A1234');
  await page.getByLabel('姓名(行驶证)').fill('林小雨');
  await expect(page.getByText('请输入有效车牌号')).toBeVisible();
  await page.getByLabel('姓名(其他证件)').fill('林小雨');
  await page.getByLabel('手机号码').fill('13800001234');
  // All the other fields are filled by now, so the short plate alone holds the button back.
  await expect(button(page, '确认')).toBeDisabled();
  await page.getByLabel('车牌号').fill('沪A12345');
  await button(page, '重置').tap();
  await expect(page.getByLabel('车牌号')).toHaveValue('沪A12345');
  await expect(button(page, '确认')).toBeEnabled();

  await button(page, '驾驶证').tap();
  // The wait begins before the tap and is awaited after it; begun later, it could miss the
  // chooser.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '图片库').tap();
  await (await chooser).setFiles('assets/icon.png');
});

test('a bicycle is reported with a place and one kind of problem', async ({ page }) => {
  const kind = (name: string) => page.getByRole('radio', { name });
  await openScreen(page, 'gotoParkingSpecification');
  await button(page, '虚拟罚单').tap();
  await kind('故障车').tap();
  await expect(button(page, '提交')).toBeDisabled();
  await page.getByLabel('位置').fill('徐汇区桂花路18号');
  // With a place given, a second tap on the same kind takes the choice back, so the report is
  // still incomplete.
  await kind('故障车').tap();
  await expect(button(page, '提交')).toBeDisabled();
  await kind('乱停乱放').tap();
  // Exactly 120 characters: the notice already comes on reaching the limit. It has to be confirmed
  // before the report can be sent.
  await page.getByPlaceholder('提供更详细的建议').fill('车'.repeat(120));
  await expect(page.getByText('文字不能超过120')).toBeVisible();
  await button(page, '确定').tap();
  await button(page, '提交').tap();
  await expect(button(page, '进入聊天室')).toBeVisible();
});

test('a crystal ball advises on its text, and takes any', async ({ page }) => {
  await openScreen(page, 'gotoCrystalBall');
  await expect(button(page, '上传')).toBeDisabled();
  await page.getByPlaceholder('请填写你的足迹').fill('a');
  await page.getByPlaceholder('请填写你的足迹').blur();
  // The placeholder is not matched by `getByText`, so this finds the advice. It does not stop the
  // upload below.
  await expect(page.getByText('请填写你的足迹')).toBeVisible();
  await button(page, '上传').tap();
  await expect(homeTab(page)).toBeVisible();
});
