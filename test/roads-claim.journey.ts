/*
 * One long test follows a plate through two windows, the owner's and a stranger's. The plate is
 * claimed and proved, a QR code is bound to it, the stranger scans the code to have the car moved,
 * and the owner unbinds it. The steps share the plate, the code and both windows, so each relies
 * on the state that the one before has left. The sandbox stands in for the reviewer between the
 * steps.
 */
import { RecogType } from '@/core/documents';
import { bind, card, field, openClaim, openTerritory, withCamera } from './steps/claim';
import { newPlate, openExplore } from './steps/scan';
import {
  back,
  button,
  doubleTap,
  drag,
  expect,
  makePeople,
  row,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

test('a plate is claimed, proved and given a code, by which a stranger has the car moved', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  test.slow();
  // An unbound code is a refusal.
  allowErrors(/服务器应答false/);
  const [owner, stranger] = await makePeople('车主', '路人');
  const [plate, code] = [newPlate(), await sandbox.control('newCode', { kind: 'moveCar' })];
  const street = await openWindow();
  // Each window gets a camera of its own before anybody signs in, so the owner and the stranger
  // can hold up codes independently.
  const [ownCamera, otherCamera] = [await withCamera(page), await withCamera(street)];
  await Promise.all([signIn(page, owner), signIn(street, stranger)]);

  await test.step('the owner claims the plate and proves it', async () => {
    await openTerritory(page);
    await card(page, '车牌').getByRole('button', { name: '认领' }).tap();
    await field(page, '车牌号').fill(plate);
    await button(page, '确定').tap();
    await expect(card(page, '车牌')).toContainText(plate);
    await openClaim(page, plate);
    await row(page, '相关证明').tap();
    await ownCamera.photograph('上传行驶证', RecogType.RecogTypeDrive, { 号牌号码: plate });
    await button(page, '提交').tap();
    await sees(page, '提交成功');
    await expect(row(page, '相关证明')).toHaveCount(0);
    await back(page);
    // Submitting the proof is not enough: the next steps look for 已认证 in both windows, so the
    // review has to come first.
    await sandbox.control('review', { of: owner.id });
  });

  await test.step('the owner binds a new code', async () => {
    await ownCamera.holdQRCode(code);
    await openExplore(page);
    await sees(page, '此二维码尚未绑定！');
    await ownCamera.lower();
    const name = page.getByPlaceholder('请输入二维码名称');
    // The name is emptied on purpose, so that the first tap on 绑 定 is refused before 后窗 is
    // accepted.
    await name.fill('');
    await sees(page, '已认证');
    await button(page, '绑 定').tap();
    await sees(page, '请输入一个二维码名称！');
    await name.fill('后窗');
    await bind(page, '绑定成功！现已支持扫码挪车！');
  });

  await test.step('the stranger asks once, and reads the answer', async () => {
    await otherCamera.holdQRCode(code);
    await openExplore(street);
    await sees(street, plate);
    await otherCamera.lower();
    await expect(street.getByRole('img', { name: '已认证' })).toBeVisible();
    // Two quick taps must count as one request. The countdown disables the button afterwards, and
    // the owner's inbox is checked further down for exactly one 挪车请求.
    await doubleTap(button(street, '立即挪车'));
    await expect(button(street, /^\d\ds$/)).toBeDisabled();

    // The test opens nothing on the owner's page first; the question has to turn up there by
    // itself.
    await page.getByRole('radio', { name: '稍后挪车' }).tap();
    await page.getByLabel('原因').fill('十分钟后到');
    await button(page, '确定').tap();
    await sees(page, '发送成功');
    await expect(page.getByRole('radio')).toHaveCount(0);

    await back(street);
    await street.getByRole('tab', { name: '我的' }).tap();
    await button(street, /消息列表/).tap();
    await sees(street, '车主稍后挪车：十分钟后到');
    await page.getByRole('tab', { name: '我的' }).tap();
    await button(page, /消息列表/).tap();
    await expect(row(page, '挪车请求')).toHaveCount(1);
    await back(page);
  });

  await test.step('the owner takes the code off again', async () => {
    await openClaim(page, plate);
    await row(page, '认领二维码').tap();
    await page.getByRole('tab', { name: '二维码列表' }).tap();
    // A swipe to the left on the code's entry brings out 解绑, which is then confirmed with 是.
    await drag(page, page.getByText('后窗'), -120, 0);
    await button(page, '解绑').tap();
    await button(page, '是').tap();
    await expect(page.getByText('后窗')).toHaveCount(0);
  });
});
