/*
 * Plays two journeys around shared things: borrowing a shared card until none is left, and finding
 * shops with offers. Cards and offers are put into the sandbox first, then searched, opened and
 * given up in the page. Each card or offer differs from its neighbour in a detail that the page
 * must show, such as a barcode or a lower price.
 */
import { openSharedCards, searchSharedCards } from './steps/cardbag';
import { lineIsBack, loseLine, lostAnswer } from './steps/line';
import { button, expect, makePeople, sandbox, signIn, test } from './support';

test('a shared card shows its number and can be given up for the next one', async ({
  page,
  allowErrors,
}) => {
  allowErrors(lostAnswer);
  const [me, ann, bob] = await makePeople('我', '安安', '波波');
  const [shop, card_name] = ['荷塘小厨', `荷塘金卡${ann.phone}`];
  await sandbox.control('card', { owner: ann.id, shop, card_name, number: 'A1', is_shared: true });
  // Same shop but another owner: this is the card that follows once A1 is given up. Its number 8-2
  // shows without a barcode.
  await sandbox.control('card', { owner: bob.id, shop, number: '8-2', is_shared: true });
  await signIn(page, me);
  await openSharedCards(page);
  await searchSharedCards(page, card_name);
  await expect(button(page, card_name)).toBeVisible();
  await loseLine(page, 'GetShareCardInfoByShareId');
  await button(page, card_name).tap();
  await expect(button(page, '点击重新加载')).toBeVisible();
  await lineIsBack(page);
  await button(page, '点击重新加载').tap();
  await expect(page.getByRole('img', { name: '条形码' })).toBeVisible();
  await expect(page.getByText('A1', { exact: true })).toBeVisible();

  const confirm = () => button(page, '确定').tap();
  // Confirms twice: the first time brings up 请输入原因, the second sends the reason that was filled
  // in.
  const giveUp = async () => {
    await button(page, '换一张卡').tap();
    await confirm();
    await expect(page.getByText('请输入原因').last()).toBeVisible();
    await page.getByLabel('原因').fill('额度用完了');
    await confirm();
  };
  await giveUp();
  await expect(page.getByText('8-2', { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: '条形码' })).toBeHidden();

  await button(page, '点击抽奖').tap();
  await expect(page.getByText('谢谢参与')).toBeVisible();
  await confirm();
  await expect(button(page, '点击抽奖')).toBeHidden();

  // No third card exists, so giving up the last one is turned down and 8-2 stays on the screen.
  await giveUp();
  await expect(page.getByText('已经是最后一张了')).toBeVisible();
  await confirm();
  await expect(page.getByText('8-2', { exact: true })).toBeVisible();
});

test('shops with offers are found around the user and by their name', async ({ page }) => {
  const me = await sandbox.control('person');
  // Amounts and discounts are kept in hundredths: 550 shows as 5.5￥ and 850 as 8.5折, while the
  // margin of 20 is a percentage.
  await sandbox.control('offer', {
    owner: me.id,
    shop: '石桥面馆',
    concessional_discount: 850,
    concessional_money: 550,
    margin: 20,
  });
  await sandbox.control('offer', { owner: me.id, shop: '荷塘小厨' });
  await signIn(page, me);
  await button(page, '附近店铺').tap();
  await expect(page.getByText('荷塘小厨')).toBeVisible();
  await page.getByPlaceholder('请输入要搜索的店铺名称').fill('面馆');
  await page.keyboard.press('Enter');
  await expect(page.getByText('荷塘小厨')).toBeHidden();
  await expect(page.getByText('最高减5.5￥')).toBeVisible();
  await expect(page.getByText('最低折扣8.5折')).toBeVisible();

  // What is only typed leaves the list as it is, also when it reads again.
  await page.getByPlaceholder('请输入要搜索的店铺名称').fill('荷塘');
  await sandbox.control('offer', { owner: me.id, shop: '石桥面馆', concessional_money: 900 });
  // Cutting the chat connection makes the list read again. The new offer of 900 then shows as 9￥,
  // still under the search for 面馆, because 荷塘 was not confirmed with Enter.
  await sandbox.control('chatCut', { user: me.id });
  await expect(page.getByText('最高减9￥')).toBeVisible();

  await page.getByText('石桥面馆').tap();
  await expect(page.getByText('保证金 20%')).toBeVisible();
  await expect(page.getByText('8.50 折再减5.50 元')).toBeVisible();
});
