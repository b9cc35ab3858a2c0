import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pager } from '@/widget/Pager';
import { cardStep } from './cards';

/** Cards side by side. Tells whenever the last one has come into the middle. */
export function CardStrip({ cards, onEndReached }: { cards: ReactNode[]; onEndReached(): void }) {
  // A new record for each move: pulling at the last card asks again.
  const [turn, setTurn] = useState({ page: 0 });
  const reachEnd = useEffectEvent(onEndReached);
  const count = cards.length;
  useEffect(() => {
    if (turn.page >= count - 1) reachEnd();
  }, [turn, count]);
  return <Pager pages={cards} pageWidth={cardStep} onTurn={(page) => setTurn({ page })} />;
}
