/*
 * Binds the payment routes to openers typed by `RouteParams`.
 */
import { to } from '../gotos';

export const PayGoto = {
  gotoPay: to('Pay'),
  gotoPayState: to('PayState'),
  gotoSureOrder: to('SureOrder'),
  gotoPayConfirm: to('PayConfirm'),
};
