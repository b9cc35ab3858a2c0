import { anyList, BaseResponse, listOf, ResponseText, ResponseTexts } from '@/core/records';
import { ask, call, callOnce, picture, serviceClient, upload } from '@/core/serviceClient';
import { CardRule, RequestAddCardRulerInfo } from './records/CardRule';

/** A card to sell that its seller types in. Prices are in cents, in a points store in points. */
export class RequestAddCardToWarehouse {
  card_model_id = '';
  poi_id = '';
  card_name = '';
  /** `CardBagType` */
  card_type = 0;
  /** Encrypted, all with the one key in `secret_key`. */
  card_number: string[] = [];
  card_price = 0;
  card_stock = 0;
  card_discount = 0;
  secret_key = '';
  send_province = '';
  send_city = '';
  send_county = '';
  is_need_logistics = false;
  /** The first of `images`. */
  image = '';
  images: string[] = [];
  is_free_package = false;
  /** `UserMarketStoreType` */
  user_market_store_type = 0;
}

export class RequestGetSellGoodsList {
  status = 0;
  /** The `create_time` of the last row held, 0 for the first page. */
  timestamp = 0;
  /** Part of a name; empty for all. */
  good_name = '';
}

export class SellGoodsList {
  store_id = '';
  /** `CommonType` */
  goods_type = 0;
  card_use_shop = '';
  card_image = '';
  card_name = '';
  price = 0;
  sales_volume = 0;
  stock_num = 0;
  page_view = 0;
  turnover = 0;
  time_bucket = '';
  create_time = 0;
  /** `UserMarketStoreStatus` */
  status = 0;
  review = 0;
  article_number = '';
  numbering = '';
  store_position = '';
  market_store_no = '';
}

export class ResponseGetSellGoodsList extends BaseResponse {
  data = listOf(SellGoodsList);
}

export class RequestGetSellCardInfoById {
  store_id = '';
}

export class SellCardInfoById {
  image = '';
  seller_name = '';
  goods_name = '';
  card_use_shop = '';
  card_name = '';
  time_bucket = '';
  sales_volume = 0;
  to_day_page_view = 0;
  turnover = 0;
  store_count = 0;
  price = 0;
  /** `UserMarketStoreStatus` */
  card_sell_state = 0;
  send_province = '';
  send_city = '';
  send_county = '';
  is_need_logistics = false;
  /** Not every server tells this. */
  is_free_package = true;
  card_rule = new CardRule();
  image_ids: string[] = [];
  review_status = 0;
  product_description = '';
}

export class ResponseGetSellCardInfoById extends BaseResponse {
  data = new SellCardInfoById();
}

export class RequestUpdateSellCardInfoById {
  store_id = '';
  stock = 0;
  price = 0;
  /** The `UserMarketStoreStatus` asked for, -1 for no change. */
  sell_state = 0;
  send_province = '';
  send_city = '';
  send_county = '';
  is_need_logistics = false;
  is_free_package = false;
  image_id: string[] = [];
  /** The first of `image_id`. */
  cover_image = '';
}

/** Several cards of the card bag to sell; the lists run side by side, one entry a card. */
export class RequestAddCardFormCardBagToWarehouse {
  card_id: string[] = [];
  store_count: number[] = [];
  card_price: number[] = [];
  /** Province, city and county joined by commas, or a single blank. */
  place_delivery: string[] = [];
  /** 1 or 0. */
  is_need_logistics: number[] = [];
  is_free_packages: number[] = [];
}

export class RequestAddCommonGoods {
  good_model_id = '';
  store_count = 0;
  good_price = 0;
  send_province = '';
  send_city = '';
  send_county = '';
  /** The first of `image_ids`. */
  image_id = '';
  image_ids: string[] = [];
  is_need_logistics = false;
  is_free_package = false;
}

export class StoreInfo {
  user_photo = '';
  user_name = '';
  fans_num = 0;
  store_describe = '';
  phone = '';
  type = anyList();
  shop_name = '';
  shop_id = '';
}

export class ResponseMineStore extends BaseResponse {
  data = new StoreInfo();
}

export class RequestUpdateShopNameAndBusinessHour {
  shop_name = '';
  /** Hours and minutes: `08:30`. */
  open_time = '';
  close_time = '';
  is_close = false;
  shop_image = '';
}

export class MineStoreInfo {
  store_head_image = '';
  user_shop_name = '';
  fans_num = 0;
  start_time = '';
  end_time = '';
  logistics_service = 0;
  service_attitude = 0;
  is_closed = false;
}

export class ResponseMineStoreInfo extends BaseResponse {
  data = new MineStoreInfo();
}

export class RequestUpdateCommonGoods {
  store_id = '';
  /** Set when the seller picked other goods; else `name` is. */
  good_model_id = '';
  name = '';
  store_count = 0;
  good_price = 0;
  send_province = '';
  send_city = '';
  send_county = '';
  image_id = '';
  image_ids: string[] = [];
  is_need_logistics = false;
  is_free_package = false;
}

export class RequestDeleteStoreGoods {
  store_id = '';
}

export class RequestAddCardFromCardBag {
  card_bag_id: string[] = [];
  /** Of each card. */
  price = 0;
  store_count = 0;
}

export class RequestUpdateUserMarketStoreStatus {
  store_id = '';
  /** `UserMarketStoreStatus` */
  update_user_market_store_status = 0;
}

/** The user's own store. */
export class ServiceShopManager extends serviceClient('serviceShopManager', {
  AddCardToWarehouse: callOnce(RequestAddCardToWarehouse, ResponseText),
  GetSellGoodsList: call(RequestGetSellGoodsList, ResponseGetSellGoodsList),
  GetSellCardInfoById: call(RequestGetSellCardInfoById, ResponseGetSellCardInfoById),
  UpdateSellInfoById: call(RequestUpdateSellCardInfoById, ResponseText),
  AddCardFormCardBagToWarehouse: callOnce(RequestAddCardFormCardBagToWarehouse, ResponseText),
  AddCommonGoods: callOnce(RequestAddCommonGoods, ResponseText),
  UpdateSellCardRulerInfo: call(RequestAddCardRulerInfo, ResponseText),
  GetMineStoreInfo: ask(ResponseMineStore),
  UpdateShopNameAndBusinessHour: call(RequestUpdateShopNameAndBusinessHour, BaseResponse),
  MineStoreInfo: ask(ResponseMineStoreInfo),
  UploadStoreImage: upload(ResponseTexts),
  DownloadStoreImage: picture,
  UpdateCommonGoods: call(RequestUpdateCommonGoods, ResponseText),
  DeleteStoreGoods: call(RequestDeleteStoreGoods, ResponseText),
  AddCardFromCardBag: callOnce(RequestAddCardFromCardBag, ResponseText),
  UploadShopImage: upload(ResponseText),
  DownloadShopImage: picture,
  UpdateUserMarketStoreStatus: call(RequestUpdateUserMarketStoreStatus, ResponseText),
}) {}
