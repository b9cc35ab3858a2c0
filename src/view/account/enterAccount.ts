import { toast } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { ServiceOpenInstall } from '@/platform/ServiceOpenInstall';
import type { ResponseDataRegister } from '@/service/ServiceUser';
import { ServiceUserState } from '@/service/session/ServiceUserState';

/** Begins the session of an account that has just been opened or tied to WeChat, and answers whether it stands. */
export async function enterAccount(
  { token, tim_id, pp_set_time }: ResponseDataRegister,
  phone: string,
  message: string,
): Promise<boolean> {
  if (!(await ServiceUserState.userRegisterSuccess(token, tim_id, pp_set_time))) return false;
  await StorageTokens.setUserPhone(phone);
  void ServiceOpenInstall.reportRegister();
  toast(message);
  return true;
}
