import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestSellerInfo {
  /** Something that the seller offers. */
  store_id = '';
}

export class RequestSellerInfoBySellerId {
  seller_id = '';
}

export class SellerInfo {
  seller_id = '';
  seller_name = '';
  shop_name = '';
  fans_number = 0;
  /** The viewer follows this seller. */
  is_concern = false;
  user_image = '';
  logistics_service = 0;
  service_attitude = 0;
}

export class ResponseSellerInfo extends BaseResponse {
  data = new SellerInfo();
}

export class RequestConcernSeller {
  seller_id = '';
  is_cancel = false;
}

export class ResponseConcernSellerData {
  fans_count = 0;
}

export class ResponseConcernSeller extends BaseResponse {
  data = new ResponseConcernSellerData();
}

export class RequestGetSellerSellCard {
  seller_id = '';
  search_context = '';
  /** How many rows the list holds already. */
  count = 0;
}

export class SellerCard {
  store_id = '';
  card_image_id = '';
  goods_use_shop = '';
  card_name = '';
  card_price = 0;
  time_bucket = '';
}

export class ResponseGetSellerSellCard extends BaseResponse {
  data = listOf(SellerCard);
}

/** Somebody's store as others see it. */
export class ServiceSellerStoreInfo extends serviceClient('serviceSellerStoreInfo', {
  GetSellerInfo: call(RequestSellerInfo, ResponseSellerInfo),
  GetSellerInfoBySellerId: call(RequestSellerInfoBySellerId, ResponseSellerInfo),
  ConcernSeller: call(RequestConcernSeller, ResponseConcernSeller),
  GetSellerSellCard: call(RequestGetSellerSellCard, ResponseGetSellerSellCard),
  GetSellerSellTicket: call(RequestGetSellerSellCard, ResponseGetSellerSellCard),
}) {}
