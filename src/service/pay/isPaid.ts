import { isOutcomeUnknown } from '@/core/records';
import { untilKnown } from '@/core/untilKnown';
import { ServiceBill } from '@/service/ServiceBill';

/** An order has a bill once it is paid. Nothing while the server does not answer. */
export const isPaid = (orderId: string) =>
  untilKnown(async () => {
    const bill = await new ServiceBill().quietly().callBillDetail({ id: orderId });
    return isOutcomeUnknown(bill) ? undefined : bill.success;
  });
