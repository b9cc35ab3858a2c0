/*
 * Shows the demander's side of an order and wires each button name to what it does.
 * `usePaymentOrder` loads the order and lends the moves both sides have in common; the functions
 * here add payment, withdrawal, receipt and deletion. `OrderPage` picks the buttons through
 * `demanderAreaOf` and looks them up in `actions`. Moves that depend on loaded figures do nothing
 * until `order.data` is there.
 */
import { commitEvidencePage } from '@/core/enumerations';
import { AppEvents, FeedbackEvents, toast } from '@/core/events';
import { yuan } from '@/core/money';
import { depositOf } from '@/core/offerTerms';
import { OrderRefundFlow, OrderState } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import type { OrderIdentityParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { RequestWithPassword, ViewOrderDetail } from '@/service/records/paymentOrders';
import { ServiceMarketPaymentDemand as Demander } from '@/service/ServiceMarketPaymentDemand';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ask, askEither, yesOrNo } from '@/widget/dialog/ask';
import { cancelled, refused, submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { TextStyles } from '@/widget/theme';
import { mayDeleteOrder, submitChange } from './changes';
import { moving } from './lookups';
import { OrderPage, usePaymentOrder } from './OrderPage';
import { ShopHeading } from './offerParts';
import { demanderAreaOf } from './orderAreas';

const withdrawn = {
  flows: [OrderRefundFlow.OrderRefundFlow_BuyerRequest],
  states: [OrderState.OrderRefunded],
};
const received = { states: [OrderState.OrderToBeEvaluated, OrderState.OrderOk] };

/** An order as the one sees it whose bill is paid. */
export default function OrderDemandDetail({ route }: ScreenProps<Partial<OrderIdentityParam>>) {
  const { orderId: order_id = '' } = route.params;
  const { order, follow, handIn, withPassword, forget, agree, shared } = usePaymentOrder(
    Demander,
    order_id,
  );
  useHeader({ title: '需求单' });

  // The payment page gets the amount and number from the loaded order, so a press before loading
  // ends here.
  function pay() {
    if (!order.data) return;
    const { total_pay_amount: order_amount, order_number } = order.data;
    NavigationService.gotoPayOrder({ order_id, order_amount, order_number });
  }

  const askRefund = () => handIn(commitEvidencePage.demandNoMargin);

  // The status is noted before the reload; read afterwards, it would be compared with itself and a
  // change would pass unnoticed. A failed reload cancels quietly, a changed status is refused with
  // a message, and only an unchanged one sends the request. `follow` runs only after success.
  async function withdraw() {
    const shownState = order.data?.order_status;
    // Of an order that somebody has accepted meanwhile, the same request would open a dispute.
    const send = async () => {
      const now = await order.reload();
      if (!now) return cancelled;
      return now.order_status === shownState
        ? moving(Demander, order_id, withdrawn).callRefund({ order_id })
        : refused('订单状态已改变，请重新选择');
    };
    if (await submitOnce(send, { onSuccess: () => toast('取消成功') })) {
      follow({
        order_status: OrderState.OrderRefunding,
        order_refund_flow: OrderRefundFlow.OrderRefundFlow_BuyerRequest,
      });
    }
  }

  // There are three answers: yes pays the deposit, no goes on to a refund request with evidence,
  // and `undefined` leaves the order as it is. A plain truth test would take the last for a no.
  async function leave() {
    const pays = await askEither('卖家已接单，是否同意支付保证金给卖家？', yesOrNo);
    if (pays !== undefined) await (pays ? shared.支付违约金() : askRefund());
  }

  // Passed to `withPassword`, which builds the request from the order's id and the password proof.
  function receive(request: RequestWithPassword) {
    // What was said of an earlier password is not about this one.
    AppEvents.emit(FeedbackEvents.eventCommonError, '');
    return moving(Demander, order_id, received).callReceive(request);
  }

  // The page must stop listening before the request goes out, since news of the deletion would
  // make it reload an order that is gone. If the deletion fails, `forget(false)` lets it follow
  // changes again. The status is tested after the question, just before anything is sent.
  async function deleteOrder() {
    if (!order.data || !(await ask('确定删除?', yesOrNo))) return;
    if (!mayDeleteOrder(order.data.order_status)) return;
    forget(true);
    const remove = () => new ServiceOrderList().callDeleteOrder({ order_id });
    if (!(await submitChange(remove, '删除成功', 1))) forget(false);
  }

  return (
    <OrderPage
      of={order}
      areaOf={demanderAreaOf}
      actions={{
        ...shared,
        去支付: pay,
        取消订单: order.data?.order_status === OrderState.OrderToBeSend ? leave : withdraw,
        收货: () => withPassword(receive, '已收货'),
        申请退款: askRefund,
        删除订单: deleteOrder,
        '同意卖家退款请求(未支付违约金)': agree,
        '不同意卖家退款请求(未支付违约金)': () => handIn(commitEvidencePage.disagreeNoMargin),
        '卖家已拒绝，重新申请': askRefund,
      }}
    >
      {(detail) => <DemandOrderInfo order={detail} />}
    </OrderPage>
  );
}

function DemandOrderInfo({ order }: { order: ViewOrderDetail }) {
  // The deposit is worked out from the amount to be paid, not from `amount_total`.
  const deposit = depositOf(order.user_market_payment_type, order.margin, order.total_pay_amount);
  return (
    <>
      <ShopHeading of={order} />
      <InfoRows
        hasLines
        rows={[
          ['订单信息', order.title],
          ['订单总金额', `${yuan(order.amount_total)}￥`],
          ['期望最高金额', yuan(order.total_pay_amount)],
          ['保证金', `${yuan(deposit)}￥`, TextStyles.price],
        ]}
      />
    </>
  );
}
