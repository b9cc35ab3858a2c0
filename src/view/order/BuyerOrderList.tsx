import { EventNames } from '@/core/events';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { buyerActions, type OrderHandlers } from './buyerActions';
import { OrderListItem } from './OrderListItem';

export interface BuyerOrderListProps {
  /** `QueryOrderStatus` */
  filter: number;
  /** The buttons that act here; all when left out. */
  offers?: (keyof typeof buyerActions)[];
  /** A shorter page is the last one. */
  pageLength?: number;
}

/** The user's orders under one filter. */
export function BuyerOrderList({ filter, offers, pageLength }: BuyerOrderListProps) {
  const { list } = usePagedList({
    load: (timestamp: number) =>
      new ServiceOrderList().callGetOrderList({ order_status: filter, timestamp }),
    cursor: (last) => last?.timestamp ?? 0,
    idOf: (order) => order.order_id,
    pageLength,
    events: [EventNames.buyerOrderRefresh, EventNames.paySuccess],
  });
  const handlers: OrderHandlers = offers
    ? Object.fromEntries(offers.map((button) => [button, buyerActions[button]]))
    : buyerActions;
  return (
    <PageContainer isGrey>
      <ZFlatList {...list} renderItem={({ item }) => <OrderListItem data={item} {...handlers} />} />
    </PageContainer>
  );
}
