/*
 * Loads cards or shops around the user's position and remembers which of the two is on show. Each
 * show function switches the view at once and starts its request without waiting, so earlier data
 * stays visible until the reply comes.
 */
import { useState } from 'react';
import {
  type ResponseGetNearbyPaymentData,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import { type NearbyData, ServiceShare } from '@/service/ServiceShare';
import { findUserPlace } from '@/service/session/findUserPlace';

/** What can be used around the user: shared member cards, and shops where others pay or share. */
export function useNearby() {
  const [showsShops, setShowsShops] = useState(false);
  // Undefined until a first successful reply, which lets the panel tell "not loaded" from "nothing
  // nearby".
  const [cards, setCards] = useState<NearbyData[]>();
  const [shops, setShops] = useState<ResponseGetNearbyPaymentData[]>();

  // Without a place no request is sent. In that case, and when the reply reports no success, the
  // former cards are kept.
  const _getShareCard = async () => {
    const place = await findUserPlace();
    const reply = place && (await new ServiceShare().callGetHomeShareCard(place));
    if (reply?.success) setCards(reply.data);
  };

  const _getPayment = async () => {
    const place = await findUserPlace();
    const reply = place && (await new ServiceMarketPayment().callGetHomeNearShopList(place));
    if (reply?.success) setShops(reply.data);
  };

  return {
    showsShops,
    cards,
    shops,
    showCards: () => {
      setShowsShops(false);
      void _getShareCard();
    },
    showOther: () => {
      // The setter does not change showsShops within this call, so the next line still sees the
      // old value: false here means that shops are about to show and have to be loaded.
      setShowsShops(!showsShops);
      void (showsShops ? _getShareCard() : _getPayment());
    },
  };
}
