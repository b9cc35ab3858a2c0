/*
 * Draws an open conversation: the rows of messages, the input bar and the overlay for voice
 * recording. The chat is settled once, and without one a placeholder takes the screen. The input
 * bar, the overlay and the card that the screen may be opened with all send through one function,
 * which hands the items to `ServiceIM` and reports failures itself. The rows come from
 * `useMessages`, and a new one of the user's own makes the list show its newest end.
 */
import { memo, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ImageRoots } from '@/core/config';
import { ServiceEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatOrderInfo, ChatParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ChatObject, OutgoingItem } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { useHeader } from '@/widget/page/useHeader';
import { useAppEvent } from '@/widget/useAppEvent';
import { entryCard, rememberSent } from './entryCard';
import { ChatInputBar } from './input/ChatInputBar';
import { type VoiceRecordHandle, VoiceRecordOverlay } from './input/VoiceRecordOverlay';
import { ChatMessageRow } from './message/ChatMessageRow';
import { MessageList } from './message/MessageList';
import type { MessageListHandle } from './message/messageListProps';
import { type ChatRow, isItem, keyOf } from './message/messageRows';
import { SlowSpinner } from './message/SlowSpinner';
import { useMessages } from './message/useMessages';
import { useOpenChat } from './useOpenChat';

const { TIMConversationType, SearchResponseType } = TIMDefines;

type ChatParams = ChatParam & ChatOrderInfo;

/** The chat with a person or a group. */
export default function Chat({ route }: ScreenProps<ChatParams>) {
  // The initializer runs once, so the screen keeps its chat even if `ServiceIM.chatObject` changes
  // while it is open.
  const [chat] = useState(() => route.params.chat ?? ServiceIM.chatObject);
  return chat ? (
    <OpenChat chat={chat} params={route.params} />
  ) : (
    <PlaceholderPage text="请先选择聊天对象" />
  );
}

async function _gotoChatFriendDetail(chat: ChatObject): Promise<void> {
  const { type, receiverId } = chat.conversation;
  if (type === TIMConversationType.C2C) {
    NavigationService.gotoChatFriendsDetail({ itemData: chat, callback: () => {} });
    return;
  }
  // A group that was made while the line was bad is not known yet.
  if (!ServiceIM._groupList.has(receiverId)) await ServiceIM._initGroupList();
  // For a group, `receiverId` is the key in `_groupList`, while the settings also need the
  // `group_id` found there. If the group is still unknown after the reload, the press does
  // nothing.
  const groupId = ServiceIM._groupList.get(receiverId)?.group_id;
  if (!groupId) return;
  const param = { groupId, type: SearchResponseType.Group, imGroupId: receiverId };
  NavigationService.gotoChatInforSetting(param);
}

/** Apart from the messages, because each change of the header makes the navigator draw anew. */
const ChatHeader = memo(
  ({ chat, title: given = chat.name }: { chat: ChatObject; title?: string }) => {
    // `given` counts for the first drawing alone; after that the title follows the conversation
    // list.
    const [title, setTitle] = useState(given);

    useHeader({
      title,
      right: (
        <HeaderPicture
          source={{ uri: `${ImageRoots.CHAT_ICON}mine.png` }}
          label="聊天设置"
          size={25}
          onPress={() => _gotoChatFriendDetail(chat)}
        />
      ),
    });

    useAppEvent(ServiceEvents.messageRefreshFriendList, () => {
      const { receiverId } = chat.conversation;
      const row = ServiceIM.conversationList.find(
        (row) => row.conversation.receiverId === receiverId,
      );
      // A chat that is not in the list keeps the title it has.
      if (row) setTitle(row.name);
    });

    return null;
  },
);

function OpenChat({ chat, params }: { chat: ChatObject; params: ChatParams }) {
  const list = useRef<MessageListHandle>(null);
  // The input bar reports presses and the overlay reacts to them; this ref connects the two
  // siblings.
  const overlay = useRef<VoiceRecordHandle>(null);
  const messages = useMessages(chat);
  const { rows, _longPress, _copyPress, _deleteMessage } = messages;
  useOpenChat(chat, messages.isBlank);

  // A failed sending is caught here and told by a toast, so callers need no catch of their own.
  // The items are remembered after the wait, so a rejected sending leaves nothing remembered.
  const _sendMessage = async (items: OutgoingItem[]) => {
    try {
      await ServiceIM.sendMessages(items, chat);
      // One that failed stays in the chat, where it can be sent again.
      rememberSent(items);
    } catch (error) {
      console.log('_sendMessage:', error);
      toast('发送失败，请稍后重试');
    }
  };

  // An effect event sees the current `params` and `_sendMessage` without being a dependency. The
  // effect below can therefore keep its empty list, and a redraw does not send the card again.
  const judegParam = useEffectEvent(async () => {
    const card = await entryCard(params);
    if (card) await _sendMessage([card]);
  });
  useEffect(() => void judegParam(), []);

  const [newest] = rows;
  // Rows come newest first. If the other side's message is the newest, this is undefined and the
  // effect leaves the list where it is, so nobody reading older messages is pulled away. The
  // user's next message gives a new key and the list moves.
  const ownNewest = newest && isItem(newest) && newest.isMe ? keyOf(newest) : undefined;
  useEffect(() => {
    if (ownNewest) list.current?.showNewest();
  }, [ownNewest]);

  // Stays the same function as long as the chat and the three handlers do, so a redraw for another
  // reason does not hand the list a new `renderRow`.
  const renderRow = useCallback(
    (row: ChatRow) => (
      <ChatMessageRow
        data={row}
        chat={chat}
        longPress={_longPress}
        copyPress={_copyPress}
        deletePress={_deleteMessage}
      />
    ),
    [chat, _longPress, _copyPress, _deleteMessage],
  );

  return (
    <PageContainer>
      <ChatHeader chat={chat} title={params.title} />
      <MessageList
        ref={list}
        rows={rows}
        renderRow={renderRow}
        onOldestNear={messages.getMoreLocalMessage}
        header={messages.isRefreshing ? <SlowSpinner label="加载中" /> : null}
      />
      <ChatInputBar
        conversation={chat.conversation}
        sendMessage={_sendMessage}
        recorderAction={(isPressing, isCancelled) =>
          overlay.current?.recorderAction(isPressing, isCancelled)
        }
      />
      <VoiceRecordOverlay ref={overlay} sendMessage={_sendMessage} />
    </PageContainer>
  );
}
