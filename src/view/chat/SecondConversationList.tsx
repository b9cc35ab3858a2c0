/*
 * Shows one of two conversation lists held by ServiceIM, chosen by the type in the route, which
 * falls back to MEET. The screen keeps a sorted snapshot in dataSource and takes a new one on a
 * new message, on a friend list event and after a pull to refresh. Deleting a row goes through the
 * menu, then a question unless the user has waived it, then the server, and last the local
 * messages.
 */
import { useRef, useState } from 'react';
import { ServiceEvents } from '@/core/events';
import type { SecondConversationListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ChatObject } from '@/service/im/chatRecords';
import { sortConversations } from '@/service/im/conversationRows';
import { endFriendship } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ConversationItem } from '@/widget/chat/ConversationItem';
import { useConversationMenu } from '@/widget/chat/useConversationMenu';
import { submitOnce } from '@/widget/form/submitOnce';
import { RefreshState } from '@/widget/list/RefreshState';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { useAppEvent } from '@/widget/useAppEvent';
import { MeetExplanation } from './MeetExplanation';
import { NoRemindConfirmDialog } from './NoRemindConfirmDialog';

const { TIMConversationType, RNEventEmitterDefine } = TIMDefines;
const { MEET } = TIMConversationType;

/** The chats with people met by scanning, or with those that a trade has brought together. */
export default function SecondConversationList({
  route,
}: ScreenProps<Partial<SecondConversationListParam>>) {
  const { type = MEET } = route.params;
  // Reads the service's list afresh on each call. It serves as the lazy first state and for later
  // refreshes, so both sort in the same way.
  const rowsNow = () =>
    sortConversations(
      type === MEET ? ServiceIM.conversationListMeet : ServiceIM.conversationListService,
    );
  const [dataSource, setDataSource] = useState(rowsNow);
  const [isRefreshing, setIsRefreshing] = useState(false);
  /** The row whose deletion waits for an answer. */
  const [item, setItem] = useState<ChatObject>();
  // A ref will do, since nothing drawn depends on it. The waiver lasts as long as this screen
  // stays mounted.
  const asksNoMore = useRef(false);

  useHeader({ title: type === MEET ? '遇见' : '小二通知' });

  const secondRefreshList = () => setDataSource(rowsNow());

  // The engine has filed a new message by the time it tells of it.
  useAppEvent(
    [RNEventEmitterDefine.eventNewMessage, ServiceEvents.messageRefreshFriendList],
    secondRefreshList,
  );

  const initData = async () => {
    setIsRefreshing(true);
    try {
      await ServiceIM.initConversationList();
    } catch (error) {
      console.log('initData:', error);
    }
    // Stands after the catch, so a failed load still shows what the service holds and ends the
    // spinner.
    secondRefreshList();
    setIsRefreshing(false);
  };

  /** Ends the contact, too. What the server refuses leaves everything as it is. */
  const _deleteConversation = ({ conversation }: ChatObject) =>
    submitOnce(() => endFriendship(conversation.receiverId), {
      failure: '操作失败',
      // Runs only after endFriendship has succeeded, which keeps the messages of a contact who is
      // still a friend.
      onSuccess: () => ServiceIM.deleteLocalMessage(conversation),
    });

  const menu = useConversationMenu({
    confirmText: '删除会话及好友',
    // The first deletion stores the row, which opens the dialog. After a yes with the box ticked,
    // the next one goes straight to the server.
    onDelete: (row) => (asksNoMore.current ? _deleteConversation(row) : setItem(row)),
  });

  const { EmptyData, HeaderRefreshing, NoMoreData } = RefreshState;
  const close = () => setItem(undefined);
  // Only an empty MEET list gives way to the explanation; the other type shows the empty state of
  // the list.
  return (
    <PageContainer>
      {dataSource.length === 0 && type === MEET ? (
        <MeetExplanation />
      ) : (
        <ZFlatList
          {...menu}
          data={dataSource}
          keyExtractor={({ conversation }) => conversation.receiverId}
          renderItem={({ item }) => <ConversationItem data={item} secondConversation />}
          refreshState={
            isRefreshing ? HeaderRefreshing : dataSource.length ? NoMoreData : EmptyData
          }
          onHeaderRefresh={initData}
        />
      )}
      {item ? (
        <NoRemindConfirmDialog
          startsOpen
          messageText="是否同时删除会话和好友？"
          positiveText="是"
          negativeText="否"
          onCoverPress={close}
          onPressBack={close}
          onPress={(isPositive, isChoice) => {
            // Clears the state, yet item in this closure still holds the row, so the deletion
            // below gets it.
            close();
            if (!isPositive) return;
            // Set only after a yes, so a ticked box together with a no does not waive later
            // questions.
            asksNoMore.current = isChoice;
            void _deleteConversation(item);
          }}
        />
      ) : null}
    </PageContainer>
  );
}
