/*
 * Shows why a buyer asks for a refund and takes the seller's answer. `load` fetches the statement
 * and the order together, and `buttonsOf` turns the order's state into the footer's buttons.
 * `buyerOrderRefresh` is handed to `useLoaded`, while `orderRefresh` changes the buttons in place.
 * The button labels are also the keys of `actions`, so a label and its handler must be spelt
 * alike.
 */
import { EventNames } from '@/core/events';
import { OrderRefundFlow, OrderState } from '@/core/orderStates';
import type { BuyerRefuseInfoParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type OrderDetail,
  ServiceMineStoreOrderManagement,
} from '@/service/ServiceMineStoreOrderManagement';
import { ServiceRefund } from '@/service/ServiceRefund';
import { ask } from '@/widget/dialog/ask';
import { OrderActions } from '@/widget/order/OrderActions';
import { RefundStatement } from '@/widget/order/RefundStatement';
import { useHeader } from '@/widget/page/useHeader';
import { allOf } from '@/widget/record/answers';
import { type BarButton, ButtonBar } from '@/widget/record/ButtonBar';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { useAppEvent } from '@/widget/useAppEvent';

type Buttons = BarButton<'同意' | '拒绝' | '已拒绝' | '已同意' | '已退款'>[];

/** By the `stateType` that tells of a decision: refused, agreed. */
const decided: Record<1 | 2, Buttons> = {
  1: [{ name: '已拒绝', kind: 'plain' }],
  2: [{ name: '已同意', disabled: true }],
};

/** By what has become of the order: the money also goes back when the seller waits too long. */
function buttonsOf({ order_status: state, refund_flow_status: flow }: OrderDetail): Buttons {
  // Both answers are offered only while the refund is still open.
  if (state === OrderState.OrderRefunding) return ['同意', '拒绝'];
  if (state === OrderState.OrderRefunded) return [{ name: '已退款', disabled: true }];
  // In the other states only a refusal by the seller leaves a button; without one the list is
  // empty.
  return flow === OrderRefundFlow.OrderRefundFlow_SellerRefuse ? decided[1] : [];
}

async function load(order_id: string) {
  const loaded = await allOf({
    statement: new ServiceRefund().callBuyerRefuseReason({ order_id }),
    order: new ServiceMineStoreOrderManagement().callGetOrderDetailByOrderID({ order_id }),
  });
  // A falsy result of `allOf` is passed on as it is, so `buttonsOf` runs only with an order in
  // hand.
  return loaded && { statement: loaded.statement, buttons: buttonsOf(loaded.order) };
}

/** Why a buyer wants the money back, and the seller's answer. */
export default function BuyerRefuseInfo({ route }: ScreenProps<Partial<BuyerRefuseInfoParam>>) {
  const order = route.params;
  const { orderId = '', totalMoney = 0 } = order;
  useHeader({ title: '退款原因' });
  const request = useLoaded(() => load(orderId), {
    events: [EventNames.buyerOrderRefresh],
  });
  // Events for other orders, or without a `stateType`, are ignored. A `stateType` of 1 keeps the
  // statement and puts 已拒绝 in place of the two answers.
  useAppEvent(EventNames.orderRefresh, ({ orderId: id, stateType }) => {
    if (id !== orderId || !stateType) return;
    request.setData((held) => ({ ...held, buttons: decided[stateType] }));
  });

  const agree = async () => {
    if (await ask('同意退款后，钱将返回给买家')) await OrderActions.onAgreement(orderId);
  };
  // Titles and texts are joined by spaces. The label is cut only at the start: ['卡的内容：A', 'B']
  // becomes 'A B'.
  const refuse = () =>
    OrderActions.onSellerRefuse({
      orderId,
      goodsImage: order.productImg ?? '',
      goodsName: order.goodsTitle?.join(' ') ?? '',
      // That screen writes this label itself.
      goodsContext: order.goodsContext?.join(' ').replace(/^卡的内容：/, '') ?? '',
      totalPrices: totalMoney,
    });
  // 已拒绝 runs the same `refuse` as 拒绝, so a refusal can be opened again; the two disabled labels
  // get empty handlers.
  const actions = { 同意: agree, 拒绝: refuse, 已拒绝: refuse, 已同意() {}, 已退款() {} };

  return (
    <LoadedPage
      of={request}
      isGrey
      footer={({ buttons }) => <ButtonBar {...{ buttons, actions }} />}
    >
      {({ statement }) => <RefundStatement {...{ order, statement }} />}
    </LoadedPage>
  );
}
