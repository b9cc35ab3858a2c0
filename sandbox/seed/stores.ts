import { Format, timePattern } from '@/core/dateFormat';
import { day } from '@/core/durations';
import { CardBagType, CommonType } from '@/core/enumerations';
import { down, saved } from '@/core/listingMoves';
import { PayWay } from '@/core/money';
import { CardRule } from '@/service/records/CardRule';
import { addCardFace, addSign, addTicketFace } from '../pictures/covers';
import { colors } from '../pictures/draw';
import { addPhoto } from '../pictures/things';
import { accounts, transfer } from '../world/ledger';
import { type Listing, listings, putOnSale } from '../world/listings';
import { reviews } from '../world/reviews';
import { type Store, stores } from '../world/stores';
import { withdrawals } from '../world/withdrawals';
import { cast, type Name } from './people';

const {
  CardBagType_Normal: card,
  CardBagType_Money: stored,
  CardBagType_Ticket: ticket,
} = CardBagType;
const { green, blue, orange, pink, red, teal, purple, deepBlue, yellow } = colors;
const brown = '#9A6B4A';

/** Without a kind of card it is goods, which travel by parcel. */
type Offer = [name: string, fen: number, mark: string, color: string, shop?: string, kind?: number];

const offers: Record<'曼曼' | '安琪' | '小雨', Offer[]> = {
  曼曼: [
    ['100元储值卡', 9200, 'shopping-cart-simple-fill', green, '青禾超市', stored],
    ['满200减50券', 1500, 'cooking-pot-fill', red, '红泥火锅', ticket],
    ['香薰蜡烛', 5900, 'candle', purple],
    ['九折会员卡', 2900, 'book-open-fill', teal, '灯下书店', card],
    ['吐司兑换券', 1280, 'bread-fill', yellow, '麦浪烘焙', ticket],
    ['帆布包', 4500, 'handbag-fill', orange],
    ['健身月卡', 19_900, 'sneaker-fill', deepBlue, '疾风运动', card],
    ['买一送一券', 600, 'tea-bag-fill', green, '叶底茶饮', ticket],
    ['保温杯', 7900, 'flask', blue],
    ['50元水果卡', 4500, 'orange-slice-fill', orange, '晨露鲜果', stored],
    ['八五折会员卡', 3900, 't-shirt-fill', pink, '素纱服饰', card],
    ['招牌面兑换券', 1800, 'bowl-steam-fill', red, '石桥面馆', ticket],
    ['多肉盆栽', 2600, 'potted-plant-fill', green],
    ['家居金卡', 9900, 'armchair-fill', brown, '木屿家居', card],
    ['挪车码贴纸', 990, 'qr-code-fill', deepBlue],
    ['扫码守护手环', 3900, 'watch-fill', green],
  ],
  安琪: [
    ['挂耳咖啡', 5980, 'coffee-fill', brown],
    ['拿铁兑换券', 1900, 'coffee-fill', orange, '慢火咖啡', ticket],
    ['咖啡豆', 8800, 'coffee-bean-fill', brown],
    ['十次美式卡', 16_800, 'cardholder-fill', deepBlue, '慢火咖啡', card],
    ['咖啡杯', 4900, 'coffee-fill', teal],
    ['200元储值卡', 18_000, 'wallet-fill', purple, '慢火咖啡', stored],
    ['冷萃咖啡液', 6900, 'drop-fill', blue],
    ['第二杯半价券', 300, 'ticket-fill', red, '慢火咖啡', ticket],
    ['咖啡滤纸', 1500, 'funnel-fill', yellow],
    ['黄油曲奇', 3600, 'cookie-fill', orange],
    ['手冲体验课券', 12_800, 'chalkboard-teacher-fill', green, '慢火咖啡', ticket],
    ['茉莉花茶', 3200, 'tea-bag-fill', green],
  ],
  小雨: [
    ['明信片', 1200, 'envelope-simple-fill', pink],
    ['30元购书券', 2500, 'books-fill', teal, '纸山书店', ticket],
    ['台历', 3800, 'calendar-dots-fill', blue],
  ],
};

const descriptions: Record<string, string> = {
  香薰蜡烛: '薰衣草香，大豆蜡，可燃约30小时',
  帆布包: '加厚棉布，带内袋，装得下A4文件',
  保温杯: '480毫升，不锈钢内胆，保温12小时',
  多肉盆栽: '带陶盆和营养土，两周浇一次水',
  折叠雨伞: '八骨三折，晴雨两用',
  挂耳咖啡: '中度烘焙，10克×10包',
  咖啡豆: '云南日晒，227克，下单后现烘',
  咖啡杯: '手工陶瓷，280毫升，带杯碟',
  冷萃咖啡液: '无糖，25毫升×12颗',
  咖啡滤纸: '锥形原木色，100张',
  黄油曲奇: '当天现烤，200克一罐',
  茉莉花茶: '七窨茉莉，3克×20袋',
  明信片: '手绘上海街景，一套8张',
  台历: '十二幅水彩插画，木质底座',
  手绘书签: '水彩花草，一套4枚',
};

/** What the seeded stores have on their shelves, in the order above. */
export const seededListings = {} as Record<keyof typeof offers, Listing[]>;

async function draftOf(seller: Name, offer: Offer): Promise<Parameters<typeof putOnSale>[0]> {
  const [name, price, mark, color, shopName = '', cardType] = offer;
  const isGoods = cardType === undefined;
  const rule = Object.assign(new CardRule(), {
    has_base: !isGoods,
    base_start_time: isGoods ? '' : Format(new Date(Date.now() - 30 * day), timePattern),
    base_end_time: isGoods ? '' : Format(new Date(Date.now() + 335 * day), timePattern),
    product_description: isGoods
      ? (descriptions[name] ?? '')
      : `${shopName}各门店通用，到店出示即可使用。`,
  });
  const addFace = cardType === ticket ? addTicketFace : addCardFace;
  // Member cards are plastic, and are posted like goods.
  const isPosted = isGoods || cardType === card;
  return {
    seller: cast[seller].id,
    ...{ name, price, shopName, rule, isPosted },
    ...(isGoods ? { kind: CommonType.CommonType_Goods } : { cardType }),
    isPostFree: price >= 5000,
    origin: isPosted ? ['上海市', '上海市', '长宁区'] : ['', '', ''],
    pictures: [await (isGoods ? addPhoto : addFace)(mark, color)],
    stock: 12 + (price % 37),
    views: 40 + (price % 311),
    articleNumber: `LM${10_000 + price}`,
  };
}

/** Sales of the last weeks, whose orders nobody looks at any more. */
function sellInThePast(store: Store, shelf: Listing[], count: number): void {
  for (let ago = count; ago > 0; ago--) {
    const listing = shelf[(ago * 5) % shelf.length] as Listing;
    const pieces = 1 + (ago % 3 === 0 ? 1 : 0);
    const amount = listing.price * pieces + listing.postage;
    const time = Date.now() - ago * 0.71 * day;
    listings.recordSale(listing, pieces, amount, time);
    if (store.isMerchant) {
      transfer(accounts.platform, store.takings, amount, { title: `售出-${listing.name}`, time });
    }
    store.rate({ logistics_service: ago % 4 ? 5 : 4, service_attitude: ago % 9 ? 5 : 4 });
  }
}

/** 曼曼 keeps a busy store, 小雨 a small one, and 安琪 is a merchant. */
export default async function seedStores(): Promise<void> {
  const signs = {
    曼曼: ['曼曼的杂货铺', 'basket-fill', orange],
    安琪: ['安琪咖啡商行', 'coffee-bean-fill', brown],
    小雨: ['小雨的画室', 'palette-fill', pink],
  } as const;
  const sellers = Object.keys(offers) as (keyof typeof offers)[];
  const drafts = await Promise.all(
    sellers.map((seller) => Promise.all(offers[seller].map((offer) => draftOf(seller, offer)))),
  );
  for (const seller of sellers) {
    const hours = { opensAt: '09:00', closesAt: '22:00' };
    const [name, mark, color] = signs[seller];
    const picture = await addSign(mark, color);
    stores.open(cast[seller], { name, picture, isMerchant: seller === '安琪', ...hours });
    seededListings[seller] = [];
  }

  // In turns, so that the market's pages mix the stores.
  for (let at = offers.曼曼.length - 1; at >= 0; at--) {
    for (const [rank, seller] of sellers.entries()) {
      const draft = drafts[rank]?.[at];
      if (draft) seededListings[seller].unshift(putOnSale(draft));
    }
  }

  const drawer: [Name, Offer, status: number][] = [
    ['曼曼', ['折叠雨伞', 4200, 'umbrella-fill', deepBlue], down],
    ['曼曼', ['满50减10券', 300, 'bag-simple-fill', blue, '松果便利', ticket], saved],
    ['小雨', ['手绘书签', 800, 'bookmark-simple-fill', orange], down],
    ['小雨', ['蛋糕兑换券', 3500, 'cake-fill', yellow, '麦浪烘焙', ticket], saved],
  ];
  for (const [seller, offer, status] of drawer)
    putOnSale({ ...(await draftOf(seller, offer)), status });

  for (const seller of sellers) {
    const store = stores.of(cast[seller].id);
    sellInThePast(store, seededListings[seller], offers[seller].length * 2);
    for (const fan of Object.values(cast).slice(-offers[seller].length / 2)) {
      if (fan.id !== store.ownerId) store.fans.add(fan.id);
    }
  }

  const merchant = cast.安琪;
  const order = { amount: 50_000, ali_account: merchant.phone, withdraw_way: PayWay.PayWay_AliPay };
  const id = withdrawals.begin(merchant, accounts.funds(merchant.id), order);
  reviews.decide(merchant.id, { id });
}
