import { expect, holdBack, test } from './support';

test('the launch screen stays until the first screen stands', async ({ page }) => {
  const deliver = await holdBack(page, /\.js$/);
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#launch')).toBeVisible();
  deliver();
  await expect(page.getByPlaceholder('请输入手机号码')).toBeVisible();
  await expect(page.locator('#launch')).not.toBeAttached();
});
