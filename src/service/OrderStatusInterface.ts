import { dataClient, post } from '@/core/dataClient';

export class OrderStatusInterface extends dataClient('serviceOrderList', {
  callGetOrderStatus: post('GetOrderStatus', (order_id = '') => ({ order_id })),
}) {}
