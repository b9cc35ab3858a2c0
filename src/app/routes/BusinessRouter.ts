/*
 * Names the screens of the merchant's back office and says where the code of each is found. Each
 * import stands inside a function, so reading the table loads no screen; page runs it when the
 * screen is first opened. The routes are spread last into the app's router, so where a name is
 * held twice the screen given here wins, at the place the name already had.
 */
import { page, type RouteTable } from './page';

/** Under two names; opening it by either shows the first. */
const copyEditor = page(() => import('@/view/business/marketing/CopyWritingEdit'));

/**
 * The keys are the names by which screens are opened, so their spelling counts, Bussiness and
 * Manger included. The satisfies clause checks the entries while the constant keeps its exact
 * keys. Order counts too: CopyWritingEdit has to stand before ChooseReleaseWay, which a test holds
 * to.
 */
export const BusinessRouter = {
  LQHomeBusiness: page(() => import('../LQHomeBusiness')),
  BusinessGoodsList: page(() => import('@/view/business/BusinessGoodsList')),
  BussinessAddCard: page(() => import('@/view/business/coupon/BussinessAddCard')),
  RuleStock: page(() => import('@/view/business/coupon/RuleStock')),
  RulerBussinessDiscounts: page(() => import('@/view/business/coupon/RulerBussinessDiscounts')),
  RuleImage: page(() => import('@/view/business/coupon/RuleImage')),
  ConcessionsGoodsDetail: page(() => import('@/view/business/coupon/ConcessionsGoodsDetail')),
  BusinessOrderMangerTab: page(() => import('@/view/business/BusinessOrderMangerTab')),
  MarketingManagement: page(() => import('@/view/business/marketing/MarketingManagement')),
  ThematicActivities: page(() => import('@/view/business/marketing/ThematicActivities')),
  BusinessAccountData: page(() => import('@/view/business/BusinessAccountData')),
  BusinessTradingRecordTab: page(() => import('@/view/business/BusinessTradingRecordTab')),
  WithdrawList: page(() => import('@/view/business/WithdrawList')),
  ChooseReleasePlace: page(() => import('@/view/business/marketing/ChooseReleasePlace')),
  CheckRegistrationStatus: page(() => import('@/view/business/marketing/CheckRegistrationStatus')),
  AddingThematicActivities: page(
    () => import('@/view/business/marketing/AddingThematicActivities'),
  ),
  ThematicUploadImage: page(() => import('@/view/business/marketing/ThematicUploadImage')),
  CopyWritingEdit: copyEditor,
  ChooseReleaseWay: copyEditor,
  ParticipationMode: page(() => import('@/view/business/marketing/ParticipationMode')),
  WaitClearing: page(() => import('@/view/business/WaitClearing')),
  AdvertisingReleaseList: page(() => import('@/view/business/marketing/AdvertisingReleaseList')),
  AddAdvertising: page(() => import('@/view/business/marketing/AddAdvertising')),
  AdvertisingReleaseItemDetail: page(
    () => import('@/view/business/marketing/AdvertisingReleaseItemDetail'),
  ),
} satisfies RouteTable;
