/** Takes money out of an account. */
export class RequestFund {
  /** The proof of the pay password, made with `time`. */
  pay_password = '';
  time = '';
  amount = 0;
  ali_account = '';
  /** `PayWay` */
  withdraw_way = 0;
}
