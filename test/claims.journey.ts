/*
 * Drives the claim pages as a user would and checks the outcome on the page and, in many of the
 * tests, also in what the sandbox has stored. Each test makes its own person and looks up claims
 * by that person's id, so claims of other tests do not disturb the counts. Failures are arranged
 * before the tap that meets them: a call is refused, or its answer is lost, and the page must then
 * tell the truth about what was stored. A fault set with `refuse` stays until the same user and
 * method are sent again without it.
 */
import { card, confirmSheet, field, openClaim, openClaimList, openTerritory } from './steps/claim';
import { lineIsBack, loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { chooseOption, newPlate, scanByHand } from './steps/scan';
import {
  back,
  button,
  doubleTap,
  drag,
  expect,
  homeTab,
  makePeople,
  openScreen,
  pickPicture,
  row,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

/**
 * Asks the sandbox anew on each call, so a test can tell one stored claim from two even where the
 * page would show them alike.
 */
const claimsOf = (of: string) => sandbox.control('claims', { of });

test('a home is claimed on the territory page, and becomes a delivery address', async ({
  page,
}) => {
  const [me] = await makePeople('小周');
  await signIn(page, me);
  await openTerritory(page);
  await card(page, '地址').getByRole('button', { name: '认领' }).tap();
  // The form is still empty here. The count of one further down also proves that this attempt
  // stored nothing.
  await button(page, '确定').tap();
  await sees(page, '请按格式完整填写表格');

  await confirmSheet(page, /所在地区/);
  await field(page, '详细地址').fill('幸福路8号2号楼');
  await page.getByRole('radio', { name: '租客' }).tap();
  // What is sent stays in view, whichever section was open in between.
  await page.getByRole('radio', { name: '公司' }).tap();
  // Names match as substrings by default, so without `exact` a longer label that contains 家 would
  // match as well.
  await page.getByRole('radio', { name: '家', exact: true }).tap();
  await expect(page.getByRole('radio', { name: '租客' })).toBeChecked();
  // Two quick taps must leave one claim. The card is awaited before counting, so the count is not
  // read before the claim has been made.
  await doubleTap(button(page, '确定'));
  await expect(card(page, '地址')).toContainText('幸福路8号2号楼租户');
  expect(await claimsOf(me.id)).toHaveLength(1);

  // Picking the pet does not finish the choice: the page then asks for an address entry and offers
  // the address that was claimed above.
  await sandbox.control('claimPet', { owner: me.id });
  await openScreen(page, 'gotoAddOrUpdateAddress', { title: '新增地址' });
  await button(page, '从我的认领中选择').tap();
  await row(page, '黑子').tap();
  await sees(page, '请选择地址条目');
  await button(page, /东城区,幸福路8号2号楼/).tap();
  // Name and phone were typed nowhere in this test; they must come from the signed-in person.
  await expect(page.getByPlaceholder('收货人姓名')).toHaveValue('小周');
  await expect(field(page, '联系电话')).toHaveValue(me.phone);
  await button(page, '保存').tap();
  await sees(page, '保存成功');
});

test('a plate is claimed in capitals, with the relation that was shown, and once', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('小周');
  const plate = newPlate();
  await signIn(page, me);
  await openClaimList(page);
  await button(page, '添加认领').tap();
  await page.getByRole('menuitem', { name: '车牌' }).tap();
  // This number is too short and is refused while the form is being filled in, before 确定 is
  // tapped. Seeing the message now gives the later `toBeHidden` a meaning, as that check also
  // passes for a text that never appeared.
  await field(page, '车牌号').fill('京A1');
  await field(page, '车型').fill('两厢');
  await sees(page, '信息输入错误请重新输入');
  // Typed in small letters, yet the field must hold the plate as `newPlate` wrote it.
  await field(page, '车牌号').fill(plate.toLowerCase());
  await field(page, '联系电话').fill('13800001234');
  await expect(field(page, '车牌号')).toHaveValue(plate);
  await expect(page.getByText('信息输入错误请重新输入')).toBeHidden();
  await loseLine(page, 'UpdateCarBrandInfo');
  await button(page, '确定').tap();
  await sees(page, noNetwork);
  await lineIsBack(page);
  // The first request was carried out although its answer was lost. A second tap must therefore
  // warn instead of quietly sending again, and after 取消 the list already holds the plate.
  await button(page, '确定').tap();
  await sees(page, mayHaveWorked);
  await button(page, '取消').tap();
  await back(page);
  await row(page, plate).tap();
  // 车主 was never tapped. It is the relation the form showed from the start, and the claim must
  // carry it.
  await sees(page, /车主\s两厢/);
  await sees(page, '13800001234');
});

test('a scanned plate comes filled in', async ({ page }) => {
  const [me] = await makePeople('小周');
  const plate = newPlate();
  // The plate has to be stocked before the scan, because the form takes its model from there. The
  // colour is not typed either, but is expected in the stored claim.
  await sandbox.control('stock', { shelf: 'cars', code: plate, models: '三厢', car_color: '黑色' });
  await signIn(page, me);
  await scanByHand(page, plate);
  await chooseOption(page, '认领');
  await expect(field(page, '车型')).toHaveValue('三厢');
  await page.getByRole('radio', { name: '出租' }).tap();
  await button(page, '确定').tap();
  await sees(page, '添加成功');
  const details = { car_brand: plate, color: '黑色', identity: 2 };
  // `toMatchObject` compares array lengths exactly but objects loosely: there must be one claim,
  // whose details may hold more than these three fields.
  expect(await claimsOf(me.id)).toMatchObject([{ details }]);
  await expect(button(page, '小周的主页')).toBeVisible();
  await expect(button(page, '立即挪车')).toBeVisible();
});

test('a pet is claimed with its picture and deleted from every list, although no answer comes', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('小周');
  await signIn(page, me);
  await openTerritory(page);
  await card(page, '宠物').getByRole('button', { name: '认领' }).tap();
  await expect(button(page, '确定')).toBeDisabled();
  await field(page, '昵称').fill('年糕');
  await field(page, '年龄').fill('3');
  await pickPicture(page, '上传宠物图片');
  // A data URL shows that the picked picture has been read into the page. Without this wait the
  // form could be sent before it has its picture.
  await expect(button(page, '上传宠物图片').locator('img')).toHaveAttribute('src', /^data:/);
  await loseLine(page, 'PoseAddPetInfo');
  await button(page, '确定').tap();
  await sees(page, noNetwork);
  await back(page);
  await expect(card(page, '宠物')).toContainText('3岁');
  expect(await claimsOf(me.id)).toHaveLength(1);
  expect((await claimsOf(me.id))[0].details.pet_head).not.toBe('');

  await openClaim(page, '年糕');
  await loseLine(page, 'DeleteClaimPet');
  await button(page, '删除').tap();
  await sees(page, noNetwork);
  // Counts only visible matches, so a name on a screen that is still in the document but hidden
  // does not fail the check. It is a function because it runs once for each list.
  const isGone = () => expect(page.getByText('年糕').filter({ visible: true })).toHaveCount(0);
  await back(page);
  await isGone();
  await back(page);
  // Opening the page again checks that the pet is gone from here too, not just from the list that
  // was left.
  await openTerritory(page);
  await isGone();
});

test('a claimed family member is chosen as somebody whom the guardian knows', async ({ page }) => {
  const [me] = await makePeople('小周');
  await signIn(page, me);
  await openTerritory(page);
  await card(page, '家人').getByRole('button', { name: '认领' }).tap();
  await confirmSheet(page, /所在地区/);
  const texts = {
    详细地址: '青竹巷7号',
    联系电话: '13800001234',
    家人姓名: '周奶奶',
    紧急用药: '无',
  };
  // The keys are the field labels. With all four filled in, the picture is the one thing still
  // missing, so the warning that follows must be about it.
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
  await button(page, '确定').tap();
  await sees(page, '请完善信息填写！');
  await pickPicture(page, '上传家人图片');
  await expect(button(page, '上传家人图片').locator('img')).toHaveAttribute('src', /^data:/);
  await button(page, '确定').tap();
  await sees(page, '添加成功');

  await homeTab(page).tap();
  await row(page, '守护').tap();
  await button(page, '提升保护指数').tap();
  await button(page, '提升守护指数').tap();
  await button(page, '守护').last().tap();
  await button(page, '从认领列表中选择').tap();
  await page.getByRole('checkbox', { name: /周奶奶/ }).tap();
  await button(page, '完成').tap();
  // Waits for the list of checkboxes to go. Otherwise the name seen next could still be the one on
  // that list.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await sees(page, '周奶奶');
});

test('a list that failed says so, and a long one is whole', async ({ page, allowErrors }) => {
  const [me] = await makePeople('小周');
  for (let at = 1; at <= 21; at++) {
    await sandbox.control('familyMember', { owner: me.id, name: `家人${at}号` });
  }
  // Limits the fault to one person and one method, so the other cards of the page load as usual.
  const calls = { user: me.id, method: 'GetFamilyCaseReportList' };
  // Set before signing in, so that the very first load of the list already fails.
  await sandbox.control('serviceFaults', { ...calls, refuse: '系统繁忙' });
  allowErrors(/服务器应答false/);
  await signIn(page, me);
  await openTerritory(page);
  const retry = card(page, '家人').getByRole('button', { name: '加载失败，点击重试' });
  await expect(retry).toBeVisible();
  // The same call without `refuse` lifts the fault, and the retry can succeed.
  await sandbox.control('serviceFaults', calls);
  await retry.tap();
  // The pattern is anchored to the whole text, so each of 家人1号 to 家人21号 counts once and longer
  // texts that contain such a name do not count.
  await expect(card(page, '家人').getByText(/^家人\d+号$/)).toHaveCount(21);
});

test('the earlier pages work on the same claims', async ({ page, allowErrors }) => {
  const [me] = await makePeople('小周');
  await sandbox.control('claimPet', { owner: me.id });
  await signIn(page, me);
  await openScreen(page, 'gotoClaimTab');
  await button(page, '确定').tap();
  await page.getByRole('tab', { name: '宠物' }).tap();
  await row(page, '昵称：黑子').tap();
  await pickPicture(page, '添加图片');
  await sees(page, '上传成功');
  await button(page, '上传').tap();

  allowErrors(lostAnswer);
  const calls = { user: me.id, method: 'DeactivateClaim' };
  const off = page.getByRole('switch', { name: '停用' });
  // A refused call must leave the switch off, since nothing was changed.
  await sandbox.control('serviceFaults', { ...calls, refuse: '系统繁忙' });
  await off.tap();
  await sees(page, '系统繁忙');
  await expect(off).not.toBeChecked();
  await sandbox.control('serviceFaults', calls);
  await sandbox.control('loseAnswer', calls);
  await off.tap();
  await sees(page, noNetwork);
  await expect(off).not.toBeChecked();
  // The page cannot know whether the lost request was carried out. Either way this tap must end in
  // a stopped claim, and not turn it on again.
  await off.tap();
  // The tap returns before the service has answered, so the stored claim is polled instead of read
  // once.
  await expect.poll(() => claimsOf(me.id)).toMatchObject([{ isStopped: true }]);
  await expect(page.getByRole('status')).toHaveCount(0);
  await expect(off).toBeChecked();

  await back(page);
  await row(page, '昵称：黑子').tap();
  // Reopening the claim shows that the picture was stored with it and not just kept on the form.
  await expect(page.getByRole('img', { name: '认证图片' })).toHaveCount(1);
  await back(page);
  // Dragging the row 150 to the left uncovers its 删除 button.
  await drag(page, row(page, '昵称：黑子'), -150, 0);
  await loseLine(page, 'DeleteClaimPet');
  await button(page, '删除').tap();
  await expect(row(page, '昵称：黑子')).toHaveCount(0);
  expect(await claimsOf(me.id)).toEqual([]);
});

test("a company's stored labels give way to their forms", async ({ page }) => {
  const [me] = await makePeople('小周');
  const company = { address_type: 1, company_name: '云杉商贸' };
  // The returned id ties the labels stored below and the screen opened afterwards to the same
  // claim.
  const id = await sandbox.control('claimAddress', { owner: me.id, ...company });
  const associates = {
    associates_name: '王杰',
    associates_account: '1',
    associates_jurisdiction: 1,
  };
  await sandbox.control('claimLabels', { owner: me.id, id, associates, is_authentication: 1 });
  await signIn(page, me);
  await openScreen(page, 'gotoClaimInfoCompanyLabel', { data: { id, ...company } });
  await sees(page, '认证中');
  await button(page, '关联人').tap();
  await sees(page, '不是');
  await button(page, '删除').tap();
  await field(page, '关联人名称').fill('林小雨');
  // A name alone is not enough: the button stays disabled until the account is filled in too.
  await expect(button(page, '关联')).toBeDisabled();
  await field(page, '权益账号').fill('13800001234');
  await expect(button(page, '关联')).toBeEnabled();

  await page.getByRole('switch', { name: '免扰时间段设定' }).tap();
  await sees(page, '未完成');
  await button(page, '确定').tap();
  // Confirms the start of the period only, so the text that follows has a time in front and still
  // the placeholder 结束时间 behind it.
  await confirmSheet(page, /^从/);
  await sees(page, '14:00至结束时间');
});
