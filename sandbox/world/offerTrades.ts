import { randomUUID } from 'node:crypto';
import { day, minute } from '@/core/durations';
import { UserMarketPaymentState } from '@/core/enumerations';
import { Bill_Type, isAmount } from '@/core/money';
import { type Concession, depositOf, kindText, priceOf, readTime } from '@/core/offerTerms';
import { OrderRefundFlow as Flow, OrderState, OrderType } from '@/core/orderStates';
import {
  PushMessageType,
  MessageTypeOrderBuyer as ToBuyer,
  MessageTypeOrderSeller as ToSeller,
} from '@/core/pushMessages';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { accounts, checkCover, newOrderNumber, transfer } from './ledger';
import { messageBox } from './messageBox';
import { checkPictures, type Offer, offers } from './offers';
import { OrderFacts, orders } from './orders';
import { nextTime } from './paging';
import { paidSoonAfter, payments } from './payments';
import { people } from './people';
import { reviews } from './reviews';

export type Side = 'demander' | 'provider';

const { OrderRefunding } = OrderState;

/** Where a trade can stand, and how the app is told: its `OrderState` and `OrderRefundFlow`. */
const stages = {
  unpaid: [OrderState.OrderToBePay],
  waiting: [OrderState.OrderWaitAccept],
  accepted: [OrderState.OrderToBeSend],
  settled: [OrderState.OrderToBeReceived],
  demanderAsks: [OrderRefunding, Flow.OrderRefundFlow_BuyerRequest],
  providerRefuses: [OrderRefunding, Flow.OrderRefundFlow_SellerRefuse],
  providerAgrees: [OrderRefunding, Flow.OrderRefundFlow_SellerAgree],
  providerAsks: [OrderRefunding, Flow.OrderRefundFlow_SellerRequest],
  demanderRefuses: [OrderRefunding, Flow.OrderRefundFlow_BuyerRefuse],
  demanderAgrees: [OrderRefunding, Flow.OrderRefundFlow_BuyerAgree],
  withService: [OrderRefunding, Flow.OrderRefundFlow_RequestService],
  received: [OrderState.OrderToBeEvaluated],
  refunded: [OrderState.OrderRefunded, Flow.OrderRefundFlow_Refunded],
  cancelled: [OrderState.OrderCanceled],
  neverPaid: [OrderState.OrderPayOverTime],
  neverAccepted: [OrderState.OrderPayByOtherTimeOut],
} as const;

type Stage = keyof typeof stages;

const ends: Stage[] = ['received', 'refunded', 'cancelled', 'neverPaid', 'neverAccepted'];

/** How long a stage lasts before it lapses. */
const patience: Partial<Record<Stage, number>> = {
  unpaid: 30 * minute,
  waiting: day,
  accepted: 7 * day,
  settled: 7 * day,
  demanderAsks: 3 * day,
  providerRefuses: 3 * day,
  providerAsks: 3 * day,
  demanderRefuses: 3 * day,
  providerAgrees: minute,
  demanderAgrees: minute,
};

export interface Evidence {
  text: string;
  pictures: string[];
}

/** The order that comes of an offer. It keeps the terms that the offer had at that moment. */
export class Trade {
  readonly id = randomUUID();
  readonly number: string;
  readonly concession: Concession;
  readonly margin: number;
  /** This and the amounts below are fen. */
  readonly price: number;
  readonly deposit: number;
  readonly serviceCharge: number;
  /** Of a demand: empty until somebody has accepted it. */
  providerId: string;
  stage: Stage = 'unpaid';
  /** Since when the provider has shown that the shop is paid, and waits for the receipt. */
  settledAt?: number;
  readonly steps: (Evidence & { side: Side })[] = [];
  /** The ids of those who have taken it off their lists. */
  readonly deletedBy = new Set<string>();
  timer?: NodeJS.Timeout;

  constructor(
    readonly offer: Offer,
    readonly demanderId: string,
    readonly title: string,
    readonly total: number,
    /** Seeds tell of the past. */
    readonly time = nextTime(),
  ) {
    this.number = newOrderNumber(time);
    this.concession = offer.concession;
    this.margin = offer.margin;
    this.price = priceOf(total, this.concession);
    this.deposit = depositOf(offer.user_market_payment_type, this.margin, this.price);
    this.serviceCharge = offer.serviceCharge;
    this.providerId = offer.isProvided ? offer.ownerId : '';
  }

  get state(): { order_status: number; order_refund_flow: number } {
    const [order_status, order_refund_flow = 0] = stages[this.stage];
    return { order_status, order_refund_flow };
  }

  /** What the demander has paid. */
  get payment() {
    return accounts.held(this.id);
  }

  /** What the provider has laid down: the deposit and the service charge. */
  get stake() {
    return accounts.held(`${this.id} ${this.providerId}`, { frozenIn: this.balanceOf('provider') });
  }

  get stakeAmount(): number {
    return this.deposit + this.serviceCharge;
  }

  idOf = (side: Side) => (side === 'demander' ? this.demanderId : this.providerId);
  balanceOf = (side: Side) => accounts.balance(this.idOf(side));

  reason = (title: string) => ({
    title,
    description: `${this.offer.shop.pay_shop_name} ${this.title}`,
    type: Bill_Type.Bill_Type_PayOther,
    orderId: this.id,
    orderNumber: this.number,
  });
}

function layDown(trade: Trade): void {
  const reason = trade.reason(trade.serviceCharge ? '冻结保证金及服务费' : '冻结保证金');
  transfer(trade.balanceOf('provider'), trade.stake, trade.stakeAmount, reason);
}

/** Each side gets back what is left of its own. */
function giveBack(trade: Trade): void {
  payments.refund(trade.id, { amount: trade.payment.amount });
  if (!trade.providerId) return;
  const { stake } = trade;
  transfer(stake, trade.balanceOf('provider'), stake.amount, trade.reason('退回保证金'));
}

function payOut(trade: Trade): void {
  const income = trade.reason(`${kindText(trade.offer.user_market_payment_type)}收入`);
  transfer(trade.payment, trade.balanceOf('provider'), trade.price, income);
  transfer(trade.stake, accounts.platform, trade.serviceCharge, trade.reason('服务费'));
  giveBack(trade);
}

function providerForfeits(trade: Trade): void {
  transfer(trade.stake, trade.balanceOf('demander'), trade.deposit, trade.reason('违约金'));
  giveBack(trade);
}

/** Out of the payment; a demand's deposit may be more than that, and the rest comes from the balance. */
function demanderForfeits(trade: Trade): void {
  // The shop has been paid, and a deposit would not make up for that.
  if (trade.settledAt) throw new Refusal('卖家已结算，请申请客服协助');
  const [provider, reason] = [trade.balanceOf('provider'), trade.reason('违约金')];
  const beyond = Math.max(0, trade.deposit - trade.price);
  transfer(trade.balanceOf('demander'), provider, beyond, reason);
  transfer(trade.payment, provider, trade.deposit - beyond, reason);
  giveBack(trade);
}

/** Approval refunds without a penalty; otherwise the order goes on. */
const askService = (side: Side) => (trade: Trade) =>
  reviews.submit({
    kind: 'dispute',
    id: trade.id,
    ownerId: trade.idOf(side),
    title: `退款纠纷 ${trade.title}`,
    approve: () => trades.move(trade, 'world', 'Uphold'),
    reject: () => trades.move(trade, 'world', 'Dismiss'),
  });

type Actor = Side | 'world';

/** A move, and what goes with it. Only the first thing that `does` can refuse, so nothing is half done. */
type Move = [
  by: Actor,
  name: string,
  from: Stage[],
  to: Stage | ((trade: Trade) => Stage),
  does?: (trade: Trade) => void,
  /** Told to both sides in the place of the stage's `news`. */
  text?: string,
];

const nothing = () => {};
const unanswered = '退款申请超时未处理，已自动退款';
const dropped = '退款申请已关闭，订单继续';
const forgotten = '卖家超时未结算，已自动退款';

/** The refund comes to nothing, and the order stands where it stood before. */
const goesOn = ({ settledAt }: Trade): Stage => (settledAt ? 'settled' : 'accepted');

/** All that can happen to a trade. The sides' moves have the names of their methods. */
const moves = [
  ['world', 'Pay', ['unpaid'], 'waiting'],
  ['world', 'Drop', ['unpaid'], 'cancelled'],
  ['world', 'Lapse', ['unpaid'], 'neverPaid'],
  ['world', 'Lapse', ['waiting'], 'neverAccepted', giveBack],
  ['world', 'Lapse', ['accepted'], 'refunded', giveBack, forgotten],
  ['world', 'Lapse', ['settled'], 'received', payOut, '订单已自动确认收货'],
  // Whoever does not answer agrees, and whoever does not insist gives in.
  ['world', 'Lapse', ['demanderAsks', 'providerAsks'], 'refunded', giveBack, unanswered],
  ['world', 'Lapse', ['providerRefuses', 'demanderRefuses'], goesOn, nothing, dropped],
  ['world', 'Lapse', ['providerAgrees', 'demanderAgrees'], 'refunded'],
  ['world', 'Uphold', ['withService'], 'refunded', giveBack, '客服已同意退款'],
  ['world', 'Dismiss', ['withService'], goesOn, nothing, '客服未同意退款，订单继续'],

  ['provider', 'ApplyOrder', ['waiting'], 'accepted', layDown],
  ['provider', 'RefuseOrder', ['waiting'], 'cancelled', giveBack],
  ['provider', 'Send', ['accepted'], 'settled'],
  ['provider', 'Cancel', ['accepted', 'demanderRefuses'], 'cancelled', providerForfeits],
  ['provider', 'Refund', ['accepted', 'demanderRefuses'], 'providerAsks'],
  ['provider', 'Agree', ['demanderAsks'], 'providerAgrees', giveBack],
  ['provider', 'Reject', ['demanderAsks'], 'providerRefuses'],
  ['provider', 'RequestServices', ['demanderRefuses'], 'withService', askService('provider')],

  ['demander', 'Receive', ['accepted', 'settled'], 'received', payOut],
  ['demander', 'Cancel', ['accepted', 'providerRefuses'], 'cancelled', demanderForfeits],
  // Nobody has taken it on yet, so there is nobody to ask.
  ['demander', 'Refund', ['waiting'], 'refunded', giveBack],
  ['demander', 'Refund', ['accepted', 'settled', 'providerRefuses'], 'demanderAsks'],
  ['demander', 'Agree', ['providerAsks'], 'demanderAgrees', giveBack],
  ['demander', 'Reject', ['providerAsks'], 'demanderRefuses'],
  ['demander', 'RequestServices', ['providerRefuses'], 'withService', askService('demander')],
] as const satisfies Move[];

export type MoveName = (typeof moves)[number][1];

export const tradeMoves = moves.map(([by, name]) => [by, name] as const);

/** What a side hears when somebody else has brought the trade to a stage. */
const news: Record<Side, Partial<Record<Stage, [kind: number, text: string]>>> = {
  demander: {
    accepted: [ToBuyer.MessageTypeOrderBuyer_SellerBeAccept, '卖家已接单'],
    settled: [ToBuyer.MessageTypeOrderBuyer_PayOtherSellerBeSend, '卖家已申请结算，请确认收货'],
    providerAsks: [ToBuyer.MessageTypeOrderBuyer_SellerLaunchRefund, '卖家申请退款'],
    providerRefuses: [ToBuyer.MessageType_PayByOtherRefmind, '卖家不同意退款'],
    providerAgrees: [ToBuyer.MessageTypeOrderBuyer_RefundSellerAgree, '卖家已同意退款'],
    withService: [ToBuyer.MessageType_PayByOtherRefmind, '卖家已申请客服介入'],
    cancelled: [ToBuyer.MessageTypeOrderBuyer_SellerRejectAccept, '订单已取消，款项已退回'],
    refunded: [ToBuyer.MessageTypeOrderBuyer_Refunded, '退款完成'],
    neverAccepted: [ToBuyer.MessageTypeOrderSBuyer_TimeOut, '无人接单，款项已退回'],
  },
  provider: {
    waiting: [ToSeller.MessageTypeOrderSeller_RemindPayForOther, '您有新的订单，请及时接单'],
    demanderAsks: [ToSeller.MessageTypeOrderSeller_BuyerRequestRefund, '买家申请退款'],
    demanderRefuses: [ToSeller.MessageTypeOrderSeller_BuyerRefuse, '买家不同意退款'],
    demanderAgrees: [ToSeller.MessageTypeOrderSeller_BuyerRefundAgree, '买家已同意退款'],
    withService: [ToSeller.MessageTypeOrder_SellerMessage, '买家已申请客服介入'],
    received: [ToSeller.MessageTypeOrderSeller_BuyerReviced, '买家已收货，款项已到账'],
    cancelled: [ToSeller.MessageTypeOrderSeller_BuyerPayPayment, '买家已支付保证金并取消订单'],
    refunded: [ToSeller.MessageTypeOrderSeller_BuyerCanceled, '订单已退款'],
  },
};

const sides = ['demander', 'provider'] as const;

const generalKinds: Record<Side, number> = {
  demander: ToBuyer.MessageType_PayByOtherRefmind,
  provider: ToSeller.MessageTypeOrder_SellerMessage,
};

function tell(trade: Trade, actor: Actor, toBoth?: string): void {
  for (const side of sides) {
    const [kind, text] = toBoth ? [generalKinds[side], toBoth] : (news[side][trade.stage] ?? []);
    if (!text || side === actor || !trade.idOf(side) || !payments.of(trade.id)) continue;
    messageBox.send(trade.idOf(side), {
      title: `${kindText(trade.offer.user_market_payment_type)}订单`,
      text: `${trade.title}：${text}`,
      type: PushMessageType.MessageType_Order,
      data: { message_type: kind, order_id: trade.id, order_typr: OrderType.OrderType_PayForOther },
    });
  }
}

const made = new Map<string, Trade>();
/** The order that a demand stands or falls with, by the demand's id. */
const ofDemands = new Map<string, Trade>();

function demandStateAt({ stage, payment }: Trade): number {
  if (stage === 'waiting') return UserMarketPaymentState.UserMarketPaymentState_Release;
  if (stage === 'received') return UserMarketPaymentState.UserMarketPaymentState_Completed;
  return payment.amount > 0
    ? UserMarketPaymentState.UserMarketPaymentState_Process
    : UserMarketPaymentState.UserMarketPaymentState_Stop;
}

const longestTimer = 2 ** 31 - 1;

function startClock(trade: Trade): void {
  const { stage, offer } = trade;
  clearTimeout(trade.timer);
  // A demand waits for as long as it is meant to hold.
  const isDemand = stage === 'waiting' && !offer.isProvided;
  const wait = isDemand ? readTime(offer.limit_end_time) - Date.now() : patience[stage];
  if (wait === undefined || !(wait < longestTimer)) return;
  trade.timer = setTimeout(() => trades.move(trade, 'world', 'Lapse'), Math.max(wait, 0)).unref();
}

function begin(trade: Trade, refusal: () => string | false | undefined): Trade {
  const { title, description, type } = trade.reason(
    `${trade.offer.shop.pay_shop_name}${kindText(trade.offer.user_market_payment_type)}`,
  );
  made.set(trade.id, trade);
  payments.expect({
    id: trade.id,
    number: trade.number,
    ownerId: trade.demanderId,
    title,
    description,
    billType: type,
    amount: () => trade.price,
    to: trade.payment,
    refusal: () => (trade.stage === 'unpaid' ? refusal() : '订单已关闭'),
    onPaid: () => trades.move(trade, 'world', 'Pay'),
  });
  startClock(trade);
  return trade;
}

/** A provider has nothing to do with an order that was never paid. */
const isShown = (trade: Trade, side: Side) =>
  !trade.deletedBy.has(trade.idOf(side)) && (side === 'demander' || !!payments.of(trade.id));

export const trades = {
  byId: (id: string) => made.get(id),

  /** The orders in a person's list, each with the side that the person is on. */
  of: (personId: string) =>
    [...made.values()].flatMap((trade) =>
      sides
        .filter((side) => trade.idOf(side) === personId && isShown(trade, side))
        .map((side) => ({ trade, side })),
    ),

  /** An order of that person, on that side if one is named, or a refusal. */
  own(personId: string, id: string, wanted?: Side): { trade: Trade; side: Side } {
    const trade = made.get(id);
    const side = sides.find((one) => trade?.idOf(one) === personId);
    if (!trade || !side || side !== (wanted ?? side) || !isShown(trade, side)) {
      throw new Refusal('订单不存在');
    }
    return { trade, side };
  },

  /** A demander takes up a provider's offer for a bill. */
  order(demanderId: string, offer: Offer, total: number, bill: Evidence, time?: number): Trade {
    const { text, pictures } = bill;
    const { concessional_lower: lower, concessional_upper: upper, refusal } = offer;
    if (offer.ownerId === demanderId) throw new Refusal('不能对自己的发布下单');
    if (refusal) throw new Refusal(refusal);
    if (!isAmount(total) || total < 100) throw new Refusal('代付金额不能低于1元');
    if (total < lower) throw new Refusal(`订单总金额不能低于${lower / 100}元`);
    if (upper && total > upper) throw new Refusal(`订单总金额不能高于${upper / 100}元`);
    if (text.length > 100) throw new Refusal('项目名称不能超过100字');
    checkPictures(demanderId, pictures, 5);
    const trade = new Trade(offer, demanderId, text.trim() || offer.concessional_name, total, time);
    if (trade.price < 1) throw new Refusal('订单总金额需高于优惠金额');
    return begin(trade, () => offer.refusal);
  },

  /** The order by whose payment a demand is published. Asked for again, it is the same one. */
  forDemand(offer: Offer, time?: number): Trade {
    const known = ofDemands.get(offer.id);
    if (offer.status !== UserMarketPaymentState.UserMarketPaymentState_Stop) {
      throw new Refusal('该需求已发布');
    }
    if (offer.isOver) throw new Refusal('结束时间已过，请重新设置时间');
    if ([...made.values()].some((one) => one.offer === offer && one.payment.amount > 0)) {
      throw new Refusal('该需求的订单正在进行中，请到订单列表中处理');
    }
    if (known?.stage === 'unpaid') return known;
    const trade = new Trade(
      offer,
      offer.ownerId,
      offer.concessional_name,
      offer.amount_total,
      time,
    );
    ofDemands.set(offer.id, trade);
    return begin(trade, () => offer.isOver && '该发布已过期');
  },

  /** A demand that was changed or deleted cannot be paid on its old terms. */
  dropUnpaid(offer: Offer): void {
    const trade = ofDemands.get(offer.id);
    if (trade?.stage === 'unpaid') trades.move(trade, 'world', 'Drop');
  },

  /** One that nobody has accepted is refunded. An accepted order goes on without its demand. */
  stopDemand(offer: Offer): void {
    const trade = ofDemands.get(offer.id);
    if (!trade?.payment.amount) throw new Refusal('该需求未在发布中');
    if (trade.stage === 'waiting') trades.move(trade, 'demander', 'Refund');
    ofDemands.delete(offer.id);
    offer.status = UserMarketPaymentState.UserMarketPaymentState_Stop;
  },

  /** The first provider whose balance covers the stake gets the demand. */
  acceptDemand(providerId: string, offer: Offer): Trade {
    const trade = ofDemands.get(offer.id);
    if (offer.ownerId === providerId) throw new Refusal('不能接自己发布的需求');
    if (!trade || offer.refusal) throw new Refusal(offer.refusal ?? '该需求未在发布中');
    checkCover(accounts.balance(providerId), trade.stakeAmount);
    trade.providerId = providerId;
    trades.move(trade, 'provider', 'ApplyOrder');
    return trade;
  },

  move(trade: Trade, actor: Actor, name: MoveName, evidence?: Evidence): void {
    const move = (moves as Move[]).find(
      ([by, its, from]) => by === actor && its === name && from.includes(trade.stage),
    );
    if (!move || (actor !== 'world' && !trade.idOf(actor))) {
      throw new Refusal('订单状态已改变，无法进行该操作');
    }
    const step = evidence && actor !== 'world' && { ...evidence, side: actor };
    if (step) {
      if (step.text.length > 500) throw new Refusal('说明不能超过500字');
      checkPictures(trade.idOf(step.side), step.pictures, 20);
    }
    const [, , , to, does, text] = move;
    does?.(trade);
    trade.stage = typeof to === 'function' ? to(trade) : to;
    if (trade.stage === 'settled') trade.settledAt ??= Date.now();
    if (step) trade.steps.push(step);
    if (ofDemands.get(trade.offer.id) === trade) trade.offer.status = demandStateAt(trade);
    startClock(trade);
    tell(trade, actor, text);
  },

  /** Takes an order out of one side's list; the other side keeps it. Once more changes nothing. */
  remove(personId: string, id: string, wanted?: Side): void {
    if (made.get(id)?.deletedBy.has(personId)) return;
    const { trade } = trades.own(personId, id, wanted);
    if (trade.stage === 'unpaid') trades.move(trade, 'world', 'Drop');
    if (!ends.includes(trade.stage)) throw new Refusal('该订单未完成,暂不能删除');
    trade.deletedBy.add(personId);
  },
};

const elsewhere = '请到“代付拼单”中处理此订单';

/** It stands among the demander's purchases. A store's lists have no button that could move it. */
function asOrder(trade: Trade): OrderFacts {
  const { id, time, number, title, total, price, state } = trade;
  const shop = trade.offer.shop.pay_shop_name;
  const [image_id = ''] = trade.offer.images;
  const order = new OrderFacts();
  return Object.assign(order, {
    ...{ id, time, number, buyerId: trade.demanderId, sellerId: trade.providerId },
    type: OrderType.OrderType_PayForOther,
    // Nobody evaluates it.
    state: trade.stage === 'received' ? OrderState.OrderOk : state.order_status,
    refundFlow: state.order_refund_flow,
    goods: {
      ...order.goods,
      product_image: { ...order.goods.product_image, image_id, title: shop, context: title },
      goods_title: [`${shop}${kindText(trade.offer.user_market_payment_type)}`],
      // These lists have no button for it.
      goods_context: ends.includes(trade.stage) ? [title] : [title, elsewhere],
      product_price: total,
    },
    goodsAmount: total,
    discount: total - price,
    hiddenFrom: trade.deletedBy.has(trade.demanderId) ? ['seller', 'buyer'] : ['seller'],
  } satisfies Partial<OrderFacts>);
}

orders.addSource({
  all: () => [...made.values()].map(asOrder),
  hide: (personId, id) => trades.remove(personId, id, 'demander'),
  elsewhere,
});

/** A move as a journey or a seed names it: "Pay", "Lapse", "provider Send", "demander Refund 点错了". */
export function play(trade: Trade, ...lines: string[]): Trade {
  for (const line of lines) {
    const [first, name, text] = line.split(' ') as [string, MoveName?, string?];
    const evidence = text === undefined ? undefined : { text, pictures: [] };
    if (name) trades.move(trade, first as Side, name, evidence);
    else if (first === 'Pay') payments.inOwnersPlace(trade.id);
    else trades.move(trade, 'world', first as MoveName);
  }
  return trade;
}

interface TradeOrder {
  offer: string;
  /** The demander of a provider's offer, with the bill; or who accepts a demand, once it is paid. */
  person?: string;
  total?: number;
  title?: string;
  moves?: string[];
  /** When it was placed. */
  time?: number;
}

export function tradeOn({ person, total = 10_000, title = '', moves = [], ...order }: TradeOrder) {
  const offer = offers.get(order.offer);
  const personId = person && people.named(person).id;
  const bill = { text: title, pictures: [] };
  return paidSoonAfter(order.time, () => {
    const begun = offer.isProvided
      ? trades.order(personId ?? '', offer, total, bill, order.time)
      : play(trades.forDemand(offer, order.time), 'Pay');
    if (personId && !offer.isProvided) trades.acceptDemand(personId, offer);
    return play(begun, ...moves);
  });
}

addControls({
  /** An order on an offer, after some moves. A demand is paid from its owner's balance at once. */
  trade: (order: TradeOrder) => tradeOn(order).id,

  tradeMoves({ trade, moves }: { trade: string; moves: string[] }) {
    const known = made.get(trade);
    if (!known) throw new Error(`there is no trade ${trade}`);
    play(known, ...moves);
  },
});
