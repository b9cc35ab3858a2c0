/*
 * Journeys around contacts: finding people, asking and accepting, renaming, blocking, deleting,
 * and passing on cards. Several of them run two windows, each signed in as another person, so that
 * what one does can be seen arriving at the other. People and friendships are mostly made through
 * the sandbox before sign-in, and faults are set there just before the step that should meet them.
 * Screens opened earlier can stay in the page beneath the current one, which is why some locators
 * take the last match.
 */
import type { Page } from '@playwright/test';
import { loseLine, lostAnswer, noNetwork } from './steps/line';
import {
  back,
  button,
  doubleTap,
  expect,
  makeChats,
  makeFriends,
  makePeople,
  messages,
  openScreen,
  pauseAsPeopleDo,
  row,
  sandbox,
  signIn,
  test,
} from './support';

/**
 * The exact match keeps a heading that merely contains the name from passing for it.
 */
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** The first time, the friends stand behind an offer to find them in the address book. */
async function openFriends(page: Page, isFirstTime = false) {
  await button(page, /^通讯录/).tap();
  // The button's name has an em space between its two characters, so it is written as an escape to
  // stay visible. Pass isFirstTime only for the first visit after sign-in, as the tap waits for an
  // offer that does not come again.
  if (isFirstTime) await button(page, '暂\u2003不').tap();
  await expect(title(page, '好友列表')).toBeVisible();
}

test('somebody is found by phone number, asked, and answers from another window', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  // Nobody knows a friendship between strangers.
  allowErrors(/GetSingleFriendInfo/);
  allowErrors(lostAnswer);
  const [ann, bob] = await makePeople('安安', '波波');
  const other = await openWindow();
  await Promise.all([signIn(page, ann), signIn(other, bob)]);

  await button(page, '更多操作').tap();
  await page.getByText('添加朋友').tap();
  await page.getByText('手机号', { exact: true }).tap();
  await page.getByPlaceholder('手机号').fill(bob.phone);
  await button(page, `搜索:${bob.phone}`).tap();
  await button(page, '波波').tap();
  await button(page, '添加到通讯录').tap();
  await page.getByPlaceholder('请输入理由').fill('我是安安，一起爬山');
  // The request comes while the other's line is down.
  await sandbox.control('chatCut', { user: bob.id, time: 1000 });
  await button(page, '发送').tap();
  await expect(page.getByText('等待好友验证通过')).toBeVisible();
  await expect(title(page, '详细资料')).toBeVisible();

  await openFriends(other, true);
  // The 1 counts the waiting request. It shows that the request reached this window although its
  // line was down when it was sent.
  await button(other, '新的朋友 1').tap();
  await expect(other.getByText('我是安安，一起爬山')).toBeVisible();
  await button(other, '添加').tap();
  await expect(title(other, '安安')).toBeVisible();
  await expect(messages(other)).toContainText('你们已经是好友了');
  await back(other);
  await expect(button(other, /安安.*你们已经是好友了/)).toBeVisible();
  await openFriends(other);
  await expect(button(other, '安安')).toBeVisible();
  await expect(button(other, '新的朋友')).toBeVisible();

  await button(page, '发消息').tap();
  await expect(messages(page)).toContainText('你们已经是好友了');
});

test('whoever opens another chat while a friend is being accepted stays in it', async ({
  page,
  openWindow,
}) => {
  const [me] = await makeChats('小我', '阿甲');
  const [ann] = await makePeople('安安');
  await sandbox.control('friendApplication', { one: ann.id, other: me.id });
  const other = await openWindow();
  await Promise.all([signIn(page, me), signIn(other, ann)]);
  await openFriends(page, true);
  await button(page, /^新的朋友/).tap();
  const accepting = { user: me.id, method: 'AgreeToAddFriend' };
  // Three seconds of delay leave time to go back twice and open another chat before the acceptance
  // is answered.
  await sandbox.control('serviceFaults', { ...accepting, delay: 3000 });
  const asked = page.waitForRequest('**/AgreeToAddFriend');
  await button(page, '添加').tap();
  // The request must have left before the screen does, or the journey would test going back
  // without an acceptance under way.
  await asked;
  await page.goBack();
  await expect(title(page, '好友列表')).toBeVisible();
  await page.goBack();
  await row(page, '阿甲').tap();
  // The other window tells when the friendship has come about. Only after that does the title
  // below prove anything, since earlier there was nothing that could have pulled the person out of
  // the chat.
  await expect(row(other, '你们已经是好友了')).toBeVisible();
  await expect(title(page, '阿甲')).toBeVisible();
});

test('a chat opens from the contacts and keeps what was not sent', async ({ page, openWindow }) => {
  const [ann, bob] = await makeFriends('安安', '波波');
  const other = await openWindow();
  await Promise.all([signIn(page, ann), signIn(other, bob)]);

  await openFriends(page, true);
  await button(page, '波波').tap();
  await button(page, '发消息').tap();
  const field = page.getByRole('textbox', { name: '消息' });
  await field.fill('晚上见');
  await button(page, '表情').tap();
  await button(page, '😃').tap();
  await button(page, '发送').tap();
  await expect(messages(page)).toContainText('晚上见😃');
  await button(other, /安安/).tap();
  await expect(messages(other)).toContainText('晚上见😃');

  await field.fill('记得带');
  await back(page);
  await button(page, '发消息').tap();
  // The text was typed but not sent before going back, so a filled field here means that the draft
  // outlived its screen.
  await expect(field).toHaveValue('记得带');
});

test('a friend is renamed, blocked and deleted', async ({ page, openWindow, allowErrors }) => {
  allowErrors(lostAnswer);
  allowErrors(/GetSingleFriendInfo/);
  const [ann, bob] = await makeFriends('安安', '波波', '彩云');
  const other = await openWindow();
  // Both windows are signed in before anything changes, so the deletion further down has to reach
  // the other one live.
  await Promise.all([signIn(page, ann), signIn(other, bob)]);
  await openFriends(other, true);
  await expect(button(other, '安安')).toBeVisible();

  await openFriends(page, true);
  await button(page, '波波').tap();
  await button(page, '设置备注和标签').tap();
  await page.getByLabel('备注名').fill('老同学');
  // The second tap meets another button in the corner of the screen below.
  await doubleTap(button(page, '完成'), 350);
  await expect(page.getByText('老同学(波波)')).toBeVisible();
  await back(page);
  // Once a remark is set, the search goes by it: the nickname 波波 is no longer found by 波, while 同学
  // is found in the middle of 老同学.
  await page.getByPlaceholder('搜索').fill('波');
  await expect(page.getByText('没有找到相关的人')).toBeVisible();
  await page.getByPlaceholder('搜索').fill('同学');
  await button(page, '老同学').tap();

  await button(page, '资料设置').tap();
  const block = page.getByRole('switch', { name: '加入黑名单' });
  // Only the answer is lost; the server still carries out the blocking. That is why the switch
  // first falls back and later turns on by itself, and the two checks below must keep this order.
  await loseLine(page, 'AddUserBlackList');
  await block.tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  await expect(block).not.toBeChecked();
  // The server answers again, and tells what it has done.
  await expect(block).toBeChecked();
  await back(page);
  await back(page);
  // The filter has to be emptied first, or it could be the reason why a name is missing.
  await page.getByPlaceholder('搜索').fill('');
  // Seeing 彩云 first proves that the list has been drawn; the absence of 老同学 would otherwise also
  // hold for an empty list.
  await expect(button(page, '彩云')).toBeVisible();
  await expect(button(page, '老同学')).toBeHidden();

  // A blocked friend is no longer in the list, so the profile is opened by id.
  await openScreen(page, 'gotoDetailedInformations', { userId: bob.id });
  await button(page, '资料设置').tap();
  await expect(block).toBeChecked();
  await button(page, '删除好友').tap();
  await doubleTap(button(page, '是'), 100);
  await expect(page.getByText('删除成功')).toBeVisible();
  // The list must be what shows after a double tap on the confirmation: the second tap may not
  // carry the person any further.
  await expect(title(page, '好友列表')).toBeVisible();
  await expect(button(other, '安安')).toBeHidden();
});

test('the address book tells friends, members and others apart', async ({ page, allowErrors }) => {
  allowErrors(/GetSingleFriendInfo/);
  const [ann, bob, cai] = await makePeople('安安', '波波', '彩云');
  await sandbox.control('friends', { one: ann.id, other: bob.id });
  // One contact for each case: 小波 is already a friend, 小彩 is a member but no friend, and the
  // number of 王叔 belongs to nobody made here.
  const contacts = { 小波: bob.phone, 小彩: cai.phone, 王叔: '13000000001' };
  await sandbox.control('contacts', { phone: ann.phone, contacts });
  await signIn(page, ann);

  await openFriends(page, true);
  await button(page, '新的朋友').tap();
  await expect(page.getByText('没有更多数据')).toBeVisible();
  await button(page, '添加手机联系人').tap();
  await expect(page.getByText('已添加')).toHaveCount(1);
  // A part of the number is enough: 0000001 is the tail of 13000000001 and leaves 王叔 to be
  // invited.
  await page.getByPlaceholder('姓名/手机号').fill('0000001');
  await expect(page.getByText('手机号:13000000001')).toBeVisible();
  await button(page, '邀请').tap();
  await expect(page.getByText('链接已复制')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^http/);
  // 彩 finds the contact by its name in the phone, 小彩; the screen that follows shows the member's
  // own nickname, 彩云.
  await page.getByPlaceholder('姓名/手机号').fill('彩');
  await button(page, '添加').tap();
  await expect(page.getByText('彩云').last()).toBeVisible();
  await expect(button(page, '添加到通讯录')).toBeVisible();

  await openScreen(page, 'gotoSearchFriend');
  await page.getByPlaceholder('手机号', { exact: true }).fill(bob.phone.slice(-5));
  await button(page, new RegExp(`^波波.*${bob.phone}`)).tap();
  await expect(button(page, '发消息')).toBeVisible();
});

test('a thumb slides along the letters of the address book', async ({ page }) => {
  const [ann] = await makePeople('安安');
  // Five family names with fifteen entries each make 75 contacts, which puts the letters far
  // enough apart for a jump to be noticed.
  const names = ['阿', '陈', '李', '王', '张'].flatMap((family) =>
    Array.from({ length: 15 }, (_, at) => `${family}${at}`),
  );
  // Gives each contact a number of its own: 阿0 gets 13000001000, 陈0 gets 13000001015 and 张14 gets
  // 13000001074.
  const contacts = Object.fromEntries(names.map((name, at) => [name, `${13000001000 + at}`]));
  await sandbox.control('contacts', { phone: ann.phone, contacts });
  await signIn(page, ann);
  await openScreen(page, 'gotoMailList');

  await button(page, '跳到W').tap({ position: { x: 2, y: 5 } });
  await expect(page.getByText('王0', { exact: true })).toBeInViewport();
  // No contact stands under M. The slide starts there and ends on L, so the list has to follow the
  // letter where the thumb is, not the one where it went down.
  await button(page, '跳到M').hover();
  await page.mouse.down();
  await button(page, '跳到L').hover();
  // The bubble with the letter shows only while the thumb is down, so it is read before the
  // release.
  await expect(page.getByRole('status')).toHaveText('L');
  await page.mouse.up();
  await expect(page.getByRole('status')).toBeHidden();
  await expect(page.getByText('李0', { exact: true })).toBeInViewport();
});

test('a friend gets to know another, and a scanned thing', async ({ page, openWindow }) => {
  const [ann, , cai] = await makeFriends('安安', '波波', '彩云', '彩虹');
  const other = await openWindow();
  await Promise.all([signIn(page, ann), signIn(other, cai)]);

  await openFriends(page, true);
  await button(page, '波波').tap();
  await button(page, '资料设置').tap();
  await button(page, '把他推荐给好友').tap();
  // Just below the line that the friend above draws.
  await button(page, '彩云').tap({ position: { x: 150, y: 3 } });
  await expect(title(page, '彩云')).toBeVisible();
  await button(other, /安安/).tap();
  await expect(messages(other)).toContainText('波波');

  const thing = { comeType: 0, qrCode: '6901234567892', imageId: '', goodsName: '橘子汽水' };
  await openScreen(page, 'gotoFriendList', thing);
  await expect(button(page, '新的朋友')).toBeHidden();
  // The refusal stays in force until the call below sets the faults again without it. In between
  // the picker must remain open, so that the same friend can be tapped once more.
  await sandbox.control('chatFaults', { user: ann.id, refuse: 80001 });
  await button(page, '彩云').tap();
  await expect(page.getByText(/发送失败，错误码:80001/)).toBeVisible();
  await expect(title(page, '好友列表')).toBeVisible();
  await sandbox.control('chatFaults', { user: ann.id });
  await button(page, '彩云').tap();
  await expect(page.getByText('推荐成功')).toBeVisible();
  await expect(title(page, '好友列表')).toBeHidden();
  await expect(messages(other)).toContainText('橘子汽水');
});

/** Runs in the page: taps where a row stands as soon as another one has taken the place. */
function tapOnceMoved(row: HTMLElement | SVGElement) {
  // Measured once, before the list changes. The point stays fixed while the rows move, as a finger
  // would: a row at (0, 200) is tapped at (9, 209).
  const { x, y } = row.getBoundingClientRect();
  const place = { clientX: x + 9, clientY: y + 9, bubbles: true, cancelable: true };
  const { promise: tapped, resolve } = Promise.withResolvers<void>();
  const look = () => {
    const target = document.elementFromPoint(place.clientX, place.clientY);
    // Looks again at the next frame while the row, or something inside it, is still at the point,
    // and also when nothing is there.
    if (!target || row.contains(target)) return void requestAnimationFrame(look);
    for (const type of ['mousedown', 'mouseup', 'click']) {
      // A mouse event reports the buttons held at that moment: 1 while pressing down, 0 for the
      // release and the click.
      const buttons = Number(type === 'mousedown');
      target.dispatchEvent(new MouseEvent(type, { ...place, buttons }));
    }
    resolve();
  };
  look();
  // The promise is wrapped in an object because evaluateHandle would wait for a bare one. It would
  // then block until the tap, and the friend who causes the move would never be added.
  return { tapped };
}

test.describe('at the pace of a finger', () => {
  test.use({ tapGuards: true });

  test('a card goes to nobody who has only just come under the finger, unless a search has found them', async ({
    page,
  }) => {
    const [me] = await makeFriends('我', '布布');
    await signIn(page, me);
    await openFriends(page, true);
    const userProfile = { friend_id: me.id, nick_name: '我', header_image_id: '' };
    // The second picker opens on top of the first, hence last() below and the count of 2 at the
    // end.
    for (const picker of ['gotoChooseFriendSendCard', 'gotoChoseFriend'] as const) {
      await pauseAsPeopleDo(page);
      await openScreen(page, picker, { userProfile });
      const friend = button(page, '布布').last();
      await friend.hover();
      await pauseAsPeopleDo(page);
      // 波波 sorts before 布布, so the newcomer pushes the row under the finger down and takes its
      // place.
      const { id: other } = await sandbox.control('person', { nickname: '波波' });
      // The watcher has to run before the friendship is made, or it would measure the row after
      // the move.
      const finger = await friend.evaluateHandle(tapOnceMoved);
      await sandbox.control('friends', { one: me.id, other });
      await finger.evaluate(({ tapped }) => tapped);
    }
    // There is no pause between the search and the tap: rows that a search has brought may be
    // tapped at once, unlike one that has just slid in.
    await page.getByPlaceholder('搜索').last().fill('布');
    await button(page, '布布').last().tap();
    await expect(title(page, '布布')).toBeVisible();
    await expect(page.getByText('选择好友')).toHaveCount(2);
  });
});

test('friends whom the app missed at sign-in are learned when one looks for them', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/GetFriendList|Failed to fetch/);
  const [ann] = await makeFriends('安安', '波波');
  // Set before sign-in, because that is when the app first asks for the list. The route is lifted
  // again before the retry, which would fail the same way otherwise.
  await page.route('**/GetFriendList', (route) => route.abort());
  await signIn(page, ann);
  await openFriends(page, true);
  const again = button(page, '点击重新加载');
  await expect(again).toBeVisible();
  await page.unroute('**/GetFriendList');
  await again.tap();
  await expect(button(page, '波波')).toBeVisible();
});
