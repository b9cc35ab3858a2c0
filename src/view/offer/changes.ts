import { EventNames, toast } from '@/core/events';
import { OrderState } from '@/core/orderStates';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { closedStates } from './orderAreas';

/** A demand is published by paying for it, and the other side's moves come as order messages. */
export const changeEvents = [
  EventNames.paymentRelease,
  EventNames.paySuccess,
  EventNames.buyerOrderRefresh,
];

export const stillPublished = '该订单处于发布中，暂时不能关闭';

/** Tells why not, if not. */
export function mayDeleteOrder(state: number): boolean {
  const mayGo = state === OrderState.OrderToBePay || closedStates.includes(state);
  if (!mayGo) toast('该订单未完成,暂不能删除');
  return mayGo;
}

/** Sends a change to an offer or an order. Whatever shows one of them loads anew afterwards. */
export const submitChange = <Reply extends Outcome>(
  send: () => Promise<Reply>,
  done?: string,
  back = 0,
) =>
  submitOnce(send, {
    onSuccess: () => toast(done),
    event: EventNames.paymentRelease,
    payload: '',
    back,
  });
