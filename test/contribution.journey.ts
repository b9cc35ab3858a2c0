/*
 * Follows what people tell about a scanned code from the form into the library, where the sandbox
 * reads it back by shelf and code. Most tests use a fresh code, scan it by hand, choose an option,
 * fill in a form and then compare the stored entry. Between these steps they disturb the form with
 * saved drafts, held requests, refused calls or entries changed from outside, since a form must
 * neither lose what was typed nor overwrite what others have told. The last two tests leave the
 * forms' contents aside and look at the list of past scans and at the opening of a sheet.
 */
import type { Page } from '@playwright/test';
import {
  chooseOption,
  newBarCode,
  newGoods,
  newPlate,
  openExplore,
  scanByHand,
} from './steps/scan';
import { newUnknownCode } from './steps/talk';
import {
  back,
  button,
  doubleTap,
  expect,
  holdBack,
  makeFriends,
  makePeople,
  openScreen,
  pickPicture,
  row,
  sandbox,
  shown,
  signIn,
  swipe,
  test,
} from './support';

/**
 * Finds a field by its placeholder. With `exact`, a longer placeholder that merely contains the
 * text does not match.
 */
const field = (page: Page, placeholder: string) =>
  page.getByPlaceholder(placeholder, { exact: true });

/**
 * Waits until the option is gone before returning, because a list that is still closing could take
 * the next tap of the caller.
 */
async function chooseKind(page: Page, kind: string) {
  await page.getByRole('combobox', { name: '类别' }).tap();
  await page.getByRole('option', { name: kind }).tap();
  await expect(page.getByRole('option', { name: kind })).toBeHidden();
}

test('unknown goods are completed over a saved draft, with a picture that is still on its way', async ({
  page,
}) => {
  const [me] = await makePeople('我自己');
  const code = newBarCode();
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '修正补充', '更多');
  // Sent without a name on purpose: the form must ask for it and stay open.
  await button(page, '提交').tap();
  await expect(page.getByText('请输入商品名称')).toBeVisible();
  await field(page, '请输入名称').fill('桂花糕');
  await field(page, '请输入价格').fill('12.5');
  await row(page, '商品详细信息').tap();
  await field(page, '请输入产品规格').fill('6块装');
  await button(page, '确定').tap();
  await row(page, '图片上传').tap();
  await pickPicture(page, button(page, '添加图片'));
  // The first picture is fully uploaded before the draft is saved; the second one, further down,
  // is deliberately not.
  await expect(page.getByText('已上传')).toBeVisible();
  await back(page);
  await expect(row(page, '图片上传')).toContainText('1');
  await back(page);
  // Leaving a form with changes asks what to do with them, and 保存 keeps them as the draft that is
  // opened next.
  await button(page, '保存').tap();

  await chooseOption(page, '修正补充', '更多');
  await expect(field(page, '请输入价格')).toHaveValue('12.5');
  // Must be set up before the picture is picked, or the upload would already be through. The
  // returned function lets the held request go.
  const deliver = await holdBack(page, /CommonGoodsImageUpload/);
  await row(page, '图片上传').tap();
  await pickPicture(page, button(page, '添加图片'));
  await expect(page.getByText('上传中')).toBeVisible();
  await button(page, '确定').tap();
  await button(page, '提交').tap();
  // Released only after 提交 was tapped. The submission has to wait for the upload, or the entry
  // would be stored with one picture instead of two.
  deliver();
  await expect(page.getByText('提交成功')).toBeVisible();
  await expect(button(page, '桂花糕')).toBeVisible();
  const known = await sandbox.control('known', { shelf: 'goods', code });
  // The price is stored in hundredths, so the 12.5 typed above becomes 1250. The first picture
  // serves as the cover.
  expect(known).toMatchObject({
    price: 1250,
    size: '6块装',
    cover_image: known.goods_image_ids[0],
  });
  expect(known.goods_image_ids).toHaveLength(2);

  // The draft is gone: the form shows what the library knows now.
  await sandbox.control('stock', { shelf: 'goods', code, goods_name: '桂花米糕' });
  await chooseOption(page, '修正补充', '更多');
  // A draft left behind would show 桂花糕 here, the name that was typed before.
  await expect(field(page, '请输入名称')).toHaveValue('桂花米糕');
  await row(page, '图片上传').tap();
  // The next picture slides under the finger, and stays.
  await doubleTap(button(page, '删除图片').first(), 250);
  await button(page, '确定').tap();
  await button(page, '提交').tap();
  await expect(button(page, '桂花米糕')).toBeVisible();
  // Of two pictures, the first was deleted by a double tap. The one that moved into its place must
  // survive the second tap, so the second id is what remains.
  expect(await sandbox.control('known', { shelf: 'goods', code })).toMatchObject({
    goods_image_ids: [known.goods_image_ids[1]],
  });
});

test('a code that nobody knows gets a kind, and what is shown is sent', async ({ page }) => {
  const [me] = await makePeople('我自己');
  const code = newUnknownCode();
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '自定义', '更多');
  await expect(page.getByText('无法识别的类型，请选择类型')).toBeVisible();
  await chooseKind(page, '共享单车');
  await field(page, '请输入品牌').fill('青鸟');
  await chooseKind(page, '其他网址');
  await page.getByRole('radio', { name: '官网' }).tap();
  await field(page, '请输入名称').fill('青鸟官网');
  // 娱乐 is tapped twice and so ends up unchosen. 购物 stays, and 其他 stands for the keyword typed
  // next, which is why the stored list is 购物 and bike, without 其他.
  for (const name of ['娱乐', '购物', '娱乐', '其他']) {
    await page.getByRole('checkbox', { name }).tap();
  }
  await field(page, '请输入关键词').pressSequentially('bike');
  // Going to another kind and back checks that each kind keeps its own fields while the other is
  // shown.
  await chooseKind(page, '共享单车');
  await expect(field(page, '请输入品牌')).toHaveValue('青鸟');
  await chooseKind(page, '其他网址');
  await button(page, '提交').tap();
  await expect(page.getByRole('heading', { name: '青鸟官网' })).toBeVisible();
  // `toEqual` allows no further fields, so a brand sent along from the hidden bicycle form would
  // fail here.
  expect(await sandbox.control('known', { shelf: 'websites', code })).toEqual({
    name: '青鸟官网',
    website_type: '官网',
    key_words: ['购物', 'bike'],
  });
});

test('the form of a code waits for what is told of that code, and for no other', async ({
  page,
}) => {
  const [me] = await makePeople('我自己');
  const [slow, other] = [newUnknownCode(), newUnknownCode()];
  const openForm = async (code: string) => {
    await scanByHand(page, code);
    await chooseOption(page, '自定义', '更多');
  };
  await signIn(page, me);
  await openForm(slow);
  await chooseKind(page, '共享单车');
  await field(page, '请输入品牌').fill('青鸟');
  // Keeps the submission on its way while the page is left and other forms are opened.
  const deliver = await holdBack(page, /UpsertCustomShareBicycleData/);
  await button(page, '提交').tap();
  await page.goBack();
  await button(page, '关闭').tap();
  await openForm(other);
  // This form must appear although the submission for the first code is still held, since that
  // concerns another code.
  await expect(page.getByRole('combobox', { name: '类别' })).toBeVisible();
  await back(page);
  await button(page, '关闭').tap();

  // Opened before the held request is released: the brand can show up only if the form waits for
  // that submission instead of settling for an empty entry.
  await openForm(slow);
  deliver();
  await expect(field(page, '请输入品牌')).toHaveValue('青鸟');
});

test('one more fact of a known website leaves all others as they are', async ({ page }) => {
  const [me] = await makePeople('我自己');
  // The person's id makes the address new for each run, so entries of earlier runs do not get in
  // the way.
  const code = `https://lamp.example/${me.id}`;
  const known = { name: '灯下书店', website_type: '商城', key_words: ['购物'] };
  await sandbox.control('stock', { shelf: 'websites', code, ...known });
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '自定义', '更多');
  await page.getByRole('radio', { name: '官网' }).tap();
  await page.getByRole('checkbox', { name: '信息' }).tap();
  await button(page, '提交').tap();
  await expect(page.getByText('提交成功')).toBeVisible();
  // The radio button replaces the type, the checkbox adds to the keywords, and the untouched name
  // stays.
  expect(await sandbox.control('known', { shelf: 'websites', code })).toEqual({
    name: '灯下书店',
    website_type: '官网',
    key_words: ['购物', '信息'],
  });
});

test('what others have told meanwhile of an unknown code stands in its form', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/服务器繁忙/);
  const [me] = await makePeople('我自己');
  const code = newUnknownCode();
  const fault = { user: me.id, method: 'GetScannerType' };
  await signIn(page, me);
  // Refuses the question what the code is, so the scan itself fails first and 重试 has to recover
  // it.
  await sandbox.control('serviceFaults', { ...fault, refuse: '服务器繁忙' });
  await scanByHand(page, code);
  await expect(page.getByText('服务器繁忙')).toBeVisible();
  await sandbox.control('serviceFaults', fault);
  await button(page, '重试').tap();
  await expect(button(page, '水晶球1')).toBeVisible();

  // The page has already been told that the code is unknown. Stocking it now makes that answer
  // outdated, so the form has to ask again when it opens.
  await sandbox.control('stock', { shelf: 'goods', code, goods_name: '桂花糕', place: '苏州' });
  await sandbox.control('serviceFaults', { ...fault, refuse: '服务器繁忙' });
  await chooseOption(page, '自定义', '更多');
  await expect(button(page, '点击重新加载')).toBeVisible();
  // Nothing may be sent while the form does not know the current entry, as it could then overwrite
  // what others have told.
  await expect(button(page, '提交')).toBeHidden();
  await sandbox.control('serviceFaults', fault);
  await button(page, '点击重新加载').tap();
  await expect(field(page, '请输入名称')).toHaveValue('桂花糕');
  await field(page, '请输入价格').fill('12.5');
  await button(page, '提交').tap();
  await expect(page.getByText('提交成功')).toBeVisible();
  // The place was stocked, not typed, so it shows that sending the price left the other facts
  // alone.
  expect(await sandbox.control('known', { shelf: 'goods', code })).toMatchObject({
    goods_name: '桂花糕',
    price: 1250,
    place: '苏州',
  });
});

/** Each form: what is typed on the page ('') and on its sheets, and what the library then knows. */
const forms: {
  /**
   * The option picked in the list of kinds. It is also part of the test title, and Playwright
   * refuses two tests with the same title, so each kind may occur once.
   */
  kind: string;
  shelf: string;
  /**
   * The outer key is the row that opens a sheet, the inner key is the placeholder without its
   * leading 请输入.
   */
  typed: Record<string, Record<string, string>>;
  /**
   * Compared with `toMatchObject`, so the stored entry may hold more than is listed here.
   */
  known: Record<string, unknown>;
}[] = [
  {
    kind: '书籍',
    shelf: 'books',
    typed: {
      '': { 名称: '夜航的灯', 价格: '39' },
      书本信息: { 内容简介: '一盏灯' },
      作者信息: { 作者: '沈青' },
      出版社: { 地址: '石桥路' },
    },
    known: {
      goods_name: '夜航的灯',
      price: 3900,
      book_abstract: '一盏灯',
      author: '沈青',
      publisher_address: '石桥路',
    },
  },
  {
    kind: '药品',
    shelf: 'medicines',
    typed: {
      '': { 名称: '润喉片' },
      药品信息: { 药品分类: '含片' },
      生产信息: { 生产厂家: '青山药厂' },
    },
    known: { goods_name: '润喉片', category_name: '含片', company_name: '青山药厂' },
  },
  {
    kind: '列车码',
    shelf: 'trains',
    typed: { '': { 车次: 'G7', 车厢号: '3', 座位号: '12A' } },
    known: { trainNumber: 'G7', compartmentNumber: '3', seatNumber: '12A' },
  },
  {
    kind: '共享单车',
    shelf: 'bicycles',
    typed: { '': { 品牌: '青鸟' } },
    known: { brand: '青鸟' },
  },
  {
    kind: '公众号',
    shelf: 'officialAccounts',
    typed: { '': { 公众号名称: '晚报' } },
    known: { name: '晚报' },
  },
];

// Registers one test per entry, so a form that fails does not hide the result of the others.
for (const { kind, shelf, typed, known } of forms) {
  test(`what is told of a code as ${kind} reaches the library`, async ({ page }) => {
    const [me] = await makePeople('我自己');
    const code = newUnknownCode();
    await signIn(page, me);
    await scanByHand(page, code);
    await chooseOption(page, '自定义', '更多');
    await chooseKind(page, kind);
    for (const [sheet, texts] of Object.entries(typed)) {
      // The empty key is falsy: its fields are on the page itself, and no sheet is opened or
      // confirmed for them. For 书籍, 价格 is filled in first as 请输入价格 with 39, which the library
      // keeps as 3900; then 书本信息 is opened, filled in and confirmed before the next row is tapped.
      if (sheet) await row(page, sheet).tap();
      for (const [name, text] of Object.entries(texts))
        await field(page, `请输入${name}`).fill(text);
      if (sheet) await button(page, '确定').tap();
    }
    await button(page, '提交').tap();
    await expect(page.getByText('提交成功')).toBeVisible();
    expect(await sandbox.control('known', { shelf, code })).toMatchObject(known);
  });
}

test('a saved draft does not keep a code from being known as what it is', async ({ page }) => {
  const [me] = await makePeople('我自己');
  const code = newUnknownCode();
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '自定义', '更多');
  await chooseKind(page, '商品');
  await field(page, '请输入名称').fill('桂花糕');
  await back(page);
  await button(page, '保存').tap();
  await chooseOption(page, '自定义', '更多');
  await expect(field(page, '请输入名称')).toHaveValue('桂花糕');
  // The draft was saved as 商品, but the code is now sent as another kind. The later scan must
  // follow the library and not that draft.
  await chooseKind(page, '共享单车');
  await field(page, '请输入品牌').fill('青鸟');
  await button(page, '提交').tap();
  await expect(page.getByText('提交成功')).toBeVisible();

  await button(page, '关闭').tap();
  await scanByHand(page, code);
  // A code the library knows offers 修正补充 where an unknown one offered 自定义.
  await chooseOption(page, '修正补充', '更多');
  await expect(field(page, '请输入品牌')).toHaveValue('青鸟');
  await button(page, '提交').tap();
  // The form closing shows that the submission is through, so the library is read after it and not
  // before.
  await expect(field(page, '请输入品牌')).toBeHidden();
  expect(await sandbox.control('known', { shelf: 'bicycles', code })).toMatchObject({
    brand: '青鸟',
  });
});

test('telling what kind of car a plate is on does not claim it', async ({ page }) => {
  const [me] = await makePeople('我自己');
  const code = newPlate();
  await signIn(page, me);
  // No screen leads to this form.
  await openScreen(page, 'gotoAddCarBrandInfo', { id: code });
  await expect(button(page, '提交车牌信息')).toBeDisabled();
  await field(page, '请输入车名').fill('青鸟');
  await field(page, '请输入颜色').fill('银色');
  await button(page, '提交车牌信息').tap();
  await expect(page.getByText('添加成功')).toBeVisible();
  expect(await sandbox.control('known', { shelf: 'cars', code })).toMatchObject({
    car_name: '青鸟',
    car_color: '银色',
  });
  await scanByHand(page, code);
  await chooseOption(page, '印象');
  // The car is now known, yet nobody owns it: telling its name and colour must not have made a
  // claim.
  await expect(page.getByText('还没有车主认领，快去认领')).toBeVisible();
});

test('the code on a table is tied to a shop nearby, and never run as a script', async ({
  page,
}) => {
  const [me] = await makePeople('我自己');
  // If this were run, it would write an error to the console. The person's id keeps the code new
  // for each run.
  const code = `javascript:console.error("${me.id}")`;
  await signIn(page, me);
  await scanByHand(page, code);
  await chooseOption(page, '自定义', '更多');
  await chooseKind(page, '点餐码');
  await expect(button(page, '提交')).toBeDisabled();
  await field(page, '请输入店铺名称').fill('咖啡');
  await button(page, /咖啡/).first().tap();
  // The address was not typed; choosing a shop from the results has to fill it in.
  await expect(field(page, '请输入店铺地址')).not.toHaveValue('');
  // `nth` counts from zero, so this is the second 否. The first question keeps its preset answer,
  // which is why wifi is stored as true and bathroom as false.
  await page.getByRole('radio', { name: '否' }).nth(1).tap();
  await expect(page.locator('iframe')).toHaveCount(0);
  await button(page, '提交').tap();
  await expect(page.getByText('提交成功')).toBeVisible();
  await expect(page.getByRole('heading', { name: /咖啡/ })).toBeVisible();
  expect(await sandbox.control('known', { shelf: 'meals', code })).toMatchObject({
    name: expect.stringContaining('咖啡'),
    has_wifi: true,
    has_bathroom: false,
  });
});

for (const os of ['android', 'ios'] as const) {
  test.describe(os, () => {
    // Applies to the tests of this group only, so the same journey runs once for each system.
    test.use({ os });

    test('the footprint is remarked, linked to a friend, opened and cleaned up', async ({
      page,
    }) => {
      const [me, friend] = await makeFriends('我自己', '阿凯', '苏苏');
      const plate = newPlate();
      await sandbox.control('scan', { person: me.id, code: await newGoods('桂花糕') });
      // The id of this scan is kept because the remark and the linked friend are read back by it
      // at the end.
      const id = await sandbox.control('scan', { person: me.id, code: plate });
      // The actions of a row are uncovered by a swipe. `last` picks one button where several have
      // the same name.
      const swipeTo = async (name: string, action: string) => {
        await swipe(shown(page, name), 170);
        await button(page, action).last().tap();
      };
      await signIn(page, me);
      await openExplore(page);
      await button(page, '足迹').tap();
      await expect(page.getByRole('tab', { name: '共享单车' })).toBeAttached();
      await row(page, '桂花糕').tap();
      await chooseOption(page, '修正补充', '更多');
      await field(page, '请输入名称').fill('桂花米糕');
      await button(page, '提交').tap();
      await button(page, '关闭').tap();
      // The row is found by the corrected name, so the correction must have reached the list of
      // past scans as well.
      await swipeTo('桂花米糕', '备注');
      await field(page, '最多15字').fill('妈妈爱吃');
      // Linking an owner is meant for plates; for goods the button must not appear.
      await expect(button(page, '关联车主')).toBeHidden();
      await button(page, '确定').tap();
      await expect(page.getByText('修改成功')).toBeVisible();
      // For goods the remark can be used to find the row. A plate keeps its number in front of the
      // remark, as the later swipes show.
      await row(page, '妈妈爱吃').tap();
      await button(page, '关闭').tap();

      await page.getByRole('tab', { name: '车牌' }).tap();
      // The goods must be gone from this tab before the next swipe, which shows that the list has
      // been filtered.
      await expect(row(page, '妈妈爱吃')).toBeHidden();
      await swipeTo(plate, '备注');
      await field(page, '最多15字').fill('妈妈的车');
      await button(page, '确定').tap();
      await swipeTo(`${plate} 妈妈的车`, '备注');
      await button(page, '关联车主').tap();
      await page.getByText('阿凯').last().tap();
      await page.getByText('苏苏').last().tap();
      await button(page, '确定').tap();
      await expect(page.getByText('关联成功')).toBeVisible();
      // Two friends were tapped, but the scan holds a single `friendId`.
      expect(await sandbox.control('scanNotes', { id })).toEqual({
        remark: '妈妈的车',
        friendId: friend.id,
      });

      await swipeTo(`${plate} 妈妈的车`, '删除');
      // The deleted plate was the only one on this tab, so the tab is now empty although the goods
      // are still listed elsewhere.
      await expect(shown(page, '暂时没有相关数据')).toBeVisible();
    });
  });
}

test('a sheet that is still on its way takes no tap', async ({ page }) => {
  const [me] = await makePeople('我自己');
  // Installed before the page is used, so that its timers run on the clock that is stopped later.
  await page.clock.install();
  await signIn(page, me);
  await scanByHand(page, newBarCode());
  await chooseOption(page, '修正补充', '更多');
  // A trial tap waits until the row could be tapped but does not tap it, so the form has come to
  // rest before time is stopped.
  await row(page, '商品详细信息').tap({ trial: true });
  // Moves the clock a minute ahead and stops it there, which leaves the sheet at the start of its
  // way in.
  await page.clock.pauseAt(Date.now() + 60_000);
  // A real tap would wait for the element to be stable; a dispatched click does not depend on that
  // while time stands still.
  await row(page, '商品详细信息').dispatchEvent('click');
  // Asks what lies under the middle of the button. With a left edge at 20 and a width of 100 it
  // looks at 70. Outside the window `elementFromPoint` gives null, and `contains(null)` is false.
  const isUnderFinger = await button(page, '确定').evaluate((own) => {
    const { x, y, width, height } = own.getBoundingClientRect();
    return own.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  expect(isUnderFinger).toBe(false);
  // Once time runs again the sheet arrives, and the same button must work as usual.
  await page.clock.resume();
  await button(page, '确定').tap();
  await expect(page.getByText('添加信息')).toBeHidden();
});
