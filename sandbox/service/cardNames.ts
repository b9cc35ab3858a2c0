import { ListLength } from '@/core/Util';
import { ServiceCommonSearch } from '@/service/ServiceCommonSearch';
import { serve } from '../serve';
import { cardModels } from '../world/cardModels';

export default serve(ServiceCommonSearch, {
  /** The text is a part of a card's name, or the name of a branch. */
  GetCardInfoByName: ({ request: { card_name: text, shop_name, card_type } }) =>
    cardModels
      .filter((model) => model.card_name.includes(text) || text.startsWith(`${model.shop_name}(`))
      .filter((model) => model.shop_name.includes(shop_name))
      .filter((model) => !card_type || model.card_type === card_type)
      .slice(0, ListLength),
});
