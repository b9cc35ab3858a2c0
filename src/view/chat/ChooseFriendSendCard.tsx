/*
 * Lists the user's friends and sends the tapped one out as a chooseFriendInfo event, then goes
 * back. While a search is on, a tap opens that person's details instead, and no event is sent. The
 * chosen friend travels only in the event, since nothing is passed back through navigation.
 */
import { useRef } from 'react';

import { AppEvents, ServiceEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { GetFriendListData } from '@/service/ServiceFriends';
import { AutoAddContactsDialog } from '@/widget/dialog/AutoAddContactsDialog';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { friendToPick, useFriends, useFriendsLoading } from '@/widget/people/useFriends';

/** Picks the friend whose card goes into the chat below. */
export default function ChooseFriendSendCard() {
  useHeader({ title: '选择好友' });
  const friends = useFriends();
  const loading = useFriendsLoading();
  const isChosen = useRef(false);

  const choose = ({ friend_id, nick_name, header_image_id }: GetFriendListData) => {
    // A ref changes at once, without waiting for a render, so a second tap while the screen is
    // closing cannot send a second card.
    if (isChosen.current || !NavigationService.isTapMeant) return;
    isChosen.current = true;
    AppEvents.emit(ServiceEvents.chooseFriendInfo, {
      friendId: friend_id,
      nickName: nick_name,
      imageUri: header_image_id,
    });
    NavigationService.goBack();
  };

  return (
    <PageContainer>
      <PeopleList
        {...loading}
        rows={friends}
        person={friendToPick}
        hasPlainHits
        emptyText="你还没有好友，快去添加吧!"
        onPress={(friend, isSearching) =>
          isSearching
            ? NavigationService.gotoDetailedInformations({ userId: friend.friend_id })
            : choose(friend)
        }
      />
      <AutoAddContactsDialog />
    </PageContainer>
  );
}
