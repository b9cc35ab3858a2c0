import { CardBagType } from '@/core/enumerations';
import type { CardInfo } from '@/service/ServiceCommonSearch';
import { shops } from './places';

const kinds = {
  会员卡: CardBagType.CardBagType_Normal,
  储值卡: CardBagType.CardBagType_Money,
  优惠券: CardBagType.CardBagType_Ticket,
  礼品卡: CardBagType.CardBagType_Other,
};

/** The cards that the shops are known to hand out. A model goes by its name. */
export const cardModels: CardInfo[] = shops.flatMap((shop_name) =>
  Object.entries(kinds).map(([kind, card_type]) => {
    const card_name = shop_name + kind;
    return { id: card_name, shop_name, card_name, card_type };
  }),
);
