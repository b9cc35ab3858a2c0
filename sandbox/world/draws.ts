/** Wins come in turn: a person's second draw, and then every second one. */
const drawn = new Map<string, number>();
/** A person and a card that has brought the person nothing. */
const over = new Set<string>();

/** The draws for coupons that come with shared cards. */
export const draws = {
  isOpen: (personId: string, cardId: string) => !over.has(`${personId} ${cardId}`),

  /** Whether the person wins. */
  draw(personId: string, cardId: string): boolean {
    const count = (drawn.get(personId) ?? 0) + 1;
    drawn.set(personId, count);
    const wins = count % 2 === 0;
    if (!wins) over.add(`${personId} ${cardId}`);
    return wins;
  },
};
