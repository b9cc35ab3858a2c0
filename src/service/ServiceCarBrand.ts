import { anyList, BaseResponse, listOf } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';
import { UserLabel } from './ServicePersonalInfo';

/** What the claimant of a plate is to the car. */
export const CarIdentity = { undefined: 0, owner: 1, tenant: 2 } as const;

export class RequestCarBrandDetailByCodeId {
  /** The plate, or a car's code. */
  car_brand = '';
}

/** A plate and its car, as the claimant has told of them. */
class ClaimedPlate {
  id = '';
  car_brand = '';
  place = '';
  models = '';
  car_name = '';
  car_color = '';
  /** `CarIdentity` */
  identity = 0;
  contact = '';
}

/** A plate with the person who has claimed it. */
export class ScannerCarBrandRespData extends ClaimedPlate {
  claimant_labels = listOf(UserLabel);
  claimant_profession = '';
  claimant_industry = '';
  claimant_constellation = 0;
  claimant_age = 0;
  nick_name = '';
  sex = 0;
  head_image_id = '';
  self_signature = '';
  label_id = anyList();
}

export class ResponseCarBrandDetailByScanner extends BaseResponse {
  data = new ScannerCarBrandRespData();
}

export class RequestCarBrandDetailById {
  id = '';
}

/** Whether a user claims a plate or only completes what is known of the car. */
export const ScanUpdateMode = { claim: 0, commonUpdate: 1 } as const;

export class RequestUpdateCarBrandInfo {
  car_brand = '';
  car_name = '';
  place = '';
  models = '';
  /** Comes back as `car_color`. */
  color = '';
  identity = 0;
  contact = '';
  /** `ScanUpdateMode` */
  type = 0;
}

export class UpdateCarBrandInfoData {
  succ = false;
}

export class ResponseUpdateCarBrandInfo extends BaseResponse {
  data = new UpdateCarBrandInfoData();
}

export class RequestGetClaimCarBrandList {
  /** That of the last row held, 0 for the first page. */
  create_time = 0;
}

export class ResponseCarBrandDetailData extends ClaimedPlate {
  /** 0 not certified, 1 under way, 2 refused, 3 certified, 4 authorised. */
  auth_status = 0;
  /** How many move-car codes are bound to the plate. */
  bind_code_count = 0;
  create_time = 0;
}

export class ResponseCarBrandList extends BaseResponse {
  data = listOf(ResponseCarBrandDetailData);
}

export class RequestDeleteCarBrand {
  id = '';
}

/** Binds a move-car code to a claimed plate. */
export class RequestCarBrandBindSmallProgram {
  /** The code. */
  scene = '';
  scene_label = '';
  car_brand_id = '';
}

export class RequestCarBrandGetBindSmallProgram {
  car_brand_id = '';
}

export class ResponseCarBrandGetBindSmallProgramData {
  scene = '';
  scene_label = '';
}

export class ResponseCarBrandGetBindSmallProgram extends BaseResponse {
  data = listOf(ResponseCarBrandGetBindSmallProgramData);
}

export class RequestCarBrandRemoveBindSmallProgram {
  scene = '';
  car_brand_id = '';
}

export class ServiceCarBrand extends serviceClient('serviceCarBrand', {
  GetCarBrandDetailByCodeId: call(RequestCarBrandDetailByCodeId, ResponseCarBrandDetailByScanner),
  GetCarBrandDetailById: call(RequestCarBrandDetailById, ResponseCarBrandDetailByScanner),
  UpdateCarBrandInfo: callOnce(RequestUpdateCarBrandInfo, ResponseUpdateCarBrandInfo, {
    isOnce: ({ type }) => type === ScanUpdateMode.claim,
  }),
  GetClaimCarBrandList: call(RequestGetClaimCarBrandList, ResponseCarBrandList),
  DeleteCarBrand: call(RequestDeleteCarBrand, BaseResponse),
  BindSmallProgram: call(RequestCarBrandBindSmallProgram, BaseResponse),
  GetCardBrandBindSmallProgram: call(
    RequestCarBrandGetBindSmallProgram,
    ResponseCarBrandGetBindSmallProgram,
  ),
  DeleteCardBrandBindSmallProgram: call(RequestCarBrandRemoveBindSmallProgram, BaseResponse),
}) {}
