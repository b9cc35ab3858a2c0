import { AppEvents, EventNames, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type {
  ApplyForAfterSaleParam,
  LogisticsInformationParam,
  RefuseReasonParam,
} from '@/navigation/params/order';
import type { RefuseRefundParam } from '@/navigation/params/store';
import type { PayOrderParam } from '@/navigation/params/wallet';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ServiceRefund } from '@/service/ServiceRefund';
import { provePayPassword } from '@/service/session/provePayPassword';
import { type Outcome, submitOnce } from '../form/submitOnce';

export const refreshBuyerLists = () => AppEvents.emit(EventNames.buyerOrderRefresh, '');

/** Whether the server has made the buyer's move. After a lost answer the lists show what is true. */
async function move(send: (service: ServiceOrderList) => Promise<Outcome>, done: string) {
  const reply = await submitOnce(() => send(new ServiceOrderList()), {
    onSuccess() {
      refreshBuyerLists();
      toast(done);
    },
    onUnknown: refreshBuyerLists,
  });
  return reply !== undefined;
}

/** What the buttons of an order do once their screen has asked what it has to ask. */
export const OrderActions = {
  onCancelOrder: (order_id: string) =>
    move((service) => service.callCancelOrder({ order_id }), '订单取消成功'),

  /** Who has no pay password confirms with the empty one. */
  onVerifyOrder: (order_id: string, password: string) =>
    move(async (service) => {
      const { digest, time } = await provePayPassword(password);
      return service.callConfirmReceipt({ order_id, pay_password: digest, verify_time: time });
    }, '收货成功'),

  onDeleteOrder: (order_id: string) =>
    move((service) => service.callDeleteOrder({ order_id }), '订单删除成功'),

  onGoPay: (param: PayOrderParam) =>
    NavigationService.gotoPayOrder({ ...param, isFromStore: true }),
  onOrderRefund: (param: ApplyForAfterSaleParam) => NavigationService.gotoApplyForAfterSale(param),
  onCheckLogistics: (param: LogisticsInformationParam) =>
    NavigationService.gotoLogisticsInformation(param),
  onEvaluateOrder: (OrderId: string) => NavigationService.gotoEvaluate({ OrderId }),
  onSellerRefundInfo: (param: RefuseReasonParam) => NavigationService.gotoCheckRefuseReason(param),
  onSellerRefuse: (param: RefuseRefundParam) => NavigationService.gotoRefuseRefund(param),

  /** The seller agrees to a refund. Answers whether the server has taken it. */
  async onAgreement(id: string): Promise<boolean> {
    const { success } = await new ServiceRefund().callSellerAgreeRefund({ id });
    if (!success) return false;
    AppEvents.emit(EventNames.orderRefresh, { stateType: 2 });
    toast('已同意退款');
    return true;
  },
};
