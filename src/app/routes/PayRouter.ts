/*
 * Four wallet screens, each loaded on first opening; they override routes of the same name in
 * MineRouter and HomeRouter.
 */
import { page, type RouteTable } from './page';

export const PayRouter = {
  Pay: page(() => import('@/view/wallet/Pay')),
  PayState: page(() => import('@/view/wallet/PayState')),
  SureOrder: page(() => import('@/view/wallet/SureOrder')),
  PayConfirm: page(() => import('@/view/wallet/PayConfirm')),
} satisfies RouteTable;
