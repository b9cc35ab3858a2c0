/*
 * Serves offers to pay for others or share a bill: shops nearby, offers at a shop, details,
 * publishing and deleting. `listRow` shapes an offer for the lists, and `detailOf` builds on it
 * with the fields of a single view. Offers live in `offers`, while `trades` is touched only when
 * an offer is deleted.
 */
import { isForOther } from '@/core/offerTerms';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { offerFor } from '../world/collections';
import { files } from '../world/files';
import { type Offer, offers, shopOf } from '../world/offers';
import { trades } from '../world/offerTrades';
import { pageOf } from '../world/paging';
import type { Person } from '../world/people';
import { places } from '../world/places';

/** An offer as the app's lists show it. */
const listRow = ({ ownerId, id, time, ...terms }: Offer, shop: Offer['shop']) => ({
  ...terms,
  ...shop,
  payment_id: id,
  total_amount: terms.amount_total,
  timestamp: time,
  image_ids: terms.images,
});

/**
 * Starts from the list's row with the offer's own shop; `is_mine` is why the viewer has to be
 * passed in.
 */
const detailOf = (offer: Offer, viewer: Person) => ({
  ...listRow(offer, offer.shop),
  max_concessional: offer.min_concessional,
  service_charge: offer.serviceCharge,
  poi_ids: offer.poi_id,
  shop_names: offer.branches.map(({ name }) => name),
  is_mine: offer.ownerId === viewer.id,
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
        // A place holding both kinds of offer gets both flags: one that pays for others makes
        // `some` true, and one that doesn't makes `every` false.
        const kinds = held.map((offer) => offer.user_market_payment_type);
        // Zeros are left out, or they would always be the minimum: 0, 90 and 85 give 85. Only when
        // no discount remains does the reply say 0.
        const discounts = held.map((offer) => offer.concessional_discount).filter(Boolean);
        return {
          id: place.uid,
          shop_name: place.name,
          shop_address: place.address,
          is_pay_for_other: kinds.some(isForOther),
          is_share_bill: !kinds.every(isForOther),
          max_concessional_money: Math.max(...held.map((offer) => offer.concessional_money)),
          min_concessional_discount: discounts.length > 0 ? Math.min(...discounts) : 0,
          location: { longitude: place.location.lng, latitude: place.location.lat },
        };
      }),

  GetMarketPayForOtherListByPOI({ request: { poi_id } }) {
    // One's own card is shown anywhere, also where its shop has no branch to name.
    if (!poi_id) return [];
    const place = places.find(poi_id);
    if (!place) throw new Refusal('店铺不存在');
    const newestFirst = offers.at(place.simple_name).reverse();
    // The row names the place that was asked for, not the shop stored with the offer.
    return newestFirst.map((offer) => listRow(offer, shopOf(place)));
  },

  AddPayForOtherOrShareBill({ user, request }) {
    const { id, shop } = offers.publish(user.id, request);
    return { payment_id: id, simple_shop_name: shop.pay_shop_name };
  },

  // The detail calls differ in the side they pass to `offerFor`, here the provider's.
  GetProvideDetailByPaymentId: ({ user, request }) =>
    detailOf(offerFor(user.id, request.payment_id, 'provider'), user),

  GetDemandDetailByPaymentId: ({ user, request }) =>
    detailOf(offerFor(user.id, request.payment_id, 'demander'), user),

  GetReleaseListByUserId: ({ user, request }) =>
    pageOf(offers.of(user.id), ({ time }) => time, request.timestamp).map((offer) =>
      listRow(offer, offer.shop),
    ),

  DeletePayment({ user, request }) {
    // The offer is looked up under its owner before anything changes, and the same object then
    // serves to drop its unpaid trades.
    const offer = offers.own(user.id, request.payment_id);
    offers.remove(offer);
    trades.dropUnpaid(offer);
  },

  UploadBillImg: (call) => call.files.map(files.add),
});
