/*
 * Sets up the shared wheel without a counter or a `report`.
 */
import { PrizeWheel } from './PrizeWheel';

export default function HundredThousand() {
  return <PrizeWheel title="十万人购" background="hundredbgi.png" />;
}
