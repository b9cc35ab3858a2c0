/*
 * Answers the calls of a user's card wallet: lists, details, adding, editing, sharing, deleting
 * and taking an activity's coupon. Cards are looked up under the caller's own id, and changes to
 * one go through editable or removable first, except that ending a share asks for ownership alone.
 * What an owner types follows one path: check refuses bad input, then enter copies it, withdraws
 * approval and settles sharing. Whether a card is on sale is not read from the card but looked up
 * in listings.
 */
import { CardBagType, CardImageFrom, UserCardBagUseRange } from '@/core/enumerations';
import { isAmount } from '@/core/money';
import { validityOf } from '@/service/records/CardRule';
import {
  CouponReleaseCode,
  type RequestAddCard,
  type RequestGetCardList,
  ServiceCardBagManager,
} from '@/service/ServiceCardBagManager';
import { Refusal } from '../refusal';
import { Answer, type Call, serve } from '../serve';
import { articles } from '../world/articles';
import { cardModels } from '../world/cardModels';
import { editable, removable } from '../world/cardOffers';
import { ruleOf } from '../world/cardRules';
import { type Card, cards, typedKinds } from '../world/cards';
import { files } from '../world/files';
import { listings } from '../world/listings';
import { pageOf } from '../world/paging';
import { places } from '../world/places';

const ranges: number[] = Object.values(UserCardBagUseRange);

const isOnSale = ({ id }: Card) => listings.ofCard(id) !== undefined;

const rowOf = (card: Card) => ({
  id: card.id,
  card_use_shop: card.shop_name,
  card_name: card.card_name,
  card_image: card.image_id,
  card_type: card.card_type,
  service: { share: card.is_shared, pay_another: card.pay_another, sale: isOnSale(card) },
  time_bucket: validityOf(card.rule),
  create_time: card.time,
  rule_manage: card.rule_manage,
  card_no: card.card_no,
  seller_type: card.seller_type,
  write_off_type: card.writeOff,
});

/**
 * Called twice at set-up, once for cards and once for tickets; the inner function then handles the
 * requests.
 */
const listOf =
  (isTicket: boolean) =>
  ({ user, request }: Call<RequestGetCardList>) => {
    // Filtered before paging: a page cut from the mixed list could come out short although more of
    // this kind remained.
    const held = cards.of(user.id).filter((card) => card.isTicket === isTicket);
    return pageOf(held, ({ time }) => time, request.timestamp).map(rowOf);
  };

/** What the owner enters of a card, but for whether it is shared. */
const entryOf = (card: Omit<RequestAddCard, 'is_shared'>) => ({
  card_model_id: card.card_model_id,
  poi_id: card.poi_id,
  shop_name: card.shop_name,
  card_name: card.card_name,
  card_type: card.card_type,
  use_number: card.use_number,
  card_number: card.card_number,
  secret_key: card.secret_key,
  use_range: card.use_range,
});

/**
 * Stops at the first fault, so the order of the tests decides which message is shown. It changes
 * nothing, and both callers run it before they write.
 */
function check(card: RequestAddCard): void {
  // A known place or a known card model is enough, but the shop's name is required with either.
  const isKnown =
    places.find(card.poi_id) || cardModels.some(({ id }) => id === card.card_model_id);
  if (!isKnown || !card.shop_name.trim()) throw new Refusal('请选择正确的店铺');
  if (!card.card_name.trim()) throw new Refusal('请输入名称');
  if (!typedKinds.includes(card.card_type)) throw new Refusal('卡券类型不正确');
  if (!ranges.includes(card.use_range)) throw new Refusal('使用范围不正确');
  if (!isAmount(card.use_number)) throw new Refusal('使用次数不正确');
  // The key must match the number: with a number it is exactly 64 lowercase hex digits, without
  // one it must be empty. A key with a capital "A" is refused, and so is a key sent without a
  // number.
  const key = card.card_number ? /^[\da-f]{64}$/ : /^$/;
  if (!key.test(card.secret_key)) throw new Refusal('请输入正确的卡号');
  if (!card.is_shared) return;
  if (card.card_type !== CardBagType.CardBagType_Normal) throw new Refusal('只有会员卡可以共享');
  if (!card.card_number) throw new Refusal('请输入卡号后再共享');
}

/** Whatever its owner has typed, a reviewer sees before others do. */
function enter(card: Card, entered: RequestAddCard) {
  // entryOf leaves out is_shared, so sharing changes through cards.share alone, and that runs once
  // the new fields and the lost approval are in place.
  Object.assign(card, entryOf(entered), { isApproved: false });
  cards.share(card, entered.is_shared);
  return { pre_review: card.isInReview };
}

export default serve(ServiceCardBagManager, {
  GetCardList: listOf(false),
  GetTicketList: listOf(true),

  // An empty come_from_id marks a card without a source, so without the first test an empty
  // request would match such cards.
  GetCardByActiveIdAndUserID: ({ user, request: { come_from_id } }) =>
    cards
      .of(user.id)
      .filter((card) => come_from_id && card.come_from_id === come_from_id && !isOnSale(card))
      .map(rowOf),

  GetCardDetailInfoById({ user, request }) {
    const card = cards.own(user.id, request.id);
    // can_sale looks at the source alone, so it stays true while is_sale is true as well.
    return {
      card_use_shop: card.shop_name,
      card_name: card.card_name,
      card_no: card.card_no,
      card_type: card.card_type,
      card_number: card.card_number,
      secret_key: card.secret_key,
      rule_manage: card.rule_manage,
      is_share: card.is_shared,
      card_rule: card.rule,
      come_from: card.seller_type,
      can_sale: card.come_from_id !== '',
      is_sale: isOnSale(card),
      come_from_id: card.come_from_id,
      pre_review: card.isInReview,
    };
  },

  AddCard({ user, request }) {
    check(request);
    return enter(cards.add(user.id, { rule_manage: true }), request);
  },

  GetAddCardInfo({ user, request }) {
    const card = cards.own(user.id, request.card_id);
    return { ...entryOf(card), is_shared: card.is_shared };
  },

  UpdateCard({ user, request }) {
    const card = editable(user, request.card_id);
    check(request);
    return enter(card, request);
  },

  UpdateCardRulerInfo({ user, request }) {
    const card = editable(user, request.id);
    card.rule = ruleOf(request);
    // The card shows the rule's first picture; a rule without pictures leaves it with none.
    card.image_id = card.rule.image_id[0] ?? '';
  },

  UploadCardImage({ user, request: { card_id, card_from }, files: sent }) {
    // With this origin card_id is looked up among the caller's listings, otherwise among the
    // cards. Both calls serve as checks, as their results are dropped.
    if (card_from === CardImageFrom.CardImageFrom_Store) listings.own(user.id, card_id);
    else editable(user, card_id);
    // map also hands over the index and the array, so files.add must not gain a second parameter
    // that means something else.
    return sent.map(files.add);
  },

  SetIsShare({ user, request: { card_id, is_share } }) {
    // Sharing can always be ended, also of a card that is on sale.
    const card = is_share ? editable(user, card_id) : cards.own(user.id, card_id);
    cards.share(card, is_share);
    return { pre_review: card.isInReview };
  },

  DeleteCardById: ({ user, request }) => cards.remove(removable(user, request.card_id).id),

  EquityCouponRelease({ user, request: { store_id, activity_id } }) {
    const article = articles.findFor(user.id, activity_id);
    if (!article) throw new Refusal('活动不存在');
    const { AlreadyReceived, NoneLeft } = CouponReleaseCode;
    // A coupon already held or used up is not a Refusal but an Answer with its own code and no
    // data; 0 means it was given.
    const codes = { given: 0, held: AlreadyReceived, none: NoneLeft };
    return new Answer(undefined, codes[articles.giveCoupon(user.id, article, store_id)]);
  },
});
