import { chatWith, openChat } from '@/navigation/openChat';
import { SayHelloMessage } from '@/service/im/customMessages';
import { displayName } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';

function peer(id: string) {
  const friend = ServiceIM.findFriend(id);
  return { id, name: friend ? displayName(friend) : '', header: friend?.header_image_id ?? '' };
}

/** Greets somebody who has just become a friend, whoever looks. */
export async function greetFriend(userId: string): Promise<void> {
  await ServiceIM._getFriendList();
  await ServiceIM.setFriendTemporary(userId, false);
  const greeting = new SayHelloMessage().setNewFriend();
  void ServiceIM.sendMessages([greeting], await chatWith(peer(userId)));
}

/** Opens the chat with them, over the screens that led there. */
export const openNewFriend = (userId: string, pop: number) => openChat({ ...peer(userId), pop });
