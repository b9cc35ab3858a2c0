import type { ResponseOrderDiscountData } from '@/service/ServiceCreateOrder';

type Ticket = Pick<ResponseOrderDiscountData, 'discount' | 'free_package'>;

/** What an order will cost, in fen. It is only shown: the server decides what is paid. */
export function orderTotal(price: number, count: number, postage: number, ticket?: Ticket): number {
  const parcel = ticket?.free_package ? 0 : postage;
  return Math.max(0, price * count + parcel - (ticket?.discount ?? 0));
}
