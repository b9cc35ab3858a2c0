import type { ChatObject, MessageViewEntity } from '@/service/im/chatRecords';
import type { Location, ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import type { GetFriendListData } from '@/service/ServiceFriends';
import type { GetGroupInfo } from '@/service/ServiceGroupMember';
import type { CardDetailParam, CardQRCodeParam } from './market';

// Account

export interface RegisterParam {
  /** A plain registration, one for a WeChat identity, or that identity's way to an older account. */
  whereRegister: '来自登录的注册' | '来自微信的注册' | '来自微信绑定手机号码';
  showRegisterOrBindPhone?: boolean;
  wxheadimgurl?: string;
  wxnickname?: string;
  /** What WeChat's answer allows: a registration or a binding. */
  token?: string;
}

export interface LinkFromParam {
  /** 0 from the login screen, 1 from the password change, 2 for the pay password. */
  linkFrom: number;
}

export interface PhoneParam {
  phone: string;
}

export interface PayPasswordParam {
  showFree: boolean;
}

export interface FillPersonalInformationParam {
  wxheadimgurl: string;
  wxnickname: string;
  isGetWXOpenInfo: boolean;
}

// Friends

/** What a friend list is to recommend; without it a tap opens the friend's profile. */
export interface FriendListParam {
  comeType: number;
  qrCode: string;
  imageId: string;
  goodsName: string;
}

export interface FriendSourceParam {
  id?: string;
  /** `FriendSourceType` */
  sourceType?: number;
  /** The scanned code's id, from scan pages. */
  scanName?: string;
  carOwnerInfo?: unknown;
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

// Chat

/** The chat itself is the one that the chat engine was told to open. */
export interface ChatParam {
  title?: string;
}

/** A chat that opens with an order or a card to talk about. */
export interface ChatOrderInfo {
  userId?: string;
  /** The order as the backend gave it. */
  orderDetailsData?: {
    order_id: string;
    goods_info: { product_image: { image_id: string; title: string; context: string } };
  };
  orderInfo_id?: string;
  orderInfo_name?: string;
  orderInfo_image?: string;
  orderInfo_context?: string;
  cardDetail?: CardDetailParam;
}

export interface ChatFriendsDetailParam {
  itemData: ChatObject;
  callback: () => void;
}

/** A place on the map. */
export interface LocationPoint {
  latitude: number;
  longitude: number;
}

export interface LocationDetailsParam {
  data: Pick<MessageViewEntity, 'location'>;
}

export interface SearchLocationParam {
  /** Where the user is, or null when nobody knows. */
  location: LocationPoint | null;
  /** Told the place that was chosen, and all that were found with it. */
  callback: (point: Location, places: ResponseRadiusPOIData[]) => void;
}

/** A picture to show large: by its address, or the picture of a chat message. */
export interface ImageMessageItem {
  url: string;
  message?: MessageViewEntity;
}

export interface SecondConversationListParam {
  /** `TIMConversationType`: `MEET` or `SERVICE`. */
  type: number;
}

// Groups

export interface ChatInforSettingParam {
  groupId: string;
  /** `SearchResponseType` */
  type: number;
  /** Empty when the caller does not know it. */
  imGroupId: string;
}

export interface GroupIdParam {
  groupId: string;
  imGroupId: string;
}

export interface GroupMembersParam {
  owner_account: string;
  type: string;
  group_id: string;
}

export interface GroupManagementParam {
  groupInfo: GetGroupInfo;
  im_group_id: string;
}

export interface GroupDetailParam {
  groupDetailInfo: GetGroupInfo;
}

/** For the editors of what a group says about itself. */
export interface GroupTextParam extends GroupDetailParam {
  /** Whoever may not change the text can still read it. */
  isReadOnly: boolean;
  /** The rules of a chat room instead of the announcement. */
  isRules?: boolean;
}

export interface GroupNicknameParam extends GroupDetailParam {
  /** What the user is called in the group so far. */
  groupNickname: string;
}

export interface HallOfFameParam {
  groupInfo: Pick<GetGroupInfo, 'group_id'>;
}

export interface ChatRoomPageParam {
  /** The scanned object's id. */
  id: string;
}

// Mine

export interface MsgItemDetailParam {
  data: unknown;
}

export interface ShowLargeImageParam {
  imagePath: string;
}

export interface MyAddressParam {
  callback: (address: never) => void;
}

export interface ModifyAddressParam {
  title: string;
  address?: unknown;
  defaultAddressID?: string;
  callBack: () => void;
}

export interface MessageBoardDetailParam {
  id: string;
  isOwner: boolean;
}

// Guardian, health and certification

/** A case report, as the backend gave it. */
export type CaseReport = object;

export interface AddHealthMsgParam {
  data: unknown;
  from: unknown;
}

export interface IdParam {
  id: string;
}

export interface AddCaseHistoryParam {
  /** The case history to edit; null adds one. */
  data: object | null;
  /** The case report's id, under either name. */
  id?: string;
  caseReportId?: string;
}

export interface AddEmergencyContactParam {
  data: object | null;
  id: string;
}

export interface ParamForAddEmergencyContact {
  id: string;
  name: string;
  phone: string;
  relationType: number;
  address: string;
}

export interface UserApplyAdminParam {
  status: number;
  certificateInfo: object;
}

export interface CertificationStatusParam {
  status: number;
}

export interface UserCertificateRecogParam {
  recogType: number;
  /** Where the way back leads, as `NavigationGoBack`. */
  from: number | string;
}

export interface UserCertificateRecogResultCheckParam {
  cropImageBase64: string;
  cropImagePath: string;
  message: unknown;
  headerImageBase64: string;
  headerImagePath: string;
  recogType: number;
}
