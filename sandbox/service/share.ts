/*
 * Lists the cards that others share and that can be used at a given spot, beside the person's own,
 * and shows the number of the one that is opened. Two services answer from the same card data and
 * share the row, the place check and the visibility check. For the step from one card to another,
 * the module remembers per person which were given up, and opening a card from a list clears that
 * memory.
 */
import { UserMarketPaymentType } from '@/core/enumerations';
import { type RequestGetMyCard, ServiceShare } from '@/service/ServiceShare';
import { ShareCardApi } from '@/service/ShareCardApi';
import { Refusal } from '../refusal';
import { type Call, serve } from '../serve';
import { removable } from '../world/cardOffers';
import { ruleSummary } from '../world/cardRules';
import { branchFor, type Card, cards } from '../world/cards';
import { draws } from '../world/draws';
import { offers } from '../world/offers';
import { pageFrom } from '../world/paging';
import type { Person } from '../world/people';
import { places, type Spot } from '../world/places';

/**
 * poi_id is the card's branch for the spot, and is undefined when there is none.
 */
const row = (spot: Spot, card: Card, user: Person) => ({
  stock_id: card.id,
  card_image: card.image_id,
  card_name: card.card_name,
  card_use_shop: card.shop_name,
  poi_id: branchFor(spot, card)?.uid,
  is_mine: card.ownerId === user.id,
});

/**
 * A shared card counts as usable only if it has a branch for the spot.
 */
const usableAt = (spot: Spot, user: Person) =>
  cards.sharedWith(user.id).filter((card) => branchFor(spot, card));

const matches = (text: string) => (card: Card) =>
  card.card_name.includes(text) || card.shop_name.includes(text);

/**
 * Type and text are filtered before the page is cut, so skip_count is the number of matching rows
 * that the client already has.
 */
const ownCards =
  (isTicket: boolean) =>
  ({ user, request }: Call<RequestGetMyCard>) => {
    const own = cards
      .of(user.id)
      .filter((card) => card.isTicket === isTicket)
      .filter(matches(request.search_text));
    return pageFrom(own, request.skip_count).map((card) => row(request, card, user));
  };

/** The number of a card, and what others offer at the shop where it is shown. */
function show({ id, card_number, secret_key }: Card, poiId: string) {
  // Both flags depend on the offers at the shop, not on the card. For an unknown place the lookup
  // gets an empty name instead of failing.
  const kinds = offers
    .at(places.find(poiId)?.simple_name ?? '')
    .map((offer) => offer.user_market_payment_type);
  return {
    card_number,
    secret_key,
    shared_id: id,
    is_payment: kinds.includes(UserMarketPaymentType.UserMarketPaymentType_PayForOther),
    is_share_bill: kinds.includes(UserMarketPaymentType.UserMarketPaymentType_PayTogether),
  };
}

/** By person: the cards that they have given up since they last opened one from a list. */
const givenUp = new Map<string, Set<string>>();

/** Another card for the one that is given up, of those that can be shown at the shop. */
function nextAt(poiId: string, user: Person, id: string) {
  // The card is recorded before the search, so it cannot follow itself. The set grows with each
  // step: after giving up A and then B, the search leaves out both. Once all are tried, nothing is
  // found until the set is cleared.
  const tried = (givenUp.get(user.id) ?? new Set<string>()).add(id);
  givenUp.set(user.id, tried);
  const shop = places.find(poiId);
  const spot = shop && { latitude: shop.location.lat, longitude: shop.location.lng };
  // Without a known shop the brand comes from the card that is given up, and the branch check
  // below is skipped for want of a spot.
  const brand = shop?.simple_name ?? cards.find(id)?.brand;
  return cards
    .sharedWith(user.id)
    .filter((card) => card.brand === brand && card.card_number && !tried.has(card.id))
    .find((card) => !spot || branchFor(spot, card));
}

/** The person's own, or one that others share: friends recommend theirs by its id. */
function visibleTo(user: Person, id: string): Card {
  // The person's own cards are searched as well, so an owner can open a card that is missing from
  // the shared ones.
  const own = cards.of(user.id).find((card) => card.id === id);
  const card = own ?? cards.sharedWith(user.id).find((shared) => shared.id === id);
  if (!card) throw new Refusal('该卡已不再共享');
  return card;
}

const current = serve(ServiceShare, {
  GetShareAndMineCard({ user, request }) {
    const usable = usableAt(request, user);
    const own = cards.of(user.id);
    // Own cards are listed whatever the place, unlike the usable ones, and their poi_id tells
    // whether one fits the spot.
    const rows = (list: Card[], isTicket: boolean) =>
      list.filter((card) => card.isTicket === isTicket).map((card) => row(request, card, user));
    return {
      can_use_card: rows(usable, false),
      my_card: rows(own, false),
      can_use_ticket: rows(usable, true),
      my_ticket: rows(own, true),
    };
  },

  GetCanUseCard: ({ user, request }) =>
    usableAt(request, user)
      .filter((card) => !card.isTicket)
      .filter(matches(request.search_text))
      .map((card) => row(request, card, user)),

  GetMyCard: ownCards(false),
  GetMyTicket: ownCards(true),

  GetHomeShareCard({ user, request }) {
    // Here the own cards have to fit the spot too, and they stand before the shared ones.
    const own = cards.of(user.id).filter((card) => branchFor(request, card));
    return [...own, ...usableAt(request, user)]
      .filter((card) => !card.isTicket)
      .map((card) => ({
        store_id: card.id,
        card_image: card.image_id,
        card_name: card.card_name,
        shared: card.ownerId !== user.id,
        poi_id: branchFor(request, card)?.uid,
      }));
  },

  GetShareCardInfoByShareId({ user, request: { shared_id, next, poi_id } }) {
    // Without this, cards given up during an earlier visit would stay left out of each later
    // search for another.
    if (!next) givenUp.delete(user.id);
    const card = next
      ? nextAt(poi_id, user, shared_id)
      : cards.sharedWith(user.id).find(({ id }) => id === shared_id);
    // The app has its own words for both: there is no other card, and this one is shared no more.
    if (!card && next) throw new Refusal('');
    // The bare id is a successful reply without a number, by which the app can tell that the card
    // is no longer shared.
    if (!card) return { shared_id };
    return { ...show(card, poi_id), is_show_lottery: draws.isOpen(user.id, card.id) };
  },

  // Opens the person's own cards too, whereas the handler above looks among shared ones.
  GetShareCardInfoByCardBagId: ({ user, request: { card_bag_id, poi_id } }) =>
    show(visibleTo(user, card_bag_id), poi_id),
});

const older = serve(ShareCardApi, {
  // Cards and tickets come in one list here, without the split by type that the other service
  // makes.
  NearbyCard: ({ user, request }) =>
    usableAt(request, user).map((card) => row(request, card, user)),
  MineCard: ({ user, request }) => cards.of(user.id).map((card) => row(request, card, user)),

  ShareDetail({ user, request: { coupon_id } }) {
    const { rule, card_no, isUsed } = visibleTo(user, coupon_id);
    // A typed number travels only in its envelope, for which this reply has no place.
    return { regulation: ruleSummary(rule), club_card_number: card_no, is_used: isUsed };
  },

  SetCouponUsed({ user, request: { coupon_id, is_used } }) {
    // The lookup goes through removable, not through visibleTo as for reading. The type is checked
    // before the write, so a refused card keeps its state.
    const card = removable(user, coupon_id);
    if (!card.isTicket) throw new Refusal('只有优惠券可以设置使用状态');
    card.isUsed = is_used;
  },
});

export default [current, older];
