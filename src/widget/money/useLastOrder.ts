import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { AppEvents, EventNames, toast } from '@/core/events';
import { PayService } from '@/service/pay/PayService';
import { type Outcome, refused } from '../form/submitOnce';
import { useAppEvent } from '../useAppEvent';

type Made = Outcome & { data: { order_id: string } };

/**
 * For a form whose orders are paid at the cashier, and which stands behind it: should the last order
 * have been paid without an answer, the form is done, and orders nothing again.
 */
export function useLastOrder(onPaid = () => {}) {
  const navigation = useNavigation();
  const last = useRef('');
  // Another form's order may be paid late.
  useAppEvent(EventNames.paySuccess, () => {
    if (last.current === PayService.lastPaid) onPaid();
  });

  return async function order<Reply extends Made>(create: () => Promise<Reply>) {
    const wasPaid = last.current !== '' && (await PayService.hasPaid(last.current));
    if (wasPaid === undefined) return refused('无法确认上一笔订单是否已支付，请稍后重试');
    if (wasPaid) {
      PayService.lastPaid = last.current;
      AppEvents.emit(EventNames.paySuccess, '');
      // The form may have been changed since, and what stands on it now is not paid.
      return refused('您上一笔订单已支付成功');
    }
    const reply = await create();
    if (!reply.success) return reply;
    last.current = reply.data.order_id;
    // Whoever has left is not led to the cashier.
    if (!navigation.isFocused()) toast('订单已提交，请查看订单');
    return reply;
  };
}
