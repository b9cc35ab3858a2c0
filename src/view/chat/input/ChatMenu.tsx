/*
 * Fills the chat's menu grid and passes on what was picked. A picture goes straight from the
 * picker to `callback`. A friend's card takes a detour: the press only opens the list of friends,
 * and the choice comes back later as an app event. The place entry only navigates.
 */
import { useNavigation, useRoute } from '@react-navigation/native';

import { ImageRoots } from '@/core/config';
import { ServiceEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { BusinessCardMessage, type CustomMessage } from '@/service/im/customMessages';
import { useAppEvent } from '@/widget/useAppEvent';
import { MenuGrid } from './MenuGrid';

/** What `ServiceEvents.chooseFriendInfo` brings. */
interface ChosenFriend {
  friendId: string;
  nickName: string;
  /** The head picture's id. */
  imageUri: string;
}

/**
 * Merges into the event map's type, so that the listener below gets `friend` typed as
 * `ChosenFriend`.
 */
declare module '@/core/events' {
  interface EventPayloads {
    ChooseFriendInfo: [friend: ChosenFriend];
  }
}

interface ChatMenuProps {
  callback: (picture: PickedPicture) => void;
  callbackCustom: (message: CustomMessage) => void;
}

const picture = (name: string) => ({ uri: `${ImageRoots.CHAT_ICON}${name}.png` });

/** Sends a picture, a place or a friend's card. */
export function ChatMenu({ callback, callbackCustom }: ChatMenuProps) {
  const navigation = useNavigation();
  // This key names one screen on the stack, even when two chats show the same conversation.
  const { key } = useRoute();

  // The card has its own field names: `friendId` becomes `identifier` and `imageUri` becomes
  // `url`.
  const sendCard = ({ friendId: identifier, nickName, imageUri: url }: ChosenFriend) =>
    callbackCustom(Object.assign(new BusinessCardMessage(), { identifier, nickName, url }));

  useAppEvent(ServiceEvents.chooseFriendInfo, (friend) => {
    // Several chats may be open below each other: the list of friends lies over the one that asked.
    if (navigation.getState()?.routes.at(-2)?.key === key) sendCard(friend);
  });

  return (
    <MenuGrid
      columns={4}
      items={[
        { title: '相册', picture: picture('chatAlbum'), onPress: () => showImagePicker(callback) },
        {
          title: '位置',
          picture: picture('chatLocation'),
          onPress: () => NavigationService.gotoLocation(),
        },
        {
          title: '发名片',
          picture: picture('chatBusinessCard'),
          // Nothing is awaited here. If the user goes back without choosing, no event arrives and
          // no card is sent.
          onPress: () => NavigationService.gotoChooseFriendSendCard(),
        },
      ]}
    />
  );
}
