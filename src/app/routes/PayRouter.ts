import type { RouteTable } from './page';

export const PayRouter = {
  Pay: null,
  PayState: null,
  SureOrder: null,
  PayConfirm: null,
} satisfies RouteTable;
