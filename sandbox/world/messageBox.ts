import { randomUUID } from 'node:crypto';
import { PushMessageType, SystemPushData } from '@/core/pushMessages';
import { addControls } from '../control';
import { pushTo } from '../push';
import { nextTime } from './paging';
import { people } from './people';

interface BoxMessage {
  readonly id: string;
  readonly title: string;
  readonly text: string;
  readonly time: number;
  /** What the phone was sent. */
  readonly envelope: { id: string; message_type: number; data: object };
  isRead: boolean;
}

interface Letter {
  title: string;
  text: string;
  /** `PushMessageType` */
  type?: number;
  data?: object;
}

const boxes = new Map<string, BoxMessage[]>();

/** What the backend has told each person. */
export const messageBox = {
  of: (personId: string) => boxes.get(personId) ?? [],

  /** Puts a message into a person's box and sends it to their phone. */
  send(personId: string, letter: Letter): BoxMessage {
    const { title, text, type = PushMessageType.MessageType_System } = letter;
    const id = randomUUID();
    const envelope = { id, message_type: type, data: letter.data ?? new SystemPushData() };
    const message = { id, title, text, time: nextTime(), envelope, isRead: false };
    boxes.set(personId, [...messageBox.of(personId), message]);
    pushTo(personId, envelope);
    return message;
  },

  remove(personId: string, id: string): boolean {
    const kept = messageBox.of(personId).filter((message) => message.id !== id);
    const isKnown = kept.length < messageBox.of(personId).length;
    boxes.set(personId, kept);
    return isKnown;
  },
};

addControls({
  /** What a person, named by id or phone number, has been told, the oldest first. */
  messageBox: ({ of }: { of: string }) => messageBox.of(people.named(of).id),

  /** The backend tells a person, named by id or phone number, something. */
  boxMessage: ({ to, ...letter }: Letter & { to: string }) =>
    messageBox.send(people.named(to).id, letter).id,
});
