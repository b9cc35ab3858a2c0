/*
 * Carries out what an order's buttons stand for, on the buyer's and the seller's side. Buyer moves
 * that change the order run through `move`, which submits, refreshes the buyer's lists and answers
 * whether it worked; the seller's agreement submits by itself and announces another event. Several
 * requests carry a check for a lost answer, which reads the order again and judges by its state.
 * The remaining actions only open a screen.
 */
import { AppEvents, EventNames, toast } from '@/core/events';
import { OrderState } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import type {
  ApplyForAfterSaleParam,
  LogisticsInformationParam,
  RefuseReasonParam,
} from '@/navigation/params/order';
import type { RefuseRefundParam } from '@/navigation/params/store';
import type { PayOrderParam } from '@/navigation/params/wallet';
import { type ResponseOrderDetailsData, ServiceOrderList } from '@/service/ServiceOrderList';
import { ServiceRefund } from '@/service/ServiceRefund';
import { provePayPassword } from '@/service/session/provePayPassword';
import { type Outcome, submitOnce } from '../form/submitOnce';
import { hasMoved } from './soldOrder';

/**
 * The event carries no order, so listeners learn only that something has changed.
 */
export const refreshBuyerLists = () => AppEvents.emit(EventNames.buyerOrderRefresh, '');

/** For `ifLost`: looks whether the buyer's move has changed the order. */
export const lookAtOrder =
  (id: string, hasMoved: (order: ResponseOrderDetailsData) => boolean) => async () => {
    const service = new ServiceOrderList().quietly();
    const { success, data } = await service.callGetOrderDetailsInfo({ id });
    // Three answers are possible: true or false from the order as read, and `undefined` when
    // reading failed, which must not pass for "not moved". `hasMoved` is the parameter here and
    // hides the import of that name, which `onAgreement` uses.
    return success ? hasMoved(data) : undefined;
  };

/** Whether the server has made the buyer's move. */
async function move(send: () => Promise<Outcome>, done: string) {
  // The lists are refreshed and the toast shown only on success. An `undefined` reply is what
  // callers get to see as false.
  const reply = await submitOnce(send, {
    onSuccess() {
      refreshBuyerLists();
      toast(done);
    },
  });
  return reply !== undefined;
}

const { OrderCanceled, OrderToBeEvaluated, OrderOk } = OrderState;

/** What the buttons of an order do once their screen has asked what it has to ask. */
export const OrderActions = {
  // A lost answer counts as a cancellation only if the order now reads `OrderCanceled`.
  onCancelOrder: (order_id: string) =>
    move(
      () =>
        new ServiceOrderList()
          .ifLost(lookAtOrder(order_id, (order) => order.order_status === OrderCanceled))
          .callCancelOrder({ order_id }),
      '订单取消成功',
    ),

  /** Who has no pay password confirms with the empty one. */
  onVerifyOrder: (order_id: string, password: string) =>
    move(async () => {
      // The proof is made inside the submitted function, so digest and time come from the same
      // call and belong together in the request.
      const { digest, time } = await provePayPassword(password);
      // Two states prove the receipt, since an order that has already gone on to `OrderOk` was
      // received as well.
      const isReceived = lookAtOrder(
        order_id,
        ({ order_status: state }) => state === OrderToBeEvaluated || state === OrderOk,
      );
      return new ServiceOrderList()
        .ifLost(isReceived)
        .callConfirmReceipt({ order_id, pay_password: digest, verify_time: time });
    }, '收货成功'),

  onDeleteOrder: (order_id: string) =>
    move(() => new ServiceOrderList().callDeleteOrder({ order_id }), '订单删除成功'),

  // `isFromStore` stands after the spread, so it overrides whatever the caller passes.
  onGoPay: (param: PayOrderParam) =>
    NavigationService.gotoPayOrder({ ...param, isFromStore: true }),
  onOrderRefund: (param: ApplyForAfterSaleParam) => NavigationService.gotoApplyForAfterSale(param),
  onCheckLogistics: (param: LogisticsInformationParam) =>
    NavigationService.gotoLogisticsInformation(param),
  onEvaluateOrder: (OrderId: string) => NavigationService.gotoEvaluate({ OrderId }),
  onSellerRefundInfo: (param: RefuseReasonParam) => NavigationService.gotoCheckRefuseReason(param),
  onSellerRefuse: (param: RefuseRefundParam) => NavigationService.gotoRefuseRefund(param),

  /** The seller agrees to a refund. Answers whether the server has taken it. */
  async onAgreement(orderId: string): Promise<boolean> {
    // Uses the seller's own check from `soldOrder`, not `lookAtOrder`, to find out whether the
    // agreement went through.
    const send = () =>
      new ServiceRefund()
        .ifLost(hasMoved(orderId, 'agreeRefund'))
        .callSellerAgreeRefund({ id: orderId });
    // Sends `orderRefresh` with the order's id, so a listener can tell which order changed; the
    // buyer's lists are not refreshed from here.
    const reply = await submitOnce(send, {
      onSuccess: () => toast('已同意退款'),
      event: EventNames.orderRefresh,
      payload: { orderId, stateType: 2 },
    });
    return reply !== undefined;
  },
};
