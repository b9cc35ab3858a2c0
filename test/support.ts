import {
  type BrowserContext,
  test as base,
  expect,
  type JSHandle,
  type Locator,
  type Page,
} from '@playwright/test';
import type { NavigationService } from '@/navigation/NavigationService';
import { controlOf } from '../scripts/control';

export { expect };

const url = process.env.SANDBOX ?? '';

export const sandbox = { url, control: controlOf(url) };

type Gotos = typeof NavigationService;
type GotoName = { [K in keyof Gotos]: K extends `goto${string}` ? K : never }[keyof Gotos];

/** What moves the app in a page from screen to screen, once the app stands. */
export async function navigationOf(page: Page): Promise<JSHandle<Gotos>> {
  const service = await page.waitForFunction(() => {
    const { __LUMO__ } = globalThis as unknown as { __LUMO__: { NavigationService?: Gotos } };
    return __LUMO__.NavigationService?.navigation && __LUMO__.NavigationService;
  });
  return service as JSHandle<Gotos>;
}

/** Opens a screen as another screen would. */
export async function openScreen(page: Page, goto: GotoName, params?: unknown): Promise<void> {
  const service = await navigationOf(page);
  await service.evaluate(
    (gotos, [name, value]) => (gotos[name] as (value: unknown) => void)(value),
    [goto, params] as const,
  );
}

interface Account {
  phone: string;
  password: string;
  /** With it the person has seen the guide for newcomers, which else covers the first screen. */
  id?: string;
}

export type Person = Required<Account>;

/** People with these nicknames. */
export const makePeople = <Names extends string[]>(...nicknames: Names) =>
  Promise.all(
    nicknames.map((nickname) => sandbox.control<Person>('person', { nickname })),
  ) as Promise<{ [K in keyof Names]: Person }>;

/** People of whom the first is a friend of all others. */
export async function makeFriends<Names extends string[]>(...nicknames: Names) {
  const people = await makePeople(...nicknames);
  const [me, ...friends] = people as Person[];
  for (const { id } of friends) await sandbox.control('friends', { one: me?.id, other: id });
  return people;
}

/** Friends who have each written to the first one: their chats stand on that one's first screen. */
export async function makeChats<Names extends string[]>(...nicknames: Names) {
  const people = await makeFriends(...nicknames);
  const [me, ...friends] = people as Person[];
  for (const { id } of friends) {
    await sandbox.control('chatWrite', { from: id, to: me?.id, text: '在吗？' });
  }
  return people;
}

/** A group that has something to read, so that it stands on its members' first screen. */
export async function makeGroup(order: { owner: string; [detail: string]: unknown }) {
  const group = await sandbox.control<{ id: string; imId: string }>('group', order);
  await sandbox.control('chatWrite', { from: order.owner, group: group.imId, text: '大家好' });
  return group;
}

/** What screens have in common. Those below the one in front stay in the page: it comes last. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/** Screens below the one in front stay in the page, hidden. */
export const sees = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible();

/** Exactly this text, on the screen in front. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();

export const back = (page: Page) => button(page, '返回').last().tap();
export const homeTab = (page: Page) => page.getByRole('tab', { name: 'Lumo' });

/** The row of a list that names somebody or something. */
export const row = (page: Page, name: string) =>
  page.getByRole('button').filter({ has: page.getByText(name, { exact: true }) });

/** The rows of these people in a list of conversations, in the list's order. */
export const chatRows = (page: Page, ...names: string[]) =>
  page.getByRole('button').filter({ hasText: new RegExp(`^\\d?(${names.join('|')})`) });

/** All that is written in the chat in front. */
export const messages = (page: Page) => page.getByRole('log', { name: '消息' });

export async function write(page: Page, text: string): Promise<void> {
  await page.getByRole('textbox', { name: '消息' }).fill(text);
  await button(page, '发送').tap();
}

/** Picks a picture of the album with this control, or with the button of this name. */
export async function pickPicture(page: Page, opener: Locator | string): Promise<void> {
  await (typeof opener === 'string' ? button(page, opener) : opener).tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从手机相册选择').tap();
  await (await chooser).setFiles('assets/icon.png');
}

/** From the main tabs to one of the tabs of "Orvane". */
export async function openRights(page: Page, tab: string): Promise<void> {
  await page.getByRole('tab', { name: 'Orvane' }).tap();
  await page.getByRole('tab', { name: tab }).tap();
}

/** From the first screen by a group's chat to the page about the group. */
export async function openGroupSettings(page: Page, group: string): Promise<void> {
  await row(page, group).tap();
  await button(page, '聊天设置').tap();
}

/** Signs somebody in whom `sandbox.control('person')` has made, in a new window or at the login. */
export async function signIn(page: Page, { phone, password, id }: Account): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/');
  await page.getByPlaceholder('请输入手机号码').fill(phone);
  if (id) await page.evaluate(skipGuide, id);
  await page.getByPlaceholder('请输入密码').fill(password);
  await button(page, '登录').tap();
  await expect(homeTab(page)).toBeVisible();
}

/** Runs in the page once the app knows which phone of this browser it is. */
function skipGuide(id: string) {
  const phone = Number(sessionStorage.getItem('phone'));
  const owner = phone > 1 ? `phone${phone}.${id}` : id;
  localStorage.setItem(`${owner}.home.PromptPageBackground`, 'true');
}

/** Waits until the app would open another screen. */
export async function pauseAsPeopleDo(page: Page): Promise<void> {
  await page.waitForFunction(() => (globalThis as Hosted).__LUMO__.isCalm);
}

/** Answers how the guards stood before. */
const setTapGuards = (page: Page, areOn: boolean) =>
  page.evaluate((tapGuards) => {
    const host = (globalThis as Hosted).__LUMO__;
    const before = host.tapGuards;
    host.tapGuards = tapGuards;
    return before;
  }, areOn);

/**
 * Two taps of one finger, however slow the page is; `gap` is the time between them in milliseconds.
 * They always meet the app's guards.
 */
export async function doubleTap(target: Locator, gap = 0): Promise<void> {
  const page = target.page();
  const { mouse } = page;
  await pauseAsPeopleDo(page);
  await target.hover();
  const before = await setTapGuards(page, true);
  const second = { clickCount: 2 };
  if (gap === 0) {
    await Promise.all([mouse.down(), mouse.up(), mouse.down(second), mouse.up(second)]);
  } else {
    const follows = await page.evaluateHandle(tapAgain, gap);
    await Promise.all([mouse.down(), mouse.up()]);
    await follows.evaluate(({ tapped }) => tapped);
  }
  await setTapGuards(page, before);
}

/** Runs in the page, whose own time counts: taps once more where the next tap lands. */
function tapAgain(gap: number) {
  const { promise: tapped, resolve } = Promise.withResolvers<void>();
  const tap = ({ clientX, clientY, timeStamp }: MouseEvent) => {
    const place = { clientX, clientY, detail: 2, bubbles: true, cancelable: true };
    const target = document.elementFromPoint(clientX, clientY);
    for (const type of ['mousedown', 'mouseup', 'click']) {
      const event = new MouseEvent(type, { ...place, buttons: Number(type === 'mousedown') });
      // A finger's own time, also where the page comes to it late.
      Object.defineProperty(event, 'timeStamp', { value: timeStamp + gap });
      target?.dispatchEvent(event);
    }
    resolve();
  };
  const options = { once: true, capture: true };
  addEventListener('click', (first) => setTimeout(tap, gap, first), options);
  return { tapped };
}

/** Lays a finger on something until it has brought about what it should. */
export async function hold(page: Page, target: Locator, effect: Promise<unknown>) {
  await target.tap({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const browser = await page.context().newCDPSession(page);
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await effect;
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Drags from the middle of something, by so many points. */
export async function drag(page: Page, target: Locator, x: number, y: number) {
  const box = await target.boundingBox();
  if (!box) throw new Error('nothing to drag');
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + x, from.y + y, { steps: 8 });
  await page.mouse.up();
}

/** Uncovers a row's buttons, once the loading overlay has left it. */
export async function swipe(target: Locator, distance = 150): Promise<void> {
  await target.hover();
  await drag(target.page(), target, -distance, 0);
}

/** Keeps requests waiting until one lets them go by calling the answer. */
export async function holdBack(page: Page, address: RegExp): Promise<() => void> {
  let letGo = () => {};
  const pause = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route(address, (route) => pause.then(() => route.continue()));
  return letGo;
}

/** Set for a file or a `describe` block: `test.use({ os: 'ios' })`. */
interface Options {
  /** The phone that the app takes itself to be on. */
  os: 'android' | 'ios';
  /**
   * Leaves on what refuses a second screen within 300 ms and drops the second tap of a double tap.
   * People are slower than that, journeys are not: they then `pauseAsPeopleDo` between two screens.
   */
  tapGuards: boolean;
}

/** What the page that hosts the app holds. */
interface Host extends Options {
  host: string;
  /** No screen has opened or closed a moment ago. */
  isCalm: boolean;
}

type Hosted = typeof globalThis & { __LUMO__: Host };

/** Runs in the page before the app. */
function hostPage(settings: Omit<Host, 'isCalm'>) {
  const page = { ...settings, isCalm: true };
  const closed = new Set<string>();
  Object.defineProperty(page, 'NavigationService', {
    configurable: true,
    set(value: object) {
      for (const guard of ['debounce', 'mayTapBack', 'isSettled', 'isTapMeant']) {
        Object.defineProperty(value, guard, {
          get: () => !closed.has(guard) || !page.tapGuards,
          set(isOpen: boolean) {
            if (isOpen) closed.delete(guard);
            else closed.add(guard);
            page.isCalm = closed.size === 0;
          },
        });
      }
      Object.defineProperty(page, 'NavigationService', { value });
    },
  });
  Object.assign(globalThis, { __LUMO__: page });
}

interface Support {
  /** The sandbox that the app talks to. */
  host: string;
  /** Every window opened through it fails the journey when the app reports an error there. */
  watch: ((context: BrowserContext) => Promise<void>) & {
    allowed: RegExp[];
    /** Where the journey stands, told with each error. */
    place: string;
  };
  /** Lets errors pass that this journey provokes. */
  allowErrors(pattern: RegExp): void;
  /** A window of its own for one more person. */
  openWindow(): Promise<Page>;
}

export const test = base.extend<Options & Support>({
  os: ['android', { option: true }],
  tapGuards: [false, { option: true }],

  host: url,

  /** `APP` names a running development server; without it the built app is tested. */
  baseURL: ({ host }, use) => use(process.env.APP ?? host),

  watch: async ({ host, os, tapGuards }, use) => {
    const errors: string[] = [];
    // The storage says so for as long as nobody is logged in.
    const allowed: RegExp[] = [/userID 未初始化/];
    const report = (error: string) => errors.push(`${watch.place}${error}`);
    const watchContext = async (context: BrowserContext) => {
      await context.addInitScript(hostPage, { host, os, tapGuards });
      context.on('weberror', (event) => {
        const error = event.error();
        report(error.stack ?? String(error));
      });
      // A picture that fails to load is reported here too.
      context.on('console', (message) => {
        if (message.type() === 'error') report(`${message.text()} ${message.location().url}`);
      });
    };
    const watch = Object.assign(watchContext, { allowed, place: '' });
    await use(watch);
    const faults = errors.filter((text) => !allowed.some((pattern) => pattern.test(text)));
    expect(faults, 'errors in the app').toEqual([]);
  },

  allowErrors: async ({ watch }, use) => {
    await use((pattern) => void watch.allowed.push(pattern));
  },

  context: async ({ context, watch }, use) => {
    await watch(context);
    await use(context);
  },

  openWindow: async ({ browser, watch }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async () => {
      const context = await browser.newContext();
      contexts.push(context);
      await watch(context);
      return context.newPage();
    });
    await Promise.all(contexts.map((context) => context.close()));
  },
});
