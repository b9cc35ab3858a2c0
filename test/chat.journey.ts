/*
 * Runs conversations between friends over good and bad lines and checks that both sides end with
 * the right words in the right order. The sandbox plays the other side or breaks the connection
 * through `chatWrite`, `chatFaults`, `chatCut` and `chatExpire`, while the page is used as a
 * person would use it. Order is mostly checked on the text of the whole list, with the expected
 * words written side by side and tied to its end, so a lost, doubled or swapped message breaks the
 * match. Many tests reload and look again, to tell what was stored from what was only on screen.
 */
import type { Page } from '@playwright/test';
import { lostAnswer } from './steps/line';
import {
  back,
  button,
  chatRows,
  expect,
  hold,
  makeChats,
  messages,
  openScreen,
  sandbox,
  signIn,
  test,
  write,
} from './support';

/**
 * Chats and lists can lie over each other, so the last element with this name is tapped.
 */
const openChat = (page: Page, name: string) => page.getByText(name, { exact: true }).last().tap();

test('two friends talk, and find every word again', async ({ page, openWindow }) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await openChat(page, '夏雨');
  const other = await openWindow();
  await signIn(other, friend);
  await openChat(other, '我自己');

  await write(page, '在，怎么了？');
  await expect(messages(other)).toHaveText(/在吗？在，怎么了？$/);
  await write(other, '晚上一起吃饭吧[:D]');
  const talk = /在吗？在，怎么了？晚上一起吃饭吧😃$/;
  await expect(messages(page)).toHaveText(talk);

  // What was read counts as read, even if nobody went back.
  await page.reload();
  // The row must read exactly name and last message. An unread count in it would break the match.
  await expect(chatRows(page, '夏雨')).toHaveText('夏雨晚上一起吃饭吧😃');
  await openChat(page, '夏雨');
  await expect(messages(page)).toHaveText(talk);
});

test('what could not be sent keeps its place until a tap sends it', async ({ page }) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await openChat(page, '夏雨');
  await sandbox.control('chatFaults', { user: me.id, refuse: 20010 });
  await write(page, '第一句');
  await expect(page.getByText('你们暂时不是好友 错误码:20010')).toBeVisible();
  // Naming the user without any fault lifts the refusal, so 第二句 goes through while 第一句 remains
  // unsent.
  await sandbox.control('chatFaults', { user: me.id });
  await write(page, '第二句');
  await sandbox.control('chatWrite', { from: friend.id, to: me.id, text: '第三句' });
  // 重发 is the label of the retry button. It stands directly after 第一句, which shows that the failed
  // message kept its place before the two later ones.
  await expect(messages(page)).toHaveText(/第一句重发第二句第三句$/);

  await page.reload();
  await openChat(page, '夏雨');
  await expect(messages(page)).toHaveText(/第一句重发第二句第三句$/);
  await button(page, '重发').tap();
  // Once sent, the message moves to the end, behind those that were delivered before it.
  await expect(messages(page)).toHaveText(/第二句第三句第一句$/);
});

test('a bad line loses, doubles and mixes up nothing', async ({ page }) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await openChat(page, '夏雨');
  // Waiting for the greeting makes sure that the chat has loaded before the faults begin.
  await expect(messages(page)).toHaveText(/在吗？$/);
  const hear = (text: string) => sandbox.control('chatWrite', { from: friend.id, to: me.id, text });

  await sandbox.control('chatFaults', { user: me.id, repeat: true, reorder: true, delay: 20 });
  // Each write is awaited, so the true order is 甲乙丙 and any disorder can only come from the faults
  // set above.
  for (const text of ['甲', '乙', '丙']) await hear(text);
  await expect(messages(page)).toHaveText(/在吗？甲乙丙$/);

  // The message arrives but its answer does not. A sender that simply tried again would leave 丁丁,
  // which the pattern rules out.
  await sandbox.control('chatFaults', { user: me.id, loseAnswers: 1 });
  await write(page, '丁');
  await expect(messages(page)).toHaveText(/甲乙丙丁$/);
  // 戊 and 庚 come from the friend around the user's own 己 while the line is cut, so the page has to
  // fit what it missed in before what it sent itself.
  await sandbox.control('chatCut', { user: me.id, time: 500 });
  await hear('戊');
  await write(page, '己');
  await hear('庚');
  await expect(messages(page)).toHaveText(/丁戊庚己$/);
  await page.reload();
  await openChat(page, '夏雨');
  // The list read afresh must agree with the one that was pieced together under faults.
  await expect(messages(page)).toHaveText(/在吗？甲乙丙丁戊庚己$/);
});

test('a signature that grows old in the middle of a talk costs no word', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await openChat(page, '夏雨');
  await expect(messages(page)).toHaveText(/在吗？$/);
  const renewal = { user: me.id, method: 'UpdateUserSigIdentity' };
  await sandbox.control('serviceFaults', { ...renewal, fail: true });
  // Set up before the signature expires, since the attempt to renew it may follow at once.
  const failure = page.waitForResponse('**/UpdateUserSigIdentity');
  await sandbox.control('chatExpire', { user: me.id });
  await sandbox.control('chatCut', { user: me.id });
  await sandbox.control('chatWrite', { from: friend.id, to: me.id, text: '听得到吗？' });
  // Only after a failed renewal is it certain that the next message is written with an expired
  // signature.
  await failure;
  await write(page, '听得到');
  await expect(page.getByLabel('发送中')).toBeVisible();
  // Nobody taps anything after this. Lifting the fault alone has to let the waiting message out,
  // behind the friend's question that came earlier.
  await sandbox.control('serviceFaults', { user: me.id });
  await expect(messages(page)).toHaveText(/在吗？听得到吗？听得到$/);
  await expect(page.getByLabel('发送中')).toBeHidden();
});

test('a chat that lay under another one is still with the same person', async ({ page }) => {
  const [me, ann, bob] = await makeChats('我自己', '安安', '波波');
  await signIn(page, me);
  await openChat(page, '波波');
  await openScreen(page, 'gotoDetailedInformations', { userId: ann.id });
  await button(page, '发消息').tap();
  await write(page, '给安安');
  await expect(messages(page)).toHaveText(/在吗？给安安$/);
  // This arrives while 安安's chat lies on top, so it must end up in the covered one.
  await sandbox.control('chatWrite', { from: bob.id, to: me.id, text: '波波来了' });
  // Two steps back: out of 安安's chat, then off her details page, to the chat with 波波 beneath.
  await back(page);
  await back(page);

  await write(page, '给波波');
  await expect(messages(page)).toHaveText(/在吗？波波来了给波波$/);
  await back(page);
  // The latest talk comes first. 给波波 was written after 给安安, so 波波 leads.
  await expect(chatRows(page, '安安', '波波')).toHaveText(['波波给波波', '安安给安安']);
});

test('who reads old messages is left in peace until they write', async ({ page }) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await sandbox.control('chatHistory', { from: friend.id, to: me.id, count: 200 });
  await signIn(page, me);
  await openChat(page, '夏雨');
  await expect(page.getByText('第200条消息')).toBeInViewport();
  const old = page.getByText('第150条消息');
  // Older messages come in only as the list is scrolled, so the scroll is repeated until number
  // 150 is there. The offset is negative because this list counts from its lower end: 0 is the
  // newest message, and minus the full height is cut off at the oldest one loaded.
  await expect(async () => {
    await messages(page).evaluate((list) => list.scrollTo(0, -list.scrollHeight));
    await expect(old).toBeAttached({ timeout: 200 });
  }).toPass();
  await old.scrollIntoViewIfNeeded();

  const place = await old.boundingBox();
  await sandbox.control('chatWrite', { from: friend.id, to: me.id, text: '新消息' });
  await expect(messages(page)).toHaveText(/新消息$/);
  // An equal box means that the new message did not move the reader by a single pixel.
  expect(await old.boundingBox()).toEqual(place);
  await openScreen(page, 'gotoDetailedInformations', { userId: friend.id });
  await expect(button(page, '发消息')).toBeVisible();
  await sandbox.control('chatWrite', { from: friend.id, to: me.id, text: '你在看什么？' });
  // The chat is covered by the details page now. A plain attribute selector finds elements that
  // are hidden as well, which a search by role leaves out by default.
  await expect(page.locator('[role=log]')).toHaveText(/你在看什么？$/);
  await back(page);
  // The layout may need a moment after going back, hence polling rather than a single look.
  await expect.poll(() => old.boundingBox()).toEqual(place);
  await write(page, '我看到了');
  await expect(messages(page).getByText('我看到了')).toBeInViewport();
});

test('whatever a stranger’s app sends, the talk goes on', async ({ page, allowErrors }) => {
  allowErrors(/40[34]|Entity check/);
  const addresses: string[] = [];
  // Listening starts before the sign-in, so that the last check of this test covers the requests
  // of both page loads.
  page.on('request', (request) => addresses.push(request.url()));
  const [me, friend] = await makeChats('我自己', '夏雨');
  // Takes several elements because one message can carry more than one, sound and broken side by
  // side.
  const hear = (...elements: object[]) =>
    sandbox.control('chatWrite', { from: friend.id, to: me.id, elements });
  const card = (data: string) => hear({ type: 5, data, desc: '', ext: '' });

  await signIn(page, me);
  await openChat(page, '夏雨');
  await card('{"type":1,"nickName":');
  await card('null');
  // Valid JSON that still does harm: turning this `type` into a string throws, as its `toString`
  // is a number and cannot be called.
  await card('{"type":{"toString":1},"tips":[]}');
  await card('{"type":4,"tips":{"a":1}}');
  await card('{"type":1,"identifier":7,"nickName":"坏人","url":"https://elsewhere.test/a.png"}');
  // `constructor` is found on every plain object by inheritance, so looking a type up in a table
  // without checking for own keys would return a function.
  await hear({ type: 0, text: { a: 1 } }, { type: 99 }, { type: 'constructor' });
  await hear({ type: 1, file: null, width: 'wide', height: -1 });
  await hear({ type: 3, latitude: 1e9, longitude: 'east', desc: ['x'] });
  await hear({ type: 2, file: 'gone', duration: 1e300 });
  await hear({ type: 0, text: '长'.repeat(100_000) });
  await hear({ type: 0, text: '还在吗' });
  await write(page, '在');
  // 坏人 still appears as a card although its `identifier` is a number. The run of 100,000 letters
  // ends in ……, so it is shown shortened.
  await expect(messages(page)).toHaveText(/坏人个人名片.*长……还在吗在$/);
  await button(page, /^语音 /).tap();
  await expect(page.getByText('文件已失效或已过期')).toBeVisible();
  await messages(page).getByRole('button', { name: '位置' }).tap();
  await expect(page.getByText('地图上没有这个位置')).toBeVisible();

  await page.reload();
  await openChat(page, '夏雨');
  await expect(messages(page)).toHaveText(/还在吗在$/);
  // The card named a picture on a foreign host, and showing the card must not fetch it.
  expect(addresses.filter((address) => address.startsWith('https://elsewhere'))).toEqual([]);
});

test('a voice message counts as heard once it was played', async ({ page, openWindow }) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  const other = await openWindow();
  await signIn(other, friend);
  await openChat(other, '我自己');
  await button(other, '语音').tap();
  await button(other, '按住说话').hover();
  await other.mouse.down();
  // What the box shows runs ahead of a busy page's recorder.
  await expect(other.getByText('00:02')).toBeVisible();
  await other.mouse.up();
  await expect(button(other, /^语音 \d/)).toBeVisible();

  await signIn(page, me);
  await openChat(page, '夏雨');
  await expect(page.getByLabel('未播放')).toBeVisible();
  await button(page, /^语音 \d/).tap();
  await expect(page.getByLabel('未播放')).toBeHidden();
  await page.reload();
  await openChat(page, '夏雨');
  // Waits for the message itself first, because the mark would also be missing from a page that is
  // still empty.
  await expect(button(page, /^语音 \d/)).toBeVisible();
  await expect(page.getByLabel('未播放')).toBeHidden();
});

test('a long press opens what can be done with a message', async ({ page, openWindow }) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await openChat(page, '夏雨');
  await write(page, '说错了');
  // The bar takes the place of the message, so it lies under the finger that opened it.
  await hold(page, messages(page).getByText('在吗？'), button(page, '复制').waitFor());
  await button(page, '复制').tap();
  await expect(button(page, '复制')).toBeHidden();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('在吗？');

  // Keeps the button down for 700 milliseconds, enough to count as a long press.
  const press = (text: string) => messages(page).getByText(text).click({ delay: 700 });
  await press('在吗？');
  // The second press must move the bar to this message. If it stayed with 在吗？, the deletion below
  // would take the wrong one.
  await press('说错了');
  await button(page, '删除').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(messages(page)).toHaveText(/在吗？$/);
  const other = await openWindow();
  await signIn(other, friend);
  await openChat(other, '我自己');
  // Deleting works on one side only, so the friend still has both messages.
  await expect(messages(other)).toHaveText(/在吗？说错了$/);
});

test('a chat about something begins with its card, unless that was the last one sent', async ({
  page,
}) => {
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await openChat(page, '夏雨');
  // `cards` is the number of cards in the whole chat after opening it, not the number added.
  const ask = async (id: string, cards: number) => {
    const cardDetail = { id, title: `会员卡${id}` };
    await openScreen(page, 'gotoChat', { userId: friend.id, cardDetail });
    await expect(button(page, /^会员卡.*商品/)).toHaveCount(cards);
    await back(page);
  };
  await ask('甲', 1);
  // 甲 was the last card sent, so the count stays at 1. 乙 differs and makes 2, and then 甲 differs
  // from 乙 and makes 3, although it was sent before.
  await ask('甲', 1);
  await ask('乙', 2);
  await ask('甲', 3);
});
