/** Wins come in turn: a person's second draw, and then every second one. */
const drawn = new Map<string, number>();
/** A person and a card that has brought the person nothing. */
const over = new Set<string>();
/** The same for a card that has brought its coupon: the button stays, but wins no second one. */
const won = new Set<string>();

/** The draws for coupons that come with shared cards. */
export const draws = {
  isOpen: (personId: string, cardId: string) => !over.has(`${personId} ${cardId}`),

  /** Whether the person wins. */
  draw(personId: string, cardId: string): boolean {
    const count = (drawn.get(personId) ?? 0) + 1;
    drawn.set(personId, count);
    const pair = `${personId} ${cardId}`;
    const wins = count % 2 === 0 && !won.has(pair);
    (wins ? won : over).add(pair);
    return wins;
  },
};
