import { openChat } from '@/navigation/openChat';
import { SayHelloMessage } from '@/service/im/customMessages';
import { displayName } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';

/** Opens the chat with somebody who has just become a friend, over the screens that led there. */
export async function greetFriend(userId: string, pop: number): Promise<void> {
  await ServiceIM._getFriendList();
  await ServiceIM.setFriendTemporary(userId, false);
  const friend = ServiceIM.findFriend(userId);
  await openChat({
    id: userId,
    name: friend ? displayName(friend) : '',
    header: friend?.header_image_id ?? '',
    items: [new SayHelloMessage().setNewFriend()],
    pop,
  });
}
