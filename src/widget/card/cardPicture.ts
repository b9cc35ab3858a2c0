import { ImageRoots } from '@/core/config';
import { CardBagType } from '@/core/enumerations';
import { Util } from '@/core/Util';
import { ImageUrl } from '@/service/ImageUrl';

/** What stands for a card of a `CardBagType` that has no picture. */
export const kindPicture = (kind?: number) =>
  `${ImageRoots.ORVANE_ICON}${kind === CardBagType.CardBagType_Ticket ? 'ticket' : 'card'}.png`;

interface PicturedCard {
  card_use_shop: string;
  card_image: string;
  card_type?: number;
}

/** The logo of a card's shop, else its own picture, else that of its kind. */
export const cardPicture = ({ card_use_shop, card_image, card_type }: PicturedCard) =>
  Util.shopImage(card_use_shop) ||
  (card_image ? ImageUrl.getCardBagCardImage(card_image) : kindPicture(card_type));
