/*
 * Finds the detail screen for an order from its type and from the side the user is on. A table
 * leads from the order type to a pair of functions, and several types share one pair. The caller
 * must know whether it has a buyer or a seller, because the type alone does not tell.
 */
import { OrderType } from '@/core/orderStates';
import { NavigationService } from './NavigationService';

interface OrderScreens {
  buyer(orderId: string): void;
  seller(orderId: string): void;
}

/**
 * Both sides of a recharge or a withdrawal see the same bill, which takes the order's id as `id`,
 * not `orderId`.
 */
const openBill = (id: string) => NavigationService.gotoBillDetail({ id });

const ofGoods: OrderScreens = {
  buyer: (orderId) => NavigationService.gotoOrderDetails({ orderId }),
  seller: (orderId) => NavigationService.gotoSellerOrderDetail({ orderId, isBusiness: false }),
};
const ofMoney: OrderScreens = { buyer: openBill, seller: openBill };
const ofPayments: OrderScreens = {
  buyer: (orderId) => NavigationService.gotoOrderDemandDetail({ orderId }),
  seller: (orderId) => NavigationService.gotoOrderProvideDetail({ orderId }),
};

/**
 * The `undefined` makes the compiler insist on the `?.` below, by which a type without an entry
 * opens nothing and throws nothing.
 */
const screens: Record<number, OrderScreens | undefined> = {
  [OrderType.OrderType_BuyFromMarketsVirtualProduct]: ofGoods,
  [OrderType.OrderType_RandomShop]: ofGoods,
  [OrderType.OrderType_WishShop]: ofGoods,
  [OrderType.OrderType_BuyFromMarkets]: ofGoods,
  [OrderType.OrderType_CardBag]: ofGoods,
  [OrderType.OrderType_Recharge]: ofMoney,
  [OrderType.OrderType_Draw]: ofMoney,
  [OrderType.OrderType_PayForOther]: ofPayments,
  [OrderType.OrderType_WaitPay]: ofPayments,
};

/** Opens the screen on which a buyer or a seller sees an order; other kinds have none. */
export const OrderMessageRouter = {
  BuyerOrderDetail: (orderId: string, orderType: number) => screens[orderType]?.buyer(orderId),
  SellerOrderDetail: (orderId: string, orderType: number) => screens[orderType]?.seller(orderId),
};
