import { UserMarketPaymentType } from '../../src/core/enumerations';
import { ServiceMarketPayment } from '../../src/service/ServiceMarketPayment';
import { serve } from '../serve';
import { offers } from '../world/offers';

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
});
