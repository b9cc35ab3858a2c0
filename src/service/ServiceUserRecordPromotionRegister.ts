/*
 * Declares the client for referrals: who brought the user in, whom the user brought in, and the
 * binding to a referrer by phone number. Both queries answer with `RespPromoteUserData`, one as a
 * single record and the other as a list.
 */
import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RespPromoteUserData {
  id = '';
  nick_name = '';
  header_image_id = '';
}

export class ResponsePromoteToMeUser extends BaseResponse {
  data = new RespPromoteUserData();
}

export class MyPromoteRegisterUsersData {
  /**
   * `share_count` travels as a field of its own, so the length of this list need not equal it.
   */
  top_five_share_users = listOf(RespPromoteUserData);
  share_count = 0;
}

export class ResponseMyPromoteRegisterUsers extends BaseResponse {
  data = new MyPromoteRegisterUsersData();
}

export class RequestBindPromoteUser {
  /** The referrer's. */
  phone = '';
}

/** Who has brought whom to the app. */
export class ServiceUserRecordPromotionRegister extends serviceClient(
  'serviceUserRecordPromotionRegister',
  {
    PromoteToMeUser: ask(ResponsePromoteToMeUser),
    MyPromoteRegisterUsers: ask(ResponseMyPromoteRegisterUsers),
    BindPromoteUser: call(RequestBindPromoteUser, BaseResponse),
  },
) {}
