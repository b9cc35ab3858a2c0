import { UserMarketPaymentType } from '@/core/enumerations';
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { type Offer, offers } from '../world/offers';
import { places } from '../world/places';

const {
  UserMarketPaymentType_PayForOther,
  UserMarketPaymentType_PayTogether,
  UserMarketPaymentType_WishPay,
  UserMarketPaymentType_WishPayTogether,
} = UserMarketPaymentType;
const forOthers: number[] = [UserMarketPaymentType_PayForOther, UserMarketPaymentType_WishPay];
const together: number[] = [
  UserMarketPaymentType_PayTogether,
  UserMarketPaymentType_WishPayTogether,
];

/** An offer as the app's lists show it. */
const listRow = (offer: Offer, { name, simple_name, address }: ResponseRadiusPOIData) => ({
  ...offer,
  payment_id: offer.id,
  pay_shop_name: simple_name,
  branch_name: name.slice(simple_name.length).replace(/[()]/g, ''),
  address_detail: address,
  total_amount: offer.amount_total,
  timestamp: offer.time,
  image_ids: offer.images,
});

export default serve(ServiceMarketPayment, {
  GetHomeNearShopList: ({ request }) =>
    offers.shopsNear(request).map(({ place }) => ({
      poi_id: place.uid,
      shop_name: place.simple_name,
    })),

  GetShopList: ({ request }) =>
    offers
      .shopsNear(request)
      .filter(({ place }) => place.name.includes(request.search_shop_name))
      .map(({ place, offers: held }) => {
        const hasKind = (kinds: number[]) =>
          held.some((offer) => kinds.includes(offer.user_market_payment_type));
        const discounts = held.map((offer) => offer.concessional_discount).filter(Boolean);
        return {
          id: place.uid,
          shop_name: place.name,
          shop_address: place.address,
          is_pay_for_other: hasKind(forOthers),
          is_share_bill: hasKind(together),
          max_concessional_money: Math.max(...held.map((offer) => offer.concessional_money)),
          min_concessional_discount: discounts.length > 0 ? Math.min(...discounts) : 0,
          location: { longitude: place.location.lng, latitude: place.location.lat },
        };
      }),

  GetMarketPayForOtherListByPOI({ request: { poi_id } }) {
    const place = places.find(poi_id);
    if (!place) throw new Refusal('店铺不存在');
    return offers.at(place.simple_name).map((offer) => listRow(offer, place));
  },
});
