/*
 * Draws one message as a line of avatar, content and sending state. The content component is
 * looked up by message type and gets the message and the long press handler. The avatar's picture
 * comes from the user's profile, from the chat, or in a group from a request for the member's
 * picture. Pressing another person's avatar opens their details, and holding it in a group opens
 * the member menu.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { type ChatObject, MessageType, type MessageViewEntity } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { liftQuietly } from '@/widget/gesture/liftQuietly';
import { Avatar } from '@/widget/people/Avatar';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { ChatShowMessageCustom } from './ChatShowMessageCustom';
import { ChatShowMessageImage } from './ChatShowMessageImage';
import { ChatShowMessageLocation } from './ChatShowMessageLocation';
import { ChatShowMessageText } from './ChatShowMessageText';
import { ChatShowMessageVoice } from './ChatShowMessageVoice';
import type { CellProps } from './cell';
import { openMemberMenu } from './memberMenu';
import { SlowSpinner } from './SlowSpinner';

interface ChatShowMessageProps extends CellProps {
  chat: ChatObject;
}

/**
 * Tells group chats from the others below: it decides on the picture, the member menu and the
 * flags for the details.
 */
const { GROUP } = TIMDefines.TIMConversationType;

/** What other apps may send beside these has an avatar and no content. */
const cells: Record<string, ComponentType<CellProps> | undefined> = {
  [MessageType.messageText]: ChatShowMessageText,
  [MessageType.messageImage]: ChatShowMessageImage,
  [MessageType.messageVoice]: ChatShowMessageVoice,
  [MessageType.messageLocation]: ChatShowMessageLocation,
  [MessageType.messageCustom]: ChatShowMessageCustom,
};

/** One message: who wrote it, what it holds, and for the user's own how the sending went. */
export function ChatShowMessage({ data, chat, longPress }: ChatShowMessageProps) {
  const { isMe, sender } = data;
  // Undefined for a type missing from the table; the line is then drawn without content.
  const Cell = cells[data.messageType];
  const picture = useHeadPicture(data, chat);

  const _userClick = () => {
    // Exactly one of the two flags passed on is true.
    const isGroup = chat.conversation.type === GROUP;
    NavigationService.gotoDetailedInformations({
      userId: sender,
      isFromGroupChat: isGroup,
      isFromHomeChat: !isGroup,
    });
  };

  const holdAvatar = () => {
    const group = groupOf(chat);
    // Holding does nothing in a chat that is no group, or while the group is missing from
    // `_groupList`.
    if (!group) return;
    liftQuietly();
    void openMemberMenu(group, sender);
  };

  // Made once for both sides; only another person's is wrapped in something to press.
  const avatar = (
    <Avatar picture={picture} fallback={defaultPicture} size={36} style={styles.face} />
  );
  return (
    <View style={[styles.line, isMe && styles.own]}>
      {isMe ? (
        avatar
      ) : (
        <Pressable
          role="button"
          accessibilityLabel="查看资料"
          onPress={_userClick}
          onLongPress={holdAvatar}
        >
          <ThumbRoom />
          {avatar}
        </Pressable>
      )}
      {Cell ? <Cell data={data} longPress={longPress} /> : null}
      <View style={styles.status}>{isMe ? <SendState data={data} chat={chat} /> : null}</View>
    </View>
  );
}

function SendState({ data, chat }: Pick<ChatShowMessageProps, 'data' | 'chat'>) {
  // Comes before the look at `sendSuccess`: a message on its way shows the spinner and cannot be
  // sent again by a press.
  if (data.isSending) return <SlowSpinner label="发送中" />;
  if (data.sendSuccess) return null;

  // The message is found again by its id. A failure ends in a toast, so the press leaves no
  // unhandled rejection.
  const _resendMessage = () =>
    ServiceIM.resendMessageById(data.messageId, chat).catch(() => toast('发送失败，请稍后重试'));
  return (
    <Pressable role="button" onPress={_resendMessage}>
      <ThumbRoom />
      <ZText style={styles.resend}>重发</ZText>
    </Pressable>
  );
}

const defaultPicture = `${ImageRoots.CHAT_ICON}header.png`;

const groupOf = ({ conversation: { type, receiverId } }: ChatObject) =>
  type === GROUP ? ServiceIM._groupList.get(receiverId) : undefined;

function useHeadPicture({ isMe, sender }: MessageViewEntity, chat: ChatObject): string {
  // The effect depends on the id alone, so another object for the same group does not ask for the
  // picture again.
  const group = groupOf(chat)?.group_id;
  const [memberPicture, setMemberPicture] = useState('');

  useEffect(() => {
    // Only other people's messages in a known group need the request.
    if (isMe || !group) return;
    // Belongs to this run of the effect. If the row unmounts or gets another sender, a late answer
    // for the former one is dropped.
    let isShown = true;
    void ServiceIM.getGroupMemberHeader(group, sender).then(
      ({ face_url }) => isShown && setMemberPicture(face_url),
    );
    return () => {
      isShown = false;
    };
  }, [isMe, group, sender]);

  // The user's own picture is the same in every chat and needs no request.
  if (isMe) return ServiceIM.selfProfile?.header_image_id ?? '';
  return chat.conversation.type === GROUP ? memberPicture : chat.header;
}

/**
 * `own` reverses the line, which puts the user's avatar at the right and the sending state at the
 * left. The state's place is 50 wide even when empty, so the content does not shift when the
 * spinner goes. A radius of 18 makes the 36 wide avatar round.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', columnGap: 5, paddingHorizontal: 10, paddingVertical: 8 },
  own: { flexDirection: 'row-reverse' },
  face: { borderRadius: 18 },
  status: { width: 50, alignItems: 'flex-end', justifyContent: 'flex-end' },
  resend: { padding: 4, fontSize: 13, color: Colors.danger },
});
