/*
 * Lets a seller page through orders, open one, ship it, change its price or delete it.
 * `query_status` selects the list, and the `order_id` requests then act on a single order.
 * Shipping takes one of two calls: `AddExpressInfo` with a tracking number, or
 * `SendNoLogisticsSend` with encrypted content and its key.
 */
import { BaseResponse, listOf, ResponseText } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { OrderParticulars, OrderSummary, RequestOrderId } from './records/Order';

export class RequestOrderManagementPendingDeliveryList {
  /** The `create_time` of the last row held, 0 for the first page. */
  timestamp = 0;
  /** `QueryOrderStatus` */
  query_status = 0;
}

/** A row of a seller's list. */
export class ResponseOrderManagementPendingDeliveryListData extends OrderSummary {
  id = '';
  /** `OrderState` */
  order_state = 0;
  /**
   * A number because it goes back as `timestamp` for the next page: after a last row with 1700,
   * the next request carries 1700. Sending 0 would fetch the first page again.
   */
  create_time = 0;
  express_number = '';
  order_remark = '';
}

export class ResponseOrderManagementPendingDeliveryList extends BaseResponse {
  data = listOf(ResponseOrderManagementPendingDeliveryListData);
}

export class OrderDetail extends OrderParticulars {
  efficient_date = '';
  establish_time = '';
}

export class ResponseGetOrderDetailByOrderID extends BaseResponse {
  data = new OrderDetail();
}

export class RequestAddExpressInfo {
  order_id = '';
  /** The parcel's tracking number. */
  express_id = '';
}

export class RequestSendNoLogisticsSend {
  order_id = '';
  /** `VirtualType` */
  type = 0;
  /** Encrypted; the key stands beside it. */
  data = '';
  secret_key = '';
}

/**
 * Nothing here derives the total from the other two prices, so the caller has to set all three
 * consistently. Three pieces at 500 each make `product_price` 1500, not 500.
 */
export class RequestModificationOrder {
  order_id = '';
  /** Of all pieces together. */
  product_price = 0;
  postage_price = 0;
  pay_total_amount = 0;
  seller_remark = '';
}

/**
 * Has no fields, so the refund list can be neither paged nor filtered through this request.
 */
export class RequestOrderManagementRefundList {}

/**
 * Stands apart from `OrderSummary`, so changes to the shared row do not show up here. Its
 * `create_time` is text, unlike that of the other list.
 */
export class ResponseOrderManagementRefundListData {
  id = '';
  order_number = '';
  order_state = 0;
  goods_image = '';
  goods_name = '';
  goods_content = '';
  useful_time = '';
  unit_price = 0;
  goods_quantity = 0;
  freight = 0;
  create_time = '';
}

export class ResponseOrderManagementRefundList extends BaseResponse {
  data = listOf(ResponseOrderManagementRefundListData);
}

/** The orders placed in the user's own store. */
export class ServiceMineStoreOrderManagement extends serviceClient(
  'serviceMineStoreOrderManagement',
  {
    /** Every list, whatever its name says. */
    GetOrderManagementPendingDeliveryList: call(
      RequestOrderManagementPendingDeliveryList,
      ResponseOrderManagementPendingDeliveryList,
    ),
    GetOrderDetailByOrderID: call(RequestOrderId, ResponseGetOrderDetailByOrderID),
    AddExpressInfo: call(RequestAddExpressInfo, BaseResponse),
    SendNoLogisticsSend: call(RequestSendNoLogisticsSend, ResponseText),
    ModificationOrder: call(RequestModificationOrder, ResponseText),
    DeleteOrderByOrderIdAndUserId: call(RequestOrderId, ResponseText),
    GetOrderManagementRefundList: call(
      RequestOrderManagementRefundList,
      ResponseOrderManagementRefundList,
    ),
  },
) {}
