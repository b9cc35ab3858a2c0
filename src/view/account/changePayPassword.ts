import { md5 } from '@/core/cipher';
import { toast } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import { Util } from '@/core/Util';
import { ServiceUser } from '@/service/ServiceUser';

/** `setAt` is the time that went into the old password, `time` the one that goes into the new. */
export const changePayPassword = (old: string, setAt: string, fresh: string, time: string) =>
  new ServiceUser().callUpdatePayPassword({
    old_password: Util.payMD5(setAt, time, old),
    new_password: md5(fresh + time),
    time,
  });

/**
 * Whether a new pay password has arrived although its answer was lost; nothing when that cannot be
 * asked either. Without the right time the phone can prove neither the old one nor the new. Changing
 * the new one into itself is granted only if it has arrived.
 */
export async function hasPayPasswordArrived(fresh: string, time: string) {
  const again = await changePayPassword(fresh, time, fresh, time);
  if (isOutcomeUnknown(again)) return undefined;
  if (!again.success) toast('支付密码未能修改，请重试');
  return again.success;
}
