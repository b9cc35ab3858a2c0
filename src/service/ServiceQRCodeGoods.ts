import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { ClaimRegion } from './ServiceClaimAddress';

export class RequestGetQRCodeList extends ClaimRegion {
  longitude = 0;
  latitude = 0;
}

export class MarketsGoodsList {
  /** The offer's id. */
  store_id = '';
  good_image = '';
  goods_name = '';
  good_price = 0;
  shop_name = '';
  card_use_shop = '';
  /** How long it holds, in words. */
  time_bucket = '';
  /** `CardBagType` */
  card_type = 0;
}

export class ResponseGetMarketGoodsList extends BaseResponse {
  data = listOf(MarketsGoodsList);
}

/** What is on sale near the user, beside the codes of a claim. */
export class ServiceQRCodeGoods extends serviceClient('serviceQRCodeGoods', {
  GetQRCodeGoodsList: call(RequestGetQRCodeList, ResponseGetMarketGoodsList),
}) {}
