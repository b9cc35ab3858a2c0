/*
 * One test takes a newly made bar code through the app: it is typed in, completed with a name, a
 * price and a picture, commented on, collected and wished for. It is then found again by way of
 * the footprints, the collection and the wish list. Halfway the goods are renamed from 桂花糕 to
 * 桂花米糕, and the later searches use the new name, so each list has to follow the change.
 */
import { backToTabs, openFromMine } from './steps/mine';
import { chooseOption, newBarCode, openExplore, scanByHand, typeCode } from './steps/scan';
import { post } from './steps/talk';
import {
  back,
  button,
  expect,
  makePeople,
  pickPicture,
  row,
  sees,
  shown,
  signIn,
  test,
} from './support';

test('unknown goods are completed, commented, collected and wished for, and found again', async ({
  page,
}) => {
  test.slow();
  const [me] = await makePeople('小满');
  const code = newBarCode();
  /** A row of the goods, with the picture that was uploaded for them. */
  const findRow = async () => {
    // The row is handed out once the uploaded picture's element is in the page. Attached is enough
    // here; it need not be visible.
    const found = row(page, '桂花米糕').last();
    await expect(found.locator('img[src*="file_id="]')).toBeAttached();
    return found;
  };
  await signIn(page, me);

  await scanByHand(page, code);
  await chooseOption(page, '修正补充', '更多');
  await page.getByPlaceholder('请输入名称').fill('桂花糕');
  await page.getByPlaceholder('请输入价格').fill('12.5');
  await row(page, '图片上传').tap();
  await pickPicture(page, button(page, '添加图片'));
  // The upload has to be finished before the dialog is confirmed, or the goods could be submitted
  // without their picture.
  await sees(page, '已上传');
  await button(page, '确定').tap();
  await button(page, '提交').tap();
  await expect(button(page, '桂花糕')).toBeVisible();

  await chooseOption(page, '评论');
  await post(page, '发表你的评论', '软糯不腻');
  await expect(shown(page, '软糯不腻')).toBeVisible();
  await back(page);
  await chooseOption(page, '收藏', '更多');
  await sees(page, '收藏成功');
  await button(page, '关闭').tap();

  // Wishes are made on the page of the goods, which the games' scanner opens.
  await page.getByRole('tab', { name: '超值购' }).tap();
  await button(page, '更多').last().tap();
  await row(page, '扫一扫').tap();
  await typeCode(page, code);
  // The price typed as 12.5 is shown with two decimals, and the comment made earlier is counted.
  for (const text of ['12.50', '评论(1)', '软糯不腻']) await sees(page, text);
  await button(page, '补充信息').tap();
  await page.getByPlaceholder('请输入名称').fill('桂花米糕');
  await button(page, '提交').tap();
  await expect(shown(page, '桂花米糕')).toBeVisible();
  await button(page, '心愿清单').tap();
  await sees(page, '添加成功');

  await backToTabs(page);
  await openExplore(page);
  await button(page, '足迹').tap();
  await page.getByRole('tab', { name: '商品' }).tap();
  await (await findRow()).tap();
  await chooseOption(page, '评论');
  await expect(shown(page, '软糯不腻')).toBeVisible();
  await back(page);
  await button(page, '关闭').tap();

  await openFromMine(page, '收藏', '市场');
  await page.getByRole('menuitem', { name: '探索' }).tap();
  await (await findRow()).tap();
  await expect(button(page, '小满的主页')).toBeVisible();
  await button(page, '关闭').tap();

  await openFromMine(page, '心愿清单');
  await (await findRow()).tap();
  await sees(page, '评论(1)');
});
