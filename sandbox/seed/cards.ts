import { formatDay } from '@/core/dateFormat';
import { CardBagType, UserCardBagUseRange } from '@/core/enumerations';
import { CardRule } from '@/service/records/CardRule';
import { addCardFace } from '../pictures/covers';
import { colors } from '../pictures/draw';
import { encryptNumber, issueCard } from '../world/cards';
import { putOnSale } from '../world/listings';
import { stores } from '../world/stores';
import { cast, type Name } from './people';

const {
  CardBagType_Normal: member,
  CardBagType_Money: stored,
  CardBagType_Ticket: coupon,
  CardBagType_Other: other,
  CardBagType_Ticket_Aircraft: flight,
} = CardBagType;

const day = (fromToday: number) => formatDay(Date.now() + fromToday * 864e5);

const ruleOf = (fields: Partial<CardRule>) =>
  Object.assign(
    new CardRule(),
    { has_base: true, base_start_time: day(-30), base_end_time: day(335) },
    fields,
  );

/** A shop with its trade's icon, who sells its cards, and what its coupon is for. */
const shops: [shop: string, icon: string, color: string, seller: Name, coupon: string][] = [
  ['木屿家居', 'armchair-fill', colors.teal, '曼曼', '满300减40券'],
  ['叶底茶饮', 'leaf-fill', colors.green, '曼曼', '买一送一券'],
  ['晨露鲜果', 'orange-fill', colors.yellow, '陈默', '鲜果八折券'],
  ['疾风运动', 'sneaker-move-fill', colors.deepBlue, '大鹏', '满500减80券'],
  ['灯下书店', 'book-open-fill', colors.purple, '书瑶', '新书七五折券'],
  ['红泥火锅', 'cooking-pot-fill', colors.red, '大鹏', '双人套餐券'],
  ['麦浪烘焙', 'bread-fill', colors.pink, '小雨', '生日蛋糕券'],
  ['云杉超市', 'shopping-cart-fill', colors.blue, '陈默', '满100减15券'],
  ['慢火咖啡', 'coffee-fill', colors.orange, '安琪', '拿铁五杯券'],
];

/** What each shop has on the market. Prices are in fen, and grow from shop to shop. */
function offersOf(shop: string, couponName: string, at: number) {
  const faceValue = 10_000 * (1 + (at % 3));
  return [
    {
      name: `${shop}会员年卡`,
      cardType: member,
      price: 1990 + at * 500,
      rule: ruleOf({
        has_integral: true,
        integral_ratio: 100,
        integral_special_data: 1,
        has_discount: true,
        discount: 880,
        product_description: `${shop}各门店通用，全年享八八折，会员日双倍积分。`,
      }),
      stock: 3,
      numbers: [1, 2, 3].map((piece) => encryptNumber(`6620${at}0${piece}918`)),
    },
    {
      name: `${shop}${faceValue / 100}元储值卡`,
      cardType: stored,
      price: (faceValue * 92) / 100,
      rule: ruleOf({
        base_card_use_type: 1,
        has_recharge: true,
        recharge_face_value: faceValue,
        product_description: '实体卡，不记名，可分多次使用。付款后两天内寄出。',
      }),
      isPosted: true,
      isPostFree: at % 2 === 0,
      origin: ['上海市', '上海市', '徐汇区'] as [string, string, string],
    },
    {
      name: shop + couponName,
      cardType: coupon,
      price: 490 + at * 150,
      rule: ruleOf({
        base_money_limit: '每单限用一张',
        base_special_time: '法定节假日除外',
        product_description: '电子券，到店出示券码即可使用，不与其他优惠同享。',
      }),
      stock: 20,
    },
  ];
}

async function seedMarket(): Promise<void> {
  const offers = await Promise.all(
    shops.map(async ([shopName, icon, color, seller, couponName], at) => {
      const pictures = [await addCardFace(icon, color)];
      const common = { seller: cast[seller].id, shopName, pictures };
      return offersOf(shopName, couponName, at).map((offer) => ({ ...common, ...offer }));
    }),
  );
  // In turns, so that neither one shop nor one kind fills a page.
  for (const round of [0, 1, 2]) {
    for (const [at, ofShop] of offers.entries()) {
      const offer = ofShop[(round + at) % ofShop.length];
      if (offer) putOnSale(offer);
    }
  }
  for (const [, , , seller] of shops) stores.of(cast[seller].id).description = '闲置卡券，诚心转让';
}

/** Everybody holds a card of every kind. */
function fillBag(owner: string, rank: number): void {
  const typed = {
    owner,
    rule_manage: true,
    use_range: UserCardBagUseRange.UserCardBagUseRange_All,
  };
  issueCard({
    ...typed,
    shop: '灯下书店',
    card_name: '灯下书店借阅证',
    card_type: other,
    number: `DX-2024-01${rank}`,
  });
  issueCard({
    ...typed,
    shop: '红泥火锅',
    card_name: '红泥火锅储值卡',
    card_type: stored,
    number: `7730158${rank}`,
    rule: ruleOf({ has_recharge: true, recharge_face_value: 50_000, recharge_number: 3 }),
  });
  issueCard({
    ...typed,
    shop: '青禾超市',
    number: `290044${rank}7135`,
    rule: ruleOf({ has_integral: true, integral_ratio: 100, has_discount: true, discount: 950 }),
  });
  issueCard({
    owner,
    shop: 'Lumo',
    card_name: '国际机票立减券',
    card_type: flight,
    discount: 5000,
    rule: ruleOf({ base_money_limit: '每张机票立减50元' }),
  });
  issueCard({
    owner,
    shop: '云杉超市',
    card_name: '云杉超市5元抵用券',
    card_type: coupon,
    discount: 500,
    come_from_id: 'welcome',
    rule: ruleOf({ base_money_limit: '在市场购买云杉超市的卡券时抵5元' }),
  });
}

export default async function seedCards(): Promise<void> {
  for (const [rank, { id }] of Object.values(cast).entries()) fillBag(id, rank);
  await seedMarket();
}
