export interface AccountRoutes {
  AccountSafe: undefined;
  BindFailed: undefined;
  BindPhone: undefined;
  BindSuccess: undefined;
  ChangePhone: undefined;
  ForgetPassword: LinkFromParam;
  GetVerifyCode: PhoneParam;
  Login: undefined;
  Register: RegisterParam;
  SetAvoidPasswordMoney: undefined;
  SetPayPassword: PayPasswordParam;
  UpdateNickName: undefined;
  UpdatePassword: undefined;
}

export interface RegisterParam {
  /** A plain registration, one for a WeChat identity, or that identity's way to an older account. */
  whereRegister: '来自登录的注册' | '来自微信的注册' | '来自微信绑定手机号码';
  showRegisterOrBindPhone?: boolean;
  wxheadimgurl?: string;
  wxnickname?: string;
  /** What WeChat's answer allows: a registration or a binding. */
  token?: string;
}

export interface LinkFromParam {
  /** 0 from the login screen, 1 from the password change, 2 for the pay password. */
  linkFrom: number;
}

export interface PhoneParam {
  phone: string;
}

export interface PayPasswordParam {
  showFree: boolean;
}
