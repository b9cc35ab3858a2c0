import { appendFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page, Request } from '@playwright/test';
import type { NavigationService } from '@/navigation/NavigationService';
import { findCramped, findUnnamed, hasContent, installProbe, type Probe } from './inspect';
import { button, expect, navigationOf, type Person, sandbox, signIn, test } from './support';
import { callback, features, openAnyway, packed, samplesOf, shards } from './sweep';

/** In the page. */
declare const probe: Probe;

/** `SHOTS=folder` leaves a picture of every screen there, `TIMES=file` how long each took to draw. */
const { SHOTS: shots, TIMES: times } = process.env;

/** These hold nothing under their header. */
const blank = ['MemberShipDetail', 'Pet', 'PlateNumberRecogResult'];

/** These open with an alert. */
const openWithAlert = ['ClaimTab', 'SweepForAddMemberShip'];

/** These are whole without what they ask for when they open, and so offer no second try. */
const needNoAnswer = [
  // It shows what its opener has passed, and nothing of the answer.
  'RefundsDetails',
  // The article is a web page; a tap on one of its coupons asks again.
  'PassengerEquity',
  // The phone keeps the friends.
  'ChooseFriendSendCard',
  'ChoseFriend',
  'DetailedInformations',
  'FriendList',
  'InformationSetting',
  // And the conversations.
  'LQHomeBusiness',
  // Its answer only hides a choice, which the server would refuse.
  'AddHealthPerMsgV2',
  // The server decides whether a referrer may still be named.
  'RecommendCode',
  // What they ask for only adds suggestions to the map and to the search.
  'ChatLocation',
  'SearchFriend',
];

interface Way {
  /** The folder of its pictures, and a word to choose it by: `-g failing`. */
  name: string;
  title: string;
  use?: Parameters<typeof test.use>[0];
  /** What is wrong with the screen in front, which has made so many calls. */
  inspect?: (page: Page, route: string, calls: number) => Promise<string[]>;
}

const ways: Way[] = [
  {
    name: 'plain',
    title: 'opens with parameters and without, and leaves nothing running',
    inspect: (page) => page.evaluate(findUnnamed),
  },
  { name: 'failing', title: 'offers another try when every call fails', inspect: findDeadEnds },
  {
    name: 'narrow',
    title: 'fits the smallest phone',
    use: { viewport: { width: 320, height: 568 } },
    inspect: (page) => onceStill(() => page.evaluate(findCramped)),
  },
  { name: 'iphone', title: 'opens on iOS', use: { os: 'ios' } },
];

/** What is still found when things have had the time to move into place or to end. */
async function onceStill(find: () => Promise<string[]>, timeout = 3000): Promise<string[]> {
  let found: string[] = [];
  const look = async () => {
    found = await find();
    return found;
  };
  await expect
    .poll(look, { timeout })
    .toEqual([])
    .catch(() => {});
  return found;
}

function findDeadEnds(page: Page, route: string, calls: number): Promise<string[]> {
  const shown = { visible: true };
  return onceStill(async () => {
    if (await page.getByRole('progressbar').filter(shown).count()) return ['waits for ever'];
    if (calls === 0 || needNoAnswer.includes(route)) return [];
    const retries = page.getByRole('button', { name: /重新加载|重试/ });
    return (await retries.filter(shown).count()) ? [] : ['offers no second try'];
  }, 6000);
}

/** Runs in the page. With its code loaded ahead, a screen is drawn by the next frame. */
async function push(
  stack: typeof NavigationService,
  [name, params, mark]: [string, string | undefined, string],
) {
  await stack.router[name]?.prepare?.();
  probe.screen = name;
  stack.push(name, params && JSON.parse(params, (_, value) => (value === mark ? () => {} : value)));
}

/** Runs in the page. */
const twoFrames = () =>
  new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));

/** Its answer waits until the page has drawn what it asked for and asks for nothing more. */
function watchRequests(page: Page): () => Promise<void> {
  const running = new Set<Request>();
  let asked = 0;
  page.on('request', (request) => {
    running.add(request);
    asked++;
  });
  page.on('requestfinished', (request) => running.delete(request));
  page.on('requestfailed', (request) => running.delete(request));
  const isQuiet = async () => {
    const [before, wasIdle] = [asked, running.size === 0];
    await page.evaluate(twoFrames);
    return wasIdle && asked === before;
  };
  return () => expect.poll(isQuiet, { intervals: [0] }).toBe(true);
}

async function takePicture(page: Page, path: string): Promise<void> {
  // The loading overlay stays for a moment after its call; a wheel that never ends is worth seeing.
  const wheel = page.getByRole('progressbar').filter({ visible: true }).first();
  await wheel.waitFor({ state: 'hidden', timeout: 2000 }).catch(() => {});
  // A dialog may still be on its way in, and nothing tells when it has arrived.
  await page.waitForTimeout(400);
  await page.screenshot({ path });
}

async function sweep(
  page: Page,
  way: Way,
  feature: string,
  routes: string[],
  watch: { place: string },
) {
  const isPlain = way.name === 'plain';
  const quiet = watchRequests(page);
  let calls = 0;
  page.on('request', (request) => {
    const url = request.url();
    // After a broken line the app itself asks this until the server answers, behind any screen.
    const isProbe = feature !== 'wallet' && url.endsWith('/GetBalanceAccount');
    if (url.includes('/api/') && !isProbe) calls++;
  });
  await page.addInitScript(installProbe);
  await page.goto('/');
  const service = await navigationOf(page);
  const all = await service.evaluate(({ router }) => Object.keys(router));
  expect(features.flatMap((each) => each.routes).sort(), 'routes to sweep').toEqual(all.sort());
  const faults: string[] = [];

  const open = async (name: string, params: unknown, mayBeBlank = false) => {
    watch.place = `${name}: `;
    const isPictured = shots && !mayBeBlank;
    // What an earlier screen has said stays off the picture.
    if (isPictured && isPlain) await expect(page.getByRole('alert')).toHaveCount(0);
    // Nor does what it sends on closing count for this one.
    if (way.name === 'failing') await quiet();
    calls = 0;
    await service.evaluate(push, [name, packed(params), callback] as [string, string, string]);
    await quiet();
    // It would lie over all screens that follow.
    if (openWithAlert.includes(name) && way.name !== 'failing') await button(page, '确定').tap();
    if (!mayBeBlank) {
      await page
        .waitForFunction(hasContent, null, { timeout: 20_000 })
        .catch(() => faults.push(`${name} is blank`));
      for (const fault of (await way.inspect?.(page, name, calls)) ?? [])
        faults.push(`${name}: ${fault}`);
    }
    if (await page.getByText('页面打开失败').isVisible()) faults.push(`${name} throws`);
    if (isPictured) await takePicture(page, join(shots, isPlain ? '' : way.name, `${name}.png`));
    const shown = await service.evaluate(({ navigation, pop }) => {
      const { routes, index } = navigation?.getRootState() ?? { routes: [], index: 0 };
      pop(index);
      return routes[index]?.name;
    });
    if (shown !== name) faults.push(`${name} leads to ${shown}`);
  };

  const names = routes.filter((name) => !openAnyway.includes(name));
  if (names.length === 0) return faults;
  const me = await sandbox.control<Person>('person');
  const samples = await samplesOf(feature, me);
  await signIn(page, me);
  // The greeting comes a little after the first screen, and the first screen's last calls after it.
  const isFailing = way.name === 'failing';
  if (shots || times || isFailing) {
    await expect(page.getByText('欢迎您来到Lumo')).toBeVisible();
    await expect(page.getByText('欢迎您来到Lumo')).toBeHidden();
    await quiet();
  }
  if (isFailing) await sandbox.control('serviceFaults', { user: me.id, fail: true });
  for (const name of names) {
    await open(name, samples[name], blank.includes(name));
    if (isPlain && samples[name] !== undefined) await open(name, undefined, true);
  }
  if (!isPlain) return faults;
  if (times) appendFileSync(times, `${JSON.stringify(await page.evaluate(() => probe.drawing))}\n`);
  return [...faults, ...(await onceStill(() => page.evaluate(() => probe.running()), 20_000))];
}

for (const way of ways) {
  test.describe(`${way.name}: every screen ${way.title}`, () => {
    test.use(way.use ?? {});
    for (const { title, feature, routes } of shards) {
      test(title, async ({ page, watch, allowErrors }) => {
        // Who asks for nothing is given nothing.
        allowErrors(/服务器应答false/);
        if (way.name === 'failing') allowErrors(/503|Entity check/);
        expect(await sweep(page, way, feature, routes, watch)).toEqual([]);
      });
    }
  });
}
