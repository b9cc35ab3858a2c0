import { toOptional } from '../gotos';

export const LotteryGoto = {
  gotoLottery: toOptional<{ id?: number }>('Lottery'),
};
