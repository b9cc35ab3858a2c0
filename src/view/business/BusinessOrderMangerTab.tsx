/*
 * Titles the page and shows the seller's order tabs in business mode.
 */
import { SellerOrderTabs } from '@/view/store/orders/SellerOrderList';
import { useHeader } from '@/widget/page/useHeader';

export default function BusinessOrderMangerTab() {
  useHeader({ title: '订单管理' });
  return <SellerOrderTabs isBusiness />;
}
