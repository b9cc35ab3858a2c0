/*
 * Shows a seller's store to a viewer: its head with fans and scores, its shelves of cards and
 * tickets, and the means to follow it. The head is reached by a listing or by the seller's id, and
 * both ways end in the same reply.
 */
import {
  type RequestGetSellerSellCard,
  ServiceSellerStoreInfo,
} from '@/service/ServiceSellerStoreInfo';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { listings } from '../world/listings';
import { pageFrom } from '../world/paging';
import type { Person } from '../world/people';
import { type Store, stores } from '../world/stores';

/**
 * An uncertified owner's store is refused in the same words as a listing that is not shown.
 */
function storeOf(sellerId: string): Store {
  const store = stores.of(sellerId);
  if (!store.owner.isCertified) throw new Refusal('店铺不存在');
  return store;
}

/**
 * The reply depends on the viewer through is_concern. The scores are spread last and would replace
 * a field of the same name above.
 */
const sellerInfoOf = (store: Store, viewer: Person) => ({
  seller_id: store.ownerId,
  seller_name: store.owner.profile.nick_name,
  shop_name: store.title,
  fans_number: store.fans.size,
  is_concern: store.fans.has(viewer.id),
  user_image: store.face,
  ...store.scores,
});

/** Goods have no tab of their own, and stand with the member cards. */
function shelf({ seller_id, search_context, count }: RequestGetSellerSellCard, isTicket: boolean) {
  // Filtering comes before the page is cut, so count is the number of matching rows to skip.
  const found = listings
    .onMarket()
    .filter((one) => one.sellerId === seller_id && one.isTicket === isTicket)
    .filter((one) => one.matches(search_context));
  return pageFrom(found, count).map((listing) => ({
    store_id: listing.id,
    card_image_id: listing.cover,
    goods_use_shop: listing.heading,
    card_name: listing.name,
    card_price: listing.price,
    time_bucket: listing.validity,
  }));
}

export default serve(ServiceSellerStoreInfo, {
  GetSellerInfo({ user, request }) {
    const listing = listings.byId(request.store_id);
    // An unknown id and a listing hidden from this user are refused alike.
    if (!listing?.isShownTo(user.id)) throw new Refusal('店铺不存在');
    return sellerInfoOf(listing.store, user);
  },

  GetSellerInfoBySellerId: ({ user, request }) => sellerInfoOf(storeOf(request.seller_id), user),

  ConcernSeller({ user, request }) {
    const { fans, ownerId } = storeOf(request.seller_id);
    if (ownerId === user.id) throw new Refusal('不能关注自己的店铺');
    // Following twice or cancelling without having followed changes nothing, so a repeated request
    // leaves the count right.
    if (request.is_cancel) fans.delete(user.id);
    else fans.add(user.id);
    return { fans_count: fans.size };
  },

  GetSellerSellCard: ({ request }) => shelf(request, false),
  GetSellerSellTicket: ({ request }) => shelf(request, true),
});
