import { BaseResponse, joined, listOf, ResponseText } from '@/core/records';
import { call, callOnce, serviceClient, uploadWith } from '@/core/serviceClient';
import { ClaimRegion } from './ServiceClaimAddress';

export class RequestDeleteClaimFamily {
  family_id = '';
}

export class RequestClaimFamilylist {
  create_time = 0;
}

export class ResponseClaimFamilyListData {
  id = '';
  /** The picture. */
  figure_head = '';
  name = '';
  living_place = '';
  family_contact = '';
  /** 0 stands for yes. */
  have_history_disease = 0;
  create_time = 0;
  contacts = '';
  emergency_medication = '';
  address = '';
  province = '';
  city = '';
  county = '';
  /** The claimant's, as is the phone. */
  nick_name = '';
  phone = '';
}

export class ResponseClaimFamilyList extends BaseResponse {
  data = listOf(ResponseClaimFamilyListData);
}

export class RequestClaimAddFamilylist {
  living_place = '';
  contacts = '';
  contact_phone = '';
  old_man_name = '';
  emergency_medication = '';
}

export class RequestClaimAddFamilylist_V1 extends joined(RequestClaimAddFamilylist, ClaimRegion) {}

export class RequestClaimAddFamilyOtherContact {
  id = '';
  other_contact_name = '';
  other_contact_phone = '';
  other_contact_sex = 0;
  other_contact_address = '';
}

/** Family members by their earlier service. The screens keep them with `ServiceCaseReport`. */
export class ServiceClaimFamily extends serviceClient('serviceClaimFamily', {
  DeleteClaimFamily: call(RequestDeleteClaimFamily, BaseResponse),
  GetClaimFamilyList: call(RequestClaimFamilylist, ResponseClaimFamilyList),
  PoseAddFamilyInfo: uploadWith(RequestClaimAddFamilylist, ResponseText, { isOnce: true }),
  PoseAddFamilyInfo_V1: uploadWith(RequestClaimAddFamilylist_V1, ResponseText, { isOnce: true }),
  PoseAddFamilyInfoOtherContact: callOnce(RequestClaimAddFamilyOtherContact, ResponseText),
}) {}
