/*
 * Defines what is sent and received for private words, complaints and message boards, and binds
 * each request record to its reply record. The two methods that add a text are declared with
 * `callOnce`, the reads with `call`. Pictures travel apart from the complaint: each upload answers
 * with one `file_id`, and the complaint itself carries a list of them.
 */
import { BaseResponse, listOf } from '@/core/records';
import { call, callOnce, serviceClient, uploadWith } from '@/core/serviceClient';
import {
  ReplyCommentBoard,
  RequestGetMineMessage,
  ResponseGetMineMessageDetail,
  ResponseMessageData,
} from './records/messageBoards';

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

/**
 * Inherits `id` and `type` from the picture upload, so a field added there is sent with the
 * complaint too.
 */
export class RequestAddComplainAndAdvice extends RequestUploadComplainAndAdviceImg {
  content = '';
  file_id: string[] = [];
}

// The boards are those of the question service. This one tells of no pictures, but of a deletion.

class DeletableBoard extends ReplyCommentBoard {
  is_delete = false;
}

/**
 * Serves the list alone. `GetMineMessageDetail` answers with the shared record, so a field added
 * here does not reach the detail.
 */
class BoardEntry extends ResponseMessageData {
  override reply_comment_data = new DeletableBoard();
}

export class ResponseGetMineMessage extends BaseResponse {
  data = listOf(BoardEntry);
}

/**
 * Carries whatever the list request carries, and names one message besides.
 */
export class RequestGetMessageDetail extends RequestGetMineMessage {
  id = '';
}

/** Words for cars, complaints and the user's boards. The screens use `ServicePoseQuestion` instead. */
export class ServiceMessageBoard extends serviceClient('serviceMessageBoard', {
  AddCarbrandPrivateWord: callOnce(RequestAddCarbrandPrivateWord, BaseResponse),
  GetCarbrandPrivateWord: call(RequestGetCarbrandPrivateWord, ResponseCarbrandPrivateWord),
  UploadComplainAndAdviceImg: uploadWith(
    RequestUploadComplainAndAdviceImg,
    ResponseUploadComplainAndAdviceImg,
  ),
  AddComplainAndAdvice: callOnce(RequestAddComplainAndAdvice, BaseResponse),
  GetMineMessage: call(RequestGetMineMessage, ResponseGetMineMessage),
  GetMineMessageDetail: call(RequestGetMessageDetail, ResponseGetMineMessageDetail),
}) {}
