/*
 * Types what the screens for comments, questions, activities, advertisements and reports are
 * opened with. `TalkRoutes` ties each route name to its shape, mostly a record that holds an id
 * and often a kind as a number. Routes that show the same sort of thing share one shape.
 */
import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import type { AllCommentData, AnswerData } from '@/service/ServicePoseQuestion';
import type { ResponseGroupActivityData } from '@/service/ServiceUserGroupActivity';

export interface TalkRoutes {
  ActivityDetails: ActivityDetailsParam;
  ActivityPage: ActivityPageParam;
  AddActivityPage: ActivityPageParam;
  Advertisement: AdvertisementParam;
  ChildCommentDetails: QuestionParam;
  CommentDetails: CommentDetailsParam;
  DriftBottleDetail: MessageBoardDetailParam;
  /**
   * The parameter is the bare string, as for `ReportAd`, so the screen reads `params` itself and
   * not a field of it.
   */
  FineTicket: string;
  Impression: ImpressionParam;
  MessageBoardForCarBrandDetail: MessageBoardDetailParam;
  MessageBoardNavigator: undefined;
  MessageForAdvertisement: MessageForAdvertisementParam | undefined;
  MessageForCarOwner: CarOwnerPageParam;
  PoseQuestion: undefined;
  Report: ReportParam;
  ReportAd: string;
  ThirdCommentDetails: AnswerParam;
}

export interface MessageBoardDetailParam {
  id: string;
  isOwner: boolean;
}

export interface QuestionParam {
  questionId: string;
  /** `QuestionType` */
  requestType: number;
}

/**
 * Both kinds are plain numbers from different enumerations, so the compiler does not notice when
 * `objectType` and `questionType` are swapped.
 */
export interface CommentDetailsParam {
  objectId: string;
  /** `ScanCodeType` */
  objectType: number;
  /** `QuestionType` */
  questionType: number;
}

export interface ActivityPageParam {
  objectId: string;
  /** `ScanCodeType` */
  objectType: number;
}

export interface ActivityDetailsParam {
  activityDetails: ResponseGroupActivityData;
}

export interface ImpressionParam {
  carInfo: ScannerCarBrandRespData;
}

export interface CarOwnerPageParam {
  carId: string;
}

export interface AdvertisementParam {
  code: string;
  /** `ScanCodeType` */
  type: number;
}

export interface MessageForAdvertisementParam {
  /** The drawn message that is answered. */
  messageData: AllCommentData;
}

export interface ReportParam {
  commentId: string;
  reportContent: string;
  /** `ReportType` */
  reportType: number;
}

/** A server may name the author as it does in a thread's best answer. */
export interface AnswerParam extends AnswerData {
  ask_user?: string;
  image?: string;
}
