import { LQUrl } from '@/core/config';
import { BaseResponse } from '@/core/records';
import { ask, serviceClient } from '@/core/serviceClient';

export class ResponseDataGenerateUserSig {
  sig = '';
  effect_time = '';
}

export class ResponseRegisterTLS extends BaseResponse {
  data = new ResponseDataGenerateUserSig();
}

export class ResponseSigAndEfficeTime {
  user_new_sig = '';
  effect_time = '';
}

export class ResponseUpdateUserSigIdentity extends BaseResponse {
  data = new ResponseSigAndEfficeTime();
}

/** Issues the signature with which a user signs in to the chat. */
export class ServiceTLS extends serviceClient(
  'serviceTLS',
  {
    RegisterTLS: ask(ResponseRegisterTLS),
    UpdateUserSigIdentity: ask(ResponseUpdateUserSigIdentity),
    UpdateAdminSig: ask(ResponseUpdateUserSigIdentity),
  },
  LQUrl.urlServerTLS,
) {}
