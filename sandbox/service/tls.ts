import { Format, timePattern } from '../../src/core/dateFormat';
import { ServiceTLS } from '../../src/service/ServiceTLS';
import { lines } from '../chat/lines';
import { signatures } from '../chat/signatures';
import { type Call, Refusal, serve } from '../serve';

function sign({ user, deviceId }: Call<unknown>) {
  lines.endOthers(user.id, deviceId);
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
