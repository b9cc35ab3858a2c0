import jpeg from 'jpeg-js';
import { type Browser, chromium, type Page } from 'playwright-core';
import { appFolder, buildApp } from '../scripts/build';
import { findChromium } from '../scripts/chromium';
import { runSandbox } from '../scripts/sandbox';
import { median } from '../scripts/statistics';

type Sandbox = Awaited<ReturnType<typeof runSandbox>>;
interface Person {
  id: string;
  phone: string;
  password: string;
}

const long = 10_000;
const short = 20;
const rounds = 15;

/** What a page waits for in a loop of its own, nothing else would ever end. */
function within<T>(seconds: number, what: string, result: Promise<T>): Promise<T> {
  const end = new Promise<never>((_, fail) => {
    setTimeout(() => fail(new Error(`${what}: not within ${seconds} s`)), seconds * 1000);
  });
  return Promise.race([result, end]);
}

/** Somebody's friend, with whom they have exchanged so many messages. */
async function makeFriend({ control }: Sandbox, me: Person, nickname: string, count: number) {
  const friend = await control<Person>('person', { nickname });
  await control('friends', { one: me.id, other: friend.id });
  await control('chatHistory', { from: friend.id, to: me.id, count });
  return friend;
}

/** A window of the person's own, at the list of their chats. */
async function signIn(browser: Browser, url: string, { id, phone, password }: Person) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url);
  await page.evaluate(
    (key) => localStorage.setItem(key, 'true'),
    `${id}.home.PromptPageBackground`,
  );
  await page.getByPlaceholder('请输入手机号码').fill(phone);
  await page.getByPlaceholder('请输入密码').fill(password);
  await page.getByRole('button', { name: '登录', exact: true }).click();
  return page;
}

/** How long it takes from the tap on a chat until its newest message shows, in milliseconds. */
async function open(page: Page, name: string, count: number): Promise<number> {
  const row = page.getByRole('button').filter({ hasText: name });
  const opening = row.evaluate(async (row, newest) => {
    const start = performance.now();
    (row as HTMLElement).click();
    while (!document.querySelector('[role=log]')?.textContent?.endsWith(newest)) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - start;
  }, `第${count}条消息`);
  const time = await within(60, `the chat with ${name} opens`, opening);
  // The app takes a tap that follows at once for the second one of a double tap.
  await page.waitForTimeout(1000);
  return time;
}

async function close(page: Page): Promise<void> {
  await page.goBack();
  await page.getByRole('log').waitFor({ state: 'detached' });
  // A row takes no second tap within a second.
  await page.waitForTimeout(1000);
}

async function compareOpening(page: Page): Promise<string> {
  const ratios: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const ofLong = await open(page, '夏雨', long);
    await close(page);
    const ofShort = await open(page, '秋月', short);
    await close(page);
    if (round) ratios.push(ofLong / ofShort);
  }
  return `a chat of ${long} messages opens in ${median(ratios).toFixed(2)} × the time of one of ${short}`;
}

/** Reads back through a long chat as fast as it lets one, for so many milliseconds. */
async function rowsPerSecond(page: Page, time: number): Promise<number> {
  const oldest = await page.getByRole('log').evaluate(async (list, time) => {
    const start = performance.now();
    while (performance.now() - start < time) {
      list.scrollTo(0, -list.scrollHeight);
      await new Promise(requestAnimationFrame);
    }
    return Number(/第(\d+)条消息/.exec(list.textContent ?? '')?.[1]);
  }, time);
  return ((long - oldest) * 1000) / time;
}

/** In pixels: the screen's rows with messages, and more than ever lies between two of them. */
const area = { top: 70, bottom: 780 };
const largestGap = 120;

/** Whether a picture of the screen shows a stretch without messages. */
function hasGap(picture: string): boolean {
  const { width, data } = jpeg.decode(Buffer.from(picture, 'base64'));
  let gap = 0;
  for (let y = area.top; y < area.bottom && gap < largestGap; y++) {
    const line = data.subarray(y * width * 4, (y + 1) * width * 4);
    gap = line.some((value) => value < 240) ? 0 : gap + 1;
  }
  return gap >= largestGap;
}

/** Flings the list to and fro, and looks at every picture that the screen shows meanwhile. */
async function blankPictures(page: Page): Promise<string> {
  const browser = await page.context().newCDPSession(page);
  const pictures: string[] = [];
  browser.on('Page.screencastFrame', ({ data, sessionId }) => {
    pictures.push(data);
    // The last one comes after the end.
    browser.send('Page.screencastFrameAck', { sessionId }).catch(() => {});
  });
  await browser.send('Page.startScreencast', { format: 'jpeg' });
  for (const yDistance of [-6000, 6000, -12_000, 12_000]) {
    const gesture = { x: 195, y: 400, yDistance, speed: 6000 };
    await browser.send('Input.synthesizeScrollGesture', { ...gesture, gestureSourceType: 'mouse' });
  }
  await browser.send('Page.stopScreencast');
  return `${pictures.filter(hasGap).length} of ${pictures.length}`;
}

/** How long a text takes from the tap that sends it to the other window, in milliseconds. */
async function deliver(from: Page, to: Page, text: string): Promise<number> {
  const arrival = to.getByRole('log').evaluate(async (list, text) => {
    while (!list.textContent?.endsWith(text)) await new Promise(requestAnimationFrame);
    return Date.now();
  }, text);
  await from.getByRole('textbox', { name: '消息' }).fill(text);
  const start = await from.getByRole('button', { name: '发送' }).evaluate((button) => {
    const now = Date.now();
    (button as HTMLElement).click();
    return now;
  });
  return (await within(60, `"${text}" arrives`, arrival)) - start;
}

export default async function measure(): Promise<string[]> {
  await buildApp();
  const sandbox = await runSandbox(appFolder);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const me = await sandbox.control<Person>('person', { nickname: '我自己' });
  const friend = await makeFriend(sandbox, me, '夏雨', long);
  await makeFriend(sandbox, me, '秋月', short);
  const page = await signIn(browser, sandbox.url, me);
  const other = await signIn(browser, sandbox.url, friend);

  const opening = await compareOpening(page);
  await open(page, '夏雨', long);
  await open(other, '我自己', long);
  const times: number[] = [];
  for (let round = 0; round < rounds; round++) times.push(await deliver(page, other, `${round}`));
  const speed = await rowsPerSecond(page, 5000);
  const blank = await blankPictures(page);
  await browser.close();
  sandbox.stop();
  return [
    opening,
    `a message reaches the other window in ${median(times)} ms; it may take 200`,
    `a long chat is read back at ${speed.toFixed()} rows per second; flung to and fro, ${blank} pictures have a blank area`,
  ];
}
