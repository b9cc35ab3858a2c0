import type { ChatObject, MessageViewEntity } from '@/service/im/chatRecords';
import type { Location, ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import type { CardDetailParam } from './market';

export interface ChatRoutes {
  AddCollectLabel: undefined;
  Chat: (ChatParam & ChatOrderInfo) | undefined;
  ChatFriendsDetail: ChatFriendsDetailParam;
  ChatLocation: undefined;
  ChatLocationDetails: LocationDetailsParam;
  ChatShowLargePic: ImageMessageItem;
  ChooseFriendSendCard: undefined;
  CreatQRcodeHome: undefined;
  EmojiDemo: undefined;
  QRcodeChatHome: undefined;
  SearchLocation: SearchLocationParam;
  SecondConversationList: SecondConversationListParam;
  TransmitToFriend: undefined;
}

export interface ChatParam {
  /** Without one it is the chat that was in front last. */
  chat?: ChatObject;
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
