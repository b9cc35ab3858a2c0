/*
 * Plays the journeys that start from the user's own tab: points, profile, privacy, inbox,
 * referral, exchange, password, bindings and sounds. People and server state are prepared through
 * control calls, the page is driven by taps, and the outcome is read from the page and often from
 * the server too. Faults are switched on just before the tap they are meant for and lifted before
 * the page has to work again. Several tests check that a lost answer or a double tap does not do a
 * thing twice or hide that it was done.
 */
import { randomInt } from 'node:crypto';
import type { Page } from '@playwright/test';
import { AccountType } from '@/core/enumerations';
import { PushMessageType } from '@/core/pushMessages';
import { bagRow } from './steps/cardbag';
import { lineIsBack, loseLine } from './steps/line';
import { backToTabs, openFromMine, revealTestFeatures } from './steps/mine';
import { scanByHand } from './steps/scan';
import { expectMoney, signInWith } from './steps/wallet';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  homeTab,
  makePeople,
  openScreen,
  type Person,
  pickPicture,
  row,
  sandbox,
  sees,
  signIn,
  swipe,
  test,
} from './support';

const { control } = sandbox;

const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
/**
 * Asks the server repeatedly until the named fields fit, since a save may land later than the page
 * shows it. Fields that are not named are not compared.
 */
const expectProfile = ({ id }: Person, fields: Record<string, unknown>) =>
  expect.poll(() => control('profile', { id })).toMatchObject(fields);

test.beforeEach(({ allowErrors }) =>
  allowErrors(/服务器应答false|Failed to load resource|Failed to fetch|Entity check|50[23]/),
);

test('signing in gives points once a day', async ({ page }) => {
  const me = await signInWith(page, { nickname: '早起的人', points: 120 });
  await openFromMine(page);
  await sees(page, '早起的人');
  await sees(page, '积分:120');
  // Two quick taps may earn the points once: 120 + 5 = 125. The later tap on the same day is
  // refused and leaves 125.
  await doubleTap(button(page, '签到'));
  await sees(page, '您已连续签到 1 天');
  await sees(page, '您的积分+ 5');
  await button(page, '确定').tap();
  await sees(page, '积分:125');
  await button(page, '签到').tap();
  await sees(page, '您今天已经签到过了');
  await expectMoney(me, { points: 125 });
});

test('a saved profile keeps what the editor does not show, and waits for its picture', async ({
  page,
}) => {
  // These values are stored before the editor opens and compared again after saving; a save that
  // sent defaults for what it does not show would overwrite them.
  const unseen = { sex: 1, allow_type: 1, location: '上海市 徐汇区' };
  const me = await signInWith(page, { nickname: '旧名字', ...unseen });
  await openFromMine(page, '我的头像');
  await page.getByLabel('昵称', { exact: true }).fill('新名字');
  await row(page, '星座').tap();
  await page.getByRole('radio', { name: '狮子座' }).tap();
  await expect(page.getByRole('radio', { name: '狮子座' })).toBeChecked();
  await page.goBack();
  await page.getByLabel('网址').fill('https://lumo.cn');
  await back(page);
  await button(page, '保存').tap();
  await sees(page, '请检查网址格式');
  // The address with its scheme was refused above, the bare host name is accepted.
  await page.getByLabel('网址').fill('lumo.cn');

  // The upload stands still until letUploadGo is called. Saving is tapped in between, so the
  // profile can carry a picture id only if the save waits for the upload.
  const letUploadGo = await holdBack(page, /UserHeaderImageUpload/);
  await pickPicture(page, '头像');
  await expect(row(page, '头像').locator('img[src^="data:image/jpeg"]')).toBeAttached();
  await button(page, /^保\s存$/).tap();
  letUploadGo();
  await sees(page, '保存成功');
  await sees(page, '新名字');
  // The server chooses the id, so a text of at least one character is enough.
  const picture = { header_image_id: expect.stringMatching(/./) };
  await expectProfile(me, { net: 'lumo.cn', constellation: 2, ...unseen, ...picture });

  await openFromMine(page, '我的头像');
  await page.getByLabel('昵称', { exact: true }).fill('不要的名字');
  // Leaving with an unsaved name brings up a question; 暂不保存 drops the change, and the server keeps
  // 新名字.
  await page.goBack();
  await button(page, '暂不保存').tap();
  await expect(button(page, '签到')).toBeVisible();
  await expectProfile(me, { nick_name: '新名字' });
});

test('whoever signs in while a profile waits for its picture keeps their own', async ({ page }) => {
  await signInWith(page);
  await openFromMine(page, '我的头像');
  await page.getByLabel('昵称', { exact: true }).fill('别人的名字');
  // Upload and save are started by the first person and are still pending when that person logs
  // out.
  const letUploadGo = await holdBack(page, /UserHeaderImageUpload/);
  await pickPicture(page, '头像');
  await button(page, /^保\s存$/).tap();
  await page.goBack();
  await button(page, '暂不保存').tap();
  await openFromMine(page, '设置', '退出登录');
  const next = await signInWith(page, { nickname: '下一位' });
  // The wait is set up before the upload is released; set up afterwards, it could miss the
  // response and hang.
  const uploaded = page.waitForResponse(/UserHeaderImageUpload/);
  letUploadGo();
  await uploaded;
  // By now the old upload has been answered. If the waiting save went on under the new session,
  // 别人的名字 would replace 下一位 in the editor or on the server.
  await openFromMine(page, '我的头像');
  await expect(page.getByLabel('昵称', { exact: true })).toHaveValue('下一位');
  await expectProfile(next, { nick_name: '下一位' });
});

test('privacy settings are saved, and neither shown nor saved while they are unknown', async ({
  page,
}) => {
  const me = await signInWith(page);
  await openFromMine(page, '设置', '隐私');
  // The page reports a failure although the setting was stored, so the switch must later follow
  // the server and not the message.
  await loseLine(page, 'SetAllowType');
  await toggle(page, '添加我时需要验证').tap();
  await sees(page, '设置失败，请检查您的网络！');
  await lineIsBack(page);
  // It did work, which shows as soon as the server answers again.
  await expect(toggle(page, '添加我时需要验证')).toBeChecked();
  await button(page, /^探索位置显示范围设置/).tap();
  await button(page, '隐藏').tap();
  await expect(button(page, /探索位置显示范围设置\s*隐藏/)).toBeVisible();
  await button(page, '添加我的方式').tap();
  await toggle(page, '手机号').tap();
  await page.goBack();
  // Switching 手机号 off leaves one entry in add_model. The switches at the end of the test read the
  // same state back: 权益号 on, 手机号 off.
  await expectProfile(me, { allow_type: 1, meet_show_status: 5, add_model: [1] });

  // Shared by both calls: with fail added the service breaks for this user, and without it the
  // service works again.
  const fault = { user: me.id, service: 'servicePersonalInfo' };
  await control('serviceFaults', { ...fault, fail: true });
  await toggle(page, '互存手机号码自动加为好友').tap();
  await sees(page, '设置失败，请检查您的网络！');
  await expect(toggle(page, '互存手机号码自动加为好友')).not.toBeChecked();
  // While the service is down the settings cannot be read. A reload button has to stand here,
  // because switches in a default position would show, and could save, something untrue.
  await button(page, '添加我的方式').tap();
  await expect(button(page, '点击重新加载')).toBeVisible();
  await control('serviceFaults', fault);
  await back(page);
  // The screen is left and opened anew so that it reads the settings again after the fault is
  // lifted.
  await button(page, '添加我的方式').tap();
  await expect(toggle(page, '权益号')).toBeChecked();
  await expect(toggle(page, '手机号')).not.toBeChecked();
});

test('a block is lifted from the blacklist', async ({ page }) => {
  const [me, pest] = await makePeople('我自己', '烦人精');
  await control('friends', { one: me.id, other: pest.id });
  await signIn(page, me);
  await openScreen(page, 'gotoDetailedInformations', { userId: pest.id });
  await button(page, /更多|资料设置/)
    .last()
    .tap();
  await toggle(page, '黑名单').tap();
  await expect(toggle(page, '黑名单')).toBeChecked();
  await openFromMine(page, '设置', '隐私', '黑名单');
  await swipe(page.getByText('烦人精', { exact: true }));
  // The row has to go even though the answer to the deletion is lost.
  await loseLine(page, 'DeleteUserBlackList');
  await button(page, '解除').tap();
  // Hidden copies of the name do not count, just what the user can see.
  await expect(page.getByText('烦人精').filter({ visible: true })).toHaveCount(0);
});

test('the inbox is paged, read, answered and cleared', async ({ page }) => {
  const [me, driver] = await makePeople('车主', '路人');
  const tell = (letter: object) => control('boxMessage', { to: me.id, ...letter });
  // Sent one after another, so their order is fixed. With the move request below they make the 11
  // unread letters expected later.
  for (let at = 1; at <= 10; at++) await tell({ title: `通知${at}`, text: `内容${at}` });
  // The user_id says whom the answer goes to: after 立刻挪车 this person's own box holds 挪车通知.
  const data = { type: 3001, user_id: driver.id };
  await tell({
    title: '挪车请求',
    text: '请挪车',
    type: PushMessageType.MessageType_MoveCar,
    data,
  });
  await signIn(page, me);
  await openFromMine(page);
  await expect(page.getByLabel('11条未读')).toBeVisible();
  await button(page, '消息列表').tap();
  // The wheel scrolls whatever lies under the pointer, so the pointer is first brought over the
  // list.
  await row(page, '通知5').hover();
  await page.mouse.wheel(0, 2000);
  await sees(page, '已加载全部数据');
  // Without exact, the name would also match longer labels that contain 未读, such as the count on
  // the tab.
  const dots = page.getByRole('img', { name: '未读', exact: true });
  // Eleven dots mean that the further page was loaded and that no letter is missing or doubled.
  await expect(dots).toHaveCount(11);

  await row(page, '通知10').tap();
  await sees(page, '消息详情');
  await back(page);
  // Opening one letter marks that one as read: 11 - 1 = 10.
  await expect(dots).toHaveCount(10);
  await row(page, '挪车请求').tap();
  await page.getByText('立刻挪车').tap();
  await button(page, '确定').tap();
  await sees(page, '发送成功');
  expect(await control('messageBox', { of: driver.id })).toMatchObject([{ title: '挪车通知' }]);

  await button(page, '全部设为已读').tap();
  await expect(dots).toHaveCount(0);
  await swipe(page.getByText('内容9', { exact: true }));
  await loseLine(page, 'DeleteMessageItem');
  await button(page, '删除').tap();
  await expect(row(page, '通知9')).toHaveCount(0);
  await back(page);
  await expect(button(page, '签到')).toBeVisible();
  // Neither the number nor the plain hint of unread letters may remain on the tab.
  await expect(page.getByLabel(/条未读|有未读消息/)).toHaveCount(0);
});

test('a newcomer names a referrer, who then finds them among the recommended', async ({
  page,
  openWindow,
}) => {
  const [me, newcomer] = await makePeople('老用户', '新来的');
  await signIn(page, newcomer);
  await openFromMine(page, '设置', '推荐码');
  await page.getByPlaceholder('请输入推荐码').fill(me.phone);
  // The binding takes effect though its line is lost. The page says it is too late or bound
  // already, while the 50 points and the referrer's count of 1 show that it went through.
  await loseLine(page, 'BindPromoteUser');
  await button(page, '确 定').tap();
  await sees(page, '无法输入！超过绑定时间或已经绑定！');
  await backToTabs(page);
  await sees(page, '积分:50');

  const mine = await openWindow();
  await signIn(mine, me);
  await openFromMine(mine, '推荐');
  await sees(mine, '推荐注册用户数为：1');
  await button(mine, '复制链接').tap();
  await sees(mine, '复制成功');
  // The link stands in the page twice until 确定 is tapped.
  await expect(mine.getByText(/invite\?shareCode=\d+/)).toHaveCount(2);
  await button(mine, '确定').tap();
  await row(mine, '新来的').tap();
  await expect(button(mine, '加为好友')).toBeVisible();
});

test.describe('on an iPhone', () => {
  // Holds for the tests of this group alone; the others keep their own setting.
  test.use({ os: 'ios' });

  test('the own link is shared through WeChat, with a friend or in the timeline', async ({
    page,
  }) => {
    await signInWith(page);
    await openFromMine(page, '推荐');
    const link = await page.getByText(/invite\?shareCode=/).innerText();
    const weChat = page.frameLocator('iframe[title="微信"]');
    // One round sends and one cancels, and each must end in its own message. The constant
    // assertion keeps every row a tuple of four texts, so taking it apart yields plain strings.
    for (const [target, heading, choice, outcome] of [
      ['微信好友', '发送给朋友', '发送', '您还可以分享给更多的好友哦！'],
      ['朋友圈', '分享到朋友圈', '取消', '发送返回'],
    ] as const) {
      await button(page, '分享').tap();
      await button(page, target).tap();
      await expect(weChat.getByText(heading)).toBeVisible();
      await expect(weChat.getByText(link)).toBeVisible();
      await weChat.getByRole('button', { name: choice }).tap();
      await sees(page, outcome);
      // The menu has to be closed before the next round opens it again with 分享.
      await expect(button(page, target)).toBeHidden();
    }
  });
});

test('behind the hidden switch, points are exchanged for cards of the bag', async ({ page }) => {
  const [{ id: seller, phone }] = await makePeople('商城');
  // The seller's phone number sets this card apart from others, so that it can be found by name in
  // the shop and in the bag.
  const name = `咖啡券${phone}`;
  await control('store', { owner: seller, accountType: AccountType.AccountType_IntegralStore });
  const listing = await control('listing', { seller, name, price: 40 });
  const me = await signInWith(page, { points: 100 });
  await openFromMine(page);
  // The entry is hidden until the test features are revealed, and is hidden again for the next
  // person who signs in at the end.
  await expect(button(page, '积分商城')).toBeHidden();
  await revealTestFeatures(page);
  await button(page, '版本检测与更新').tap();
  await sees(page, '您的App版本已经是最新，无需更新');

  await openFromMine(page, '积分商城');
  const exchange = page.getByRole('group', { name }).getByRole('button');
  await exchange.tap();
  await button(page, /^确\s定$/).tap();
  await sees(page, '请选择兑换次数');
  // The price changes on the server while the open page still shows 40. The exchange must stop and
  // name the new price instead of taking 60 unasked, so the points stay at 100.
  await control('listingPrice', { id: listing, price: 60 });
  await exchange.tap();
  await button(page, '增加兑换次数').tap();
  await button(page, /^确\s定$/).tap();
  await sees(page, '所需积分已变为60，请确认后再兑换');
  await expectMoney(me, { points: 100 });
  await exchange.tap();
  await button(page, '增加兑换次数').tap();
  // Both taps together may exchange once: 100 - 60 = 40.
  await doubleTap(button(page, /^确\s定$/));
  await sees(page, '已添加至卡包，可随时使用');
  await button(page, '确定').tap();
  await expect(bagRow(page, name)).toBeVisible();
  await expectMoney(me, { points: 40 });
  await backToTabs(page);
  await sees(page, '积分:40');

  await openFromMine(page, '设置', '退出登录');
  await signInWith(page);
  await openFromMine(page);
  await expect(button(page, '推荐')).toBeVisible();
  await expect(button(page, '积分商城')).toBeHidden();
});

test('a web page is signed in by the phone that scans its code', async ({ page, openWindow }) => {
  // The code is what the phone scans, the path is the web page that waits for it.
  const { code, path } = await control<{ code: string; path: string }>('webLogin', {});
  const web = await openWindow();
  await web.goto(sandbox.url + path);
  await signInWith(page, { nickname: '扫码的人' });
  await scanByHand(page, code);
  await sees(page, 'lumox登录确认');
  await button(page, '登录').tap();
  await sees(page, '请在网页版点击登录确认');
  // The phone agrees first and the web page completes the login afterwards; the page on the phone
  // asks for just this.
  await button(web, '登录确认').click();
  await sees(web, '扫码的人，您已登录');

  await backToTabs(page);
  // A code serves for one login, so scanning the used one again must fail.
  await scanByHand(page, code);
  await button(page, '登录').tap();
  await sees(page, '登录失败，请重试');
});

test('a changed password ends the session, and logging out leaves nothing', async ({ page }) => {
  const me = await signInWith(page, { nickname: '换密码的人' });
  await openFromMine(page, '设置', '账户安全', '修改登录密码');
  await page.getByPlaceholder('填写原密码').fill('wrong_1');
  await page.getByPlaceholder('填写新密码').fill('better_1');
  await page.getByPlaceholder('请重新输入新密码').fill('better_1');
  await button(page, '完成').tap();
  await sees(page, '原密码错误');
  // The new password is not typed again, so the form has to keep it after the refusal.
  await page.getByPlaceholder('填写原密码').fill(me.password);
  // The password does change, but the page cannot know that. It therefore says that it may have
  // changed and sends the user to the login, where better_1 has to work.
  await loseLine(page, 'UpdateUserPassword');
  await button(page, '完成').tap();
  await sees(page, '登录密码可能已修改，请用新密码重新登录试试');
  await button(page, '去登录').tap();
  await lineIsBack(page);
  await signIn(page, { ...me, password: 'better_1' });

  await openFromMine(page, '设置', '退出登录');
  await expect(button(page, '登录')).toBeVisible();
  await expect(page.getByText('换密码的人')).toHaveCount(0);
  // A reload starts the page from what is stored; the login still standing there shows that no
  // session was left behind.
  await page.reload();
  await expect(button(page, '登录')).toBeVisible();
});

test('WeChat is bound from the settings, and unbound with the password', async ({ page }) => {
  const me = await signInWith(page);
  await openFromMine(page, '设置', /^绑定微信\s*未绑定/);
  const weChat = page.frameLocator('iframe[title="微信"]');
  // A name of its own for this WeChat user, built from the phone number, keeps it apart from those
  // of other tests.
  await weChat.getByPlaceholder('使用新的微信号').fill(`微信${me.phone}`);
  await weChat.getByRole('button', { name: '同意' }).tap();
  // This way ties WeChat to the account that exists already, which is why its phone number and
  // password are asked for.
  await page.getByText('绑定已有的账号?').tap();
  await page.getByRole('textbox', { name: /手机号/ }).fill(me.phone);
  await page.getByPlaceholder('请输入登录密码').fill(me.password);
  await button(page, '确定').tap();
  await expect(homeTab(page)).toBeVisible();
  await expectProfile(me, { is_bind_wx: true });

  await openFromMine(page, '设置', /^绑定微信\s*已绑定/);
  await page.getByLabel('请输入登录密码').fill('wrong_1');
  await button(page, '确定').tap();
  await sees(page, '密码错误，请重试');
  // The dialog has to stay open after the wrong password, as the field is filled again straight
  // away.
  await page.getByLabel('请输入登录密码').fill(me.password);
  await button(page, '确定').tap();
  await expect(button(page, /^绑定微信\s*未绑定/)).toBeVisible();
});

test('the phone number changes by a code sent to the new one', async ({ page }) => {
  const [me, other] = await makePeople('换号的人', '别人');
  // The upper bound is exclusive, so the random part has exactly eight digits, 10000000 to
  // 99999999, and the number has eleven.
  const phone = `137${randomInt(1e7, 1e8)}`;
  await signIn(page, me);
  await openScreen(page, 'gotoBindPhone');
  await button(page, '更换手机号').tap();
  // This number belongs to somebody else, so the page must offer to take another one.
  await page.getByPlaceholder('输入新的手机号').fill(other.phone);
  await button(page, '完成').tap();
  await button(page, '更换其他手机号').tap();
  await page.getByRole('textbox', { name: '新的手机号' }).fill(phone);
  await button(page, '完成').tap();
  await sees(page, `验证码已发送至手机${phone}`);
  // The sandbox hands out the code it sent. Filling it in is enough, no button is tapped before
  // the success shows.
  await page.getByLabel('验证码').fill(await control<string>('smsCode', { phone }));
  await sees(page, '手机号已更换成功!');
  await button(page, '完成').tap();
  await openFromMine(page, '设置');
  // The middle four digits are masked: 13712345678 is cut at position 7 to 5678 and shows as
  // 137****5678.
  await sees(page, `137****${phone.slice(7)}`);
});

test('a sound setting that the server refuses turns back', async ({ page }) => {
  const me = await signInWith(page);
  await openScreen(page, 'gotoSoundAndNotify');
  await toggle(page, '铃声提醒').tap();
  // The comparison is exact, so the one switch that was tapped may be stored and nothing else.
  await expect
    .poll(() => control('soundSettings', { of: me.id }))
    .toEqual({ is_ringtone_reminding: true });
  // Here the service answers, but with a refusal. Its own words have to reach the user, and the
  // switch goes back.
  await control('serviceFaults', {
    user: me.id,
    service: 'serviceSoundAndNotify',
    refuse: '系统繁忙',
  });
  await toggle(page, '振动提醒').tap();
  await sees(page, '系统繁忙');
  await expect(toggle(page, '振动提醒')).not.toBeChecked();
});
