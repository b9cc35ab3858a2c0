/*
 * Names the screens around the home page. LQHome is imported outright, so its code is loaded along
 * with this table; the others go through page and are loaded when first opened. The table is
 * spread over MineRouter and under the later ones, which decides whose screen a shared name opens.
 */
import LQHome from '../LQHome';
import { page, type RouteTable } from './page';

/**
 * A name need not match its module: SubmitOrder opens MealSubmitOrder, and RandomShopping opens
 * ExcellentValue.
 */
export const HomeRouter = {
  Welcome: page(() => import('@/view/store/samples/Welcome')),
  LQHome: { screen: LQHome },
  Shop: page(() => import('@/view/store/samples/Shop')),
  PayOrder: page(() => import('@/view/wallet/PayOrder')),
  MyAppointment: page(() => import('@/view/store/samples/MyAppointment')),
  AddNote: page(() => import('@/view/store/samples/AddNote')),
  FoodDetail: page(() => import('@/view/store/samples/FoodDetail')),
  OrderOnLine: page(() => import('@/view/store/samples/OrderOnLine')),
  MealOnLine: page(() => import('@/view/store/samples/MealOnLine')),
  MerchantShow: page(() => import('@/view/store/samples/MerchantShow')),
  MerchantSystem: page(() => import('@/view/store/samples/MerchantSystem')),
  SubmitOrder: page(() => import('@/view/store/samples/MealSubmitOrder')),
  RandomShopping: page(() => import('@/view/game/ExcellentValue')),
  EnquityMarket: page(() => import('@/view/market/EnquityMarket')),
  AddFriend: page(() => import('@/view/home/AddFriend')),
  IDdiscern: page(() => import('@/view/home/IDdiscern')),
  RightNanny: page(() => import('@/view/market/RightNanny')),
  ChousePapersDiscern: page(() => import('@/view/home/ChousePapersDiscern')),
  PapersDiscernResult: page(() => import('@/view/home/PapersDiscernResult')),
  CardQRCode: page(() => import('@/view/market/CardQRCode')),
  SceneDynamic: page(() => import('@/view/store/samples/SceneDynamic')),
} satisfies RouteTable;
