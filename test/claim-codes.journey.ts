import type { Page } from '@playwright/test';
import { newBand, openClaim, sees } from './steps/claim';
import { newPlate, scanByHand } from './steps/scan';
import { pickPicture } from './steps/store';
import {
  back,
  button,
  doubleTap,
  drag,
  expect,
  makePeople,
  messages,
  openScreen,
  row,
  sandbox,
  signIn,
  test,
} from './support';

async function bind(page: Page, success: string): Promise<void> {
  await button(page, '绑 定').tap();
  await button(page, '是').tap();
  await sees(page, success);
  await expect(page.getByRole('tab', { name: '探索' })).toBeVisible();
}

test('a bound code lets a stranger have the car moved', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [owner, stranger] = await makePeople('车主', '路人');
  const [plate, code] = [newPlate(), await sandbox.control('newCode', { kind: 'moveCar' })];
  await sandbox.control('car', { owner: owner.id, plate });
  const street = await openWindow();
  await Promise.all([signIn(page, owner), signIn(street, stranger)]);

  await scanByHand(page, code);
  await sees(page, '此二维码尚未绑定！');
  await page.getByPlaceholder('请输入二维码名称').fill('');
  await button(page, '绑 定').tap();
  await sees(page, '请输入一个二维码名称！');
  await page.getByPlaceholder('请输入二维码名称').fill('后窗');
  await bind(page, '绑定成功！现已支持扫码挪车！');

  await scanByHand(street, code);
  await sees(street, plate);
  await doubleTap(button(street, '立即挪车'));
  await expect(button(street, /^\d\ds$/)).toBeDisabled();
  await page.getByRole('radio', { name: '无法挪车' }).tap();
  await page.getByLabel('原因').fill('人在外地');
  await button(page, '确定').tap();
  await sees(page, '发送成功');
  const answers = await sandbox.control('messageBox', { of: stranger.id });
  expect(answers).toMatchObject([{ text: '车主无法挪车：人在外地' }]);
  expect(await sandbox.control('messageBox', { of: owner.id })).toHaveLength(1);

  await openClaim(page, plate);
  await row(page, '认领二维码').tap();
  await page.getByRole('tab', { name: '二维码列表' }).tap();
  await drag(page, page.getByText('后窗'), -120, 0);
  await button(page, '解绑').tap();
  await button(page, '是').tap();
  await expect(page.getByText('后窗')).toHaveCount(0);
});

test('a band is bound, and shows nothing medical that nobody has entered', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小周');
  await sandbox.control('familyMember', { owner: me.id });
  await sandbox.control('role', { owner: me.id });
  const code = await sandbox.control('newCode', { kind: 'band' });
  await signIn(page, me);
  await scanByHand(page, code);
  await bind(page, '绑定成功！现已支持扫码查看！');
  await scanByHand(page, code);
  await row(page, '健康病例').tap();
  await sees(page, '未填写');
  await expect(page.getByText(/^(男|女|A型血)$/)).toHaveCount(0);
});

test("a rescuer is certified, reads a band's health file and writes to the family", async ({
  page,
}) => {
  const [owner, rescuer] = await makePeople('家属', '医生');
  const { code } = await newBand(owner.id);
  await signIn(page, rescuer);
  await scanByHand(page, code);
  await sees(page, '紧急联系人: 林小雨（家人）');
  await row(page, '健康病例').tap();
  await sees(page, '尚未认证无法查看！请进行认证');
  await page.getByRole('radio', { name: '警察' }).tap();
  await pickPicture(page, '上传证件照片');
  await expect(button(page, '提交')).toBeDisabled();
  await page.getByRole('radio', { name: '医护人员' }).tap();
  await button(page, '提交').tap();
  await sees(page, '提交成功！请耐心等待');
  await expect(button(page, '提交')).toBeDisabled();
  await expect(button(page, '提交')).toHaveCount(0);

  await sandbox.control('review', { of: rescuer.id, approve: false, reason: '照片模糊' });
  await openScreen(page, 'gotoSelectCharacter');
  await sees(page, '照片模糊');
  await button(page, '提交').tap();
  await sees(page, '修改成功！请耐心等待');
  await expect(button(page, '提交')).toHaveCount(0);
  await sandbox.control('review', { of: rescuer.id });

  await back(page);
  await scanByHand(page, code);
  await row(page, '健康病例').tap();
  await sees(page, 'B型血');
  await sees(page, /^就诊时间：2025-01-16$/);
  await back(page);
  await button(page, '联系联系人').tap();
  await expect(messages(page)).toContainText('你们在“守护手环”相遇');
  await expect(button(page, '位置 人民广场附近')).toBeVisible();
});
