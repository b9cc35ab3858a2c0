import { dataClient, link, post, postFile, postOnce } from '@/core/dataClient';

/** What a coupon is spent on: its `coupon_type`. */
export const CouponUse = { forFlights: 0, forShops: 1 } as const;

class CouponDetailInfo {
  shop_name = '';
  /** These two are shown as they come, so they travel in yuan. */
  express_fee = 0;
  limit_amount = '';
  designated_population = '';
  coupon_category = '';
  /** The addresses of the pictures of its front and back. */
  positive = '';
  other_side = '';
}

const byId = (id = '') => ({ id });

/** The coupons of the older card bag. Prices are in fen. */
export class CouponsInterface extends dataClient('serviceCoupons', {
  /** Whether its owner pays with it for others. */
  callIsSubstitute: post('IsSubstitute', (is_substitute = false, id = '') => ({
    id,
    is_substitute,
  })),
  callGetCoupons: post('GetCoupons', (time = '') => ({ time })),
  callDeleteCoupons: post('DeleteCoupons', byId),
  callGetCouponsDetail: post('GetCouponsDetail', byId).giving(() => new CouponDetailInfo()),
  callPostCouponsIsShare: post(
    'PostCouponsIsShare',
    (id = '', sale_price = 0, send_price = 0, share_time = '', substitute = false) => ({
      id,
      sale_price,
      send_price,
      share_time,
      substitute,
    }),
  ),
  callPostCouponsIsDhareV1: post(
    'PostCouponsIsShareV1',
    (
      id = '',
      coupons_name = '',
      coupons_image = '',
      useful_date = '',
      coupons_type = 0,
      send_price = 0,
      sale_price = 0,
      trade_type = 0,
    ) => ({
      id,
      coupons_name,
      coupons_image,
      useful_date,
      coupons_type,
      send_price,
      sale_price,
      trade_type,
    }),
  ),
  callAddCoupons: postOnce(
    'AddCoupons',
    (
      shop_name = '',
      coupon_content = '',
      useful_time = '',
      coupon_type = 0,
      amount_limit = '',
      shop_limit = '',
      identity = '',
      special_time = '',
      rule_img_id = '',
      _addType = 0,
    ) => ({
      shop_name,
      coupon_content,
      useful_time,
      coupon_type,
      rule_img_id,
      amount_limit,
      shop_limit,
      identity,
      special_time,
    }),
  ),
  callUploadCouponsImg: postFile('UploadCouponsImg'),
  urlDownloadCouponsImg: link('DownloadCouponsImg'),
  /** The pictures that were uploaded, but belong to no coupon yet. */
  callDownloadCouponsImgNoSave: post('DownloadCouponsImgNoSave'),
}) {}
