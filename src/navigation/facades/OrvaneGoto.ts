import { to } from '../gotos';

/** Market cards, pay for another, order confirmations. */
export const OrvaneGoto = {
  gotoOrvaneCardDetail: to('OrvaneCardDetail'),
  gotoShareClubCardList: to('ShareClubCardList'),
  gotoSubmitOrder: to('SubmitOrder'),
  gotoOwnerInteraction: to('OwnerInteraction'),
  gotoVirtualTickets: to('VirtualTickets'),
  gotoHealthy: to('PersonalHealth'),
  gotoMedicineDetail: to('MedicineDetail'),
  gotoInsurance: to('Insurance'),
  gotoMoveCarCode: to('MoveCarCode'),
  gotoCompany: to('Company'),
  gotoPayForAnother: to('PayForAnother'),
  gotoConfirmedOrder: to('ConfirmedOrder'),
  gotoSellerStoreInfo: to('SellerStoreInfo'),
  gotoApplyPayShopList: to('ApplyPayShopList'),
  gotoApplyOtherPay: to('ApplyOtherPay'),
  gotoShopList: to('ShopList'),
  gotoMarketDemandDetail: to('MarketDemandDetail'),
  gotoVirtualMessage: to('VirtualMessage'),
  gotoAddMarketPaymentDetail: to('AddMarketPaymentDetail'),
  gotoFlightOrder: to('FlightOrder'),
};
