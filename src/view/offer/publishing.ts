/*
 * Publishes an offer and picks the page that follows. A provider's offer takes one request; a
 * demand takes two, first the offer and then an order for it, which leads to payment. The function
 * that `usePublishing` returns runs all of this inside `submitOnce`, while a ref keeps the last
 * published demand between attempts.
 */
import { useRef } from 'react';

import { AppEvents, EventNames, toast } from '@/core/events';
import { isProvided } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type RequestAddPayForOtherOrShareBill,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import { ApplyPayForOther } from '@/service/ServiceMarketPaymentDemand';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { useLastOrder } from '@/widget/money/useLastOrder';
import { createOrder, payOrder } from './orderActions';

/**
 * The type has to be there because it selects the path, and `poi_id` because the shop list is
 * opened from it.
 */
export type NewOffer = Partial<RequestAddPayForOtherOrShareBill> &
  Pick<RequestAddPayForOtherOrShareBill, 'user_market_payment_type' | 'poi_id'>;

async function add(offer: NewOffer) {
  const reply = await new ServiceMarketPayment().callAddPayForOtherOrShareBill(offer);
  // Emitted only when the server has taken the offer. A repeated demand skips this function, so
  // the event does not go out again for it.
  if (reply.success) AppEvents.emit(EventNames.paymentRelease, '');
  return reply;
}

/**
 * Publishes an offer and leads on: a provider to the offers at the shop, a demander to the cashier.
 * A demand that is sent again unchanged, because it was not paid, is not published a second time.
 */
export function usePublishing(onPaid?: () => void) {
  // Lives as long as the component that uses the hook. After a remount the same demand counts as
  // new.
  const unpaid = useRef<{ terms: string; payment_id: string }>(undefined);
  const order = useLastOrder(onPaid);

  async function orderFor(offer: NewOffer) {
    // Compared as text, so a change in any value that JSON keeps, such as another margin, makes a
    // new demand.
    const terms = JSON.stringify(offer);
    if (unpaid.current?.terms !== terms) {
      const reply = await add(offer);
      // There is no order yet, so an empty one gives the reply the shape of an order reply. The
      // ref is left alone, and the next attempt publishes again.
      if (!reply.success) return { ...reply, data: new ApplyPayForOther() };
      unpaid.current = { terms, payment_id: reply.data.payment_id };
    }
    return createOrder({ payment_id: unpaid.current.payment_id });
  }

  return (put: () => NewOffer | Promise<NewOffer>): Promise<Outcome | undefined> => {
    // Filled in by `send`. The arrow passed as `next` reads the variable when it is called;
    // passing `lead` itself would hand over this empty function.
    let lead = () => {};

    async function send(): Promise<Outcome> {
      const offer = await put();
      if (!isProvided(offer.user_market_payment_type)) {
        const reply = await order(() => orderFor(offer));
        if (reply.success) lead = () => payOrder(reply);
        return reply;
      }
      const reply = await add(offer);
      const [POIId = ''] = offer.poi_id;
      lead = () =>
        NavigationService.gotoApplyPayShopList({ POIId, shopName: reply.data.simple_shop_name });
      if (reply.success) toast('添加成功');
      return reply;
    }

    return submitOnce(send, { next: () => lead() });
  };
}
