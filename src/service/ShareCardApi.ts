/*
 * Builds the request bodies of the shared-card calls from positional arguments. The default values
 * also give the arguments their types: a `coupon_id` left out goes as an empty string, a `type_id`
 * left out as 0.
 */
import { dataClient, post } from '@/core/dataClient';
import { UserPlace } from './records/UserPlace';

class ShareCouponInfo {
  regulation = '';
  club_card_number = '';
  is_used = false;
}

/** The older client of the shared cards; `ServiceShare` is the one in use. */
export class ShareCardApi extends dataClient('serviceShare', {
  callNearbyCard: post('NearbyCard', (place = new UserPlace()) => place),
  callMineCard: post('MineCard', (place = new UserPlace()) => place),
  callShareDetail: post('ShareDetail', (coupon_id = '', type_id = 0) => ({
    coupon_id,
    type_id,
  })).giving(() => new ShareCouponInfo()),
  callSetCouponUsed: post('SetCouponUsed', (coupon_id = '', type_id = 0, is_used = false) => ({
    coupon_id,
    type_id,
    is_used,
  })),
}) {}
