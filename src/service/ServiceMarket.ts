import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { CardRule } from './records/CardRule';

export class RequestGetMarketGoodsList {
  /** "NO:" before a card's number finds what that card is good for. */
  search_context = '';
  /** How many rows the caller already holds. */
  count = 0;
}

export class MarketsGoodsList {
  store_id = '';
  good_image = '';
  goods_name = '';
  /** In fen. */
  good_price = 0;
  shop_name = '';
  card_use_shop = '';
  time_bucket = '';
  /** `CardBagType` */
  card_type = 0;
}

export class ResponseGetMarketGoodsList extends BaseResponse {
  data = listOf(MarketsGoodsList);
}

export class RequestGetMarketsCardInfoById {
  store_id = '';
}

export class MarketsCardInfo {
  card_use_shop = '';
  card_name = '';
  /** In fen, as is the postage. */
  sell_price = 0;
  express_fare = 0;
  place_delivery = '';
  card_image = '';
  card_rule = new CardRule();
  card_count = 0;
  is_need_logistics = false;
  is_my = false;
  is_collected = false;
  is_free_package = false;
  /** `UserMarketStoreStatus` */
  user_market_store_status = 0;
  product_description = '';
}

export class ResponseGetMarketsCardInfoById extends BaseResponse {
  data = new MarketsCardInfo();
}

export class ServiceMarket extends serviceClient('serviceMarket', {
  GetMarketGoodsList: call(RequestGetMarketGoodsList, ResponseGetMarketGoodsList),
  GetMarketsCardInfoById: call(RequestGetMarketsCardInfoById, ResponseGetMarketsCardInfoById),
}) {}
