import { BaseResponse, listOf } from '@/core/records';
import { call, picture, serviceClient } from '@/core/serviceClient';

export class RequestListSystemArticle {
  skip_number = 0;
  page_size = 0;
  create_time = 0;
}

export class ListSystemArticle {
  article_id = '';
  article_name = '';
  article_abstract = '';
  /** In nanoseconds. */
  create_time = 0;
  article_img = '';
  already_read = false;
}

export class ListSystemArticleData {
  list_system_articles = listOf(ListSystemArticle);
  totalCount = 0;
  not_read_count = 0;
}

export class ResponseListSystemArticle extends BaseResponse {
  data = new ListSystemArticleData();
}

export class RequestGetArticleDetail {
  id = '';
  share_code = '';
}

export class CouponData {
  store_id = '';
  store_type = 0;
  name = '';
  image_id = '';
  shop_name = '';
}

/** Hands out coupons to readers of an article. */
export class ActivityData {
  id = '';
  name = '';
  coupon_datas = listOf(CouponData);
  content = '';
  start_time = '';
  end_time = '';
}

export class ResponseGetArticleDetailData {
  article_id = '';
  article_html = '';
  title = '';
  author = '';
  activity_data = new ActivityData();
  view_num = 0;
  article_img = '';
  abstract = '';
}

export class ResponseGetArticleDetail extends BaseResponse {
  data = new ResponseGetArticleDetailData();
}

/** The articles of the equity nanny. */
export class ServiceUserArticle extends serviceClient('serviceUserArticle', {
  ListSystemArticle: call(RequestListSystemArticle, ResponseListSystemArticle),
  GetArticleDetail: call(RequestGetArticleDetail, ResponseGetArticleDetail),
  DownloadArticleImage: picture,
}) {}
