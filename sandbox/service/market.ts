/*
 * Lists what is on the market and shows one listing in detail. A search text becomes a test on
 * listings, which filters them before the page is cut. The detail adds what depends on the viewer:
 * whether the listing is theirs and whether they have collected it.
 */
import { UserMarketStoreType } from '@/core/enumerations';
import { down } from '@/core/listingMoves';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { ServiceMarket } from '@/service/ServiceMarket';
import { serve } from '../serve';
import { collections } from '../world/collections';
import { type Listing, listings } from '../world/listings';
import { pageFrom } from '../world/paging';
import { tickets } from '../world/tickets';

const byNumber = 'NO:';

/** A text, or the number of one of the person's own tickets: then what that is good for. */
function searchOf(text: string, personId: string): (listing: Listing) => boolean {
  if (!text.startsWith(byNumber)) return (listing) => listing.matches(text);
  // What follows the prefix is trimmed, so `NO: 123 ` looks for the number `123`.
  const number = text.slice(byNumber.length).trim();
  // The ticket is looked up here, once per search, and only among the person's own.
  const [ticket] = tickets.of(personId, ({ card_no }) => card_no === number);
  // If no ticket has that number, this is false for each listing and the search finds nothing.
  return (listing) => !!ticket?.isFor(listing);
}

export default serve(ServiceMarket, {
  GetMarketGoodsList: ({ user, request: { search_context, count } }) =>
    pageFrom(listings.onMarket().filter(searchOf(search_context, user.id)), count).map(
      (listing) => ({
        store_id: listing.id,
        good_image: listing.cover,
        goods_name: listing.name,
        good_price: listing.price,
        shop_name: listing.store.title,
        card_use_shop: listing.heading,
        time_bucket: listing.validity,
        card_type: listing.cardType,
      }),
    ),

  GetMarketsCardInfoById({ user, request }) {
    const listing = listings.find(request.store_id, user.id);
    const is_my = listing.sellerId === user.id;
    // Sellers looking at their own listing don't raise its count of views.
    if (!is_my) listing.views++;
    // Listings on other markets are reported as `down`, whatever their own status is.
    const isSold = listing.market === UserMarketStoreType.UserMarketStoreType_Normal;
    const source = MyRecommendSourceType.MyRecommendSourceType_Store;
    return {
      card_use_shop: listing.heading,
      card_name: listing.name,
      sell_price: listing.price,
      express_fare: listing.postage,
      place_delivery: listing.placeOfDelivery,
      card_image: listing.cover,
      card_rule: listing.rule,
      card_count: listing.stock,
      is_need_logistics: listing.isPosted,
      is_my,
      is_collected: collections.has(user.id, source, listing.id),
      is_free_package: listing.isPostFree,
      // A prize is on its game's shelves, and nobody can buy it there.
      user_market_store_status: isSold ? listing.status : down,
      product_description: listing.rule.product_description,
    };
  },
});
