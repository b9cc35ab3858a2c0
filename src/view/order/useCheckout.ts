import { useNavigation } from '@react-navigation/native';

import { toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import { QueryOrderStatus } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type ResponseCreateOrder,
  type ResponseCreateOrderData,
  ServiceCreateOrder,
} from '@/service/ServiceCreateOrder';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ask } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { useLastOrder } from '@/widget/money/useLastOrder';
import { OrderActions } from '@/widget/order/OrderActions';

/** An order that was left unpaid may hold the last piece, or the ticket. */
async function offerUnpaid(listingId: string) {
  const { data } = await new ServiceOrderList().callGetOrderList({
    order_status: QueryOrderStatus.QueryOrderStatus_WaitPay,
    timestamp: 0,
  });
  const order = data.find(({ goods_info }) => goods_info.store_id === listingId);
  if (
    order &&
    (await ask('您有一笔该商品的订单待付款，是否查看？', { positiveText: '查看订单' }))
  ) {
    NavigationService.gotoOrderDetails({ orderId: order.order_id });
  }
}

/** Creates an order and leads to the cashier. The screen closes once the order is paid. */
export function useCheckout() {
  const navigation = useNavigation();
  // The cashier has closed by then: the screen in front is the one that opened it.
  const leave = () => navigation.isFocused() && NavigationService.goBackNum(1);
  const order = useLastOrder(leave);

  /** The price may have risen since the page was read: whoever does not agree has ordered nothing. */
  async function pay(
    { order_id, order_number, total_money }: ResponseCreateOrderData,
    seen: number,
  ) {
    if (total_money === 0) return leave();
    const question = `价格有变，现需支付${shortYuan(total_money)}元，是否继续？`;
    if (total_money <= seen || (await ask(question, { positiveText: '去支付' }))) {
      OrderActions.onGoPay({ order_id, order_amount: total_money, order_number });
    } else if (await OrderActions.onCancelOrder(order_id)) leave();
  }

  /** `total` is what the page says that it costs, in fen. */
  return async (
    listingId: string,
    total: number,
    create: (service: ServiceCreateOrder) => Promise<ResponseCreateOrder>,
  ) => {
    let isRefused = false;
    const reply = await submitOnce<ResponseCreateOrder>(
      () => order(() => create(new ServiceCreateOrder())),
      {
        onSuccess: ({ data }) => data.total_money === 0 && toast('购买成功'),
        onRefused() {
          isRefused = true;
        },
      },
    );
    // Whoever has left the page meanwhile is led nowhere.
    if (!navigation.isFocused()) return;
    if (reply) await pay(reply.data, total);
    else if (isRefused) await offerUnpaid(listingId);
  };
}
