/*
 * Shows the user's friends and opens a chat with the one tapped, carrying a card for a person or
 * for a member card. The route parameters decide which card it is, and `cardOf` builds it at the
 * moment of the tap. The message is handed to `openChat` as an item, not sent from here.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { openChat } from '@/navigation/openChat';
import type { ParamRecommend } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { BusinessCardMessage, VipCardMessage } from '@/service/im/customMessages';
import { displayName } from '@/service/im/relations';
import type { GetFriendListData } from '@/service/ServiceFriends';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { friendToPick, useFriends, useFriendsLoading } from '@/widget/people/useFriends';

/** Picks the friend to whom a person or a member card is recommended. */
export default function ChoseFriend({ route }: ScreenProps<ParamRecommend>) {
  useHeader({ title: '选择好友' });
  const friends = useFriends({ hasFormer: true });
  const loading = useFriendsLoading();

  // Without a card nothing happens. Outside a search the tap must also pass `isTapMeant`, so a row
  // that moved under the finger is not taken for a choice.
  const send = (friend: GetFriendListData, isSearching: boolean) => {
    const card = cardOf(route.params);
    // A search moves its rows by itself: whoever is found may be tapped at once.
    if (!card || !(isSearching || NavigationService.isTapMeant)) return;
    const { friend_id: id, header_image_id: header } = friend;
    return openChat({ id, name: displayName(friend), header, items: [card] });
  };

  return (
    <PageContainer>
      <PeopleList
        {...loading}
        rows={friends}
        person={friendToPick}
        hasPlainHits
        emptyText="你还没有好友，快去添加吧!"
        onPress={send}
      />
    </PageContainer>
  );
}

/**
 * A person wins if both parameters are present.
 */
function cardOf({ userProfile, cardInfo }: ParamRecommend) {
  if (userProfile) {
    return Object.assign(new BusinessCardMessage(), {
      identifier: userProfile.friend_id,
      nickName: userProfile.nick_name,
      url: userProfile.header_image_id,
    });
  }
  // With neither parameter this yields undefined, which `send` takes as nothing to recommend.
  // `Object.assign` fills a real message instance, so the card keeps its class, which a plain
  // object would lose.
  return (
    cardInfo &&
    Object.assign(new VipCardMessage(), {
      vipCard_image: cardInfo.imageUrl,
      vipCard_id: cardInfo.id,
      vipCard_name: cardInfo.shopName,
      vipCard_imageId: cardInfo.imageID,
      vipCard_poiId: cardInfo.POIID,
      vipCard_isMy: cardInfo.isMy,
      vipCard_title: cardInfo.title,
    })
  );
}
