import { hour } from '@/core/durations';
import { CardBagType } from '@/core/enumerations';
import { OrderState, VirtualType } from '@/core/orderStates';
import { PushMessageType } from '@/core/pushMessages';
import { cards } from '../world/cards';
import { messageBox } from '../world/messageBox';
import { addEvidence, type OrderStory, tellOrder } from '../world/orderStories';
import { parcels } from '../world/parcels';
import { cast, type Name } from './people';
import { seededListings } from './stores';

type Story = Omit<OrderStory, 'buyer'> & { isPosted: boolean };

const S = OrderState;
const [parcel, code] = [{ isPosted: true }, { isPosted: false }];

/** Every state that an order can be in, the oldest first. */
const stories: Story[] = [
  { ...parcel, state: S.OrderOk },
  { ...code, state: S.OrderOk, contentType: VirtualType.VirtualType_CardNumber },
  { ...code, state: S.OrderPayOverTime },
  { ...parcel, state: S.OrderCanceled },
  { ...code, state: S.OrderRefunded },
  { ...parcel, state: S.OrderToBeEvaluated, count: 2 },
  { ...parcel, state: S.OrderToBeReceived, steps: ['askRefund', 'refuseRefund'] },
  { ...parcel, state: S.OrderRefunding },
  { ...code, state: S.OrderToBeReceived, contentType: VirtualType.VirtualType_QRCode },
  { ...code, state: S.OrderToBeReceived },
  { ...parcel, state: S.WaitRandomShopShowGood },
  { ...parcel, state: S.OrderToBeReceived },
  { ...code, state: S.OrderToBeSend },
  { ...parcel, state: S.OrderToBeSend, remark: '工作日白天家里没人，请放快递柜' },
  { ...parcel, state: S.OrderToBePay, count: 2 },
];

/** Each seller has all the stories, with these buyers in turn; 小雨 has them on both sides. */
const customers: [keyof typeof seededListings, Name[]][] = [
  ['曼曼', ['小雨']],
  ['安琪', ['阿杰']],
  ['小雨', ['曼曼', '陈默', '安琪']],
];

export default async function seedOrders(): Promise<void> {
  for (const [seller, buyers] of customers) {
    const evidence = await addEvidence(cast[seller].id);
    for (const [at, { isPosted, ...story }] of stories.entries()) {
      const buyer = buyers[at % buyers.length] as Name;
      // A prize without an address shows its seller neither a state nor a button.
      if (story.state === S.WaitRandomShopShowGood && buyer !== '小雨') continue;
      const shelf = seededListings[seller].filter((listing) => listing.isPosted === isPosted);
      const { delivery, state } = tellOrder({
        ...story,
        evidence,
        buyer: cast[buyer].id,
        time: Math.round(Date.now() - (stories.length - at - 0.9) * 11 * hour),
        listing: shelf[at % shelf.length]?.id,
      });
      const hours = state === S.OrderToBeReceived ? 30 : 40;
      if (delivery.express_number) parcels.advance(delivery.express_number, hours);
    }
  }

  for (const { id } of Object.values(cast)) {
    const news = messageBox
      .of(id)
      .filter(({ envelope }) => envelope.message_type === PushMessageType.MessageType_Order);
    for (const old of news.slice(0, -2)) messageBox.remove(id, old.id);
    if (id === cast.曼曼.id) continue;
    cards.add(id, {
      card_name: '老顾客包邮券',
      shop_name: '曼曼的杂货铺',
      card_type: CardBagType.CardBagType_Ticket,
      issuerId: cast.曼曼.id,
      discount: 500,
      free_package: true,
    });
  }
}
