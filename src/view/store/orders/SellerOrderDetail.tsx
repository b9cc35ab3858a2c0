/*
 * Shows one order in full, with the seller's button on its card and a way to contact the buyer.
 * `isBusiness` chooses the service that loads the order and is passed on to `sellerActions`, so
 * reading and acting stay on the same side. `useLoaded` holds the order and is given `orderEvents`
 * to listen to. The state and the refund flow together give the countdown and the state text,
 * whereas the card's button depends on the state and the need for a parcel.
 */
import { StyleSheet } from 'react-native';
import { OrderParty, stateTextOf } from '@/core/orderStates';
import type { SellerOrderDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type OrderDetail,
  ServiceMineStoreOrderManagement,
} from '@/service/ServiceMineStoreOrderManagement';
import { contactByOrder } from '@/widget/order/contactByOrder';
import { OrderAddressView } from '@/widget/order/OrderAddressView';
import { OrderStatusCountdown } from '@/widget/order/OrderStatusCountdown';
import { Passengers } from '@/widget/order/Passengers';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { BusinessOrderLoader } from './BusinessOrderLoader';
import { SellerOrderCell } from './SellerOrderCell';
import { orderEvents, sellerActions } from './sellerActions';

/**
 * Passes a short description of the goods along with the order's id, so that the conversation can
 * refer to the order.
 */
function contactBuyer({ order_id, goods_info: { product_image: image } }: OrderDetail) {
  return contactByOrder(order_id, OrderParty.buyer, {
    orderInfo_id: order_id,
    orderInfo_image: image.image_id,
    orderInfo_name: image.title,
    orderInfo_context: image.context,
  });
}

/** One order of the user's store or of the back office, from the seller's side. */
export default function SellerOrderDetail({ route }: ScreenProps<Partial<SellerOrderDetailParam>>) {
  const { orderId = '', isBusiness = false } = route.params;
  useHeader({ title: '订单详情' });
  // The order's id is given as a key because the loader reads it: another id needs another load.
  const loaded = useLoaded(
    () =>
      isBusiness
        ? BusinessOrderLoader.businessGetOrderDetail(orderId)
        : new ServiceMineStoreOrderManagement().callGetOrderDetailByOrderID({ order_id: orderId }),
    { keys: [orderId], events: orderEvents },
  );

  // Receives the loaded order, so the contact button never works with a missing one.
  const footer = (order: OrderDetail) => (
    <ButtonBar
      buttons={[{ name: '联系买家', kind: 'outline', style: styles.contact }]}
      actions={{ 联系买家: () => contactBuyer(order) }}
    />
  );

  return (
    <LoadedPage of={loaded} isGrey footer={footer}>
      {(order) => {
        // `state` and `flow` are read once and shared by the countdown, the state text and the
        // card, which therefore agree with each other.
        const { order_status: state, refund_flow_status: flow, receive_address: receiver } = order;
        // The address is shown only for a parcel and the remark only if there is one. The actions
        // are built at the press from the order on display, and the button's name picks the one to
        // run.
        return (
          <>
            <OrderStatusCountdown
              orderStatus={state}
              refundFlowStatus={flow}
              surplusTime={order.surplus_time}
            />
            {receiver.is_need_logistics ? (
              <OrderAddressView
                receiveName={receiver.receiver_person}
                receivePhone={receiver.phone_number}
                receiveAddress={receiver.receive_address}
              />
            ) : null}
            <SellerOrderCell
              order={order}
              state={state}
              stateText={stateTextOf(state, flow)}
              onButton={(name) => sellerActions(order, orderId, isBusiness)[name]()}
            />
            {order.buyer_remark ? (
              <InfoRows style={styles.block} rows={[['备注', order.buyer_remark]]} />
            ) : null}
            <Passengers of={order.flight_info} />
            <InfoRows
              style={styles.block}
              rows={[
                ['订单编号：', order.order_number],
                ['Lumo交易号：', order.transaction_account],
                ['创建时间：', order.establish_time],
                ['付款时间：', order.pay_time],
              ]}
            />
          </>
        );
      }}
    </LoadedPage>
  );
}

/**
 * `flex: 1` lets the single contact button fill the width of the footer.
 */
const styles = StyleSheet.create({ block: { marginTop: 10 }, contact: { flex: 1 } });
