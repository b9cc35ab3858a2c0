import { expect, test } from './support';

test('the launch screen stays until the first screen stands', async ({ page }) => {
  let deliver = () => {};
  const scripts = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  await page.route(/\.js$/, (route) => scripts.then(() => route.continue()));
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#launch')).toBeVisible();
  deliver();
  await expect(page.getByPlaceholder('请输入手机号码')).toBeVisible();
  await expect(page.locator('#launch')).not.toBeAttached();
});
