/*
 * Checks the buttons for every pair of order type and state, with and without a refused refund.
 * texts turns an order's standing into one line of button texts, and the matrix holds the expected
 * lines for the three groups of types. The lines are compared whole, so the order of the buttons
 * is tested too.
 */
import { expect, test } from 'vitest';
import { OrderRefundFlow, OrderState, OrderType } from '@/core/orderStates';
import { buttonsOf, buttonTexts } from './buttonRules';

/**
 * By default the address is lacking, so that the matrix can list 填写收货地址. An order without buttons
 * gives an empty line.
 */
function texts(orderType: number, orderStatus: number, isRefused = false, lacksAddress = true) {
  const orderRefundStatus = isRefused ? OrderRefundFlow.OrderRefundFlow_SellerRefuse : 0;
  return buttonsOf({
    orderType,
    orderStatus,
    orderRefundStatus,
    isShowAddReceiveAddress: lacksAddress,
  })
    .map((button) => buttonTexts[button])
    .join(' ');
}

/** On the market, of virtual goods, of prizes. Other states have no button. */
const matrix: Partial<Record<keyof typeof OrderState, string[]>> = {
  OrderToBePay: ['取消订单 去支付', '取消订单 去支付', '取消订单 去支付'],
  OrderPayOverTime: ['删除订单', '删除订单', '删除订单'],
  OrderCanceled: ['删除订单', '删除订单', '删除订单'],
  BuyerRecharge: ['申请退款', '申请退款', '去转盘'],
  CutMoneyForBuyer: ['申请退款', '申请退款', '去转盘'],
  OrderToBeSend: ['申请退款', '申请退款', '填写收货地址'],
  OrderToBeReceived: [
    '确认收货 查看物流 申请退款',
    '确认收货 查看卡密 申请退款',
    '确认收货 查看物流',
  ],
  OrderToBeEvaluated: ['去评价 删除订单', '查看卡密 去评价 删除订单', '去评价 删除订单'],
  OrderRefunded: ['删除订单', '删除订单', ''],
  OrderOk: ['删除订单 查看卡密', '删除订单 查看卡密', '删除订单'],
  WaitRandomShopShowGood: ['', '', '填写收货地址'],
};

test.each(Object.entries(OrderState))('the buttons of an order in %s', (name, state) => {
  // A state that is not in the matrix expects three empty lines.
  const [market = '', virtual = '', prize = ''] = matrix[name as keyof typeof matrix] ?? [];
  // A refusal shows in every state, even in those without buttons otherwise. A sent market order
  // expects 查看物流 拒绝原因, and one in another state just 拒绝原因.
  const refused = (followed: string) =>
    name === 'OrderToBeReceived' ? `${followed} 拒绝原因` : '拒绝原因';
  // Each pair holds the line without a refusal and the line with one. For prizes both are the
  // same, since buttonsOf ignores a refusal there.
  const byType: Record<number, string[]> = {
    [OrderType.OrderType_BuyFromMarkets]: [market, refused('查看物流')],
    [OrderType.OrderType_Flight]: [market, refused('查看物流')],
    [OrderType.OrderType_BuyFromMarketsVirtualProduct]: [virtual, refused('查看卡密')],
    [OrderType.OrderType_RandomShop]: [prize, prize],
    [OrderType.OrderType_WishShop]: [prize, prize],
  };
  // Walks through all types, so a new one is expected to have no buttons until it is added to the
  // map above.
  for (const type of Object.values(OrderType)) {
    expect([texts(type, state), texts(type, state, true)]).toEqual(byType[type] ?? ['', '']);
  }
  // Once the address is known, its button must be gone in every state.
  expect(texts(OrderType.OrderType_RandomShop, state, false, false)).not.toContain('填写收货地址');
});
