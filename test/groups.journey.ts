/*
 * Follows groups through their whole life among friends and strangers: made, renamed, joined, left
 * and dissolved, each step taken by tapping and confirmed by what the screens then show. Where
 * several people are concerned, each has a window of their own, so a change made in one can be
 * watched arriving in another. Several tests disturb the service on purpose, by an aborted route,
 * a lost answer, a delay or a refusal, and then check that trying again neither doubles nor
 * contradicts what was done. Such a disturbance has to be in place before the tap that sends the
 * call.
 */
import type { Page } from '@playwright/test';
import { TIMDefines } from '@/service/im/TIMDefines';
import { lineIsBack, loseLine, lostAnswer, mayHaveWorked, noNetwork } from './steps/line';
import {
  back,
  button,
  doubleTap,
  expect,
  homeTab,
  makeFriends,
  makeGroup,
  makePeople,
  messages,
  openGroupSettings,
  openScreen,
  type Person,
  row,
  sandbox,
  signIn,
  test,
  write,
} from './support';

/**
 * Returns the expectation's promise, so callers must await it. It stands after steps that end by
 * leading back to the home screen.
 */
const isHome = (page: Page) => expect(homeTab(page)).toBeVisible();

test('friends get together in a group, and two quick taps make one', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(/GetJoinGroup|to fetch|Entity check/);
  const [me, jia, yi] = await makeFriends('小我', '阿甲', '老乙', '路人');
  const [jiaPage, yiPage] = [await openWindow(), await openWindow()];
  await Promise.all([signIn(page, me), signIn(jiaPage, jia), signIn(yiPage, yi)]);

  await button(page, '更多操作').tap();
  await page.getByText('发起群聊').tap();
  // Confirming with nobody chosen must lead nowhere: the next step still finds the checkboxes on
  // the same page.
  await button(page, '确定(0)').tap();
  await page.getByRole('checkbox', { name: '选择阿甲' }).tap();
  // One chosen friend does not make a group but leads to that friend's details. The choice
  // survives the way back, so ticking 老乙 later brings the count from 1 to 2.
  await button(page, '确定(1)').tap();
  await expect(page.getByRole('heading', { name: '详细资料' })).toBeVisible();
  await back(page);
  await page.getByPlaceholder('搜索').fill('乙');
  await page.getByRole('checkbox', { name: '选择老乙' }).tap();
  // The look-up of joined groups fails while the group is being made, and the new chat has to open
  // all the same. The route is taken away again before the list of groups is needed.
  await page.route('**/GetJoinGroup', (route) => route.abort());
  await doubleTap(button(page, '确定(2)'));
  await expect(page.getByRole('heading', { name: '小我、阿甲、老乙' })).toBeVisible();
  await page.unroute('**/GetJoinGroup');
  await expect(messages(page).getByText('您加入了这个群')).toBeVisible();
  await write(page, '周末去哪玩');
  for (const window of [jiaPage, yiPage]) {
    await row(window, '小我、阿甲、老乙').tap();
    await expect(messages(window).getByText('周末去哪玩')).toBeVisible();
  }

  await back(page);
  await button(page, '通讯录').tap();
  // The wide space is an em space and part of the label; written as an escape, it cannot be
  // mistaken for an ordinary one.
  await button(page, '暂\u2003不').tap();
  await button(page, /^群聊/).tap();
  const groups = page.getByText('小我、阿甲、老乙', { exact: true });
  // The name may also stand on pages left behind in the document, so hidden matches are dropped
  // before counting. One visible entry means the double tap made one group.
  await expect(groups.filter({ visible: true })).toHaveCount(1);
});

test('a group whose answer was lost is asked about before another one is made', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makeFriends('小我', '阿甲', '老乙', '丙丙');
  await signIn(page, me);
  await button(page, '更多操作').tap();
  await page.getByText('发起群聊').tap();
  for (const name of ['阿甲', '老乙']) {
    await page.getByRole('checkbox', { name: `选择${name}` }).tap();
  }
  await loseLine(page, 'CreateGroup');
  await button(page, '确定(2)').tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  // The same choice sent again must raise the question first, since the group may exist already.
  // Declining and finding exactly one row in the list shows that the first call had worked.
  await button(page, '确定(2)').tap();
  await expect(page.getByText(mayHaveWorked)).toBeVisible();
  await button(page, '取消').tap();
  await button(page, '选择一个群').tap();
  await expect(row(page, '小我、阿甲、老乙')).toHaveCount(1);
  await back(page);
  await back(page);

  // Who goes back meanwhile stays there, and finds the group among the chats.
  await button(page, '更多操作').tap();
  await page.getByText('发起群聊').tap();
  // Another pair than before, so this group is called 小我、老乙、丙丙 and cannot be confused with
  // 小我、阿甲、老乙 when its row is looked for.
  for (const name of ['老乙', '丙丙']) {
    await page.getByRole('checkbox', { name: `选择${name}` }).tap();
  }
  const creating = { user: me.id, method: 'CreateGroup' };
  await sandbox.control('serviceFaults', { ...creating, delay: 1000 });
  // Listening starts before the taps, and going back waits for the request to have left. Going
  // back sooner could mean that no group was asked for at all.
  const asked = page.waitForRequest('**/CreateGroup');
  await button(page, '确定(2)').tap();
  // The doubt left by the lost answer still raises the question, although other people are chosen
  // now; this time it is overruled.
  await button(page, '仍要提交').tap();
  await asked;
  await page.goBack();
  await expect(row(page, '小我、老乙、丙丙')).toBeVisible();
  // Checked after the row has appeared, when the late answer can no longer be the one to pull the
  // person from the chats into the new group.
  await expect(homeTab(page)).toBeVisible();
});

test('an owner renames a group, brings somebody in and takes them out, and ends it', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [owner, jia, yi] = await makeFriends('群主', '阿甲', '老乙');
  await makeGroup({ owner: owner.id, members: [jia.id], name: '周末小队' });
  const yiPage = await openWindow();
  await Promise.all([signIn(page, owner), signIn(yiPage, yi)]);

  await openGroupSettings(page, '周末小队');
  await button(page, /^群聊名称/).tap();
  await page.getByRole('textbox', { name: '群聊名称' }).fill('周末爬山小队');
  await button(page, '保存').tap();
  await expect(page.getByText('确认提交信息')).toBeVisible();
  await button(page, '是').tap();
  await isHome(page);

  await openGroupSettings(page, '周末爬山小队');
  await button(page, '邀请好友').tap();
  // 阿甲 is a member already, so inviting him again is not on offer.
  await expect(page.getByRole('checkbox', { name: '选择阿甲' })).toBeDisabled();
  await page.getByRole('checkbox', { name: '选择老乙' }).tap();
  await button(page, '确定').tap();
  await expect(messages(page).getByText('群主邀请老乙加入了群聊')).toBeVisible();
  await expect(row(yiPage, '周末爬山小队')).toBeVisible();

  await button(page, '聊天设置').tap();
  await button(page, '删除成员').tap();
  await button(page, '完成').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('请先选择要删除的群成员')).toBeVisible();
  // The message lies over the question that led to it, and both have a button of this name; last()
  // takes the later one in the document. 取消 then closes the question, and the list is free again.
  await button(page, '确定').last().tap();
  await button(page, '取消').tap();
  await page.getByRole('checkbox', { name: '选择老乙' }).tap();
  await button(page, '完成').tap();
  await expect(page.getByText('确定删除选中的群成员吗?')).toBeVisible();
  await button(page, '确定').tap();
  await isHome(page);
  // Being taken out leaves the chat in 老乙's list with the notice in it. It disappears when he
  // deletes it himself further down.
  await expect(row(yiPage, '周末爬山小队')).toContainText('群主将老乙移出了群聊');
  await openGroupSettings(yiPage, '周末爬山小队');
  // Who is out already asks for nothing, and hears no refusal beside the success.
  await yiPage.route('**/OutGroup', (route) => route.abort());
  await button(yiPage, '删除并退出').tap();
  await button(yiPage, '是').tap();
  await isHome(yiPage);
  await expect(yiPage.getByText('操作成功')).toBeVisible();
  await expect(row(yiPage, '周末爬山小队')).toBeHidden();

  await openGroupSettings(page, '周末爬山小队');
  await button(page, '解散群组').tap();
  // Declining has to leave the group as it is, so that the second tap asks the same question
  // again.
  await button(page, '否').tap();
  await button(page, '解散群组').tap();
  await expect(page.getByText('是否解散该群组')).toBeVisible();
  await loseLine(page, 'DestroyGroup');
  await button(page, '是').tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  await lineIsBack(page);
  // The first attempt may have reached the service before its answer was lost, so the repeated one
  // has to end in success either way.
  await button(page, '解散群组').tap();
  await button(page, '是').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(row(page, '周末爬山小队')).toBeHidden();
});

test('the first words to a friend found in a group reach nobody else in it', async ({
  page,
  allowErrors,
}) => {
  // Nobody knows a friendship between strangers.
  allowErrors(/GetSingleFriendInfo/);
  const [me, member] = await makeFriends('小我', '阿甲');
  const stranger = {
    nickname: '新来的',
    allow_type: TIMDefines.FriendAllowTypeServer.TIM_FRIEND_ALLOW_ANY,
  };
  // Made on their own rather than with makeFriends, so no friendship exists yet; the allow type
  // lets the request through at once, without the other person having to agree.
  const { id } = await sandbox.control<Person>('person', stranger);
  await makeGroup({ owner: me.id, members: [member.id, id], name: '周末小队' });
  await signIn(page, me);
  await openGroupSettings(page, '周末小队');
  await button(page, '新来的').tap();
  await button(page, '资料设置').tap();
  await button(page, '个人主页').tap();
  await button(page, '加为好友').tap();
  await button(page, '发送').tap();
  await expect(page.getByRole('heading', { name: '新来的' })).toBeVisible();
  await write(page, '只告诉你');
  // The pattern is tied to the end of the text: the words must follow straight upon the notice of
  // the friendship, with nothing after them.
  await expect(messages(page)).toHaveText(/你们已经是好友了只告诉你$/);
  await back(page);
  // Back in the group the last line is still 大家好, so the private words were not added here.
  await expect(messages(page)).toHaveText(/大家好$/);

  // Another chat has been in front since this one.
  await button(page, '聊天设置').tap();
  await button(page, '阿甲').tap();
  await button(page, '发消息').tap();
  await expect(page.getByRole('heading', { name: '阿甲' })).toBeVisible();
  // The first step back leaves the chat with 阿甲, the second his profile. Clearing then has to hit
  // the group whose settings these are, not the chat that was opened last.
  await back(page);
  await back(page);
  await button(page, '清空聊天信息').tap();
  await expect(messages(page)).toHaveText('');
});

test('two administrators who edit a group at the same time keep each other’s words', async ({
  page,
  openWindow,
}) => {
  const [owner, admin] = await makeFriends('群主', '管理员');
  const order = { kind: 'Public', name: '咖啡地图', owner: owner.id, admins: [admin.id] };
  await makeGroup(order);
  const adminPage = await openWindow();
  await Promise.all([signIn(page, owner), signIn(adminPage, admin)]);
  // Both open the settings before either edits, so each page holds the group as it was, with the
  // old name and without the new notice.
  for (const window of [page, adminPage]) await openGroupSettings(window, '咖啡地图');

  await button(page, /^群公告/).tap();
  await page.getByRole('textbox').fill('周六下午三点见');
  await back(page);
  await button(page, '继续编辑').tap();
  await expect(button(page, '继续编辑')).toBeHidden();
  // The browser's own way back must ask about unsaved text just as the button on the page does.
  await page.goBack();
  await button(page, '继续编辑').tap();
  await button(adminPage, /^群聊名称/).tap();
  await adminPage.getByRole('textbox', { name: '群聊名称' }).fill('城西咖啡地图');
  await button(adminPage, '保存').tap();
  await button(adminPage, '是').tap();
  await isHome(adminPage);
  // Saved from a page that was opened before the rename. Were the old name sent along, the
  // administrator could not find 城西咖啡地图 below.
  await button(page, '保存').tap();
  await expect(page.getByText('该公告会通知全部群成员，是否发布?')).toBeVisible();
  await button(page, '是').tap();
  await isHome(page);

  await openGroupSettings(adminPage, '城西咖啡地图');
  await expect(button(adminPage, /^群公告/)).toContainText('周六下午三点见');
});

test('members who may not change a group can read about it, and no more', async ({ page }) => {
  const [owner, member, other] = await makeFriends('群主', '成员', '别人');
  const members = [member.id, other.id];
  const order = { name: '周末小队', notification: '带上水和雨衣', owner: owner.id, members };
  const { id: group_id } = await makeGroup(order);
  await signIn(page, member);
  await openGroupSettings(page, '周末小队');
  await expect(button(page, '删除成员')).toBeHidden();
  await button(page, /^群公告/).tap();
  await expect(page.getByRole('textbox')).toHaveValue('带上水和雨衣');
  await expect(page.getByRole('textbox')).not.toBeEditable();
  await expect(button(page, '保存')).toBeHidden();

  // The settings offer a plain member no way to this list, so it is opened directly to see that
  // the removal itself is refused, not merely hidden.
  await openScreen(page, 'gotoGroupMemberList', { group_id, owner_account: owner.id, type: '' });
  await page.getByRole('checkbox', { name: '选择别人' }).tap();
  await button(page, '完成').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('您没有该操作的权限')).toBeVisible();
});

test('the settings of a group that do not load say so, and load at the second try', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/503|服务器应答false|Entity check/);
  const [owner, member] = await makeFriends('群主', '成员');
  await makeGroup({ name: '周末小队', owner: owner.id, members: [member.id] });
  await signIn(page, member);
  await sandbox.control('serviceFaults', { user: member.id, method: 'GetGroupInfo', fail: true });
  await openGroupSettings(page, '周末小队');
  // Leaving does not depend on the details that failed to load and stays on offer, while renaming,
  // which needs them, is withheld.
  await expect(button(page, '删除并退出')).toBeVisible();
  await expect(button(page, /^群聊名称/)).toBeHidden();

  // Naming no method lifts the fault for this user, so the reload can succeed.
  await sandbox.control('serviceFaults', { user: member.id });
  await button(page, '点击重新加载').tap();
  await expect(button(page, /^群聊名称/)).toContainText('周末小队');
  // A reload that added the buttons once more instead of replacing them would give 2 here.
  await expect(button(page, '删除并退出')).toHaveCount(1);
});

test('somebody finds a group, applies, and its owner learns of it', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [owner, visitor] = await makePeople('群主', '访客');
  // The owner's phone number goes into the name, which keeps the search from meeting groups of
  // other tests.
  const name = `骑行${owner.phone}`;
  const order = { kind: 'Public', name, apply_join_option: 'NeedPermission', owner: owner.id };
  await makeGroup(order);
  await signIn(page, visitor);
  await button(page, '更多操作').tap();
  await page.getByText('添加朋友').tap();
  await button(page, '手机号').tap();
  await page.getByPlaceholder('手机号').fill(name);
  await button(page, /^搜索:/).tap();
  await row(page, name).tap();
  await button(page, '申请加群').tap();
  await page.getByPlaceholder('简单的个人描述').fill('我每周都骑车');
  await loseLine(page, 'ApplyJoinGroup');
  await button(page, '发送').tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  await lineIsBack(page);
  await button(page, '发送').tap();
  await expect(page.getByText('申请成功,等待管理员同意')).toBeVisible();
  await isHome(page);
  await button(page, '通讯录').tap();
  await button(page, '暂\u2003不').tap();
  await button(page, /^邀请通知/).tap();
  await expect(page.getByText('申请中')).toBeVisible();

  const ownerPage = await openWindow();
  await signIn(ownerPage, owner);
  await openGroupSettings(ownerPage, name);
  await button(ownerPage, '群管理').tap();
  await button(ownerPage, '查看入群请求').tap();
  await expect(ownerPage.getByText('访客')).toBeVisible();
  await button(ownerPage, '同意').tap();
  // The applicant's page has stood on the list of notices since 申请中 was seen; the owner's consent
  // has to change it there.
  await expect(page.getByText('已通过')).toBeVisible();
});

test('somebody invited to a guarded group decides for themselves', async ({ page, openWindow }) => {
  const [owner, friend] = await makeFriends('群主', '朋友');
  const order = { kind: 'Public', name: '读书会', apply_join_option: 'NeedPermission' };
  await makeGroup({ ...order, owner: owner.id });
  const friendPage = await openWindow();
  await Promise.all([signIn(page, owner), signIn(friendPage, friend)]);
  await openGroupSettings(page, '读书会');
  await button(page, '邀请好友').tap();
  await page.getByRole('checkbox', { name: '选择朋友' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByText('申请成功,等待用户同意')).toBeVisible();

  await openScreen(friendPage, 'gotoUserJoinGroupPendencyList');
  await button(friendPage, '同意').tap();
  await expect(friendPage.getByText('申请成功,您已经是群成员了')).toBeVisible();
  await expect(friendPage.getByText('已同意')).toBeVisible();
  // The owner's window was left in the chat after the invitation, and learns there that the friend
  // has come in.
  await expect(messages(page).getByText('朋友加入了群聊')).toBeVisible();
});
