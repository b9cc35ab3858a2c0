/*
 * Shows the points mall with the user's balance and exchanges points for its goods. QueryScore
 * hands out the mall's id as active_id, and ExchangeScore expects that id back.
 */
import {
  ServiceUserAccountScore,
  UserMarketRandomActivityType,
} from '@/service/ServiceUserAccountScore';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { accounts } from '../world/ledger';
import { pointsMall } from '../world/pointsMall';

export default serve(ServiceUserAccountScore, {
  QueryScore({ user, request }) {
    if (request.type !== UserMarketRandomActivityType.UserMarketRandomActivityType_IntegralStore) {
      throw new Refusal('活动不存在');
    }
    // Copies the goods field by field, because the reply calls the cover image and the stock
    // account.
    const good_list = pointsMall
      .goods()
      .map(({ id, name, cover: image, price, stock: account, validity, status }) => ({
        id,
        name,
        image,
        price,
        account,
        validity,
        status,
      }));
    return {
      score_balance: accounts.points(user.id).amount,
      active_detail: { active_id: pointsMall.id, good_list },
    };
  },

  ExchangeScore({ user, request: { active_id, good_id, count } }) {
    // Refuses before any exchange is made when the id is not that of the mall.
    if (active_id !== pointsMall.id) throw new Refusal('活动不存在');
    pointsMall.exchange(user.id, good_id, count);
  },
});
