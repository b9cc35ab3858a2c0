/*
 * Gathers the calls on a seller's orders that go through `ServiceOrderManager`: lists, details and
 * shipping. Each call makes a new service of its own.
 */
import type { RequestOrderManagementPendingDeliveryList } from '@/service/ServiceMineStoreOrderManagement';
import { ServiceOrderManager } from '@/service/ServiceOrderManager';
import { hasMoved } from '@/widget/order/soldOrder';

/** A seller's orders through the back office's service. */
export const BusinessOrderLoader = {
  /** Any page: the request's `timestamp` says which. */
  getOrderList: (request: RequestOrderManagementPendingDeliveryList) =>
    new ServiceOrderManager().callGetOrderList(request),

  businessGetOrderDetail: (order_id: string) =>
    new ServiceOrderManager().callGetOrderDetail({ order_id }),

  // `ifLost` has to stand before the call in the chain, because the call is what starts the
  // request.
  businessSendOutWithLogistics: (order_id: string, express_id: string) =>
    new ServiceOrderManager()
      .ifLost(hasMoved(order_id, 'ship'))
      .callSendOutWithLogistics({ order_id, express_id }),
};
