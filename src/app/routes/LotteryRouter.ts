import type { RouteTable } from './page';

export const LotteryRouter: RouteTable = {
  Lottery: null,
};
