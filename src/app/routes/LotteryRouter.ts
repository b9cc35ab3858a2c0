import { page, type RouteTable } from './page';

export const LotteryRouter: RouteTable = {
  Lottery: page(() => import('@/view/tool/Lottery')),
};
