/*
 * Plays two journeys through the chat list in a browser: temporary friends who came from scanning,
 * and the settings of a single chat. Server state is prepared through sandbox calls, then changed
 * by swipes and taps, and judged by the order and text of the rows. Requests are made to fail on
 * the way, so the tests also fix what the page shows when a change did not get through.
 */
import type { Page } from '@playwright/test';
import { loseLine, lostAnswer } from './steps/line';
import {
  back,
  button,
  chatRows,
  expect,
  makeChats,
  makePeople,
  sandbox,
  signIn,
  swipe,
  test,
} from './support';

const rows = (page: Page) => chatRows(page, '阿凯', '路人');

test('people met by scanning have a list of their own, and leave it for good', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/ERR_FAILED.*DeleteFriends|to fetch|Entity check/);
  const [me, kai, other] = await makePeople('我自己', '阿凯', '路人');
  await signIn(page, me);
  await page.getByText('遇见', { exact: true }).tap();
  await expect(page.getByText('遇见说明')).toBeVisible();

  // 路人 writes after 阿凯, so his row is expected on top; pinning 阿凯 later has to turn this order
  // round.
  for (const met of [kai, other]) {
    await sandbox.control('temporaryFriends', { one: me.id, other: met.id });
    await sandbox.control('chatWrite', { from: met.id, to: me.id, text: '你好' });
    await expect(rows(page).filter({ hasText: '你好' }).first()).toBeVisible();
  }
  await expect(rows(page)).toHaveText([/路人/, /阿凯/]);

  const press = async (name: string, ...buttons: string[]) => {
    await swipe(page.getByText(name, { exact: true }), 200);
    for (const name of buttons) await button(page, name).tap();
  };
  await press('阿凯', '置顶');
  await expect(rows(page)).toHaveText([/阿凯/, /路人/]);
  await press('路人', '静音');
  await expect(rows(page).last().getByLabel('已静音')).toBeVisible();

  const question = page.getByText('是否同时删除会话和好友？');
  // Ticking 不再提醒 and then answering 否 must not be remembered, for the next deletion is expected to
  // ask again.
  await press('路人', '删除', '删除会话及好友');
  await page.getByText('不再提醒').tap();
  await button(page, '否').tap();
  await expect(question).toBeHidden();

  await page.route('**/DeleteFriends', (route) => route.abort());
  await press('路人', '删除', '删除会话及好友');
  await expect(question).toBeVisible();
  await button(page, '是').tap();
  await expect(page.getByText('网络请求失败，请检查您的网络！')).toBeVisible();
  await expect(rows(page)).toHaveCount(2);
  await page.unroute('**/DeleteFriends');

  await press('路人', '删除', '删除会话及好友');
  // Together with 是 the tick does count: 阿凯 is then deleted with no question to answer.
  await page.getByText('不再提醒').tap();
  await button(page, '是').tap();
  await expect(rows(page)).toHaveText([/阿凯/]);
  await press('阿凯', '删除', '删除会话及好友');
  await expect(page.getByText('遇见说明')).toBeVisible();
  await page.reload();
  await page.getByText('遇见', { exact: true }).tap();
  await expect(page.getByText('遇见说明')).toBeVisible();
});

test('a chat is pinned and cleared from its settings, and a refused switch moves back', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me] = await makeChats('我自己', '安安', '波波');
  await signIn(page, me);
  await page.getByText('安安', { exact: true }).tap();
  await button(page, '聊天设置').tap();

  const pin = page.getByRole('switch', { name: '置顶聊天' });
  const mute = page.getByRole('switch', { name: '消息免打扰' });
  await loseLine(page, 'SessionSetup');
  await pin.tap();
  await expect(pin).toBeChecked();
  // The same request now fails before it reaches the server, so the mute switch goes back while
  // the pin set earlier stays.
  await page.route('**/SessionSetup', (route) => route.abort());
  await mute.tap();
  await expect(page.getByText('网络请求失败，请检查您的网络！')).toBeVisible();
  await expect(mute).not.toBeChecked();
  await expect(pin).toBeChecked();

  // The same chat once more, over its own settings.
  await button(page, '好友资料').tap();
  await button(page, '发消息').tap();
  await button(page, '聊天设置').last().tap();
  await page.getByText('清空聊天记录').last().tap();
  await expect(page.getByText('清除成功')).toBeVisible();
  await expect(page.getByText('在吗？')).toHaveCount(1);
  for (let screens = 4; screens > 0; screens--) await back(page);
  // A plain string has to match the whole row, so 安安 may show no last message any more; the
  // pattern leaves 波波 free to show one.
  await expect(chatRows(page, '安安', '波波')).toHaveText(['安安', /波波/]);
});
