/*
 * Sells listings for points: an exchange is checked, then takes the copies, pays the seller in
 * points, records the sale and fills the buyer's bag, and since nothing here undoes a step, the
 * checks come first.
 */
import { CardBagType, UserMarketStoreType } from '@/core/enumerations';
import { mostExchanged } from '@/service/ServiceUserAccountScore';
import { Refusal } from '../refusal';
import { cards } from './cards';
import { accounts, checkCover, transfer } from './ledger';
import { listings } from './listings';

/** What the stores that sell for points have on their shelves. */
export const pointsMall = {
  id: 'points-mall',

  goods: () => listings.onMarket(UserMarketStoreType.UserMarketStoreType_Integral),

  /** Each copy becomes a card of the person's bag; goods become vouchers. All of it, or nothing. */
  exchange(personId: string, listingId: string, count: number): void {
    const listing = listings.find(listingId);
    if (!listing.isForPoints) throw new Refusal('商品不存在');
    if (count > mostExchanged) throw new Refusal(`最多兑换${mostExchanged}次`);
    listings.checkPurchase(listing, count, personId);
    const [wallet, price] = [accounts.points(personId), listing.price * count];
    // Stands before `take`, so that a wallet that is too small leaves the listing's stock as it
    // was.
    checkCover(wallet, price);

    const numbers = listings.take(listing, count, personId);
    const reason = { title: '积分兑换', description: listing.name };
    transfer(wallet, accounts.points(listing.sellerId), price, reason);
    listings.recordSale(listing, count, price);
    // The splice also shortens the listing's own list, so a later exchange starts at the next id;
    // with fewer ids than copies it yields just those.
    for (const id of listing.cardIds.splice(0, count)) cards.remove(id);
    for (let copy = 0; copy < count; copy++) {
      // The rule is cloned so that cards share none with each other or the listing. The fields
      // from `take` come last and win over those above.
      cards.add(personId, {
        card_name: listing.name,
        shop_name: listing.heading,
        card_type: listing.isGoods ? CardBagType.CardBagType_Ticket : listing.cardType,
        image_id: listing.cover,
        rule: structuredClone(listing.rule),
        discount: listing.rule.dis_count_face_value,
        seller_type: listing.store.accountType,
        come_from_id: pointsMall.id,
        ...numbers[copy],
      });
    }
  },
};
