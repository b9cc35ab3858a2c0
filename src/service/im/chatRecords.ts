import { getFormatDateStr } from '@/core/dateFormat';
import { day } from '@/core/durations';
import type { CustomMessage } from './customMessages';
import {
  type ElemFile,
  type ElemImage,
  type ElemLocation,
  type ElemSound,
  TIMConverter,
  type ZConversation,
  type ZMessage,
} from './imRecords';
import { TIMDefines } from './TIMDefines';

const { TIMImageType, TIMMessageType } = TIMDefines;

/** Kinds of items in a chat. */
export const MessageType = {
  messageText: 'Text',
  messageImage: 'Image',
  messageVoice: 'Sound',
  messageLocation: 'Location',
  messageTime: 'Time',
  messageFlie: 'Flie',
  messageCustom: 'Custom',
} as const;

/** One conversation, as the lists and the chat screen hold it. */
export class ChatObject {
  name = '';
  /** A picture id, or a picture's address. */
  header = '';
  /** `MEET` or `SERVICE` on the entries of those lists. */
  type?: number;
  isTop = false;
  isShield = false;
  lastMessage?: ZMessage;

  constructor(
    readonly conversation: ZConversation,
    fields: Partial<Omit<ChatObject, 'conversation'>> = {},
  ) {
    Object.assign(this, fields);
  }
}

/** One item of a chat: one element of a message. */
export class MessageViewEntity {
  /** The bar with "copy" and "delete" is open. */
  isShowItem = false;
  messageId = '';
  /** The element's place in its message: together with the id it names the item. */
  place = 0;
  messageType: string = MessageType.messageText;
  isSending = false;
  sendSuccess = true;
  isDeleted = false;
  /** The peer's id, or the group's. */
  session = '';
  timestamp = 0;
  sender = '';
  isMe = false;
  text = '';
  image?: ElemImage;
  sound?: ElemSound;
  duration = 0;
  isPlayed = true;
  location?: ElemLocation;
  /** The card, when its data could be read. */
  customConvert?: CustomMessage;
  file?: ElemFile;

  /** The small picture as it came with the message; the empty text when it must be fetched. */
  getThumbURL(): string | undefined {
    const sizes = (this.image?.imageList ?? []).map(TIMConverter.ProcessZElemImageObject);
    const thumb = sizes.find(({ type }) => type === TIMImageType.Thumb);
    if (!thumb) console.log('未找到图片信息！');
    return thumb && (thumb.base64Data ? `data:image/jpeg;base64,${thumb.base64Data}` : '');
  }
}

export class SendTextObject {
  readonly objectType = TIMMessageType.text;
  constructor(public text = '') {}
}

export class SendImageObject {
  readonly objectType = TIMMessageType.image;
  constructor(public uri = '') {}
}

export class SendSoundObject {
  readonly objectType = TIMMessageType.sound;
  constructor(
    public filePath = '',
    /** Seconds */
    public duration = 0,
  ) {}
}

export class SendFaceObject {
  readonly objectType = TIMMessageType.face;
  index = 0;
  data: number[] = [];
}

export class SendFileObject {
  readonly objectType = TIMMessageType.file;
  fileName = '';
  path = '';
}

export class SendLocationObject {
  readonly objectType = TIMMessageType.location;
  constructor(
    public latitude = 0,
    public longitude = 0,
    public desc = '',
  ) {}
}

export type OutgoingItem =
  | SendTextObject
  | SendImageObject
  | SendSoundObject
  | SendFaceObject
  | SendFileObject
  | SendLocationObject
  | CustomMessage;

export interface TimeRow {
  messageType: typeof MessageType.messageTime;
  timestamp: number;
}

const weekdays = ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'];

export const imUtil = {
  getTimeModel: (timestamp: number): TimeRow => ({
    messageType: MessageType.messageTime,
    timestamp,
  }),

  /** How a chat names a time; the day words follow the time that has passed, not the calendar. */
  getTimeStr(time: number | string, withClock = false): string {
    const timestamp = Number.parseInt(String(time), 10);
    const date = new Date(timestamp);
    const age = Date.now() - timestamp;
    if (age <= 0 || age > 7 * day) return getFormatDateStr(timestamp, 'yyyy-MM-dd hh:mm');
    const clock = ` ${getFormatDateStr(timestamp, 'hh:mm')}`;
    if (age <= day && date.getDay() === new Date().getDay()) return clock;
    if (age <= day) return withClock ? `昨天${clock}` : '昨天';
    if (age <= 2 * day) return withClock ? `昨天 ${clock}` : '昨天';
    if (age < 3 * day) return withClock ? `前天 ${clock}` : '前天';
    const weekday = weekdays[date.getDay()] ?? '';
    return withClock ? weekday + clock : weekday;
  },
};
