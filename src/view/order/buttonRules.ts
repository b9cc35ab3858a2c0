/*
 * Decides which buttons an order offers, from its type, state, refund status and whether its
 * address is lacking. Tables list the buttons by state: the market and the prize table extend a
 * common one, and the virtual table extends the market's. buttonsOf picks a table by type, but a
 * refused refund on a purchase sets the table aside. A button is known by the name of its
 * callback, which leads to both its text and its handler.
 */
import { OrderRefundFlow, OrderState, OrderType } from '@/core/orderStates';

/** The buyer's buttons, by the callback that each calls. */
export const buttonTexts = {
  onButtonCancel: '取消订单',
  onButtonGoPay: '去支付',
  onButtonDeleteOrder: '删除订单',
  onButtonMarketApplyOrderRefund: '申请退款',
  onButtonReceiving: '确认收货',
  onButtonCheckLogistics: '查看物流',
  onButtonEvaluateOrder: '去评价',
  onButtonRandomPlay: '去转盘',
  onButtonRejectReason: '拒绝原因',
  onAddReceiveAddress: '填写收货地址',
  onVirtualShow: '查看卡密',
} as const;

/**
 * Follows from the keys of buttonTexts, so a new button starts there. OrderActionButtons files its
 * actions under the texts, so two buttons shown together must not share one.
 */
export type OrderButton = keyof typeof buttonTexts;

/**
 * The type promises a list for any number, yet a state without an entry reads as undefined. That
 * is why each lookup falls back to an empty list.
 */
type StateButtons = Record<number, OrderButton[]>;

/**
 * The states that the tables below start from. They spread it first, so their own entry for a
 * state wins.
 */
const everyPurchase: StateButtons = {
  [OrderState.OrderToBePay]: ['onButtonCancel', 'onButtonGoPay'],
  [OrderState.OrderPayOverTime]: ['onButtonDeleteOrder'],
  [OrderState.OrderCanceled]: ['onButtonDeleteOrder'],
  [OrderState.OrderToBeEvaluated]: ['onButtonEvaluateOrder', 'onButtonDeleteOrder'],
};

const marketStateButton: StateButtons = {
  ...everyPurchase,
  [OrderState.BuyerRecharge]: ['onButtonMarketApplyOrderRefund'],
  [OrderState.CutMoneyForBuyer]: ['onButtonMarketApplyOrderRefund'],
  [OrderState.OrderToBeSend]: ['onButtonMarketApplyOrderRefund'],
  [OrderState.OrderToBeReceived]: [
    'onButtonReceiving',
    'onButtonCheckLogistics',
    'onButtonMarketApplyOrderRefund',
  ],
  [OrderState.OrderOk]: ['onButtonDeleteOrder', 'onVirtualShow'],
  [OrderState.OrderRefunded]: ['onButtonDeleteOrder'],
};

/**
 * Differs from the market in two states: a sent order has 查看卡密 in the place of 查看物流, and one to be
 * evaluated gains it in front. A change to any other state of the market table applies here as
 * well.
 */
const virtualStateButton: StateButtons = {
  ...marketStateButton,
  [OrderState.OrderToBeReceived]: [
    'onButtonReceiving',
    'onVirtualShow',
    'onButtonMarketApplyOrderRefund',
  ],
  [OrderState.OrderToBeEvaluated]: [
    'onVirtualShow',
    'onButtonEvaluateOrder',
    'onButtonDeleteOrder',
  ],
};

/**
 * Does not build on the market table, so a prize offers no refund, and a refunded one has no
 * buttons at all.
 */
const randomStateButton: StateButtons = {
  ...everyPurchase,
  [OrderState.BuyerRecharge]: ['onButtonRandomPlay'],
  [OrderState.CutMoneyForBuyer]: ['onButtonRandomPlay'],
  [OrderState.OrderToBeSend]: ['onAddReceiveAddress'],
  [OrderState.WaitRandomShopShowGood]: ['onAddReceiveAddress'],
  [OrderState.OrderToBeReceived]: ['onButtonReceiving', 'onButtonCheckLogistics'],
  [OrderState.OrderOk]: ['onButtonDeleteOrder'],
};

export interface OrderStanding {
  orderType: number;
  orderStatus: number;
  orderRefundStatus: number;
  /** The order still lacks its delivery address. */
  isShowAddReceiveAddress: boolean;
}

/** The buttons of an order, the rightmost first. */
export function buttonsOf(order: OrderStanding): OrderButton[] {
  const { orderType, orderStatus, orderRefundStatus, isShowAddReceiveAddress } = order;
  const isRefused = orderRefundStatus === OrderRefundFlow.OrderRefundFlow_SellerRefuse;
  const isSent = orderStatus === OrderState.OrderToBeReceived;
  switch (orderType) {
    case OrderType.OrderType_BuyFromMarkets:
    case OrderType.OrderType_Flight:
      // The list returned is the table's own, not a copy, so a caller must not change it.
      // OrderActionButtons copies it before reverse, which works in place and would otherwise flip
      // the table on each render.
      if (!isRefused) return marketStateButton[orderStatus] ?? [];
      // A refusal replaces the whole list, so even a cancelled order then offers only 拒绝原因. For a
      // sent one 查看物流 comes first and therefore stands at the right.
      return isSent ? ['onButtonCheckLogistics', 'onButtonRejectReason'] : ['onButtonRejectReason'];
    case OrderType.OrderType_BuyFromMarketsVirtualProduct:
      if (!isRefused) return virtualStateButton[orderStatus] ?? [];
      return isSent ? ['onVirtualShow', 'onButtonRejectReason'] : ['onButtonRejectReason'];
    case OrderType.OrderType_RandomShop:
    case OrderType.OrderType_WishShop:
      // A prize waiting to be sent whose address is known ends up with an empty list, as its only
      // button is filtered out.
      return (randomStateButton[orderStatus] ?? []).filter(
        (button) => button !== 'onAddReceiveAddress' || isShowAddReceiveAddress,
      );
    default:
      return [];
  }
}
