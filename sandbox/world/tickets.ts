import { Refusal } from '../refusal';
import { type Card, cards } from './cards';
import { listings } from './listings';

/** What a person can pay with inside the app: coupons that hold and are not on sale. */
export const tickets = {
  of: (personId: string, fits: (ticket: Card) => boolean = () => true) =>
    cards
      .of(personId)
      .filter((card) => card.isSpendable && !listings.ofCard(card.id))
      .filter(fits),

  /** Takes one out of the bag for an order. Keep it: `cards.giveBack` undoes this. */
  take(personId: string, id: string, fits?: (ticket: Card) => boolean): Card {
    const ticket = tickets.of(personId, fits).find((card) => card.id === id);
    if (!ticket) throw new Refusal('优惠券不存在或不可用');
    cards.remove(id);
    return ticket;
  },
};
