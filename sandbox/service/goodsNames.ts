/*
 * Returns one page of catalogue names that fit the typed text; pages count from 1, so 0 becomes 1
 * and page 3 skips two full pages.
 */
import { ListLength } from '@/core/Util';
import { ServiceCommonSearch } from '@/service/ServiceCommonSearch';
import { serve } from '../serve';
import { catalogue } from '../world/catalogue';
import { pageFrom } from '../world/paging';

export default serve(ServiceCommonSearch, {
  SearchGoodsNameByLikeName({ request }) {
    const page = Math.max(1, request.page);
    const found = catalogue.search(request.fuzzy_goods_name);
    return { page, goods_name_list: pageFrom(found, (page - 1) * ListLength) };
  },
});
