import { BaseResponse, joined, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { UserPlace } from './records/UserPlace';

/** A card that others share and that can be used nearby. */
export class ShareCardListData {
  stock_id = '';
  card_image = '';
  card_name = '';
  card_use_shop = '';
  poi_id = '';
  is_mine = false;
}

/** One of the user's own cards; `stock_id` is its id in the card bag. */
export class MyCardListData {
  stock_id = '';
  card_image = '';
  card_name = '';
  card_use_shop = '';
  poi_id = '';
}

export class NearbyData {
  store_id = '';
  card_image = '';
  card_name = '';
  /** False for the user's own card. */
  shared = false;
  poi_id = '';
}

export class ShareCardList {
  can_use_card = listOf(ShareCardListData);
  my_card = listOf(MyCardListData);
  can_use_ticket = listOf(ShareCardListData);
  my_ticket = listOf(MyCardListData);
}

export class ResponseGetShareAndMineCard extends BaseResponse {
  data = new ShareCardList();
}

export class RequestGetCanUseCard extends joined(
  class {
    search_text = '';
  },
  UserPlace,
) {}

export class ResponseGetCanUseCard extends BaseResponse {
  data = listOf(ShareCardListData);
}

/** Asks for the user's own cards or coupons. */
export class RequestGetMyCard {
  search_text = '';
  latitude = 0;
  longitude = 0;
  /** How many rows the caller already holds. */
  skip_count = 0;
}

export class ResponseGetMyCard extends BaseResponse {
  data = listOf(MyCardListData);
}

export class RequestGetShareCardInfoByShareId {
  shared_id = '';
  /** Asks for another card in place of this one; `revoke_explain` says why. */
  next = false;
  revoke_explain = '';
  poi_id = '';
}

export class ShareCardInfo {
  /** Encrypted; `secret_key` holds the IV (32 characters) and the key. Empty: no number to show. */
  card_number = '';
  secret_key = '';
  /** At this shop somebody offers to pay, or to share a bill. */
  is_payment = false;
  is_share_bill = false;
  shared_id = '';
  end = false;
  is_show_lottery = false;
}

export class ResponseGetShareCardInfo extends BaseResponse {
  data = new ShareCardInfo();
}

export class RequestGetShareCardInfoByCardBagId {
  poi_id = '';
  card_bag_id = '';
}

export class ResponseGetShareCardData extends BaseResponse {
  data = listOf(NearbyData);
}

export class ServiceShare extends serviceClient('serviceShare', {
  GetShareAndMineCard: call(UserPlace, ResponseGetShareAndMineCard),
  GetCanUseCard: call(RequestGetCanUseCard, ResponseGetCanUseCard),
  GetMyCard: call(RequestGetMyCard, ResponseGetMyCard),
  GetMyTicket: call(RequestGetMyCard, ResponseGetMyCard),
  GetShareCardInfoByShareId: call(RequestGetShareCardInfoByShareId, ResponseGetShareCardInfo),
  GetShareCardInfoByCardBagId: call(RequestGetShareCardInfoByCardBagId, ResponseGetShareCardInfo),
  GetHomeShareCard: call(UserPlace, ResponseGetShareCardData),
}) {}
