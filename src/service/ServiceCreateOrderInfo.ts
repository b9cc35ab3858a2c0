import { dataClient, postOnce } from '@/core/dataClient';

/** Has the server note what is to be paid. */
export class ServiceCreateOrderInfo extends dataClient('serviceCreateOrderInfo', {
  callGetOrderInfo: postOnce(
    'CreateOrderInfo',
    (price = 0, pay_info = '', pay_for = '', pay_type = 0) => ({
      price,
      pay_info,
      pay_for,
      pay_type,
    }),
  ),
}) {}
