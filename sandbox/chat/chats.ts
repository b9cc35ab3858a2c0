/*
 * Gives each message an id, indexes it by that id, opens its files to its readers and puts it into
 * each reader's mailbox. New messages are stamped with the next time and also go down the live
 * lines; past ones bring their own time and are stored silently. Mailboxes come into being on
 * first use.
 */
import { randomUUID } from 'node:crypto';
import { TIMConversationType } from '@/platform/imModule/kinds';
import type { Peer, WireElement } from '@/platform/imModule/protocol';
import { nextTime } from '../world/paging';
import { chatFiles } from './files';
import { lines } from './lines';
import { type ChatMessage, Mailbox } from './Mailbox';
import { rules } from './rules';

const mailboxes = new Map<string, Mailbox>();
const messages = new Map<string, ChatMessage>();

interface Writing extends Peer {
  from: string;
  elements: WireElement[];
  id?: string;
}

/**
 * Group readers are the members at the moment of writing. The set keeps a note to oneself, where
 * from equals peer, from arriving twice.
 */
const readersOf = ({ kind, from, peer }: ChatMessage) =>
  new Set(kind === TIMConversationType.GROUP ? rules.members(peer) : [from, peer]);

function keep(writing: Writing & { time: number }): { message: ChatMessage; readers: Set<string> } {
  const message = { id: randomUUID(), ...writing };
  const readers = readersOf(message);
  messages.set(message.id, message);
  for (const { file } of message.elements.map(Object)) if (file) chatFiles.share(file, readers);
  return { message, readers };
}

/** Everybody's chats. */
export const chats = {
  of(personId: string): Mailbox {
    const mailbox = mailboxes.get(personId) ?? new Mailbox(personId);
    mailboxes.set(personId, mailbox);
    return mailbox;
  },

  find: (messageId: string) => messages.get(messageId),

  /** Writes a message and tells every open window of those who see it. */
  write(writing: Writing): ChatMessage {
    const { message, readers } = keep({ ...writing, time: nextTime() });
    // The mailbox takes the message first, and what it returns goes to the lines, so readers
    // without an open window have it too.
    for (const reader of readers) lines.deliver(reader, chats.of(reader).deliver(message));
    return message;
  },

  /** Adds messages of the past without telling anybody. */
  remember(past: (Writing & { time: number })[]): void {
    for (const writing of past) {
      const { message, readers } = keep(writing);
      for (const reader of readers) chats.of(reader).store(message);
    }
  },
};
