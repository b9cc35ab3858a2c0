/*
 * One route, whose screen is loaded when it is first opened.
 */
import { page, type RouteTable } from './page';

export const LotteryRouter = {
  Lottery: page(() => import('@/view/tool/Lottery')),
} satisfies RouteTable;
