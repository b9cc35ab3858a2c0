/**
 * Declares what the back-office screens are opened with. `RouteParams` extends this map, so a key
 * added here becomes a `RouteName`, and `undefined` makes `to` offer a call without arguments.
 * `WaitClearing` alone needs a parameter, the order state to show.
 */
export interface BusinessRoutes {
  AddAdvertising: undefined;
  AddingThematicActivities: undefined;
  AdvertisingReleaseItemDetail: undefined;
  AdvertisingReleaseList: undefined;
  BusinessAccountData: undefined;
  BusinessGoodsList: undefined;
  BusinessOrderMangerTab: undefined;
  BusinessTradingRecordTab: undefined;
  BussinessAddCard: undefined;
  CheckRegistrationStatus: undefined;
  ChooseReleasePlace: undefined;
  ChooseReleaseWay: undefined;
  ConcessionsGoodsDetail: undefined;
  CopyWritingEdit: undefined;
  LQHomeBusiness: undefined;
  MarketingManagement: undefined;
  ParticipationMode: undefined;
  RuleImage: undefined;
  RulerBussinessDiscounts: undefined;
  RuleStock: undefined;
  ThematicActivities: undefined;
  ThematicUploadImage: undefined;
  WaitClearing: WaitClearingParam;
  WithdrawList: undefined;
}

export interface WaitClearingParam {
  /** `OrderState` */
  orderState: number;
}
