/*
 * Drives the app's home screen in a browser: the chats, the standing rows and what opens from
 * them. The tests lay down people, chats, cards or messages through `sandbox.control`, sign in,
 * act by the words on the page and check what it then shows. What must be there at the first load
 * is made before signing in. What has to reach an open page, such as a new message, is made
 * afterwards, and the checks wait until the page has caught up.
 */
import { PushMessageType } from '@/core/pushMessages';
import {
  back,
  button,
  chatRows,
  drag,
  expect,
  holdBack,
  makeChats,
  makeFriends,
  messages,
  openScreen,
  row,
  sandbox,
  signIn,
  swipe,
  test,
  write,
} from './support';

const { MessageType_MoveCar } = PushMessageType;

test('a newcomer is shown around once and finds the four standing rows', async ({ page }) => {
  const { phone, password } = await sandbox.control('person');
  await signIn(page, { phone, password });
  // The tour is tapped through in its order; two of its three steps carry the same word.
  for (const word of ['下一步', '下一步', '朕知道了']) await page.getByText(word).tap();
  // The pattern is tied to the start of the text, so a row with an unread count before its name
  // would not match.
  const rows = page.getByRole('button').filter({ hasText: /^(权益保姆|守护|遇见|小二通知)/ });
  const expected = ['优惠都在这', '守护您和家人的安全健康', '知音难觅…', '店家通知都在这里'];
  // Given a list, toContainText wants these texts in this order but lets further rows pass;
  // toHaveText, used below, also fixes their number.
  await expect(rows).toContainText(expected);
  await page.reload();
  await expect(page.getByText('欢迎您来到Lumo！')).toBeVisible();
  await expect(rows).toContainText(expected);
  // Hidden is also true of a page that is still blank. The greeting and the rows awaited above
  // prove that it has been drawn.
  await expect(page.getByText('下一步')).toBeHidden();
});

test('conversations are pinned to the top, muted and deleted', async ({ page }) => {
  const [me] = await makeChats('我', '安安', '波波');
  await signIn(page, me);
  const chats = chatRows(page, '安安', '波波');
  // The chat named last in makeChats stands first, so pinning 安安 has a visible effect.
  await expect(chats).toHaveText([/波波/, /安安/]);

  // Swipes a row open and taps the buttons it uncovers, in the order given; deleting needs a
  // second one to confirm. The exact match keeps the swipe on the name itself.
  const press = async (name: string, ...buttons: string[]) => {
    await swipe(page.getByText(name, { exact: true }), 200);
    for (const pressed of buttons) await button(page, pressed).tap();
  };
  await press('安安', '置顶');
  await expect(chats).toHaveText([/安安/, /波波/]);
  await press('安安', '取消置顶');
  await expect(chats).toHaveText([/波波/, /安安/]);

  // The server has not heard of the pin when the row is muted.
  const letGo = await holdBack(page, /SessionSetup$/);
  await press('安安', '置顶');
  // The row must have put its button away before it is swiped again.
  await expect(button(page, '置顶')).toBeHidden();
  await press('安安', '静音');
  letGo();
  await expect(row(page, '安安').getByLabel('已静音')).toBeVisible();
  // Muting must not undo a pin that was still under way: 安安 is muted and yet stays on top.
  await expect(chats).toHaveText([/安安/, /波波/]);
  await press('安安', '删除', '删除会话');
  await expect(chats).toHaveText([/波波/]);
  await page.reload();
  await expect(chats).toHaveText([/波波/]);
});

test('a message that arrives brings its chat to the top, and reading it clears the count', async ({
  page,
}) => {
  const [me, ann, bob] = await makeFriends('我', '安安', '波波');
  // A history with 安安 gives her a row that 波波 can overtake.
  await sandbox.control('chatHistory', { from: me.id, to: ann.id });
  await signIn(page, me);
  // With the list already drawn, the message has to come in on an open page and not with the first
  // load.
  await expect(row(page, '安安')).toBeVisible();

  await sandbox.control('chatWrite', { from: bob.id, to: me.id, text: '晚上吃什么' });
  // The text of a row is count, name and last line run together: 1, 波波, 晚上吃什么. A string must match
  // all of it, a pattern only a part.
  await expect(chatRows(page, '安安', '波波')).toHaveText(['1波波晚上吃什么', /安安/]);
  await row(page, '波波').tap();
  await expect(page.getByText('晚上吃什么').last()).toBeVisible();
  await back(page);
  await expect(row(page, '波波')).toHaveText('波波晚上吃什么');
});

test('only what could be seen counts as read after a look into chats without a line', async ({
  page,
}) => {
  const [me, ann] = await makeChats('我', '安安', '波波');
  await signIn(page, me);
  await row(page, '安安').tap();
  await expect(messages(page)).toContainText('在吗？');
  await sandbox.control('chatCut', { user: me.id, time: 60_000 });
  // Twice elsewhere and back, as for a look at the SMS.
  await page.evaluate(() => {
    // The event runs the app's listeners, but document.visibilityState stays as it is.
    for (let times = 0; times < 2; times++) document.dispatchEvent(new Event('visibilitychange'));
  });
  await back(page);
  await row(page, '波波').tap();
  // Writing an answer here must not mark as read what 波波 had sent, since the chat was opened
  // without a line.
  await write(page, '回头说');
  await back(page);
  await sandbox.control('chatWrite', { from: ann.id, to: me.id, text: '人呢' });
  await sandbox.control('chatCut', { user: me.id });
  // The count is 1 for 人呢 alone, because 在吗？ was on the page before the line was cut.
  await expect(row(page, '安安')).toHaveText('1安安人呢');
  await page.reload();
  // After the reload 波波 has a 1 as well: that chat was opened, but its message could not be seen.
  await expect(chatRows(page, '安安', '波波')).toHaveText([/^1/, /^1/]);
});

test('an article of the nanny is read, and its coupon received once', async ({ page }) => {
  const me = await sandbox.control('person');
  await sandbox.control('article', {
    reader: me.id,
    title: '周末半价',
    coupons: [{ shop: '慢火咖啡', name: '半价券' }],
  });
  await signIn(page, me);
  await expect(row(page, '权益保姆')).toHaveText('1权益保姆周末半价');
  await row(page, '权益保姆').tap();
  // The name must begin with 20 and end with the title, which rules out the row 1权益保姆周末半价 of the
  // home screen.
  await button(page, /^20.*周末半价$/).tap();
  // Locators of the page do not reach into an iframe. This one is looked up anew at each use, so
  // it serves both taps.
  const coupon = page
    .frameLocator('iframe[title="周末半价"]')
    .getByRole('button', { name: '半价券' });
  await coupon.tap();
  await expect(page.getByText('领取成功')).toBeVisible();
  await coupon.tap();
  await expect(page.getByText('您已经领取过这个优惠券')).toBeVisible();
  // Two screens lie above the home screen, the list of articles and the article.
  for (let screen = 0; screen < 2; screen++) {
    await back(page);
  }
  await expect(row(page, '权益保姆')).toHaveText('权益保姆周末半价');
});

test('the guardian tells which car it watches, until it is sent to rest', async ({ page }) => {
  const me = await sandbox.control('person');
  await sandbox.control('guard', { owner: me.id, plate: '沪A8K215' });
  await signIn(page, me);
  await expect(row(page, '守护')).toContainText('已开始守护，将持续跟踪<沪A8K215>车牌');
  await row(page, '守护').tap();
  await expect(page.getByText('30分')).toBeVisible();
  await button(page, '一键报警').tap();
  await expect(page.getByText('已发送短信')).toBeVisible();
  await button(page, '关闭守护').tap();
  await button(page, '关闭').tap();
  await expect(button(page, '开启守护')).toBeVisible();
  await back(page);
  // The row falls back to the words a newcomer sees.
  await expect(row(page, '守护')).toContainText('守护您和家人的安全健康');
});

test('new friends are found by their number, by a code and among the contacts', async ({
  page,
}) => {
  await signIn(page, await sandbox.control('person', { nickname: '安安' }));
  await button(page, '更多操作').tap();
  await page.getByRole('menuitem', { name: '添加朋友' }).tap();
  // Leaves the opened screen in front, so the caller has to go back before the next entry.
  const open = async (entry: string, title: string) => {
    await row(page, entry).tap();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
  };

  await open('我的二维码', '我的二维码名片');
  await expect(page.getByRole('img', { name: '安安的二维码' })).toBeVisible();
  await back(page);
  await open('手机联系人', '通讯录好友');
  await back(page);
  await button(page, '手机号').tap();
  await expect(page.getByPlaceholder('手机号')).toBeVisible();
});

test('the owner of a car answers somebody who asks to move it', async ({ page, allowErrors }) => {
  const [owner, asker] = [await sandbox.control('person'), await sandbox.control('person')];
  await signIn(page, owner);
  await sandbox.control('boxMessage', {
    to: owner.id,
    title: '挪车请求',
    text: '请尽快挪车',
    type: MessageType_MoveCar,
    data: { type: 3001, user_id: asker.id },
  });
  // Nothing was tapped to get here: the question comes up by itself when the message arrives.
  await page.getByRole('radio', { name: '无法挪车' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByText('请填写原因')).toBeVisible();
  await page.getByLabel('原因').fill('人在外地');
  allowErrors(/服务器应答false/);
  // The same user and method set the fault and lift it: with `refuse` the calls fail, without it
  // they work again.
  const calls = { user: owner.id, method: 'ReadMoveCarMess' };
  await sandbox.control('serviceFaults', { ...calls, refuse: '系统繁忙' });
  await button(page, '确定').tap();
  await expect(page.getByText('发送失败，稍后再试')).toBeVisible();
  await sandbox.control('serviceFaults', calls);
  // The failed attempt must have left the form open with its reason, for nothing is filled in
  // again.
  await button(page, '确定').tap();
  await expect(page.getByText('发送成功')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  const [answer] = await sandbox.control('messageBox', { of: asker.id });
  // The asker gets the choice and the reason joined in one text.
  expect(answer.text).toBe('车主无法挪车：人在外地');
});

test('pulling the list down shows the cards nearby, pulling again the shops', async ({ page }) => {
  const me = await sandbox.control('person');
  await sandbox.control('card', { owner: me.id, shop: '麦浪烘焙', number: 'MLHB01' });
  await sandbox.control('offer', { owner: me.id, shop: '云杉超市', concessional_name: '九折' });
  await signIn(page, me);
  const pull = () => drag(page, row(page, '守护'), 0, 150);
  // The overlay of the login may still take the touches.
  await row(page, '守护').hover();
  await pull();
  await expect(page.getByText('附近可用会员卡(再次下拉可切换代付拼单)')).toBeVisible();
  await page.getByText('麦浪烘焙会员卡').tap();
  await expect(page.getByRole('heading', { name: '向商家出示会员码' })).toBeVisible();
  await expect(page.getByText('MLHB01')).toBeVisible();
  await back(page);

  // The panel may have hidden meanwhile; then the first pull shows the cards again.
  await expect(async () => {
    await pull();
    // The short timeout ends a vain attempt after a second, so that toPass can pull again.
    await expect(page.getByText('代付与拼单', { exact: true })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByText('云杉超市').tap();
  await expect(page.getByRole('heading', { name: '云杉超市' })).toBeVisible();
  await expect(page.getByText('九折').first()).toBeVisible();
});

test('the sketch of reading documents leads from its camera page to both others', async ({
  page,
}) => {
  await signIn(page, await sandbox.control('person'));
  await openScreen(page, 'gotoIDdiscern');
  await button(page, '选择证件').tap();
  await expect(page.getByRole('checkbox', { name: '护照' })).toBeChecked();
  await page.getByRole('checkbox', { name: '驾驶证' }).tap();
  await expect(page.getByRole('checkbox', { name: '驾驶证' })).toBeChecked();
  await back(page);

  await button(page, '扫描结果').tap();
  // Without `exact`, a label such as 标题10 would match too.
  const field = page.getByLabel('标题1', { exact: true });
  await field.fill('张三');
  await button(page, '重置').tap();
  await expect(field).toHaveValue('');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
});
