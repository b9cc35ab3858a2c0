/*
 * Drives the comment, report and message screens through a browser, with `sandbox.control`
 * preparing and inspecting the server behind them. Each test makes its own people and its own code
 * or plate, signs in and scans that code by hand to reach the menu from which the screens open.
 * Faults are set for one user and one method, and stay until the same call is repeated without
 * `refuse` or `fail`. The steps of a test build on each other, so counts and texts near its end
 * depend on everything posted before.
 */
import { PushMessageType } from '@/core/pushMessages';
import { loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import { backToTabs } from './steps/mine';
import { chooseOption, newGoods, newPlate, scanByHand } from './steps/scan';
import { openMessageBoard, openMyQuestions, post, sendInBar } from './steps/talk';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  makePeople,
  pickPicture,
  sandbox,
  sees,
  shown,
  signIn,
  test,
} from './support';

test('a question is answered, and the asker follows the push to like and reply', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  // Needed for the `DeleteClosely` answer that is thrown away further down.
  allowErrors(lostAnswer);
  const [asker, helper] = await makePeople('小问', '小答');
  const code = await newGoods('云南咖啡');
  await signIn(page, asker);
  await scanByHand(page, code);
  await chooseOption(page, '问问');
  await expect(shown(page, '还没有人提问哦，快去提问吧！')).toBeVisible();
  // The tags are part of the words. The helper looks for them literally later on, so a page that
  // rendered them as markup would not be found to hold this question.
  await page.getByPlaceholder('发表你的评论').fill('<b>酸吗？</b>');
  // Two quick taps must send one question, which is why the next line counts the unanswered ones
  // instead of only looking for one.
  await doubleTap(button(page, '提交'));
  await expect(page.getByText('此问题暂无回答')).toHaveCount(1);
  await back(page);
  await button(page, '关闭').tap();

  // The helper gets a separate window, so the asker stays signed in on `page` and can receive the
  // push there.
  const other = await openWindow();
  await signIn(other, helper);
  await scanByHand(other, code);
  await chooseOption(other, '问问');
  await shown(other, '<b>酸吗？</b>').tap();
  await expect(shown(other, /^提问时间:/)).toBeVisible();
  await post(other, '请输入你的评论', '一点也不酸');
  await expect(shown(other, /^更新于\d/)).toBeVisible();
  await back(other);
  await expect(shown(other, '全部1个回答')).toBeVisible();

  // The envelope that the server has stored for the asker is handed back unchanged as a clicked
  // notification. So the type is checked on the same message that then has to lead to the answer.
  const [{ envelope }] = await sandbox.control('messageBox', { of: asker.id });
  expect(envelope.message_type).toBe(PushMessageType.MessageType_QuestionReplied);
  await sandbox.control('push', { user: asker.id, envelope, kind: 'onNotificationClicked' });
  await shown(page, '一点也不酸').tap();
  // Both taps together must leave one like. If the second took the first back, the button would
  // read 赞 0 and the later check for 已赞 1 would fail.
  await doubleTap(button(page, '赞 0').last(), 200);
  await post(page, '回复楼主', '谢谢');
  await shown(page, '谢谢').tap();
  await post(page, '回复@小问', '再问一句');
  await expect(shown(page, '回复@小问: 再问一句')).toBeVisible();
  // The deletion reaches the server and only its answer is lost. The reply must still go from the
  // page: of the two replies posted, 谢谢 remains, which makes the 1条回复 expected after going back.
  await sandbox.control('loseAnswer', { user: asker.id, method: 'DeleteClosely' });
  await button(page, '删除').first().tap();
  await expect(page.getByText('回复@小问: 再问一句')).toHaveCount(0);
  await back(page);
  await expect(button(page, '已赞 1')).toHaveCount(1);
  await expect(button(page, '1条回复')).toBeVisible();
  await expect(button(page, '删除')).toHaveCount(0);

  await openMyQuestions(page);
  await expect(shown(page, '小答')).toBeVisible();
  await button(page, '查看详情 >>').tap();
  await expect(button(page, '1条回复').last()).toBeVisible();
});

test('an unsent comment outlasts leaving and a reply; a comment is reported with evidence', async ({
  page,
}) => {
  const [me, rude] = await makePeople('我自己', '路人');
  const code = await newGoods('茉莉花茶');
  // The id is kept because the report made at the end must name this very comment.
  const commentId = await sandbox.control('comment', { author: rude.id, code, text: '真难喝' });
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '评论');
  // A locator searches anew at each use, so this one still serves after the comment screen has
  // been left and opened again.
  const box = page.getByPlaceholder('发表你的评论');
  await box.fill('我觉得不错');
  // Going back with unsent words brings up a question first, and 保存 is the choice that keeps them
  // as a draft.
  await page.goBack();
  await expect(page.getByText('您有未提交的内容')).toBeVisible();
  await button(page, '保存').tap();
  await chooseOption(page, '评论');
  await expect(box).toHaveValue('我觉得不错');

  await shown(page, '真难喝').tap();
  // The reply has an input of its own. Sending it must leave the draft of the screen below alone,
  // which is checked after going back.
  await button(page, '回复').tap();
  await expect(page.getByPlaceholder('输入内容')).toBeFocused();
  await sendInBar(page, '口味不同吧');
  await expect(page.getByText('回复成功').last()).toBeVisible();
  await expect(page.getByPlaceholder('请输入你的评论')).toBeVisible();
  await back(page);
  await expect(box).toHaveValue('我觉得不错');
  await button(page, '提交').tap();
  await expect(shown(page, '我觉得不错')).toBeVisible();
  // The box is emptied once the comment has been sent. Before that it has to hold the draft.
  await expect(box).toHaveValue('');
  // Just above "删除".
  await shown(page, '我觉得不错').tap({ position: { x: 200, y: 17 } });
  await button(page, '取消').tap();

  await shown(page, '真难喝').tap();
  await button(page, '举报').tap();
  await expect(shown(page, '路人 : 真难喝')).toBeVisible();
  // Without a picture the report is stopped before it is made, so this attempt must not show up in
  // the list of reports below.
  await button(page, '提交').last().tap();
  await expect(page.getByText('请上传一张图片作为证据')).toBeVisible();
  await page.getByLabel('举报理由').selectOption('辱骂他人');
  await pickPicture(page, button(page, '上传图片'));
  await expect(button(page, '删除图片')).toBeVisible();
  // The common part of two calls: with `refuse` added it sets the fault, and passed bare it lifts
  // it.
  const upload = { user: me.id, method: 'UploadImage' };
  await sandbox.control('serviceFaults', { ...upload, refuse: '图片太大' });
  await button(page, '提交').last().tap();
  // Both are expected: the reason that the server gave, and the app's own request to try again.
  for (const text of ['图片太大', '上传图片失败，请重试']) await sees(page, text);
  await sandbox.control('serviceFaults', upload);
  await doubleTap(button(page, '提交').last());
  await expect(page.getByText('提交成功')).toBeVisible();
  // `toMatchObject` also compares the length of an array. One entry therefore proves that neither
  // the refused upload nor the second of the two taps left a report.
  expect(await sandbox.control('reports', { of: me.id })).toMatchObject([
    { code: commentId, type: 1004, content: '辱骂他人', upload_image_ids: [expect.any(String)] },
  ]);

  // Opened afresh, the screen must show the comment as sent and must not bring the old draft back.
  await back(page);
  await chooseOption(page, '评论');
  await expect(shown(page, '我觉得不错')).toBeVisible();
  await expect(box).toHaveValue('');
});

test('a vote or a comment without an answer stands as it has arrived, and once', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makePeople('我自己');
  const code = await newGoods('红枣');
  // This comment serves twice: it takes the vote, and its words are the same as those of the post
  // that fails below.
  await sandbox.control('comment', { author: me.id, code, text: '好吃' });
  const box = page.getByPlaceholder('发表你的评论');
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '评论');
  // Has to be in place before the tap that it is to catch. The vote stays on its way until
  // `deliver` is called, and the box must be usable meanwhile.
  const deliver = await holdBack(page, /AnswerUseful/);
  await doubleTap(button(page, '赞 0'));
  // Nobody has to wait for a vote.
  await box.tap();
  deliver();

  // The same words from before are not taken for it.
  const send = { user: me.id, method: 'PutQuestion' };
  // A failed post must keep its words in the box. They are read only after the loading notice has
  // gone, as the box is not settled before.
  await sandbox.control('serviceFaults', { ...send, fail: true });
  await post(page, '发表你的评论', '好吃');
  await sees(page, noNetwork);
  await expect(page.getByText('数据请求中...')).toBeHidden();
  await expect(box).toHaveValue('好吃');
  await sandbox.control('serviceFaults', send);

  // This time the comment arrives although its answer does not. The failure before makes the app
  // ask first, hence 仍要提交.
  await loseLine(page, 'PutQuestion');
  await box.fill('很甜');
  await button(page, '提交').tap();
  await button(page, '仍要提交').tap();
  await expect(shown(page, '很甜')).toBeVisible();
  // The box still holds 很甜, so a further submit would double it. The app warns, and cancelling
  // leaves the words in the box and one copy in the list.
  await button(page, '提交').tap();
  await sees(page, mayHaveWorked);
  await button(page, '取消').tap();
  await expect(box).toHaveValue('很甜');
  await expect(page.getByText('很甜')).toHaveCount(1);

  // Taking the vote back arrives as well, in spite of the network message. Two buttons then read 赞
  // 0: the one of 好吃, which has lost its vote, and the one of 很甜, which never had any.
  await loseLine(page, 'PutOrCancelQuestionOrAnswerUseful');
  await button(page, '已赞 1').tap();
  await sees(page, noNetwork);
  await expect(button(page, '赞 0')).toHaveCount(2);
});

test('a thread that failed to load is not empty, and pages to its end', async ({ page }) => {
  const [me] = await makePeople('我自己');
  const code = await newGoods('红枣');
  // The numbered texts make the final count exact: fewer than 14 means that a portion was left
  // out, more that one was shown twice.
  for (let at = 1; at <= 14; at++) {
    await sandbox.control('comment', { author: me.id, code, text: `第${at}条` });
  }
  const fault = { user: me.id, method: 'GetPoseQuestion' };
  await sandbox.control('serviceFaults', { ...fault, refuse: '服务器繁忙' });
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '评论');
  // A refused read must offer to load again, not claim that nobody has commented.
  await expect(button(page, '点击重新加载')).toBeVisible();
  await sandbox.control('serviceFaults', fault);
  await button(page, '点击重新加载').tap();
  // Repeated as a whole, because the last comment is another one after each portion. Hovering puts
  // the mouse over the list, so that the wheel scrolls it, and the short timeout lets the next
  // attempt follow soon.
  await expect(async () => {
    await page
      .getByText(/^第\d+条$/)
      .last()
      .hover();
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('已加载全部数据')).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByText(/^第\d+条$/)).toHaveCount(14);
});

test('a bicycle gets a ticket and a report, and a car an impression', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me, owner] = await makePeople('我自己', '车主');
  // The phone number in the address keeps this bicycle apart from those of other people, so nobody
  // else's reports mix with it.
  const [code, plate] = [`https://bike.example/${me.phone}`, newPlate()];
  await sandbox.control('car', { owner: owner.id, plate });
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '开罚单');
  await page.getByLabel('罚单类型').selectOption('人为上锁');
  await button(page, '提交').tap();
  await expect(page.getByText('添加成功')).toBeVisible();
  await button(page, '确定').tap();

  await chooseOption(page, '小广告纠察');
  await page.getByLabel('选择小广告举报方式').selectOption('电话');
  await pickPicture(page, button(page, '添加图片'));
  // One picture is the limit here: the button to add goes once it has been picked.
  await expect(button(page, '添加图片')).toBeHidden();
  // The report is stored but looks failed. The next submit must warn, and after cancelling there
  // is still only one report of this kind.
  await sandbox.control('loseAnswer', { user: me.id, method: 'InsertUserReport' });
  await button(page, '提交').tap();
  await sees(page, noNetwork);
  await button(page, '提交').tap();
  await sees(page, mayHaveWorked);
  await button(page, '取消').tap();
  await back(page);
  // The order matters, with the newest first: the report with the picture was made after the
  // ticket, which has none.
  expect(await sandbox.control('reports', { of: me.id })).toMatchObject([
    { code, type: 2, upload_image_ids: [expect.any(String)] },
    { code, type: 1002, upload_image_ids: [] },
  ]);

  await button(page, '关闭').tap();
  await scanByHand(page, plate);
  await chooseOption(page, '印象');
  await button(page, '添加').tap();
  await page.getByLabel('添加标签').fill('停车规矩');
  await button(page, '确定').tap();
  await expect(page.getByText('添加成功')).toBeVisible();
  await button(page, '确定').tap();
  await expect(button(page, '赞同停车规矩')).toBeVisible();
  // An empty label is refused and nothing is added by it.
  await button(page, '添加').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('内容不能为空')).toBeVisible();
  // Leaving and opening the screen again shows that the impression was stored, not just drawn.
  await back(page);
  await chooseOption(page, '印象');
  await expect(button(page, '赞同停车规矩')).toBeVisible();
});

test('words for a car and a drift bottle are answered from the boards', async ({ page }) => {
  const [me, other] = await makePeople('我自己', '路人');
  const plate = newPlate();
  await sandbox.control('car', { owner: me.id, plate });
  await sandbox.control('carWord', { author: other.id, plate, text: '车窗没关' });
  // The bottle is made complete with its answer, so the board has something to reply to at once.
  await sandbox.control('bottle', {
    author: me.id,
    text: '紧张',
    finder: other.id,
    answer: '加油',
  });
  await signIn(page, me);
  await openMessageBoard(page, me);
  // Whoever answered the bottle is expected as 匿名用户, although the account is called 路人.
  await expect(shown(page, '匿名用户')).toBeVisible();
  await button(page, '回帖').tap();
  await sendInBar(page, '谢谢你');
  await button(page, '详情').tap();
  await expect(shown(page, '谢谢你')).toBeVisible();
  await back(page);

  await page.getByRole('tab', { name: '车主留言' }).tap();
  await expect(shown(page, `${plate} (我的)`)).toBeVisible();
  await backToTabs(page);
  await scanByHand(page, plate);
  await chooseOption(page, '留言');
  await button(page, '车窗没关').tap();
  await button(page, '回复').tap();
  // After the refusal the input must stay open with its words: 发送 is tapped again without typing,
  // and the input closes only when that has worked.
  const fault = { user: me.id, method: 'ReplyPrivateWord' };
  await sandbox.control('serviceFaults', { ...fault, refuse: '服务器繁忙' });
  await sendInBar(page, '马上来');
  await expect(page.getByText('服务器繁忙').last()).toBeVisible();
  await sandbox.control('serviceFaults', fault);
  await button(page, '发送').tap();
  await expect(page.getByPlaceholder('输入内容')).toBeHidden();
  await expect(shown(page, '马上来')).toBeVisible();
  await button(page, '留言').last().tap();
  await sendInBar(page, '临时停靠');
  await expect(page.getByText('留言成功!').last()).toBeVisible();
});
