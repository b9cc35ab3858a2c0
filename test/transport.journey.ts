/*
 * Checks that a group is created once even when the connection breaks after the request has
 * arrived.
 */
import { button, expect, makeFriends, sandbox, signIn, test } from './support';

test('one tap makes one group although the connection is reset before the answer', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/to fetch|ERR_CONNECTION_RESET|ERR_EMPTY_RESPONSE|Entity check/);
  const [me] = await makeFriends('小我', '阿甲', '老乙');
  await signIn(page, me);
  await button(page, '更多操作').tap();
  await page.getByText('发起群聊').tap();
  await page.getByRole('checkbox', { name: '选择阿甲' }).tap();
  await page.getByRole('checkbox', { name: '选择老乙' }).tap();

  // The group is made on the server, but the app is not told.
  await sandbox.control('loseAnswer', { user: me.id, method: 'CreateGroup' });
  // A browser that posts again by itself gets an answer, and its request does not fail.
  const lost = page.waitForEvent('requestfailed', (call) => call.url().endsWith('/CreateGroup'));
  await button(page, '确定(2)').tap();
  await lost;

  // Loading the app anew drops what the page held, so the group counted below comes from the
  // server.
  await page.goto('/');
  await button(page, '通讯录').tap();
  await button(page, '暂\u2003不').tap();
  await button(page, /^群聊/).tap();
  const groups = page.getByText('小我、阿甲、老乙', { exact: true });
  await expect(groups.filter({ visible: true })).toHaveCount(1);
});
