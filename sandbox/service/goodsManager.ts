/*
 * Serves the seller's side of the shop: listing, adding, moving and describing goods and cards.
 * Except for the competence query, requests go through `stores.managedBy`, so a user acts on the
 * store they manage, whose owner may be somebody else. Listings are then looked up by that store's
 * `ownerId`, not by the user's own id. Incoming fields are turned into listing fields by
 * `shippingOf` and `ruleWith`, and SelectGoodsDetailInfo turns postage back into the form in which
 * it was sent.
 */
import { CommonType, UserMarketStoreStatus } from '@/core/enumerations';
import { ListLength } from '@/core/Util';
import { CardRule } from '@/service/records/CardRule';
import { type RequestCommercialAddGoods, ServiceGoodsManager } from '@/service/ServiceGoodsManager';
import { Refusal } from '../refusal';
import { coverFirst, goodsRowOf, originFields, originOf } from '../replies/listingRecords';
import { serve } from '../serve';
import { catalogue } from '../world/catalogue';
import { files } from '../world/files';
import { type Listing, listings } from '../world/listings';
import { pageFrom } from '../world/paging';
import type { Person } from '../world/people';
import { stores } from '../world/stores';

const {
  UserMarketStoreStatus_Normal: saved,
  UserMarketStoreStatus_Rejected: rejected,
  UserMarketStoreStatus_ApplySale: inReview,
  UserMarketStoreStatus_Shelves: onShelves,
} = UserMarketStoreStatus;

/** This server's `post_status_type`. */
const Postage = { noParcel: 0, free: 1, paid: 2 };
const carriers = ['飞雁速运', '青鸟快递', '远帆物流'];

/**
 * The base set for the seller's lists: every listing of the managed store that matches the text.
 * Callers narrow it further by state or by kind.
 */
const goodsOf = (user: Person, text = '') =>
  listings.of(stores.managedBy(user).ownerId).filter((listing) => listing.matches(text));

/**
 * Looks the id up under the managed store's owner, which ties single-listing operations to that
 * store.
 */
const ownListing = (user: Person, id: string) => listings.own(stores.managedBy(user).ownerId, id);

/** Rows from an offset on; a page is never longer than a hundred. */
const rowsFrom = <Row>(rows: Row[], offset: number, count: number) =>
  pageFrom(rows, offset, Math.min(count > 0 ? count : ListLength, 100));

type Shipping = Pick<
  RequestCommercialAddGoods,
  'post_status_type' | `send_${'province' | 'city' | 'county'}`
>;

/**
 * Splits one postage number into two flags. With `noParcel` (0) `isPosted` is false; with `paid`
 * (2) `isPosted` is true and `isPostFree` false. Any other value counts as free postage.
 * SelectGoodsDetailInfo reverses this, so the two must change together.
 */
const shippingOf = (request: Shipping): Partial<Listing> => ({
  origin: originOf(request),
  isPosted: request.post_status_type !== Postage.noParcel,
  isPostFree: request.post_status_type !== Postage.paid,
});

/**
 * Starts from a fresh CardRule, so fields that are not given keep the defaults of that class.
 */
const ruleWith = (fields: Partial<CardRule>) => Object.assign(new CardRule(), fields);

export default serve(ServiceGoodsManager, {
  // The totals count everything that matches the name, whatever `status` was asked for; only the
  // page is narrowed by it.
  SelectGetGoodsList({ user, request: { status, page_size, good_name, count } }) {
    const goods = goodsOf(user, good_name);
    const inState = (state: number) => goods.filter((listing) => listing.status === state);
    // `page_size` acts as a page index counted from zero: index 2 with a count of 20 starts at row
    // 40. A `status` of 0 means all states.
    const page = rowsFrom(status ? inState(status) : goods, page_size * count, count);
    return {
      all_goods_total: goods.length,
      putaway_goods_total: inState(onShelves).length,
      normal_goods_total: inState(saved).length,
      un_putaway_goods_total: goods.length - inState(onShelves).length,
      check_goods_total: inState(inReview).length,
      not_pass_goods_total: inState(rejected).length,
      sell_goods_list: page.map(goodsRowOf),
    };
  },

  /** The operation is the `UserMarketStoreStatus` that all of them are to take. */
  UpdateBatchOperationGoods({ user, request: { store_ids, operation_type } }) {
    // Repeated ids are merged, and all ids are looked up before the first listing is moved.
    const chosen = [...new Set(store_ids)].map((id) => ownListing(user, id));
    listings.move(chosen, operation_type);
  },

  UpdateMarketStoreStatusByStoreIdAndSellerId: ({ user, request }) =>
    listings.move([ownListing(user, request.store_id)], request.update_user_market_store_status),

  // `listings.add` gives back a list, and the reply is the id of its first entry. A blank
  // `goods_name` falls back to the catalogue's name for the chosen model.
  InsertCommercialAddStoreGoods: ({ user, request }) =>
    listings.add(stores.managedBy(user), {
      kind: CommonType.CommonType_Goods,
      name: request.goods_name || catalogue.nameOf(request.good_model_id),
      price: request.good_price,
      stock: request.store_count,
      pictures: coverFirst(request.cover_image_id, request.image_ids),
      rule: ruleWith({ product_description: request.products_introduction }),
      ...shippingOf(request),
    })[0]?.id,

  // Card numbers and passwords arrive as two parallel lists paired by position, so lists of
  // unequal length are refused before anything is added. Three numbers make a stock of 3 whatever
  // `store_count` says; `store_count` applies only when no numbers are sent. Either a start or an
  // end time is enough to set `has_base`, and a positive discount or reduction sets
  // `has_discount`.
  InsertCommercialAddStoreCardOrTicket({ user, request }) {
    const store = stores.managedBy(user);
    const { card_number, secret_key, start_time, end_time, discount } = request;
    if (card_number.length !== secret_key.length) throw new Refusal('卡号信息不完整');
    return listings.add(store, {
      name: request.card_name,
      shopName: store.title,
      cardType: request.card_type,
      articleNumber: request.internal_name,
      price: request.card_price,
      stock: card_number.length || request.store_count,
      numbers: card_number.map((number, at) => ({
        card_number: number,
        secret_key: secret_key[at] ?? '',
      })),
      pictures: coverFirst(request.cover_image, request.image_ids),
      rule: ruleWith({
        has_base: start_time !== '' || end_time !== '',
        base_start_time: start_time,
        base_end_time: end_time,
        has_discount: discount > 0 || request.less_money > 0,
        discount,
        dis_count_face_value: request.less_money,
        product_description: request.product_description,
      }),
      ...shippingOf(request),
    })[0]?.id;
  },

  InsertUploadGoodsImage({ user, files: sent }) {
    stores.managedBy(user);
    return sent.map(files.add);
  },

  /** Each line of a file holds a number and, after a comma, its password. */
  InsertUploadCvsCard({ user, files: sent }) {
    stores.managedBy(user);
    // Trimming each cell also removes the carriage return of Windows line ends. A line "A1, p1"
    // becomes number A1 with password p1, "A2" gets an empty password, and blank lines are dropped
    // because their first cell is empty. Cells after the second are ignored.
    return sent
      .flatMap(({ bytes }) => new TextDecoder().decode(bytes).split('\n'))
      .map((line) => line.split(',').map((cell) => cell.trim()))
      .filter(([number]) => number)
      .map(([card_number, card_pass_word = '']) => ({ card_number, card_pass_word }));
  },

  // Offers whatever is not goods. Here `skip_count` is already an offset in rows, unlike the page
  // index of SelectGetGoodsList.
  SelectCardList({ user, request: { like_name, skip_count, count } }) {
    const offered = goodsOf(user, like_name).filter(({ isGoods }) => !isGoods);
    return rowsFrom(offered, skip_count, count).map((listing) => ({
      store_id: listing.id,
      card_name: listing.name,
      card_image: listing.cover,
      internal_name: listing.articleNumber,
      end_time: listing.rule.base_end_time,
      card_type: listing.cardType,
      card_num: listing.stock,
      card_price: listing.price,
    }));
  },

  // An empty `like_name` matches every store, since every string includes the empty one.
  SelectGetSellerList({ user, request }) {
    stores.managedBy(user);
    return stores
      .all()
      .filter(({ name }) => name.includes(request.like_name))
      .map(({ ownerId, name }) => ({ seller_id: ownerId, seller_name: name }));
  },

  // For the managed store all matching goods are listed, in any state; for another seller just
  // those on the shelves. Cards are left out in both cases.
  SelectShopGoodsList({ user, request: { seller_id, like_name } }) {
    const isOwn = stores.managedBy(user).ownerId === seller_id;
    return listings
      .of(seller_id)
      .filter((one) => one.isGoods && (isOwn || one.isOnShelves) && one.matches(like_name))
      .map(({ id, name }) => ({ store_id: id, goods_name: name }));
  },

  // Looks at the user's own store rather than the one they manage, and requires both a certified
  // user and a store that has a name.
  SelectGetUserCompetence({ user }) {
    const { accountType, name } = stores.of(user.id);
    return { account_type: accountType, has_competence: user.isCertified && name !== '' };
  },

  SelectGetLogisticsList({ user }) {
    stores.managedBy(user);
    // The ids are positions counted from 1, so the first carrier is "1" and reordering `carriers`
    // changes what an id refers to.
    return carriers.map((name, at) => ({ logistics_id: String(at + 1), logistics_name: name }));
  },

  SelectGoodsDetailInfo({ user, request }) {
    const listing = ownListing(user, request.store_id);
    // Free or paid matters only when a parcel is sent; `isPosted` is tested first below and
    // overrides it with `noParcel`.
    const postage = listing.isPostFree ? Postage.free : Postage.paid;
    return {
      goods_name: listing.name,
      products_introduction: listing.rule.product_description,
      goods_no: listing.articleNumber,
      good_price: listing.price,
      store_count: listing.stock,
      end_time: listing.rule.base_end_time,
      post_status_type: listing.isPosted ? postage : Postage.noParcel,
      ...originFields(listing),
      cover_image_id: listing.cover,
      image_ids: listing.pictures,
    };
  },
});
