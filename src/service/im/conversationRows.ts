/*
 * Orders conversation rows and puts a row's last message into a few words. `summaryOf` has
 * `ServiceIM` split the message into items and gives the last one to `describe`, with the sender's
 * name in front in the `MEET` and `SERVICE` lists.
 */
import { withEmoji } from '@/core/emoticonMap';
import { type ChatObject, MessageType, type MessageViewEntity } from './chatRecords';
import type { ZMessage } from './imRecords';
import { ServiceIM } from './ServiceIM';
import { TIMDefines } from './TIMDefines';

const { CUSTOM, TIMConversationType } = TIMDefines;
/** Longer texts are only named. */
const longestText = 30;

/** Pinned rows first, then the latest message; rows without one come last. */
export const sortConversations = (rows: ChatObject[]): ChatObject[] =>
  [...rows].sort(
    (one, other) => Number(other.isTop) - Number(one.isTop) || timeOf(other) - timeOf(one),
  );

/**
 * -1 keeps a row without a message below one whose timestamp is 0.
 */
const timeOf = ({ lastMessage }: ChatObject) => lastMessage?.timestamp ?? -1;

/** What a list tells of a conversation's last message. */
export function summaryOf({ conversation: { type }, lastMessage }: ChatObject): string {
  if (!lastMessage) return '';
  const namesSender = type === TIMConversationType.MEET || type === TIMConversationType.SERVICE;
  const sender = namesSender ? senderOf(lastMessage) : '';
  const item = ServiceIM.getMessageViewEntity(lastMessage).at(-1);
  // An unknown sender gives the empty text, and then the colon is left out, too.
  return describe(item, sender && `${sender}:`);
}

function senderOf({ isSelf, conversation }: ZMessage): string {
  return isSelf ? '我' : (ServiceIM.findFriend(conversation.receiverId)?.nick_name ?? '');
}

function describe(item: MessageViewEntity | undefined, prefix: string): string {
  switch (item?.messageType) {
    case undefined:
      return prefix;
    case MessageType.messageText:
      // Measured on the raw text, before line breaks go and emoticons are replaced: 30 characters
      // are shown, 31 become "文字".
      if (item.text.length > longestText) return `${prefix}文字`;
      return prefix + withEmoji(item.text.replace(/[\r\n]/g, ''));
    case MessageType.messageImage:
      return `${prefix}图片`;
    case MessageType.messageVoice:
      return `${prefix}语音`;
    case MessageType.messageLocation:
      return `${prefix}定位`;
    case MessageType.messageCustom: {
      const { type, tips = '' } = item.customConvert ?? {};
      // A greeting's tips, such as "你们相遇了", speak of both people, so no sender is put before them.
      return type === CUSTOM.sayHello ? tips : prefix + tips;
    }
    default:
      return '不支持的类型';
  }
}
