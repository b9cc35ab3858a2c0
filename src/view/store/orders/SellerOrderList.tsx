/*
 * Shows a seller's orders as a paged list and arranges six such lists under two levels of tabs. A
 * tab hands its query status to a list, which sends it with a time cursor to the store service or
 * the business loader. The rows go to a cell whose taps come back here: one on the row opens the
 * details, one on a button runs the matching entry of `sellerActions`. All the lists are given the
 * same `orderEvents`.
 */
import { OrderType, QueryOrderStatus, stateTextOf } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type ResponseOrderManagementPendingDeliveryListData as OrderRow,
  ServiceMineStoreOrderManagement,
} from '@/service/ServiceMineStoreOrderManagement';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { BusinessOrderLoader } from './BusinessOrderLoader';
import { SellerOrderCell } from './SellerOrderCell';
import { orderEvents, sellerActions } from './sellerActions';

interface SellerOrderListProps {
  /** Travels as `query_status`. */
  filter: number;
  /** The back office asks its own service, and its rows tell no state. */
  isBusiness?: boolean;
}

export function SellerOrderList({ filter, isBusiness = false }: SellerOrderListProps) {
  const orders = usePagedList({
    load(timestamp: number) {
      const request = { timestamp, query_status: filter };
      return isBusiness
        ? BusinessOrderLoader.getOrderList(request)
        : new ServiceMineStoreOrderManagement().callGetOrderManagementPendingDeliveryList(request);
    },
    // The last row's creation time is the cursor. Without a last row it is 0, so `load` gets a
    // number either way.
    cursor: (last) => last?.create_time ?? 0,
    idOf: (row) => row.id,
    events: orderEvents,
  });

  const open = ({ id: orderId, order_type }: OrderRow) => {
    // A tap on such an order ends here without a message. The cell's buttons do not pass through
    // this check.
    if (order_type === OrderType.OrderType_PayForOther) return;
    NavigationService.gotoSellerOrderDetail({ orderId, isBusiness });
  };

  // The actions are built at the press, from the row as it then is. `name` has to be a
  // `SellerButton`, since it is looked up and called at once.
  return (
    <PageContainer isGrey>
      <ZFlatList
        {...orders.list}
        renderItem={({ item }) => (
          <SellerOrderCell
            order={item}
            state={item.order_state}
            stateText={isBusiness ? '' : stateTextOf(item.order_state, item.refund_flow_status)}
            onOpen={() => open(item)}
            onButton={(name) => sellerActions(item, item.id, isBusiness)[name]()}
          />
        )}
      />
    </PageContainer>
  );
}

/** All of a seller's orders by their state. */
export function SellerOrderTabs({ isBusiness }: { isBusiness?: boolean }) {
  // `isBusiness` may be undefined here. The list's default still makes it false, because a default
  // also replaces an undefined that is passed explicitly.
  const tab = (key: string, label: string, filter: number) => ({
    key,
    label,
    content: <SellerOrderList {...{ filter, isBusiness }} />,
  });
  const underway = [
    tab('WaitSendOut', '待发货', QueryOrderStatus.QueryOrderStatus_ToBeSend),
    tab('WaitPay', '待付款', QueryOrderStatus.QueryOrderStatus_WaitPay),
    tab('Delivered', '已发货', QueryOrderStatus.QueryOrderStatus_ToBeReceived),
    tab('Refund', '退款/售后', QueryOrderStatus.QueryOrderStatus_Refund),
  ];
  return (
    <TopTabs
      tabs={[
        {
          key: 'Underway',
          label: '进行中',
          content: <TopTabs tabs={underway} fontSize={14} hasIndicator={false} />,
        },
        tab('OrderFinish', '已完成', QueryOrderStatus.QueryOrderStatus_OrderFinish),
        tab('OrderClosed', '已关闭', QueryOrderStatus.QueryOrderStatus_OrderClose),
      ]}
    />
  );
}
