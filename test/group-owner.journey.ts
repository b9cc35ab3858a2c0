import type { Page } from '@playwright/test';
import { drag, expect, openScreen, signIn, test } from './support';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** From the home tab by the group's chat to the page about the group. */
async function openSettings(page: Page, group: string): Promise<void> {
  await page.getByRole('button').filter({ hasText: group }).tap();
  await button(page, '聊天设置').tap();
}

test('an administrator is appointed, lets somebody off the blacklist, and is dismissed', async ({
  page,
  openWindow,
  sandbox,
}) => {
  const [owner, rain, blocked] = await Promise.all(
    ['群主大人', '小雨', '老周'].map((nickname) => sandbox.control('person', { nickname })),
  );
  const { imId: group } = await sandbox.control('group', {
    kind: 'ChatRoom',
    name: '列车聊天室',
    owner: owner.id,
    members: [rain.id],
    blocked: [blocked.id],
  });
  await sandbox.control('chatWrite', { from: owner.id, group, text: '大家好' });
  const rainPage = await openWindow();
  await signIn(rainPage, rain);
  await openSettings(rainPage, '列车聊天室');
  const blacklist = button(rainPage, '黑名单');
  await expect(button(rainPage, '投诉')).toBeVisible();

  await signIn(page, owner);
  const isAdmin = page.getByRole('switch', { name: '小雨是管理员' });
  await openSettings(page, '列车聊天室');
  await button(page, '设置管理员').tap();
  await page.getByPlaceholder('搜索').fill('小');
  await page.getByRole('checkbox', { name: '选择小雨' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByText('设置成功')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Lumo' })).toBeVisible();

  await blacklist.tap();
  const row = rainPage.getByText('老周', { exact: true });
  await drag(rainPage, row, -100, 0);
  await button(rainPage, '删除').tap();
  await expect(rainPage.getByText('删除成功')).toBeVisible();
  await expect(row).toBeHidden();
  await button(rainPage, '返回').last().tap();

  await openSettings(page, '列车聊天室');
  await button(page, '设置管理员').tap();
  await expect(isAdmin).toBeChecked();
  await isAdmin.tap();
  await expect(blacklist).toBeHidden();
});

test('an owner lets an applicant in and hands the group over', async ({
  page,
  openWindow,
  sandbox,
}) => {
  const [owner, member, applicant] = await Promise.all(
    ['安琪', '阿杰', '苏苏'].map((nickname) => sandbox.control('person', { nickname })),
  );
  const { id: groupId, imId: group } = await sandbox.control('group', {
    kind: 'Public',
    name: '咖啡地图',
    apply_join_option: 'NeedPermission',
    owner: owner.id,
    members: [member.id],
  });
  await sandbox.control('chatWrite', { from: owner.id, group, text: '大家好' });
  const otherPage = await openWindow();
  await signIn(otherPage, applicant);
  await openScreen(otherPage, 'gotoGroupVerificationInformation', { groupId, imGroupId: '' });
  await otherPage.getByPlaceholder('简单的个人描述').fill('我也爱喝咖啡');
  await button(otherPage, '发送').tap();
  await expect(otherPage.getByText('申请成功,等待管理员同意')).toBeVisible();

  await signIn(page, owner);
  await openSettings(page, '咖啡地图');
  await button(page, '群管理').tap();
  await button(page, '查看入群请求').tap();
  await button(page, '同意').tap();
  await expect(page.getByText('已同意')).toBeVisible();
  await openSettings(otherPage, '咖啡地图');
  await expect(button(otherPage, '群管理')).toBeHidden();

  await button(page, '返回').last().tap();
  await button(page, '群主管理权转让').tap();
  await expect(page.getByRole('checkbox', { name: '选择安琪' })).toBeDisabled();
  await page.getByText('苏苏', { exact: true }).tap();
  await button(page, '确定').tap();
  await expect(
    page.getByText('是否确认将群主身份转让给苏苏，转让之后你将失去群主权利'),
  ).toBeVisible();
  await button(page, '是').tap();
  await expect(page.getByRole('log').getByText('苏苏已成为新群主')).toBeVisible();
  await expect(button(otherPage, '群管理')).toBeVisible();
});

test('a chat room that has opened meanwhile is entered from the waiting page', async ({
  page,
  sandbox,
}) => {
  const people = await Promise.all([1, 2, 3, 4].map(() => sandbox.control('person')));
  const [me, ...supporters] = people.map(({ id }) => id);
  await signIn(page, people[0]);
  await sandbox.control('chatRoom', { object: me, supporters: supporters.slice(0, 1) });
  await openScreen(page, 'gotoWaitOpenGroup', { id: me });
  await expect(page.getByText('该聊天室需要有3人才能打开,现有1人,还剩2人')).toBeVisible();
  await button(page, '返回').last().tap();

  await sandbox.control('chatRoom', { object: me, supporters });
  await openScreen(page, 'gotoWaitOpenGroup', { id: me });
  await button(page, '进入聊天室').tap();
  await expect(page.getByRole('log').getByText('加入了群聊')).toBeVisible();
});
