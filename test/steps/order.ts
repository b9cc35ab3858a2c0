import type { Page } from '@playwright/test';
import type { ConfirmedOrderParam, FlightInfoParam } from '@/navigation/params/order';
import { CardRule } from '@/service/records/CardRule';
import type { ResponseOrderDetailsData } from '@/service/ServiceOrderList';
import { button, type Person, sandbox } from '../support';

const newSeller = () => sandbox.control<Person>('person', { nickname: '掌柜' });

/** An order of a new seller's goods. The story is what the control `order` takes. */
export async function makeOrder(
  buyer: Person,
  state: number,
  goods: { name: string; [field: string]: unknown },
  story: object = {},
) {
  const seller = await newSeller();
  const order = { buyer: buyer.id, seller: seller.id, state, goods, ...story };
  return sandbox.control<ResponseOrderDetailsData>('order', order);
}

/** The row of the buyer's list in front. */
export const orderRow = (page: Page, goods: string) =>
  page.getByRole('group', { name: `订单 ${goods}`, exact: true });

export const orderButton = (page: Page, goods: string, name: string) =>
  orderRow(page, goods).getByRole('button', { name, exact: true });

/** A posted card at 10 yuan with 8 yuan of postage, and a ticket for it that takes off 13. */
export async function offerCard(buyer: Person): Promise<ConfirmedOrderParam> {
  const [goodsName, goodsContext, price, stock] = ['九折会员卡', '灯下书店', 1000, 2];
  const storeId = await sandbox.control<string>('listing', {
    seller: (await newSeller()).id,
    ...{ name: goodsName, shopName: goodsContext, price, stock, isPosted: true, isPostFree: false },
    rule: {
      ...new CardRule(),
      base_start_time: '2026-01-01 00:00:00',
      base_end_time: '2099-12-31 00:00:00',
    },
  });
  const ticket = { owner: buyer.id, shop: goodsContext, discount: 500, free_package: true };
  await sandbox.control('ticket', ticket);
  const shown = { goodsName, goodsContext, price, image: '', timeBucket: '2099-12-31' };
  return { ...shown, storeId, maxGoodsCount: stock, isNeedLogistics: true };
}

/** A seat as the flight list hands it on, for somebody with a flight coupon of 100 yuan. */
export async function offerFlight(buyer: Person): Promise<FlightInfoParam> {
  const [numbers, day] = [['YH501', 'YH88'], '2099-05-01'];
  const [fare] = await sandbox.control<{ price: number }[]>('fares', { numbers, day });
  const coupon = { owner: buyer.id, shop: '云海航空', card_type: 5, discount: 10_000 };
  return {
    AirlineCompany: coupon.shop,
    StartTime: day,
    FlightNumber: numbers.join('  转  '),
    FlightNumberArray: numbers,
    ReferencePrice: fare?.price ?? 0,
    Image: '',
    cardbagId: await sandbox.control<string>('ticket', coupon),
  };
}

/** The only passenger of a flight's order. */
export async function fillPassenger(page: Page): Promise<void> {
  await page.getByLabel('乘机人姓名').fill('林小雨');
  await page.getByLabel('证件号码').fill('E12345678');
  await page.getByRole('radio', { name: '女' }).tap();
  await page.getByLabel('国籍').fill('中国');
  await button(page, '选择日期').tap();
  await button(page, '确定').tap();
}
