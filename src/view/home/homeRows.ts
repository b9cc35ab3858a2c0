/*
 * Builds the rows of the home list from what the chat service holds in memory, without any
 * request. Ordinary conversations are joined by four made-up ones, which have the same ChatObject
 * form so that sorting and drawing treat them alike. Two of these sum up a whole list each, by
 * adding its unread counts and taking its newest message. The result is a new array, to be built
 * again after each change in the service.
 */
import { ImageRoots } from '@/core/config';
import { ChatObject } from '@/service/im/chatRecords';
import { sortConversations } from '@/service/im/conversationRows';
import { ElemText, ZConversation, ZMessage } from '@/service/im/imRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { guarding } from '@/widget/thing/guarding';

const { ARTICLE, PROTECT, MEET, SERVICE } = TIMDefines.TIMConversationType;

/**
 * What differs between the standing rows; pinning and muting are looked up by type instead.
 */
interface StandingRow {
  type: number;
  name: string;
  picture: string;
  /**
   * Left out where nothing is counted, as for the PROTECT row, and then taken as 0.
   */
  unReadNum?: number;
  lastMessage: ZMessage;
}

/** The chats with friends and groups, and the four rows that everybody has. */
export function homeRows(): ChatObject[] {
  const { article_data: article } = ServiceIM.systemSession;
  const { plate } = guarding;
  return sortConversations([
    ...ServiceIM.conversationList,
    standing({
      type: ARTICLE,
      name: '权益保姆',
      picture: 'equityNanny_homepage.png',
      unReadNum: article.not_read_count,
      lastMessage: textMessage(article.article_name || '优惠都在这', article.article_create_time),
    }),
    standing({
      type: PROTECT,
      name: '守护',
      picture: 'protect_homepage.png',
      lastMessage: textMessage(
        plate ? `已开始守护，将持续跟踪<${plate}>车牌` : '守护您和家人的安全健康',
      ),
    }),
    standing({
      type: MEET,
      name: '遇见',
      picture: 'meet_homepage.png',
      ...folded(ServiceIM.conversationListMeet, '知音难觅…'),
    }),
    standing({
      type: SERVICE,
      name: '小二通知',
      picture: 'serviceNotifation_homepage.png',
      ...folded(ServiceIM.conversationListService, '店家通知都在这里'),
    }),
  ]);
}

/**
 * The type alone identifies such a row, as no receiver is set. Without a matching entry in
 * session_config it is neither pinned nor muted.
 */
function standing({ type, name, picture, unReadNum = 0, lastMessage }: StandingRow): ChatObject {
  const config = ServiceIM.systemSession.session_config.find((entry) => entry.type === type);
  return new ChatObject(Object.assign(new ZConversation(), { type, unReadNum }), {
    name,
    header: ImageRoots.CHAT_ICON + picture,
    isTop: config?.is_top ?? false,
    isShield: config?.is_mute ?? false,
    lastMessage,
  });
}

/** One row for a whole list of conversations. */
const folded = (rows: ChatObject[], emptyText: string) => ({
  unReadNum: rows.reduce((sum, { conversation }) => sum + conversation.unReadNum, 0),
  lastMessage: rows.reduce(
    (latest, { lastMessage = latest }) =>
      lastMessage.timestamp > latest.timestamp ? lastMessage : latest,
    textMessage(emptyText),
  ),
});

/**
 * A placeholder gets timestamp 0, so any message with a later time replaces it when a list is
 * folded. Timestamps 1, 3, 2 lead from 0 to 1 to 3 and stay there. The comparison is strict, so of
 * two equal times the first one found is kept.
 */
const textMessage = (text: string, timestamp = 0): ZMessage =>
  Object.assign(new ZMessage(), {
    timestamp,
    elems: [Object.assign(new ElemText(), { text })],
  });
