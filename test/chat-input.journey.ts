/*
 * Drives the message box of a chat: voice, emoji, typed text, drafts, pictures and friend cards,
 * and lastly the chat behind a QR code. Most tests start through `enterChat`, which leaves the
 * page in a conversation with 夏雨, and the voice tests press and release through `hold`. Where
 * something must not be sent, the tests first wait for a sign that the page has reacted, so that
 * an empty result means something.
 */
import type { Page } from '@playwright/test';
import {
  button,
  doubleTap,
  expect,
  holdBack,
  homeTab,
  makeChats,
  messages,
  openScreen,
  row,
  signIn,
  test,
} from './support';

const field = (page: Page) => page.getByRole('textbox', { name: '消息' });

/** Signs somebody in who has two friends, and opens the chat with the first of them. */
async function enterChat(page: Page) {
  const [me] = await makeChats('我自己', '夏雨', '秋月');
  await signIn(page, me);
  await page.getByText('夏雨', { exact: true }).tap();
  await expect(field(page)).toBeVisible();
}

/** Holds the voice box as a thumb does, until this has happened. */
async function hold(page: Page, until?: () => Promise<void>) {
  // The mouse presses wherever the pointer stands, so it has to be over the box before `down`.
  await button(page, '按住说话').hover();
  await page.mouse.down();
  await expect(button(page, '松开结束')).toBeVisible();
  // With no `until` the release follows as soon as the label has changed, which is how the test
  // below gets a recording that is too short. The callback runs with the button still down, so it
  // may move the pointer.
  await until?.();
  await page.mouse.up();
}

test('a voice message is sent when it is let go, and taken back by sliding up', async ({
  page,
}) => {
  await enterChat(page);
  await button(page, '语音').tap();
  await hold(page);
  await expect(page.getByText('语音时间太短，无法识别')).toBeVisible();

  await hold(page, async () => {
    await expect(page.getByText('00:01')).toBeVisible();
    // The pointer leaves the box while still pressed. `hold` releases it there, after the notice
    // has shown, and that release is what cancels.
    await page.mouse.move(200, 300);
    await expect(page.getByText('松开手指，取消发送')).toBeVisible();
  });
  await expect(page.getByText('已取消')).toBeVisible();
  await expect(button(page, /^语音 /)).toHaveCount(0);

  await hold(page, () => expect(page.getByText('00:02')).toBeVisible());
  await expect(button(page, /^语音 \d+秒/)).toBeVisible();
});

test('leaving a chat while speaking turns the microphone off and sends nothing', async ({
  page,
}) => {
  // Init scripts reach only pages loaded after they are registered, so this comes before
  // `enterChat`.
  await page.addInitScript(() => {
    const devices = navigator.mediaDevices;
    // Kept bound to its object, because the native method throws when it is called without it.
    const open = devices.getUserMedia.bind(devices);
    const tracks: MediaStreamTrack[] = [];
    Object.assign(globalThis, { tracks });
    devices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      // Stopped tracks stay in this list. `liveTracks` therefore filters by state: one track
      // counts as 1 while recording and as 0 once it has ended, though the list still has it.
      tracks.push(...stream.getTracks());
      return stream;
    };
  });
  const liveTracks = () =>
    page.evaluate(() => {
      const { tracks } = globalThis as unknown as { tracks: MediaStreamTrack[] };
      return tracks.filter(({ readyState }) => readyState === 'live').length;
    });

  await enterChat(page);
  await button(page, '语音').tap();
  await hold(page, async () => {
    await expect(page.getByText('00:01')).toBeVisible();
    expect(await liveTracks()).toBe(1);
    // Leaves with the mouse button still down. `hold` lets go only afterwards, when the home tab
    // is showing, and that late release must not send anything either.
    await page.goBack();
    await expect(homeTab(page)).toBeVisible();
  });
  await expect.poll(liveTracks).toBe(0);
  await page.getByText('夏雨', { exact: true }).tap();
  await expect(messages(page).getByText('在吗？')).toBeVisible();
  // The greeting had to appear first, since a chat that has not loaded its messages would also
  // show no voice message.
  await expect(button(page, /^语音 /)).toHaveCount(0);
});

test('emoji go into the text and out of it as a whole', async ({ page }) => {
  await enterChat(page);
  await field(page).fill('好');
  await button(page, '表情').tap();
  await button(page, '😃').tap();
  await button(page, '😉').tap();
  // The field holds emoji as bracketed codes, so 好 and two emoji read as 好[:D][;)].
  await expect(field(page)).toHaveValue('好[:D][;)]');
  // One tap has to remove all four characters of [;)]. Taking only the last would leave 好[:D][;)
  // behind.
  await button(page, '删除').first().tap();
  await expect(field(page)).toHaveValue('好[:D]');
  // Sending twice would put two such messages in the list, and the visibility check below fails
  // when its locator matches more than one element.
  await doubleTap(button(page, '发送'));
  await expect(messages(page).getByText('好😃')).toBeVisible();
  await expect(field(page)).toHaveValue('');
  await expect(button(page, '😃')).toBeVisible();
});

test('Enter breaks the line, the field grows with its lines and takes 2000 letters', async ({
  page,
}) => {
  await enterChat(page);
  await field(page).pressSequentially('第一行');
  const { height: before = 0 } = (await field(page).boundingBox()) ?? {};
  await field(page).press('Enter');
  await field(page).pressSequentially('第二行');
  await expect.poll(async () => (await field(page).boundingBox())?.height).toBeGreaterThan(before);
  await button(page, '发送').tap();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText('第一行\n第二行')).toBeVisible();

  // The notice is due at exactly 2000 characters, not only beyond them.
  await field(page).fill('长'.repeat(2000));
  await expect(page.getByText('一次性最多发送2000字哦')).toBeVisible();
});

test('what was not sent waits in its own conversation', async ({ page }) => {
  await enterChat(page);
  await field(page).fill('还没写完');
  await page.goBack();
  await page.getByText('秋月', { exact: true }).tap();
  // An empty field here shows that the draft belongs to the other conversation and is not shared.
  await expect(field(page)).toHaveValue('');
  // The reload drops whatever the page kept in memory, so the draft must have been stored
  // elsewhere to come back.
  await page.reload();
  await page.getByText('夏雨', { exact: true }).tap();
  await expect(field(page)).toHaveValue('还没写完');
});

test('a picture from the album and the card of a friend go into the chat', async ({ page }) => {
  await enterChat(page);
  await button(page, '更多').tap();
  await doubleTap(button(page, '相册'));
  // Waiting starts before the tap, as the event could otherwise fire unheard.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从手机相册选择').tap();
  await (await chooser).setFiles('assets/icon.png');
  await expect(button(page, '图片').locator('img')).toBeVisible();

  await button(page, '更多').tap();
  await button(page, '发名片').tap();
  await button(page, /^暂/).tap();
  // The same chat once more, over the list of friends that the first one has opened.
  await openScreen(page, 'gotoChat', { title: '又是夏雨' });
  // The first chat is still in the page under this one, so `last()` is needed to reach the buttons
  // of the newer.
  await button(page, '更多').last().tap();
  await button(page, '发名片').last().tap();
  await button(page, '秋月').last().tap();
  await expect(button(page, /秋月.*个人名片/).last()).toBeVisible();
  await expect(page.getByText('选择好友')).toHaveCount(1);
  await page.goBack();
  await page.goBack();
  await expect(page.getByText('选择好友')).toBeHidden();
  await expect(button(page, /秋月.*个人名片/)).toHaveCount(1);
});

test('a picture gets through even when the app closes while it is on its way', async ({
  page,
  openWindow,
  allowErrors,
}) => {
  // Reloading during the upload aborts the page's request, which the browser reports as an error.
  allowErrors(/ERR_ABORTED/);
  const [me, friend] = await makeChats('我自己', '夏雨');
  await signIn(page, me);
  await row(page, '夏雨').tap();
  // The pattern matches only while `key` is the last parameter. An address that goes on with a
  // further `&` passes unhindered.
  const deliver = await holdBack(page, /\/im\/file\?key=[^&]*$/);
  await button(page, '更多').tap();
  await button(page, '相册').tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从手机相册选择').tap();
  const upload = page.waitForRequest(/\/im\/file\?key=[^&]*$/);
  await (await chooser).setFiles('assets/icon.png');
  // Without this wait the reload could come before the upload had begun, and the test would prove
  // nothing about an interrupted one.
  await upload;
  await page.reload();
  deliver();

  const other = await openWindow();
  await signIn(other, friend);
  await row(other, '我自己').tap();
  await expect(button(other, '图片')).toBeVisible();
});

test('the room behind a QR code takes texts and the owner sees the menu as it will read', async ({
  page,
}) => {
  await page.goto('/');
  await openScreen(page, 'gotoQRcodeChatHome');
  await button(page, '更多').tap();
  await button(page, '文件').tap();
  await button(page, '😃').tap();
  await button(page, '发送').tap();
  // One is the key on the panel, the other the text just sent.
  await expect(page.getByText('😃')).toHaveCount(2);
  await field(page).fill('  ');
  await button(page, '发送').tap();
  // Blanks alone are not sent, and they stay in the field instead of being cleared.
  await expect(field(page)).toHaveValue('  ');

  await openScreen(page, 'gotoCreatQRcodeHome');
  await doubleTap(button(page, '删除出租信息'), 250);
  // `fill` wants exactly one match, so the deletion must have left a single answer box.
  await page.getByPlaceholder('请输入答案').fill('全天');
  await expect(page.getByText('[ 作息时间 ] : 全天')).toBeVisible();
  await expect(page.getByText('[ 出租信息 ]')).toBeHidden();
  await button(page, '提交').tap();
  await expect(page.getByText('创建成功')).toBeVisible();
});
