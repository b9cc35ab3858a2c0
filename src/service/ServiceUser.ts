import { anyList, BaseResponse, joined, ResponseText } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';
import { DeviceReport } from './records/DeviceReport';

export class RequestUserLogin extends joined(
  class {
    phone = '';
    /** MD5 of the password's MD5 and `timestamp_str`. */
    password = '';
    push_token = '';
    push_type = '';
    timestamp_str = '';
  },
  DeviceReport,
) {}

export class RequestRegister extends joined(
  class {
    phone = '';
    /** MD5 of the password. */
    password = '';
    /** The code that came as a text message. */
    SMS = '';
    push_token = '';
    push_type = '';
    /** Who recommended the app, as the install knows it. */
    share_code = '';
  },
  DeviceReport,
) {}

export class RequestForgetPassword {
  phone = '';
  password = '';
  SMS = '';
  /** `SubmitType`, as in the request for the code. */
  user_submit_type = 0;
}

/** Changes the login password or the pay password. */
export class RequestUpdateUserPassword {
  old_password = '';
  new_password = '';
  time = '';
  user_submit_type = 0;
}

export class RequestUpdateUserPhone {
  user_phone = '';
  SMS = '';
  user_submit_type = 0;
}

export class RequestUpdateLostPayPassword {
  verification_code = '';
  new_password = '';
  time = '';
  phone_num = '';
  user_submit_type = 0;
}

export class RequestCheckAppVersionNoLogin extends joined(
  class {
    rn_version_name = '';
    native_version_name = '';
    push_type = '';
    push_token = '';
  },
  DeviceReport,
) {}

export class RequestWXLogin extends joined(
  class {
    /** What WeChat answered to the authorisation. */
    code = '';
    push_token = '';
    push_type = '';
  },
  DeviceReport,
) {}

export class RequestWXRegister extends joined(
  class {
    phone = '';
    /** MD5 of the password. */
    password = '';
    SMS = '';
    push_token = '';
    push_type = '';
    /** Stands for the WeChat account that is being bound. */
    token = '';
    share_code = '';
  },
  DeviceReport,
) {}

export class RequestWXBind extends joined(
  class {
    phone = '';
    password = '';
    timestamp_str = '';
    token = '';
    push_token = '';
    push_type = '';
  },
  DeviceReport,
) {}

export class RequestWXBindCurrentAccount extends joined(
  class {
    password = '';
    timestamp_str = '';
    token = '';
    push_token = '';
    push_type = '';
  },
  DeviceReport,
) {}

export class RequestWXCanBind {
  code = '';
}

export class RequestWXBindForSamllProgram {
  phone = '';
  password = '';
  timestamp_str = '';
  token = '';
  encrypted_data = '';
  iv = '';
}

export class RequestWXSmallProgramLogin {
  code = '';
}

export class RequestUpdateUserRole {
  user = '';
  roles = anyList();
}

export class RequestWebLogin {
  /** What the web page's login code says. */
  url = '';
}

export class ResponseDataRegister {
  token = '';
  /** The user's id, in the chat as well. */
  tim_id = '';
  /** When the pay password was last set. */
  pp_set_time = '';
}

export class ResponseUserLogin extends BaseResponse {
  data = new ResponseDataRegister();
}

export class ResponseRegister extends BaseResponse {
  data = new ResponseDataRegister();
}

export class ResponseForgetPassword extends BaseResponse {
  data = new ResponseDataRegister();
}

export class CheckAppVersionInfo {
  message = '';
  has_update = false;
  url = '';
}

export class ResponseCheckAppVersionNoLogin extends BaseResponse {
  data = new CheckAppVersionInfo();
}

export class ResponseWXLoginData {
  access_token = '';
  openid = '';
  token = '';
  tim_id = '';
  pp_set_time = '';
}

export class ResponseWXLogin extends BaseResponse {
  data = new ResponseWXLoginData();
}

export class ResponseWXRegister extends BaseResponse {
  data = new ResponseDataRegister();
}

export class ResponseWXBind extends BaseResponse {
  data = new ResponseDataRegister();
}

export class ResponseWXCanBindData {
  access_token = '';
  open_id = '';
  wx_bind_token = '';
}

export class ResponseWXCanBind extends BaseResponse {
  data = new ResponseWXCanBindData();
}

export class ResponseWXBindForSamllProgramData {
  token = '';
  token_type = '';
}

export class ResponseWXBindForSamllProgram extends BaseResponse {
  data = new ResponseWXBindForSamllProgramData();
}

export class ResponseWXSmallProgramLoginData {
  token = '';
  token_type = '';
}

export class ResponseWXSmallProgramLogin extends BaseResponse {
  data = new ResponseWXSmallProgramLoginData();
}

export class ServiceUser extends serviceClient('serviceUser', {
  Login: call(RequestUserLogin, ResponseUserLogin),
  Register: call(RequestRegister, ResponseRegister),
  ForgetPassword: call(RequestForgetPassword, ResponseForgetPassword),
  UpdateUserPassword: call(RequestUpdateUserPassword, ResponseText),
  UpdateUserPhone: call(RequestUpdateUserPhone, ResponseText),
  UpdatePayPassword: call(RequestUpdateUserPassword, BaseResponse),
  UpdateLostPayPassword: call(RequestUpdateLostPayPassword, BaseResponse),
  CheckAppVersionNoLogin: call(RequestCheckAppVersionNoLogin, ResponseCheckAppVersionNoLogin),
  WXLoginForApp: call(RequestWXLogin, ResponseWXLogin),
  WXRegisterForApp: call(RequestWXRegister, ResponseWXRegister),
  WXBindForApp: call(RequestWXBind, ResponseWXBind),
  WXBindForAppCurrentAccount: call(RequestWXBindCurrentAccount, ResponseText),
  WXCanBindForAppCurrentAccount: call(RequestWXCanBind, ResponseWXCanBind),
  WXBindForSmallProgram: call(RequestWXBindForSamllProgram, ResponseWXBindForSamllProgram),
  WXLoginForSmallProgram: call(RequestWXSmallProgramLogin, ResponseWXSmallProgramLogin),
  Logout: ask(BaseResponse),
  UpdateUserRole: call(RequestUpdateUserRole, BaseResponse),
  AppWebScanLoginAccept: call(RequestWebLogin, BaseResponse),
}) {}
