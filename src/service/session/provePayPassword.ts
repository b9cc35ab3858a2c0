import { StorageTokens } from '@/core/storage';
import { Util } from '@/core/Util';

/** The pay password never travels: its digest does, with the time that went into it. */
export async function provePayPassword(digits: string) {
  const setAt = await StorageTokens.getPayPaswordTime();
  const time = String(Date.now());
  return { digest: Util.payMD5(setAt, time, digits), time };
}
