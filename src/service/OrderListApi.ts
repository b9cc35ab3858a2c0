import { dataClient, post, postOnce } from '@/core/dataClient';
import { RequestGetOrderList } from './ServiceOrderList';
import { BuyerLaunchRefund } from './ServiceRefund';

export class RequestPoseApplicationRefund extends BuyerLaunchRefund {}

export class RequestPoseComment {
  id = '';
  comment = '';
  image_upload: string[] = [];
}

const byTime = (timestamp = 0) => ({ timestamp });
const byOrder = (order_id = '') => ({ order_id });

/** The older client of a buyer's orders. */
export class OrderListApi extends dataClient('serviceOrderList', {
  callGetOrderList: post('GetOrderList', (request = new RequestGetOrderList()) => request),
  callAllOrder: post('GetAllOrderList', byTime),
  callGetToBeSend: post('GetToBeSend', byTime),
  callGetToPayList: post('GetToPayList', byTime),
  /** Its time is a text, "yyyy-MM-dd hh:mm:ss". */
  callGetBeReceivedList: post('GetBeReceivedList', (timestamp = '') => ({ timestamp })),
  callToBeEvaluated: post('BeEvaluatedList', byTime),
  callCancelOrder: post('CancelOrder', byOrder),
  callConfirmReceipt: post('ConfirmReceipt', (order_id = '', pay_password = '') => ({
    order_id,
    pay_password,
  })),
  callDeleteOrder: post('DeleteOrder', byOrder),
  callReminderOrder: post('ReminderOrder', byOrder),
  callLengthenReceivingDeadline: post('LengthenReceivingDeadline', byOrder),
  callEvaluateOrder: post('EvaluateOrder', (order_id = '', evaluate_context = '') => ({
    order_id,
    evaluate_context,
  })),
  callCompleted: post('CompletedList'),
  callAfterSaleOrder: post('GetAfterSaleOrder', (create_time = '') => ({ create_time })),
  callRefundDetails: post('GetRefundDetails'),
  callApplicationForRefund: post(
    'PoseApplicationRefund',
    (request = new RequestPoseApplicationRefund()) => request,
  ),
  callOrderDetails: post('GetOrderDetailsInfo', (id = '') => ({ id })),
  callComment: postOnce('PoseComment', (request = new RequestPoseComment()) => request),
}) {}
