/*
 * Pages through the buyer's orders under a single status filter and draws each with the buyer's
 * actions. usePagedList holds the rows and asks for pages by timestamp, and it is given the names
 * of the refresh and payment events that concern them.
 */
import { EventNames } from '@/core/events';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { buyerActions } from './buyerActions';
import { OrderListItem } from './OrderListItem';

export interface BuyerOrderListProps {
  /** `QueryOrderStatus` */
  filter: number;
  /** A shorter page is the last one. */
  pageLength?: number;
}

/** The user's orders under one filter. */
export function BuyerOrderList({ filter, pageLength }: BuyerOrderListProps) {
  const { list } = usePagedList({
    load: (timestamp: number) =>
      new ServiceOrderList().callGetOrderList({ order_status: filter, timestamp }),
    // The last order held gives the timestamp for the next page; with no order yet, the request
    // starts from 0.
    cursor: (last) => last?.timestamp ?? 0,
    idOf: (order) => order.order_id,
    pageLength,
    events: [EventNames.buyerOrderRefresh, EventNames.paySuccess],
  });
  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        renderItem={({ item }) => <OrderListItem data={item} {...buyerActions} />}
      />
    </PageContainer>
  );
}
