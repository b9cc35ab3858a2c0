/*
 * Runs against a seeded sandbox of its own. It first reads every caption and code off the
 * sandbox's page, then signs in to the app, types the codes in one by one and looks for the texts
 * listed under each caption. The `pages` table is thus both the list of expected captions and the
 * lookup for what to see.
 */
import { appFolder } from '../scripts/build';
import { controlOf } from '../scripts/control';
import { runSandbox } from '../scripts/sandbox';
import { scanByHand } from './steps/scan';
import { expect, openScreen, sees, signIn, test } from './support';

test.use({
  async host({}, use) {
    const { url, stop } = await runSandbox(appFolder, { isSeeded: true });
    // Control comes back from `use` when the test has ended, passed or failed, so the sandbox runs
    // through all the steps.
    await use(url);
    stop();
  },
});

/** The captions on the sandbox's page, each with what a newcomer sees who types its code. */
const pages: Record<string, (string | RegExp)[]> = {
  '商品：慢火挂耳咖啡': ['慢火挂耳咖啡', /^个性签名/],
  '商品：叶底茉莉花茶': ['叶底茉莉花茶', /^个性签名/],
  '商品：还没有人补充信息': [/^200000000009\d$/],
  '书籍：夜航的灯': ['夜航的灯', /^个性签名/],
  '书籍：要到公共书库去查的书': ['街角四季'],
  '书籍：只有旧书网站才有的书': ['旧城手记'],
  '药品：清嗓含片': ['清嗓含片', /^个性签名/],
  '车牌：沪A8K215': ['沪A8K215', '立即挪车'],
  '车牌：还没有人认领': ['沪C3M520', /^个性签名/],
  '共享单车：青鸟单车': ['青鸟单车', /^个性签名/],
  '列车：G102': ['G102', /^个性签名/],
  '点餐码：石桥面馆': ['石桥面馆', /^个性签名/],
  '广告：云杉超市秋日市集': ['云杉超市秋日市集', /^个性签名/],
  '网址：示例网站': ['示例网站'],
  '公众号：灯下书店': ['灯下书店'],
  '未知的码：水晶球': ['魔幻水晶'],
  '个人二维码：阿凯': ['阿凯'],
  '群二维码：闲置好物交换': ['成功加入此群', '闲置好物交换'],
  '店铺二维码：曼曼的店': ['曼曼的杂货铺'],
  '网页登录：管理端': ['lumox登录确认'],
  '网页登录：商家端': ['lumox登录确认'],
  '挪车码：老周的沪A8K215': ['挪车码', '沪A8K215'],
  '守护手环：林奶奶（安琪可以看病例）': ['林奶奶', '健康病例'],
  '挪车码：未绑定': ['此二维码尚未绑定！', '尚未绑定车牌'],
  '守护手环：未绑定': ['此手环还没有绑定家人'],
};

test("every code on the sandbox's page leads to its screen", async ({
  page,
  host,
  allowErrors,
}) => {
  test.slow();
  allowErrors(/服务器应答false|Entity check|404/);
  await page.goto(`${host}/sandbox`);
  const figures = await page.locator('section', { hasText: '可以扫的码' }).locator('figure').all();
  // The texts are copied out here because locators are looked up anew on each use, and the figures
  // are gone once the page moves on to the app.
  const codes = new Map<string, string>();
  for (const figure of figures) {
    codes.set(
      await figure.locator('figcaption').innerText(),
      await figure.locator('code').innerText(),
    );
  }
  // Sorting makes the order of the figures irrelevant. A caption missing on either side fails
  // here, before any code is typed.
  expect([...codes.keys()].sort()).toEqual(Object.keys(pages).sort());

  await page.goto('/');
  await signIn(page, await controlOf(host)('person'));
  for (const [caption, code] of codes) {
    await test.step(caption, async () => {
      await scanByHand(page, code);
      for (const text of pages[caption] ?? []) await sees(page, text);
      // `scanByHand` starts from the tabs, so each round has to end there for the next one.
      await openScreen(page, 'gotoLQHome');
    });
  }
});
