import { NavigationService } from '@/navigation/NavigationService';
import type { MyCardListData } from '@/service/ServiceShare';

/** Opens a row of the lists of shared and own cards, to be shown at the shop. */
export const showMemberCode = (card: MyCardListData, isMy: boolean) =>
  NavigationService.gotoCardQRCode({
    id: card.stock_id,
    isMy,
    title: card.card_name,
    POIID: card.poi_id,
    imageID: card.card_image,
    shopName: card.card_use_shop,
  });
