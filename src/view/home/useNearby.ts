import { useState } from 'react';
import { toast } from '../../core/events';
import { StateService } from '../../platform/StateService';
import type { UserPlace } from '../../service/records/UserPlace';
import {
  type ResponseGetNearbyPaymentData,
  ServiceMarketPayment,
} from '../../service/ServiceMarketPayment';
import { type NearbyData, ServiceShare } from '../../service/ServiceShare';

/** Where the user is, once that is known. */
async function findPlace(): Promise<UserPlace | undefined> {
  const { hasInit, location, detailAddress } = await StateService.getLocationData();
  if (!hasInit) return undefined;
  if (!detailAddress) {
    toast('获取位置信息失败，请稍后重试！');
    return undefined;
  }
  const { latitude, longitude } = location;
  const { province, city, district: area } = detailAddress;
  return { latitude, longitude, province, city, area };
}

/** What can be used around the user: shared member cards, and shops where others pay or share. */
export function useNearby() {
  const [showsShops, setShowsShops] = useState(false);
  const [cards, setCards] = useState<NearbyData[]>();
  const [shops, setShops] = useState<ResponseGetNearbyPaymentData[]>();

  const _getShareCard = async () => {
    const place = await findPlace();
    const reply = place && (await new ServiceShare().callGetHomeShareCard(place));
    if (reply?.success) setCards(reply.data);
  };

  const _getPayment = async () => {
    const place = await findPlace();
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
      setShowsShops(!showsShops);
      void (showsShops ? _getShareCard() : _getPayment());
    },
  };
}
