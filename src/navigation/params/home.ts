/**
 * Lists the home screens; each one opens without any parameters.
 */
export interface HomeRoutes {
  AddFriend: undefined;
  ChousePapersDiscern: undefined;
  IDdiscern: undefined;
  LQHome: undefined;
  PapersDiscernResult: undefined;
}
