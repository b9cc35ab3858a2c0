import { type BaseResponse, mayHaveActed } from '@/core/records';
import { spareProofs } from '@/core/spareProofs';
import { StorageTokens } from '@/core/storage';
import { Util } from '@/core/Util';

/** Usually one. After changes without an answer each may have gone into the password that holds. */
const times = async () => (await StorageTokens.getPayPaswordTime()).split(',');
const keep = (held: string[]) => StorageTokens.setPayPaswordTime(held.join(','));

/** The pay password never travels: its digest does, with the time that went into it. */
export async function provePayPassword(digits: string) {
  const time = String(Date.now());
  const proofs = (await times()).map((setAt) => Util.payMD5(setAt, time, digits));
  const [digest = '', ...spares] = proofs;
  if (spares.length > 0) spareProofs.set(digest, spares);
  return { digest, time };
}

/** Sends a new pay password, into which `time` went. Until the answer comes the old one may hold, too. */
export async function sendPayPassword<Reply extends BaseResponse>(
  time: string,
  send: () => Promise<Reply>,
): Promise<Reply> {
  await keep([time, ...(await times())]);
  const reply = await send();
  const held = await times();
  // Of another account that has signed in meanwhile it is none.
  if (held.includes(time) && !mayHaveActed(reply)) {
    await keep(
      reply.success ? held.slice(0, held.indexOf(time) + 1) : held.filter((one) => one !== time),
    );
  }
  return reply;
}
