/*
 * Sends the changes that a provider or a demander makes to market orders and offers. The
 * provider's order actions go through `submitOnce` and resolve to a boolean, with a toast on
 * success. The demander's order actions hand back the service's own promise, so whoever calls them
 * deals with the reply. Stopping an offer goes through `submitChange` on both sides. What
 * `createOrder` replies is what `payOrder` needs to open the cashier.
 */
import { UserMarketPaymentState } from '@/core/enumerations';
import { toast } from '@/core/events';
import { PayErrorCode } from '@/core/money';
import { OrderState } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type RequestCreateOrder,
  type ResponseCreateOrder,
  ServiceMarketPaymentDemand,
} from '@/service/ServiceMarketPaymentDemand';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { submitChange } from './changes';
import { isOfferAt, moving } from './lookups';

const provider = () => new ServiceMarketPaymentProvide();
const demander = () => new ServiceMarketPaymentDemand();

/**
 * Each caller names the state that its request should leave the order in, next to the request
 * itself: refusing names OrderCanceled, sending names OrderToBeReceived.
 */
const moveTo = (order_id: string, state: number) =>
  moving(ServiceMarketPaymentProvide, order_id, { states: [state] });

/**
 * Reduces a submission to yes or no; a reply of undefined counts as no.
 */
const succeeds = async (send: () => Promise<Outcome>, done?: string) =>
  !!(await submitOnce(send, { onSuccess: () => toast(done) }));

/** An acceptance that the balance does not cover comes as a success. */
export const isShortOfMoney = ({ code }: Outcome) => code === PayErrorCode.Error_Money_Not_Enough;

const { UserMarketPaymentState_Stop: stopped } = UserMarketPaymentState;

export const ProviderOrderActions = {
  async applyOrder(order_id: string): Promise<boolean> {
    // `succeeds` would not do here: a reply with Error_Money_Not_Enough counts as a success too
    // and would be toasted as an accepted order. So `next` leads to the recharge page for that
    // code, and the result is judged by the code below.
    const reply = await submitOnce(
      () => moveTo(order_id, OrderState.OrderToBeSend).callApplyOrder({ order_id }),
      { next: (answer) => isShortOfMoney(answer) && NavigationService.gotoRecharge() },
    );
    // Only No_Error is an acceptance. Without a reply the comparison is with undefined, which
    // gives false.
    const isAccepted = reply?.code === PayErrorCode.No_Error;
    if (isAccepted) toast('接单成功');
    return isAccepted;
  },
  refuseOrder: (order_id: string, reject_explain: string) =>
    succeeds(
      () =>
        moveTo(order_id, OrderState.OrderCanceled).callRefuseOrder({ order_id, reject_explain }),
      '已拒绝该单',
    ),
  send: (order_id: string, mark: string) =>
    succeeds(
      () => moveTo(order_id, OrderState.OrderToBeReceived).callSend({ order_id, mark }),
      '发货成功，等待买家确认',
    ),
  refund: () => succeeds(() => provider().callRefund({}), '申请成功，请等待买家同意'),
  reject: () => succeeds(() => provider().callReject({}), '已拒绝买家申请退款'),
  agree: () => succeeds(() => provider().callAgree({}), '已同意买家退款'),
  cancel: () => succeeds(() => provider().callCancel({}), '取消成功'),
  requestServices: () => succeeds(() => provider().callRequestServices({}), '请等待客服联系您'),
  // The flag given to `isOfferAt` is false for a provided offer and true for a demand, as in
  // `stopDemand`; it has to match the service that sends the request.
  stopProvide: async (payment_id: string) =>
    !!(await submitChange(() =>
      provider()
        .ifLost(() => isOfferAt(payment_id, false, stopped))
        .callStopProvide({ payment_id }),
    )),
};

export const DemandOrderActions = {
  createOrder: () => demander().callCreateOrder({}),
  receive: () => demander().callReceive({}),
  refund: () => demander().callRefund({}),
  reject: () => demander().callReject({}),
  agree: () => demander().callAgree({}),
  cancel: () => demander().callCancel({}),
  requestServices: () => demander().callRequestServices({}),
  stopDemand: async (payment_id: string) =>
    !!(await submitChange(() =>
      demander()
        .ifLost(() => isOfferAt(payment_id, true, stopped))
        .callStopDemand({ payment_id }),
    )),
};

export const createOrder = (request: Partial<RequestCreateOrder>) =>
  demander().callCreateOrder(request);

/** Takes a new order to the cashier, with the amount that the server has worked out. */
export function payOrder({ data }: Pick<ResponseCreateOrder, 'data'>, listenerMsg = ''): void {
  // The reply's `amount_money` becomes the cashier's `order_amount`; the other two keep their
  // names.
  const { order_id, amount_money: order_amount, order_number } = data;
  NavigationService.gotoPayOrder({ order_id, order_amount, order_number, listenerMsg });
}
