import { isOutcomeUnknown } from '@/core/records';
import { ServiceBill } from '@/service/ServiceBill';

/** An order has a bill once it is paid. Nothing when that cannot be found out now. */
export async function isPaid(orderId: string): Promise<boolean | undefined> {
  const bill = await new ServiceBill().callBillDetail({ id: orderId });
  return isOutcomeUnknown(bill) ? undefined : bill.success;
}
