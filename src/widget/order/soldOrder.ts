/*
 * Tells whether a seller's action has taken effect, by loading the order again and testing it with
 * the matching rule in `moves`.
 */
import { OrderRefundFlow, OrderState } from '@/core/orderStates';
import {
  type OrderDetail,
  ServiceMineStoreOrderManagement,
} from '@/service/ServiceMineStoreOrderManagement';

/**
 * The states after shipping count too, as the order may have moved on before it is checked.
 */
const shipped: number[] = [
  OrderState.OrderToBeReceived,
  OrderState.OrderToBeEvaluated,
  OrderState.OrderOk,
];

const moves = {
  ship: ({ order_status }) => shipped.includes(order_status),
  agreeRefund: ({ order_status }) => order_status === OrderState.OrderRefunded,
  refuseRefund: ({ refund_flow_status: flow }) =>
    flow === OrderRefundFlow.OrderRefundFlow_SellerRefuse,
} satisfies Record<string, (order: OrderDetail) => boolean>;

/** For `ifLost`: whether the seller's move has reached the order. */
export const hasMoved = (order_id: string | undefined, move: keyof typeof moves) => async () => {
  // If the order can't be loaded, the answer is undefined and not false.
  const service = new ServiceMineStoreOrderManagement().quietly();
  const { success, data } = await service.callGetOrderDetailByOrderID({ order_id });
  return success ? moves[move](data) : undefined;
};
