import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RequestAddUserBlackList {
  user_id = '';
}

export class AddUserBlackListData {
  add_ok = false;
}

export class ResponseAddUserBlackList extends BaseResponse {
  data = new AddUserBlackListData();
}

export class RequestGetUserBlackList {
  /** The `time` of the last row held, 0 for the newest page. */
  sort_time = 0;
}

export class GetUserBlackListData {
  user_id = '';
  face_url = '';
  nick_name = '';
  time = 0;
}

export class ResponseGetUserBlackList extends BaseResponse {
  data = listOf(GetUserBlackListData);
}

export class RequestDeleteUserBlackList {
  user_id = '';
}

export class DeleteUserBlackListData {
  del_ok = false;
}

export class ResponseDeleteUserBlackList extends BaseResponse {
  data = new DeleteUserBlackListData();
}

export class BlackListUserId {
  black_list_user_id = '';
}

export class ResponseAllBlackListUserId extends BaseResponse {
  data = listOf(BlackListUserId);
}

export class ServiceUserBlackList extends serviceClient('serviceUserBlackList', {
  AddUserBlackList: call(RequestAddUserBlackList, ResponseAddUserBlackList),
  GetUserBlackList: call(RequestGetUserBlackList, ResponseGetUserBlackList),
  DeleteUserBlackList: call(RequestDeleteUserBlackList, ResponseDeleteUserBlackList),
  AllBlackListUserId: ask(ResponseAllBlackListUserId),
}) {}
