/*
 * Serves the older store pages: the store as a visitor sees it, and the same store as its owner
 * runs it. Both build on one profile and one row shape, which holds listings for sale as well as
 * cards their owner offers to pay with for others. Lists are cut by the time stamp of the last row
 * the client has, so the stamp in a row and the one used for paging must come from the same
 * function. The owner's methods change listings through the shared listings store and do not edit
 * them directly.
 */
import { CardBagType, CardCouponType, UserMarketStoreStatus } from '@/core/enumerations';
import { isAmount, yuan } from '@/core/money';
import { ServiceMineStore } from '@/service/ServiceMineStore';
import { ServiceStoreIntroduce, StoreGoodsType } from '@/service/ServiceStoreIntroduce';
import { Refusal } from '../refusal';
import { pictureAddress } from '../replies/pictureAddress';
import { type Call, serve } from '../serve';
import { offerOf, unlisted } from '../world/cardOffers';
import { olderRule, ruleSummary } from '../world/cardRules';
import { type Card, cards } from '../world/cards';
import { Listing, listings } from '../world/listings';
import { messageBox } from '../world/messageBox';
import { pageAfterStamp, stampOf } from '../world/paging';
import { people } from '../world/people';
import { places } from '../world/places';
import { relations } from '../world/relations';
import { type Store, stores } from '../world/stores';

/**
 * The phone number is shown to the owner and to friends; everybody else gets an empty string and
 * still sees the rest.
 */
function profileOf(call: Call<unknown>, { owner, description }: Store) {
  const isKnown = owner === call.user || relations.areFriends(owner.id, call.user.id);
  return {
    user_photo: pictureAddress(call, owner.profile.header_image_id),
    user_name: owner.profile.nick_name,
    store_describe: description,
    turnover: listings.salesOf(owner.id).length,
    // A phone number is also what its owner signs in with.
    phone: isKnown ? owner.phone : '',
  };
}

/**
 * The class of the offer decides between the two kinds, whose names and pictures sit in different
 * fields. A card has no price and shows 0. A rule discount of 850 becomes 85, and 0 becomes 100.
 * An offer without a rule summary shows its name alone, without the colon.
 */
function rowOf(call: Call<unknown>, offer: Listing | Card) {
  const isSale = offer instanceof Listing;
  const name = isSale ? offer.name : offer.card_name;
  return {
    coupon_club_card_id: offer.id,
    coupon_club_card_image: pictureAddress(call, isSale ? offer.cover : offer.image_id),
    regulation: [name, ruleSummary(offer.rule)].filter(Boolean).join('：'),
    type_id: isSale ? StoreGoodsType.sale : StoreGoodsType.payForAnother,
    price: isSale ? offer.price : 0,
    // A rule counts in thousandths, and has 0 for the full price.
    discount: offer.rule.discount / 10 || 100,
    create_time: stampOf(offer.time),
  };
}

const forPayingOf = (personId: string) => cards.of(personId).filter((card) => card.pay_another);

const visited = serve(ServiceStoreIntroduce, {
  GetStoreIntroduceInfo(call) {
    const { provide_user_id: id, create_time } = call.request;
    const profile = profileOf(call, stores.of(id));
    const onSale = listings.onMarket().filter(({ sellerId }) => sellerId === id);
    // Both kinds are joined before paging, so that one stamp serves as the cursor for the whole
    // list.
    const page = pageAfterStamp([...onSale, ...forPayingOf(id)], create_time);
    return { ...profile, coupon_club_card_list: page.map((offer) => rowOf(call, offer)) };
  },

  ApplyPay({ user, request }) {
    const { original_price: full, discount_price: lowered } = request;
    const provider = people.find(request.user_id);
    // Searched only among the cards offered for this purpose, so a card that is not offered gets
    // the same refusal as an unknown one.
    const card = forPayingOf(provider.id).find(({ id }) => id === request.club_car_id);
    if (!card || provider === user) throw new Refusal('该卡不能代付');
    // A lowered price equal to the full one passes; only a higher one is refused.
    if (![full, lowered].every(isAmount) || lowered > full) throw new Refusal('金额不正确');
    // Applying moves no money and leaves the card as it is; the provider merely gets a message.
    messageBox.send(provider.id, {
      title: '代付申请',
      text: `${user.profile.nick_name}请你用${card.card_name}代付${yuan(lowered)}元 ${request.pay_describe}`,
    });
  },
});

/**
 * Takes the filter first and returns a handler, so the three lists of the owner differ only in
 * which listings fit.
 */
const ownOffers = (fits: (listing: Listing) => boolean) => (call: Call<{ create_time: string }>) =>
  pageAfterStamp(listings.of(call.user.id).filter(fits), call.request.create_time).map(
    (listing) => ({ ...rowOf(call, listing), stock_num: listing.stock }),
  );

/**
 * Sales for points are left out because their amounts would otherwise be added up as money.
 */
const salesOf = (sellerId: string) =>
  listings.salesOf(sellerId).filter(({ listing }) => !listing.isForPoints);

/**
 * Compares the first seven characters of both stamps, year and month, so the month turns over by
 * the same clock that the rows show.
 */
const isOfThisMonth = ({ time }: { time: number }) =>
  stampOf(time).startsWith(stampOf(Date.now()).slice(0, 'yyyy-MM'.length));

const sumOf = (sales: { amount: number }[]) => sales.reduce((sum, { amount }) => sum + amount, 0);

const owned = serve(ServiceMineStore, {
  GetMineStoreInfo: (call) => profileOf(call, stores.of(call.user.id)),
  GetStoreCoupons: ownOffers(({ isTicket }) => isTicket),
  GetStoreCard: ownOffers(({ isTicket, isGoods }) => !isTicket && !isGoods),
  GetMineSotreGoodsList: ownOffers(() => true),

  SaveStoreDescribe({ user, request }) {
    stores.own(user).description = request.store_describe;
  },

  DeleteCoupon({ user, request }) {
    const listing = listings.own(user.id, request.coupon_id);
    // The listing is moved to the deleted state and not taken out, so that sales which refer to it
    // keep their listing.
    listings.move([listing], UserMarketStoreStatus.UserMarketStoreStatus_Deleted);
  },

  GetIncoumMoneyInfo: ({ user }) => ({
    month_income: sumOf(salesOf(user.id).filter(isOfThisMonth)),
    history_income: sumOf(salesOf(user.id)),
  }),

  GetThisMonthIncomeMoneyList: ({ user, request }) =>
    pageAfterStamp(salesOf(user.id).filter(isOfThisMonth), request.create_time).map((sale) => ({
      id: sale.id,
      goods_title: sale.listing.name,
      goods_price: sale.amount,
      goods_number: sale.count,
      create_time: stampOf(sale.time),
    })),

  AddStoreCardCoupon({ user, request: card }) {
    const store = stores.own(user);
    // The shop's name comes from the known places and not from the client; an unknown place is
    // refused before anything is listed.
    const shopName = places.find(card.poi_id)?.simple_name;
    if (!shopName) throw new Refusal('请选择正确的店铺');
    const isCoupon = card.card_coupon_type === CardCouponType.CardCouponType_Coupon;
    listings.add(store, {
      name: shopName + (isCoupon ? '优惠券' : '会员卡'),
      shopName,
      cardType: isCoupon ? CardBagType.CardBagType_Ticket : CardBagType.CardBagType_Normal,
      price: card.unit_price,
      stock: card.stock_num,
      pictures: card.image_upload,
      rule: olderRule({
        base_end_time: card.useful_time,
        base_money_limit: card.amount_limitation,
        base_special_time: card.special_time,
        spec_shop_limit_name: card.special_shop,
        product_description: card.card_content,
      }),
    });
  },

  BatchAddFromCardCoupon({ user, request: { card_coupon_list: terms } }) {
    const store = stores.own(user);
    const ids = terms.map(({ id }) => id);
    // Terms and cards are matched by position, so unlisted has to return the cards in the order of
    // the ids. Each card is a single piece, hence a stock of 1.
    const offers = unlisted(user, ids).map((card, at) => ({
      ...offerOf([card]),
      price: terms[at]?.sell_price,
      stock: 1,
    }));
    // All offers go in with one call, after every card has been looked up, so a refusal there
    // lists none of them.
    listings.add(store, ...offers);
  },

  ModifyStoreCardCoupon({ user, request: card }) {
    const listing = listings.own(user.id, card.id);
    if (!isAmount(card.send_price)) throw new Refusal('邮费不正确');
    // The existing rule is spread first and only its end time is replaced, so the other limits
    // survive. Without a new picture the old ones stay. Free postage is derived from the fee,
    // which keeps the two from contradicting each other.
    listings.change(listing, {
      name: card.card_name,
      pictures: card.card_image ? [card.card_image] : listing.pictures,
      rule: olderRule({ ...listing.rule, base_end_time: card.useful_date }),
      price: card.sale_price,
      stock: card.stock_num,
      postageFee: card.send_price,
      isPostFree: card.send_price === 0,
    });
  },
});

export default [visited, owned];
