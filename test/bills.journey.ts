/*
 * Records, changes, deletes and lists bills through the page, then compares the result with the
 * receipts the sandbox holds for that person. Each test signs in afresh and seeds its own data,
 * while kept, billRow and swipeTo are shared for reading the stored bills and finding their rows.
 * Lost answers and refusals are switched on right before the step they should hit, since the point
 * is often that a retry neither doubles nor drops anything. Amounts are typed in whole units and
 * stored in hundredths, so 12.5 becomes 1250.
 */
import type { Page } from '@playwright/test';
import { scrollOnTo } from './steps/cardbag';
import { openFromMine } from './steps/mine';
import { chooseOption, newGoods, scanByHand, typeCode } from './steps/scan';
import { signInWith } from './steps/wallet';
import {
  button,
  expect,
  openScreen,
  type Person,
  pickPicture,
  sandbox,
  sees,
  swipe,
  test,
} from './support';

const kept = ({ id }: Person) => sandbox.control<object[]>('receipts', { of: id });
/**
 * The dot stands for the one character between label and shop name. Anchoring keeps 1号店 from
 * matching 11号店, and an empty shop matches the row of any bill. The name goes into the pattern
 * unescaped, so it must hold no special characters.
 */
const billRow = (page: Page, shop: string) => button(page, new RegExp(`^店铺.${shop}`));

async function addPicture(page: Page) {
  await pickPicture(page, '添加相关小票图片');
}

/**
 * The row has to be swiped before its action can be clicked.
 */
async function swipeTo(page: Page, shop: string, action: string) {
  await swipe(billRow(page, shop), 120);
  await button(page, action).first().click();
}

test('a bill is recorded with its shop, picture and goods, and looked at', async ({
  page,
  allowErrors,
}) => {
  allowErrors(/Failed to (load resource|fetch)|Entity check key = (code_message|data) /);
  const me = await signInWith(page);
  const code = await newGoods('山泉水');
  await page.getByRole('tab', { name: '我的' }).tap();
  await button(page, '记账').tap();
  await sees(page, '暂时没有相关数据');
  await button(page, '添加账单').tap();
  await button(page, '上传').tap();
  await sees(page, '请完善信息填写');

  await page.getByLabel('店铺名称').fill('药店');
  // Wants at least one character before the typed word, so it finds a suggestion with a fuller
  // name.
  await button(page, /.药店$/)
    .first()
    .tap();
  await expect(button(page, /.药店$/)).toHaveCount(0);
  // The suggestion replaces what was typed, so the name is read back from the field and used to
  // find the row later.
  const shop = await page.getByLabel('店铺名称').inputValue();
  await page.getByLabel('消费金额').fill('12.5');
  await addPicture(page);
  await sees(page, '已上传√');

  await button(page, '扫码添加商品').tap();
  await typeCode(page, code);
  await button(page, '确 定').tap();
  await button(page, '添加商品').tap();
  for (const name of ['苹果', '香蕉', '梨']) {
    // Whatever has reached the server without an answer stands there as well.
    if (name === '梨') await sandbox.control('loseAnswer', { user: me.id, method: 'AddGoods' });
    await page.getByPlaceholder('请输入商品的名称').fill(name);
    await button(page, '确认添加').tap();
    await expect(button(page, `删除 ${name}`)).toHaveCount(1);
  }
  // The server knows typed goods by no code: the form shows which of them it has deleted.
  await button(page, '删除 苹果').tap();
  await sees(page, '该商品没有条码，删除的是另一件');
  await expect(button(page, '删除 梨')).toHaveCount(0);
  // The first upload reaches the server but looks failed to the page, so the second one repeats a
  // bill that may already be bound.
  await sandbox.control('loseAnswer', { user: me.id, method: 'BindInvoice' });
  await button(page, '上传').tap();
  await sees(page, '网络请求失败');
  await button(page, '上传').tap();

  await expect(billRow(page, shop)).toContainText('消费金额：12.5');
  // 梨 is missing rather than 苹果, because the deletion above took the other typed item.
  const goods = ['山泉水', '苹果', '香蕉'].map((goods_name) => ({ goods_name }));
  // The array must match in length too, so a second bill made by the retry would fail here.
  expect(await kept(me)).toMatchObject([{ pay_price: 1250, goods }]);
  await billRow(page, shop).tap();
  await sees(page, `条码: ${code}`);
  await expect(button(page, '查看小票')).toBeVisible();
});

test('a bill is changed and deleted from its row', async ({ page, allowErrors }) => {
  allowErrors(/Failed to (load resource|fetch)|flag=call(InvoiceUpload|DeleteInvoicePic)/);
  const me = await signInWith(page);
  // 29 is a telling amount: it shows as 0.29, and 0.29 * 100 is slightly below 29 in floating
  // point, so cutting off the fraction would store 28. The stored price is compared with 29 again
  // after the change.
  await sandbox.control('receipt', { owner: me.id, shop_name: '灯下书店', pay_price: 29 });
  await openFromMine(page, '记账');
  await swipeTo(page, '灯下书店', '修改');
  await expect(page.getByLabel('消费金额')).toHaveValue('0.29');
  await addPicture(page);
  await sees(page, '已上传√');
  // The second picture arrives but its answer is lost; it must count as uploaded and not as
  // failed.
  await sandbox.control('loseAnswer', { user: me.id, method: 'InvoiceUpload' });
  await addPicture(page);
  await expect(page.getByText('已上传√')).toHaveCount(2);
  await expect(page.getByText('上传失败✘')).toHaveCount(0);
  // The picture is gone on the server, though the answer does not say so.
  await sandbox.control('loseAnswer', { user: me.id, method: 'DeleteInvoicePic' });
  await button(page, '删除图片').first().tap();
  await expect(page.getByText('已上传√')).toHaveCount(1);
  await page.getByLabel('店铺名称').fill('灯下书屋');
  await button(page, '修改').last().tap();
  await expect(billRow(page, '灯下书屋')).toBeVisible();
  // Two pictures were added and one deleted, so exactly one may remain.
  expect(await kept(me)).toMatchObject([{ pay_price: 29, pictures: [expect.any(String)] }]);

  await swipeTo(page, '灯下书屋', '删除');
  await sees(page, '暂时没有相关数据');
  expect(await kept(me)).toEqual([]);
});

test('the page of scanned goods begins a bill', async ({ page }) => {
  await signInWith(page);
  await scanByHand(page, await newGoods('山泉水'));
  await chooseOption(page, '记账');
  await expect(button(page, '添加相关小票图片')).toBeVisible();
});

test('nothing is sent before the new bill has its id', async ({ page, allowErrors }) => {
  allowErrors(/服务繁忙/);
  const me = await signInWith(page);
  const calls = { user: me.id, method: 'InvoiceDetail' };
  // Refuses the call that the new bill's id depends on, so the picture added next has to fail
  // instead of being sent without an id.
  await sandbox.control('serviceFaults', { ...calls, refuse: '服务繁忙' });
  await openScreen(page, 'gotoAddInVoice', { data: null });
  await addPicture(page);
  await sees(page, '参数错误');
  await sees(page, '上传失败✘');
  await button(page, '删除图片').tap();

  await sandbox.control('serviceFaults', calls);
  await addPicture(page);
  await sees(page, '已上传√');
  await page.getByLabel('店铺名称').fill('无名小铺');
  await page.getByLabel('消费金额').fill('3');
  // An amount that was typed and then cleared must count as missing; the earlier 3 must not be
  // sent.
  await page.getByLabel('消费金额').fill('');
  await button(page, '上传').tap();
  await sees(page, '请完善信息填写');
  await page.getByLabel('消费金额').fill('4');
  await button(page, '上传').tap();
  // Polls because nothing on the page is awaited after the upload. The single picture shows that
  // the failed one left no trace.
  await expect
    .poll(() => kept(me))
    .toMatchObject([{ pay_price: 400, pictures: [expect.any(String)] }]);
});

test('a row of the older list opens the whole bill', async ({ page }) => {
  const me = await signInWith(page);
  const goods = [{ code_id: '', goods_name: '苹果' }];
  await sandbox.control('receipt', { owner: me.id, shop_name: '灯下书店', pay_price: 29, goods });
  await openScreen(page, 'gotoInVoiceV1');
  await billRow(page, '灯下书店').tap();
  await expect(button(page, '删除 苹果')).toBeVisible();
});

// Both list screens have to pass the same checks, so the test is made once for each.
for (const list of ['gotoInvoice', 'gotoInVoiceV1'] as const) {
  test(`${list}: a failure is no empty list, and all pages come`, async ({ page, allowErrors }) => {
    allowErrors(/服务繁忙/);
    const me = await signInWith(page);
    for (let at = 1; at <= 12; at++) {
      await sandbox.control('receipt', { owner: me.id, shop_name: `${at}号店`, pay_price: 1250 });
    }
    const calls = { user: me.id, method: 'GetInvoice' };
    // The refusal is in place before the list opens, so its very first load fails and has to show
    // an error instead of the empty text.
    await sandbox.control('serviceFaults', { ...calls, refuse: '服务繁忙' });
    await openScreen(page, list);
    await sees(page, '加载失败');
    await sandbox.control('serviceFaults', calls);
    await button(page, '点击重新加载').tap();
    await billRow(page, '12号店').hover();
    await scrollOnTo(billRow(page, '1号店'));
    // The empty name matches all rows: 12 means that no page was skipped and none was added twice.
    await expect(billRow(page, '')).toHaveCount(12);
  });
}
