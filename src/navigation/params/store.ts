/*
 * Types what each screen for selling, orders and merchants is opened with. `StoreRoutes` maps a
 * route name to a parameter shape: `undefined` marks a route that takes none, and a union with
 * `undefined` leaves the choice to the caller. Several routes share one interface, so a field
 * added there is asked of the callers of each of them. These are types alone: nothing here checks
 * a value at run time.
 */
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import type { CardTicketList } from '@/service/ServiceCardBagManager';
import type { GoodsNameList } from '@/service/ServiceCommonSearch';
import type { CallbackParam } from './common';
import type { GoodsLine, OrderIdParam } from './order';

export interface StoreRoutes {
  AddCommonGoods: StorePermissionParam;
  AddLogisticsNumber: SellerOrderDetailParam | undefined;
  AddNote: undefined;
  AddSellCard: AddSellCardParam;
  AddSellCardFromCardBag: CardBagSellParam;
  AddSellerShopName: undefined;
  AddToCardStore: AddToCardStoreParam;
  BuyerRefuseInfo: BuyerRefuseInfoParam;
  CommonGoodsNameList: CallbackParam<GoodsNameList>;
  FoodDetail: undefined;
  HandAdd: SellerOrderDetailParam;
  IncomeMoney: undefined;
  MealOnLine: MerchantParam;
  MerchantShow: undefined;
  MerchantSystem: undefined;
  MineStoreCouponSet: StoreCouponParam | undefined;
  MineStoreIntroduce: undefined;
  MineStoreManager: StoreOwnerParam;
  MineStoreOrderManage: undefined;
  ModificationOrder: OrderSummaryParam;
  MyAppointment: undefined;
  NoLogisticsSend: OrderIdParam;
  OrderClosed: undefined;
  OrderFinish: undefined;
  OrderOnLine: MerchantParam;
  RefuseRefund: RefuseRefundParam;
  SceneDynamic: undefined;
  SellerOrderDetail: SellerOrderDetailParam;
  SellerStore: SellerStoreParam;
  Shop: undefined;
  /**
   * Picks only `nickName`, so a caller need not have the image and account type that
   * `MineStoreManager` and `StoreInformation` ask for.
   */
  ShopIntroduction: Pick<StoreOwnerParam, 'nickName'> | undefined;
  ShopSearch: CallbackParam<ResponseRadiusPOIData>;
  StoreInfoQRCodeModal: undefined;
  StoreInformation: StoreOwnerParam;
  ThisMonthIncome: undefined;
  Welcome: undefined;
}

export interface SellerOrderDetailParam {
  orderId: string;
  /** The order belongs to the merchant back office, not to the user's own store. */
  isBusiness: boolean;
}

export interface BuyerRefuseInfoParam extends GoodsLine {
  orderId: string;
  totalMoney: number;
  productPrice: number;
  productNum: number;
  postage: number;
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

export interface SellerStoreParam {
  /** Of something that the store offers. */
  storeId?: string;
  /** Wins over `storeId`. */
  sellerId?: string;
  /** Where the visitor comes from. The store does not read it. */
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

/**
 * Adds the chosen tickets to the permission. A value of this type therefore also fits
 * `AddSellCard`, but not the other way round.
 */
export interface CardBagSellParam extends AddSellCardParam {
  listData: CardTicketList[];
}

export interface AddToCardStoreParam {
  activeId: string;
}

export interface StoreCouponParam {
  couponCardId: string;
  /** 0: the price is in yuan. 1: it is a discount, as 8.5 for 85 percent. */
  typeId: string | number;
  /** An address. */
  image: string;
  /**
   * Can be read only together with `typeId`: 8.5 is 8.50 yuan under 0 and 85 percent under 1. Both
   * fields may arrive as text or as a number, so convert them before a strict comparison, as '1'
   * === 1 is false.
   */
  price: string | number;
  detail: string;
  regulation: string;
  title: string;
}

/**
 * The id is a number here, while the order, store and seller ids above are strings.
 */
export interface MerchantParam {
  id: number;
}
