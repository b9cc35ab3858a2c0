import { useNavigation } from '@react-navigation/native';

import { EventNames, toast } from '@/core/events';
import { QueryOrderStatus } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import { type ResponseCreateOrder, ServiceCreateOrder } from '@/service/ServiceCreateOrder';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { useWatchedList } from '@/widget/money/useWatchedList';
import { OrderActions, readOrders } from '@/widget/order/OrderActions';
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

async function readPage(before?: string) {
  const { success, data } = await readOrders(Number(before ?? 0));
  if (!success) return undefined;
  return data.map((order) => ({
    ...order,
    time: String(order.timestamp),
    total_money: order.total_pay_amount,
  }));
}

/** Creates an order and leads to the cashier. The screen closes once the order is paid. */
export function useCheckout() {
  const navigation = useNavigation();
  const sendWatched = useWatchedList(readPage);
  const leave = () => navigation.isFocused() && NavigationService.goBackNum(1);
  // The cashier has closed by then: the screen in front is the one that opened it.
  useAppEvent(EventNames.paySuccess, leave);

  return async (
    listingId: string,
    create: (service: ServiceCreateOrder) => Promise<ResponseCreateOrder>,
    onRefused?: () => unknown,
  ) => {
    let isRefused = false;
    const submit = () =>
      sendWatched(
        ({ goods_info }) => goods_info.store_id === listingId,
        (look) => create(new ServiceCreateOrder().ifLost(look)),
      );
    await submitOnce<Pick<ResponseCreateOrder, 'success' | 'data'>>(submit, {
      onSuccess: ({ data }) => data.total_money === 0 && toast('购买成功'),
      next({ data: { order_id, order_number, total_money } }) {
        if (total_money === 0) leave();
        else OrderActions.onGoPay({ order_id, order_amount: total_money, order_number });
      },
      onRefused() {
        isRefused = true;
        return onRefused?.();
      },
    });
    if (isRefused && navigation.isFocused()) await offerUnpaid(listingId);
  };
}
