/*
 * Plays the life of an account in a real browser: registering, signing in and out, replacing
 * passwords, tying WeChat to an account and losing a session. `sandbox.control` works behind the
 * page: it makes people, tells codes and ends sessions, while the tests read the outcome mostly
 * from the screen. Where an answer is to be lost or delayed, `loseLine` or `holdBack` has to come
 * before the tap that sends the request. A lost answer leaves the outcome open, so those tests go
 * on to show by a login or a payment setting that the server did act.
 */
import type { Page } from '@playwright/test';
import { PushMessageType } from '@/core/pushMessages';
import {
  field,
  fillRegistration,
  freePhone,
  sendRegistration,
  typeCode,
  verifyPhone,
} from './steps/account';
import { lineIsBack, loseLine, lostAnswer, noNetwork } from './steps/line';
import { openFromMine } from './steps/mine';
import { typePayPassword } from './steps/wallet';
import {
  button,
  expect,
  holdBack,
  homeTab,
  openScreen,
  pickPicture,
  sandbox,
  signIn,
  test,
} from './support';

/** Lets a person of that name in on WeChat's own page. */
async function agreeInWeChat(page: Page, nickname: string) {
  await button(page, '微信登录').tap();
  // WeChat's page sits in an iframe, which locators of the outer page do not look into.
  const weChat = page.frameLocator('iframe[title="微信"]');
  await weChat.getByPlaceholder('使用新的微信号').fill(nickname);
  await weChat.getByRole('button', { name: '同意' }).tap();
}

/** Signs in from the question that follows a change of the account without an answer. */
async function signInInstead(page: Page, phone: string, password: string) {
  await button(page, '去登录').tap();
  // The login below needs an answer, so the line has to be restored before it is sent.
  await lineIsBack(page);
  await field(page, '请输入手机号码').fill(phone);
  await field(page, '请输入密码').fill(password);
  await button(page, '登录').tap();
}

test('a registration without an answer leads to the login, and from there to the first profile', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const phone = freePhone();
  await page.goto('/');
  await button(page, '注册').tap();
  await loseLine(page, 'Register');
  await sendRegistration(page, phone);
  await expect(page.getByText('注册可能已成功')).toBeVisible();
  // This password has to be the one that `sendRegistration` typed. The login succeeds because the
  // server took the registration although its answer was lost.
  await signInInstead(page, phone, 'secret_1');
  await expect(page.getByText('填写个人信息')).toBeVisible();
});

test('who signs in while a registration is still under way keeps the own session', async ({
  page,
}) => {
  const person = await sandbox.control('person', { nickname: '先来的人' });
  await page.goto('/');
  await button(page, '注册').tap();
  const letGo = await holdBack(page, /\/RegisterTLS$/);
  // Listening starts before the form is sent, or the request could slip by. Awaiting it below
  // makes sure that the registration is under way before the page goes back.
  const registered = page.waitForRequest(/\/RegisterTLS$/);
  await sendRegistration(page, freePhone());
  await registered;
  await page.goBack();
  await signIn(page, person);
  // Only now may the old registration be answered, when another person's session is already in
  // place.
  letGo();
  await openFromMine(page, '设置');
  await expect(page.getByText('填写个人信息')).toBeHidden();
  await expect(page.getByText('注册成功')).toBeHidden();
  // `slice(7)` leaves the last four of eleven digits: 12345678901 is shown as ****8901.
  await expect(page.getByText(`****${person.phone.slice(7)}`)).toBeVisible();
});

test('a new person registers, fills in a first profile and stays signed in', async ({ page }) => {
  await page.goto('/');
  await button(page, '注册').tap();
  await fillRegistration(page, freePhone());

  await button(page, '完成').tap();
  await expect(page.getByText('请上传一个头像！')).toBeVisible();
  await pickPicture(page, '上传头像');
  await expect(page.locator('img[src*="GetUserHeaderImageData"]')).toBeAttached();

  await page.getByText('添加我时需要验证').tap();
  await expect(page.getByRole('checkbox', { name: '添加我时需要验证' })).toBeChecked();
  // Blanks alone count as no nickname. The text expected below is the message, since `getByText`
  // does not match a placeholder.
  await page.getByPlaceholder('请输入昵称').fill('  ');
  await button(page, '完成').tap();
  await expect(page.getByText('请输入昵称')).toBeVisible();

  await page.getByPlaceholder('手动输入位置').fill('外婆家');
  await button(page, '随机昵称').tap();
  await expect(page.getByPlaceholder('请输入昵称')).not.toHaveValue('');
  // The random nickname must not throw away the place that was typed before it.
  await expect(page.getByText('外婆家')).toBeVisible();
  await button(page, '完成').tap();

  await expect(homeTab(page)).toBeVisible();
  // Reloading starts the app from what it has stored, so reaching the home tab again proves that
  // the session was kept.
  await page.reload();
  await expect(page.getByText('欢迎您来到Lumo！')).toBeVisible();
  await expect(homeTab(page)).toBeVisible();
});

test('a wrong password is refused, the right one lets in', async ({ page }) => {
  const { phone, password } = await sandbox.control('person');
  await page.goto('/');
  // `insertText` writes wherever the focus is, so the field is tapped first. The number arrives in
  // one piece, with a space before each group of four: 12345678901 becomes " 1234 5678901".
  await field(page, '请输入手机号码').tap();
  // As pasted from an address book.
  await page.keyboard.insertText(phone.replace(/\d{4}/g, ' $&'));
  await field(page, '请输入密码').fill('wrong_1');
  await button(page, '登录').tap();
  await expect(page.getByText('手机号或密码错误')).toBeVisible();
  await signIn(page, { phone, password });
});

test('whoever has signed out registers anew, though a first code was wrong', async ({ page }) => {
  await signIn(page, await sandbox.control('person'));
  await expect(page.getByText('欢迎您来到Lumo！')).toBeVisible();
  await openFromMine(page, '设置', '退出登录');
  await button(page, '注册').tap();
  const phone = freePhone();
  await verifyPhone(page, phone);
  await field(page, '短信验证码').fill('000000');
  await field(page, '请输入6位密码').fill('secret_1');
  await field(page, '重复输入密码').fill('secret_1');
  // The wait is set up before the tap because the response may come before the message has been
  // seen. The right code is entered only after it.
  const isReadAgain = page.waitForResponse(/GetUserCurrentProtectInfo/);
  await button(page, '注册').last().tap();
  await expect(page.getByText('验证码错误')).toBeVisible();
  await isReadAgain;
  await field(page, '短信验证码').fill(await sandbox.control('smsCode', { phone }));
  await button(page, '注册').last().tap();
  await expect(page.getByText('填写个人信息')).toBeVisible();
});

test('who signs out is out, even when the app closes before the server knows', async ({ page }) => {
  await signIn(page, await sandbox.control('person'));
  // The returned release is not used, so the logout stays held back and the reload has to find the
  // person signed out by what the app itself stored.
  await holdBack(page, /\/Logout$/);
  await openScreen(page, 'gotoLogin');
  await expect(field(page, '请输入密码')).toBeVisible();
  await page.reload();
  await expect(field(page, '请输入密码')).toBeVisible();
});

test('a server that is silent about a logout keeps nobody from the next login', async ({
  page,
}) => {
  await signIn(page, await sandbox.control('person'));
  await holdBack(page, /\/Logout$/);
  await openFromMine(page, '设置', '退出登录');
  // The second person signs in while the first one's logout is still pending.
  await signIn(page, await sandbox.control('person'));
});

test('a look at the choice of servers behind the logo changes nothing', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('img', { name: 'Lumo' }).hover();
  // The button stays down until the choice appears, which makes this a long press and not a click.
  await page.mouse.down();
  await expect(page.getByPlaceholder('调试地址')).toBeVisible();
  await page.mouse.up();
  // Once it rests: a tap that comes with its opening closes nothing.
  await page.getByPlaceholder('调试地址').hover();
  // `toPass` repeats the tap and the check together. The short timeout lets a tap that came too
  // early be repeated soon, instead of waiting out the full default.
  await expect(async () => {
    await page.touchscreen.tap(200, 800);
    await expect(page.getByPlaceholder('调试地址')).toBeHidden({ timeout: 500 });
  }).toPass();
  await signIn(page, await sandbox.control('person'));
});

test('a forgotten password is replaced by means of the phone', async ({ page, allowErrors }) => {
  allowErrors(lostAnswer);
  const { phone, password } = await sandbox.control('person');
  await page.goto('/');
  await loseLine(page, 'ForgetPassword');
  await page.getByText('忘记密码?').tap();
  await verifyPhone(page, phone);
  await field(page, '请输入密码').fill('brand_new_1');
  await button(page, '完成').tap();
  await expect(page.getByText('登录密码可能已修改')).toBeVisible();
  // The old password is tried first: its refusal shows that the change took effect although the
  // answer was lost.
  await signInInstead(page, phone, password);
  await expect(page.getByText('手机号或密码错误')).toBeVisible();
  await signIn(page, { phone, password: 'brand_new_1' });
});

test('a forgotten pay password is replaced, and the new one pays though its answer was lost', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const person = await sandbox.control('person', { payPassword: '246810' });
  await signIn(page, person);
  await openFromMine(page, '设置', '账户安全', '忘记支付密码');
  await typeCode(page, person.phone);
  const code = await field(page, '短信验证码').inputValue();
  // Yields a code that is certainly wrong: 111111, or 222222 if the real one happens to be 111111.
  await field(page, '短信验证码').fill(code === '111111' ? '222222' : '111111');
  await field(page, '请输入密码').fill('123456');
  await field(page, '重复输入密码').fill('123457');
  await button(page, '完成').tap();
  // The code is wrong here as well, but the differing passwords are reported first. The wrong code
  // shows only once they match.
  await expect(page.getByText('两次密码输入不一致')).toBeVisible();
  await field(page, '请输入密码').fill('123457');
  await button(page, '完成').tap();
  await expect(page.getByText('验证码错误')).toBeVisible();

  // The real code still works after the failed try with another one.
  await field(page, '短信验证码').fill(code);
  await loseLine(page, 'UpdateLostPayPassword');
  await button(page, '完成').tap();
  await expect(page.getByText('支付密码可能已修改')).toBeVisible();
  await lineIsBack(page);
  await page.reload();
  await openFromMine(page, '设置', '账户安全', '设置免密额度');
  // Switching this on asks for the pay password, so it serves as the proof that 123457 is now the
  // valid one.
  await page.getByRole('switch', { name: '已关闭免密' }).tap();
  await typePayPassword(page, '123457');
  await expect(page.getByText('已开启免密')).toBeVisible();
});

test('the code for a new pay password goes to no number of the business card', async ({ page }) => {
  const person = await sandbox.control('person');
  await signIn(page, person);
  // As after a login by WeChat, which tells no number.
  await page.evaluate((key) => localStorage.removeItem(key), `${person.id}.user.Phone`);
  await openFromMine(page, '设置', '账户安全', '忘记支付密码');
  await page.getByText('获取验证码').tap();
  await expect(page.getByText('系统错误')).toBeVisible();
});

test('somebody new to Lumo comes from WeChat with name and picture', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  await page.goto('/');
  // The page must have loaded before the network is cut, or there would be no button to tap.
  await expect(button(page, '微信登录')).toBeVisible();
  await page.context().setOffline(true);
  await button(page, '微信登录').tap();
  await expect(page.getByText(noNetwork)).toBeVisible();
  await page.context().setOffline(false);
  await agreeInWeChat(page, '从微信来');
  await expect(page.getByText('绑定已有的账号?')).toBeVisible();
  await fillRegistration(page, freePhone());
  // The nickname given to WeChat has to survive the registration form and arrive in the profile.
  await expect(page.getByPlaceholder('请输入昵称')).toHaveValue('从微信来');
  await expect(page.locator('img[src*="GetUserHeaderImageData"]')).toBeAttached();
  await button(page, '完成').tap();
  await expect(homeTab(page)).toBeVisible();
});

test('somebody with an account ties WeChat to it and takes the name over', async ({ page }) => {
  const { id, phone, password } = await sandbox.control('person', { nickname: '旧名字' });
  await page.goto('/');
  await agreeInWeChat(page, '新名字');
  await page.getByText('绑定已有的账号?').tap();
  // Without `exact`, any text that merely contains these words would match too.
  await expect(page.getByText('绑定手机号', { exact: true })).toBeVisible();
  await field(page, '请输入手机号码').fill(phone);
  await field(page, '请输入登录密码').fill(password);
  await button(page, '确定').tap();
  await expect(homeTab(page)).toBeVisible();
  // The page gives no sign of when the server has the new name, so its profile is asked for until
  // the name fits.
  await expect
    .poll(async () => (await sandbox.control('profile', { id })).nick_name)
    .toBe('新名字');
});

test('an ended session leads to the login, and a dead network says so', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/fetch|ERR_INTERNET_DISCONNECTED|WebSocket|Entity check/);
  const person = await sandbox.control('person');
  await signIn(page, person);
  await expect(page.getByText('欢迎您来到Lumo！')).toBeVisible();
  await sandbox.control('expire', person);
  await expect(field(page, '请输入手机号码')).toBeVisible();
  // `count` looks once, without waiting. `toBeHidden` would also pass after a message that had
  // been shown and then gone.
  expect(await page.getByText('登录已经失效').count()).toBe(0);

  await field(page, '请输入手机号码').fill(person.phone);
  await field(page, '请输入密码').fill(person.password);
  await page.context().setOffline(true);
  await button(page, '登录').tap();
  await expect(page.getByText('网络请求失败，请检查您的网络！')).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is typed again: the form has to keep both entries through the failed attempt.
  await button(page, '登录').tap();
  await expect(homeTab(page)).toBeVisible();
});

test('a second phone puts the first one out, with the question that was open there', async ({
  page,
  openWindow,
}) => {
  const person = await sandbox.control('person');
  await signIn(page, person);
  await sandbox.control('boxMessage', {
    to: person.id,
    title: '挪车请求',
    text: '请尽快挪车',
    type: PushMessageType.MessageType_MoveCar,
    data: { type: 3001 },
  });
  const question = page.getByRole('radio', { name: '无法挪车' });
  await expect(question).toBeVisible();
  // The notice may come and go while the second window is still signing in, so the wait begins
  // before that and is only collected afterwards.
  const notice = page.getByText('此账户已在其他设备登录，您被迫下线！').waitFor();
  await signIn(await openWindow(), person);
  await notice;
  await expect(field(page, '请输入密码')).toBeVisible();
  await expect(question).toBeHidden();
});

test('a new version is offered at the login screen, and after it once a day', async ({ page }) => {
  await page.goto('/');
  await expect(button(page, '登录')).toBeVisible();
  // The app writes this id by itself after it starts, so the test waits for it. `waitForFunction`
  // returns a handle, and `jsonValue` takes the text out of it.
  const device = await page
    .waitForFunction(() => localStorage.getItem('device.id'))
    .then((id) => id.jsonValue());
  const message = '新版本来了';
  await sandbox.control('version', { device, message, has_update: true, url: 'about:blank' });
  await page.reload();
  const offer = page.getByText(message);
  await expect(offer).toBeVisible();
  await button(page, '取消').tap();
  await expect(offer).toBeHidden();

  await signIn(page, await sandbox.control('person'));
  // Declining at the login screen does not count for the day: the offer comes once more after
  // signing in, and only that refusal holds.
  await expect(offer).toBeVisible();
  await button(page, '取消').tap();
  await expect(offer).toBeHidden();

  // `toBeHidden` passes at once on a page that has not loaded yet. Waiting for this response and
  // for the home tab gives the offer time to appear if it were going to.
  const checked = page.waitForResponse(/GetMessageNotReadCount/);
  await page.reload();
  await checked;
  await expect(homeTab(page)).toBeVisible();
  await expect(offer).toBeHidden();
});
