/*
 * One route, whose screen is loaded when it is first opened.
 */
import { page, type RouteTable } from './page';

export const QRFeedBackRouter = {
  QRFeedBack: page(() => import('@/view/scan/QRFeedBack')),
} satisfies RouteTable;
