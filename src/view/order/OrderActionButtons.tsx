import { orderButtonsStyle } from '@/widget/order/OrderTotalText';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { buttonsOf, buttonTexts, type OrderButton, type OrderStanding } from './buttonRules';
import type { BuyerOrder, OrderHandlers } from './buyerActions';

type OrderActionButtonsProps = OrderStanding & Partial<Record<OrderButton, () => unknown>>;

/** These lead an order on. They stand out, wherever in the bar they are. */
const leading: OrderButton[] = [
  'onButtonGoPay',
  'onButtonReceiving',
  'onButtonEvaluateOrder',
  'onButtonRandomPlay',
  'onAddReceiveAddress',
];

/** What a buyer can do with an order. A button without its callback does nothing. */
export function OrderActionButtons(props: OrderActionButtonsProps) {
  const shown = [...buttonsOf(props)].reverse();
  return (
    <ButtonBar<string>
      isOnCard
      style={orderButtonsStyle}
      buttons={shown.map((button) => ({
        name: buttonTexts[button],
        kind: leading.includes(button) ? 'outline' : 'plain',
      }))}
      actions={Object.fromEntries(
        shown.map((button) => [buttonTexts[button], () => props[button]?.()]),
      )}
    />
  );
}

/** The bar's properties for an order, with handlers that are given that order. */
export const barProps = (order: BuyerOrder, handlers: OrderHandlers): OrderActionButtonsProps => ({
  orderType: order.order_type,
  orderStatus: order.order_status,
  orderRefundStatus: order.refund_flow_status,
  isShowAddReceiveAddress:
    order.receive_address.is_need_logistics && order.receive_address.phone_number === '',
  ...Object.fromEntries(
    Object.entries(handlers).map(([button, handle]) => [button, () => handle(order)]),
  ),
});
