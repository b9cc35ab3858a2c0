/*
 * Shows the conversation list with its header, the nearby panel above it and the first-use guide.
 * Data reaches the rows by one path: the chat service changes its own state, then refreshList
 * copies a snapshot of it into React state. That copy is triggered by the loading after sign-in,
 * by a pull on the list, by app events and by a timer for slow networks. The guide and the sign-in
 * run on their own when the tab mounts.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { EventNames, ServiceEvents, toast } from '@/core/events';
import { MineStorage } from '@/core/featureStorage';
import { NavigationService } from '@/navigation/NavigationService';
import { orientation } from '@/platform/orientation';
import type { ChatObject } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceUserState } from '@/service/session/ServiceUserState';
import { ConversationItem, conversationItemHeight } from '@/widget/chat/ConversationItem';
import { useConversationMenu } from '@/widget/chat/useConversationMenu';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { ListLoading } from '@/widget/list/ListLoading';
import { SwipeRefreshList } from '@/widget/list/SwipeRefreshList';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { guarding } from '@/widget/thing/guarding';
import { useAppEvent } from '@/widget/useAppEvent';
import { HomeHeaderMenu } from './HomeHeaderMenu';
import { homeRows } from './homeRows';
import { NearbyPanel, nearbyPanelHeight } from './NearbyPanel';
import { PromptPageBackground } from './PromptPageBackground';
import { useChatSession } from './useChatSession';
import { useNearby } from './useNearby';

/**
 * Milliseconds to wait before the list is drawn from what the service already holds.
 */
const patience = 2000;

/** The first tab: the user's conversations. It also decides whether somebody is signed in. */
export default function Home() {
  // Empty only until the first refreshList, since homeRows yields at least its four standing rows.
  // The loading indicator of the list therefore stands for "not read yet", not for "no
  // conversations".
  const [rows, setRows] = useState<ChatObject[]>([]);
  const [newFriendNoRead, setNewFriendNoRead] = useState(0);
  const guide = useRef<ModalHandle>(null);
  const nearby = useNearby();

  // Reads only what is in memory and sends no request, so it is cheap enough to run on each event.
  // Rows and the friend request count are taken together, which keeps list and header icon in
  // step.
  const refreshList = () => {
    setRows(homeRows());
    setNewFriendNoRead(ServiceIM.systemSession.friend_application_no_read_count);
  };

  // Runs after sign-in, on a pull of the list and after a failed deletion, so it has to bear being
  // repeated.
  const initData = async () => {
    guarding.begin(ServiceIM.selfProfile?.protect_car_brand);
    try {
      await ServiceIM.initConversationList();
      await ServiceIM.getArticleMessage();
    } catch (error) {
      // The error stops here so that the steps below still run: with the network gone, the list is
      // drawn from whatever the service has.
      console.log('initData:', error);
    }
    refreshList();
    NavigationService.prepare('Chat', 'FriendList', 'SecondConversationList', 'EquityNanny');
  };

  // The hook calls initData twice after a successful sign-in, the second time after a pause, to
  // pick up messages that arrive late.
  useChatSession(initData);
  // The engine has filed a new message by the time it tells of it.
  useAppEvent(
    [
      TIMDefines.RNEventEmitterDefine.eventNewMessage,
      ServiceEvents.messageRefreshFriendList,
      EventNames.homeGuardianStateRefresh,
    ],
    refreshList,
  );

  useEffect(() => {
    orientation.lockToPortrait();
    // The guide is mounted with the page but stays out of sight until show is called through its
    // ref.
    void isNewcomer().then((isNew) => isNew && guide.current?.show());
  }, []);

  // Where the network is slow or gone, the standing rows need not wait for the conversations.
  const showWhatIsKnown = useEffectEvent(refreshList);
  // An effect event lets this run once on mount and still call the refreshList of the latest
  // render. The cleanup keeps the timer from firing after the tab is gone.
  useEffect(() => {
    const timer = setTimeout(() => showWhatIsKnown(), patience);
    return () => clearTimeout(timer);
  }, []);

  const menu = useConversationMenu({
    confirmText: '删除会话',
    onDelete: async ({ conversation }) => {
      // A rejected call is turned into false, so both kinds of failure share the path below: a
      // toast, then a full reload to bring the rows back in line with the service.
      const isDeleted = await ServiceIM.deleteConversation(conversation).catch(() => false);
      if (isDeleted) return;
      toast('操作失败');
      await initData();
    },
  });

  useHeader({
    title: 'Lumo',
    left: (
      <HeaderPicture
        source={{
          uri: `${ImageRoots.HOME_ICON}${newFriendNoRead ? 'newFriendNoRead' : 'mailList'}.png`,
        }}
        label={newFriendNoRead ? '通讯录，有新的朋友' : '通讯录'}
        onPress={() => NavigationService.gotoFriendList()}
      />
    ),
    right: <HomeHeaderMenu />,
  });

  return (
    <PageContainer>
      <SwipeRefreshList
        {...menu}
        data={rows}
        keyExtractor={({ conversation: { type, receiverId } }) => `${type} ${receiverId}`}
        renderItem={({ item }) => <ConversationItem data={item} />}
        ItemHeight={conversationItemHeight}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={<ListLoading />}
        onHeaderRefresh={initData}
        topIndicatorHeight={nearbyPanelHeight}
        topIndicatorView={() => <NearbyPanel {...nearby} />}
        showTime={8000}
        onPullRelease={nearby.showCards}
        onHandover={nearby.showOther}
      />
      <PromptPageBackground ref={guide} />
    </PageContainer>
  );
}

/** True once for each user on this phone. */
async function isNewcomer(): Promise<boolean> {
  // The order matters. Without a signed-in user nothing is recorded, so the guide is still due
  // after a later login. The mark is written before the guide appears, so closing the app halfway
  // through does not bring it back.
  if (!(await ServiceUserState.getUserLoginState())) return false;
  if (await MineStorage.getPromptPage()) return false;
  await MineStorage.setPromptPage(true);
  return true;
}

const styles = StyleSheet.create({
  // The middle tab stands out over the end of the list.
  rows: { paddingBottom: 25 },
});
