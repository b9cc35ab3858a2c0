import { BusinessGoto } from './facades/BusinessGoto';
import { ChatGoto } from './facades/ChatGoto';
import { ExploreGoto } from './facades/ExploreGoto';
import { HomeGoto } from './facades/HomeGoto';
import { LotteryGoto } from './facades/LotteryGoto';
import { MarketGoto } from './facades/MarketGoto';
import { MineGoto } from './facades/MineGoto';
import { OrvaneGoto } from './facades/OrvaneGoto';
import { PayGoto } from './facades/PayGoto';
import { QRFeedBackGoto } from './facades/QRFeedBackGoto';
import { stack } from './stack';

/** Where two tables name a function alike, the later one stays. */
const gotos = {
  ...MarketGoto,
  ...ChatGoto,
  ...ExploreGoto,
  ...OrvaneGoto,
  ...HomeGoto,
  ...LotteryGoto,
  ...MineGoto,
  ...PayGoto,
  ...QRFeedBackGoto,
  ...BusinessGoto,
};

/** How every screen moves to another: one `goto` function a screen, beside the stack itself. */
export const NavigationService: typeof stack & typeof gotos = Object.assign(stack, gotos);
