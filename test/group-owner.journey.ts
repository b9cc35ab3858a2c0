/*
 * Plays out what owners and administrators may do to a group, and what the other side sees of it.
 * Most tests lay down people and group through the sandbox helpers, sign two people in, and act in
 * one window while the other stays open and has to follow. Waits and losses are set up before the
 * tap they concern. The last test uses one window and changes the room from outside between two
 * visits.
 */
import type { Page } from '@playwright/test';
import { loseLine, lostAnswer } from './steps/line';
import {
  back,
  button,
  drag,
  expect,
  hold,
  homeTab,
  makeGroup,
  makePeople,
  messages,
  openGroupSettings,
  openScreen,
  sandbox,
  signIn,
  test,
} from './support';

test('an administrator is appointed, lets somebody off the blacklist, and is dismissed', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [owner, rain, blocked] = await makePeople('群主大人', '小雨', '老周');
  await makeGroup({
    kind: 'ChatRoom',
    name: '列车聊天室',
    owner: owner.id,
    members: [rain.id],
    blocked: [blocked.id],
  });
  const rainPage = await openWindow();
  await signIn(rainPage, rain);
  await openGroupSettings(rainPage, '列车聊天室');
  // A locator looks afresh at each use, so this one can be made while 小雨 is a plain member, tapped
  // once she is appointed, and found gone after her dismissal.
  const blacklist = button(rainPage, '黑名单');
  await expect(button(rainPage, '投诉')).toBeVisible();

  await signIn(page, owner);
  const isAdmin = page.getByRole('switch', { name: '小雨是管理员' });
  await openGroupSettings(page, '列车聊天室');
  await button(page, '设置管理员').tap();
  await page.getByPlaceholder('搜索').fill('小');
  await page.getByRole('checkbox', { name: '选择小雨' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByText('设置成功')).toBeVisible();
  await expect(homeTab(page)).toBeVisible();

  await blacklist.tap();
  const row = rainPage.getByText('老周', { exact: true });
  await drag(rainPage, row, -100, 0);
  await loseLine(rainPage, 'DeleteBlackListUser');
  await button(rainPage, '删除').tap();
  await expect(row).toBeHidden();
  await back(rainPage);

  await openGroupSettings(page, '列车聊天室');
  await button(page, '设置管理员').tap();
  await expect(isAdmin).toBeChecked();
  await loseLine(page, 'SetOrCancelGroupAdmin');
  await isAdmin.tap();
  await expect(isAdmin).not.toBeChecked();
  // This looks into 小雨's window, which has not been touched since she went back: a dismissal made
  // in the owner's window has to reach it.
  await expect(blacklist).toBeHidden();
});

test('who runs a room puts people out of it from the chat, and a member cannot', async ({
  page,
  openWindow,
}) => {
  const [owner, noisy, rude] = await makePeople('群主大人', '小雨', '老周');
  const room = { kind: 'ChatRoom', name: '列车聊天室', owner: owner.id };
  const { imId } = await makeGroup({ ...room, members: [noisy.id, rude.id] });
  // Awaited one by one, so 小雨's message stands before 老周's, and first() and last() on the faces
  // below pick them in that order.
  for (const { id } of [noisy, rude]) {
    await sandbox.control('chatWrite', { from: id, group: imId, text: '加我领红包' });
  }
  const faces = (window: Page) => button(window, '查看资料');

  const other = await openWindow();
  await signIn(other, noisy);
  // Two look-ups bring the faces, the third the own role.
  let lookUps = 0;
  // The wait begins before the tap that causes the calls. The count rises for matching addresses
  // alone, since && stops at others: the first two give 1 and 2 and are passed over, the third
  // resolves it.
  const asked = other.waitForResponse(
    (reply) => reply.url().includes('GetJoinedGroupMember') && ++lookUps === 3,
  );
  await other.getByText('列车聊天室').tap();
  await expect(faces(other)).toHaveCount(2);
  await hold(other, faces(other).last(), asked);

  await signIn(page, owner);
  await page.getByText('列车聊天室').tap();
  await hold(page, faces(page).last(), button(page, '拉黑').waitFor());
  await expect(button(other, '拉黑')).toBeHidden();
  await button(page, '拉黑').tap();
  await expect(page.getByText('添加成功')).toBeVisible();
  await hold(page, faces(page).first(), button(page, '踢人').waitFor());
  await button(page, '踢人').tap();
  await expect(messages(page)).toContainText('群主大人将小雨移出了群聊');

  await button(page, '聊天设置').tap();
  await button(page, '黑名单').tap();
  await expect(page.getByText('老周', { exact: true })).toBeVisible();
  // Checked after 老周 is seen, when the list has loaded: being put out of the room does not
  // blacklist anybody.
  await expect(page.getByText('小雨', { exact: true })).toBeHidden();
});

test('an owner lets an applicant in and hands the group over', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [owner, member, applicant] = await makePeople('安琪', '阿杰', '苏苏');
  const { id: groupId } = await makeGroup({
    kind: 'Public',
    name: '咖啡地图',
    apply_join_option: 'NeedPermission',
    owner: owner.id,
    members: [member.id],
  });
  const otherPage = await openWindow();
  await signIn(otherPage, applicant);
  await openScreen(otherPage, 'gotoGroupVerificationInformation', { groupId, imGroupId: '' });
  await otherPage.getByPlaceholder('简单的个人描述').fill('我也爱喝咖啡');
  await button(otherPage, '发送').tap();
  await expect(otherPage.getByText('申请成功,等待管理员同意')).toBeVisible();

  await signIn(page, owner);
  await openGroupSettings(page, '咖啡地图');
  await button(page, '群管理').tap();
  await button(page, '查看入群请求').tap();
  await loseLine(page, 'AddGroupMember');
  await button(page, '同意').tap();
  await expect(page.getByText('已同意')).toBeVisible();
  await openGroupSettings(otherPage, '咖啡地图');
  // The applicant's settings stay open from here to the end, where this same button has to appear
  // once the group is handed over.
  await expect(button(otherPage, '群管理')).toBeHidden();

  await back(page);
  await button(page, '群主管理权转让').tap();
  await expect(page.getByRole('checkbox', { name: '选择安琪' })).toBeDisabled();
  await page.getByText('苏苏', { exact: true }).tap();
  // The checked state is part of the query, so the one expectation below covers both chosen and
  // enabled.
  const chosen = page.getByRole('checkbox', { name: '选择苏苏', checked: true });
  await expect(chosen).toBeEnabled();
  await button(page, '确定').tap();
  await expect(
    page.getByText('是否确认将群主身份转让给苏苏，转让之后你将失去群主权利'),
  ).toBeVisible();
  await button(page, '是').tap();
  await expect(messages(page).getByText('苏苏已成为新群主')).toBeVisible();
  await expect(button(otherPage, '群管理')).toBeVisible();
});

test('a chat room that has opened meanwhile is entered from the waiting page', async ({ page }) => {
  const [me, ...others] = await makePeople('我', '安安', '波波', '彩云');
  const supporters = others.map(({ id }) => id);
  await signIn(page, me);
  await sandbox.control('chatRoom', { object: me.id, supporters: supporters.slice(0, 1) });
  await openScreen(page, 'gotoWaitOpenGroup', { id: me.id });
  await expect(page.getByText('该聊天室需要有3人才能打开,现有1人,还剩2人')).toBeVisible();
  await back(page);

  // One supporter of the three needed gave 现有1人,还剩2人 above. With all three the number is met, and
  // the page opened anew offers the way in.
  await sandbox.control('chatRoom', { object: me.id, supporters });
  await openScreen(page, 'gotoWaitOpenGroup', { id: me.id });
  await button(page, '进入聊天室').tap();
  await expect(messages(page).getByText('加入了群聊')).toBeVisible();
});
