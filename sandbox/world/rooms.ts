import { TIMDefines } from '@/service/im/TIMDefines';
import { addControls } from '../control';
import { type Group, groups } from './groups';
import { people } from './people';
import { things } from './things';

const { AddGroupOption, GroupType } = TIMDefines;

/** The chat room of a scanned thing: who wants it, and its group once it has opened. */
export interface Room {
  supporters: Set<string>;
  group?: Group;
}

const all = new Map<string, Room>();

export const rooms = {
  /** So many people must ask for a room before it opens. */
  needed: 3,

  of: (objectId: string): Room => all.get(objectId) ?? { supporters: new Set() },

  /** A room that has long been open. */
  add: (objectId: string, group: Group) =>
    void all.set(objectId, { supporters: new Set(group.members.keys()), group }),

  askFor(objectId: string, personId: string): Room {
    const room = rooms.of(objectId);
    all.set(objectId, room);
    room.supporters.add(personId);
    const [founder] = room.supporters;
    if (!room.group && founder && room.supporters.size >= rooms.needed) {
      room.group = groups.create(GroupType.CHATROOM, founder, {
        name: `${things.byId(objectId)?.title ?? ''}聊天室`,
        apply_join_option: AddGroupOption.FreeAccess,
      });
    }
    return room;
  },
};

addControls({
  /** These people, named by id or phone number, ask for the chat room of a scanned thing. */
  chatRoom({ object, supporters }: { object: string; supporters: string[] }) {
    for (const name of supporters) rooms.askFor(object, people.named(name).id);
  },
});
