import { dataClient, post, postForReply } from '@/core/dataClient';

/** A request that waits for a seller to grab it. Money is in fen. */
export class ApplyInfo {
  order_status = 0;
  original_amount = 0;
  reduce_amount = 0;
  service_price = 0;
  actually_paid = 0;
  remark = '';
  /** The end of the matching period. */
  effective_time = '';
}

const ofOrder = ({ order_id } = { order_id: '' }) => ({ order_id });

export class ServicePayForAnother extends dataClient('servicePayForAnother', {
  /** Answers the id of the order. */
  callBuyerApply: postForReply(
    'BuyerApply',
    (request = { original_amount: 0, reduce_amount: 0, remark: '' }) => request,
  ).giving(() => ''),
  callGetApplyInfo: post('GetApplyInfo', ofOrder).giving(() => new ApplyInfo()),
  /** Lets the matching go on for a quarter of an hour. */
  callAddMateTime: post('AddMateTime', ofOrder),
  callSellerBrowseOrderInfo: post('SellerBrowseOrderInfo', ofOrder).giving(() => new ApplyInfo()),
  callSellerRobOrder: post('SellerRobOrder', ofOrder),
}) {}
