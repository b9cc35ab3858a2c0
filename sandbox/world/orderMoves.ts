import { day } from '@/core/durations';
import { OrderRefundFlow, OrderState } from '@/core/orderStates';
import {
  MessageTypeOrderBuyer,
  MessageTypeOrderSeller,
  PushMessageType,
} from '@/core/pushMessages';
import { Refusal } from '../refusal';
import { cards } from './cards';
import { accounts, transfer } from './ledger';
import { listings } from './listings';
import { messageBox } from './messageBox';
import { amountDue, endedStates, type Order, type Party } from './orders';
import { payments } from './payments';

const {
  New: fresh,
  OrderToBePay: unpaid,
  OrderPayOverTime: lapsed,
  OrderCanceled: cancelled,
  OrderToBeSend: unsent,
  OrderToBeReceived: sent,
  OrderToBeEvaluated: received,
  OrderRefunding: disputed,
  OrderRefunded: refunded,
  OrderOk: finished,
  WaitRandomShopShowGood: unaddressed,
} = OrderState;
const [Flow, ToBuyer, ToSeller] = [OrderRefundFlow, MessageTypeOrderBuyer, MessageTypeOrderSeller];

/** The kind of a push, and the title of its message. */
type News = [kind: number, title: string];

interface Move {
  /** Nobody, for what the server does by itself. */
  by?: Party;
  from: number[];
  /** Left out: the state stays, and its deadline too. */
  to?: number | ((order: Order) => number);
  /** `OrderRefundFlow` */
  flow?: number;
  /** What becomes of money, stock and ticket. It must not refuse. */
  settle?: (order: Order) => void;
  buyer?: News;
  seller?: News;
}

/** Holds what the buyer has paid until the order ends. Its seller sees it as frozen. */
export const heldOf = ({ id, listing }: Order) =>
  accounts.held(id, { frozenIn: listing.store.takings });

/** All that is still held goes to the seller. */
function payOut(order: Order): number {
  const { listing, id: orderId, number: orderNumber } = order;
  const held = heldOf(order);
  const { amount } = held;
  const reason = { title: `售出-${listing.name}`, description: listing.name, orderId, orderNumber };
  transfer(held, listing.store.takings, amount, reason);
  return amount;
}

/** Those whose numbers the order has come first: a later order of the same listing may end before. */
function takeCards({ listing: { cardIds }, numbers, count }: Order): string[] {
  const isNumbered = (id: string) =>
    numbers.some(({ card_number }) => card_number === cards.find(id)?.card_number);
  return cardIds.sort((a, b) => Number(isNumbered(b)) - Number(isNumbered(a))).splice(0, count);
}

/** The sale stands. The platform makes up for a ticket, unless it was the seller's own. */
function release(order: Order): void {
  if (order.ticket?.issuerId !== order.sellerId) {
    transfer(accounts.platform, heldOf(order), order.discount, { title: '优惠券补贴' });
  }
  listings.recordSale(order.listing, order.count, payOut(order));
  for (const id of takeCards(order)) cards.handOver(id, order.buyerId, order.rule);
}

/** The order has come to nothing. Who asked for less than they paid leaves the rest to the seller. */
function undo(order: Order): void {
  if (payments.of(order.id)) {
    const amount = order.state === disputed ? order.refund?.amount : undefined;
    payments.refund(order.id, { amount });
    payOut(order);
  }
  listings.putBack(order.listing, order.count, order.numbers);
  if (order.ticket) cards.giveBack(order.ticket);
}

const isAddressed = ({ delivery }: Order) => !delivery.is_need_logistics || !!delivery.phone_number;

const asRefunded = { to: refunded, flow: Flow.OrderRefundFlow_Refunded, settle: undo };
// A refusal that stayed would leave the buyer no button but the one that shows it.
const asReceived = {
  from: [sent],
  to: received,
  flow: Flow.OrderRefundFlow_unset,
  settle: release,
};

/** Everything that can happen to an order. */
const moves = {
  place: {
    from: [fresh],
    to: unpaid,
    seller: [ToSeller.MessageTypeOrder_SellerMessage, '您有新的订单'],
  },
  award: {
    from: [fresh],
    to: (order) => (isAddressed(order) ? unsent : unaddressed),
    seller: [ToSeller.MessageTypeOrder_SellerMessage, '您有新的订单'],
  },
  reprice: {
    by: 'seller',
    from: [unpaid],
    buyer: [ToBuyer.MessageType_BuyUserOrderReminder, '卖家修改了订单价格'],
  },
  pay: {
    from: [unpaid],
    to: unsent,
    seller: [ToSeller.MessageTypeOrderSeller_BuyerPayed, '买家已付款'],
  },
  cancel: {
    by: 'buyer',
    from: [unpaid],
    to: cancelled,
    settle: undo,
    seller: [ToSeller.MessageTypeOrderSeller_BuyerCanceled, '买家取消了订单'],
  },
  lapse: {
    from: [unpaid],
    to: lapsed,
    settle: undo,
    buyer: [ToBuyer.MessageTypeOrderBuyer_PayTimeout, '订单超时未付款，已取消'],
    seller: [ToSeller.MessageTypeOrderSeller_TimeOut, '订单超时未付款，已取消'],
  },
  address: {
    by: 'buyer',
    from: [unaddressed],
    to: unsent,
    seller: [ToSeller.MessageTypeOrderSeller_ReminderSend, '买家已填写收货地址'],
  },
  remind: {
    by: 'buyer',
    from: [unsent],
    seller: [ToSeller.MessageTypeOrderSeller_ReminderSend, '买家提醒您发货'],
  },
  ship: {
    by: 'seller',
    from: [unsent],
    to: sent,
    buyer: [ToBuyer.MessageTypeOrderBuyer_SellerSend, '卖家已发货'],
  },
  extend: {
    by: 'buyer',
    from: [sent],
    to: sent,
    seller: [ToSeller.MessageTypeOrder_SellerMessage, '买家延长了收货时间'],
  },
  receive: {
    ...asReceived,
    by: 'buyer',
    seller: [ToSeller.MessageTypeOrderSeller_BuyerReviced, '买家已确认收货'],
  },
  receiveUnasked: {
    ...asReceived,
    buyer: [ToBuyer.MessageTypeOrderSBuyer_ToBeEvaluatedTimeout, '订单已自动确认收货'],
    seller: [ToSeller.MessageTypeOrderSeller_ToBeEvaluatedTimeout, '订单已自动确认收货'],
  },
  evaluate: {
    by: 'buyer',
    from: [received],
    to: finished,
    seller: [ToSeller.MessageTypeOrder_SellerMessage, '买家评价了订单'],
  },
  finishUnasked: {
    from: [received],
    to: finished,
    buyer: [ToBuyer.MessageTypeOrderSBuyer_EvaluatedTimeout, '订单已完成'],
    seller: [ToSeller.MessageTypeOrderSeller_EvaluatedTimeout, '订单已完成'],
  },
  askRefund: {
    by: 'buyer',
    from: [unsent, sent],
    to: disputed,
    flow: Flow.OrderRefundFlow_BuyerRequest,
    seller: [ToSeller.MessageTypeOrderSeller_BuyerRequestRefund, '买家申请退款'],
  },
  agreeRefund: {
    ...asRefunded,
    by: 'seller',
    from: [disputed],
    buyer: [ToBuyer.MessageTypeOrderBuyer_RefundSellerAgree, '卖家已同意退款'],
  },
  refuseRefund: {
    by: 'seller',
    from: [disputed],
    to: (order) => order.refund?.before ?? unsent,
    flow: Flow.OrderRefundFlow_SellerRefuse,
    buyer: [ToBuyer.MessageTypeOrderBuyer_SellerRejectAccept, '卖家拒绝了退款'],
  },
  refundUnasked: {
    ...asRefunded,
    from: [unsent, disputed],
    buyer: [ToBuyer.MessageTypeOrderBuyer_Refunded, '卖家超时未处理，已自动退款'],
    seller: [ToSeller.MessageTypeOrderSeller_TimeOut, '订单超时未处理，已自动退款'],
  },
  hideFromBuyer: { by: 'buyer', from: endedStates },
  hideFromSeller: { by: 'seller', from: endedStates },
} satisfies Record<string, Move>;

export type MoveName = keyof typeof moves;

/** How long an order waits in a state, and what happens then. */
const limits: Record<number, [number, MoveName]> = {
  [unpaid]: [day, 'lapse'],
  [unsent]: [3 * day, 'refundUnasked'],
  [sent]: [10 * day, 'receiveUnasked'],
  [received]: [15 * day, 'finishUnasked'],
  [disputed]: [3 * day, 'refundUnasked'],
};

const timers = new Map<string, NodeJS.Timeout>();

function startClock(order: Order): void {
  clearTimeout(timers.get(order.id));
  const [wait] = limits[order.state] ?? [];
  order.deadline = wait && Date.now() + wait;
  if (wait) timers.set(order.id, setTimeout(runOut, wait, order).unref());
}

/** The time of an order's state is up. */
export function runOut(order: Order): void {
  const [, name] = limits[order.state] ?? [];
  if (!name) throw new Refusal('订单没有期限');
  move(order, name);
}

function tell(order: Order, party: Party, [kind, title]: News): void {
  messageBox.send(order[`${party}Id`], {
    title,
    text: `${order.listing.name}，订单编号${order.number}`,
    type: PushMessageType.MessageType_Order,
    data: { message_type: kind, order_id: order.id, order_typr: order.type },
  });
}

/** Whose move it is; nobody's where the server makes it. */
export const moverOf = (name: MoveName) => (moves[name] as Move).by;

/** `changes` is asked only when the state allows the move, and may still refuse it. */
export function move(order: Order, name: MoveName, changes?: () => Partial<Order>): void {
  const { from, to, flow, settle, buyer, seller }: Move = moves[name];
  if (!from.includes(order.state)) throw new Refusal('订单当前状态不能进行此操作');
  Object.assign(order, changes?.());
  settle?.(order);
  order.refundFlow = flow ?? order.refundFlow;
  if (to !== undefined) {
    order.state = typeof to === 'number' ? to : to(order);
    startClock(order);
  }
  if (buyer) tell(order, 'buyer', buyer);
  if (seller) tell(order, 'seller', seller);
  order.onMoved?.(order);
  // The cashier takes nothing below one fen.
  if (order.state === unpaid && amountDue(order) === 0) payments.inOwnersPlace(order.id);
}
