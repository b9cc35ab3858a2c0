import { EventNames, type EventPayloads, toast } from '@/core/events';
import { OrderState } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import type { OrderDetail } from '@/service/ServiceMineStoreOrderManagement';
import { goodsLineOf, logisticsParamOf, refundAmountOf } from '@/widget/order/goodsLine';
import { OrderActions } from '@/widget/order/OrderActions';

export type SellerButton = '修改价格' | '发货' | '查看物流' | '查看原因';

const buttons: Record<number, SellerButton> = {
  [OrderState.OrderToBePay]: '修改价格',
  [OrderState.OrderToBeSend]: '发货',
  [OrderState.OrderToBeReceived]: '查看物流',
  [OrderState.OrderRefunding]: '查看原因',
};

/** What the seller can do in an `OrderState`. Only a parcel can be followed. */
export function sellerButtonOf(state: number, isParcel: boolean): SellerButton | undefined {
  return buttons[state] === '查看物流' && !isParcel ? undefined : buttons[state];
}

/** What a row and the details of an order have in common. */
export type SoldOrder = Pick<
  OrderDetail,
  | 'order_number'
  | 'goods_info'
  | 'receive_address'
  | 'product_num'
  | 'postage'
  | 'total_product_amount'
  | 'total_pay_amount'
>;

/** The screen behind each of the seller's buttons. */
export function sellerActions(
  order: SoldOrder,
  orderId: string,
  isBusiness: boolean,
): Record<SellerButton, () => void> {
  const { goods_info: goods, receive_address: receiver, product_num: productNum, postage } = order;
  const { product_image: image, product_price: productPrice } = goods;
  return {
    发货: () =>
      receiver.is_need_logistics
        ? NavigationService.gotoOrderHandAdd({ orderId, isBusiness })
        : NavigationService.gotoNoLogisticsSend({ OrderId: orderId }),

    修改价格: () =>
      NavigationService.gotoModificationOrder({
        orderId,
        orderNumber: order.order_number,
        imageTitle: image.title,
        imageContext: image.context,
        imageUrl: image.image_id,
        goodsTitle: goods.goods_title,
        goodsContext: goods.goods_context,
        // Not count times unit price: a remark alone would then undo an earlier change of price.
        totleAmount: order.total_product_amount,
        postage,
        phone: receiver.phone_number,
        address: receiver.receive_address,
        isNeedLogistics: receiver.is_need_logistics,
      }),

    查看物流: () => OrderActions.onCheckLogistics(logisticsParamOf(order)),

    查看原因: () =>
      NavigationService.gotoBuyerRefuseInfo({
        ...goodsLineOf(goods),
        ...{ orderId, productPrice, productNum, postage },
        totalMoney: refundAmountOf(order),
      }),
  };
}

/** The seller's own moves, and the event under which every push about an order arrives. */
export const orderEvents = [EventNames.orderRefresh, EventNames.buyerOrderRefresh];

/** For `submitOnce` on a screen that changes an order: tells, has the lists reload, and closes. */
export const orderChanged = (
  done: string,
  payload: EventPayloads['Seller_Order_Refresh'][0] = {},
) => ({
  onSuccess: () => toast(done),
  event: EventNames.orderRefresh,
  payload,
  back: 1,
});
