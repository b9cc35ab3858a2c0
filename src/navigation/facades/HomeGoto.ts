import { reset, to } from '../gotos';

/** The main tabs, the cashier, the equity market. */
export const HomeGoto = {
  gotoLQHome: reset('LQHome'),
  gotoEnquityMarket: to('EnquityMarket'),
  gotoPayOrder: to('PayOrder'),
  gotoRightNanny: to('RightNanny'),
  gotoMyAppointment: to('MyAppointment'),
  gotoAddNote: to('AddNote'),
  gotoFoodDetail: to('FoodDetail'),
  gotoShop: to('Shop'),
  gotoOrderOnLine: to('OrderOnLine'),
  gotoMealOnLine: to('MealOnLine'),
  gotoMerchantShow: to('MerchantShow'),
  gotoMerchantSystem: to('MerchantSystem'),
  gotoAddFriend: to('AddFriend'),
  gotoSceneDynamic: to('SceneDynamic'),
  gotoIDdiscern: to('IDdiscern'),
  gotoChousePapersDiscern: to('ChousePapersDiscern'),
  gotoPapersDiscernResult: to('PapersDiscernResult'),
  gotoCardQRCode: to('CardQRCode'),
  gotoRandomShopping: to('RandomShopping'),
};
