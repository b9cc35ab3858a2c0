import { nowhere, plain, reset, to } from '../gotos';
import type { WaitClearingParam } from '../params';

/** The merchant's back office. */
export const BusinessGoto = {
  gotoLQHomeBusiness: reset('LQHomeBusiness'),
  gotoBusinessGoodsList: plain('BusinessGoodsList'),
  gotoBussinessAddCard: plain('BussinessAddCard'),
  gotoRuleStock: plain('RuleStock'),
  gotoRulerBussinessDiscounts: plain('RulerBussinessDiscounts'),
  gotoRuleImage: plain('RuleImage'),
  gotoConcessionsGoodsDetail: plain('ConcessionsGoodsDetail'),
  gotoBusinessOrderMangerTab: plain('BusinessOrderMangerTab'),
  gotoMarketingManagement: plain('MarketingManagement'),
  gotoThematicActivities: plain('ThematicActivities'),
  gotoBusinessAccountData: plain('BusinessAccountData'),
  gotoBusinessTradingRecordTab: plain('BusinessTradingRecordTab'),
  gotoChooseReleasePlace: plain('ChooseReleasePlace'),
  gotoCheckRegistrationStatus: plain('CheckRegistrationStatus'),
  gotoAddingThematicActivities: plain('AddingThematicActivities'),
  gotoThematicUploadImage: plain('ThematicUploadImage'),
  gotoCopyWritingEdit: plain('CopyWritingEdit'),
  gotoChooseReleaseWay: plain('ChooseReleaseWay'),
  gotoParticipationMode: plain('ParticipationMode'),
  gotoWithdrawList: plain('WithdrawList'),
  gotoAdvertisingReleaseList: plain('AdvertisingReleaseList'),
  gotoAddAdvertising: plain('AddAdvertising'),
  gotoWaitClearing: to<WaitClearingParam>('WaitClearing'),
  gotoThematicActiveDetail: nowhere,
  gotoAdvertisingReleaseItemDetail: plain('AdvertisingReleaseItemDetail'),
};
