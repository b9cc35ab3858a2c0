import { TIMConversationType } from '@/platform/imModule/kinds';
import type { Calls, Delivery, Peer, WireElement, WireMessage } from '@/platform/imModule/protocol';

/** A message as it was written; `peer` is the person or the group it was written to. */
export interface ChatMessage extends Peer {
  id: string;
  from: string;
  /** No two messages have the same. */
  time: number;
  elements: WireElement[];
}

interface Conversation extends Peer {
  /** The oldest first. */
  messages: ChatMessage[];
  /** Numbers of the deliveries that nobody has read yet. */
  unread: number[];
  isListed: boolean;
}

/** How many of the messages are older than a time. They are sorted, so that a long chat costs nothing. */
function countBefore(messages: ChatMessage[], time: number): number {
  let low = 0;
  let high = messages.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((messages[middle] as ChatMessage).time < time) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** One person's chats. Each person has their own copy of a conversation and may empty it. */
export class Mailbox {
  private readonly conversations = new Map<string, Conversation>();
  private readonly deliveries: ChatMessage[] = [];

  constructor(private readonly owner: string) {}

  /** The number of the newest delivery. */
  get seq(): number {
    return this.deliveries.length;
  }

  /** Adds to the history. */
  store(message: ChatMessage): Conversation {
    const conversation = this.open(this.peerOf(message));
    const { messages } = conversation;
    messages.splice(countBefore(messages, message.time), 0, message);
    conversation.isListed = true;
    return conversation;
  }

  /** Adds to the history and to what the person's phone must hear of. */
  deliver(message: ChatMessage): Delivery {
    const conversation = this.store(message);
    this.deliveries.push(message);
    if (message.from !== this.owner) conversation.unread.push(this.seq);
    return this.delivery(this.seq);
  }

  /** The delivery of a message that may have been delivered long ago. */
  deliveryOf(message: ChatMessage): Delivery {
    return this.delivery(this.deliveries.lastIndexOf(message) + 1);
  }

  missed(after: number): Delivery[] {
    return this.deliveries.slice(after).map((_, at) => this.delivery(after + at + 1));
  }

  list(): Calls['conversations']['gives'] {
    return [...this.conversations.values()]
      .filter(({ isListed }) => isListed)
      .map(({ kind, peer, unread, messages }) => {
        const last = messages.at(-1);
        return { kind, peer, unread: unread.length, last: last && this.view(last) };
      });
  }

  page(peer: Peer, count: number, before = Number.POSITIVE_INFINITY): WireMessage[] {
    const messages = this.find(peer)?.messages ?? [];
    const end = countBefore(messages, before);
    return messages
      .slice(Math.max(0, end - count), end)
      .reverse()
      .map((message) => this.view(message));
  }

  unread = (peer: Peer) => this.find(peer)?.unread.length ?? 0;

  read(peer: Peer, upTo: number): void {
    const conversation = this.find(peer);
    if (conversation) conversation.unread = conversation.unread.filter((seq) => seq > upTo);
  }

  clear(peer: Peer): void {
    Object.assign(this.find(peer) ?? {}, { messages: [], unread: [] });
  }

  /** Takes a conversation off the list until something new comes; its history stays. */
  unlist(peer: Peer): boolean {
    const conversation = this.find(peer);
    if (!conversation?.isListed) return false;
    Object.assign(conversation, { isListed: false, unread: [] });
    return true;
  }

  remove(message: ChatMessage): boolean {
    const messages = this.find(this.peerOf(message))?.messages ?? [];
    const at = messages.indexOf(message);
    if (at >= 0) messages.splice(at, 1);
    return at >= 0;
  }

  private peerOf({ kind, peer, from }: ChatMessage): Peer {
    const isReceived = kind === TIMConversationType.C2C && from !== this.owner;
    return { kind, peer: isReceived ? from : peer };
  }

  private find = ({ kind, peer }: Peer) => this.conversations.get(`${kind} ${peer}`);

  private open({ kind, peer }: Peer): Conversation {
    const known = this.find({ kind, peer });
    if (known) return known;
    const conversation = { kind, peer, messages: [], unread: [], isListed: true };
    this.conversations.set(`${kind} ${peer}`, conversation);
    return conversation;
  }

  private delivery(seq: number): Delivery {
    return { seq, message: this.view(this.deliveries[seq - 1] as ChatMessage) };
  }

  private view(message: ChatMessage): WireMessage {
    const peer = this.peerOf(message);
    return { ...message, ...peer, unread: this.unread(peer) };
  }
}
