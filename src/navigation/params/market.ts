import type {
  GetDemandDetailByPaymentId,
  GetProvideDetailByPaymentId,
} from '@/service/ServiceMarketPayment';
import type { ListSystemArticle } from '@/service/ServiceUserArticle';

// Card bag

export interface CardIdParam {
  /** Empty adds a card. */
  CardId: string;
  titleName: string;
  /** `CardBagType` */
  cardType: number;
}

export interface CardInfoParam {
  CardId: string;
  CardName: string;
  CanUseShop: string;
}

export interface CardRuleParam {
  CardId: string;
  /** The calling page: "CardInfo" or "CardSellDetailSet". */
  PageInto: string;
  cardRuler?: object;
}

export interface AddCardCouponV1Param {
  cardCouponType: number;
  title: string;
  /** How many screens close after a successful confirm. */
  backNum: number;
  /** The event that tells the calling list to load again. */
  linster: string;
}

export interface ShareClubCardListParam {
  currentLoadType: number | string;
}

export interface CardUseParam {
  cardId: string;
  /** False opens the wish view. Left out: true. */
  isRandom?: boolean;
  showOther?: boolean;
}

export interface CardBagIdParam {
  cardbagId: string;
}

/** A picker calls back with what was picked, then closes. */
export interface CallbackParam<Picked = never> {
  callBack: (picked: Picked) => void;
}

// Rights market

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
  sellerInfo: object;
}

export interface MemberShipDetailParam {
  data: unknown;
  callback?: () => void;
}

export interface CouponsDetailParam {
  data: unknown;
}

/** An article with where it was opened from, or the number of an article alone. */
export interface PassengerEquityParam {
  linkNum?: number;
  data?: ListSystemArticle;
  articleNum?: number | string;
  couponNum?: number;
}

// Pay for another, pooled bills

export interface ApplyOtherPayParam {
  /** The offer's id. */
  StoreId: string;
  concessional_money: number;
  concessional_discount: number;
}

export interface PoiShopParam {
  /** The shop's map point id. */
  POIId: string;
  shopName?: string;
}

export interface MarketDemandDetailParam {
  paymentID: string;
}

export interface PaymentIdParam {
  paymentId: string;
}

export interface MineDemandDetailParam {
  payMentId: string;
}

export interface PayForAnotherParam {
  provideUserID: string;
  couponRule: string;
  couponId: string;
  image: string;
  discount: number;
}

export interface CommitEvidenceParam {
  orderId: string;
  pageFrom: number;
  provideDetail: object;
}

export interface UpdateProvideParam {
  paymentID: string;
  proviceDetail: GetProvideDetailByPaymentId;
}

export interface UpdateDemandParam {
  paymentId: string;
  demandDetail: GetDemandDetailByPaymentId;
}

// Wallet

export interface PayOrderParam {
  order_id: string;
  /** In cents. */
  order_amount: number;
  order_number: string;
  listenerMsg?: string;
}

export interface PayConfirmParam {
  payInfo: { orderID: string };
}

export interface PresentParam {
  /** In cents. */
  totalBalance: number;
  isBusiness: boolean;
}

export interface BillDetailParam {
  id: string;
}

// Orders

export interface OrderIdentityParam {
  orderId: string;
}

/** The same order under the name that these two screens read. */
export interface OrderIdParam {
  OrderId: string;
}

export interface SellerOrderDetailParam {
  orderId: string;
  /** The order belongs to the merchant back office, not to the user's own store. */
  isBusiness: boolean;
}

interface GoodsLine {
  goodsTitle: string[];
  goodsContext: string[];
  imageTitle: object;
  productImg: string;
}

export interface LogisticsInformationParam extends GoodsLine {
  expressNumber: string;
  unitPrice: number;
  count: number;
  orderId?: string;
}

export interface BuyerRefuseInfoParam extends GoodsLine {
  orderId: string;
  totalMoney: number;
  productPrice: number;
  productNum: number;
  postage: number;
}

export interface ApplyForAfterSaleParam extends GoodsLine {
  orderId: string;
  totalMoney: number;
  /** `OrderType` */
  orderType: number;
  unitPrice: number;
  amount: number;
  sellerShopName: string;
  sellerShopImage: string;
  storeId: string;
}

export interface RefuseRefundParam {
  orderId: string;
  goodsImage: string;
  goodsName: string;
  goodsContext: string;
  goodsDeadline?: string;
  /** In cents. */
  totalPrices: number;
}

export interface OrderSummaryParam {
  orderId: string;
  orderNumber?: string;
  imageTitle: string;
  imageContext: string;
  imageUrl: string;
  goodsTitle: string[];
  goodsContext: string[];
  totleAmount: number;
  postage: number;
  phone: string;
  address: string;
  isNeedLogistics?: boolean;
}

export interface OrderProductParam {
  orderId: string;
  storeId: string;
  sellerImageId: string;
  sellerName: string;
  productImageId: string;
  productImageTitle: string;
  productImageContext: string;
  productTitle: string[];
  productContext: string[];
}

export interface ConfirmedOrderParam {
  storeId: string;
  goodsName: string;
  goodsContext: string;
  image: string;
  price: number;
  maxGoodsCount: number;
  isNeedLogistics: boolean;
  timeBucket: string;
}

// Stores

/** One of the three. */
export interface SellerStoreParam {
  storeId?: string;
  sellerId?: string;
  linkPage?: string;
}

export interface StoreOwnerParam {
  nickName: string;
  storeImage: string;
  /** `AccountType` */
  accountType: number;
  /** The number of fans. */
  vermicelli?: number;
}

export interface CardSellDetailSetParam {
  cardID: string;
  /** `AccountType` */
  permission: number;
  /** Left out: true. */
  canEditStock?: boolean;
}

export interface AddSellCardParam {
  /** `AccountType` */
  permission: number;
}

export interface StorePermissionParam {
  /** Empty adds a goods item. */
  storeId: string;
  /** `AccountType` */
  permission: number;
}

export interface CardBagSellParam {
  listData: object[];
}

export interface AddToCardStoreParam {
  activeId: string;
}

export interface WaitClearingParam {
  /** `OrderState` */
  orderState: number;
}

// Market games

export interface CarouselParam {
  map: unknown;
}

export interface RandomMapManagementParam extends CarouselParam {
  mapData: unknown;
}

export interface SeeMoreParam {
  shoppingType: number;
}

export interface ShoppingRulerParam {
  ruler: string;
}

// Flights

export interface WebTicketParam {
  Url: string;
  startTime: string;
  cardbagId: string;
}

export interface HostAddressParam {
  hostAddress: string;
}

export interface FlightInfoParam {
  AirlineCompany: string;
  StartTime: string;
  /** The numbers of all legs, joined by "  转  ". */
  FlightNumber: string;
  /** In cents. */
  ReferencePrice: number;
  Image: string;
  FlightNumberArray: string[];
  cardbagId: string;
}

export interface CityListParam {
  /** Which end of the trip is being chosen. */
  position: number | string;
  country: number | string;
  callback: (city: never) => void;
}
