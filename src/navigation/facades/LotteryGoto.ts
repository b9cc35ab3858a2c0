/*
 * Binds the lottery route to an opener typed by `RouteParams`.
 */
import { to } from '../gotos';

export const LotteryGoto = {
  gotoLottery: to('Lottery'),
};
