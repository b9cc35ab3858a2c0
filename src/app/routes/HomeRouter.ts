import LQHome from '../LQHome';
import { page, type RouteTable } from './page';

export const HomeRouter = {
  Welcome: null,
  LQHome: { screen: LQHome },
  Shop: null,
  PayOrder: page(() => import('@/view/wallet/PayOrder')),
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
  AddFriend: page(() => import('@/view/home/AddFriend')),
  IDdiscern: page(() => import('@/view/home/IDdiscern')),
  RightNanny: null,
  ChousePapersDiscern: page(() => import('@/view/home/ChousePapersDiscern')),
  PapersDiscernResult: page(() => import('@/view/home/PapersDiscernResult')),
  CardQRCode: page(() => import('@/view/market/CardQRCode')),
  SceneDynamic: null,
} satisfies RouteTable;
