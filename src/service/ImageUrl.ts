import { ImageRoots } from '@/core/config';
import { HttpClient } from '@/core/HttpClient';
import type { MethodTable, ServiceClass } from '@/core/serviceClient';
import { ServiceCardBagManager } from './ServiceCardBagManager';
import { ServiceClaimCertFile } from './ServiceClaimCertFile';
import { ServiceCommonBooks } from './ServiceCommonBooks';
import { ServiceCommonGoods } from './ServiceCommonGoods';
import { ServiceCommonMedicine } from './ServiceCommonMedicine';
import { ServiceInvoice } from './ServiceInvoice';
import { ServiceMarketPayment } from './ServiceMarketPayment';
import { ServicePersonalInfo } from './ServicePersonalInfo';
import { ServicePoseQuestion } from './ServicePoseQuestion';
import { ServiceRefund } from './ServiceRefund';
import { ServiceShopManager } from './ServiceShopManager';
import { ServiceUserArticle } from './ServiceUserArticle';

/** What is shown where nobody has uploaded a picture. */
export const DefaultImages = {
  CouponsDefaultImage: `${ImageRoots.BARGAIN_ICON}coupons.png`,
  CardDefaultImage: `${ImageRoots.BARGAIN_ICON}coupons.png`,
  defaultGoodsImage: `${ImageRoots.MINE_ICON}defaultGoods.png`,
  defaultUserImage: `${ImageRoots.MINE_ICON}defaultHand.jpeg`,
  defaultImgBtn: `${ImageRoots.WIDGET}imageChoice.png`,
  defaultADImage: `${ImageRoots.BARGAIN_ICON}cloth2.png`,
  defaultShopImg: `${ImageRoots.BARGAIN_ICON}cloth2.png`,
};

type PictureOf<T extends MethodTable> = {
  [K in keyof T & string]: T[K]['kind'] extends 'picture' ? K : never;
}[keyof T & string];

/** The address of a picture at the service that keeps it, or the fallback for an empty id. */
function from<T extends MethodTable>(
  { service, application }: ServiceClass<T>,
  method: PictureOf<T>,
  fallback: string,
) {
  return (id: string | null | undefined): string => {
    if (typeof id !== 'string' || id === '') return fallback;
    const client = new HttpClient();
    return client.getGetUrl(client.getUploadUrl(service, method, application), { file_id: id });
  };
}

const { CouponsDefaultImage, defaultGoodsImage, defaultShopImg, defaultUserImage } = DefaultImages;

/**
 * The addresses of uploaded pictures by their ids. An address carries the login token:
 * it belongs into an image view, never into a log or to other people.
 */
export const ImageUrl = {
  getCardCouponImage: from(ServiceCardBagManager, 'DownloadCardImage', CouponsDefaultImage),
  getCardBagCardImage: from(ServiceCardBagManager, 'DownloadCardImage', defaultShopImg),
  getPersionalHandler: from(ServicePersonalInfo, 'GetUserHeaderImageData', defaultUserImage),
  getRefuseImage: from(ServiceRefund, 'DowandIamge', defaultUserImage),
  getMarketPaymengImage: from(ServiceMarketPayment, 'DownloadImage', defaultShopImg),
  getStoreImage: from(ServiceShopManager, 'DownloadStoreImage', defaultShopImg),
  getInvoiceImage: from(ServiceInvoice, 'InvoiceImage', defaultUserImage),
  getCommonGoodsImage: from(ServiceCommonGoods, 'GetCommonImageData', defaultGoodsImage),
  getUserUpdateGoodsImage: from(ServiceCommonGoods, 'GetUserDataImageData', defaultGoodsImage),
  getCommonBooksImage: from(ServiceCommonBooks, 'GetCommonImageData', defaultGoodsImage),
  getUserUpdateBooksImage: from(ServiceCommonBooks, 'GetUserDataImageData', defaultGoodsImage),
  getCommonMedicineImage: from(ServiceCommonMedicine, 'GetCommonImageData', defaultGoodsImage),
  getUserUpdateMedicineImage: from(
    ServiceCommonMedicine,
    'GetUserDataImageData',
    defaultGoodsImage,
  ),
  getEquityNannyImage: from(ServiceUserArticle, 'DownloadArticleImage', defaultGoodsImage),
  getCommentImage: from(ServicePoseQuestion, 'GetImageDownload', ''),
  getStoreInformationImage: from(ServiceShopManager, 'DownloadShopImage', defaultGoodsImage),
  getCertifyUploadedImage: from(ServiceClaimCertFile, 'LoadCertifyFile', ''),
};
