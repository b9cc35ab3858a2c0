import { BaseResponse, joined } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';
import { DeviceReport } from './records/DeviceReport';

/** What the code in a text message is asked for. */
export const SubmitType = {
  Register: 0,
  /** The login password of somebody who is not logged in. */
  ForgetPassword: 1,
  Reset_Password: 2,
  Reset_PayPassword: 3,
  Change_PhoneNum: 4,
} as const;

export class RequestSendRegisterSMS extends joined(
  class {
    phone = '';
    /** `SubmitType` */
    user_submit_type = 0;
  },
  DeviceReport,
) {}

export class ResponseSendRegisterSMS extends BaseResponse {
  data = 0;
}

export class ServiceSMS extends serviceClient('serviceSMS', {
  SendRegisterSMS: call(RequestSendRegisterSMS, ResponseSendRegisterSMS),
}) {}
