/*
 * Fills every person's card bag and then puts the shops' cards on the market. `seedCards` draws
 * one flight picture for all bags and hands each person's place in the cast to `fillBag`, then
 * runs `seedMarket`. There `offersOf` describes three offers for a shop, the faces are drawn, and
 * the membership is issued as a real card to its seller. Listing waits until all offers are ready
 * and then goes through them in turns.
 */
import { formatDay } from '@/core/dateFormat';
import { hour } from '@/core/durations';
import { CardBagType, QuestionType, UserCardBagUseRange } from '@/core/enumerations';
import { CardRule } from '@/service/records/CardRule';
import { addCardFace, addTicketFace } from '../pictures/covers';
import { colors } from '../pictures/draw';
import { tradeOf } from '../pictures/shops';
import { offerOf } from '../world/cardOffers';
import { issueCard } from '../world/cards';
import { putOnSale } from '../world/listings';
import { questions } from '../world/questions';
import { stores } from '../world/stores';
import { cast, type Name } from './people';

const {
  CardBagType_Normal: member,
  CardBagType_Money: stored,
  CardBagType_Ticket: coupon,
  CardBagType_Other: other,
  CardBagType_Ticket_Aircraft: flight,
} = CardBagType;

/**
 * Offsets count from today: `ruleOf` uses -30 and 335, a span of 365 days that is already running.
 */
const day = (fromToday: number) => formatDay(Date.now() + fromToday * 864e5);

/**
 * Later arguments of `Object.assign` win, so a caller can replace the default dates, and the
 * result stays a `CardRule` instance.
 */
const ruleOf = (fields: Partial<CardRule>) =>
  Object.assign(
    new CardRule(),
    { has_base: true, base_start_time: day(-30), base_end_time: day(335) },
    fields,
  );

/** A shop, who sells its cards, and what its coupon is for. */
const shops: [shop: string, seller: Name, coupon: string][] = [
  ['木屿家居', '曼曼', '满300减40券'],
  ['叶底茶饮', '曼曼', '买一送一券'],
  ['晨露鲜果', '陈默', '全场八折券'],
  ['疾风运动', '大鹏', '满500减80券'],
  ['灯下书店', '书瑶', '新书七五折券'],
  ['红泥火锅', '大鹏', '双人套餐券'],
  ['麦浪烘焙', '小雨', '生日蛋糕券'],
  ['云杉超市', '陈默', '满100减15券'],
  ['慢火咖啡', '安琪', '拿铁五杯券'],
];

/** What each shop has on the market. Prices are in fen, and grow from shop to shop. */
function offersOf(shop: string, couponName: string, at: number) {
  // In fen, by position: 10,000, 20,000, 30,000 and round again. The shop at position 4 so has a
  // 200-yuan card, sold at 92 percent for 18,400 fen.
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
      // Out of the seller's card bag, and into the buyer's.
      number: `6620${at}01918`,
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

/** By `CardBagType`: what somebody has said of such an offer. */
const remarks: Record<number, [Name, string]> = {
  [member]: ['阿杰', '这家我常去，办一张很划算。'],
  [stored]: ['老周', '比在店里直接充值便宜不少。'],
  [coupon]: ['苏苏', '周末也能用，先收藏了。'],
};

async function seedMarket(): Promise<void> {
  // The shops are prepared side by side, but `Promise.all` keeps the order of `shops`, on which
  // the rounds below depend.
  const offers = await Promise.all(
    shops.map(async ([shopName, seller, couponName], at) => {
      const [, mark, color] = tradeOf(shopName);
      const [card, ticket] = await Promise.all([
        addCardFace(mark, color),
        addTicketFace(mark, color),
      ]);
      const owner = cast[seller].id;
      // `number` is taken out here because it belongs to the issued card and must not slip into
      // the listing with the rest of `offer`.
      return offersOf(shopName, couponName, at).map(({ number, ...offer }) => {
        const image_id = offer.cardType === coupon ? ticket : card;
        const { name: card_name, rule } = offer;
        // Only the membership has a number, so only it becomes a card owned by the seller. For the
        // other two `sold` is undefined, which spreads to nothing.
        const sold =
          number && issueCard({ owner, shop: shopName, number, card_name, image_id, rule });
        // The order of the spreads matters: for an issued card, what `offerOf` returns and the
        // stock of 1 override the same fields of `offer`.
        return {
          seller: owner,
          shopName,
          pictures: [image_id],
          ...offer,
          ...(sold && { ...offerOf([sold]), stock: 1 }),
        };
      });
    }),
  );
  // In turns, so that neither one shop nor one kind fills a page.
  for (const round of [0, 1, 2]) {
    for (const [at, ofShop] of offers.entries()) {
      // Shop 0 begins with its membership, shop 1 with the stored-value card, shop 2 with the
      // coupon. After three rounds each of a shop's three offers has been listed once.
      const offer = ofShop[(round + at) % ofShop.length];
      if (!offer) continue;
      const thread = { objectId: putOnSale(offer).id, type: QuestionType.market };
      const [author, text] = remarks[offer.cardType] ?? [];
      // Some are left without a word, as on any market.
      if (!author || !text || at % 3 === 0) continue;
      // Dated back by the shop's position: shop 1 has its remarks from 29 hours ago, shop 8 from
      // 92 hours ago.
      questions.add(
        { ...thread, authorId: cast[author].id, text },
        Date.now() - (20 + at * 9) * hour,
      );
    }
  }
  for (const [, seller] of shops) stores.of(cast[seller].id).description = '闲置卡券，诚心转让';
}

/** Everybody holds a card of every kind. */
function fillBag(owner: string, rank: number, flightPicture: string): void {
  // Goes into the first three cards only; the two coupons at the end set just their owner.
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
    image_id: flightPicture,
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
  const flightPicture = await addTicketFace('airplane-tilt-fill', colors.deepBlue);
  // The rank becomes part of the card numbers and keeps them apart between people, so reordering
  // the cast changes the numbers.
  for (const [rank, { id }] of Object.values(cast).entries()) fillBag(id, rank, flightPicture);
  await seedMarket();
}
