/*
 * Shows the seller's orders in tabs, under the management title.
 */
import { useHeader } from '@/widget/page/useHeader';
import { SellerOrderTabs } from './SellerOrderList';

export default function MineStoreOrderManage() {
  useHeader({ title: '订单管理' });
  return <SellerOrderTabs />;
}
