export interface TalkRoutes {
  ActivityDetails: ActivityDetailsParam;
  ActivityPage: ActivityPageParam;
  AddActivityPage: ActivityPageParam;
  Advertisement: AdvertisementParam;
  ChildCommentDetails: QuestionParam;
  CommentDetails: CommentDetailsParam;
  DriftBottleDetail: MessageBoardDetailParam;
  FineTicket: string;
  Impression: ImpressionParam;
  MessageBoardForCarBrandDetail: MessageBoardDetailParam;
  MessageBoardNavigator: undefined;
  MessageForAdvertisement: MessageForAdvertisementParam | undefined;
  MessageForCarOwner: CarOwnerPageParam;
  PoseQuestion: undefined;
  Report: ReportParam;
  ReportAd: string;
  ThirdCommentDetails: object;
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
  activityDetails: object;
}

export interface ImpressionParam {
  carInfo: object;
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
  messageData: unknown;
}

export interface ReportParam {
  commentId: string;
  reportContent: string;
  reportType: number;
}
