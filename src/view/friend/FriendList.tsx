/*
 * Lists the user's contacts in one of two modes. Opened plainly, it shows entries for new friends,
 * group chats and invitations above the list, and a tap opens the profile. Opened with a scanned
 * thing, it hides those entries, and a tap sends that thing to the friend as a card. The unread
 * count lives in the message service and is copied into the entries when an event announces a
 * change.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ServiceEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { chatWith } from '@/navigation/openChat';
import type { FriendListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CommonGoodsMessage } from '@/service/im/customMessages';
import { ServiceIM } from '@/service/im/ServiceIM';
import type { GetFriendListData } from '@/service/ServiceFriends';
import { AutoAddContactsDialog } from '@/widget/dialog/AutoAddContactsDialog';
import { submitOnce } from '@/widget/form/submitOnce';
import { UnreadBadge } from '@/widget/list/UnreadBadge';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { friendView, useFriends, useFriendsLoading } from '@/widget/people/useFriends';
import { ImageTitleRow } from '@/widget/row/ImageTitleRow';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZSplitLine } from '@/widget/ZSplitLine';

/** The user's contacts. Opened with a scanned thing, it recommends that to the friend tapped. */
export default function FriendList({ route }: ScreenProps<Partial<FriendListParam>>) {
  // The presence of the `comeType` key decides the mode, not its value, so a value of 0 still
  // counts as a scanned thing.
  const thing = 'comeType' in route.params ? route.params : undefined;
  const friends = useFriends();
  const loading = useFriendsLoading();
  useHeader({ title: '好友列表' });

  // In a search a tap opens the profile even when there is something to recommend. Nothing is sent
  // from a search hit directly.
  const open = (friend: GetFriendListData, isSearching: boolean) => {
    if (thing && !isSearching) void _sendMessage(thing, friend);
    else NavigationService.gotoDetailedInformations({ userId: friend.friend_id });
  };

  return (
    <PageContainer>
      <PeopleList
        {...loading}
        rows={friends}
        person={friendView}
        hasPlainHits
        header={thing ? null : <Entries />}
        emptyText="你还没有好友，快去添加吧!"
        onPress={open}
      />
      <AutoAddContactsDialog />
    </PageContainer>
  );
}

/**
 * The work is passed as a function, so `submitOnce` decides whether and when it runs.
 */
const _sendMessage = (thing: Partial<FriendListParam>, friend: GetFriendListData) =>
  submitOnce(
    async () => {
      const { friend_id: id, nick_name: name, header_image_id: header } = friend;
      // The camel-case route parameters are copied to the field names the message uses. A missing
      // parameter becomes an undefined field and does not stop the sending.
      const card = Object.assign(new CommonGoodsMessage(), {
        come_type: thing.comeType,
        qr_code: thing.qrCode,
        image_id: thing.imageId,
        goods_name: thing.goodsName,
      });
      // The chat is awaited while the arguments are built, so `sendMessages` starts only once it
      // is there. If `chatWith` rejects, no card is sent.
      return ServiceIM.sendMessages([card], await chatWith({ id, name, header }));
    },
    { toast: '推荐成功', back: 1 },
  );

/**
 * A function and not a stored number, so that both the first render and each event read the
 * current count.
 */
const countUnread = () => ServiceIM.systemSession.friend_application_no_read_count;

/** What leads on from the contacts. */
function Entries() {
  // Passing the function itself lets React call it only for the first render.
  const [unread, setUnread] = useState(countUnread);
  // React does not notice changes inside `ServiceIM`. Without this event the badge would keep the
  // count it had on mounting.
  useAppEvent(ServiceEvents.messageRefreshFriendList, () => setUnread(countUnread()));
  return (
    <View>
      <ImageTitleRow
        image={`${ImageRoots.CHAT_ICON}newFriendIcon.png`}
        title="新的朋友"
        onPress={NavigationService.gotoNewFriend}
      >
        <UnreadBadge count={unread} />
      </ImageTitleRow>
      <ZSplitLine />
      <ImageTitleRow
        image={`${ImageRoots.CHAT_ICON}groupChat.png`}
        title="群聊"
        msg="群聊信息都在这里显示"
        onPress={NavigationService.gotoChoseGroupChat}
      />
      <ZSplitLine />
      <ImageTitleRow
        image={`${ImageRoots.CHAT_ICON}groupInvitationIcon.png`}
        title="邀请通知"
        msg="群组邀请通知都在这里显示"
        onPress={NavigationService.gotoUserJoinGroupPendencyList}
      />
      <ZSplitLine />
    </View>
  );
}
