/*
 * Hands in the papers that prove a claim to a plate or an address, and follows them through
 * upload, review and renewal. `withCamera` supplies `photograph`, which gives a paper its picture
 * together with the fields to be read from it. Two views are then compared: `documentsOf` asks the
 * sandbox what really arrived, and `draftsOf` looks at what the browser still keeps of unfinished
 * work. A draft should last through leaving the page and go once its papers have arrived or its
 * claim is deleted.
 */
import type { Page } from '@playwright/test';
import { RecogType } from '@/core/documents';
import { openClaim, withCamera } from './steps/claim';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import { newPlate } from './steps/scan';
import {
  back,
  button,
  expect,
  makePeople,
  openScreen,
  pickPicture,
  row,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

const { RecogTypeDrive, RecogTypeIDCardFront, RecogTypeIDCardBack, RecogTypePlate } = RecogType;

const proofRow = (page: Page) => row(page, '相关证明');

/**
 * Reads the first claim only, so each test gives its person a single one. The result is undefined
 * while that claim has no proof.
 */
const documentsOf = async (of: string) =>
  (await sandbox.control('claims', { of }))[0].proof?.documents;

/**
 * Looks at the key names alone. An empty list means that no draft of any claim is left in this
 * browser.
 */
const draftsOf = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes('.draft.')));

test('a plate is proved with its own licence only, and reviewed', async ({ page }) => {
  const [me] = await makePeople('小周');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate, isCertified: false });
  const { photograph } = await withCamera(page);
  await signIn(page, me);
  await openClaim(page, plate);
  await proofRow(page).tap();
  await button(page, '提交').tap();
  await sees(page, '请上传行驶证图片');

  // The licence read here names 京B99999 and not the plate of the claim, so it has to be turned
  // down before the right one is offered.
  await photograph('上传行驶证', RecogTypeDrive, { 号牌号码: '京B99999' });
  await sees(page, '行驶证车牌号与认证车车辆车牌号不符，请重新上传');
  await photograph('上传行驶证', RecogTypeDrive, { 号牌号码: plate });
  await photograph('上传驾驶证', RecogTypePlate, { 性别: '女' });
  await button(page, '提交').tap();
  await sees(page, '提交成功');
  const first = await documentsOf(me.id);
  // The sex read as 女 is stored as 1. The test with the identity card below shows 男 stored as 0.
  expect(first).toMatchObject({
    vehicle_license_identity_number: plate,
    drive_license_sex: 1,
    drive_license_quasi_driving_type: 'C1',
  });
  expect(await draftsOf(page)).toEqual([]);

  // What was handed in comes back whole, and goes again as it is.
  await row(page, plate).tap();
  await expect(proofRow(page)).toContainText('认证中');
  await proofRow(page).tap();
  await sees(page, '系统正在努力审核，请耐心等待');
  await expect(button(page, '更换驾驶证')).toBeVisible();
  await button(page, '提交').tap();
  await expect(proofRow(page)).toHaveCount(0);
  // The second submission must equal the first in every field, so nothing may be lost when the
  // stored papers are loaded into the form again.
  expect(await documentsOf(me.id)).toEqual(first);

  await sandbox.control('review', { of: me.id });
  await row(page, plate).tap();
  await proofRow(page).tap();
  await sees(page, '已经通过审核！');
});

test('nothing is handed in of a document whose picture never arrived', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小周');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate, isCertified: false });
  const { photograph } = await withCamera(page);
  await signIn(page, me);
  await openClaim(page, plate);
  await proofRow(page).tap();
  const uploads = { user: me.id, method: 'UploadCertFile' };
  // Only the upload is refused. The paper can still be read, and the name found on it must not be
  // handed in without its picture.
  await sandbox.control('serviceFaults', { ...uploads, refuse: '系统繁忙' });
  await photograph('上传驾驶证', RecogTypePlate, { 姓名: '周一' });
  await sees(page, '系统繁忙');
  await sees(page, '上传驾照图片失败，请重试');
  // The same user and method without `refuse` lifts the fault again.
  await sandbox.control('serviceFaults', uploads);
  // It is optional: the claim can be proved without it, and the page shows that it is missing.
  await expect(button(page, '上传驾驶证')).toBeVisible();
  await photograph('上传行驶证', RecogTypeDrive, { 号牌号码: plate });
  await button(page, '提交').tap();
  await sees(page, '提交成功');
  // The name 周一 was read from the driving licence, yet its fields arrive empty because the upload
  // failed. The vehicle licence, photographed afterwards, arrives complete.
  expect(await documentsOf(me.id)).toMatchObject({
    vehicle_license_identity_number: plate,
    drive_license_name: '',
    drive_license_quasi_driving_type: '',
  });
  expect(await draftsOf(page)).toEqual([]);
});

test('a draft outlives the back key, and a paper stays until its new picture has arrived', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器应答false/);
  const [me] = await makePeople('小周');
  await sandbox.control('claimAddress', { owner: me.id });
  const home = '上海,上海,徐汇区,幸福路8号2号楼';
  // Leaving out the second argument makes the method work again.
  const refusing = (method: string, refuse?: string) =>
    sandbox.control('serviceFaults', { user: me.id, method, refuse });
  const { photograph } = await withCamera(page);
  await signIn(page, me);
  await openClaim(page, home);
  await proofRow(page).tap();
  await photograph('上传身份证正面', RecogTypeIDCardFront, { 姓名: '周一' });
  await photograph('上传身份证背面', RecogTypeIDCardBack);
  await button(page, '提交').tap();
  await sees(page, '请上传房产证图片');
  // Goes back with two of three papers given. They are not photographed again before the form is
  // accepted, so the draft must have brought them back.
  await page.goBack();
  await expect(button(page, '提交')).toHaveCount(0);
  await proofRow(page).tap();
  await pickPicture(page, '上传房产证明');

  await expect(button(page, '更换房产证明')).toBeVisible();
  // A trial tap only waits until the button could be tapped and does not press it.
  await button(page, '更换房产证明').tap({ trial: true });
  // Replaces a paper that is already there, so 周二 has to take the place of 周一 in what arrives.
  await photograph('更换身份证正面', RecogTypeIDCardFront, { 姓名: '周二', 性别: '男' });
  await button(page, '提交').tap();
  await sees(page, '提交成功');
  const first = await documentsOf(me.id);
  expect(first).toMatchObject({
    front_name: '周二',
    front_sex: 0,
    front_national: '汉族',
    back_issue_authority: '样张市公安局',
  });

  // Nothing is handed in over what could not be read.
  await sandbox.control('review', { of: me.id, approve: false });
  await refusing('GetAddressCertifyInfo', '系统繁忙');
  await row(page, home).tap();
  await expect(proofRow(page)).toContainText('认证失败');
  await proofRow(page).tap();
  await sees(page, '加载失败');
  // The form must not be offered while the stored papers are unknown, since sending it could
  // replace good ones with blanks.
  await expect(button(page, '提交')).toHaveCount(0);
  await refusing('GetAddressCertifyInfo');
  await button(page, '点击重新加载').tap();
  await refusing('UploadCertFile', '系统繁忙');
  // This picture fails to upload, so the submission goes out with the earlier paper. The final
  // comparison still finds 周二 and not 周三.
  await photograph('更换身份证正面', RecogTypeIDCardFront, { 姓名: '周三' });
  await sees(page, '上传身份证正面图片失败，请重试');
  await button(page, '提交').tap();
  await expect(proofRow(page)).toHaveCount(0);
  expect(await documentsOf(me.id)).toEqual(first);
});

test('a draft goes as soon as its papers are known to have arrived', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('小周');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate, isCertified: false });
  const { photograph } = await withCamera(page);
  await signIn(page, me);
  await openClaim(page, plate);
  await proofRow(page).tap();
  await photograph('上传行驶证', RecogTypeDrive, { 号牌号码: plate });
  await loseLine(page, 'AddCertificateFileInfoVer0p1p3');
  await button(page, '提交').tap();
  await sees(page, noNetwork);
  // The page heard no answer and cannot know that the papers arrived, so it has to keep the draft
  // for now.
  expect(await draftsOf(page)).toHaveLength(1);
  await back(page);
  await expect(proofRow(page)).toContainText('认证中');
  // Seeing the claim as 认证中 is proof enough of arrival. The clean-up may follow a little later,
  // hence the polling.
  await expect.poll(() => draftsOf(page)).toEqual([]);
});

// Both pages from which a claim can be deleted must take the draft along, so the same steps run
// once for each.
for (const place of ['present', 'earlier']) {
  test(`a draft goes with its claim, deleted on the ${place} page`, async ({ page }) => {
    const [me] = await makePeople('小周');
    const id = await sandbox.control('claimAddress', {
      owner: me.id,
      address_type: 1,
      company_name: '云杉商贸',
    });
    const { photograph } = await withCamera(page);
    await signIn(page, me);
    await openClaim(page, '云杉商贸');
    await proofRow(page).tap();
    await photograph('上传身份证正面', RecogTypeIDCardFront);
    await expect(button(page, '上传营业执照')).toBeVisible();
    await back(page);
    // Makes sure that there is a draft to lose, or the empty list at the end would prove nothing.
    expect(await draftsOf(page)).toHaveLength(1);
    if (place === 'earlier') {
      await openScreen(page, 'gotoClaimInfoAddressLabel', { data: { id } });
      await sees(page, '我要申请二维码');
      // On the earlier page this tap only opens the question with 再考虑一下. The tap after the block
      // then confirms it, being on the last button of that name.
      await button(page, '删除').last().tap();
      await sees(page, '再考虑一下');
    }
    await button(page, '删除').last().tap();
    await expect.poll(() => draftsOf(page)).toEqual([]);
  });
}
