import { BargainRouter } from './BargainRouter';
import { BusinessRouter } from './BusinessRouter';
import { ChatRouter } from './ChatRouter';
import { ExploreRouter } from './ExploreRouter';
import { HomeRouter } from './HomeRouter';
import { LotteryRouter } from './LotteryRouter';
import { MineRouter } from './MineRouter';
import { OrvaneRouter } from './OrvaneRouter';
import { PayRouter } from './PayRouter';
import type { RouteTable } from './page';
import { QRFeedBackRouter } from './QRFeedBackRouter';

/** Every route of the app. Where two tables hold one name, it keeps its place and the later screen. */
export const router: Required<RouteTable> = {
  ...MineRouter,
  ...HomeRouter,
  ...PayRouter,
  ...ExploreRouter,
  ...OrvaneRouter,
  ...BargainRouter,
  ...ChatRouter,
  ...LotteryRouter,
  ...QRFeedBackRouter,
  ...BusinessRouter,
};
