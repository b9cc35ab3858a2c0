/*
 * Lets a person open numbered balls behind a code and turns the winning ones into coupons. A draw
 * looks up what the ball holds, checks it against the person's earlier draws of the day, issues a
 * card if the outcome carries one, and records the result. That one list of draws, kept in memory,
 * decides which balls are open, how many chances are left and what was last won.
 */
import { formatDay } from '@/core/dateFormat';
import { day } from '@/core/durations';
import { CardBagType } from '@/core/enumerations';
import { CardRule } from '@/service/records/CardRule';
import { RandomChoseType } from '@/service/ServiceLottery';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { bottles } from './boards';
import { type Card, issueCard } from './cards';
import { thingOf } from './codeKinds';
import type { Thing } from './things';

const {
  RandomChoseType_No: empty,
  RandomChoseType_Comment: message,
  RandomChoseType_CommentChance: voucher,
  RandomChoseType_Award: award,
  RandomChoseType_NoChance: noChance,
  RandomChoseType_HasOneChance: oneChance,
  RandomChoseType_Infinite: infinite,
} = RandomChoseType;

const usualContents = [award, voucher, message, empty, infinite, message];

const prizes: Record<number, { shop: string; card_name: string; discount: number } | undefined> = {
  [award]: { shop: '慢火咖啡', card_name: '慢火咖啡10元券', discount: 1000 },
  [infinite]: { shop: '云杉超市', card_name: '云杉超市2元券', discount: 200 },
};

/** For a person and a day, over all codes. The last one comes only at this hour. */
const [chances, lateHour] = [6, 11];
const prizeDays = 30;

interface Draw {
  personId: string;
  day: string;
  thing: Thing;
  ball: number;
  outcome: number;
  prize?: Card;
}

const draws: Draw[] = [];
/**
 * Keyed by the object itself, so contents are found only through the same Thing; any other gets
 * the usual six.
 */
const contents = new Map<Thing, number[]>();

const drawsOfToday = (personId: string) =>
  draws.filter((draw) => draw.personId === personId && draw.day === formatDay());

/** The prize lies in the card bag from the draw on: a lost answer cannot cost it. */
function handOut(personId: string, outcome: number): Card | undefined {
  const prize = prizes[outcome];
  if (!prize) return undefined;
  const rule = Object.assign(new CardRule(), {
    has_base: true,
    base_start_time: formatDay(),
    base_end_time: formatDay(Date.now() + prizeDays * day),
  });
  return issueCard({ ...prize, owner: personId, card_type: CardBagType.CardBagType_Ticket, rule });
}

/** Six balls for each code, which close again every day. */
export const crystalBalls = {
  openedBy: (personId: string, thing: Thing) =>
    drawsOfToday(personId)
      .filter((draw) => draw.thing === thing)
      .map(({ ball }) => ball),

  /** Answers a `RandomChoseType`. */
  draw(personId: string, thing: Thing, ball: number): number {
    // The ball is an index from 0: with the usual contents 0 to 5 exist, and 6 or -1 is refused.
    const held = (contents.get(thing) ?? usualContents)[ball];
    if (held === undefined) throw new Refusal('没有这个水晶球');
    if (crystalBalls.openedBy(personId, thing).includes(ball)) {
      throw new Refusal('这个水晶球已经打开过了');
    }
    // After five draws left is 1: at 10:59 the answer is oneChance, from 11:00 the draw goes
    // ahead. These early answers record nothing, so the ball stays closed and no chance is spent.
    const left = chances - drawsOfToday(personId).length;
    if (left === 0) return noChance;
    if (left === 1 && new Date().getHours() < lateHour) return oneChance;
    if (held === noChance || held === oneChance) return held;

    // Without a next bottle for this person a message turns into a voucher, which is also what
    // gets recorded.
    const outcome = held === message && !bottles.nextFor(personId) ? voucher : held;
    const prize = handOut(personId, outcome);
    // Newest first, because prizeOf takes the first match as the latest win.
    draws.unshift({ personId, day: formatDay(), thing, ball, outcome, prize });
    return outcome;
  },

  /** What a person has last won by this outcome. */
  prizeOf(personId: string, outcome: number) {
    const { prize } =
      draws.find((one) => one.personId === personId && one.outcome === outcome) ?? {};
    if (!prize) throw new Refusal('您还没有中奖');
    return { name: prize.card_name, end_time: prize.rule.base_end_time, discount: prize.discount };
  },
};

addControls({
  /** What the balls of a code hold, each a `RandomChoseType`. */
  balls: ({ code, outcomes }: { code: string; outcomes: number[] }) =>
    void contents.set(thingOf(code), outcomes),
});
