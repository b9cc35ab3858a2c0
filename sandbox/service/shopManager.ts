/*
 * Answers the requests with which a seller runs a shop: its profile and hours, the pictures sent
 * for it, and the listings on sale. Requests that change a listing first fetch it by the user's id
 * together with the listing's id, then pass the new values to the shared listings. Requests that
 * add one take the seller's store from stores.own and build a partial listing for it. The checks
 * made here throw a Refusal before the store or the listings are written, so a request refused by
 * them changes nothing.
 */
import { CommonType, UserMarketStoreStatus } from '@/core/enumerations';
import { validityOf } from '@/service/records/CardRule';
import { type RequestAddCommonGoods, ServiceShopManager } from '@/service/ServiceShopManager';
import { Refusal } from '../refusal';
import { coverFirst, goodsRowOf, originFields, originOf } from '../replies/listingRecords';
import { serve } from '../serve';
import { offerOf, unlisted } from '../world/cardOffers';
import { ruleOf } from '../world/cardRules';
import { typedKinds } from '../world/cards';
import { catalogue } from '../world/catalogue';
import { files } from '../world/files';
import { type Listing, listings } from '../world/listings';
import { pageOf } from '../world/paging';
import { places } from '../world/places';
import { stores } from '../world/stores';
import { checkOpenPictures } from '../world/uploads';

/**
 * Both parts need two digits: "09:05" and "23:59" pass, "9:05" and "24:00" do not. The two times
 * of a shop are never compared, so hours that run past midnight, such as 20:00 to 02:00, are
 * accepted.
 */
const timeOfDay = /^([01]\d|2[0-3]):[0-5]\d$/;
/**
 * The sell_state with which an edit asks to leave the status of a listing alone.
 */
const unchanged = -1;

/**
 * The check looks at the merged list that coverFirst returns, not at the two inputs one by one.
 */
function picturesOf(cover: string, ids: string[]): string[] {
  const pictures = coverFirst(cover, ids);
  if (pictures.length === 0) throw new Refusal('请至少选择一张图片');
  return pictures;
}

/**
 * Shared by AddCommonGoods and UpdateCommonGoods, so both write the same fields and both refuse
 * goods without a picture. The name is left out because the two find it differently.
 */
const goodsOf = (request: RequestAddCommonGoods): Partial<Listing> => ({
  price: request.good_price,
  stock: request.store_count,
  origin: originOf(request),
  pictures: picturesOf(request.image_id, request.image_ids),
  isPosted: request.is_need_logistics,
  isPostFree: request.is_free_package,
});

export default serve(ServiceShopManager, {
  GetMineStoreInfo: ({ user }) => ({
    user_photo: user.profile.header_image_id,
    user_name: user.profile.nick_name,
    phone: user.phone,
    fans_num: stores.of(user.id).fans.size,
    shop_name: stores.of(user.id).name,
    shop_id: user.id,
  }),

  // The scores are spread last, so a score named like one of the fields before it would replace
  // that field.
  MineStoreInfo({ user }) {
    const store = stores.of(user.id);
    return {
      store_head_image: store.picture,
      user_shop_name: store.name,
      fans_num: store.fans.size,
      start_time: store.opensAt,
      end_time: store.closesAt,
      is_closed: store.isClosed,
      ...store.scores,
    };
  },

  // Every check stands before Object.assign, so a refusal cannot leave the store half updated.
  UpdateShopNameAndBusinessHour({ user, request }) {
    const store = stores.own(user);
    const { open_time: opensAt, close_time: closesAt, shop_image: picture } = request;
    // Trimming first makes a name of nothing but spaces count as empty, and the trimmed form is
    // what gets stored.
    const name = request.shop_name.trim();
    if (!name) throw new Refusal('请输入店铺名称');
    if (!timeOfDay.test(opensAt) || !timeOfDay.test(closesAt)) throw new Refusal('营业时间不正确');
    if (picture) checkOpenPictures([picture]);
    Object.assign(store, { name, opensAt, closesAt, picture, isClosed: request.is_close });
  },

  // files.add is handed over without its object, so it has to work without "this".
  UploadStoreImage: ({ files: sent }) => sent.map(files.add),
  // Stores every file that was sent but answers with the first result alone, which is undefined
  // when nothing was sent.
  UploadShopImage: ({ files: sent }) => sent.map(files.add)[0],

  // Filters by name before paging, so a page is cut from the matches and not from the whole stock.
  // The time of a listing is the cursor that request.timestamp refers to.
  GetSellGoodsList({ user, request }) {
    const found = listings.of(user.id).filter((listing) => listing.matches(request.good_name));
    return pageOf(found, ({ time }) => time, request.timestamp).map(goodsRowOf);
  },

  // Several reply fields share one source: goods_name and card_name are both the listing's name,
  // and product_description repeats a field of the rule sent next to it.
  GetSellCardInfoById({ user, request }) {
    const listing = listings.own(user.id, request.store_id);
    return {
      image: listing.cover,
      seller_name: listing.store.title,
      goods_name: listing.name,
      card_use_shop: listing.shopName,
      card_name: listing.name,
      time_bucket: listing.validity,
      sales_volume: listing.soldCount,
      turnover: listing.turnover,
      store_count: listing.stock,
      price: listing.price,
      card_sell_state: listing.status,
      ...originFields(listing),
      is_need_logistics: listing.isPosted,
      is_free_package: listing.isPostFree,
      card_rule: listing.rule,
      image_ids: listing.pictures,
      review_status: listing.review,
      product_description: listing.rule.product_description,
    };
  },

  AddCardToWarehouse({ user, request }) {
    const store = stores.own(user);
    const shop = places.find(request.poi_id);
    if (!shop) throw new Refusal('请选择正确的店铺名称');
    if (!typedKinds.includes(request.card_type)) throw new Refusal('卡券类型不正确');
    const { secret_key } = request;
    // Each number becomes a record of its own, and all of them carry the one secret_key of the
    // request. The count of these records then decides the stock: three numbers give a stock of 3
    // whatever card_stock says, and card_stock counts only when no numbers were sent.
    const numbers = request.card_number.map((card_number) => ({ card_number, secret_key }));
    listings.add(store, {
      name: request.card_name,
      shopName: shop.simple_name,
      cardType: request.card_type,
      price: request.card_price,
      stock: numbers.length || request.card_stock,
      numbers,
      origin: originOf(request),
      pictures: picturesOf(request.image, request.images),
      isPosted: request.is_need_logistics,
      isPostFree: request.is_free_package,
    });
  },

  // Makes a separate listing for each chosen card, unlike AddCardFromCardBag, which puts all
  // chosen cards into one.
  AddCardFormCardBagToWarehouse({ user, request }) {
    const store = stores.own(user);
    // The request is a set of parallel lists in which position n of each describes card n. Two
    // card ids with a single price are therefore refused, and so is any field whose length differs
    // from that of card_id.
    if (Object.values(request).some(({ length }) => length !== request.card_id.length)) {
      throw new Refusal('卡券信息不完整');
    }
    // The index of a card is used to read the other lists, so this relies on unlisted returning
    // the cards in the order of card_id with none left out.
    const offers = unlisted(user, request.card_id).map((card, at): Partial<Listing> => {
      // Every buyer after the first would pay for a card that is gone.
      if (Number(request.store_count[at]) > 1) {
        throw new Refusal(`“${card.card_name}”只有1张，库存不能大于1`);
      }
      const place = String(request.place_delivery[at]).trim();
      // The place is one text parted by commas: "a,b,c" gives province, city and county, while "a"
      // alone leaves the last two empty. A fourth part would be dropped.
      const [province = '', city = '', county = ''] = place.split(',');
      return {
        ...offerOf([card]),
        price: request.card_price[at],
        // The stock of such a listing cannot be edited later, and the card itself is one piece.
        stock: request.store_count[at] || 1,
        origin: [province, city, county],
        isPosted: request.is_need_logistics[at] === 1,
        isPostFree: request.is_free_packages[at] === 1,
      };
    });
    // Adds all listings in one call once the whole map has run, so a refusal for the third card
    // keeps the first two from being listed as well.
    listings.add(store, ...offers);
  },

  // Five chosen cards become one listing with a stock of 5, all at the same price.
  AddCardFromCardBag({ user, request: { card_bag_id, price } }) {
    const store = stores.own(user);
    const chosen = unlisted(user, card_bag_id);
    // One listing promises one validity.
    const kinds = new Set(
      chosen.map((card) => [card.shop_name, card.card_name, validityOf(card.rule)].join(' ')),
    );
    // Cards that agree in shop, name and validity yield the same text and collapse into one entry,
    // so a second entry means that the choice is mixed.
    if (kinds.size > 1) throw new Refusal('只能同时添加有效期相同的同一种卡券');
    listings.add(store, { ...offerOf(chosen), price, stock: chosen.length });
  },

  AddCommonGoods({ user, request }) {
    const name = catalogue.nameOf(request.good_model_id);
    listings.add(stores.own(user), {
      kind: CommonType.CommonType_Goods,
      name,
      ...goodsOf(request),
    });
  },

  UpdateCommonGoods({ user, request }) {
    const listing = listings.own(user.id, request.store_id);
    // Without this check the goods form could overwrite the name and pictures of a card listing.
    if (!listing.isGoods) throw new Refusal('该商品不是普通商品');
    // An empty model id keeps the present name; the other fields are replaced, so the request has
    // to carry them in full.
    const name = request.good_model_id ? catalogue.nameOf(request.good_model_id) : listing.name;
    listings.change(listing, { name, ...goodsOf(request) });
  },

  UpdateSellInfoById({ user, request }) {
    const listing = listings.own(user.id, request.store_id);
    const changes: Partial<Listing> = {
      price: request.price,
      stock: request.stock,
      origin: originOf(request),
      pictures: coverFirst(request.cover_image, request.image_id),
      isPosted: request.is_need_logistics,
      isPostFree: request.is_free_package,
    };
    const { sell_state } = request;
    // A sell_state of -1 is turned into undefined, so the number itself never reaches
    // listings.change as a status; other values go through as they are.
    listings.change(listing, changes, sell_state === unchanged ? undefined : sell_state);
  },

  UpdateSellCardRulerInfo: ({ user, request }) =>
    listings.change(listings.own(user.id, request.id), { rule: ruleOf(request) }),

  UpdateUserMarketStoreStatus({ user, request }) {
    const listing = listings.own(user.id, request.store_id);
    listings.move([listing], request.update_user_market_store_status);
  },

  // Deleting is a move to another status, made through the same listings.move as the other status
  // changes.
  DeleteStoreGoods({ user, request }) {
    const listing = listings.own(user.id, request.store_id);
    listings.move([listing], UserMarketStoreStatus.UserMarketStoreStatus_Deleted);
  },
});
