/**
 * Types what the wallet screens are opened with: an order to pay, a payment to confirm, a balance
 * to present or a bill to show. The remaining routes take no parameters.
 */
export interface WalletRoutes {
  AddBankCard: undefined;
  BalanceAccount: undefined;
  Bill: undefined;
  BillDetail: BillDetailParam;
  CommonProblem: undefined;
  CreditAccount: undefined;
  IntegralAccount: undefined;
  LVAccount: undefined;
  Pay: undefined;
  PayConfirm: PayConfirmParam;
  PayOrder: PayOrderParam;
  PayState: undefined;
  Present: PresentParam;
  PresentWay: undefined;
  Recharge: undefined;
  RechargeSuccess: undefined;
  SMSVerify: undefined;
  SureOrder: undefined;
  VerifyBankCard: undefined;
}

export interface PayOrderParam {
  order_id: string;
  /** In cents. */
  order_amount: number;
  order_number: string;
  listenerMsg?: string;
  /** Its seller may change the price until it is paid. */
  isFromStore?: boolean;
}

export interface PayConfirmParam {
  /**
   * The id sits one level down and is spelled `orderID`, so a `PayOrderParam` with its `order_id`
   * cannot be handed on as it is.
   */
  payInfo: { orderID: string };
}

export interface PresentParam {
  /** In cents. */
  totalBalance: number;
  isBusiness: boolean;
}

export interface BillDetailParam {
  id: string;
}
