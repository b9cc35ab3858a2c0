/** Money is whole fen from the field to the ledger, and yuan only where it is drawn. */

export const fenPerYuan = 100;

/** Yuan with two decimals: 1250 reads "12.50". Part of a fen is cut, never rounded up. */
export const yuan = (fen: number) => (fen / fenPerYuan || 0).toFixed(3).slice(0, -1);

/** Yuan with no more decimals than it needs: 1250 reads "12.5". */
export const shortYuan = (fen: number) => String(Number(yuan(fen)));

/** Rounded, because binary fractions make 1.15 × 100 a little less than 115. */
export const toFen = (amount: number | string) => Math.round(Number(amount) * fenPerYuan);

/** Whether something can be paid, held or given back: whole, not negative, and exact in sums. */
export const isAmount = (fen: unknown): fen is number =>
  Number.isInteger(fen) && (fen as number) >= 0 && (fen as number) <= 1e12;

/** How something is paid, and where a withdrawal goes. */
export const PayWay = {
  /** From the balance. */
  PayWay_AppPay: 0,
  PayWay_AliPay: 1,
  PayWay_WxPay: 2,
} as const;
export type PayWay = (typeof PayWay)[keyof typeof PayWay];

/** The `code` of a reply to a payment, a refund or a withdrawal. */
export const PayErrorCode = {
  No_Error: 0,
  PayCodeStart: 7000,
  ERROR_AliPay_VerifySign_Fail: 7001,
  ERROR_AliPay_OrderInfo_Not_Match: 7002,
  ERROR_WXPay_VerifySign_Fail: 7003,
  ERROR_WXPay_OrderInfo_Not_Match: 7004,
  /** The payment needs the pay password, and none was sent. */
  ERROR_Pay_Password_No_Post: 7005,
  ERROR_Pay_Password_Not_Match: 7006,
  ERROR_Pay_Password_Not_Set: 7007,
  ERROR_Pay_No_Supply_Refund: 7008,
  ERROR_Pay_Can_Not_Refund: 7009,
  Error_Money_Not_Enough: 7010,
  Error_Seller_Balance_Not_Enough_CanNot_Refund: 7011,
  Error_Refund_To_Much: 7012,
  Error_Refund_Num_Wrong: 7013,
  Error_Fund_Num_TooBig_Or_TooSmall: 7014,
  Error_Fund_To_Much: 7015,
  Error_FundQuery_Fail: 7016,
  Error_PayByOther_Order_HasOver: 7017,
  /** What is left of the password-free limit does not cover the payment. */
  Error_Pay_Exemption_Limit_Not_Enough: 7018,
  ERROR_Pay_Password_Set_Fail: 7019,
  ERROR_Refund_Repetition: 7020,
  ERROR_Refund_Fail: 7021,
  /** This payment is never free of the password. */
  Error_Pay_Exemption_Limit_Not_Options: 7022,
} as const;

export const Bill_Type = {
  Bill_Type_RechargeOther: 0,
  Bill_Type_Recharge: 1,
  Bill_Type_Withdraw: 2,
  Bill_Type_Reward: 3,
  Bill_Type_OnlineCost: 4,
  Bill_TYpe_OfflineCost: 5,
  Bill_Type_Transfer: 6,
  Bill_Type_Markets_Trade_Coupons: 7,
  Bill_Type_PayOther: 8,
} as const;
export type Bill_Type = (typeof Bill_Type)[keyof typeof Bill_Type];

/** Which of a merchant's bills are asked for. */
export const GetBillType = {
  GetBillType_Unset: 0,
  GetBillType_All: 1,
  GetBillType_Income: 2,
  GetBillType_Expend: 3,
  GetBillType_WaitIncome: 4,
} as const;

/** In fen, both included. */
export const withdrawalLimits = { least: 1000, most: 100_000 } as const;
export const rechargeLimits = { least: 1000, most: 2_000_000 } as const;
