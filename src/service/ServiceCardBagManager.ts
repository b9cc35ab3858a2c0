import { BaseResponse, joined, listOf, ResponseText, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';
import { CardRule, RequestAddCardRulerInfo } from './records/CardRule';

/** What a card takes part in. */
export class CardServiceSupport {
  share = false;
  pay_another = false;
  sale = false;
}

export class CardTicketList {
  id = '';
  card_use_shop = '';
  card_name = '';
  card_image = '';
  /** `CardBagType` */
  card_type = 0;
  service = new CardServiceSupport();
  time_bucket = '';
  create_time = 0;
  /** The user added the card and may change it. */
  rule_manage = false;
  card_no = '';
  /** `AccountType` of who issued the card. */
  seller_type = 0;
  /** `WriteOffType` */
  write_off_type = 0;
}

export class CardDetailInfo {
  card_use_shop = '';
  card_name = '';
  /** The plain code, for a card without `card_number`. */
  card_no = '';
  card_type = 0;
  /** Encrypted; `secret_key` holds the IV (32 characters) and the key. */
  card_number = '';
  secret_key = '';
  rule_manage = false;
  is_share = false;
  card_rule = new CardRule();
  come_from = 0;
  can_sale = false;
  is_sale = false;
  /** The activity that issued the card. */
  come_from_id = '';
  pre_review = false;
}

export class RespCardPreReview {
  /** Sharing the card waits for a review. */
  pre_review = false;
}

/** A card as its owner enters it. */
export class RequestAddCard {
  /** Set when the name was picked from the known cards. */
  card_model_id = '';
  poi_id = '';
  shop_name = '';
  card_name = '';
  /** `CardBagType` */
  card_type = 0;
  is_shared = false;
  use_number = 0;
  /** Encrypted, with its key in `secret_key`; the two always travel together. */
  card_number = '';
  secret_key = '';
  /** `UserCardBagUseRange` */
  use_range = 0;
}

export class RequestUpdateCard extends joined(
  class {
    card_id = '';
  },
  RequestAddCard,
) {}

export class ResponseAddCard extends BaseResponse {
  data = new RespCardPreReview();
}

/** Asks for cards or coupons. */
export class RequestGetCardList {
  /** The `create_time` of the last row held, 0 for the first page. */
  timestamp = 0;
}

export class ResponseGetCardList extends BaseResponse {
  data = listOf(CardTicketList);
}

export class RequestGetCardDetailInfoById {
  id = '';
}

export class ResponseGetCardDetailInfoById extends BaseResponse {
  data = new CardDetailInfo();
}

export class RequestUploadCardImage {
  card_id = '';
  /** `CardImageFrom` */
  card_from = 0;
}

export class RequestSetIsShare {
  card_id = '';
  is_share = false;
  discount = 0;
  upper_limit = 0;
  floor_limit = 0;
}

export class RequestDeleteCardById {
  card_id = '';
}

export class RequestGetAddCardInfo {
  card_id = '';
}

export class ResponseGetAddCardInfo extends BaseResponse {
  data = new RequestAddCard();
}

export class RequestEquityCouponRelease {
  store_id = '';
  activity_id = '';
  allow_number = 0;
}

/** What a successful `EquityCouponRelease` says when it handed out nothing. */
export const CouponReleaseCode = { NoneLeft: 3007, AlreadyReceived: 3033 } as const;

export class RequestGetCardByActiveIdAndUserID {
  come_from_id = '';
}

export class ServiceCardBagManager extends serviceClient('serviceCardBagManager', {
  AddCard: callOnce(RequestAddCard, ResponseAddCard),
  GetCardList: call(RequestGetCardList, ResponseGetCardList),
  GetTicketList: call(RequestGetCardList, ResponseGetCardList),
  GetCardDetailInfoById: call(RequestGetCardDetailInfoById, ResponseGetCardDetailInfoById),
  UpdateCardRulerInfo: call(RequestAddCardRulerInfo, ResponseText),
  UploadCardImage: uploadWith(RequestUploadCardImage, ResponseTexts),
  DownloadCardImage: picture,
  SetIsShare: call(RequestSetIsShare, ResponseAddCard),
  DeleteCardById: call(RequestDeleteCardById, ResponseText),
  /** What the owner entered, for changing it. */
  GetAddCardInfo: call(RequestGetAddCardInfo, ResponseGetAddCardInfo),
  UpdateCard: call(RequestUpdateCard, ResponseAddCard),
  EquityCouponRelease: call(RequestEquityCouponRelease, BaseResponse),
  GetCardByActiveIdAndUserID: call(RequestGetCardByActiveIdAndUserID, ResponseGetCardList),
}) {}
