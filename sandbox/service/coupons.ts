/*
 * Manages the coupons in a user's card bag, from the upload of their pictures to their sale on the
 * market. Uploaded picture ids wait in the unsaved map until AddCoupons uses one for a new card.
 * Both sharing methods go through sell, which turns a card into a listing and applies for its
 * sale. GetCouponsDetail reads from such a listing or from the user's own card, as both carry a
 * rule.
 */
import { CardBagType, UserMarketStoreStatus } from '@/core/enumerations';
import { fenPerYuan, isAmount } from '@/core/money';
import { CouponsInterface, CouponUse } from '@/service/CouponsInterface';
import { CardRuleOptions } from '@/service/records/CardRule';
import { Refusal } from '../refusal';
import { pictureAddress } from '../replies/pictureAddress';
import { serve } from '../serve';
import { editable, offerOf, removable, unlisted } from '../world/cardOffers';
import { olderRule } from '../world/cardRules';
import { cards } from '../world/cards';
import { files } from '../world/files';
import { type Listing, listings } from '../world/listings';
import { pageAfterStamp, stampOf } from '../world/paging';
import type { Person } from '../world/people';
import { stores } from '../world/stores';
import { checkOpenPictures } from '../world/uploads';

const { forFlights, forShops } = CouponUse;

/** By person: the pictures that wait for their coupon. */
const unsaved = new Map<string, string[]>();

/** Hands a coupon of the card bag in for the market. */
function sell(user: Person, id: string, postage: number, terms: Partial<Listing>): void {
  // The postage is checked before anything is listed. A postage of 0 makes the listing post-free,
  // and 800 makes it posted with a fee of 800.
  if (!isAmount(postage)) throw new Refusal('邮费不正确');
  const shipping = { isPosted: postage > 0, isPostFree: postage === 0, postageFee: postage };
  // terms comes last, so the price, name or pictures that a caller gives replace those from the
  // card's offer. The stock is 1, because one card stands behind the listing.
  const offer = { ...offerOf(unlisted(user, [id])), stock: 1, ...shipping, ...terms };
  const added = listings.add(stores.own(user), offer);
  listings.move(added, UserMarketStoreStatus.UserMarketStoreStatus_ApplySale);
}

export default serve(CouponsInterface, {
  GetCoupons: ({ user, request }) =>
    pageAfterStamp(
      cards.of(user.id).filter(({ isTicket }) => isTicket),
      request.time,
    ).map(({ id, card_name, card_type, rule, time }) => ({
      id,
      name: card_name,
      img: rule.image_id,
      is_sell: listings.ofCard(id) !== undefined,
      club_card_context: rule.product_description,
      useful_time: rule.base_end_time,
      coupon_type: card_type === CardBagType.CardBagType_Ticket_Aircraft ? forFlights : forShops,
      time: stampOf(time),
    })),

  /** Of a coupon on the market, or of one's own. */
  GetCouponsDetail(call) {
    const { user, request } = call;
    // byId only tells whether the id belongs to a listing. Without this test, find would also be
    // asked for the ids of plain cards, which are meant to fall through to cards.own.
    const listing = listings.byId(request.id) && listings.find(request.id, user.id);
    const { rule, ...coupon } = listing ?? cards.own(user.id, request.id);
    // A rule may have fewer than two pictures; a missing side becomes an empty string.
    const [front = '', back = ''] = rule.image_id;
    return {
      shop_name: 'shopName' in coupon ? coupon.shopName : coupon.shop_name,
      express_fee: (listing?.postage ?? 0) / fenPerYuan,
      designated_population: CardRuleOptions.identityLimit[rule.spec_identity_limit],
      limit_amount: rule.base_money_limit,
      coupon_category: rule.integral_type || '通用',
      positive: pictureAddress(call, front),
      other_side: pictureAddress(call, back),
    };
  },

  AddCoupons({ user, request }) {
    const { shop_name, rule_img_id, identity } = request;
    if (!shop_name.trim()) throw new Refusal('请选择正确的店铺');
    if (rule_img_id) checkOpenPictures([rule_img_id]);
    // The picture that the coupon uses stops waiting, and the others stay for a later coupon.
    const waiting = (unsaved.get(user.id) ?? []).filter((id) => id !== rule_img_id);
    unsaved.set(user.id, waiting);
    // An identity that is not among the options has index -1, which Math.max turns into 0, the
    // first option. An empty picture id is filtered out, so the rule then has no pictures.
    return cards.add(user.id, {
      shop_name,
      card_name: `${shop_name}优惠券`,
      card_type: CardBagType.CardBagType_Ticket,
      image_id: rule_img_id,
      rule_manage: true,
      rule: olderRule({
        base_end_time: request.useful_time,
        base_money_limit: request.amount_limit,
        base_special_time: request.special_time,
        spec_shop_limit_name: request.shop_limit,
        spec_identity_limit: Math.max(0, CardRuleOptions.identityLimit.indexOf(identity)),
        image_id: [rule_img_id].filter(Boolean),
        product_description: request.coupon_content,
      }),
    }).id;
  },

  DeleteCoupons: ({ user, request }) => cards.remove(removable(user, request.id).id),

  IsSubstitute({ user, request }) {
    editable(user, request.id).pay_another = request.is_substitute;
  },

  PostCouponsIsShare({ user, request: { id, sale_price, send_price, substitute } }) {
    // sell runs first, so a refused postage leaves pay_another as it was.
    sell(user, id, send_price, { price: sale_price });
    cards.own(user.id, id).pay_another = substitute;
  },

  PostCouponsIsShareV1: ({ user, request }) =>
    sell(user, request.id, request.send_price, {
      name: request.coupons_name,
      price: request.sale_price,
      pictures: [request.coupons_image].filter(Boolean),
    }),

  UploadCouponsImg({ user, files: sent }) {
    const ids = sent.map(files.add);
    // New ids are added behind those already waiting, so several uploads can precede one
    // AddCoupons. Only the first id of this upload is answered.
    unsaved.set(user.id, [...(unsaved.get(user.id) ?? []), ...ids]);
    return ids[0];
  },

  DownloadCouponsImgNoSave: ({ user }) => unsaved.get(user.id) ?? [],
});
