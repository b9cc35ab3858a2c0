/*
 * Draws an order as a card with its number, state, goods, totals and at most one button.
 * `sellerButtonOf` chooses that button from the state and from whether a parcel is needed. A press
 * goes up through `onButton` as the button's name, and the caller runs the action, so the card
 * itself changes no order.
 */
import { StyleSheet, View } from 'react-native';
import { goodsLineOf, goodsProps } from '@/widget/order/goodsLine';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { OrderTotalText, orderButtonsStyle } from '@/widget/order/OrderTotalText';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { type SellerButton, type SoldOrder, sellerButtonOf } from './sellerActions';

interface SellerOrderCellProps {
  order: SoldOrder;
  /** `OrderState`, which chooses the button. */
  state: number;
  /**
   * The wording for `state`, made by the caller and shown as it is; it has no effect on the
   * button.
   */
  stateText?: string;
  /**
   * Called when the goods are tapped. The detail screen leaves it out, since the order is already
   * open there.
   */
  onOpen?: () => void;
  onButton: (name: SellerButton) => void;
}

/** An order as its seller sees it, in the lists of the store and the back office and in its details. */
export function SellerOrderCell({
  order,
  state,
  stateText,
  onOpen,
  onButton,
}: SellerOrderCellProps) {
  // The group is named after the order number, so that a screen reader can tell the cards of a
  // list apart.
  return (
    <View role="group" aria-label={`订单${order.order_number}`} style={styles.cell}>
      <View style={styles.top}>
        <ZText style={TextStyles.detail}>订单编号：{order.order_number}</ZText>
        <ZText style={styles.state}>{stateText}</ZText>
      </View>
      <ZSplitLine />
      <OrderGoodsItem {...goodsProps(goodsLineOf(order.goods_info))} onPress={onOpen} />
      <ZSplitLine />
      <OrderTotalText
        productNum={order.product_num}
        postage={order.postage}
        totalProductAmount={order.total_product_amount}
        totalPayAmount={order.total_pay_amount}
      />
      <SellerOrderButtons
        orderStatus={state}
        isNeedLogistics={order.receive_address.is_need_logistics}
        onButton={onButton}
      />
    </View>
  );
}

/**
 * `onButton` is taken from the card's props, so both components keep the same type for it.
 */
interface SellerOrderButtonsProps extends Pick<SellerOrderCellProps, 'onButton'> {
  orderStatus: number;
  isNeedLogistics: boolean;
}

function SellerOrderButtons({ orderStatus, isNeedLogistics, onButton }: SellerOrderButtonsProps) {
  const button = sellerButtonOf(orderStatus, isNeedLogistics);
  // Without a step for the seller the whole bar is left out, so no empty strip remains under the
  // totals.
  if (!button) return null;
  // The name serves both as the button and as the key of its action, so the two always match. As
  // that key is computed, the bar is typed with plain strings.
  return (
    <ButtonBar<string>
      isOnCard
      buttons={[button]}
      actions={{ [button]: () => onButton(button) }}
      style={orderButtonsStyle}
    />
  );
}

const styles = StyleSheet.create({
  cell: { marginTop: 10, backgroundColor: Colors.surface },
  top: { minHeight: 44, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  state: { flex: 1, marginLeft: 8, fontSize: 14, textAlign: 'right', color: Colors.warning },
});
