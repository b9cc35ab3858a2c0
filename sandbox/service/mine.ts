/*
 * Serves the figures at the head of the user's own page and the daily sign-in, reading points from
 * the ledger and store data from the user's store.
 */
import { ServiceMine } from '@/service/ServiceMine';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { accounts } from '../world/ledger';
import { signIn } from '../world/signIns';
import { stores } from '../world/stores';

export default serve(ServiceMine, {
  GetMinePageInfo({ user }) {
    const store = stores.of(user.id);
    return {
      nick_name: user.profile.nick_name,
      header_image_id: user.profile.header_image_id,
      sign_point: accounts.points(user.id).amount,
      store_authentication: user.certifiedStatus,
      shop_name: store.name,
      account_type: store.accountType,
    };
  },

  Sign({ user, request }) {
    if (!request.sign_address) throw new Refusal('未获取到签到地点');
    // The address is checked first, so a refused attempt does not use up the day. The total is
    // read after signing in and therefore includes the new points.
    const { days, points } = signIn(user.id);
    return {
      sign_integral: accounts.points(user.id).amount,
      add_sign_integral: points,
      continous_sign_days: days,
    };
  },
});
