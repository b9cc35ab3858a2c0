import { randomInt } from 'node:crypto';
import { PayWay } from '@/core/money';
import { OrderState, VirtualType } from '@/core/orderStates';
import type { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { RequestEvaluateOrder } from '@/service/ServiceOrderList';
import { addControls } from '../control';
import { colors, mix } from '../pictures/draw';
import { addPhoto } from '../pictures/things';
import { buyerDetailOf } from '../replies/orderRecords';
import { addressesOf } from './addresses';
import { encryptNumber } from './cards';
import { newOrderNumber } from './ledger';
import { type Listing, listings, putOnSale } from './listings';
import { move, runOut } from './orderMoves';
import { amountDue, type Order, orders } from './orders';
import { paidSoonAfter, payments } from './payments';
import { type Person, people } from './people';
import { award, buying, selling } from './trading';

/** What the people in a story say and send, where it matters. */
interface Details {
  /** Through Alipay when left out, which needs no balance. */
  way?: PayWay;
  expressNumber?: string;
  /** What the seller asks for the goods now, in fen. */
  price?: number;
  /** The virtual goods, and their `VirtualType`. */
  content?: string;
  contentType?: number;
  reason?: string;
  explanation?: string;
  /** Files' ids: the buyer's for a request, the seller's for a refusal. */
  pictures?: string[];
  evidence?: string[];
}

const buyerOf = (order: Order) => people.find(order.buyerId);
const sellerOf = (order: Order) => people.find(order.sellerId);

/** Each side's moves as that side would make them. */
const steps = {
  pay: (order, { way = PayWay.PayWay_AliPay }) => payments.inOwnersPlace(order.id, way),
  cancel: (order) => buying.cancel(buyerOf(order), order.id),
  timeOut: (order) => runOut(order),

  reprice: (order, { price = 0 }) =>
    selling.reprice(sellerOf(order), {
      order_id: order.id,
      product_price: price,
      postage_price: order.postage,
      pay_total_amount: price + order.postage,
      seller_remark: '',
    }),

  ship(order, details) {
    const [seller, order_id] = [sellerOf(order), order.id];
    if (order.delivery.is_need_logistics) {
      const { expressNumber: express_id = `77${randomInt(1e10, 1e11)}` } = details;
      return selling.ship(seller, { order_id, express_id });
    }
    const { content = 'LM20481024', contentType: type = VirtualType.VirtualType_BarCode } = details;
    const { card_number: data, secret_key } = encryptNumber(content);
    selling.deliver(seller, { order_id, type, data, secret_key });
  },

  receive: (order) => move(order, 'receive'),

  evaluate: (order) =>
    buying.evaluate(buyerOf(order), {
      ...new RequestEvaluateOrder(),
      order_id: order.id,
      evaluate_context: '和描述的一样，很满意',
      logistics_service: 4,
      service_attitude: 5,
    }),

  askRefund: (
    order,
    { reason = '信息填写错误，重拍', explanation = '数量选错了', pictures = [] },
  ) =>
    buying.askRefund(buyerOf(order), {
      id: order.id,
      refund_price: amountDue(order),
      refund_reason: reason,
      refund_explain: explanation,
      refund_img: pictures,
    }),

  agreeRefund: (order) => selling.agreeRefund(sellerOf(order), order.id),

  refuseRefund: (order, { reason = '不支持退款', explanation = '商品已经备好', evidence = [] }) =>
    selling.refuseRefund(sellerOf(order), {
      order_id: order.id,
      refund_reason: reason,
      refund_explain: explanation,
      refund_img: evidence,
    }),
} satisfies Record<string, (order: Order, details: Details) => unknown>;

type Step = keyof typeof steps;

/** The shortest way of a purchase into each `OrderState`. */
const ways: Record<number, Step[]> = {
  [OrderState.OrderToBePay]: [],
  [OrderState.OrderPayOverTime]: ['timeOut'],
  [OrderState.OrderCanceled]: ['cancel'],
  [OrderState.OrderToBeSend]: ['pay'],
  [OrderState.OrderToBeReceived]: ['pay', 'ship'],
  [OrderState.OrderToBeEvaluated]: ['pay', 'ship', 'receive'],
  [OrderState.OrderRefunding]: ['pay', 'askRefund'],
  [OrderState.OrderRefunded]: ['pay', 'askRefund', 'agreeRefund'],
  [OrderState.OrderOk]: ['pay', 'ship', 'receive', 'evaluate'],
};

export interface OrderStory extends Details {
  /** By id or phone number. */
  buyer: string;
  /** A listing's id. Without it `seller` puts `goods` on sale for this order. */
  listing?: string;
  seller?: string;
  goods?: Partial<Listing>;
  count?: number;
  /** A card's id. */
  ticket?: string;
  remark?: string;
  /** `OrderState`; unpaid when left out. `WaitRandomShopShowGood` makes it a prize. */
  state?: number;
  /** The `OrderType` of a game whose draw is paid and not yet played. The sandbox's own never wait. */
  unplayed?: number;
  /** What happens after that. */
  steps?: Step[];
  /** When it was placed and paid, for seeds, which tell of the past. */
  time?: number;
}

function addressOf(buyer: Person): string {
  const book = addressesOf(buyer.id);
  const usual: Partial<ReceiveAddressInfo> = {
    receive_name: buyer.profile.nick_name,
    phone: buyer.phone,
    receive_province: '浙江省',
    receive_city: '杭州市',
    receive_county: '西湖区',
    detail_address: '青竹巷7号',
  };
  return (book.default ?? book.save(usual, true)).id;
}

/** For seeds and tests: an order that has come into its state by the moves that lead there. */
export function tellOrder(story: OrderStory): Order {
  const { seller = '', goods, count = 1, state = OrderState.OrderToBePay, time } = story;
  const buyer = people.named(story.buyer);
  const listing = story.listing ? listings.find(story.listing) : putOnSale({ seller, ...goods });
  const placed = time ? { time, number: newOrderNumber(time) } : {};
  if (state === OrderState.WaitRandomShopShowGood) return award(buyer, listing, placed);
  if (story.unplayed) {
    const order = award(buyer, listing, { ...placed, type: story.unplayed });
    return Object.assign(order, { state: OrderState.BuyerRecharge });
  }
  const way = ways[state];
  if (!way) throw new Error(`no purchase gets into the state ${state}`);
  const request = {
    store_id: listing.id,
    buy_count: count,
    card_bag_id: story.ticket ?? '',
    buyer_remark: story.remark ?? '',
    receiver_address_id: listing.isPosted ? addressOf(buyer) : '',
  };
  const order = buying.buy(buyer, request, placed);
  return paidSoonAfter(time, () => {
    for (const step of [...way, ...(story.steps ?? [])]) steps[step](order, story);
    return order;
  });
}

/** Photos of a packed parcel, as if this person had uploaded them. */
export const addEvidence = (ownerId: string, count = 2) =>
  Promise.all(
    Array.from({ length: count }, (_, at) =>
      addPhoto('parcel', mix('#C99A63', colors.dark, at * 0.12), ownerId),
    ),
  );

addControls({
  /** `{ owner, count? }` answers the ids of photos that this person may hand in. */
  evidence: ({ owner, count }: { owner: string; count?: number }) =>
    addEvidence(people.named(owner).id, count),

  /** `{ buyer, seller, state?, goods?: { name, isPosted, price … }, count? … }` answers its details. */
  order: (story: OrderStory) => buyerDetailOf(tellOrder(story)),

  /** The other side moves, or time runs out: `{ order, step: 'ship' | 'refuseRefund' | … }`. */
  orderStep({ order, step, ...details }: Details & { order: string; step: Step }) {
    steps[step](orders.find(order), details);
  },

  /** All that the server keeps of what a person has bought, the newest first. */
  orders: ({ of }: { of: string }) => orders.listed('buyer', people.named(of).id),
});
