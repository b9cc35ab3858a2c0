import type { Request } from '@playwright/test';
import { expect, navigationOf, signIn, test } from './support';

/** Screens that have nothing to show but what they are given. */
const samples: Record<string, object> = {
  ChatShowLargePic: { url: '/mobile/chat/icon/header.png' },
};

/** Every journey has been there, and the login would sign out whoever opens it. */
const openAnyway = ['LQHome', 'Login'];

const pages = 4;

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

for (let part = 0; part < pages; part++) {
  test(`every screen opens, with parameters and without (${part + 1} of ${pages})`, async ({
    page,
    sandbox,
    watch,
  }) => {
    test.setTimeout(180_000);
    await signIn(page, await sandbox.control('person'));
    const service = await navigationOf(page);
    const names = await service.evaluate(({ router }) => Object.keys(router));
    const swept = names.filter((name, at) => at % pages === part && !openAnyway.includes(name));

    const running = new Set<Request>();
    page.on('request', (request) => running.add(request));
    page.on('requestfinished', (request) => running.delete(request));
    page.on('requestfailed', (request) => running.delete(request));

    const faults: string[] = [];
    for (const name of swept) {
      watch.place = `${name}: `;
      const sample = samples[name];
      for (const params of sample ? [undefined, sample] : [undefined]) {
        await service.evaluate((stack, screen) => stack.push(...screen), [name, params] as const);
        const isBlank = await page.waitForFunction(hasContent, null, { timeout: 3000 }).then(
          () => false,
          () => params === sample,
        );
        await expect.poll(() => running.size, { intervals: [20] }).toBe(0);
        if (isBlank) faults.push(`${name} is blank`);
        if (await page.getByText('页面打开失败').isVisible()) faults.push(`${name} throws`);
        const shown = await service.evaluate(({ navigation, pop }) => {
          const { routes, index } = navigation?.getRootState() ?? { routes: [], index: 0 };
          pop(index);
          return routes[index]?.name;
        });
        if (shown !== name) faults.push(`${name} leads to ${shown}`);
      }
    }
    expect(faults).toEqual([]);
  });
}
