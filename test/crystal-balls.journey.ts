/*
 * Plays the draw of crystal balls that appears after scanning a code, and the posting of an
 * activity. The sandbox fixes beforehand what the balls hold, so each tap has a known outcome, and
 * requests are held, refused or left unanswered to see that nothing happens twice. Both tests scan
 * a fresh code first, because balls and activities are reached from there.
 */
import type { Page } from '@playwright/test';
import { RandomChoseType } from '@/service/ServiceLottery';
import { lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { chooseOption, scanByHand } from './steps/scan';
import { newUnknownCode } from './steps/talk';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  makePeople,
  pickPicture,
  row,
  sandbox,
  sees,
  shown,
  signIn,
  test,
} from './support';

const ball = (page: Page, number: number) => button(page, `水晶球${number}`);

test('balls burst into a prize and an anonymous message, which a stranger answers', async ({
  page,
  openWindow,
}) => {
  const [me, finder] = await makePeople('我自己', '路人');
  const code = newUnknownCode();
  // In the order of the balls: ball 1 gives the prize, ball 2 the chance to leave a message, ball
  // 3 shows one, and ball 5 says that no chance is left.
  const outcomes = [
    RandomChoseType.RandomChoseType_Award,
    RandomChoseType.RandomChoseType_CommentChance,
    RandomChoseType.RandomChoseType_Comment,
    RandomChoseType.RandomChoseType_No,
    RandomChoseType.RandomChoseType_NoChance,
  ];
  await sandbox.control('balls', { code, outcomes });
  await signIn(page, me);
  await scanByHand(page, code);
  await expect(shown(page, '魔幻水晶')).toBeVisible();
  await ball(page, 5).tap();
  await expect(page.getByText('抱歉，您当天已经没有抽奖机会了哦!')).toBeVisible();
  await button(page, '关闭弹窗').tap();

  // Starts listening before the tap, since the sound could otherwise be answered before anybody
  // waits for it.
  const sound = page.waitForResponse(/break.*\.wav/);
  await doubleTap(ball(page, 1));
  expect((await sound).ok()).toBe(true);
  await expect(page.getByText('恭喜您获得慢火咖啡10元券')).toBeVisible();
  await expect(page.getByText(/^有效期至\d{4}-/)).toBeVisible();
  // The ball was tapped twice, but only one card may have been won.
  expect(await sandbox.control('cards', { of: me.id })).toHaveLength(1);
  await button(page, '关闭弹窗').tap();

  // Nothing covers the page while a ball is drawn, and no other one is drawn with it.
  const deliver = await holdBack(page, /RandomActivity/);
  await ball(page, 2).tap();
  // Tapped while the draw of ball 2 is still held, so it must have no effect. The stranger opens
  // ball 3 later and finds the message there.
  await ball(page, 3).tap();
  deliver();
  await button(page, '去留言').tap();
  // The code makes the text unique, so the stranger cannot be shown a like message from another
  // run.
  await page.getByPlaceholder('在这里写下你的留言').fill(`晚安 ${code}`);
  await doubleTap(button(page, '提 交'));
  await expect(page.getByText('留言成功')).toBeVisible();
  await button(page, '关闭').tap();
  await scanByHand(page, code);
  await expect(button(page, /^水晶球\d/)).toHaveCount(4);

  const other = await openWindow();
  await signIn(other, finder);
  await scanByHand(other, code);
  await ball(other, 3).tap();
  await expect(other.getByText(`晚安 ${code}`)).toBeVisible();
  await button(other, '回复').tap();
  // The placeholder names the writer as 匿名用户, so the stranger does not learn who left the message.
  await other.getByPlaceholder('回复:@匿名用户').fill('你也是');
  await button(other, '提 交').tap();
  await expect(other.getByText('回复成功')).toBeVisible();
});

test('an activity is posted once, with its picture, and only on a known thing', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('我自己');
  // Without `refuse` the same call lifts the fault for that method.
  const fail = (method: string, refuse?: string) =>
    sandbox.control('serviceFaults', { user: me.id, method, refuse });
  // The lottery data fails from the start, and the balls must be shown all the same.
  await fail('GetUserLotteryData', '服务器繁忙');
  await signIn(page, me);
  await scanByHand(page, newUnknownCode());
  await expect(ball(page, 1)).toBeVisible();
  await fail('GetUserLotteryData');
  await chooseOption(page, '活动');
  await button(page, '添加活动').tap();
  await page.getByPlaceholder('请填写活动标题').fill('周末散步');
  await page.getByPlaceholder('请填写活动地点').fill('石桥');
  // The other fields are filled in by now, so the limit that is not a number is what keeps 发布
  // disabled.
  await page.getByPlaceholder('请填写人数限制').fill('abc');
  await expect(button(page, '发布')).toBeDisabled();
  await page.getByPlaceholder('请填写人数限制').fill('12');
  await pickPicture(page, button(page, '上传图片'));
  await expect(button(page, '删除图片')).toBeVisible();

  // When the picture is refused the whole posting fails, and the form stays filled in for the next
  // try.
  await fail('UploadImage', '图片太大');
  await button(page, '发布').tap();
  await expect(page.getByText('发布失败')).toBeVisible();
  await fail('UploadImage');
  await sandbox.control('loseAnswer', { user: me.id, method: 'PutUserGroupActivity' });
  await doubleTap(button(page, '发布'));
  await sees(page, noNetwork);
  // The lost posting may have been stored, so the page warns before sending it again. The list
  // then shows one activity, despite the double tap and this further try.
  await button(page, '发布').tap();
  await sees(page, mayHaveWorked);
  await button(page, '取消').tap();
  await back(page);
  await expect(row(page, '周末散步')).toHaveCount(1);
  await row(page, '周末散步').tap();
  await expect(page.getByText('人数限制: 12')).toBeVisible();
  await expect(page.getByLabel('活动图片')).toBeVisible();
});
