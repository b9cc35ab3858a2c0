import { plain, reset, to } from '../gotos';
import type {
  CardQRCodeParam,
  CardUseParam,
  EnquityMarketParam,
  IdParam,
  PayOrderParam,
} from '../params';

/** The main tabs, the cashier, the equity market. */
export const HomeGoto = {
  gotoLQHome: reset('LQHome'),
  gotoEnquityMarket: to<EnquityMarketParam>('EnquityMarket'),
  gotoPayOrder: to<PayOrderParam>('PayOrder'),
  gotoRightNanny: plain('RightNanny'),
  gotoMyAppointment: plain('MyAppointment'),
  gotoAddNote: plain('AddNote'),
  gotoFoodDetail: plain('FoodDetail'),
  gotoShop: plain('Shop'),
  gotoOrderOnLine: to<IdParam>('OrderOnLine'),
  gotoMealOnLine: to<IdParam>('MealOnLine'),
  gotoMerchantShow: plain('MerchantShow'),
  gotoMerchantSystem: plain('MerchantSystem'),
  gotoAddFriend: plain('AddFriend'),
  gotoSceneDynamic: plain('SceneDynamic'),
  gotoIDdiscern: plain('IDdiscern'),
  gotoChousePapersDiscern: plain('ChousePapersDiscern'),
  gotoPapersDiscernResult: plain('PapersDiscernResult'),
  gotoCardQRCode: to<CardQRCodeParam>('CardQRCode'),
  gotoRandomShopping: to<CardUseParam>('RandomShopping'),
};
