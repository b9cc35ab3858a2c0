/*
 * Binds the QR feedback route to an opener typed by `RouteParams`.
 */
import { to } from '../gotos';

export const QRFeedBackGoto = {
  gotoQRFeedBack: to('QRFeedBack'),
};
