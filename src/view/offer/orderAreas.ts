/*
 * Decides by table which buttons or which badge stand below an order. The provider and the
 * demander have a table each, read by order state, or by refund flow while a refund is under way.
 * `areaOf` reads either table, and `demanderAreaOf` puts one exception on top for the demander.
 * The button texts are themselves the names in the types, so rewording a button changes its type
 * as well.
 */
import { OrderRefundFlow as Flow, OrderState } from '@/core/orderStates';
import type { ViewOrderDetail } from '@/service/records/paymentOrders';

/** What stands below an order: a bar of buttons, a stack of them, a round one, or just its state. */
export type Area<Name extends string> =
  | { bar: readonly Name[]; filled: Name }
  | { stack: readonly Name[] }
  | { round: Name }
  | { badge: string };

/**
 * Both tables are partial. A state or flow without an entry gives undefined, and the caller has to
 * cope with having no area.
 */
interface Areas<Name extends string> {
  byState: Partial<Record<number, Area<Name>>>;
  /** While the order is being refunded. */
  byFlow: Partial<Record<number, Area<Name>>>;
}

/**
 * Returns the table unchanged and matters for its type alone: the const type parameter keeps the
 * labels as literals, so `Name` becomes the union of the buttons in the table instead of string.
 */
const areas = <const Name extends string>(table: Areas<Name>) => table;

/**
 * Gives several states one and the same area: forAll([2, 3], a) is { 2: a, 3: a }.
 */
const forAll = <const T>(states: number[], area: T): Record<number, T> =>
  Object.fromEntries(states.map((state) => [state, area]));

export const providerAreas = areas({
  byState: {
    [OrderState.OrderWaitAccept]: { bar: ['拒绝订单', '接单'], filled: '接单' },
    [OrderState.OrderToBeSend]: { bar: ['申请结算', '取消接订单'], filled: '取消接订单' },
    [OrderState.OrderToBeReceived]: { badge: '已发货' },
    [OrderState.OrderToBeEvaluated]: { badge: '已收货' },
    [OrderState.OrderRefunded]: { badge: '退款完成' },
    [OrderState.OrderCanceled]: { badge: '订单已取消' },
  },
  byFlow: {
    [Flow.OrderRefundFlow_BuyerRequest]: {
      stack: ['同意买家退款请求(未支付违约金)', '不同意买家退款请求(未支付违约金)', '查看原因'],
    },
    [Flow.OrderRefundFlow_SellerRequest]: { badge: '已申请退款' },
    [Flow.OrderRefundFlow_BuyerRefuse]: {
      stack: ['买家已拒绝，重新申请', '支付违约金', '查看原因', '申请客服协助'],
    },
    [Flow.OrderRefundFlow_BuyerAgree]: { badge: '订单已完成' },
  },
});

/** An order in one of these is over. */
export const closedStates: number[] = [
  OrderState.OrderPayOverTime,
  OrderState.OrderCanceled,
  OrderState.OrderToBeEvaluated,
  OrderState.OrderRefunded,
  OrderState.OrderPayByOtherTimeOut,
  OrderState.OrderOk,
];

const { New, Order_NOEnough_Stock, OrderToBePay } = OrderState;
const { BuyerRecharge, CutMoneyForBuyer, OrderWaitAccept, WaitRandomAccept } = OrderState;

/**
 * Named explicitly in the call of `areas`, so a label in the table that is not listed here does
 * not compile.
 */
type DemanderButton =
  | '去支付'
  | '取消订单'
  | '删除订单'
  | '收货'
  | '申请退款'
  | '同意卖家退款请求(未支付违约金)'
  | '不同意卖家退款请求(未支付违约金)'
  | '卖家已拒绝，重新申请'
  | '支付违约金'
  | '查看原因'
  | '申请客服协助';

/**
 * A state that is added to `closedStates` gets the delete button here without a further entry. The
 * later entry wins if a state occurs twice.
 */
const demanderAreas = areas<DemanderButton>({
  byState: {
    ...forAll([New, Order_NOEnough_Stock, OrderToBePay], { round: '去支付' }),
    ...forAll([BuyerRecharge, CutMoneyForBuyer, OrderWaitAccept, WaitRandomAccept], {
      round: '取消订单',
    }),
    ...forAll(closedStates, { round: '删除订单' }),
    [OrderState.OrderToBeSend]: { bar: ['取消订单', '收货'], filled: '收货' },
    [OrderState.OrderToBeReceived]: { bar: ['申请退款', '收货'], filled: '申请退款' },
  },
  byFlow: {
    [Flow.OrderRefundFlow_SellerRequest]: {
      stack: ['同意卖家退款请求(未支付违约金)', '不同意卖家退款请求(未支付违约金)', '查看原因'],
    },
    [Flow.OrderRefundFlow_BuyerRequest]: { badge: '已申请退款' },
    [Flow.OrderRefundFlow_SellerRefuse]: {
      stack: ['卖家已拒绝，重新申请', '支付违约金', '查看原因', '申请客服协助'],
    },
    [Flow.OrderRefundFlow_SellerAgree]: { badge: '退款成功，删除订单' },
  },
});

/**
 * The refund flow counts only at OrderRefunding. At any other state it is ignored, whatever value
 * the order still carries.
 */
export const areaOf = <Name extends string>(
  { byState, byFlow }: Areas<Name>,
  { order_status, order_refund_flow }: ViewOrderDetail,
) =>
  order_status === OrderState.OrderRefunding ? byFlow[order_refund_flow] : byState[order_status];

/** Once the shop is paid, a penalty would not make up for it. */
export function demanderAreaOf(order: ViewOrderDetail): Area<DemanderButton> | undefined {
  // Only a stack offers the penalty. `filter` makes a new array, so the shared table stays whole
  // for the next order. With `wait_confirm_time` set, the four buttons of SellerRefuse become
  // three.
  const area = areaOf(demanderAreas, order);
  return order.wait_confirm_time && area && 'stack' in area
    ? { stack: area.stack.filter((name) => name !== '支付违约金') }
    : area;
}
