import LQHome from '../LQHome';
import type { RouteTable } from './page';

export const HomeRouter: RouteTable = {
  Welcome: null,
  LQHome: { screen: LQHome },
  Shop: null,
  PayOrder: null,
  MyAppointment: null,
  AddNote: null,
  FoodDetail: null,
  OrderOnLine: null,
  MealOnLine: null,
  MerchantShow: null,
  MerchantSystem: null,
  SubmitOrder: null,
  RandomShopping: null,
  EnquityMarket: null,
  AddFriend: null,
  IDdiscern: null,
  RightNanny: null,
  ChousePapersDiscern: null,
  PapersDiscernResult: null,
  CardQRCode: null,
  SceneDynamic: null,
};
