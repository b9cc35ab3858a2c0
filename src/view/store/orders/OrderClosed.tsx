/*
 * Lists the seller's closed orders by giving `SellerOrderList` that state as its filter.
 */
import { QueryOrderStatus } from '@/core/orderStates';
import { useHeader } from '@/widget/page/useHeader';
import { SellerOrderList } from './SellerOrderList';

export default function OrderClosed() {
  useHeader({ title: '订单管理' });
  return <SellerOrderList filter={QueryOrderStatus.QueryOrderStatus_OrderClose} />;
}
