import { BaseResponse, joined, listOf, ResponseText } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';
import { DetailedPlace } from './records/DetailedPlace';
import { CheckAppVersionInfo } from './ServiceUser';

export class RequestGetPushMessageHistory {
  /** That of the last row held, 0 for the newest page. */
  create_timestamp = 0;
}

export class PushMessageData {
  /** The push message as JSON text: a `BaseMessage`. */
  message_data = '';
}

export class ResponseGetPushMessageHistoryData {
  id = '';
  title = '';
  context = '';
  /** In nanoseconds. */
  create_timestamp = 0;
  /** The message has been read. */
  is_red = false;
  data = new PushMessageData();
}

export class ResponseGetPushMessageHistory extends BaseResponse {
  data = listOf(ResponseGetPushMessageHistoryData);
}

export class RequestSetMessageRead {
  message_id = '';
}

/** Asks for the unread count and tells where the user is and which version runs. */
export class RequestGetPushMessageNotReadCount extends joined(
  DetailedPlace,
  class {
    district = '';
    rn_build_time = '';
    native_build_time = '';
    push_type = '';
    push_token = '';
    promotion = '';
  },
) {}

export class ResponseGetPushMessageInfoData {
  id = '';
  title = '';
  content = '';
  send_time = '';
}

export class GetPushMessageNotReadCountResult {
  not_read_count = 0;
  not_pull_messages = listOf(ResponseGetPushMessageInfoData);
  check_app_version_info = new CheckAppVersionInfo();
}

export class ResponseGetPushMessageNotReadCount extends BaseResponse {
  data = new GetPushMessageNotReadCountResult();
}

export class RequestDeleteMessageItem {
  id = '';
}

export class ServicePushMessage extends serviceClient('servicePushMessage', {
  GetMessageList: call(RequestGetPushMessageHistory, ResponseGetPushMessageHistory),
  SetMessageRead: call(RequestSetMessageRead, ResponseText),
  GetMessageNotReadCount: call(
    RequestGetPushMessageNotReadCount,
    ResponseGetPushMessageNotReadCount,
  ),
  SetMessageAllRead: ask(ResponseText),
  DeleteMessageItem: call(RequestDeleteMessageItem, ResponseText),
}) {}
