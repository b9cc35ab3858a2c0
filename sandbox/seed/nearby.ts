import { CardBagType } from '@/core/enumerations';
import { issueCard } from '../world/cards';
import { claimCar } from '../world/cars';
import { cast, type Name } from './people';

const sharedCards: [Name, shop: string, number: string][] = [
  ['安琪', '慢火咖啡', '88201764'],
  ['小雨', '麦浪烘焙', '66012280'],
  ['陈默', '云杉超市', '3100552871'],
  ['苏苏', '灯下书店', 'BK7719004'],
  ['大鹏', '疾风运动', '52031180'],
  ['老周', '晨露鲜果', '2045 668'],
  ['曼曼', '叶底茶饮', '90881212'],
  ['书瑶', '红泥火锅', '44179036'],
  ['阿杰', '慢火咖啡', '8820 3391'],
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
  claimCar({ plate: '沪A8K215', owner: cast.老周.id });
}
