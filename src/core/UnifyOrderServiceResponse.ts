/** A payment that the backend has prepared at WeChat; its pay host takes it as it came. */
export class UnifyOrderServiceResponse {
  appid = '';
  partnerid = '';
  prepayid = '';
  package = '';
  noncestr = '';
  timestamp = '';
  sign = '';
}
