import { BaseResponse, listOf, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, upload } from '@/core/serviceClient';
import {
  RequestAddCarBrandOwnerPrivateWord,
  RequestGetMineCarBrandMessageDetail,
  RequestGetMineMessage,
  RequestGetMineMessageDetail,
  RequestReplyPrivateWord,
  ResponseGetMineMessage,
  ResponseGetMineMessageDetail,
} from './records/messageBoards';

/** A page of the thread on a thing. */
export class RequestGetPoseComment {
  common_object_id = '';
  /** `ScanCodeType`; 0 for market threads. */
  common_object_type = 0;
  /** `QuestionType` */
  question_type = 0;
  page_size = 0;
  /** How many rows the caller already holds. */
  skip_number = 0;
}

/** The answer with the most votes. */
export class ResponseSecondaryCommentData {
  /** Empty while nobody has answered. */
  id = '';
  image = '';
  ask_user = '';
  answer_content = '';
  time = '';
  votes_number = 0;
  answer_count = 0;
  is_self = false;
  is_useful = false;
}

export class ResponsePoseCommentData {
  id = '';
  user_head = '';
  question = '';
  question_owner = '';
  most_vote_number_ask_answer = new ResponseSecondaryCommentData();
  put_time = '';
  votes_number = 0;
  is_self = false;
  /** The user has voted for it. */
  is_useful = false;
  upload_image_id: string[] = [];
  answer_count = 0;
  last_answer_time = '';
}

export class ResponsePoseComment extends BaseResponse {
  data = listOf(ResponsePoseCommentData);
}

export class RequestPutQuestion {
  put_question = '';
  /** Empty for an anonymous message. */
  common_object_id = '';
  common_object_type = 0;
  question_type = 0;
  order_id = '';
  is_anonymous = false;
  upload_images_ids: string[] = [];
}

export class RequestDeleteQuestion {
  question_id = '';
}

export class RequestGetAskAnswerByQuestionId {
  question_id = '';
  skip_number = 0;
  page_size = 0;
}

export class QuestionData {
  title = '';
  user_nick_name = '';
  head_image_id = '';
  votes_number = 0;
  answer_count = 0;
  create_time = '';
  last_answer_time = '';
  is_useful = false;
}

export class AnswerData {
  id = '';
  head_image_id = '';
  user_nick_name = '';
  answer_content = '';
  time = '';
  votes_number = 0;
  answer_count = 0;
  is_self = false;
  is_useful = false;
}

export class AnswerListAndQuestionData {
  question = new QuestionData();
  answer_list = listOf(AnswerData);
}

export class ResponseGetAskAnswerByQuestionId extends BaseResponse {
  data = new AnswerListAndQuestionData();
}

export class RequestPutQuestionAnswer {
  question_id = '';
  put_answer = '';
  is_anonymous = false;
}

export class RequestUpdateQuestionAnswer {
  answer_id = '';
  put_answer = '';
}

export class RequestDeleteAnswer {
  answer_id = '';
}

/** A vote for a question, an answer or a reply: one of the three ids is set. */
export class RequestQuestionAnswerUseful {
  question_id = '';
  answer_id = '';
  closely_id = '';
  is_cancel = false;
}

export class RequestGetQuestionCount {
  common_object_id = '';
  question_type = 0;
}

export class ResponseGetQuestionCount extends BaseResponse {
  data = 0;
}

/** A reply under an answer, or under an entry of the board of anonymous messages. */
export class RequestInsertQuestionAnswerClosely {
  answer_id = '';
  /** Whom it addresses; on the board, the message that it answers. */
  reply_for_user_id = '';
  content = '';
  upload_image_ids: string[] = [];
}

export class RequestGetPoseAnswer {
  answer_id = '';
  skip_number = 0;
  page_size = 0;
}

export class PoseAnswerData {
  closely_id = '';
  user_id = '';
  user_nick_name = '';
  user_head_image_id = '';
  reply_for_user_nick_name = '';
  reply_for_user_head_image_id = '';
  content = '';
  create_time = '';
  is_self = false;
  is_useful = false;
}

export class ResponseGetPoseAnswer extends BaseResponse {
  data = listOf(PoseAnswerData);
}

export class RequestDeleteClosely {
  closely_id = '';
}

export class RequestGetNotReadNewest {
  skip_number = 0;
  limit = 0;
}

/** An anonymous message. */
export class CommentData {
  id = '';
  content = '';
  owner_name = '';
  owner_id = '';
}

export class AllCommentData {
  main_comment = new CommentData();
  comment_follows = listOf(CommentData);
}

export class ResponseGetNotReadNewest extends BaseResponse {
  data = new AllCommentData();
}

export class RequestGetUserPoseQuestion {
  question_type = 0;
  skip_number = 0;
  limit = 0;
  start_time = '';
  end_time = '';
  /** The `ScanCodeType`s of the things asked about. */
  scanner_types: number[] = [];
}

export class ReplyQuestionData {
  id = '';
  title = '';
  create_time = '';
  answer_count = 0;
}

/** The thing that a question is about. */
export class ReplyGoodData {
  name = '';
  image_id = '';
  /** `ScanCodeType` */
  type = 0;
  /** The picture was uploaded by users. */
  is_self = false;
}

export class ResponseUserQuestion {
  question_data = new ReplyQuestionData();
  most_vote_number_ask_answer = new ResponseSecondaryCommentData();
  good_data = new ReplyGoodData();
}

export class ResponseGetUserPoseQuestion extends BaseResponse {
  data = listOf(ResponseUserQuestion);
}

/**
 * What people write about a thing: questions and comments, the answers to them, and replies
 * under an answer; also the boards of anonymous messages and of words for car owners.
 */
export class ServicePoseQuestion extends serviceClient('servicePoseQuestion', {
  GetPoseQuestion: call(RequestGetPoseComment, ResponsePoseComment),
  PutQuestion: callOnce(RequestPutQuestion, BaseResponse),
  DeleteQuestion: call(RequestDeleteQuestion, BaseResponse),
  GetAskAnswerByQuestionId: call(RequestGetAskAnswerByQuestionId, ResponseGetAskAnswerByQuestionId),
  PutAskAnswer: callOnce(RequestPutQuestionAnswer, BaseResponse),
  UpdateAskAnswer: call(RequestUpdateQuestionAnswer, BaseResponse),
  DeleteAnswer: call(RequestDeleteAnswer, BaseResponse),
  PutOrCancelQuestionOrAnswerUseful: call(RequestQuestionAnswerUseful, BaseResponse),
  GetImageDownload: picture,
  UploadImage: upload(ResponseTexts),
  GetQuestionCount: call(RequestGetQuestionCount, ResponseGetQuestionCount),
  InsertQuestionAnswerClosely: callOnce(RequestInsertQuestionAnswerClosely, BaseResponse),
  GetPoseAnswer: call(RequestGetPoseAnswer, ResponseGetPoseAnswer),
  DeleteClosely: call(RequestDeleteClosely, BaseResponse),
  GetNotReadNewestByType: call(RequestGetNotReadNewest, ResponseGetNotReadNewest),
  GetUserPoseQuestion: call(RequestGetUserPoseQuestion, ResponseGetUserPoseQuestion),
  GetMineMessage: call(RequestGetMineMessage, ResponseGetMineMessage),
  GetMineMessageDetail: call(RequestGetMineMessageDetail, ResponseGetMineMessageDetail),
  AddCarBrandOwnerPrivateWord: callOnce(RequestAddCarBrandOwnerPrivateWord, BaseResponse),
  ReplyPrivateWord: callOnce(RequestReplyPrivateWord, BaseResponse),
  GetMineCarBrandMessage: call(RequestGetMineMessage, ResponseGetMineMessage),
  GetMineCarBrandMessageDetail: call(
    RequestGetMineCarBrandMessageDetail,
    ResponseGetMineMessageDetail,
  ),
}) {}
