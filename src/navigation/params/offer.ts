/*
 * Maps the screens for offers, demands and the orders and disputes that follow from them to their
 * parameters. Some screens get only an id, while the update and evidence screens also get the full
 * record. The order screens here share OrderIdentityParam with the order routes.
 */
import type { ViewOrderDetail } from '@/service/records/paymentOrders';
import type {
  GetDemandDetailByPaymentId,
  GetProvideDetailByPaymentId,
} from '@/service/ServiceMarketPayment';
import type { OrderIdentityParam } from './order';

export interface OfferRoutes {
  AddMarketPayment: undefined;
  AddMarketPaymentDetail: undefined;
  ApplyOtherPay: ApplyOtherPayParam;
  ApplyPayShopList: PoiShopParam;
  Collection: undefined;
  CommitEvidence: CommitEvidenceParam;
  DisputeList: OrderIdentityParam;
  MarketDemandDetail: MarketDemandDetailParam;
  MarketProvideDetail: PaymentIdParam;
  MineDemandDetail: MineDemandDetailParam;
  MineProvideDetail: PaymentIdParam;
  MyFavorite: undefined;
  OrderDemandDetail: OrderIdentityParam;
  OrderProvideDetail: OrderIdentityParam;
  PayForAnother: PayForAnotherParam;
  /**
   * Without parameters no tab is named, so the screen must have a default of its own.
   */
  PaymentManager: { tab: 'ReleaseList' | 'PaymentOrderList' } | undefined;
  ShopList: undefined;
  UpdateDemand: UpdateDemandParam;
  UpdateProvide: UpdateProvideParam;
  WaitProcess: undefined;
  WaitSellerPay: WaitSellerPayParam;
}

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

/**
 * The key is paymentID here, paymentId in PaymentIdParam and payMentId in MineDemandDetailParam,
 * so an object made for one does not fit the others.
 */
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
  /** In tenths of a 折: 85 is 8.5折. */
  discount: number;
}

export interface WaitSellerPayParam {
  orderID: string;
}

export interface CommitEvidenceParam {
  orderId: string;
  /** `commitEvidencePage` */
  pageFrom: number;
  provideDetail: ViewOrderDetail;
}

/**
 * Keyed by paymentID, whereas UpdateDemandParam uses paymentId; the two cannot be swapped.
 */
export interface UpdateProvideParam {
  paymentID: string;
  proviceDetail: GetProvideDetailByPaymentId;
}

export interface UpdateDemandParam {
  paymentId: string;
  demandDetail: GetDemandDetailByPaymentId;
}
