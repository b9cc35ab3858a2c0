import { BaseResponse, listOf, ResponseText, ResponseTexts, required } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';
import { UserPlace } from './records/UserPlace';

/** What a provider's discount comes from. */
export const DiscountFrom = {
  DiscountFrom_UnSet: 0,
  DiscountFrom_Card: 1,
  DiscountFrom_Ticket: 2,
  DiscountFrom_SpecialBankCard: 3,
  DiscountFrom_SpecialIdentity: 4,
} as const;

/**
 * An offer to publish. Money is in cents; a discount is the share of the bill that is
 * left to pay, in thousandths.
 */
export class RequestAddPayForOtherOrShareBill {
  title = '';
  /** `UserMarketPaymentType` */
  user_market_payment_type = 0;
  poi_id: string[] = [];
  /** The deposit: a provider's in percent of the bill, a demander's in cents. */
  margin = 0;
  remark = '';
  images: string[] = [];
  limit_start_time = '';
  /** Empty: for ever. */
  limit_end_time = '';
  concessional_money = 0;
  concessional_discount = 0;
  /** The largest bill that the offer covers, 0 for any. */
  concessional_upper = 0;
  concessional_lower = 0;
  amount_total = 0;
  /** `HopeConcessional` */
  hope_concessional_type = 0;
  min_concessional = 0;
  min_money = 0;
  accept_pay = 0;
  /** `DiscountFrom` */
  discount_from_type = 0;
  discount_from_text = '';
  concessional_name = '';
}

export class AddPayForOtherOrShareBill {
  /** A demander's order is made for it. */
  payment_id = required('');
  simple_shop_name = '';
}

export class ResponseAddPayForOtherOrShareBill extends BaseResponse {
  data = new AddPayForOtherOrShareBill();
}

export class RequestGetShopList {
  longitude = 0;
  latitude = 0;
  search_shop_name = '';
  timestamp = 0;
  province = '';
  city = '';
  area = '';
}

export class Location {
  longitude = 0;
  latitude = 0;
}

export class GetShopList {
  /** The shop's `poi_id`. */
  id = '';
  shop_name = '';
  shop_address = '';
  is_pay_for_other = false;
  is_share_bill = false;
  max_concessional_money = 0;
  min_concessional_discount = 0;
  location = new Location();
}

export class ResponseGetShopList extends BaseResponse {
  data = listOf(GetShopList);
}

export class ResponseGetNearbyPaymentData {
  poi_id = '';
  shop_name = '';
  shop_image = '';
}

export class ResponseGetNearbyPayment extends BaseResponse {
  data = listOf(ResponseGetNearbyPaymentData);
}

export class RequestGetMarketPayForOtherByPOI {
  poi_id = '';
}

/** What is told of every offer, provided or demanded. */
class OfferSummary {
  pay_shop_name = '';
  branch_name = '';
  address_detail = '';
  concessional_name = '';
  limit_start_time = '';
  limit_end_time = '';
  margin = 0;
  remark = '';
  /** `UserMarketPaymentState` */
  status = 0;
}

/** What is told on an offer's own page. */
class OfferParticulars extends OfferSummary {
  service_charge = 0;
  poi_ids: string[] = [];
  /** In the order of `poi_ids`. */
  shop_names: string[] = [];
  is_mine = false;
}

/** An offer as lists show it. */
export class GetMarketPayForOtherByPOI extends OfferSummary {
  payment_id = '';
  user_market_payment_type = 0;
  concessional_money = 0;
  concessional_discount = 0;
  min_concessional = 0;
  hope_concessional_type = 0;
  concessional_upper = 0;
  concessional_lower = 0;
  total_amount = 0;
  timestamp = 0;
  image_ids: string[] = [];
}

export class ResponseGetMarketPayForOtherByPOI extends BaseResponse {
  data = listOf(GetMarketPayForOtherByPOI);
}

export class RequestGetProvideDetailByPaymentId {
  payment_id = '';
}

export class GetProvideDetailByPaymentId extends OfferParticulars {
  user_market_payment_type = 0;
  concessional_money = 0;
  concessional_discount = 0;
  concessional_upper = 0;
  concessional_lower = 0;
  discount_from_type = 0;
  discount_from_text = '';
}

export class ResponseGetProvideDetailByPaymentId extends BaseResponse {
  data = new GetProvideDetailByPaymentId();
}

export class RequestGetDemandDetailByPaymentId {
  payment_id = '';
}

export class GetDemandDetailByPaymentId extends OfferParticulars {
  total_amount = 0;
  accept_pay = 0;
  hope_concessional_type = 0;
  max_concessional = 0;
  image_ids: string[] = [];
}

export class ResponseGetDemandDetailByPaymentId extends BaseResponse {
  data = new GetDemandDetailByPaymentId();
}

export class RequestGetReleaseListByUserId {
  /** That of the last row held, 0 for the first page. */
  timestamp = 0;
}

export class RequestDeletePayment {
  payment_id = '';
}

export class RequestUploadBillImg {
  payment_type = 0;
}

export class ServiceMarketPayment extends serviceClient('serviceMarketPayment', {
  AddPayForOtherOrShareBill: callOnce(
    RequestAddPayForOtherOrShareBill,
    ResponseAddPayForOtherOrShareBill,
  ),
  GetShopList: call(RequestGetShopList, ResponseGetShopList),
  GetHomeNearShopList: call(UserPlace, ResponseGetNearbyPayment),
  GetMarketPayForOtherListByPOI: call(
    RequestGetMarketPayForOtherByPOI,
    ResponseGetMarketPayForOtherByPOI,
  ),
  GetProvideDetailByPaymentId: call(
    RequestGetProvideDetailByPaymentId,
    ResponseGetProvideDetailByPaymentId,
  ),
  GetDemandDetailByPaymentId: call(
    RequestGetDemandDetailByPaymentId,
    ResponseGetDemandDetailByPaymentId,
  ),
  /** The user's own offers. */
  GetReleaseListByUserId: call(RequestGetReleaseListByUserId, ResponseGetMarketPayForOtherByPOI),
  DeletePayment: call(RequestDeletePayment, ResponseText),
  UploadBillImg: uploadWith(RequestUploadBillImg, ResponseTexts),
  DownloadImage: picture,
}) {}
