/*
 * Takes new codes for wristbands and cars through binding, reading and unbinding, largely on lines
 * where the answer gets lost or comes late. In those cases the work has been done but the page was
 * not told, so the tests go back and check that the page below shows the true state. The sandbox
 * issues the codes and sets up their owners before anyone signs in, and `scanByHand` brings each
 * code into the app. The last test adds a second person, who must be certified before the medical
 * file opens.
 */
import type { Page } from '@playwright/test';
import { bind, card, newBand, openClaim, openTerritory } from './steps/claim';
import { openHealthFiles } from './steps/guardian';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import { newPlate, scanByHand } from './steps/scan';
import {
  back,
  button,
  drag,
  expect,
  holdBack,
  makePeople,
  messages,
  openScreen,
  pickPicture,
  row,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

/** The code is bound, but no answer comes: the page below says how it stands. */
async function bindUnheard(page: Page, method: string) {
  // The line is broken before the tap, so that the answer to this very request is the one that
  // gets lost.
  await loseLine(page, method);
  await button(page, '绑 定').tap();
  await button(page, '是').tap();
  await sees(page, noNetwork);
  await back(page);
}

test('a band is bound, and shows nothing medical that nobody has entered', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('小周');
  await sandbox.control('familyMember', { owner: me.id });
  await sandbox.control('role', { owner: me.id });
  const code = await sandbox.control('newCode', { kind: 'band' });
  await signIn(page, me);
  await scanByHand(page, code);
  await bindUnheard(page, 'BindCaseReportWithLabel');
  await row(page, '健康病例').tap();
  await sees(page, '未填写');
  // The pattern is tied at both ends and matches only an element whose whole text is a sex or this
  // blood type. It is checked after 未填写 has appeared, when the file is known to be on screen.
  await expect(page.getByText(/^(男|女|A型血)$/)).toHaveCount(0);
});

test('a relative added where the page of a new band says can wear it', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小周');
  const code = await sandbox.control('newCode', { kind: 'band' });
  await signIn(page, me);
  await openTerritory(page);
  // With no relative yet, the family card offers a claim button. Further down the same card has to
  // name the new one.
  await expect(card(page, '家人').getByRole('button', { name: '认领' })).toBeVisible();
  await openHealthFiles(page);
  await button(page, '添加').tap();
  await button(page, '手动输入').tap();
  await page.getByRole('textbox', { name: '姓名' }).fill('周奶奶');
  await button(page, '下一步').tap();
  await button(page, '确定').tap();
  await sees(page, '周奶奶');
  await back(page);
  await openTerritory(page);
  await expect(card(page, '家人')).toContainText('周奶奶');

  await scanByHand(page, code);
  await expect(button(page, '绑 定')).toBeVisible();
  // Leaves the binding page without binding, then asks for the code's page again from the one
  // beneath.
  await page.goBack();
  await button(page, '点击重新加载').tap();
  await bind(page, '绑定成功！现已支持扫码查看！');
  await scanByHand(page, code);
  await sees(page, '周奶奶');
});

test('a move-car code is bound and taken off again, although no answer comes', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('小周');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate });
  const code = await sandbox.control('newCode', { kind: 'moveCar' });
  await signIn(page, me);
  await scanByHand(page, code);
  await sees(page, plate);
  await bindUnheard(page, 'BindSmallProgram');
  // No answer ever said that the binding worked, so the plate and the enabled button must come
  // from asking again.
  await sees(page, plate);
  await expect(button(page, '立即挪车')).toBeEnabled();
  await back(page);

  await openClaim(page, plate);
  await row(page, '认领二维码').tap();
  await page.getByRole('tab', { name: '二维码列表' }).tap();
  const name = page.getByText(/^挪车码/);
  // Pulls the row 120 pixels to the left before 解绑 is tapped.
  await drag(page, name, -120, 0);
  await loseLine(page, 'DeleteCardBrandBindSmallProgram');
  await button(page, '解绑').tap();
  await button(page, '是').tap();
  // The code leaves the list even though the answer to the deletion was lost.
  await expect(name).toHaveCount(0);
});

test('a code is known as bound to whoever went back before the answer came', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小周');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate });
  const code = await sandbox.control('newCode', { kind: 'moveCar' });
  await signIn(page, me);
  await scanByHand(page, code);
  await expect(button(page, '绑 定')).toBeVisible();
  await page.goBack();
  await button(page, '重新加载').tap();
  // Holds the answer back rather than losing it, so that it can arrive after the user has left.
  const letGo = await holdBack(page, /BindSmallProgram/);
  await button(page, '绑 定').tap();
  await button(page, '是').tap();
  // The dialog has to be gone first, or the back key might close it instead of leaving the page.
  await expect(button(page, '是')).toHaveCount(0);
  await page.goBack();
  // While the answer is held, the page below still says that no plate is bound. Releasing it must
  // correct the page without another tap.
  await sees(page, '尚未绑定车牌');
  letGo();
  await sees(page, plate);
});

test("a rescuer is certified, reads a band's health file and writes to the family", async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [owner, rescuer] = await makePeople('家属', '医生');
  const { code } = await newBand(owner.id);
  await signIn(page, rescuer);
  await scanByHand(page, code);
  await sees(page, '紧急联系人: 林小雨（家人）');
  await row(page, '健康病例').tap();
  await sees(page, '尚未认证无法查看！请进行认证');
  await page.getByRole('radio', { name: '警察' }).tap();
  await pickPicture(page, '上传证件照片');
  // The picture alone is not enough under 警察. The form can be sent after the change to 医护人员, with
  // no second upload.
  await expect(button(page, '提交')).toBeDisabled();
  await page.getByRole('radio', { name: '医护人员' }).tap();
  await loseLine(page, 'InsertCertifiedAuthInfo');
  await button(page, '提交').tap();
  await sees(page, noNetwork);
  // The lost answer hid the success, but the state shown is that of a certification under way.
  await sees(page, '认证中');
  await back(page);

  await sandbox.control('review', { of: rescuer.id, approve: false, reason: '照片模糊' });
  await openScreen(page, 'gotoSelectCharacter');
  await sees(page, '照片模糊');
  // Handed in again after the rejection without choosing anything anew, so the earlier role and
  // picture must have been filled in.
  await button(page, '提交').tap();
  await sees(page, '修改成功！请耐心等待');
  await expect(button(page, '提交')).toHaveCount(0);
  // With no `approve` given, the review passes, as 认证通过 shows after the next tap.
  await sandbox.control('review', { of: rescuer.id });
  await row(page, '健康病例').tap();
  await sees(page, '认证通过');
  await back(page);
  await row(page, '健康病例').tap();
  await sees(page, 'B型血');
  await sees(page, /^就诊时间：2025-01-16$/);
  await back(page);
  await button(page, '联系联系人').tap();
  await expect(messages(page)).toContainText('你们在“守护手环”相遇');
  await expect(button(page, '位置 人民广场附近')).toBeVisible();
});
