import { to } from '../gotos';
import type { QRFeedBackParam } from '../params';

export const QRFeedBackGoto = {
  gotoQRFeedBack: to<QRFeedBackParam>('QRFeedBack'),
};
