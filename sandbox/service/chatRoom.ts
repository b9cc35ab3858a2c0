import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceChatRoom } from '@/service/ServiceChatRoom';
import { addControls } from '../control';
import { serve } from '../serve';
import { type Group, groups } from '../world/groups';
import { people } from '../world/people';

const { AddGroupOption, GroupType } = TIMDefines;

/** So many people must ask for the room of a thing before it opens. */
const needed = 3;

interface Room {
  supporters: Set<string>;
  group?: Group;
}

const rooms = new Map<string, Room>();

const roomOf = (objectId: string): Room => rooms.get(objectId) ?? { supporters: new Set() };

const view = ({ supporters, group }: Room) => ({
  is_create: group !== undefined,
  group_id: group?.id,
  im_group_id: group?.imId,
  current_support_num: supporters.size,
  rule_support_number: needed,
});

function askForRoom(objectId: string, personId: string): Room {
  const room = roomOf(objectId);
  rooms.set(objectId, room);
  room.supporters.add(personId);
  const [founder] = room.supporters;
  if (!room.group && founder && room.supporters.size >= needed) {
    room.group = groups.create(GroupType.CHATROOM, founder, {
      name: '聊天室',
      apply_join_option: AddGroupOption.FreeAccess,
    });
  }
  return room;
}

export default serve(ServiceChatRoom, {
  GetChatRoomCreateInfo: ({ request }) => view(roomOf(request.common_object_id)),
  ApplyForCreate: ({ user, request }) => view(askForRoom(request.common_object_id, user.id)),
});

addControls({
  /** These people, named by id or phone number, ask for the chat room of a scanned thing. */
  chatRoom({ object, supporters }: { object: string; supporters: string[] }) {
    for (const name of supporters) askForRoom(object, people.named(name).id);
  },
});
