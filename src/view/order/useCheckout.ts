import { useNavigation } from '@react-navigation/native';

import { EventNames, toast, toastLow } from '@/core/events';
import { QueryOrderStatus } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseCreateOrder } from '@/service/ServiceCreateOrder';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { OrderActions } from '@/widget/order/OrderActions';
import { useAppEvent } from '@/widget/useAppEvent';

/** An order that was left unpaid may hold the last piece, or the ticket. */
async function offerUnpaid(listingId: string) {
  const { data } = await new ServiceOrderList().callGetOrderList({
    order_status: QueryOrderStatus.QueryOrderStatus_WaitPay,
    timestamp: 0,
  });
  const order = data.find(({ goods_info }) => goods_info.store_id === listingId);
  if (order && (await ask('您有一笔该商品的订单待付款，是否查看？', yesOrNo))) {
    NavigationService.gotoOrderDetails({ orderId: order.order_id });
  }
}

/** Creates an order and leads to the cashier. The screen closes once the order is paid. */
export function useCheckout(listingId = '') {
  const navigation = useNavigation();
  const leave = () => navigation.isFocused() && NavigationService.goBackNum(1);
  // The cashier has closed by then: the screen in front is the one that opened it.
  useAppEvent(EventNames.paySuccess, leave);

  return async (create: () => Promise<ResponseCreateOrder>, onRefused?: () => unknown) => {
    let isRefused = false;
    const reply = await submitOnce(create, {
      onRefused() {
        isRefused = true;
        return onRefused?.();
      },
      onUnknown: () => toastLow('订单可能已提交，请先在“我的订单”中查看'),
    });
    if (!reply) return isRefused && listingId && navigation.isFocused() && offerUnpaid(listingId);
    const { order_id, total_money, order_number } = reply.data;
    if (total_money === 0) {
      toast('购买成功');
      leave();
    } else if (navigation.isFocused()) {
      OrderActions.onGoPay({ order_id, order_amount: total_money, order_number });
    }
  };
}
