import { UserMarketPaymentState } from '@/core/enumerations';
import { isProvided } from '@/core/offerTerms';
import { OrderRefundFlow as Flow, OrderState } from '@/core/orderStates';
import { ListLength } from '@/core/Util';
import {
  RequestAddPayForOtherOrShareBill,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import {
  ServiceMarketPaymentDemand as Demander,
  type RequestCreateOrder,
} from '@/service/ServiceMarketPaymentDemand';
import { ServiceMarketPaymentProvide as Provider } from '@/service/ServiceMarketPaymentProvide';
import {
  type GetPaymentOrderListByUserId,
  ServicePaymentOrder,
} from '@/service/ServicePaymentOrder';
import type { NewOffer } from './publishing';

/** What a call is looked for by when its answer is lost: see `ifLost`. */

type Side = typeof Demander | typeof Provider;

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
export function moving<One extends Side>(
  side: One,
  order_id: string,
  { states = [], flows = [] }: Goal,
): InstanceType<One> {
  const service = new side().ifLost(async () => {
    const { success, data } = await new side().callViewOrderDetail({ order_id });
    if (!success) return undefined;
    return data.order_status === OrderState.OrderRefunding
      ? flows.includes(data.order_refund_flow)
      : states.includes(data.order_status);
  });
  return service as InstanceType<One>;
}

/** The user's newest order on an offer, of those that fit; `false` if there is none. */
async function findOrder(
  side: Side,
  payment_id: string,
  fits: (order: GetPaymentOrderListByUserId) => boolean,
) {
  for (let timestamp = 0; ; ) {
    const page = await new ServicePaymentOrder().callGetPaymentOrderListByUserId({ timestamp });
    if (!page.success) return undefined;
    for (const { order_id } of page.data.filter(fits)) {
      const { success, data } = await new side().callViewOrderDetail({ order_id });
      if (!success) return undefined;
      if (data.payment_id === payment_id) return { ...data, order_id };
    }
    if (page.data.length < ListLength) return false;
    timestamp = page.data.at(-1)?.timestamp ?? 0;
  }
}

/** Whether the user has become the provider of somebody's demand. */
export async function isAccepted(payment_id: string) {
  const order = await findOrder(
    Provider,
    payment_id,
    ({ is_buyer, order_status }) => !is_buyer && order_status === OrderState.OrderToBeSend,
  );
  return order && true;
}

/** An unpaid order that is as good as the one that was asked for. */
export async function findUnpaid(request: Partial<RequestCreateOrder>) {
  const { payment_id = '', need_pay_total_amount: total, concessional_name: title } = request;
  const order = await findOrder(
    Demander,
    payment_id,
    (one) =>
      one.is_buyer &&
      one.order_status === OrderState.OrderToBePay &&
      (!total || one.total_amount === total) &&
      (!title || one.title === title),
  );
  return order && { ...order, amount_money: order.total_pay_amount };
}

const ownTerms = [
  ...(['user_market_payment_type', 'margin', 'remark', 'limit_start_time'] as const),
  ...(['limit_end_time', 'concessional_money', 'concessional_discount'] as const),
];

/** The user's newest offer, if it is this one. A server may word it anew, so none is no proof. */
export async function findOffer(given: NewOffer) {
  const sent = Object.assign(new RequestAddPayForOtherOrShareBill(), given);
  const { success, data } = await new ServiceMarketPayment().callGetReleaseListByUserId({});
  const [newest] = data;
  if (!success || !newest) return undefined;
  const status = isProvided(sent.user_market_payment_type)
    ? UserMarketPaymentState.UserMarketPaymentState_Release
    : UserMarketPaymentState.UserMarketPaymentState_Stop;
  const isSame =
    newest.status === status &&
    newest.concessional_name === (sent.concessional_name || sent.title) &&
    newest.image_ids.join() === sent.images.join() &&
    ownTerms.every((name) => newest[name] === sent[name]);
  return isSame
    ? { payment_id: newest.payment_id, simple_shop_name: newest.pay_shop_name }
    : undefined;
}

/** Whether an offer of the user's own has come to a `UserMarketPaymentState`. */
export async function isOfferAt(payment_id: string, isDemand: boolean, state: number) {
  const service = new ServiceMarketPayment();
  const { success, data } = isDemand
    ? await service.callGetDemandDetailByPaymentId({ payment_id })
    : await service.callGetProvideDetailByPaymentId({ payment_id });
  return success ? data.status === state : undefined;
}
