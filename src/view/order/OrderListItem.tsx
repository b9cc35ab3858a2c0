/*
 * Draws one order as a card: seller and state, goods, totals and the buttons that its state
 * allows. The handlers come from the list that renders the card, and barProps binds them to this
 * order. A press on the goods opens the details with nothing but the order's id, so that page
 * loads the order for itself.
 */
import { StyleSheet, View } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import type { OrderList } from '@/service/ServiceOrderList';
import { goodsLineOf, goodsProps } from '@/widget/order/goodsLine';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { OrderSellerHeader } from '@/widget/order/OrderSellerHeader';
import { OrderTotalText } from '@/widget/order/OrderTotalText';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import type { OrderHandlers } from './buyerActions';
import { barProps, OrderActionButtons } from './OrderActionButtons';

/** One order in a buyer's list. */
export function OrderListItem({ data: order, ...handlers }: { data: OrderList } & OrderHandlers) {
  // Whatever is passed beside data lands in handlers, and barProps wraps each entry as a callback,
  // so a new prop of another sort must be taken out by name first. Leaving a handler out does not
  // hide its button, since buttonsOf decides that from the order.
  const goods = order.goods_info;
  return (
    <View role="group" aria-label={`订单 ${goods.product_image.context}`} style={styles.card}>
      <OrderSellerHeader
        storeID={goods.store_id}
        shopImage={order.seller_shop_image}
        shopName={order.seller_shop_name}
        orderStatus={order.order_status}
        refundFlowStatus={order.refund_flow_status}
      />
      <ZSplitLine />
      <OrderGoodsItem
        {...goodsProps(goodsLineOf(goods))}
        unitPrice={goods.product_price}
        count={order.product_num}
        onPress={() => NavigationService.gotoOrderDetails({ orderId: order.order_id })}
      />
      <ZSplitLine />
      <OrderTotalText
        productNum={order.product_num}
        postage={order.postage}
        totalProductAmount={order.total_product_amount}
        totalPayAmount={order.total_pay_amount}
      />
      <OrderActionButtons {...barProps(order, handlers)} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginTop: 10, backgroundColor: Colors.surface } });
