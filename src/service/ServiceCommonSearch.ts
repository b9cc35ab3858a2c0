/*
 * Lets the user look up kinds of card and names of goods. Each entry in the closing table ties a
 * request class to the class its answer is read into, and the result sits in that answer's `data`.
 * Cards come as a plain list, while goods names come wrapped together with a page number.
 */
import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestGetCardInfoByName {
  shop_name = '';
  card_name = '';
  /** `CardBagType` */
  card_type = 0;
}

/** A kind of card that the server knows. */
export class CardInfo {
  id = '';
  shop_name = '';
  card_name = '';
  card_type = 0;
}

export class ResponseGetCardInfoByName extends BaseResponse {
  data = listOf(CardInfo);
}

export class RequestSearchGoodsNameByLikeName {
  fuzzy_goods_name = '';
  /** Counted from 1. */
  page = 0;
}

export class GoodsNameList {
  id = '';
  goods_name = '';
}

export class ResponseSearchGoodsNameByLikeNameData {
  page = 0;
  goods_name_list = listOf(GoodsNameList);
}

export class ResponseSearchGoodsNameByLikeName extends BaseResponse {
  data = new ResponseSearchGoodsNameByLikeNameData();
}

export class ServiceCommonSearch extends serviceClient('serviceCommonSearch', {
  GetCardInfoByName: call(RequestGetCardInfoByName, ResponseGetCardInfoByName),
  SearchGoodsNameByLikeName: call(
    RequestSearchGoodsNameByLikeName,
    ResponseSearchGoodsNameByLikeName,
  ),
}) {}
