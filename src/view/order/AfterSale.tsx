import { QueryOrderStatus } from '@/core/orderStates';
import { useHeader } from '@/widget/page/useHeader';
import { BuyerOrderList } from './BuyerOrderList';

/** The orders for which the user has asked a refund. Only an empty page ends this list. */
export default function AfterSale() {
  useHeader({ title: '售后' });
  return <BuyerOrderList filter={QueryOrderStatus.QueryOrderStatus_Refund} pageLength={1} />;
}
