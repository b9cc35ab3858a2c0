import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { showChat } from '@/navigation/openChat';
import type { ChatObject } from '@/service/im/chatRecords';
import { summaryOf } from '@/service/im/conversationRows';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ListTextStyles } from '../list/ListTextStyles';
import { UnreadBadge } from '../list/UnreadBadge';
import { Avatar } from '../people/Avatar';
import { PressRow } from '../row/PressRow';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface ConversationItemProps {
  data: ChatObject;
  /** The row stands in the list of people met or of shops, where every row is a chat. */
  secondConversation?: boolean;
}

const { ARTICLE, C2C, MEET, PROTECT, SERVICE } = TIMDefines.TIMConversationType;
/** In milliseconds: so long a chat takes no second tap. */
const openTime = 1000;

/** For lists that place their rows without measuring them. */
export const conversationItemHeight = 74;

/** One row of a conversation list. A tap opens the conversation, or what the row stands for. */
export function ConversationItem({ data, secondConversation }: ConversationItemProps) {
  const { name, header, isTop, isShield, lastMessage } = data;
  const { type } = data.conversation;
  const openedAt = useRef(0);

  const openOnce = (open: () => void) => {
    if (Date.now() - openedAt.current < openTime) return;
    openedAt.current = Date.now();
    open();
  };

  const gotoChatConversation = () => {
    if (type === ARTICLE) return openOnce(NavigationService.gotoEquityNanny);
    if (!secondConversation && type === PROTECT) return NavigationService.gotoGuardianPage();
    if (!secondConversation && (type === MEET || type === SERVICE)) {
      return NavigationService.gotoSecondConversationList({ type });
    }
    openOnce(() => showChat(data, { title: name }));
  };

  return (
    <PressRow onPress={gotoChatConversation} style={[styles.row, isTop && styles.pinned]}>
      <View>
        <Avatar picture={header} />
        <UnreadBadge count={unreadOf(data)} style={styles.badge} />
      </View>
      <View style={styles.texts}>
        <ZText style={ListTextStyles.titleTextStyle} numberOfLines={1}>
          {name}
        </ZText>
        {lastMessage ? (
          <ZText
            style={[ListTextStyles.describeTextStyle, isShield && styles.besideMark]}
            numberOfLines={1}
          >
            {summaryOf(data)}
          </ZText>
        ) : null}
        {isShield ? (
          <Image
            source={{ uri: `${ImageRoots.CHAT_ICON}doNotDisturb.png` }}
            accessibilityLabel="已静音"
            style={styles.muted}
          />
        ) : null}
      </View>
    </PressRow>
  );
}

/** A friend who is muted, or no longer known, asks for no attention. */
function unreadOf({ conversation: { type, receiverId, unReadNum } }: ChatObject): number {
  if (type !== C2C) return unReadNum;
  return ServiceIM.findFriend(receiverId)?.session_param?.is_shield === false ? unReadNum : 0;
}

const styles = StyleSheet.create({
  row: {
    ...StyleSheet.flatten(ListTextStyles.border),
    height: conversationItemHeight,
    columnGap: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.line,
  },
  pinned: { backgroundColor: '#F3F3F5' },
  texts: { flex: 1, rowGap: 5 },
  besideMark: { marginRight: 28 },
  muted: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20 },
  badge: { position: 'absolute', top: -8, right: -8 },
});
