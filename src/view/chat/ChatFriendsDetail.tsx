/*
 * Lets the user look after the chat with one person: open their details, start a group chat, pin
 * or mute the chat and clear its history. The chat comes in as a route parameter; its flags go
 * through `useConversationFlags` and the clearing through `clearHistory`. Without a chat a
 * placeholder is shown.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatFriendsDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ChatObject } from '@/service/im/chatRecords';
import { clearHistory } from '@/widget/chat/clearHistory';
import { useConversationFlags } from '@/widget/chat/useConversationFlags';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { Colors } from '@/widget/theme';

/** The settings of the chat with one person. */
export default function ChatFriendsDetail({ route }: ScreenProps<Partial<ChatFriendsDetailParam>>) {
  // Comes before the choice below, so the placeholder has the title too and the hook runs on every
  // render.
  useHeader({ title: '聊天详情' });
  const { itemData: chat } = route.params;
  return chat ? <Settings chat={chat} /> : <PlaceholderPage text="请先选择聊天对象" />;
}

/**
 * A component of its own, because `useConversationFlags` needs a chat and a hook must not be
 * called behind a condition.
 */
function Settings({ chat }: { chat: ChatObject }) {
  // The switches show the flags from this hook and hand changes back to it; no second copy is kept
  // here.
  const { isTop, isShield, _setChatTop, _setShieldMessage } = useConversationFlags(chat);
  const _clearLocalHistory = () => clearHistory(chat.conversation, '清除成功');

  return (
    <PageContainer isGrey>
      <View style={styles.people}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="好友资料"
          onPress={() =>
            NavigationService.gotoDetailedInformations({ userId: chat.conversation.receiverId })
          }
        >
          <Avatar picture={chat.header} size={80} fallback={`${ImageRoots.CHAT_ICON}header.png`} />
        </TouchableOpacity>
        <ImageButton
          source={{ uri: `${ImageRoots.ORVANE_ICON}more.png` }}
          label="发起群聊"
          style={styles.more}
          onPress={NavigationService.gotoGroupChat}
        />
      </View>
      <Section>
        <SwitchRow title="置顶聊天" value={isTop} onValueChange={_setChatTop} />
        <SwitchRow title="消息免打扰" value={isShield} onValueChange={_setShieldMessage} />
      </Section>
      <Section>
        <Row title="清空聊天记录" arrow={false} onPress={_clearLocalHistory} />
      </Section>
    </PageContainer>
  );
}

/**
 * `more` is 80 by 80 to match the avatar's `size`, so change the two together.
 */
const styles = StyleSheet.create({
  people: { flexDirection: 'row', columnGap: 15, padding: 15, backgroundColor: Colors.surface },
  more: { width: 80, height: 80 },
});
