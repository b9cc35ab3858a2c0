import { BaseResponse, ResponseText, required } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';
import { UnifyOrderServiceResponse } from '@/core/UnifyOrderServiceResponse';

export class RequestCreatePay {
  order_id = '';
  /** `PayWay` */
  pay_way = 0;
}

export class ResponseCreatePayData {
  /** For Alipay. */
  order_info = '';
  wx_order_info = new UnifyOrderServiceResponse();
}

export class ResponseCreatePay extends BaseResponse {
  data = new ResponseCreatePayData();
}

/** Without password and time it asks to pay within the password-free limit. */
export class RequestAppPay {
  order_id = '';
  password = '';
  time = '';
}

export class ResponseAppPayData {
  order_id = '';
}

/** The outcome is its `code`, a `PayErrorCode`. */
export class ResponseAppPay extends BaseResponse {
  data = new ResponseAppPayData();
}

export class RequestNonSecretPayment {
  exemption_limit = 0;
  pay_password = '';
  verify_time = '';
}

export class GetSecretPayment {
  exemption_limit = required(0);
  /** What has been paid of the limit. */
  used_exemption = 0;
  is_set_pay_password = false;
  is_exemption = false;
}

export class ResponseGetSecretPayment extends BaseResponse {
  data = new GetSecretPayment();
}

/** Switching off needs no password. */
export class RequestExemptionState {
  exemption_state = false;
  pay_password = '';
  verify_time = '';
}

export class ServiceAppPay extends serviceClient('serviceAppPay', {
  CreatePay: call(RequestCreatePay, ResponseCreatePay),
  Pay: call(RequestAppPay, ResponseAppPay),
  NonSecretPayment: call(RequestNonSecretPayment, ResponseText),
  GetSecretPayment: ask(ResponseGetSecretPayment),
  ExemptionState: call(RequestExemptionState, ResponseText),
}) {}
