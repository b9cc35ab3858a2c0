/*
 * Lists the user's orders from both sides and lets a swipe delete them. `OwnList` does the loading
 * and calls `remove`; `linesOf` turns an order into labelled lines, which `OrderRow` draws.
 * `is_buyer` decides throughout: which page opens, which deletion is called and which figures are
 * shown.
 */
import { View } from 'react-native';

import { toast } from '@/core/events';
import { shortYuan, yuan } from '@/core/money';
import { depositOf, kindText } from '@/core/offerTerms';
import { orderStateText } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type GetPaymentOrderListByUserId as Order,
  ServicePaymentOrder,
} from '@/service/ServicePaymentOrder';
import { ask } from '@/widget/dialog/ask';
import { PressRow } from '@/widget/row/PressRow';
import { Tag } from '@/widget/Tag';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { mayDeleteOrder, stillPublished, submitChange } from './changes';
import { OwnList } from './OwnList';
import { ShopLine, rowStyles as styles } from './offerParts';

/**
 * The demander's and the provider's pages take the same parameter but load through different
 * services, so the side must be right.
 */
function open({ is_buyer, order_id: orderId }: Order): void {
  if (is_buyer) NavigationService.gotoOrderDemandDetail({ orderId });
  else NavigationService.gotoOrderProvideDetail({ orderId });
}

/**
 * The user's own order is refused before any question while its `status` is not 0. After the
 * confirmation `mayDeleteOrder` has the last word on the order's state. Success is announced by
 * `submitChange`.
 */
async function remove(order: Order) {
  const { order_id, order_status, is_buyer, is_mine, status } = order;
  if (is_mine && status !== 0) return toast(stillPublished);
  if (!(await ask('确定删除?')) || !mayDeleteOrder(order_status)) return;
  // Only the name is chosen here. Calling it on the instance in the next step keeps `this` bound
  // to the service.
  const method = is_buyer ? 'callDeleteDemandOrder' : 'callDeleteProvideOrder';
  await submitChange(() => new ServicePaymentOrder()[method]({ order_id }), '删除成功');
}

/** The orders in which the user is the provider or the demander. */
export const PaymentOrderList = () => (
  <OwnList<Order>
    load={(request) => new ServicePaymentOrder().callGetPaymentOrderListByUserId(request)}
    idOf={({ order_id }) => order_id}
    draw={(order) => <OrderRow order={order} />}
    remove={remove}
  />
);

type Line = [label: string, value: string, color?: string];

/**
 * Labels serve as React keys in `OrderRow`, so they must differ within one order. An empty label
 * is allowed once: its text is then drawn alone and takes the whole line.
 */
function linesOf(order: Order): Line[] {
  const { title, total_amount: total, amount_after_discount: price } = order;
  // A status without a text gives an empty value, so the line stays in place.
  const state: Line = ['状态', orderStateText[order.order_status] ?? '', Colors.link];
  if (!order.is_buyer) {
    return [
      ['订单信息', title],
      ['订单总金额', `￥${shortYuan(total)}`],
      ['优惠后金额', `￥${shortYuan(price)}`, Colors.danger],
      state,
    ];
  }
  // For the demander the same `amount_after_discount` is the highest price hoped for, and the
  // deposit is worked out from it.
  return [
    ['', title],
    ['订单总金额', `${yuan(total)}￥`],
    ['期望最高金额', `${yuan(price)}￥`],
    ['保证金', `${yuan(depositOf(order.user_market_payment_type, order.margin, price))}元`],
    state,
  ];
}

/**
 * A line without a colour takes the default in the destructuring, which applies only to
 * `undefined`.
 */
const OrderRow = ({ order }: { order: Order }) => (
  <PressRow onPress={() => open(order)} style={styles.row}>
    <ShopLine of={order}>
      <Tag text={kindText(order.user_market_payment_type)} />
    </ShopLine>
    <ZSplitLine />
    {linesOf(order).map(([label, value, color = Colors.text]) => (
      <View key={label} style={styles.line}>
        {label ? <ZText style={[styles.text, { minWidth: 84 }]}>{label}</ZText> : null}
        <ZText style={[styles.filling, { color, fontSize: 14 }]} numberOfLines={2}>
          {value}
        </ZText>
      </View>
    ))}
  </PressRow>
);
