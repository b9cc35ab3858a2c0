/*
 * Maps the screens of the user's own area to their parameters; most need none. The address screens
 * hand their result back through a callback in the parameters, while the others with parameters
 * only receive data to show or work on.
 */
import type { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import type { ResponseGetPushMessageHistoryData } from '@/service/ServicePushMessage';

export interface MineRoutes {
  AddMeType: undefined;
  Agreement: undefined;
  Blacklist: undefined;
  BusinessNews: undefined;
  CashWithdrawalTime: undefined;
  ChatFriendSet: undefined;
  ContactPerson: undefined;
  CreditsExchange: undefined;
  CustomCode: undefined;
  FillPersonalInformation: FillPersonalInformationParam;
  FreezingAmount: undefined;
  General: undefined;
  IndexList: undefined;
  Inform: undefined;
  LimitationOfCash: undefined;
  MineQRCode: undefined;
  ModifyAddress: OldAddressFormParam;
  MsgItemDetail: PushMessageServiceRef;
  MsgList: undefined;
  MyAddress: MyAddressParam | undefined;
  MyRecommend: undefined;
  MyRelation: undefined;
  NewMsgRemind: undefined;
  OtherProblem: undefined;
  OtherProblems: undefined;
  PersonalInfo: undefined;
  Privacy: undefined;
  PublicEvaluation: undefined;
  RechargeLimit: undefined;
  RecommendCode: undefined;
  RelieveWeChat: undefined;
  SetPersonalInfo: undefined;
  Setting: undefined;
  ShowLargeImage: ShowLargeImageParam;
  Sign: undefined;
  SignIntegral: undefined;
  SoundAndNotify: undefined;
  StoreInteraction: undefined;
  StoreLogistics: undefined;
  StoreNews: undefined;
  SystemMessage: undefined;
  VersionCheck: undefined;
  WebLoginPage: ParamForWebLogin;
  WhatIsBalance: undefined;
}

/**
 * All three fields are required, so an opener that has no WeChat data must still pass strings and
 * set the flag.
 */
export interface FillPersonalInformationParam {
  wxheadimgurl: string;
  wxnickname: string;
  isGetWXOpenInfo: boolean;
}

export interface PushMessageServiceRef {
  data: ResponseGetPushMessageHistoryData;
}

export interface ShowLargeImageParam {
  imagePath: string;
}

/**
 * The route also accepts undefined, so the screen has to cope with having no callback to hand an
 * address to.
 */
export interface MyAddressParam {
  callback: (address: ReceiveAddressInfo) => void;
}

/**
 * Unlike MyAddress, this route cannot be opened bare: both the address to start from and the
 * callback for the edited one are required.
 */
export interface OldAddressFormParam {
  address: ReceiveAddressInfo;
  callback: (edited: ReceiveAddressInfo) => void;
}

export interface ParamForWebLogin {
  requestUrl: string;
}
