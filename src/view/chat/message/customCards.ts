import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import {
  BusinessCardMessage,
  CommodityMessage,
  CommonGoodsMessage,
  type CustomMessage,
  OrderInfoMessage,
  UnknownMessage,
  VipCardMessage,
} from '@/service/im/customMessages';
import { ServiceIM } from '@/service/im/ServiceIM';
import { openOrder } from '@/widget/order/openOrder';
import { shopPicture } from '@/widget/picture/shopPicture';

/** What a chat shows of a card, and where a tap leads. */
interface CardView {
  picture?: string;
  title: string;
  text?: string;
  /** Names the kind of the card in its corner. */
  label?: string;
  open?: () => unknown;
}

/** Pictures are named by their ids: a peer's card can name no address to load from. */
export function viewOf(card: CustomMessage | undefined): CardView {
  if (card instanceof BusinessCardMessage) {
    return {
      picture: ServiceIM.getHeaderIcon(card.url),
      title: card.nickName,
      label: '个人名片',
      open: () => NavigationService.gotoDetailedInformations({ userId: card.identifier }),
    };
  }
  if (card instanceof CommodityMessage) {
    const { commodity_id: id, commodity_name: title, commodity_image: goodImage } = card;
    return {
      picture: ImageUrl.getStoreImage(goodImage),
      title,
      label: '商品',
      open: () => NavigationService.gotoOrvaneCardDetail({ id, title, goodImage }),
    };
  }
  if (card instanceof OrderInfoMessage) {
    return {
      picture: ImageUrl.getStoreImage(card.orderInfo_image),
      title: card.orderInfo_name,
      text: card.orderInfo_context,
      open: () => openOrder(card.orderInfo_id),
    };
  }
  if (card instanceof VipCardMessage) {
    // The member code sends the address of its shop's logo, which the shop's name finds as well.
    const isLogo = card.vipCard_image.includes('/');
    return {
      picture: isLogo ? shopPicture(card.vipCard_name) : ImageUrl.getStoreImage(card.vipCard_image),
      title: card.vipCard_name,
      open: () =>
        NavigationService.gotoCardQRCode({
          id: card.vipCard_id,
          isMy: card.vipCard_isMy,
          title: card.vipCard_title,
          POIID: card.vipCard_poiId,
          imageID: card.vipCard_imageId,
          shopName: card.vipCard_name,
        }),
    };
  }
  if (card instanceof CommonGoodsMessage) {
    const { qr_code: code, come_type: scannerType } = card;
    return {
      picture: ImageUrl.getCommonGoodsImage(card.image_id),
      title: card.goods_name,
      open: () => NavigationService.gotoScannerForGoods({ code, scannerType }),
    };
  }
  return { title: card instanceof UnknownMessage ? card.nickName : '' };
}
