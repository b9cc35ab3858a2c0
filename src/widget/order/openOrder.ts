import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { submitOnce } from '../form/submitOnce';

/** For a link that both sides of an order see: each gets its own page. */
export const openOrder = (orderId: string) =>
  submitOnce(() => new ServiceOrderList().callGetOrderDetailsInfo({ id: orderId }), {
    async next({ data }) {
      if (data.seller_shop_id === (await StorageTokens.getUserId())) {
        NavigationService.gotoSellerOrderDetail({ orderId, isBusiness: false });
      } else {
        NavigationService.gotoOrderDetails({ orderId });
      }
    },
  });
