import { randomUUID } from 'node:crypto';
import { minute } from '@/core/durations';
import { AccountType, CardBagType } from '@/core/enumerations';
import { MoveCarMessageType, PushMessageType } from '@/core/pushMessages';
import { CardRule } from '@/service/records/CardRule';
import { addSign } from '../pictures/covers';
import { colors } from '../pictures/draw';
import { putOnSale } from '../world/listings';
import { messageBox } from '../world/messageBox';
import { people } from '../world/people';
import { referrals } from '../world/referrals';
import { blacklists } from '../world/relations';
import { setStreak } from '../world/signIns';
import { stores } from '../world/stores';
import { webLogins } from '../world/webLogins';
import { cast } from './people';

/** The shop, what its ticket is worth in yuan, and its price in points. */
const tickets = [
  ['曼曼的杂货铺', 20, 300],
  ['灯下书店', 10, 160],
  ['慢火咖啡', 5, 80],
] as const;

function stockPointsMall(): void {
  const owner = people.settle({ nickname: 'Lumo积分商城', password: randomUUID() });
  stores.open(owner, { name: 'Lumo积分商城', accountType: AccountType.AccountType_IntegralStore });
  for (const [shopName, yuan, price] of tickets) {
    const rule = { has_discount: true, dis_count_face_value: yuan * 100 };
    putOnSale({
      seller: owner.id,
      name: `${shopName}${yuan}元券`,
      shopName,
      cardType: CardBagType.CardBagType_Ticket,
      rule: Object.assign(new CardRule(), rule),
      price,
      stock: 500,
    });
  }
}

function tellOfCars(): void {
  const about = (type: number) => ({
    type: PushMessageType.MessageType_MoveCar,
    data: { type, user_id: cast.陈默.id },
  });
  messageBox.send(cast.小雨.id, {
    title: '挪车通知',
    text: '车主稍后挪车：正在下楼，五分钟就到',
    ...about(MoveCarMessageType.notice),
  });
  messageBox.send(cast.小雨.id, {
    title: '挪车请求',
    text: '您的车挡住了别人的路，请尽快挪车',
    ...about(MoveCarMessageType.request),
  });
}

async function blockAdvertiser(): Promise<void> {
  const { id, profile } = people.settle({ nickname: '代购小广告', password: randomUUID() });
  profile.header_image_id = await addSign('megaphone-fill', colors.grey);
  for (const person of [cast.小雨, cast.安琪]) blacklists.add(person.id, id);
}

/** The whole world was made within a second: its messages get a past, and the older ones are read. */
function ageMessages(): void {
  for (const { id } of Object.values(cast)) {
    for (const [age, message] of [...messageBox.of(id)].reverse().entries()) {
      const time = message.time - Math.round(age * 7.3 * minute);
      Object.assign(message, { time, isRead: age >= 4 });
    }
  }
}

export default async function seedMine(): Promise<void> {
  const { 小雨, 阿杰, 安琪, 苏苏, 大鹏, 书瑶, 阿凯, 陈默, 曼曼 } = cast;
  for (const person of [阿杰, 安琪, 苏苏, 大鹏, 书瑶]) referrals.bind(person, 小雨);
  for (const person of [陈默, 曼曼]) referrals.bind(person, 安琪);
  referrals.bind(阿凯, 阿杰);
  setStreak(小雨.id, 3);
  await blockAdvertiser();
  stockPointsMall();
  tellOfCars();
  ageMessages();
  webLogins.shown('management');
  webLogins.shown('business');
}
