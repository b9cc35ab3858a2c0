import { useNavigation } from '@react-navigation/native';

import { EventNames, toast, toastLow } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseCreateOrder } from '@/service/ServiceCreateOrder';
import { submitOnce } from '@/widget/form/submitOnce';
import { OrderActions } from '@/widget/order/OrderActions';
import { useAppEvent } from '@/widget/useAppEvent';

/** Creates an order and leads to the cashier. The screen closes once the order is paid. */
export function useCheckout() {
  const navigation = useNavigation();
  const leave = () => navigation.isFocused() && NavigationService.goBackNum(1);
  // The cashier has closed by then: the screen in front is the one that opened it.
  useAppEvent(EventNames.paySuccess, leave);

  return async (create: () => Promise<ResponseCreateOrder>, onRefused?: () => unknown) => {
    const reply = await submitOnce(create, {
      onRefused,
      onUnknown: () => toastLow('订单可能已提交，请先在“我的订单”中查看'),
    });
    if (!reply) return;
    const { order_id, total_money, order_number } = reply.data;
    if (total_money === 0) {
      toast('购买成功');
      leave();
    } else if (navigation.isFocused()) {
      OrderActions.onGoPay({ order_id, order_amount: total_money, order_number });
    }
  };
}
