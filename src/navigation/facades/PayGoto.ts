import { plain, to } from '../gotos';
import type { PayConfirmParam } from '../params';

export const PayGoto = {
  gotoPay: plain('Pay'),
  gotoPayState: plain('PayState'),
  gotoSureOrder: plain('SureOrder'),
  gotoPayConfirm: to<PayConfirmParam>('PayConfirm'),
};
