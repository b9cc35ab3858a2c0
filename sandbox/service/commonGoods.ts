/*
 * Looks goods up by code or id in the library's goods, and stores what users contribute under the
 * bar code, once the name and price have been checked.
 */
import { ServiceCommonGoods } from '@/service/ServiceCommonGoods';
import { serve } from '../serve';
import { checkContribution, picturesOf, whatIsGiven } from '../world/contributions';
import { library } from '../world/library';
import { things } from '../world/things';
import { keepPictures } from '../world/uploads';

export default serve(ServiceCommonGoods, {
  GetCommonGoodsInfoByCode: ({ request }) => library.goods.answer(things.byCode(request.code)),
  GetCommonGoodsInfoById: ({ request }) => library.goods.answer(things.byId(request.id)),
  CommonGoodsImageUpload: keepPictures,

  UpsertGoodInfo({ request }) {
    // The fields taken out here are stored under other names, used as the key or passed through
    // whatIsGiven; the rest goes in unchanged by way of same.
    const { bar_code, image_ids, company_name, company_address, place, unit, ...same } = request;
    checkContribution(same.goods_name, '请输入商品名称', same.price);
    const { ids, cover } = picturesOf(request);
    library.goods.put(bar_code, {
      ...same,
      ...whatIsGiven({ place, unit }),
      goods_image_ids: ids,
      cover_image: cover,
      enterprise_name: company_name,
      enterprise_address: company_address,
    });
  },
});
