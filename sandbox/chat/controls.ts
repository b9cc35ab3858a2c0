import { TIMConversationType, TIMMessageType } from '@/platform/imModule/kinds';
import type { WireElement } from '@/platform/imModule/protocol';
import { addControls } from '../control';
import { people } from '../world/people';
import { chats } from './chats';
import { type Faults, lines } from './lines';
import { signatures } from './signatures';

/** People go by their id or their phone number. */
const idOf = (person: string) => people.named(person).id;

interface Target {
  from: string;
  /** A person, or the chat id of a group. */
  to?: string;
  group?: string;
}

const addressed = ({ from, to = '', group }: Target) =>
  group
    ? { from: idOf(from), kind: TIMConversationType.GROUP, peer: group }
    : { from: idOf(from), kind: TIMConversationType.C2C, peer: idOf(to) };

const text = (words: string): WireElement => ({ type: TIMMessageType.text, text: words });

/**
 * What tests and developers can do to the chats: `POST /control/NAME` with the body as JSON.
 */
addControls({
  /** A message from somebody: a text, or elements that nobody checks. Answers its id. */
  chatWrite: ({ text: words, elements, ...target }: Target & { text?: string; elements?: [] }) =>
    chats.write({ ...addressed(target), elements: elements ?? [text(words ?? '')] }).id,

  /** Fills the past of a conversation with texts that both sides wrote in turn, one a minute. */
  chatHistory({ count = 20, ...target }: Target & { count?: number }) {
    const { kind, from, peer } = addressed(target);
    const start = Date.now() - count * 60_000;
    chats.remember(
      Array.from({ length: count }, (_, at) => ({
        kind,
        ...(at % 2 && !target.group ? { from: peer, peer: from } : { from, peer }),
        time: start + at * 60_000,
        elements: [text(`第${at + 1}条消息`)],
      })),
    );
  },

  /** What goes wrong for one person from now on (`Faults`); without any, all is well again. */
  chatFaults: ({ user, ...faults }: Faults & { user: string }) =>
    lines.setFaults(idOf(user), faults),

  /** Breaks a person's connection and lets no new one through for so many milliseconds. */
  chatCut: ({ user, time }: { user: string; time?: number }) => lines.cut(idOf(user), time),

  /** The person's signature is no longer valid; the app has to ask for a new one. */
  chatExpire: ({ user }: { user: string }) => signatures.revokeAll(idOf(user)),
});
