import { anyList, BaseResponse, ResponseTexts } from '@/core/records';
import { call, picture, serviceClient, upload } from '@/core/serviceClient';

export class RequestCommonGoodsDetailByCode {
  code = '';
}

export class ResponseCommonGoodsDetailData {
  id = '';
  code = '';
  /** Empty: nobody knows these goods yet. */
  goods_name = '';
  goods_image_ids: string[] = [];
  cover_image = '';
  place = '';
  unit = '';
  size = '';
  recommend_types = anyList();
  country = '';
  price = 0;
  is_collected = false;
  net_weight = '';
  quality_guarantee_period = '';
  extend_info = '';
  health_standard = '';
  execute_standard = '';
  enterprise_name = '';
  enterprise_address = '';
  enterprise_zip_code = '';
  enterprise_phone = '';
  production_address = '';
  hygiene_license = '';
}

/** Its `code` is a `DataSourceType`. */
export class ResponseCommonGoodsDetail extends BaseResponse {
  data = new ResponseCommonGoodsDetailData();
}

export class RequestCommonGoodsDetailById {
  id = '';
}

/** What a user knows of some goods. */
export class RequestUpsertGoodInfo {
  bar_code = '';
  goods_name = '';
  place = '';
  unit = '';
  size = '';
  price = 0;
  image_ids: string[] = [];
  cover_image = '';
  net_weight = '';
  extend_info = '';
  health_standard = '';
  execute_standard = '';
  /** Comes back as `enterprise_name`, the next as `enterprise_address`. */
  company_name = '';
  company_address = '';
  enterprise_zip_code = '';
  enterprise_phone = '';
  production_address = '';
  hygiene_license = '';
  quality_guarantee_period = '';
}

/** Goods known by their bar code. */
export class ServiceCommonGoods extends serviceClient('serviceCommonGoods', {
  GetCommonGoodsInfoByCode: call(RequestCommonGoodsDetailByCode, ResponseCommonGoodsDetail),
  GetCommonGoodsInfoById: call(RequestCommonGoodsDetailById, ResponseCommonGoodsDetail),
  CommonGoodsImageUpload: upload(ResponseTexts),
  /** Pictures that users uploaded. */
  GetUserDataImageData: picture,
  /** Pictures of the library itself. */
  GetCommonImageData: picture,
  UpsertGoodInfo: call(RequestUpsertGoodInfo, BaseResponse),
}) {}
