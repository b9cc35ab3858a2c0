import type { RouteTable } from './page';

export const QRFeedBackRouter = {
  QRFeedBack: null,
} satisfies RouteTable;
