/*
 * Sends a shop's membership card and a scanned product from one friend's window and opens both in
 * the other's chat. The sender recommends each from its own screen by picking the friend in a
 * list. Only afterwards does the second window enter the conversation, tap the messages in turn
 * and look for the card number and the product size that were set up at the start.
 */
import { ScanCodeType } from '@/core/enumerations';
import { newGoods } from './steps/scan';
import {
  back,
  button,
  expect,
  makeFriends,
  messages,
  openScreen,
  sandbox,
  signIn,
  test,
} from './support';

test('what a friend recommends opens from the chat', async ({ page, openWindow }) => {
  const [ann, cai] = await makeFriends('安安', '彩云');
  const shopName = '青禾超市';
  const number = '2900447135';
  const card = { owner: ann.id, shop: shopName, number, is_shared: true, isApproved: true };
  const id = await sandbox.control<string>('card', card);
  const qrCode = await newGoods('橘子汽水', { size: '550毫升' });
  const other = await openWindow();
  await Promise.all([signIn(page, ann), signIn(other, cai)]);

  const title = `${shopName}会员卡`;
  const own = { id, isMy: true, title, shopName, POIID: '', imageID: '' };
  await openScreen(page, 'gotoCardQRCode', own);
  await expect(page.getByText(number)).toBeVisible();
  await button(page, '推荐').tap();
  await button(page, '彩云').tap();

  const thing = { comeType: ScanCodeType.ScanCode_Type_Goods, qrCode, imageId: '' };
  await openScreen(page, 'gotoFriendList', { ...thing, goodsName: '橘子汽水' });
  await button(page, '暂\u2003不').tap();
  // More than one button may carry this name by now, so the last in page order is taken.
  await button(page, '彩云').last().tap();

  await button(other, /安安/).tap();
  const memberCard = messages(other).getByRole('button', { name: shopName });
  await expect(memberCard.locator('img')).not.toHaveAttribute('src', /file_id/);
  await memberCard.tap();
  await expect(other.getByText(number)).toBeVisible();
  await back(other);

  await messages(other).getByText('橘子汽水').tap();
  await expect(other.getByText('550毫升')).toBeVisible();
});
