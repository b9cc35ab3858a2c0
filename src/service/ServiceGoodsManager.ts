/*
 * Lets a merchant list, add and change goods, member cards and coupons, and fetches the choices
 * that the forms for them need. Each entry in the closing table pairs a request with an answer and
 * adds Chinese texts that name the permission and tell what is lost without it. Pictures and files
 * of card numbers go through upload entries of their own, apart from the calls that add an item.
 * The row class of the goods list and two of the requests come from the shop service, so a change
 * there reaches this client too.
 */
import { anyList, BaseResponse, listOf, ResponseText, ResponseTexts } from '@/core/records';
import { ask, call, callOnce, picture, serviceClient, upload } from '@/core/serviceClient';
import {
  RequestGetSellCardInfoById,
  RequestUpdateUserMarketStoreStatus,
  SellGoodsList,
} from './ServiceShopManager';

/**
 * The third page of 20 rows is `page_size` 2 with `count` 20. Both start at 0, so a caller that
 * forgets `count` asks for pages of no rows.
 */
export class RequestGetGoodsList {
  status = 0;
  /** Despite its name, the index of the page, counted from 0. */
  page_size = 0;
  good_name = '';
  /** Rows in a page. */
  count = 0;
}

/**
 * The totals come beside the rows of one page, so the length of `sell_goods_list` must not be
 * taken for any of them.
 */
export class ResponseGetGoodsListData {
  all_goods_total = 0;
  putaway_goods_total = 0;
  normal_goods_total = 0;
  un_putaway_goods_total = 0;
  check_goods_total = 0;
  not_pass_goods_total = 0;
  sell_goods_list = listOf(SellGoodsList);
}

export class ResponseGetGoodsList extends BaseResponse {
  data = new ResponseGetGoodsListData();
}

export class RequestBatchOperationGoods {
  /**
   * One `operation_type` goes with the whole list, so goods that need different operations take
   * separate requests.
   */
  store_ids: string[] = [];
  operation_type = 0;
}

export class RequestCommercialAddGoods {
  good_model_id = '';
  segments_type = '';
  goods_name = '';
  store_count = 0;
  good_price = 0;
  products_introduction = '';
  send_province = '';
  send_city = '';
  send_county = '';
  logistics_type = '';
  logistics_name = '';
  /**
   * Pictures are named by id here, not sent along: `InsertUploadGoodsImage` is a separate call
   * that has to come first for a new picture.
   */
  cover_image_id = '';
  image_ids: string[] = [];
  post_status_type = 0;
}

export class RequestCommercialAddStoreCardOrTicket {
  seller_mode_id = '';
  card_classification = '';
  card_name = '';
  internal_name = '';
  /** These three run side by side, one entry a card. */
  card_number: string[] = [];
  /**
   * Entry i belongs to `card_number[i]`. Leaving out the entry of one card would shift all later
   * ones onto the wrong card, so keep the lists equally long.
   */
  card_pass_word: string[] = [];
  secret_key: string[] = [];
  usage_count = 0;
  card_price = 0;
  effective_time_type = 0;
  offer_time = 0;
  start_time = '';
  end_time = '';
  card_type = 0;
  product_description = '';
  write_off_type = 0;
  /**
   * Going by their descriptions, `SelectShopGoodsList` and `SelectGetSellerList` supply the goods
   * and sellers to choose from when a card is limited to some of them.
   */
  can_use_ids: string[] = [];
  can_use_shop_ids: string[] = [];
  cover_image = '';
  image_ids: string[] = [];
  post_status_type = 0;
  store_count = 0;
  send_province = '';
  send_city = '';
  send_county = '';
  logistics_type = '';
  logistics_name = '';
  discount = 0;
  less_money = 0;
}

export class RequestSelectCardList {
  count = 0;
  /**
   * Paging differs from `RequestGetGoodsList`: there is no page index here, but a `skip_count`
   * next to `count`.
   */
  skip_count = 0;
  like_name = '';
}

export class ResponseSelectCardListData {
  store_id = '';
  card_name = '';
  card_image = '';
  internal_name = '';
  end_time = '';
  card_type = 0;
  card_num = 0;
  card_price = 0;
  /**
   * `anyList` is given no row class, so the shape of these rows is not declared here, unlike that
   * of lists made with `listOf`.
   */
  designation_goods = anyList();
}

export class ResponseSelectCardList extends BaseResponse {
  data = listOf(ResponseSelectCardListData);
}

/**
 * One row holds one card, while the request that adds cards wants parallel lists: rows (A, 1) and
 * (B, 2) become `card_number` [A, B] and `card_pass_word` [1, 2]. The rows have no `secret_key`.
 */
export class ResponseUploadCvsCardData {
  card_number = '';
  card_pass_word = '';
}

export class ResponseUploadCvsCard extends BaseResponse {
  data = listOf(ResponseUploadCvsCardData);
}

export class RequestGetSellerList {
  like_name = '';
}

export class ResponseGetSellerListData {
  seller_id = '';
  seller_name = '';
}

export class ResponseGetSellerList extends BaseResponse {
  data = listOf(ResponseGetSellerListData);
}

export class RequestSelectShopGoodsList {
  seller_id = '';
  like_name = '';
}

export class ResponseSelectShopGoodsListData {
  store_id = '';
  goods_name = '';
}

export class ResponseSelectShopGoodsList extends BaseResponse {
  data = listOf(ResponseSelectShopGoodsListData);
}

export class ResponseSelectGetUserCompetenceData {
  account_type = 0;
  /**
   * False until an answer says otherwise, so a user counts as having no such right before the
   * answer is in.
   */
  has_competence = false;
}

export class ResponseSelectGetUserCompetence extends BaseResponse {
  data = new ResponseSelectGetUserCompetenceData();
}

/**
 * The requests that add goods or cards have `logistics_type` and `logistics_name` but no field for
 * this id.
 */
export class ResponseSelectGetLogisticsListData {
  logistics_id = '';
  logistics_name = '';
}

export class ResponseSelectGetLogisticsList extends BaseResponse {
  data = listOf(ResponseSelectGetLogisticsListData);
}

/**
 * Close to `RequestCommercialAddGoods` but not interchangeable with it: there is no
 * `good_model_id`, and `logistics_tactics` stands where the request has `logistics_type` and
 * `logistics_name`. Copy field by field when one is filled from the other.
 */
export class ResponseSelectGoodsDetailInfoData {
  segments_type = '';
  goods_name = '';
  products_introduction = '';
  goods_no = '';
  good_price = 0;
  store_count = 0;
  end_time = '';
  write_off_type = 0;
  post_status_type = 0;
  send_province = '';
  send_city = '';
  send_county = '';
  cover_image_id = '';
  image_ids: string[] = [];
  logistics_tactics = '';
}

export class ResponseSelectGoodsDetailInfo extends BaseResponse {
  data = new ResponseSelectGoodsDetailInfoData();
}

/** A merchant's goods, member cards and coupons. */
export class ServiceGoodsManager extends serviceClient('serviceGoodsManager', {
  SelectGetGoodsList: call(RequestGetGoodsList, ResponseGetGoodsList, {
    title: '用户查询商品权限',
    description: '用户查看商品列表，取消该权限后用户将无法查看商品列表',
  }),
  UpdateBatchOperationGoods: call(RequestBatchOperationGoods, ResponseText, {
    title: '批量更新商品状态',
    description: '用户批量更新商品的上下架功能，取消该权限后用户将更新商品的上下架功能',
  }),
  InsertCommercialAddStoreGoods: callOnce(RequestCommercialAddGoods, ResponseText, {
    title: '添加市场商品',
    description: '用户添加商品到店铺，取消该权限后用户将无法添加商品',
  }),
  InsertCommercialAddStoreCardOrTicket: callOnce(
    RequestCommercialAddStoreCardOrTicket,
    ResponseText,
    {
      title: '添加会员卡和优惠券',
      description: '用户添加卡券到店铺，取消该权限后用户将无法添加卡券',
    },
  ),
  InsertUploadGoodsImage: upload(ResponseTexts, {
    title: '上传卡片图片',
    description: '上传商品图片，取消该权限后用户将无法上传商品图片',
  }),
  SelectDownloadStoreGoodsImage: {
    ...picture,
    title: '获取卡片图片',
    description: '获取卡片图片，取消该权限后用户将无法获取图片商品',
  },
  SelectCardList: call(RequestSelectCardList, ResponseSelectCardList, {
    title: '查询店铺内所有会员卡',
    description: '查询店铺内所有会员卡，取消该权限后用户将无法获取店铺内会员卡',
  }),
  InsertUploadCvsCard: upload(ResponseUploadCvsCard, {
    title: '上传卡号或者券号',
    description: '上传卡号或者券号，取消该权限后用户将无法通过上传CVS文件添加券号',
  }),
  SelectGetSellerList: call(RequestGetSellerList, ResponseGetSellerList, {
    title: '获取系统卖家列表',
    description:
      '获取系统内所有卖家用于在添加卡券时选择可用卖家，取消该权限后用户将无法为卡券选择可用卖家',
  }),
  SelectShopGoodsList: call(RequestSelectShopGoodsList, ResponseSelectShopGoodsList, {
    title: '获取用户店铺内所有商品',
    description:
      '获取用户店铺内所有商品用于在添加卡券时选择可用商品，取消该权限后用户将无法为卡券选择可用商品',
  }),
  SelectGetUserCompetence: ask(ResponseSelectGetUserCompetence, {
    title: '获取用户权限',
    description: '获取用户可操作权限，取消该权限后用户将无法获取其对店家的权限',
  }),
  SelectGetLogisticsList: ask(ResponseSelectGetLogisticsList, {
    title: '查询物流公司',
    description: '查询可用的物流公司，取消该权限后用户将无法为商品选择物流公司',
  }),
  UpdateMarketStoreStatusByStoreIdAndSellerId: call(
    RequestUpdateUserMarketStoreStatus,
    ResponseText,
    {
      title: '单个更新商品上下架状态',
      description: '单个更新商品上下架状态，取消该权限后用户将无法获更新商品上下架状态',
    },
  ),
  SelectGoodsDetailInfo: call(RequestGetSellCardInfoById, ResponseSelectGoodsDetailInfo, {
    title: '查询商品详情',
    description: '查询商品详情，取消后，用户无法查看商品详情',
  }),
}) {}
