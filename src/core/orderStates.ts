/** The kind of an order. */
export const OrderType = {
  OrderType_NoSet: 0,
  /** Goods that are delivered as a number or code. */
  OrderType_BuyFromMarketsVirtualProduct: 1,
  OrderType_Recharge: 2,
  OrderType_RandomShop: 3,
  OrderType_WishShop: 4,
  OrderType_Draw: 5,
  OrderType_BuyFromMarkets: 6,
  OrderType_PayForOther: 7,
  OrderType_WaitPay: 8,
  OrderType_CardBag: 9,
  OrderType_Flight: 10,
} as const;

export const OrderState = {
  New: 0,
  Order_NOEnough_Stock: 1,
  OrderToBePay: 2,
  OrderPayOverTime: 3,
  OrderCanceled: 4,
  BuyerRecharge: 5,
  CutMoneyForBuyer: 6,
  OrderToBeSend: 7,
  OrderToBeReceived: 8,
  OrderToBeEvaluated: 9,
  OrderRefunding: 10,
  OrderRefunded: 11,
  OrderWithdrawFail: 12,
  OrderWaitAccept: 13,
  OrderPayByOtherTimeOut: 14,
  OrderOk: 15,
  WaitRandomAccept: 16,
  WaitRandomShopShowGood: 17,
} as const;

/** By `OrderState`; the last state has no text. */
export const orderStateText: readonly string[] = [
  '新订单',
  '库存不足',
  '待付款',
  '订单超时',
  '订单取消',
  '已付款',
  '已扣款',
  '待发货',
  '待收货',
  '待评价',
  '退款中',
  '退款完成',
  '提现失败',
  '待接单',
  '接单超时',
  '已完成',
  '等待接单',
];

/** How far a refund has come. */
export const OrderRefundFlow = {
  OrderRefundFlow_unset: 0,
  OrderRefundFlow_BuyerRequest: 1,
  OrderRefundFlow_SellerRefuse: 2,
  OrderRefundFlow_SellerAgree: 3,
  OrderRefundFlow_BuyerReturnProducts: 4,
  OrderRefundFlow_WaitSellerReceived: 5,
  OrderRefundFlow_SellerReceived: 6,
  OrderRefundFlow_Refunded: 7,
  /** In market payments the seller may ask, too. */
  OrderRefundFlow_SellerRequest: 8,
  OrderRefundFlow_BuyerRefuse: 9,
  OrderRefundFlow_BuyerAgree: 10,
  OrderRefundFlow_RequestService: 11,
  OrderRefundFlow_ServiceProcessing: 12,
  OrderRefundFlow_ServiceProcessingClose: 13,
} as const;

/** By `OrderRefundFlow`; the steps of a seller's request have none. */
export const refundText: Readonly<Record<number, string>> = {
  0: '正常',
  1: '已申请退款',
  2: '卖家拒绝退款',
  3: '卖家同意',
  4: '买家退还用品，如果需要退货，卖家同意后跳转到这里',
  5: '等待卖方收到退还的物品，买家发回货物后，就走到这个流程，这个时候需要卖家确认收货',
  6: '卖家确认收货',
  7: '已经完成退款',
  11: '申请客服介入',
  12: '客服处理中',
  13: '客服处理关闭',
};

/** What a list of orders is asked for. */
export const QueryOrderStatus = {
  QueryStatus_UnSet: 0,
  QueryOrderStatus_All: 1,
  QueryOrderStatus_WaitPay: 2,
  QueryOrderStatus_ToBeSend: 3,
  QueryOrderStatus_ToBeReceived: 4,
  QueryOrderStatus_ToBeEvaluated: 5,
  QueryOrderStatus_Refund: 6,
  QueryOrderStatus_OrderFinish: 7,
  QueryOrderStatus_OrderClose: 8,
} as const;

/** What rows and details call an order's state: while a refund runs, its step. */
export const stateTextOf = (state: number, refundFlow: number): string =>
  (state === OrderState.OrderRefunding ? refundText[refundFlow] : orderStateText[state]) ?? '';

/** The two sides of an order. */
export const OrderParty = { seller: 0, buyer: 1 } as const;

/** How the content of virtual goods is shown to their buyer. */
export const VirtualType = {
  VirtualType_NoSet: 0,
  VirtualType_BarCode: 1,
  VirtualType_QRCode: 2,
  VirtualType_CardNumber: 3,
  VirtualType_Other: 4,
} as const;
