import { OrderRefundFlow as Flow, OrderState } from '@/core/orderStates';
import { isOutcomeUnknown } from '@/core/records';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import type { ServiceMarketPaymentDemand as Demander } from '@/service/ServiceMarketPaymentDemand';
import type { ServiceMarketPaymentProvide as Provider } from '@/service/ServiceMarketPaymentProvide';

/** How a move whose answer is lost finds out what has become of its order or offer: see `ifLost`. */

/** Where a move leads: to one of these `OrderState`s, or while a refund runs to an `OrderRefundFlow`. */
interface Goal {
  states?: readonly number[];
  flows?: readonly number[];
}

/** A refund that both agree on is carried out a little later. */
export const agreed: Goal = {
  flows: [Flow.OrderRefundFlow_BuyerAgree, Flow.OrderRefundFlow_SellerAgree],
  states: [OrderState.OrderRefunded],
};

/** One side's service, for one move of an order. */
export function moving<Side extends typeof Demander | typeof Provider>(
  side: Side,
  order_id: string,
  { states = [], flows = [] }: Goal,
): InstanceType<Side> {
  const service = new side().ifLost(async () => {
    const order = await new side().quietly().callViewOrderDetail({ order_id });
    if (isOutcomeUnknown(order)) return undefined;
    const { order_status, order_refund_flow } = order.data;
    return order_status === OrderState.OrderRefunding
      ? flows.includes(order_refund_flow)
      : states.includes(order_status);
  });
  return service as InstanceType<Side>;
}

/** Whether an offer of the user's own has come to a `UserMarketPaymentState`. */
export async function isOfferAt(payment_id: string, isDemand: boolean, state: number) {
  const service = new ServiceMarketPayment().quietly();
  const offer = isDemand
    ? await service.callGetDemandDetailByPaymentId({ payment_id })
    : await service.callGetProvideDetailByPaymentId({ payment_id });
  return isOutcomeUnknown(offer) ? undefined : offer.data.status === state;
}
