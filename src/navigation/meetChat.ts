import { waits } from '@/core/waits';
import type { OutgoingItem } from '@/service/im/chatRecords';
import { SayHelloMessage } from '@/service/im/customMessages';
import { ServiceIM } from '@/service/im/ServiceIM';
import type { ResponseGetPersonalInfo } from '@/service/ServicePersonalInfo';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { chatWith, openChat } from './openChat';

/** Opens the chat with a stranger, who is told where the two have met. */
async function openPeerChat(
  contact: () => Promise<ResponseGetPersonalInfo>,
  place: string,
  more: OutgoingItem[] = [],
) {
  // Taken before the call, which may itself bring the stranger onto the list.
  const known = ServiceIM.friendList.map(({ friend_id }) => friend_id);
  const front = waits.screenInFront();
  const { success, data } = await contact();
  const { user_id: id, nick_name: name, header_image_id: header } = data;
  if (!success || !id) return;
  const isNew = !known.includes(id);
  if (isNew) await ServiceIM.addFriend(id);
  // The user has gone elsewhere meanwhile.
  if (waits.screenInFront() !== front) return;
  const greeting = isNew ? [new SayHelloMessage().setNewMeet(place)] : [];
  if (!(await openChat({ id, name, header, items: greeting })) || more.length === 0) return;
  // A message of its own, and to this chat whichever is open by then.
  void ServiceIM.sendMessages(more, await chatWith({ id, name, header }));
}

export const chatWithMeetUser = (meet_id: string, place: string) =>
  openPeerChat(() => new ServiceTemporaryContact().callContactMeetUser({ meet_id }), place);

export const chatWithCarOwner = (Id_: string, place: string) =>
  openPeerChat(() => new ServiceTemporaryContact().callContactCarOwnerByCarID({ Id_ }), place);

/** With whoever has claimed the wearer of a band. */
export const chatWithFamily = (family_id: string, place: string, more: OutgoingItem[]) =>
  openPeerChat(
    () => new ServiceTemporaryContact().callContactByFamilyID({ family_id }),
    place,
    more,
  );
