/*
 * Checks the frame around the screens: the tabs, the back button, the unread dot, dragging by
 * mouse, and taps that come too fast. Each test signs in a new person and then moves by tabs or by
 * `openScreen`. The last two groups switch a setting for their tests, the tap guards in one and
 * the system in the other.
 */
import {
  back,
  button,
  drag,
  expect,
  homeTab,
  openScreen,
  pauseAsPeopleDo,
  sandbox,
  signIn,
  test,
} from './support';

test('the tabs open one after another, the middle one from its raised button', async ({ page }) => {
  await signIn(page, await sandbox.control('person'));
  // Given a list, `toHaveText` compares number and order in the document, where 探索 comes after 我的.
  await expect(page.getByRole('tab')).toHaveText(['Lumo', '超值购', 'Orvane', '我的', '探索']);
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');
  for (const name of ['超值购', '探索', 'Orvane', '我的']) {
    await page.getByRole('tab', { name }).tap();
    await expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');
  }
});

test('the back button closes one layer or screen at a time and stays at the tabs', async ({
  page,
}) => {
  await signIn(page, await sandbox.control('person'));
  await button(page, '更多操作').tap();
  await expect(page.getByText('添加朋友')).toBeVisible();
  // The browser's own back step must close the menu and leave the tabs as they are.
  await page.goBack();
  await expect(page.getByText('添加朋友')).toBeHidden();
  await page.getByRole('tab', { name: '我的' }).tap();
  await openScreen(page, 'gotoIntegral');
  await button(page, '积分').tap();
  await expect(page.getByText('抽奖', { exact: true })).toBeVisible();
  await page.goBack();
  // The layer with 抽奖 is gone but its screen is still there, so one step back closed one thing.
  await expect(button(page, '积分')).toBeVisible();
  await back(page);
  await expect(page.getByRole('tab', { name: '我的' })).toBeVisible();
  // No screen is left to close, so this step must change nothing.
  await page.goBack();
  await expect(page.getByRole('tab', { name: '我的' })).toHaveAttribute('aria-selected', 'true');
});

test('a red dot marks the last tab while messages wait', async ({ page }) => {
  const ann = await sandbox.control('person');
  // Sent before signing in, so the message is already waiting when the tabs first appear.
  await sandbox.control('boxMessage', { to: ann.phone, title: '通知', text: '您好' });
  await signIn(page, ann);
  const tab = page.getByRole('tab', { name: '我的' });
  await expect(tab.getByRole('img', { name: '有未读消息' })).toBeVisible();
});

test('a mouse drags a wheel and a long row of tabs', async ({ page }) => {
  await signIn(page, await sandbox.control('person'));
  await openScreen(page, 'gotoMineFootPrint');
  const tabs = page.getByRole('tablist').last();
  // Makes sure that the row is too long for the screen, or the drags would prove nothing.
  await expect(tabs.getByRole('tab').last()).not.toBeInViewport();
  await tabs.hover();
  await drag(page, tabs, -180, 0);
  await drag(page, tabs, -180, 0);
  await expect(tabs.getByRole('tab').last()).toBeInViewport();
  // Dragging moves the row without choosing a tab: the first one stays selected.
  await expect(tabs.getByRole('tab').first()).toHaveAttribute('aria-selected', 'true');

  await openScreen(page, 'gotoSetPersonalInfo');
  await button(page, /^地区/).tap();
  const provinces = page.getByRole('radiogroup', { name: '省份' });
  await expect(provinces.getByRole('radio').first()).toBeChecked();
  await provinces.hover();
  await drag(page, provinces, 0, -100);
  // Dragging 100 pixels upwards turns the wheel by two places, from the first province to the
  // third, which is `nth(2)`.
  await expect(provinces.getByRole('radio').nth(2)).toBeChecked();
});

test.describe('at the pace of a finger', () => {
  test.use({ tapGuards: true });

  test('a double tap opens one screen', async ({ page }) => {
    await signIn(page, await sandbox.control('person'));
    await openScreen(page, 'gotoAddFriend');
    const phone = button(page, '手机号');
    await expect(phone).toBeVisible();
    // Lets time pass after the last step, so the guard does not count the first tap below as a
    // hasty one.
    await pauseAsPeopleDo(page);
    // Both clicks are fired inside the page, with nothing awaited between them.
    await phone.evaluate(async (row: HTMLElement) => {
      row.click();
      row.click();
      // Where the new screen has come before the second tap, that one is not for it either.
      await new Promise(requestAnimationFrame);
      const buttons = [...document.querySelectorAll('[role=button]')];
      const cancel = buttons.find(({ textContent }) => textContent === '取消');
      // `detail: 2` marks the click as the second of a double one. If the new screen is not there
      // yet, no button is found and nothing is sent.
      cancel?.dispatchEvent(new MouseEvent('click', { detail: 2, bubbles: true }));
    });
    await expect(page.getByText('请稍后……')).toBeVisible();
    await button(page, '取消').tap();
    // One 取消 must lead straight back to the row. A second copy of the screen would still lie over
    // it.
    await expect(phone).toBeVisible();
  });
});

test.describe('on iOS', () => {
  test.use({ os: 'ios' });

  test('the second tab is the wish space', async ({ page }) => {
    await signIn(page, await sandbox.control('person'));
    await expect(page.getByRole('tab', { name: '心愿空间' })).toBeVisible();
  });
});
