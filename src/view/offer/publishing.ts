import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { AppEvents, EventNames, toast } from '@/core/events';
import { isProvided } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type RequestAddPayForOtherOrShareBill,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import type { Outcome } from '@/widget/form/submitOnce';
import { orderAndPay } from './orderActions';

export type NewOffer = Partial<RequestAddPayForOtherOrShareBill> &
  Pick<RequestAddPayForOtherOrShareBill, 'user_market_payment_type' | 'poi_id'>;

/**
 * Publishes an offer and leads on: a provider to the offers at the shop, a demander to the cashier.
 * A demand that is sent again unchanged, because it was not paid, is not published a second time.
 */
export function usePublishing() {
  const { isFocused } = useNavigation();
  const unpaid = useRef<{ terms: string; payment_id: string }>(undefined);

  return async (offer: NewOffer): Promise<Outcome> => {
    const terms = JSON.stringify(offer);
    if (unpaid.current?.terms === terms)
      return orderAndPay({ payment_id: unpaid.current.payment_id }, isFocused);

    const reply = await new ServiceMarketPayment().callAddPayForOtherOrShareBill(offer);
    if (!reply.success) return reply;
    const { payment_id, simple_shop_name: shopName } = reply.data;
    AppEvents.emit(EventNames.paymentRelease, '');
    if (!isProvided(offer.user_market_payment_type)) {
      unpaid.current = { terms, payment_id };
      return orderAndPay({ payment_id }, isFocused);
    }
    toast('添加成功');
    if (isFocused()) {
      NavigationService.gotoApplyPayShopList({ POIId: offer.poi_id[0] ?? '', shopName });
    }
    return reply;
  };
}
