import { withLoading } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceOrderList } from '@/service/ServiceOrderList';

/** For a link that both sides of an order see: each gets its own page. */
export async function openOrder(orderId: string): Promise<void> {
  const [order, userId] = await withLoading(() =>
    Promise.all([
      new ServiceOrderList().callGetOrderDetailsInfo({ id: orderId }),
      StorageTokens.getUserId(),
    ]),
  );
  if (order.data.seller_shop_id === userId) {
    NavigationService.gotoSellerOrderDetail({ orderId, isBusiness: false });
  } else {
    NavigationService.gotoOrderDetails({ orderId });
  }
}
