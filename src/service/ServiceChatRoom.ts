import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestApplyForCreate {
  common_object_id = '';
  /** `ScanCodeType` */
  common_object_type = 0;
}

export class RequestGetChatRoomCreateInfo {
  common_object_id = '';
}

export class ChatRoomCreateInfo {
  is_create = false;
  /** Empty while there is no room. */
  group_id = '';
  im_group_id = '';
  /** How many have asked for the room, and how many it takes. */
  current_support_num = 0;
  rule_support_number = 0;
}

export class ResponseApplyForCreate extends BaseResponse {
  data = new ChatRoomCreateInfo();
}

export class ResponseGetChatRoomCreateInfo extends BaseResponse {
  data = new ChatRoomCreateInfo();
}

/** The chat room of the people who scanned the same thing. */
export class ServiceChatRoom extends serviceClient('serviceChatRoom', {
  ApplyForCreate: call(RequestApplyForCreate, ResponseApplyForCreate),
  GetChatRoomCreateInfo: call(RequestGetChatRoomCreateInfo, ResponseGetChatRoomCreateInfo),
}) {}
