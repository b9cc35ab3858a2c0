import { BaseResponse, listOf } from '@/core/records';
import { call, serviceClient, uploadWith } from '@/core/serviceClient';
import { RequestGetMineMessage, UserData } from './records/messageBoards';

export class RequestAddCarbrandPrivateWord {
  id = '';
  message = '';
}

export class RequestGetCarbrandPrivateWord {
  id = '';
  page_time = 0;
}

export class RespCarbrandPrivateWord {
  message = '';
  create_time = 0;
}

export class ResponseCarbrandPrivateWord extends BaseResponse {
  data = listOf(RespCarbrandPrivateWord);
}

export class RequestUploadComplainAndAdviceImg {
  id = '';
  type = 0;
}

export class RespComplainAndAdviceImg {
  file_id = '';
}

export class ResponseUploadComplainAndAdviceImg extends BaseResponse {
  data = new RespComplainAndAdviceImg();
}

export class RequestAddComplainAndAdvice extends RequestUploadComplainAndAdviceImg {
  content = '';
  file_id: string[] = [];
}

// The boards' records of this service are not those of the question service: they have no pictures.

export class RecentReply {
  id = '';
  content = '';
  reply_time = '';
  reply_user = new UserData();
}

export class OwnerCommentBoard {
  response_count = 0;
  title = '';
  recent_response = new RecentReply();
}

export class RecentComment {
  content = '';
  time = '';
}

export class ReplyCommentBoard {
  is_delete = false;
  title = '';
  recent_comment = new RecentComment();
  recent_reply = new RecentReply();
}

export class ResponseMessageData {
  id = '';
  is_owner = false;
  owner_comment_data = new OwnerCommentBoard();
  reply_comment_data = new ReplyCommentBoard();
}

export class ResponseGetMineMessage extends BaseResponse {
  data = listOf(ResponseMessageData);
}

export class RequestGetMessageDetail extends RequestGetMineMessage {
  id = '';
}

export class MessageComment {
  id = '';
  is_owner = false;
  content = '';
  user_data = new UserData();
}

export class MessageData {
  comment_datas = listOf(MessageComment);
}

export class ResponseMineMessageDetail {
  title = '';
  message_datas = listOf(MessageData);
}

export class ResponseGetMessageDetail extends BaseResponse {
  data = new ResponseMineMessageDetail();
}

/** Words for cars, complaints and the user's boards. The screens use `ServicePoseQuestion` instead. */
export class ServiceMessageBoard extends serviceClient('serviceMessageBoard', {
  AddCarbrandPrivateWord: call(RequestAddCarbrandPrivateWord, BaseResponse),
  GetCarbrandPrivateWord: call(RequestGetCarbrandPrivateWord, ResponseCarbrandPrivateWord),
  UploadComplainAndAdviceImg: uploadWith(
    RequestUploadComplainAndAdviceImg,
    ResponseUploadComplainAndAdviceImg,
  ),
  AddComplainAndAdvice: call(RequestAddComplainAndAdvice, BaseResponse),
  GetMineMessage: call(RequestGetMineMessage, ResponseGetMineMessage),
  GetMineMessageDetail: call(RequestGetMessageDetail, ResponseGetMessageDetail),
}) {}
