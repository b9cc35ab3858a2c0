import type { RouteTable } from './page';

export const QRFeedBackRouter: RouteTable = {
  QRFeedBack: null,
};
