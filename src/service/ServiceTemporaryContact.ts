import { call, serviceClient } from '@/core/serviceClient';
import { ResponseGetPersonalInfo } from './ServicePersonalInfo';

export class RequestContactSeller {
  store_id = '';
}

export class RequestContactMeetUser {
  /** The user met. */
  meet_id = '';
  obj_id = '';
  common_type = 0;
}

export class RequestContactSellerByOrder {
  order_id = '';
  /** The side that is wanted: 0 the seller, 1 the buyer. */
  contact_obj_identity = 0;
}

export class RequestContactCarOwnerByCarID {
  /** The plate's record. */
  Id_ = '';
}

export class RequestContactOwnerByFamilyID {
  family_id = '';
}

export class RequestContactSellerByPayment {
  payment_id = '';
}

/**
 * Reaches people who are no friends yet. Each call answers with the other's profile,
 * whose `user_id` is empty when there is nobody.
 */
export class ServiceTemporaryContact extends serviceClient('serviceTemporaryContact', {
  ContactSellerInMarket: call(RequestContactSeller, ResponseGetPersonalInfo),
  ContactMeetUser: call(RequestContactMeetUser, ResponseGetPersonalInfo),
  ContactSellerByOrder: call(RequestContactSellerByOrder, ResponseGetPersonalInfo),
  ContactCarOwnerByCarID: call(RequestContactCarOwnerByCarID, ResponseGetPersonalInfo),
  ContactByFamilyID: call(RequestContactOwnerByFamilyID, ResponseGetPersonalInfo),
  ContactSellerByPayment: call(RequestContactSellerByPayment, ResponseGetPersonalInfo),
}) {}
