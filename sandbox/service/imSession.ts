/*
 * Stores a person's `is_top` and `is_shield` settings for conversations, and reports the rows that
 * stand in every list. Both calls share `conversationSettings`, keyed by person, type and, for
 * chats, the other side.
 */
import { TIMConversationType } from '@/platform/imModule/kinds';
import { ServiceIMSession } from '@/service/ServiceIMSession';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { articles } from '../world/articles';
import { conversationSettings } from '../world/conversationSettings';
import { applications } from '../world/relations';

const { C2C, GROUP, ARTICLE, PROTECT, MEET, SERVICE } = TIMConversationType;
/** Rows that every list of conversations has. */
const standing: number[] = [ARTICLE, PROTECT, MEET, SERVICE];

function newestArticle(personId: string) {
  // Without articles `newest` is undefined, so name and time are left undefined while the count is
  // still given.
  const [newest] = articles.for(personId);
  return {
    not_read_count: articles.unreadCount(personId),
    article_name: newest?.title,
    article_create_time: newest?.time,
  };
}

export default serve(ServiceIMSession, {
  SessionSetup({ user, request: { session_object_id, session_type, is_top, is_shield } }) {
    const isStanding = standing.includes(session_type);
    const isChat = session_type === C2C || session_type === GROUP;
    // A chat needs the id of its other side; a standing row does not. Other types are refused.
    if (!isStanding && !(isChat && session_object_id)) throw new Refusal('会话不存在');
    // An id sent with a standing row is dropped, because the list reads its setting without one.
    const peer = isStanding ? '' : session_object_id;
    conversationSettings.set(user.id, session_type, peer, { is_top, is_shield });
    return { succ: true };
  },

  GetSessionList: ({ user }) => ({
    article_data: newestArticle(user.id),
    friend_application_no_read_count: applications.to(user.id).filter(({ isRead }) => !isRead)
      .length,
    session_config: standing.map((type) => {
      const { is_top, is_shield: is_mute } = conversationSettings.get(user.id, type);
      return { type, is_top, is_mute };
    }),
  }),
});
