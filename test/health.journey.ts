/*
 * Keeps health files the way a family would: typed by hand, read from a card or a scanned
 * medicine, then filled with visits, contacts and allergies. Files and relatives that a test only
 * needs to find are placed in the sandbox before signing in, and the health tab and the list of
 * files are then compared with what was entered. A thread through the tests is the difference
 * between a fact nobody gave, shown as 未填写, and one answered with none, shown as 无. Later tests
 * let saves overlap, fail or lose their answer, and check that each section keeps its own values.
 */
import type { Page } from '@playwright/test';
import { RecogType } from '@/core/documents';
import { giveCamera } from './steps/camera';
import {
  entry,
  expectLoadedPicture,
  field,
  fill,
  openHealthFiles,
  refuse,
  shown,
} from './steps/guardian';
import { noNetwork } from './steps/line';
import { newIsbn } from './steps/scan';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  makePeople,
  openRights,
  pickPicture,
  row,
  sandbox,
  signIn,
  swipe,
  test,
} from './support';

const radio = (page: Page, name: string) => page.getByRole('radio', { name });

const openHealthTab = (page: Page) => openRights(page, '健康');

// Holds for every test here, as several of them make the service refuse a call or lose its answer
// on purpose.
test.beforeEach(({ allowErrors }) => allowErrors(/服务器应答false|Failed to|Entity check/));

test('a first health file is typed, and stands on the health tab', async ({ page }) => {
  const [me] = await makePeople('小安');
  await signIn(page, me);
  await openHealthTab(page);
  await expect(shown(page, '暂无病历')).toBeVisible();
  await button(page, '添加').tap();
  await button(page, '下一步').tap();
  await expect(shown(page, '请填写必要信息！')).toBeVisible();
  await button(page, '手动输入').tap();
  await field(page, '姓名').fill('安平');
  await radio(page, '男').tap();
  await radio(page, '自己').tap();
  await button(page, '下一步').tap();
  await page.getByRole('combobox', { name: '血液类型' }).selectOption({ label: 'O' });
  // Ticked as 花生, then 海鲜, but listed below as 海鲜,花生: the file does not keep the order of the
  // taps.
  for (const name of ['花生', '海鲜']) await page.getByRole('checkbox', { name }).tap();
  // Going a step back and forward again must not lose the blood type and the allergies, which the
  // finished file is checked for.
  await back(page);
  await button(page, '下一步').tap();
  await doubleTap(button(page, '确定'));

  await button(page, '姓名：安平').tap();
  await expect(row(page, '安平')).toContainText('血型：O药物过敏史：无食物过敏史：海鲜,花生');
  await button(page, '添加').tap();
  // Seen first, so that the form is known to be there when 自己 is found missing. That relation is
  // taken by the first file and not offered twice.
  await expect(radio(page, '同事')).toBeVisible();
  await expect(radio(page, '自己')).toBeHidden();
  await back(page);
  await back(page);
  await page.getByRole('tab', { name: '药品' }).tap();
  await expect(shown(page, '暂无药品')).toBeVisible();
});

test('a file is begun from an identity card and a scanned medicine', async ({ page }) => {
  const [me] = await makePeople('小安');
  const camera = await giveCamera(page);
  await signIn(page, me);
  await openHealthFiles(page);
  await button(page, '添加').tap();
  await camera.holdDocument(RecogType.RecogTypeIDCardFront, { 姓名: '林奶奶', 出生: '1948-03-02' });
  await button(page, '身份证正面').tap();
  await button(page, '确定，下一步').tap();
  await expectLoadedPicture(button(page, '身份证正面'), 'ReadCaseReportImage');
  await button(page, '下一步').tap();
  // The content of the code goes into the field for medicine allergies as it is, and from there
  // into the file.
  await camera.holdQRCode('青霉素');
  await button(page, '扫描药品').tap();
  await expect(field(page, '药物过敏')).toHaveValue('青霉素');
  await button(page, '确定').tap();
  // The name and the date of birth were never typed; they come from the card held before the
  // camera.
  await expect(row(page, '林奶奶')).toContainText(/出生年月：1948-03-02.*药物过敏史：青霉素/);
});

test('a file gets a visit with its picture, and an emergency contact', async ({ page }) => {
  const [me] = await makePeople('小安');
  await sandbox.control('healthFile', { owner: me.id });
  await signIn(page, me);
  await openHealthFiles(page);
  await row(page, '林小雨').tap();

  await button(page, '病例').tap();
  await button(page, '添加病例').tap();
  await fill(page, { 医院: '社区医院', 详情描述: '发烧两天' });
  await button(page, '确定').tap();
  await expect(shown(page, '请填写必要信息!')).toBeVisible();
  await pickPicture(page, button(page, '添加病历图片'));
  await expect(button(page, '删除图片')).toBeVisible();
  // The visit is stored although the form reports no network, so after going back it has to stand
  // in the list without being sent again.
  await sandbox.control('loseAnswer', { user: me.id, method: 'InsertCaseHistory' });
  await button(page, '确定').tap();
  await expect(shown(page, noNetwork)).toBeVisible();
  await back(page);
  // Found by the hospital's name, which the later edit leaves alone, so the same locator serves
  // before and after it.
  const visit = entry(page, '社区医院');
  await visit.getByText('症状：发烧两天').tap();
  await expectLoadedPicture(visit, 'GetCaseHistoryImage');
  await button(page, '查看图片').tap();
  await expectLoadedPicture(page.getByLabel('大图'), 'GetCaseHistoryImage');
  await back(page);
  await button(page, '编辑').tap();
  await field(page, '详情描述').fill('发烧三天');
  await button(page, '确定').tap();
  await visit.getByText('症状：发烧三天').tap();
  await button(page, '删除').tap();
  await expect(visit).toBeHidden();

  await button(page, '紧急联系人').tap();
  await button(page, '添加紧急联系人').tap();
  await fill(page, { 姓名: '林妈妈', 电话: '13800001234', 通讯地址: '青竹巷7号' });
  await button(page, '确定').tap();
  // No relation was chosen in the form; 家人 is what the contact gets then.
  await expect(entry(page, '林妈妈')).toContainText('与你的关系：家人');
  await button(page, '编辑').tap();
  await button(page, '删除').tap();
  await expect(button(page, '添加紧急联系人')).toBeVisible();
  await expect(entry(page, '林妈妈')).toBeHidden();
});

test("a claimed family member's file says what nobody has given, until somebody does", async ({
  page,
}) => {
  const [me] = await makePeople('小安');
  await sandbox.control('familyMember', { owner: me.id });
  await signIn(page, me);
  await openRights(page, '领地');
  await expect(entry(page, '家人')).toContainText('林奶奶');
  await openHealthTab(page);
  // Climbs from a label to the element around it, which holds label and value together. One step
  // further up, as used below, holds all the facts of the block.
  const facts = (label: string) => shown(page, label).locator('..');
  await expect(facts('血型:').locator('..')).toHaveText(
    '血型:未填写药物过敏:未填写其它过敏:未填写',
  );
  await button(page, '姓名：林奶奶').tap();
  await expect(row(page, '林奶奶')).toContainText('血型：未填写药物过敏史：未填写');
  await row(page, '林奶奶').tap();

  // Saving other things gives no sex and no blood type either.
  await button(page, '编辑个人信息').tap();
  await expect(radio(page, '女')).not.toBeChecked();
  await fill(page, { 姓名: '林外婆', 联系地址: '青竹巷7号' });
  await button(page, '确定').tap();
  await expect(facts('住址：')).toHaveText('住址：青竹巷7号');
  // The form was saved with no sex ticked, and that has to stay a gap in the file rather than
  // become a value.
  await expect(facts('性别：')).toHaveText('性别：未填写');
  await expect(facts('血型：')).toHaveText('血型：未填写');

  await button(page, '编辑基础信息').tap();
  await page.getByRole('combobox', { name: '血液类型' }).selectOption({ label: 'B' });
  await button(page, '确定').tap();
  // Saving this section answers its empty allergy fields too: what read 未填写 before now reads 无.
  await expect(facts('其它过敏：').locator('..')).toHaveText('血型：B药物过敏：无其它过敏：无');
  await back(page);
  await back(page);
  await page.getByRole('tab', { name: '领地' }).tap();
  await expect(entry(page, '家人')).toContainText('林外婆');
});

test('a scanned medicine stands on the health tab, and leads to its leaflet', async ({ page }) => {
  const [me] = await makePeople('小安');
  // The same code goes to the shelf and to the scan, which is how the scanned thing becomes 含片
  // with its leaflet.
  const code = `8${newIsbn()}000000`;
  await sandbox.control('stock', { shelf: 'medicines', code, goods_name: '含片', usage: '含服' });
  await sandbox.control('scan', { person: me.id, code });
  await signIn(page, me);
  await openHealthTab(page);
  await page.getByRole('tab', { name: '药品' }).tap();
  await button(page, '含片').tap();
  await expect(shown(page, '含服')).toBeVisible();
});

test('saving one section neither undoes another nor brings back what was refused', async ({
  page,
}) => {
  const [me] = await makePeople('小安');
  // 花生酱 is free text that begins like the checkbox 花生. It must not tick that box further down, and
  // must survive the saves made there.
  await sandbox.control('healthFile', { owner: me.id, food_allergy_history: '花生酱' });
  await signIn(page, me);
  await openHealthFiles(page);
  let mend = await refuse(me.id, 'GetCaseReport');
  await row(page, '林小雨').tap();
  await expect(button(page, '点击重新加载')).toBeVisible();
  // A file that did not load cannot be edited, since saving from an empty form would overwrite
  // what is stored.
  await expect(button(page, '编辑基础信息')).toBeHidden();
  await mend();
  await button(page, '点击重新加载').tap();

  mend = await refuse(me.id, 'SaveCaseReport');
  await button(page, '编辑个人信息').tap();
  await field(page, '姓名').fill('改错了');
  await button(page, '确定').tap();
  await expect(shown(page, '请求失败！')).toBeVisible();
  await back(page);
  await mend();

  // Each form begins with the file from before, and is sent while the last is still on its way.
  await button(page, '编辑特殊病史').tap();
  await field(page, '特殊病史').fill('哮喘');
  // From here the saves stay under way while the next forms are opened and sent, so each later one
  // has to build on values not yet confirmed.
  const deliver = await holdBack(page, /SaveCaseReport/);
  await button(page, '确定').tap();
  await page.goBack();
  await button(page, '编辑基础信息').tap();
  await field(page, '药物过敏').fill('青霉素');
  await button(page, '确定').tap();
  await page.goBack();
  await button(page, '编辑基础信息').tap();
  await expect(page.getByRole('checkbox', { name: '花生', exact: true })).not.toBeChecked();
  await page.getByRole('checkbox', { name: '牛奶' }).tap();
  deliver();
  // The file's page lies behind the open form, so the text is looked for in the document and not
  // on the screen.
  await expect(page.getByText('青霉素', { exact: true })).toBeAttached();

  // What has arrived without an answer is taken back, and nothing else with it.
  await sandbox.control('loseAnswer', { user: me.id, method: 'SaveCaseReport' });
  await button(page, '确定').tap();
  await expect(shown(page, noNetwork)).toBeVisible();
  // The first save carried 牛奶 and lost its answer, so this tap unticks it and the next save has to
  // remove it from the stored file.
  await page.getByRole('checkbox', { name: '牛奶' }).tap();
  await button(page, '确定').tap();
  // Each value comes from another step, and 林小雨 shows that the refused 改错了 is gone. The anchored
  // pattern would not match if 牛奶 still stood beside 花生酱.
  for (const text of ['林小雨', '哮喘', '青霉素', /^花生酱$/])
    await expect(shown(page, text)).toBeVisible();
});

test("a deleted file leaves the tab, and its visits never stand under another's name", async ({
  page,
}) => {
  const [{ id: owner, ...me }] = await makePeople('小安');
  // The day counts down with the index, 9 - 0 and then 9 - 1, so the first visit is the later one.
  const visits = ['市一医院', '社区医院'].map((clinic_hospital, at) => ({
    clinic_time: `2025-04-0${9 - at}`,
    clinic_hospital,
  }));
  await sandbox.control('healthFile', { owner, patient_relation_type: 5, visits });
  await sandbox.control('healthFile', { owner, patient_name: '林爸爸' });
  await signIn(page, { id: owner, ...me });
  await openHealthTab(page);
  await button(page, '病例').tap();
  // The next visit slides under the finger, and stays.
  await doubleTap(entry(page, '市一医院').getByRole('button', { name: '删除' }), 600);
  await expect(entry(page, '市一医院')).toBeHidden();
  await expect(entry(page, '社区医院')).toBeVisible();

  // Not mended again: after the deletion the tab turns to 林爸爸, whose visits cannot be loaded. The
  // page must then offer a retry instead of leaving the visits of 林小雨 under his name.
  await refuse(owner, 'GetCaseHistoryList');
  await button(page, '姓名：林小雨').tap();
  await swipe(row(page, '林小雨'));
  await button(page, '删除').tap();
  await expect(row(page, '林小雨')).toBeHidden();
  await back(page);
  await expect(button(page, '姓名：林爸爸')).toBeVisible();
  await button(page, '病例').tap();
  await expect(button(page, '加载失败，点击重试')).toBeVisible();
  // Checked after the retry button has appeared, when the request for the new file's visits has
  // already failed.
  await expect(entry(page, '社区医院')).toBeHidden();
});
