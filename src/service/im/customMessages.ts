import { type Class, readRecord } from '@/core/records';
import { TIMDefines } from './TIMDefines';

const { CUSTOM, TIMMessageType } = TIMDefines;

/** A card that travels as the JSON text of its fields in a custom element. */
export class CustomMessage {
  readonly objectType = TIMMessageType.custom;
  type = 0;
  /** What conversation lists show of it. */
  tips = '';
}

export class BusinessCardMessage extends CustomMessage {
  /** The head picture's id. */
  url = '';
  identifier = '';
  nickName = '';
  type = CUSTOM.BusinessCard;
  tips = '名片';
}

export class CommodityMessage extends CustomMessage {
  commodity_image = '';
  commodity_name = '';
  commodity_id = '';
  type = CUSTOM.commodity;
  tips = '商品信息';
}

export class OrderInfoMessage extends CustomMessage {
  orderInfo_image = '';
  orderInfo_name = '';
  orderInfo_context = '';
  orderInfo_id = '';
  type = CUSTOM.orderInfo;
  tips = '订单信息';
}

const newFriend = '你们已经是好友了';
const newGroup = '您加入了这个群';
const met = '你们相遇了';
const longestPlace = 60;

/** The grey line with which a friendship, a group or a meeting begins. */
export class SayHelloMessage extends CustomMessage {
  type = CUSTOM.sayHello;

  setNewFriend() {
    this.tips = newFriend;
    return this;
  }
  setNewGroup() {
    this.tips = newGroup;
    return this;
  }
  setNewMeet(place: string) {
    const name = place.replace(/[“”\r\n]/g, ' ').slice(0, longestPlace);
    this.tips = name ? `你们在“${name}”相遇` : met;
    return this;
  }

  /** Whether the app could have written it. Any other text is its sender's own word. */
  isGreeting(): boolean {
    const place = /^你们在“(.*)”相遇$/.exec(this.tips)?.[1] ?? '';
    return [newFriend, newGroup, new SayHelloMessage().setNewMeet(place).tips].includes(this.tips);
  }
}

export class VipCardMessage extends CustomMessage {
  vipCard_image = '';
  vipCard_name = '';
  vipCard_id = '';
  vipCard_title = '';
  vipCard_isMy = false;
  vipCard_poiId = '';
  vipCard_imageId = '';
  type = CUSTOM.vipCard;
  tips = '会员卡信息';
}

export class CommonGoodsMessage extends CustomMessage {
  /** `ScanCodeType` */
  come_type = 0;
  qr_code = '';
  image_id = '';
  goods_name = '';
  type = CUSTOM.commonGoods;
  tips = '商品信息';
}

/** A kind that only other apps know. */
export class UnknownMessage extends CustomMessage {
  nickName = '';
}

const kinds: Record<number, Class<CustomMessage>> = {
  [CUSTOM.BusinessCard]: BusinessCardMessage,
  [CUSTOM.commodity]: CommodityMessage,
  [CUSTOM.orderInfo]: OrderInfoMessage,
  [CUSTOM.sayHello]: SayHelloMessage,
  [CUSTOM.vipCard]: VipCardMessage,
  [CUSTOM.commonGoods]: CommonGoodsMessage,
};

/** The card that a peer sent, with every field of its kind. */
export function readCustomMessage(raw: Record<string, unknown>): CustomMessage {
  const kind = typeof raw.type === 'number' ? kinds[raw.type] : undefined;
  return readRecord(kind ?? UnknownMessage, raw);
}

/** What the chat service itself is told of a card. */
export const summaries: Record<number, string> = {
  [CUSTOM.BusinessCard]: '名片',
  [CUSTOM.commodity]: '商品信息',
  [CUSTOM.orderInfo]: '订单信息',
};
