import { randomUUID } from 'node:crypto';
import { ScanCodeType } from '@/core/enumerations';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { claimedCars } from './cars';
import { thingOf } from './codeKinds';
import { byNewest, nextTime } from './paging';
import { people } from './people';
import { checkWords } from './questions';
import { things } from './things';

export interface Word {
  readonly id: string;
  readonly authorId: string;
  readonly text: string;
  readonly pictures: string[];
  readonly time: number;
}

/** Words that answer each other, the oldest first. */
type Talk = Word[];

const lastTime = (words: Word[]) => Math.max(0, ...words.map(({ time }) => time));

/** Where people leave words for somebody: under a drift bottle, or on a car. */
export abstract class Board {
  protected readonly talks: Talk[] = [];
  abstract readonly ownerId: string | undefined;
  /** Nobody on it may learn who the others are. */
  abstract readonly isAnonymous: boolean;

  constructor(
    readonly id: string,
    readonly title: string,
    private readonly since = 0,
  ) {}

  /** What a person may read, the latest talk first. */
  talksFor(_personId: string): Talk[] {
    return [...this.talks].sort((one, other) => lastTime(other) - lastTime(one));
  }

  get time(): number {
    return Math.max(this.since, lastTime(this.talks.flat()));
  }

  concerns = (personId: string) =>
    this.ownerId === personId || this.talks.flat().some(({ authorId }) => authorId === personId);

  holds = (wordId: string) => this.talks.flat().some(({ id }) => id === wordId);

  /** Begins a talk, or goes on with the one in which a word stands. */
  write(authorId: string, text: string, { pictures = [] as string[], after = '' } = {}): Word {
    checkWords(text, pictures);
    const word = { id: randomUUID(), authorId, text, pictures, time: nextTime() };
    const talk = this.talksFor(authorId).find((words) => words.some(({ id }) => id === after));
    if (talk) talk.push(word);
    else if (after) throw new Refusal('该留言不存在');
    else this.talks.push([word]);
    return word;
  }
}

/** An anonymous message that drifts into other people's crystal balls. */
class Bottle extends Board {
  readonly isAnonymous = true;
  readonly finders = new Set<string>();

  constructor(
    readonly ownerId: string,
    text: string,
    time: number,
  ) {
    super(randomUUID(), text, time);
  }

  /** Each finder talks with the writer alone. */
  override talksFor(personId: string): Talk[] {
    const talks = super.talksFor(personId);
    return personId === this.ownerId
      ? talks
      : talks.filter(([first]) => first?.authorId === personId);
  }
}

/** What was left for a car's owner. Whoever scans the plate can read it. */
class CarWall extends Board {
  readonly isAnonymous = false;

  get ownerId() {
    return claimedCars.byPlate(this.title)?.ownerId;
  }
}

const drifting = new Map<string, Bottle>();
const walls = new Map<string, CarWall>();

const boardsOf = (boards: Map<string, Board>, personId: string) =>
  [...boards.values()].filter((board) => board.concerns(personId)).sort(byNewest);

export const bottles = {
  add(ownerId: string, text: string, time = nextTime()): Bottle {
    checkWords(text);
    const bottle = new Bottle(ownerId, text, time);
    drifting.set(bottle.id, bottle);
    return bottle;
  },

  has: (id: string) => drifting.has(id),
  of: (personId: string) => boardsOf(drifting, personId),

  /** One that the person has written or found. */
  find(personId: string, id: string): Bottle {
    const bottle = drifting.get(id);
    if (bottle?.ownerId === personId || bottle?.finders.has(personId)) return bottle;
    throw new Refusal('该留言不存在');
  },

  /** The newest of somebody else that the person has not found yet. */
  nextFor: (personId: string) =>
    [...drifting.values()]
      .filter(({ ownerId, finders }) => ownerId !== personId && !finders.has(personId))
      .sort(byNewest)[0],
};

export const carWalls = {
  /** By the id of the scanned car. */
  find(id: string): CarWall {
    const car = things.find(id);
    if (car.kind !== ScanCodeType.ScanCode_Type_Car_Brand) throw new Refusal('请输入正确的车牌号');
    const wall = walls.get(car.id) ?? new CarWall(car.id, car.code);
    walls.set(wall.id, wall);
    return wall;
  },

  of: (personId: string) => boardsOf(walls, personId).filter(({ time }) => time > 0),

  leave(authorId: string, carId: string, text: string, pictures: string[] = []): Word {
    const wall = carWalls.find(carId);
    if (!wall.ownerId) throw new Refusal('还没有车主认领，快去认领');
    return wall.write(authorId, text, { pictures });
  },

  answer(authorId: string, after: string, text: string, pictures: string[] = []): Word {
    const wall = [...walls.values()].find((one) => one.holds(after));
    if (!wall) throw new Refusal('该留言不存在');
    return wall.write(authorId, text, { pictures, after });
  },
};

addControls({
  /** Somebody wrote an anonymous message long ago. Its finder may have answered. */
  bottle(order: { author: string; text: string; finder?: string; answer?: string }) {
    const bottle = bottles.add(people.named(order.author).id, order.text, 1);
    if (order.finder && order.answer) {
      const { id } = people.named(order.finder);
      bottle.finders.add(id);
      bottle.write(id, order.answer);
    }
    return bottle.id;
  },

  /** Somebody leaves words on a claimed car. */
  carWord: ({ author, plate, text }: { author: string; plate: string; text: string }) =>
    carWalls.leave(people.named(author).id, thingOf(plate).id, text).id,
});
