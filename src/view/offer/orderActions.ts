import { toast } from '@/core/events';
import { PayErrorCode } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type RequestCreateOrder,
  ServiceMarketPaymentDemand,
} from '@/service/ServiceMarketPaymentDemand';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { submitChange } from './changes';

/** Whether the screen that asked is still in front: a reply that comes later opens nothing. */
type IsInFront = () => boolean;

const provider = () => new ServiceMarketPaymentProvide();
const demander = () => new ServiceMarketPaymentDemand();

const succeeds = async (send: () => Promise<Outcome>, done?: string) =>
  !!(await submitOnce(send, { onSuccess: () => toast(done) }));

/** An acceptance that the balance does not cover comes as a success. */
export const isShortOfMoney = ({ code }: Outcome) => code === PayErrorCode.Error_Money_Not_Enough;

export const ProviderOrderActions = {
  async applyOrder(order_id: string, isInFront: IsInFront = () => true): Promise<boolean> {
    const reply = await submitOnce(() => provider().callApplyOrder({ order_id }));
    if (reply && isShortOfMoney(reply) && isInFront()) NavigationService.gotoRecharge();
    const isAccepted = reply?.code === PayErrorCode.No_Error;
    if (isAccepted) toast('接单成功');
    return isAccepted;
  },
  refuseOrder: (order_id: string, reject_explain: string) =>
    succeeds(() => provider().callRefuseOrder({ order_id, reject_explain }), '已拒绝该单'),
  send: (order_id: string, mark: string) =>
    succeeds(() => provider().callSend({ order_id, mark }), '发货成功，等待买家确认'),
  refund: () => succeeds(() => provider().callRefund({}), '申请成功，请等待买家同意'),
  reject: () => succeeds(() => provider().callReject({}), '已拒绝买家申请退款'),
  agree: () => succeeds(() => provider().callAgree({}), '已同意买家退款'),
  cancel: () => succeeds(() => provider().callCancel({}), '取消成功'),
  requestServices: () => succeeds(() => provider().callRequestServices({}), '请等待客服联系您'),
  stopProvide: async (payment_id: string) =>
    !!(await submitChange(() => provider().callStopProvide({ payment_id }))),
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
    !!(await submitChange(() => demander().callStopDemand({ payment_id }))),
};

/** Makes the order and takes it to the cashier, with the amount that the server has worked out. */
export async function orderAndPay(
  request: Partial<RequestCreateOrder>,
  isInFront: IsInFront,
  listenerMsg = '',
) {
  const reply = await demander().callCreateOrder(request);
  const { order_id, amount_money: order_amount, order_number } = reply.data;
  const order = { order_id, order_amount, order_number, listenerMsg };
  if (reply.success && isInFront()) NavigationService.gotoPayOrder(order);
  return reply;
}
