import { BaseResponse, listOf } from '@/core/records';

/** A page of a board: how many entries the caller holds, and how many more it wants. */
export class RequestGetMineMessage {
  skip_number = 0;
  page_size = 0;
}

export class UserData {
  head_image_id = '';
  /** Empty in a `RecentReply` that is none. */
  nick_name = '';
}

export class RecentReply {
  id = '';
  content = '';
  image_ids: string[] = [];
  reply_time = '';
  reply_user = new UserData();
}

/** An entry as its owner sees it. */
export class OwnerCommentBoard {
  response_count = 0;
  title = '';
  recent_response = new RecentReply();
}

export class RecentComment {
  content = '';
  time = '';
  image_ids: string[] = [];
}

/** An entry of somebody else that the user has answered. */
export class ReplyCommentBoard {
  title = '';
  recent_comment = new RecentComment();
  recent_reply = new RecentReply();
}

export class ResponseMessageData {
  id = '';
  /** Tells which of the two below is filled. */
  is_owner = false;
  owner_comment_data = new OwnerCommentBoard();
  reply_comment_data = new ReplyCommentBoard();
}

export class ResponseGetMineMessage extends BaseResponse {
  data = listOf(ResponseMessageData);
}

export class RequestGetMineMessageDetail {
  question_id = '';
  skip_number = 0;
  page_size = 0;
}

export class MessageComment {
  id = '';
  is_owner = false;
  content = '';
  user_data = new UserData();
  image_ids: string[] = [];
}

/** Messages that answer each other, the oldest first. */
export class MessageData {
  comment_datas = listOf(MessageComment);
}

export class ResponseMineMessageDetail {
  title = '';
  message_datas = listOf(MessageData);
}

export class ResponseGetMineMessageDetail extends BaseResponse {
  data = new ResponseMineMessageDetail();
}

/** Words for the owner of a car. */
export class RequestAddCarBrandOwnerPrivateWord {
  car_brand_common_id = '';
  content = '';
  upload_image_ids: string[] = [];
}

export class RequestReplyPrivateWord {
  /** The words that are answered. */
  question_id = '';
  content = '';
  upload_image_ids: string[] = [];
}

export class RequestGetMineCarBrandMessageDetail {
  /** A board's entry, or a scanned car for all that was left for its owner. */
  common_car_brand_id = '';
  skip_number = 0;
  page_size = 0;
}
