import type { Page } from '@playwright/test';
import { sandbox } from '../support';

/** What the page reports of calls without an answer. */
export const lostAnswer = /ERR_|503|Failed to fetch|服务器应答false|Entity check/;

export const noNetwork = '网络请求失败，请检查您的网络！';

/** What is asked before another attempt follows one without an answer. */
export const mayHaveWorked = '您上一次的提交可能已成功，仍要提交吗？';

/** Waits until the network is back. */
export const lineIsBack = (page: Page) => page.waitForFunction(() => navigator.onLine);

const seconds = 3;

/**
 * The next call of a method arrives, and from then on the phone has no network for some seconds: its
 * answer is lost, and so is whatever the app asks next.
 */
export async function loseLine(page: Page, method: string): Promise<void> {
  const context = page.context();
  // The journey may be over by then.
  const end = () => context.setOffline(false).catch(() => {});
  await page.route(
    ({ origin, pathname }) => origin === sandbox.url && pathname.endsWith(`/${method}`),
    async (route) => {
      await route.fetch();
      await context.setOffline(true);
      await route.abort('internetdisconnected');
      setTimeout(end, seconds * 1000);
    },
    { times: 1 },
  );
}
