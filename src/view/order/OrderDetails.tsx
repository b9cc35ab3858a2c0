/*
 * Loads one order by the id in the route and lays it out for its buyer, from the countdown down to
 * the order's number and times. The loaded order goes from LoadedPage to both Content and Foot, so
 * neither has to deal with a missing one. Presses in the bar and in the foot end in buyerActions,
 * except that Content puts its own delete handler in place of the shared one. A reload hands both
 * parts a new order, and the buttons follow from its state.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { EventNames } from '@/core/events';
import { shortYuan } from '@/core/money';
import { OrderParty, OrderRefundFlow, OrderState, OrderType } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import type { OrderIdentityParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { type ResponseOrderDetailsData, ServiceOrderList } from '@/service/ServiceOrderList';
import { Button } from '@/widget/Button';
import { contactByOrder } from '@/widget/order/contactByOrder';
import { goodsLineOf, goodsProps } from '@/widget/order/goodsLine';
import { OrderAddressView } from '@/widget/order/OrderAddressView';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { OrderSellerHeader } from '@/widget/order/OrderSellerHeader';
import { OrderStatusCountdown } from '@/widget/order/OrderStatusCountdown';
import { Passengers } from '@/widget/order/Passengers';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block, Section } from '@/widget/row/Section';
import { SelectableText } from '@/widget/SelectableText';
import { TextStyles } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { type BuyerOrder, buyerActions } from './buyerActions';
import { barProps, OrderActionButtons } from './OrderActionButtons';

interface OrderProps {
  order: ResponseOrderDetailsData;
}

/** One order as its buyer sees it. */
export default function OrderDetails({ route }: ScreenProps<Partial<OrderIdentityParam>>) {
  const { orderId = '' } = route.params;
  const loaded = useLoaded(() => new ServiceOrderList().callGetOrderDetailsInfo({ id: orderId }), {
    keys: [orderId],
    events: [EventNames.buyerOrderRefresh],
    // Neither a payment nor an evaluation raises that event.
    reloadsOnReturn: true,
  });
  useHeader({ title: '订单管理' });
  return (
    <LoadedPage of={loaded} isGrey footer={(order) => <Foot order={order} />}>
      {(order) => <Content order={order} />}
    </LoadedPage>
  );
}

function Content({ order }: OrderProps) {
  // is_need_logistics decides whether the address block is drawn at all, so an order that is not
  // shipped shows no empty address.
  const { goods_info: goods, receive_address: delivery, postage, discount } = order;
  // The price of the goods before postage and discount. Three pieces at 20 give 60 here, and with
  // a postage of 5 and a discount of 10 the order total below is 60 + 5 - 10 = 55. The amount to
  // pay is not worked out from these: it is read from total_pay_amount.
  const goodsAmount = order.product_num * goods.product_price;
  const tap = useSingleTap();
  const navigation = useNavigation();

  // Stands after the spread of buyerActions in the bar's handlers, and so replaces the shared one.
  // The page closes only when the answer says that the order is gone: a declined question leaves
  // it open. The dialog and the request take time, in which the buyer may have moved to another
  // page, and without the focus check that page would be closed instead.
  async function onButtonDeleteOrder(one: BuyerOrder) {
    const isGone = await buyerActions.onButtonDeleteOrder(one);
    if (isGone && navigation.isFocused()) NavigationService.goBackNum(1);
  }
  // Hands over the order that is already loaded, along with its id.
  const contact = () =>
    contactByOrder(order.order_id, OrderParty.seller, { orderDetailsData: order });

  return (
    <>
      <OrderStatusCountdown
        orderStatus={order.order_status}
        refundFlowStatus={order.refund_flow_status}
        surplusTime={order.surplus_time}
      />
      {delivery.is_need_logistics ? (
        <OrderAddressView
          receiveName={delivery.receiver_person}
          receivePhone={delivery.phone_number}
          receiveAddress={delivery.receive_address}
        />
      ) : null}
      <Section>
        <OrderSellerHeader
          storeID={goods.store_id}
          shopImage={order.seller_shop_image}
          shopName={order.seller_shop_name}
        />
        <OrderGoodsItem {...goodsProps(goodsLineOf(goods))} />
      </Section>
      <OrderActionButtons {...barProps(order, { ...buyerActions, onButtonDeleteOrder })} />
      <Section>
        <InfoRows
          rows={[
            ['商品总价', shortYuan(goodsAmount)],
            ['运费', `￥${shortYuan(postage)}`],
            ['订单总价', `￥${shortYuan(goodsAmount + postage - discount)}`],
          ]}
        />
        <InfoRows
          rows={[
            ['需要付款', `￥${shortYuan(order.total_pay_amount)}`, TextStyles.price],
            order.buyer_remark && ['备注:', order.buyer_remark],
          ]}
        />
      </Section>
      <Passengers of={order.flight_info} />
      <Section>
        <Button kind="link" name="联系卖家" style={styles.contact} onPress={() => tap(contact)} />
      </Section>
      <Block style={styles.facts}>
        <SelectableText style={TextStyles.detail}>订单编号：{order.order_number}</SelectableText>
        <SelectableText style={TextStyles.detail}>创建时间：{order.create_time}</SelectableText>
        <SelectableText style={TextStyles.detail}>付款时间：{order.pay_time}</SelectableText>
      </Block>
    </>
  );
}

/**
 * The footer of the page, which repeats some actions of the bar in the body under its own texts.
 */
function Foot({ order }: OrderProps) {
  // It moves on a page of its own.
  if (order.order_type === OrderType.OrderType_PayForOther) return null;
  // A sent order offers 确认收货, and 再次退款 before it once the seller has refused a refund. The foot
  // matters most in that second case: buttonsOf then gives market and virtual orders no button to
  // confirm the receipt, so here the buyer still can. In a state that is neither sent nor waiting
  // for an evaluation, the three entries are false.
  const isSent = order.order_status === OrderState.OrderToBeReceived;
  const isRefused = order.refund_flow_status === OrderRefundFlow.OrderRefundFlow_SellerRefuse;
  return (
    <ButtonBar
      buttons={[
        isSent && isRefused && '再次退款',
        isSent && '确认收货',
        order.order_status === OrderState.OrderToBeEvaluated && '评价',
      ]}
      actions={{
        // These keys have to match the names in the list above letter for letter, as the name is
        // what ties a button to its action. A second refund request takes the same path as the
        // first.
        再次退款: () => buyerActions.onButtonMarketApplyOrderRefund(order),
        确认收货: () => buyerActions.onButtonReceiving(order),
        评价: () => buyerActions.onButtonEvaluateOrder(order),
      }}
    />
  );
}

const styles = StyleSheet.create({
  contact: { height: 48, fontSize: 15 },
  facts: { rowGap: 8, marginBottom: 10 },
});
