/*
 * Takes people through proving their real name: typed by hand, read from a card by the camera, on
 * a single-page form, and from the album of an iPhone. The tests act on the page as the applicant,
 * while sandbox calls play the reviewer and make chosen server calls fail. A refusal lasts until
 * the function it returned is called, so each one is followed by a second try that must succeed.
 * Uploaded pictures are checked by whether they really load.
 */
import { RecogType } from '@/core/documents';
import { giveCamera, specimenUrl } from './steps/camera';
import { expectLoadedPicture, field, fill, openRealName, refuse, shown } from './steps/guardian';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import { switchDevelopmentOn } from './steps/mine';
import {
  back,
  button,
  doubleTap,
  expect,
  makePeople,
  navigationOf,
  pickPicture,
  row,
  sandbox,
  signIn,
  test,
} from './support';

test.beforeEach(({ allowErrors }) => allowErrors(lostAnswer));

test('a typed application is refused by its reviewer, corrected and passed', async ({ page }) => {
  const [me] = await makePeople('小安');
  await signIn(page, me);
  await openRealName(page);
  await button(page, '实名认证').tap();
  await button(page, '手动输入').tap();
  // The number has only ten characters, so the form must reject it. The one filled in below has
  // eighteen, with an X at the end.
  await fill(page, { 姓名: '安平', 住址: '桂花路18号', 证件号: '3101001990' });
  await button(page, '确定').tap();
  await expect(shown(page, '请输入正确的身份证号')).toBeVisible();
  await field(page, '证件号').fill('31010019900615000X');
  // From here the server turns the application down; accept() lifts that again before the next
  // try.
  const accept = await refuse(me.id, 'InsertCertifiedInfo');
  await button(page, '确定').tap();
  for (const text of ['服务繁忙', '上传失败']) await expect(shown(page, text)).toBeVisible();
  await accept();
  await loseLine(page, 'InsertCertifiedInfo');
  // The answer is lost on the way, so the applicant reads of a missing network. The application
  // has arrived all the same, as the waiting state below shows.
  await doubleTap(button(page, '确定'));
  await expect(shown(page, noNetwork)).toBeVisible();
  await back(page);
  await button(page, '等待认证审核').tap();
  await expect(shown(page, '提交成功，等待系统审核')).toBeVisible();

  await sandbox.control('review', { of: me.id, approve: false });
  await back(page);
  await expect(button(page, '审核失败')).toBeVisible();
  const mend = await refuse(me.id, 'GetCertifiedInfo');
  await button(page, '审核失败').tap();
  // When the details cannot be fetched, the page offers to load again and does not show the
  // reviewer's reason, which it cannot know yet.
  await expect(button(page, '点击重新加载')).toBeVisible();
  await expect(shown(page, '身份证信息与填写信息不一致')).toBeHidden();
  await mend();
  await button(page, '点击重新加载').tap();
  await button(page, '提交信息').tap();
  await button(page, /修\s改/).tap();
  await button(page, '手动输入').tap();
  // Only the address is typed anew. The other fields must still hold what was sent before, or the
  // form would not go through.
  await field(page, '住址').fill('青竹巷7号');
  await button(page, '确定').tap();
  await expect(shown(page, '提交成功，等待系统审核')).toBeVisible();
  await expect(shown(page, '青竹巷7号')).toBeVisible();

  // Without approve: false the review passes the application.
  await sandbox.control('review', { of: me.id });
  await back(page);
  await expect(button(page, '认证通过')).toBeVisible();
});

test('an identity card is read on both sides, and the guard score follows', async ({ page }) => {
  const [me] = await makePeople('小安');
  const camera = await giveCamera(page);
  await signIn(page, me);
  await row(page, '守护').tap();
  await button(page, '提升保护指数').tap();
  await button(page, '添加').first().tap();

  // The card is held with one value changed, so the 回族 further down can only come from reading it.
  await camera.holdDocument(RecogType.RecogTypeIDCardFront, { 民族: '回' });
  await button(page, '身份证正面').tap();
  await expect(field(page, '姓名')).toHaveValue('林小雨');
  // The name read from the card is corrected by one character, and the corrected one must be shown
  // later. The short number keeps the button disabled until a full one replaces it.
  await fill(page, { 证件号: '1234', 姓名: '林晓雨' });
  await expect(button(page, '确定，下一步')).toBeDisabled();
  await field(page, '证件号').fill('310100199604120001');
  await field(page, '证件号').blur();
  await doubleTap(button(page, '确定，下一步'));
  // The double tap must leave the front uploaded, and the picture has to load from the server's
  // address for it.
  await expectLoadedPicture(button(page, '身份证正面'), 'ReadCertifiedImage');
  await expect(button(page, '手动输入')).toBeHidden();

  await camera.holdDocument(RecogType.RecogTypeIDCardBack);
  await button(page, '身份证背面').tap();
  await expectLoadedPicture(button(page, '身份证背面'), 'ReadCertifiedImage');
  await button(page, '确定').tap();
  // Half is credited for having applied; the rest comes with the approval, which brings 100% at
  // the end.
  await expect(shown(page, '50%')).toBeVisible();

  // Who has applied is shown how that stands, not an empty form.
  await button(page, '添加').first().tap();
  await button(page, '提交信息').tap();
  for (const text of ['林晓雨', '回族']) await expect(shown(page, text)).toBeVisible();
  await button(page, '查看图片').first().tap();
  await expectLoadedPicture(page.getByLabel('大图'), 'ReadCertifiedImage');
  await back(page);
  await sandbox.control('review', { of: me.id });
  await back(page);
  await expect(shown(page, '100%')).toBeVisible();
});

test('the single-page form sends no picture that has not been uploaded', async ({ page }) => {
  const [me] = await makePeople('小安');
  const camera = await giveCamera(page);
  await signIn(page, me);
  // Goes straight to the form through the app's own navigation stack instead of tapping a way
  // there.
  await (await navigationOf(page)).evaluate((stack) => stack.push('UserApplyAdmin'));
  await pickPicture(page, button(page, '证件反面'));
  await expectLoadedPicture(button(page, '证件反面'), 'ReadCertifiedImage');
  // The back is already uploaded; now only the upload of the front fails, so the form is left with
  // one picture of two.
  const mend = await refuse(me.id, 'CreateCertifiedImage');
  await camera.holdDocument(RecogType.RecogTypeIDCardFront);
  await button(page, '证件正面').tap();
  await expect(shown(page, '上传失败')).toBeVisible();
  await button(page, '确定').tap();
  // The card was read, but its picture never reached the server, so confirming must ask for a
  // picture and send nothing.
  await expect(shown(page, '请上传正确的图片')).toBeVisible();

  await mend();
  // The camera still holds the same card, so a second tap repeats the whole reading and uploading.
  await button(page, '证件正面').tap();
  await expectLoadedPicture(button(page, '证件正面'), 'ReadCertifiedImage');
  await button(page, '确定').tap();
  await expect(row(page, '守护')).toBeVisible();
  // The page alone could mislead, so the profile on the server is asked whether the application
  // has arrived.
  expect(await sandbox.control('profile', { id: me.id })).toMatchObject({ certificate_status: 1 });
});

test.describe('on an iPhone', () => {
  test.use({ os: 'ios' });

  test('a card is read from the album, with the development switch, and corrected', async ({
    page,
  }) => {
    const [me] = await makePeople('小安');
    await giveCamera(page);
    await signIn(page, me);
    await switchDevelopmentOn(page, me);
    await openRealName(page);
    await button(page, '实名认证').tap();
    await button(page, '身份证正面').tap();
    const card = await page.request.get(specimenUrl(RecogType.RecogTypeIDCardFront));
    // Waiting begins before the tap; a chooser that opened earlier than the wait would be missed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, '相册').tap();
    await (await chooser).setFiles({
      name: 'a.png',
      mimeType: 'image/png',
      buffer: await card.body(),
    });

    // Chosen by hand after the card was read, so the later check shows that the correction
    // outlives both steps and the sending.
    await page.getByRole('combobox', { name: '民族' }).selectOption({ label: '苗族' });
    await button(page, '确定，下一步').tap();
    await expectLoadedPicture(button(page, '身份证正面'), 'ReadCertifiedImage');
    await button(page, '确定').tap();
    await button(page, '提交信息').tap();
    await expect(shown(page, '苗族')).toBeVisible();
  });
});
