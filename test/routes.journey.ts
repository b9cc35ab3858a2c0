import { join } from 'node:path';
import type { Page, Request } from '@playwright/test';
import type { NavigationService } from '@/navigation/NavigationService';
import { expect, navigationOf, type Person, sandbox, signIn, test } from './support';
import { chosen, features, samplesOf, shards } from './sweep';

/** `SHOTS=folder` leaves a picture of every screen there. */
const shots = process.env.SHOTS;

/** Every journey has been there, and the login would sign out whoever opens it. */
const openAnyway = ['LQHome', 'Login'];

/** These hold nothing under their header. */
const blank = ['Pet', 'PlateNumberRecogResult'];

/** Runs in the page: whether there is more to see than a header and a message that passes. */
function hasContent(): boolean {
  const passing = '[role=alert], [role=status], [role=progressbar]';
  return [...document.querySelectorAll('#root *')].some((element) => {
    const { top, width } = element.getBoundingClientRect();
    if (width === 0 || top >= innerHeight || element.closest(passing)) return false;
    if (element.matches('input, textarea')) return true;
    const hasText = [...element.childNodes].some(
      (node) => node instanceof Text && node.data.trim(),
    );
    return top >= 64 && (hasText || element.matches('img, svg, canvas, video, iframe'));
  });
}

/** Functions do not travel into the page: this text stands for one on the way. */
const callback = '[callback]';
const packed = (params: unknown) =>
  JSON.stringify(params, (_, value) => (typeof value === 'function' ? callback : value));

/** Runs in the page. With its code loaded ahead, a screen is drawn by the next frame. */
async function push(
  stack: typeof NavigationService,
  [name, params, mark]: [string, string | undefined, string],
) {
  await stack.router[name]?.prepare?.();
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

for (const { title, feature, routes } of shards) {
  test(`every screen opens, with parameters and without: ${title}`, async ({
    page,
    watch,
    allowErrors,
  }) => {
    // Who asks for nothing is given nothing.
    allowErrors(/服务器应答false/);
    const quiet = watchRequests(page);
    await page.goto('/');
    const service = await navigationOf(page);
    const written = await service.evaluate(({ router }) => Object.keys(router));
    const swept = features.flatMap((each) => each.routes);
    expect(swept, 'routes that the sweep knows').toEqual(expect.arrayContaining(written));
    const faults = routes
      .filter((name) => chosen.includes(name) && !written.includes(name))
      .map((name) => `${name} has no screen`);

    const open = async (name: string, params: unknown, mayBeBlank = false) => {
      watch.place = `${name}: `;
      const isPictured = shots && !mayBeBlank;
      // What an earlier screen has said stays off the picture.
      if (isPictured) await expect(page.getByRole('alert')).toHaveCount(0);
      await service.evaluate(push, [name, packed(params), callback] as [string, string, string]);
      await quiet();
      if (!mayBeBlank) {
        await page
          .waitForFunction(hasContent, null, { timeout: 20_000 })
          .catch(() => faults.push(`${name} is blank`));
      }
      if (await page.getByText('页面打开失败').isVisible()) faults.push(`${name} throws`);
      if (isPictured) await takePicture(page, join(shots, `${name}.png`));
      const shown = await service.evaluate(({ navigation, pop }) => {
        const { routes, index } = navigation?.getRootState() ?? { routes: [], index: 0 };
        pop(index);
        return routes[index]?.name;
      });
      if (shown !== name) faults.push(`${name} leads to ${shown}`);
    };

    const names = routes.filter((name) => written.includes(name) && !openAnyway.includes(name));
    if (names.length > 0) {
      const me = await sandbox.control<Person>('person');
      const samples = await samplesOf(feature, me);
      await signIn(page, me);
      // The greeting comes a little after the first screen.
      if (shots) await expect(page.getByText('欢迎您来到Lumo')).toBeVisible();
      for (const name of names) {
        await open(name, samples[name], blank.includes(name));
        if (samples[name] !== undefined) await open(name, undefined, true);
      }
    }
    expect(faults).toEqual([]);
  });
}
