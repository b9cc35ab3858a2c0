/*
 * Builds the list of amounts to choose from and blocks some by the money already used, or just the
 * first with a ticket.
 */
import { toFen } from '@/core/money';

const ordinary = [10, 50, 100, 200, 300, 500].map(toFen);
const withTicket = [50, 88, 100, 200, 300, 500].map(toFen);
const perRow = 3;

/** The amounts on offer, in fen, and which of them cannot be chosen. */
export function amountChips(hasTicket: boolean, usedMoney: number) {
  if (hasTicket) return withTicket.map((amount, at) => ({ amount, isDisabled: at === 0 }));
  const isUsedUp = (at: number) => at > 0 && (ordinary[at] ?? 0) < usedMoney;
  return ordinary.map((amount, at) => {
    if (usedMoney === 0) return { amount, isDisabled: false };
    if (at === 0) return { amount, isDisabled: usedMoney < amount };
    // With 6000 used, 5000 is used up and blocks 10000 beside it; a row's first chip and the last
    // are exempt.
    const followsUsedUp = at % perRow > 0 && at < ordinary.length - 1 && isUsedUp(at - 1);
    return { amount, isDisabled: isUsedUp(at) || (followsUsedUp && usedMoney < amount) };
  });
}
