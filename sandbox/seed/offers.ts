import { hour } from '@/core/durations';
import { HopeConcessional, UserMarketPaymentType } from '@/core/enumerations';
import { Bill_Type, PayWay } from '@/core/money';
import { ShopLogoNames } from '@/core/shopLogos';
import { MyRecommendSourceType as Source } from '@/service/ServiceBargainRecommend';
import { DiscountFrom } from '@/service/ServiceMarketPayment';
import { shopLogo } from '../pictures/shops';
import { slip } from '../pictures/slip';
import { addPicture } from '../pictures/things';
import { collections } from '../world/collections';
import { accounts, transfer } from '../world/ledger';
import { listings } from '../world/listings';
import { offerAt, offers } from '../world/offers';
import { tradeOn } from '../world/offerTrades';
import type { Person } from '../world/people';
import { things } from '../world/things';
import { cast, type Name } from './people';
import { seededCodes } from './things';

const {
  UserMarketPaymentType_PayForOther: payForOther,
  UserMarketPaymentType_PayTogether: payTogether,
  UserMarketPaymentType_WishPay: wishPay,
  UserMarketPaymentType_WishPayTogether: wishTogether,
} = UserMarketPaymentType;

/** A discount is what is left to pay, in thousandths; money is in fen. */
const provided: [Name, shop: string, kind: number, discount: number, money: number][] = [
  ['安琪', '慢火咖啡', payForOther, 880, 0],
  ['陈默', '云杉超市', payForOther, 950, 0],
  ['大鹏', '红泥火锅', payTogether, 0, 3000],
  ['书瑶', '灯下书店', payForOther, 850, 0],
  ['苏苏', '石桥面馆', payTogether, 0, 500],
  ['曼曼', '叶底茶饮', payForOther, 900, 0],
  ['老周', '荷塘小厨', payTogether, 920, 2000],
  ['小雨', '麦浪烘焙', payForOther, 800, 0],
];

const remarks = [
  '营业时间内都可以，下单后请告诉我取单号',
  '我就住在附近，一般十分钟内能到店',
  '工作日中午和晚上七点以后方便，周末全天都行',
];

/** Each hopes for a discount, or for an amount off. */
const demanded: [Name, shop: string, kind: number, title: string, total: number, hope: number][] = [
  ['阿凯', '慢火咖啡', wishPay, '四个人的下午茶', 12_800, 900],
  ['曼曼', '红泥火锅', wishTogether, '周五晚上两人锅', 19_600, 2000],
  ['小雨', '晨露鲜果', wishPay, '一箱脐橙', 6800, 850],
];

const accepted = ['Pay', 'provider ApplyOrder'];
const settlement = 'provider Send 已在柜台付款，小票尾号0417';
const settled = [...accepted, settlement];
const disputed = [...settled, 'demander Refund 少了一份', 'provider Reject 小票上是齐的，请再核对'];

/**
 * 小雨 meets nearly every set of buttons, as a demander and as a provider. A provider's own request for
 * a refund is 阿凯's to see: lists of orders have no text for it.
 */
const orders: [demander: Name, shop: string, title: string, total: number, moves: string[]][] = [
  ['小雨', '灯下书店', '两本小说', 7800, [...settled, 'demander Receive']],
  ['小雨', '荷塘小厨', '家常菜三份', 9600, disputed],
  ['阿凯', '云杉超市', '洗衣液和纸巾', 5400, [...accepted, 'provider Refund 门店缺货了']],
  ['小雨', '叶底茶饮', '两杯乌龙奶茶', 3600, settled],
  ['小雨', '石桥面馆', '牛肉面两碗', 4400, accepted],
  ['小雨', '慢火咖啡', '拿铁两杯', 6400, []],
  ['苏苏', '麦浪烘焙', '生日蛋糕', 16_800, [...accepted, 'demander Refund 订错了日期']],
  ['阿杰', '麦浪烘焙', '吐司和可颂', 4200, accepted],
  ['安琪', '麦浪烘焙', '下午茶点心', 8800, ['Pay']],
  ['阿杰', '慢火咖啡', '手冲两壶', 9600, [...settled, 'demander Receive']],
  ['苏苏', '慢火咖啡', '美式三杯', 7500, ['Pay']],
];

const hoursAgo = (hours: number) => Math.round(Date.now() - hours * hour);

const addBill = (owner: Name, shop: string, title: string, total: number) =>
  addPicture(slip(shop, [[title, total]]), cast[owner].id);

async function addLogo(owner: Name, shop: string): Promise<string[]> {
  const logo = shopLogo(ShopLogoNames.find((file) => file.startsWith(shop)) ?? '');
  return logo ? [await addPicture(logo, cast[owner].id)] : [];
}

async function seedDemands(): Promise<void> {
  for (const [owner, shop, kind, title, amount_total, min_concessional] of demanded) {
    const { id } = offerAt({
      owner: cast[owner].id,
      shop,
      title,
      user_market_payment_type: kind,
      amount_total,
      hope_concessional_type:
        kind === wishPay
          ? HopeConcessional.HopeConcessional_discount
          : HopeConcessional.HopeConcessional_money,
      min_concessional,
      margin: 2000,
      images: [await addBill(owner, shop, title, amount_total)],
      remark: '到店后在聊天里告诉你桌号',
    });
    tradeOn({ offer: id, time: hoursAgo(16) });
  }
}

function seedCollections({ id: personId }: Person): void {
  const offered = offers.open().filter(({ ownerId }) => ownerId !== personId);
  for (const { id } of offered.slice(-4)) {
    collections.add(personId, Source.MyRecommendSourceType_Payment, id);
  }
  const onSale = listings.onMarket().filter(({ sellerId }) => sellerId !== personId);
  for (const { id, sellerId } of onSale.slice(0, 3)) {
    collections.add(personId, Source.MyRecommendSourceType_Store, id);
    collections.add(personId, Source.MyRecommendSourceType_Seller, sellerId);
  }
  for (const code of [seededCodes.coffee, seededCodes.tea, seededCodes.book]) {
    const id = things.byCode(code)?.id ?? '';
    collections.add(personId, Source.MyRecommendSourceType_Explore, id);
  }
}

export default async function seedOffers(): Promise<void> {
  for (const name of ['小雨', '阿凯', '曼曼', '苏苏', '阿杰', '安琪'] as const) {
    const { id } = cast[name];
    transfer(accounts.channel(PayWay.PayWay_AliPay, id), accounts.balance(id), 40_000, {
      type: Bill_Type.Bill_Type_Recharge,
      title: '账户充值',
      description: '余额充值',
      time: hoursAgo(75.4),
    });
  }
  const ids = new Map<string, string>();
  for (const [owner, shop, kind, concessional_discount, concessional_money] of provided) {
    const { id } = offerAt({
      owner: cast[owner].id,
      shop,
      title: `${shop}会员价`,
      user_market_payment_type: kind,
      concessional_discount,
      concessional_money,
      margin: 10,
      concessional_lower: 2000,
      concessional_upper: 50_000,
      images: await addLogo(owner, shop),
      remark: remarks[ids.size % remarks.length],
      discount_from_type: DiscountFrom.DiscountFrom_Card,
      discount_from_text: `${shop}会员卡`,
    });
    ids.set(shop, id);
  }
  for (const [at, [demander, shop, title, total, moves]] of orders.entries()) {
    const [offer, person] = [ids.get(shop) ?? '', cast[demander].id];
    // Between the purchases, with which they share a list.
    const time = hoursAgo(2 + Math.abs(5 - at) * 8.7 + at / 7);
    const { steps } = tradeOn({ offer, person, title, total, moves, time });
    // The provider's proof of having paid the shop.
    if (moves.includes(settlement))
      steps[0]?.pictures.push(await addBill(demander, shop, title, total));
  }
  await seedDemands();
  for (const person of [cast.小雨, cast.安琪]) seedCollections(person);
}
