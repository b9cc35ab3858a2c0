import { useRef } from 'react';

import { AppEvents, EventNames, toast } from '@/core/events';
import { isProvided } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type RequestAddPayForOtherOrShareBill,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { createOrder, payOrder } from './orderActions';

export type NewOffer = Partial<RequestAddPayForOtherOrShareBill> &
  Pick<RequestAddPayForOtherOrShareBill, 'user_market_payment_type' | 'poi_id'>;

/**
 * Publishes an offer and leads on: a provider to the offers at the shop, a demander to the cashier.
 * A demand that is sent again unchanged, because it was not paid, is not published a second time.
 */
export function usePublishing() {
  const unpaid = useRef<{ terms: string; payment_id: string }>(undefined);

  return (put: () => NewOffer | Promise<NewOffer>): Promise<Outcome | undefined> => {
    let lead = () => {};

    async function send(): Promise<Outcome> {
      const offer = await put();
      const terms = JSON.stringify(offer);
      if (unpaid.current?.terms !== terms) {
        const service = new ServiceMarketPayment();
        const reply = await service.callAddPayForOtherOrShareBill(offer);
        if (!reply.success) return reply;
        AppEvents.emit(EventNames.paymentRelease, '');
        const { payment_id, simple_shop_name: shopName } = reply.data;
        if (isProvided(offer.user_market_payment_type)) {
          toast('添加成功');
          const [POIId = ''] = offer.poi_id;
          lead = () => NavigationService.gotoApplyPayShopList({ POIId, shopName });
          return reply;
        }
        unpaid.current = { terms, payment_id };
      }
      const order = await createOrder({ payment_id: unpaid.current.payment_id });
      lead = () => payOrder(order);
      return order;
    }

    return submitOnce(send, { next: () => lead() });
  };
}
