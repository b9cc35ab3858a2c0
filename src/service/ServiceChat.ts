import { anyList, BaseResponse, listOf } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestSearchRegisteredContact {
  /** The entries of the phone's address book as the phone gives them. */
  contacts = anyList();
}

export class ResponseSearchedContact {
  /** Empty for somebody without an account. */
  user_id = '';
  nick = '';
  user_img = '';
  phone = '';
  is_friend = false;
}

export class ResponseSearchRegisteredContact extends BaseResponse {
  data = listOf(ResponseSearchedContact);
}

export class ServiceChat extends serviceClient('serviceChat', {
  GetFriendsInfomation: call(RequestSearchRegisteredContact, ResponseSearchRegisteredContact),
}) {}
