import { OrderState } from '@/core/orderStates';
import type { WaitClearingParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { SellerOrderList } from '@/view/store/orders/SellerOrderList';
import { useHeader } from '@/widget/page/useHeader';

/** Orders whose money is not yet the merchant's. Here the server is asked by an `OrderState`. */
export default function WaitClearing({ route }: ScreenProps<Partial<WaitClearingParam>>) {
  useHeader({ title: '结算中' });
  return <SellerOrderList isBusiness filter={route.params.orderState ?? OrderState.OrderToBePay} />;
}
