/*
 * Gives a buyer the calls for orders already placed: listing, details, cancelling, receipt,
 * reviews and after-sale cases. `GetOrderList` is paged by sending back a row's `timestamp`, and
 * the row's `order_id` names the order in later requests. Review pictures are uploaded by order
 * through `EvaluateImage`, separately from the review. Encrypted virtual goods are fetched by a
 * call of their own.
 */
import { BaseResponse, listOf, ResponseText, ResponseTexts } from '@/core/records';
import { ask, call, callOnce, serviceClient, uploadWith } from '@/core/serviceClient';
import { FlightInfo, OrderParticulars, OrderSummary, RequestOrderId } from './records/Order';

export class RequestGetOrderList {
  /** `QueryOrderStatus` */
  order_status = 0;
  /** Of the last row held, 0 for the first page. */
  timestamp = 0;
}

/** A row of a buyer's list. */
export class OrderList extends OrderSummary {
  order_id = '';
  /** `OrderState` */
  order_status = 0;
  seller_shop_name = '';
  seller_shop_image = '';
  seller_shop_id = '';
  usef_time = '';
  express_number = '';
  /**
   * The last row's value goes into the next `RequestGetOrderList`, so the rows have to be kept in
   * the order received.
   */
  timestamp = 0;
  flight_info = listOf(FlightInfo);
}

export class ResponseGetOrderList extends BaseResponse {
  data = listOf(OrderList);
}

export class RequestConfirmReceipt {
  order_id = '';
  /** The digest, and the time that went into it. */
  pay_password = '';
  /**
   * Has to be the very time used for the digest in `pay_password`; a fresh one taken when sending
   * would no longer match it.
   */
  verify_time = '';
}

export class RequestEvaluateOrder {
  order_id = '';
  evaluate_context = '';
  evaluate_image: string[] = [];
  is_anonymity = false;
  /** Hearts from 1 to 5; 0 when none was chosen. */
  logistics_service = 0;
  service_attitude = 0;
}

/**
 * The time is a number here, while the after-sale rows give `create_time` as text, so a row's
 * value needs converting before it can be sent.
 */
export class RequestOrderListByTime {
  timestamp = 0;
}

export class ResponseAfterSaleData {
  id = '';
  order_status = 0;
  shop_name = '';
  goods_image = '';
  goods_title = '';
  goods_content = '';
  useful_time = '';
  after_sale_reason = '';
  create_time = '';
}

export class ResponseAfterSale extends BaseResponse {
  data = listOf(ResponseAfterSaleData);
}

export class ResponseRefundDetailsData {
  id = '';
  /** With `hour` and `minute`: the time that the seller has left. */
  day = 0;
  /**
   * The three are parts of one span and have to be added up: 1, 2 and 30 mean 1 day, 2 hours and
   * 30 minutes, or 1590 minutes in all.
   */
  hour = 0;
  minute = 0;
  price = 0;
  application_time = '';
}

/**
 * A list, because `GetRefundDetails` is asked without naming an order; the rows are told apart by
 * `id`.
 */
export class ResponseRefundDetails extends BaseResponse {
  data = listOf(ResponseRefundDetailsData);
}

/**
 * The key is `id` here, not `order_id` as in confirming or evaluating, so those requests cannot be
 * reused for the details.
 */
export class RequestOrderDetails {
  id = '';
}

export class ResponseOrderDetailsData extends OrderParticulars {
  seller_shop_name = '';
  seller_shop_image = '';
  seller_shop_id = '';
  usef_time = '';
  create_time = '';
}

export class ResponseOrderDetails extends BaseResponse {
  data = new ResponseOrderDetailsData();
}

export class RequestSetRandomAndWishAddress {
  order_id = '';
  receiver_address_id = '';
  buyer_remark = '';
}

/** Virtual goods as their seller's phone has encrypted them. */
export class ResponseGetVirtualMessageByOrderIdAndUserData {
  /** `VirtualType` */
  type = 0;
  data = '';
  /**
   * The seller's request spells this `secret_key`; code that handles both records has to map the
   * name.
   */
  secretKey = '';
}

export class ResponseGetVirtualMessageByOrderIdAndUser extends BaseResponse {
  data = new ResponseGetVirtualMessageByOrderIdAndUserData();
}

export class RequestComment {
  id = '';
  comment = '';
  image_upload = '';
}

/** The orders of a buyer. */
export class ServiceOrderList extends serviceClient('serviceOrderList', {
  GetOrderList: call(RequestGetOrderList, ResponseGetOrderList),
  CancelOrder: call(RequestOrderId, ResponseText),
  ConfirmReceipt: call(RequestConfirmReceipt, ResponseText),
  DeleteOrder: call(RequestOrderId, ResponseText),
  EvaluateOrder: call(RequestEvaluateOrder, ResponseText),
  EvaluateImage: uploadWith(RequestOrderId, ResponseTexts),
  GetAfterSaleOrder: call(RequestOrderListByTime, ResponseAfterSale),
  GetRefundDetails: ask(ResponseRefundDetails),
  GetOrderDetailsInfo: call(RequestOrderDetails, ResponseOrderDetails),
  SetRandomAndWishAddress: call(RequestSetRandomAndWishAddress, ResponseText),
  GetVirtualMessageByOrderIdAndUser: call(
    RequestOrderId,
    ResponseGetVirtualMessageByOrderIdAndUser,
  ),
  PoseComment: callOnce(RequestComment, ResponseText),
}) {}
