import { BaseResponse, joined, listOf, ResponseText } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';

export const ClaimAddressType = { home: 0, company: 1 } as const;

export const HomeIdentity = { owner: 0, tenant: 1 } as const;

export class RequestUpdateAddressInfo {
  /** `ClaimAddressType` */
  address_type = 0;
  /** Without the region. */
  address = '';
  door_code = '';
  /** `HomeIdentity` */
  home_identity = 0;
  home_owner_sex = 0;
  company_name = '';
  /** What the claimant is at the company, in their own words. */
  company_identity = '';
  company_tele_phone = '';
  business_hours = '';
  /** The tax number. */
  company_duty_paragraph = '';
}

export class ClaimRegion {
  province = '';
  city = '';
  county = '';
}

export class RequestUpdateAddressInfo_V1 extends joined(RequestUpdateAddressInfo, ClaimRegion) {}

export class RequestGetClaimAddressDetail {
  /** That of the last row held, 0 for all. */
  create_time = 0;
}

export class ResponseGetClaimAddressDetailData extends RequestUpdateAddressInfo_V1 {
  id = '';
  home_image = '';
  company_image = '';
  create_time = 0;
  is_delete = false;
  is_stop = false;
  /** The claimant's, as is the phone. */
  nick_name = '';
  phone = '';
}

export class ResponseGetClaimAddressDetail extends BaseResponse {
  data = listOf(ResponseGetClaimAddressDetailData);
}

export class RequestDeleteClaimAddress {
  address_id = '';
}

/** The homes and companies that the user has claimed. */
export class ServiceClaimAddress extends serviceClient('serviceClaimAddress', {
  /** Always adds one. */
  UpdateAddressInfo_V1: callOnce(RequestUpdateAddressInfo_V1, ResponseText),
  GetAddressDetail: call(RequestGetClaimAddressDetail, ResponseGetClaimAddressDetail),
  DeleteClaimAddress: call(RequestDeleteClaimAddress, BaseResponse),
}) {}
