import { readList, readObject } from '@/core/json';
import { machine } from '@/core/machine';
import type { Peer, WireElement } from './protocol';

/** A message that the server has not taken yet. */
export interface Unsent extends Peer {
  id: string;
  time: number;
  hasFailed: boolean;
  /** The user has deleted the conversation from the list. */
  isUnlisted?: boolean;
  elements: WireElement[];
  /** Files still to be uploaded, by the position of their element. */
  files: (string | undefined)[];
}

/** One user's unsent messages. They outlive the app's run; other users never see them. */
export class Outbox {
  private readonly messages = new Map<string, Unsent>();
  private writing = Promise.resolve();

  constructor(private readonly userId: string) {
    this.queue(async () => {
      for (const id of readList<string>(await machine.store.getItem(this.key('ids')))) {
        const message = readObject(await machine.store.getItem(this.key(id)));
        if (message) this.messages.set(id, message as unknown as Unsent);
      }
    });
  }

  /** Settles when everything so far is read and written. */
  get ready(): Promise<void> {
    return this.writing;
  }

  get = (id: string) => this.messages.get(id);
  all = () => [...this.messages.values()];
  in = ({ kind, peer }: Peer) =>
    this.all().filter((message) => message.kind === kind && message.peer === peer);

  save(message: Unsent): void {
    this.messages.set(message.id, message);
    const text = JSON.stringify(message);
    this.queue(() => machine.store.setItem(this.key(message.id), text));
    this.saveIds();
  }

  /** Keeps what has changed, unless the message was deleted meanwhile. */
  update(message: Unsent): void {
    if (this.messages.has(message.id)) this.save(message);
  }

  /** Whether the message was there. */
  remove(id: string): boolean {
    const wasThere = this.messages.delete(id);
    if (wasThere) {
      this.saveIds();
      this.queue(() => machine.store.removeItem(this.key(id)));
    }
    return wasThere;
  }

  private key = (name: string) => `${this.userId}.im.unsent.${name}`;

  private saveIds(): void {
    const ids = JSON.stringify([...this.messages.keys()]);
    this.queue(() => machine.store.setItem(this.key('ids'), ids));
  }

  /** One after the other, so that the last change is the one that stays. */
  private queue(action: () => Promise<void>): void {
    this.writing = this.writing
      .then(action)
      .catch((error) => console.warn('unsent messages cannot be kept:', error));
  }
}
