import type { RouteTable } from './page';

export const PayRouter: RouteTable = {
  Pay: null,
  PayState: null,
  SureOrder: null,
  PayConfirm: null,
};
