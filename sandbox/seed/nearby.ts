import { CardBagType, HopeConcessional, UserMarketPaymentType } from '@/core/enumerations';
import { issueCard } from '../world/cards';
import { claimCar } from '../world/cars';
import { offerAt } from '../world/offers';
import { cast, type Name } from './people';

const sharedCards: [Name, shop: string, number: string][] = [
  ['安琪', '慢火咖啡', '88201764'],
  ['阿杰', '慢火咖啡', '8820 3391'],
  ['小雨', '麦浪烘焙', '66012280'],
  ['陈默', '云杉超市', '3100 5528 71'],
  ['苏苏', '灯下书店', 'BK7719004'],
  ['大鹏', '疾风运动', '52031180'],
  ['老周', '晨露鲜果', '2045 668'],
  ['曼曼', '叶底茶饮', '9088 1212'],
  ['书瑶', '红泥火锅', '4417 9036'],
];

const {
  UserMarketPaymentType_PayForOther: payForOther,
  UserMarketPaymentType_PayTogether: payTogether,
} = UserMarketPaymentType;

/** A discount is what is left to pay, in thousandths; money is in cents. */
const offers: [Name, shop: string, kind: number, discount: number, money: number][] = [
  ['安琪', '慢火咖啡', payForOther, 880, 0],
  ['陈默', '云杉超市', payForOther, 950, 0],
  ['大鹏', '红泥火锅', payTogether, 0, 3000],
  ['书瑶', '灯下书店', payForOther, 850, 0],
  ['苏苏', '石桥面馆', payTogether, 0, 500],
  ['曼曼', '叶底茶饮', payForOther, 900, 0],
  ['老周', '荷塘小厨', payTogether, 920, 2000],
];

/** Wherever the app is opened: each shop has a branch nearby. */
export default function seedNearby(): void {
  for (const [owner, shop, number] of sharedCards) {
    issueCard({ owner: cast[owner].id, shop, number, is_shared: true });
  }
  issueCard({
    owner: cast.小雨.id,
    shop: '慢火咖啡',
    card_name: '慢火咖啡第二杯半价券',
    card_type: CardBagType.CardBagType_Ticket,
  });
  for (const [owner, shop, kind, concessional_discount, concessional_money] of offers) {
    offerAt({
      owner: cast[owner].id,
      shop,
      user_market_payment_type: kind,
      concessional_discount,
      concessional_money,
      concessional_name: `${shop}会员价`,
      margin: 10,
    });
  }
  offerAt({
    owner: cast.阿凯.id,
    shop: '慢火咖啡',
    user_market_payment_type: UserMarketPaymentType.UserMarketPaymentType_WishPay,
    amount_total: 12_800,
    hope_concessional_type: HopeConcessional.HopeConcessional_discount,
    min_concessional: 900,
    concessional_name: '四个人的下午茶',
    margin: 2000,
  });
  claimCar({ plate: '沪A8K215', owner: cast.老周.id });
}
