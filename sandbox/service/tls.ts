/*
 * Issues chat signatures for a user on one device; the two methods that give one differ only in
 * the name of the reply field.
 */
import { Format, timePattern } from '@/core/dateFormat';
import { ServiceTLS } from '@/service/ServiceTLS';
import { lines } from '../chat/lines';
import { signatures, signedInElsewhere } from '../chat/signatures';
import { Refusal } from '../refusal';
import { type Call, serve } from '../serve';

function sign({ user, deviceId }: Call<unknown>) {
  // The user's lines are ended before the new signature is issued, with the notice of a sign-in
  // elsewhere.
  lines.end(user.id, signedInElsewhere(), deviceId);
  return {
    signature: signatures.issue(user.id, deviceId),
    effect_time: Format(new Date(), timePattern),
  };
}

export default serve(ServiceTLS, {
  RegisterTLS(call) {
    const { signature: sig, effect_time } = sign(call);
    return { sig, effect_time };
  },
  UpdateUserSigIdentity(call) {
    const { signature: user_new_sig, effect_time } = sign(call);
    return { user_new_sig, effect_time };
  },
  UpdateAdminSig() {
    throw new Refusal('没有权限');
  },
});
