import { TIMDefines } from '@/service/im/TIMDefines';
import { lines } from '../chat/lines';
import { addControls } from '../control';
import { nextTime } from './paging';
import { people } from './people';

const { FRIEND_ORIGIN, FriendFuture } = TIMDefines;

/** How one person stands to another. The other has a row of their own. */
export interface Relation {
  readonly otherId: string;
  /** `FRIEND_ORIGIN` */
  source: number;
  /** A passing contact, not a friend. */
  isTemporary: boolean;
  /** The other side has ended it. */
  isOver: boolean;
  remark: string;
  label: string;
}

/** A wish to be friends. */
interface Application {
  readonly from: string;
  readonly message: string;
  /** `FRIEND_ORIGIN` */
  readonly source: number;
  readonly time: number;
  /** `FriendFuture` */
  status: number;
  isRead: boolean;
}

/** One map for each person, with an entry for each other one. */
class PerPair<Entry> {
  private readonly all = new Map<string, Map<string, Entry>>();

  of(personId: string): Map<string, Entry> {
    const entries = this.all.get(personId) ?? new Map<string, Entry>();
    this.all.set(personId, entries);
    return entries;
  }
}

const rows = new PerPair<Relation>();
const received = new PerPair<Application>();
const blocked = new PerPair<number>();

/** Has the open apps of these people read their friends and groups anew. */
export function contactsChanged(personIds: Iterable<string>): void {
  for (const id of personIds) lines.tell(id, { friendship: {} });
}

function connect(one: string, other: string, source: number, isTemporary: boolean): void {
  for (const [id, otherId] of [
    [one, other],
    [other, one],
  ] as const) {
    const known = rows.of(id).get(otherId) ?? { otherId, source, remark: '', label: '' };
    rows.of(id).set(otherId, { ...known, isTemporary, isOver: false });
  }
  contactsChanged([one, other]);
}

export const relations = {
  of: (personId: string) => [...rows.of(personId).values()],
  find: (personId: string, otherId: string) => rows.of(personId).get(otherId),

  areFriends(one: string, other: string): boolean {
    const row = relations.find(one, other);
    return relations.areInTouch(one, other) && !row?.isTemporary;
  },

  /** Friends and passing contacts. */
  areInTouch: (one: string, other: string) =>
    relations.find(one, other)?.isOver === false && relations.find(other, one)?.isOver === false,

  befriend(one: string, other: string, source: number = FRIEND_ORIGIN.friend): void {
    for (const application of [received.of(one).get(other), received.of(other).get(one)]) {
      if (application) application.status = FriendFuture.alreadyAdd;
    }
    connect(one, other, source, false);
  },

  /** Lets two people write to each other who have come across each other. */
  meet(one: string, other: string, source: number): void {
    if (!relations.areInTouch(one, other)) connect(one, other, source, true);
  },

  /** Ends it for both. The other side keeps its row, and with it the name above the old messages. */
  part(personId: string, otherId: string): boolean {
    const theirs = relations.find(otherId, personId);
    if (theirs) Object.assign(theirs, { isOver: true, isTemporary: false });
    const isKnown = rows.of(personId).delete(otherId);
    contactsChanged([personId, otherId]);
    return isKnown;
  },
};

export const applications = {
  to: (personId: string) => [...received.of(personId).values()],

  /** A new application takes the place of an earlier one. */
  send(from: string, to: string, message: string, source: number): void {
    const time = nextTime();
    const { apply: status } = FriendFuture;
    received.of(to).set(from, { from, message, source, time, status, isRead: false });
    contactsChanged([to]);
  },

  open(from: string, to: string): Application | undefined {
    const application = received.of(to).get(from);
    return application?.status === FriendFuture.apply ? application : undefined;
  },
};

/** Whom each person has blocked. */
export const blacklists = {
  of: (personId: string) => [...blocked.of(personId)].map(([id, time]) => ({ id, time })),
  has: (personId: string, otherId: string) => blocked.of(personId).has(otherId),
  add: (personId: string, otherId: string) => void blocked.of(personId).set(otherId, nextTime()),
  remove: (personId: string, otherId: string) => blocked.of(personId).delete(otherId),
};

interface Pair {
  one: string;
  other: string;
}

addControls({
  /** Makes friends of two people, each named by id or phone number. */
  friends: ({ one, other }: Pair) =>
    relations.befriend(people.named(one).id, people.named(other).id),

  /** One person asks the other to become a friend. */
  friendApplication: ({ one, other, message = '' }: Pair & { message?: string }) =>
    applications.send(people.named(one).id, people.named(other).id, message, FRIEND_ORIGIN.friend),

  /** One person has put the other on their blacklist. */
  block: ({ one, other }: Pair) => blacklists.add(people.named(one).id, people.named(other).id),

  /** Two people who have met; the source is a `FRIEND_ORIGIN`. */
  temporaryFriends: ({ one, other, source = FRIEND_ORIGIN.meet }: Pair & { source?: number }) =>
    relations.meet(people.named(one).id, people.named(other).id, source),
});
