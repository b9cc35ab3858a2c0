import { BaseResponse, listOf, ResponseText, required } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { FlightInfo, GoodsInfo, ReceiveInfo, RequestOrderId } from './records/Order';

export class RequestOrderManagementPendingDeliveryList {
  /** The `create_time` of the last row held, 0 for the first page. */
  timestamp = 0;
  /** `QueryOrderStatus` */
  query_status = 0;
}

/** A row of a seller's list. */
export class ResponseOrderManagementPendingDeliveryListData {
  id = '';
  order_number = '';
  /** `OrderType` */
  order_type = 0;
  /** `OrderState` */
  order_state = 0;
  create_time = 0;
  goods_info = new GoodsInfo();
  receive_address = new ReceiveInfo();
  product_num = 0;
  postage = 0;
  express_number = '';
  order_remark = '';
  /** `OrderRefundFlow` */
  refund_flow_status = 0;
  total_product_amount = 0;
  total_pay_amount = 0;
}

export class ResponseOrderManagementPendingDeliveryList extends BaseResponse {
  data = listOf(ResponseOrderManagementPendingDeliveryListData);
}

export class OrderDetail {
  order_id = required('');
  order_type = 0;
  order_status = 0;
  /** When the order moves on by itself, as a local time. */
  surplus_time = '';
  receive_address = new ReceiveInfo();
  goods_info = new GoodsInfo();
  product_num = 0;
  postage = 0;
  discount = 0;
  order_number = '';
  efficient_date = '';
  transaction_account = '';
  establish_time = '';
  pay_time = '';
  refund_flow_status = 0;
  total_product_amount = 0;
  total_pay_amount = 0;
  buyer_remark = '';
  flight_info = listOf(FlightInfo);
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

export class RequestModificationOrder {
  order_id = '';
  /** Of all pieces together. */
  product_price = 0;
  postage_price = 0;
  pay_total_amount = 0;
  seller_remark = '';
}

export class RequestOrderManagementRefundList {}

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
