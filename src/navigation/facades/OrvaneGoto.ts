import { plain, to, toOptional } from '../gotos';
import type {
  ApplyOtherPayParam,
  CardDetailParam,
  ConfirmedOrderParam,
  FlightInfoParam,
  MarketDemandDetailParam,
  OrderIdentityParam,
  OrderProductParam,
  PayForAnotherParam,
  PoiShopParam,
  SellerStoreInfoParam,
  ShareClubCardListParam,
} from '../params';

/** Market cards, pay for another, order confirmations. */
export const OrvaneGoto = {
  gotoOrvaneCardDetail: to<CardDetailParam>('OrvaneCardDetail'),
  gotoShareClubCardList: to<ShareClubCardListParam>('ShareClubCardList'),
  gotoSubmitOrder: toOptional<OrderProductParam>('SubmitOrder'),
  gotoOwnerInteraction: plain('OwnerInteraction'),
  gotoVirtualTickets: plain('VirtualTickets'),
  gotoHealthy: plain('PersonalHealth'),
  gotoMedicineDetail: to<object>('MedicineDetail'),
  gotoInsurance: plain('Insurance'),
  gotoMoveCarCode: plain('MoveCarCode'),
  gotoCompany: plain('Company'),
  gotoPayForAnother: to<PayForAnotherParam>('PayForAnother'),
  gotoConfirmedOrder: to<ConfirmedOrderParam>('ConfirmedOrder'),
  gotoSellerStoreInfo: to<SellerStoreInfoParam>('SellerStoreInfo'),
  gotoApplyPayShopList: to<PoiShopParam>('ApplyPayShopList'),
  gotoApplyOtherPay: to<ApplyOtherPayParam>('ApplyOtherPay'),
  gotoShopList: plain('ShopList'),
  gotoMarketDemandDetail: to<MarketDemandDetailParam>('MarketDemandDetail'),
  gotoVirtualMessage: to<OrderIdentityParam>('VirtualMessage'),
  gotoAddMarketPaymentDetail: plain('AddMarketPaymentDetail'),
  gotoFlightOrder: to<FlightInfoParam>('FlightOrder'),
};
