import type { SellerInfo } from '@/service/ServiceSellerStoreInfo';
import type { ListSystemArticle } from '@/service/ServiceUserArticle';
import type { OlderCard } from './cardbag';

export interface MarketRoutes {
  ApplyShop: undefined;
  CardQRCode: CardQRCodeParam;
  Company: undefined;
  CouponDetail: CouponDetailParam;
  CouponsDetail: CouponsDetailParam;
  EnquityMarket: EnquityMarketParam;
  EquityNanny: undefined;
  FillInformation: undefined;
  Insurance: undefined;
  MemberShipDetail: MemberShipDetailParam;
  MoveCarCode: undefined;
  OrvaneCardDetail: CardDetailParam;
  Owner: undefined;
  OwnerInteraction: undefined;
  PassengerEquity: PassengerEquityParam;
  PassengerEquityList: undefined;
  Passengers: undefined;
  ReceiveList: undefined;
  Retrieval: undefined;
  RightNanny: undefined;
  SellerStoreInfo: SellerStoreInfoParam;
  ShareClubCardList: ShareClubCardListParam;
  ShareCouponDetail: ShareCouponDetailParam;
  StoreIntroduce: StoreIntroduceParam;
  StoreManage: undefined;
  SubscribeList: undefined;
  VirtualTickets: undefined;
}

export interface ShareClubCardListParam {
  /** A `loadType` of `CardLoadType`. */
  currentLoadType: number;
}

export interface CardDetailParam {
  /** The store card's or goods item's id. */
  id: string;
  title?: string;
  timeBucket?: string;
  goodImage?: string;
  /** Opened from the seller's store: the store link goes back there. */
  isBack?: boolean;
  /** The bottom action bar. Left out: true. */
  showBotton?: boolean;
}

export interface CardQRCodeParam {
  id: string;
  isMy: boolean;
  title: string;
  POIID: string;
  imageID: string;
  shopName: string;
}

export interface EnquityMarketParam {
  cardNo: string;
}

export interface SellerStoreInfoParam {
  sellerInfo: SellerInfo;
}

export interface MemberShipDetailParam {
  data: OlderCard;
  callback?: () => void;
}

export interface CouponsDetailParam {
  data: OlderCard;
}

export interface CouponDetailParam {
  data: {
    title: string;
    coupon_club_id: string;
    /** A picture's id. */
    image: string;
    /** In fen. */
    price: number;
    use_ful_time: string;
  };
}

export interface ShareCouponDetailParam {
  couponId: string;
  /** 0 for a coupon, 1 for a member card. */
  typeId: number | string;
  /** An address. */
  image: string;
  couponName: string;
}

export interface StoreIntroduceParam {
  provideUseId: string;
  provideUserName: string;
}

/** An article with where it was opened from, or the number of an article alone. */
export interface PassengerEquityParam {
  linkNum?: number;
  data?: ListSystemArticle;
  articleNum?: number | string;
  couponNum?: number;
}
