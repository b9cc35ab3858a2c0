import { randomUUID } from 'node:crypto';
import { isAmount } from '@/core/money';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { people } from './people';

const period = 15 * 60_000;

interface Wish {
  original_amount: number;
  reduce_amount: number;
  remark: string;
}

/** A buyer's request that waits for a seller to grab it. It brings the two together, and moves no money. */
export interface Matching extends Wish {
  readonly buyerId: string;
  sellerId?: string;
  endsAt: number;
}

const made = new Map<string, Matching>();

export const matchings = {
  add(buyerId: string, wish: Wish, wait = period): string {
    const { original_amount: total, reduce_amount: off } = wish;
    if (!isAmount(total) || !isAmount(off) || off >= total) throw new Refusal('金额不正确');
    const id = randomUUID();
    made.set(id, { ...wish, buyerId, endsAt: Date.now() + wait });
    return id;
  },

  /** Its two sides see it always, other sellers for as long as they can grab it. */
  seenBy(personId: string, id: string, as: 'buyer' | 'seller'): Matching {
    const matching = made.get(id);
    if (!matching || (matching.buyerId === personId) !== (as === 'buyer')) {
      throw new Refusal('订单不存在');
    }
    if (as === 'buyer' || matching.sellerId === personId) return matching;
    if (matching.sellerId) throw new Refusal('该订单已被抢');
    if (matching.endsAt <= Date.now()) throw new Refusal('订单超时');
    return matching;
  },

  extend(buyerId: string, id: string): void {
    const matching = matchings.seenBy(buyerId, id, 'buyer');
    if (matching.sellerId) throw new Refusal('该订单已被抢');
    matching.endsAt = Math.max(matching.endsAt, Date.now()) + period;
  },

  grab(sellerId: string, id: string): void {
    matchings.seenBy(sellerId, id, 'seller').sellerId = sellerId;
  },
};

addControls({
  /** A request of a person that has so many milliseconds left. */
  matching: ({ buyer, wait, ...wish }: Wish & { buyer: string; wait?: number }) =>
    matchings.add(people.named(buyer).id, wish, wait),
});
