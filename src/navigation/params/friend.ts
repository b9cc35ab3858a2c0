import type { GetFriendListData } from '@/service/ServiceFriends';
import type { CardQRCodeParam } from './market';

export interface FriendRoutes {
  ChoseFriend: ParamRecommend;
  DetailedInformations: ChatUserParam;
  DetailInfo: undefined;
  FriendList: FriendListParam | undefined;
  FriendVerification: FriendVerificationParam;
  InformationSet: undefined;
  InformationSetting: InformationSettingParam;
  MailList: undefined;
  NewFriend: undefined;
  SearchFriend: undefined;
  SearchResultList: SearchResultListParam;
  SetNotes: SetNotesParam;
  SetRemark: undefined;
}

/** What a friend list is to recommend; without it a tap opens the friend's profile. */
export interface FriendListParam {
  comeType: number;
  qrCode: string;
  imageId: string;
  goodsName: string;
}

export interface ChatUserParam {
  userId: string;
  /** Opened from the chat with this person: the way back leads there. */
  isFromHomeChat?: boolean;
  isFromGroupChat?: boolean;
}

export interface FriendVerificationParam {
  userId?: string;
  nickName?: string;
  faceUrl?: string;
  /** `FriendSourceType` */
  sourceType?: number;
  /** Whom to ask when the request comes from a stranger's page. */
  requestAddId?: string;
}

export interface SetNotesParam {
  userProfile: GetFriendListData;
  isFriend: boolean;
}

export interface InformationSettingParam {
  paramInformations: ChatUserParam;
}

export interface SearchResultListParam {
  searchText: string;
}

/** Whom or what to recommend: one of the two. */
export interface ParamRecommend {
  userProfile?: GetFriendListData;
  cardInfo?: CardQRCodeParam & { imageUrl: string };
}
