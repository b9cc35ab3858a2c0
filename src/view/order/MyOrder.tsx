/*
 * Offers the buyer's orders as five tabs, one list for each status filter. The table of tabs is
 * turned into content once, when the module loads, and the route only chooses which tab is opened
 * first.
 */
import { QueryOrderStatus } from '@/core/orderStates';
import type { MyOrderParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { BuyerOrderList, type BuyerOrderListProps } from './BuyerOrderList';

const lists: ({ key: MyOrderParam['tab']; label: string } & BuyerOrderListProps)[] = [
  { key: 'AllOrder', label: '全部', filter: QueryOrderStatus.QueryOrderStatus_All },
  {
    key: 'ToPay',
    label: '待付款',
    filter: QueryOrderStatus.QueryOrderStatus_WaitPay,
  },
  {
    key: 'PendingDelivery',
    label: '待接单',
    filter: QueryOrderStatus.QueryOrderStatus_ToBeSend,
  },
  {
    key: 'ToBeReceive',
    label: '待确认',
    filter: QueryOrderStatus.QueryOrderStatus_ToBeReceived,
  },
  {
    key: 'ToBeEvaluated',
    label: '待评价',
    filter: QueryOrderStatus.QueryOrderStatus_ToBeEvaluated,
  },
];

/**
 * What remains after key and label becomes the props of BuyerOrderList. The elements are made
 * outside the component, so rendering MyOrder again hands TopTabs the same array.
 */
const tabs = lists.map(({ key, label, ...list }) => ({
  key,
  label,
  content: <BuyerOrderList {...list} />,
}));

export default function MyOrder({ route }: ScreenProps<Partial<MyOrderParam>>) {
  useHeader({ title: '我的订单' });
  return <TopTabs tabs={tabs} initial={route.params.tab} />;
}
