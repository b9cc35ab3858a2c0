import { Util } from '@/core/Util';
import { ImageUrl } from '@/service/ImageUrl';
import type { SellGoodsList } from '@/service/ServiceShopManager';

/** For the `ProductImageItem` of a row of goods: its own picture, its shop's logo, or its names. */
export const listingImage = ({ card_image, card_use_shop, card_name }: SellGoodsList) => ({
  imageUrl: card_image ? ImageUrl.getStoreImage(card_image) : Util.shopImage(card_use_shop),
  imageTitle: card_use_shop,
  imageContext: card_name,
});
