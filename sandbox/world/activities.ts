/*
 * Keeps the activities people post on scanned things, in memory, and guards who may change them.
 * Adding and changing both pass the facts through one check, and changing and removing both look
 * the activity up as its author. Times come from nextTime, and a control lets a named person post
 * an activity directly.
 */
import { randomUUID } from 'node:crypto';
import { ActivityFacts } from '@/service/ServiceUserGroupActivity';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { thingOf } from './codeKinds';
import { nextTime } from './paging';
import { people } from './people';
import type { Thing } from './things';

/** Something to do together, posted on a scanned thing. */
interface Activity {
  readonly id: string;
  readonly thing: Thing;
  readonly authorId: string;
  readonly time: number;
  changeTime: number;
  facts: ActivityFacts;
  pictures: string[];
}

/**
 * A Map keeps the order of insertion, which the listing reverses to put the newest first. Changing
 * edits the entry in place, so an edited activity does not move up.
 */
const all = new Map<string, Activity>();

function checked(given: Partial<ActivityFacts>): ActivityFacts {
  // Defaults fill in what was left out, so the checks below see a full set of fields.
  const facts = { ...new ActivityFacts(), ...given };
  const { title, activity_address, person_num_limit, start_time, end_time } = facts;
  if (!title.trim()) throw new Refusal('请填写活动标题');
  if (!activity_address.trim()) throw new Refusal('请填写活动地点');
  if (!Number.isSafeInteger(person_num_limit) || person_num_limit < 1) {
    throw new Refusal('请填写人数限制');
  }
  // Date.parse gives NaN for an empty or unreadable day, so one such day is enough to refuse.
  if ([start_time, end_time].some((day) => Number.isNaN(Date.parse(day)))) {
    throw new Refusal('请选择活动时间');
  }
  return facts;
}

function own(personId: string, id: string): Activity {
  const activity = all.get(id);
  // An unknown id has no author and so gets the same refusal as somebody else's activity.
  if (activity?.authorId !== personId) throw new Refusal('只能修改或删除自己发布的活动');
  return activity;
}

export const activities = {
  add(authorId: string, thing: Thing, facts: Partial<ActivityFacts>, pictures: string[] = []) {
    const [id, time] = [randomUUID(), nextTime()];
    // The facts are checked before the entry is set, so refused ones leave nothing behind.
    all.set(id, { id, thing, authorId, time, changeTime: time, facts: checked(facts), pictures });
    return id;
  },

  change(personId: string, id: string, facts: ActivityFacts, pictures: string[]): void {
    // Authorship and facts are both checked before anything is assigned, so a refused change
    // leaves the activity whole.
    Object.assign(own(personId, id), { facts: checked(facts), pictures, changeTime: nextTime() });
  },

  remove: (personId: string, id: string) => void all.delete(own(personId, id).id),

  /** The newest first. */
  on: (thing: Thing) => [...all.values()].filter((one) => one.thing === thing).reverse(),
};

addControls({
  /** `{ author, code, title, activity_address, person_num_limit, start_time, end_time, … }` */
  activity: ({ author, code, ...facts }: { author: string; code: string }) =>
    activities.add(people.named(author).id, thingOf(code), facts),
});
