import { BaseResponse, listOf, ResponseText } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { RequestOrderId } from './records/Order';
import {
  RequestAddExpressInfo,
  RequestOrderManagementPendingDeliveryList,
  RequestSendNoLogisticsSend,
  ResponseGetOrderDetailByOrderID,
  ResponseOrderManagementPendingDeliveryList,
} from './ServiceMineStoreOrderManagement';

export class RequestgetOrderFlowCount {}

export class OrderFlowCount {
  /** `OrderState` */
  order_flow_s = 0;
  count = 0;
}

export class ResponsegetOrderFlowCount extends BaseResponse {
  data = listOf(OrderFlowCount);
}

/** A condition that is left at its default fits every order. */
export class RequestMultiCondition {
  order_no = '';
  phone = '';
  /** `OrderState` */
  order_flow = 0;
  order_type = 0;
  order_cre_create_time = 0;
  page_index = 0;
  page_size = 0;
}

export class OrderInfo {
  order_no = '';
  order_cre_create_time = '';
  phone = '';
  order_amount = 0;
  pay_way = 0;
  order_source = 0;
  order_flow = 0;
  order_buyer_id = '';
}

export class ResponseMultiCondition extends BaseResponse {
  data = listOf(OrderInfo);
}

const right = (title: string) => ({ title, description: '取消这个权限用户无法登录' });

/** A store's orders as the back office sees them. */
export class ServiceOrderManager extends serviceClient('serviceOrderManager', {
  GetOrderList: call(
    RequestOrderManagementPendingDeliveryList,
    ResponseOrderManagementPendingDeliveryList,
    right('获取订单列表'),
  ),
  GetOrderDetail: call(RequestOrderId, ResponseGetOrderDetailByOrderID, right('获取订单详情')),
  SendOutWithLogistics: call(RequestAddExpressInfo, BaseResponse, right('有物流发货')),
  SendOutNoLogisticsSend: call(RequestSendNoLogisticsSend, ResponseText, right('无物流发货')),
  SelectOrderTypeCount: call(
    RequestgetOrderFlowCount,
    ResponsegetOrderFlowCount,
    right('返回每种状态订单的数量'),
  ),
  SelectOrderByMultiCondition: call(
    RequestMultiCondition,
    ResponseMultiCondition,
    right('高级筛选 多个条件查询'),
  ),
}) {}
