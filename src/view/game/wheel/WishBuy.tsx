/*
 * Sets up the shared wheel with a counter and no `report`.
 */
import { PrizeWheel } from './PrizeWheel';

export default function WishBuy() {
  return <PrizeWheel title="心愿购" background="wishbgi.png" hasCounter />;
}
