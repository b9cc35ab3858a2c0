import { randomUUID } from 'node:crypto';
import { OrderRefundFlow, OrderState, QueryOrderStatus } from '@/core/orderStates';
import { CardRule } from '@/service/records/CardRule';
import { type FlightInfo, GoodsInfo, ReceiveInfo } from '@/service/records/Order';
import type { RequestEvaluateOrder } from '@/service/ServiceOrderList';
import type { CheckRefuseReasonData } from '@/service/ServiceRefund';
import { Refusal } from '../refusal';
import type { Card } from './cards';
import { newOrderNumber } from './ledger';
import type { Listing, SealedNumber } from './listings';
import { byNewest, nextTime } from './paging';

export type Party = 'buyer' | 'seller';

/** What lists and details tell of an order, whichever feature keeps it. Amounts are in fen. */
export class OrderFacts {
  id: string = randomUUID();
  /** Unique: the lists are paged by it. */
  time = nextTime();
  number = newOrderNumber();
  /** `OrderType` */
  type = 0;
  /** `OrderState` */
  state: number = OrderState.New;
  /** `OrderRefundFlow` */
  refundFlow: number = OrderRefundFlow.OrderRefundFlow_unset;
  /** When it moves on by itself. */
  deadline?: number;
  buyerId = '';
  sellerId = '';
  /** As they were offered when the order was placed. */
  goods = new GoodsInfo();
  count = 1;
  goodsAmount = 0;
  postage = 0;
  discount = 0;
  delivery = new ReceiveInfo();
  passengers: FlightInfo[] = [];
  buyerRemark = '';
  sellerRemark = '';
  /** Who has taken it off their lists. */
  hiddenFrom: Party[] = [];
}

export const amountDue = ({ goodsAmount, postage, discount }: OrderFacts) =>
  goodsAmount + postage - discount;

/** An order of something that a store offers. Only `orderMoves` changes it. */
export class Order extends OrderFacts {
  /** Out of its owner's card bag for as long as the order stands. */
  ticket?: Card;
  /** Of the card, as its buyer has read them. */
  rule = new CardRule();
  /** Those that the seller gave with the listing. */
  numbers: SealedNumber[] = [];
  /** Virtual goods as their seller's phone has encrypted them. */
  envelope?: { type: number; data: string; secretKey: string };
  /** The buyer's latest request, and the state that a refusal leads back to. */
  refund?: { amount: number; time: number; before: number; statement: CheckRefuseReasonData };
  refusal?: CheckRefuseReasonData;
  evaluation?: Omit<RequestEvaluateOrder, 'order_id'>;
  isExtended = false;
  /** The least that an open cashier may still show: its buyer pays no more without being told. */
  shownDue = 0;
  /** For the feature that has placed it. It must not refuse. */
  onMoved?: (order: Order) => void;

  constructor(
    readonly listing: Listing,
    fields: Partial<Order>,
  ) {
    super();
    Object.assign(this, fields);
  }
}

/** Orders that move by rules of their own, and yet stand in these lists. */
interface OrderSource {
  all(): OrderFacts[];
  /** Takes one off this person's lists, or refuses. */
  hide(personId: string, orderId: string): void;
  /** Tells whoever tries a move of a purchase on one where to go instead. */
  elsewhere?: string;
}

const S = OrderState;
const inState =
  (...states: number[]) =>
  ({ state }: OrderFacts) =>
    states.includes(state);

/** Nothing is held or owed any more in these. */
export const endedStates: number[] = [
  S.OrderPayOverTime,
  S.OrderCanceled,
  S.OrderToBeEvaluated,
  S.OrderRefunded,
  S.OrderOk,
];

const filters: Record<number, (order: OrderFacts) => boolean> = {
  [QueryOrderStatus.QueryOrderStatus_All]: () => true,
  [QueryOrderStatus.QueryOrderStatus_WaitPay]: inState(S.OrderToBePay),
  [QueryOrderStatus.QueryOrderStatus_ToBeSend]: inState(
    S.BuyerRecharge,
    S.CutMoneyForBuyer,
    S.OrderToBeSend,
    S.OrderWaitAccept,
    S.WaitRandomAccept,
    S.WaitRandomShopShowGood,
  ),
  [QueryOrderStatus.QueryOrderStatus_ToBeReceived]: inState(S.OrderToBeReceived),
  [QueryOrderStatus.QueryOrderStatus_ToBeEvaluated]: inState(S.OrderToBeEvaluated),
  [QueryOrderStatus.QueryOrderStatus_Refund]: ({ refundFlow }) =>
    refundFlow !== OrderRefundFlow.OrderRefundFlow_unset,
  [QueryOrderStatus.QueryOrderStatus_OrderFinish]: inState(S.OrderToBeEvaluated, S.OrderOk),
  [QueryOrderStatus.QueryOrderStatus_OrderClose]: inState(
    S.OrderPayOverTime,
    S.OrderCanceled,
    S.OrderRefunded,
    S.OrderPayByOtherTimeOut,
  ),
};

const table = new Map<string, Order>();
const sources: OrderSource[] = [];

const ofSources = () => sources.flatMap((source) => source.all());
const isOf = (order: OrderFacts, party: Party, personId: string) =>
  order[`${party}Id`] === personId;
const noSuchOrder = () => new Refusal('订单不存在');

/** The one table behind the buyer's, the seller's and the merchant's services. */
export const orders = {
  add: (order: Order) => void table.set(order.id, order),
  addSource: (source: OrderSource) => void sources.push(source),
  sourceOf: (id: string) => sources.find((source) => source.all().some((one) => one.id === id)),

  /** For seeds and controls, which ask nobody's leave. */
  find(id: string): Order {
    const order = table.get(id);
    if (!order) throw noSuchOrder();
    return order;
  },

  /** One that this person may move as that side. */
  of(party: Party, personId: string, id: string): Order {
    if (!table.has(id)) {
      orders.seenBy(personId, id, [party]);
      throw new Refusal(orders.sourceOf(id)?.elsewhere ?? '该订单不支持此操作');
    }
    const order = orders.find(id);
    if (!isOf(order, party, personId)) throw noSuchOrder();
    return order;
  },

  /** One of any kind that this person has a part in, also when it is off their lists. */
  seenBy(personId: string, id: string, parties: Party[] = ['buyer', 'seller']): OrderFacts {
    const order = table.get(id) ?? ofSources().find((one) => one.id === id);
    if (!order || !parties.some((party) => isOf(order, party, personId))) throw noSuchOrder();
    return order;
  },

  /** What stands in a person's list of this `QueryOrderStatus`, the newest first. */
  listed(party: Party, personId: string, filter: number = QueryOrderStatus.QueryOrderStatus_All) {
    const fits = filters[filter];
    if (!fits) throw new Refusal('订单状态不正确');
    return [...table.values(), ...ofSources()]
      .filter((order) => isOf(order, party, personId) && !order.hiddenFrom.includes(party))
      .filter(fits)
      .sort(byNewest);
  },
};
