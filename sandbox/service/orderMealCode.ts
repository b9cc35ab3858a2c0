/*
 * Reads and stores facts about a shop in library.meals: what UpsertStoreInfo puts under a code is
 * there for GetOrderMealInfoByCode to answer from.
 */
import { ServiceOrderMealCode } from '@/service/ServiceOrderMealCode';
import { serve } from '../serve';
import { checkContribution } from '../world/contributions';
import { library } from '../world/library';
import { things } from '../world/things';

export default serve(ServiceOrderMealCode, {
  GetOrderMealInfoByCode: ({ request }) => library.meals.answer(things.byCode(request.code)),

  UpsertStoreInfo({ request }) {
    // Checked before the write, so a refused name leaves the stored entry untouched.
    checkContribution(request.shop_name, '请输入店铺名称');
    library.meals.put(request.code, {
      name: request.shop_name,
      address: request.shop_address,
      has_wifi: request.has_wifi,
      has_bathroom: request.has_bath_room,
      has_phone_order: request.has_phone_order,
    });
  },
});
