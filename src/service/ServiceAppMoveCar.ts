import { BaseResponse } from '@/core/records';
import { call, callOnce, serviceClient } from '@/core/serviceClient';

export class RequestMoveCarByApp {
  /** The plate's record. */
  car_brand_id = '';
}

/** What an owner answers to somebody whose way the car blocks. */
export const MoveCarAnswer = { Now: 0, Later: 1, Cannot: 2 } as const;

export class RequestReadMoveCarMess {
  /** The push message that is answered. */
  message_id = '';
  /** Who asked. */
  user_id = '';
  /** `MoveCarAnswer`; the last two need a reason. */
  type = 0;
  reason = '';
}

export class RequestAPPGetCarInfoMoveCar {
  /** Longitude and latitude, joined by a comma. */
  user_location = '';
  /** What the scanned code says. */
  url = '';
}

export class ResponseGetCarInfoMoveCarData {
  car_brand_id = '';
  car_brand = '';
  title = '';
  /** How long the user must wait before asking again. */
  wait_second = 0;
  authenticationed = false;
}

export class ResponseAPPGetCarInfoMoveCar extends BaseResponse {
  data = new ResponseGetCarInfoMoveCarData();
}

/** The reply code of `GetCarInfo` for a code that belongs to no car. */
export const codeBoundToNoCar = 9;

export class ServiceAppMoveCar extends serviceClient('serviceAppMoveCar', {
  MoveCarByApp: call(RequestMoveCarByApp, BaseResponse),
  ReadMoveCarMess: callOnce(RequestReadMoveCarMess, BaseResponse),
  GetCarInfo: call(RequestAPPGetCarInfoMoveCar, ResponseAPPGetCarInfoMoveCar),
}) {}
