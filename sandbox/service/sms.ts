/*
 * Sends a code to a phone once the number fits the purpose: registering or changing to a number
 * needs one without an account, while the other purposes need one that has an account.
 */
import { Util } from '@/core/Util';
import { ServiceSMS, SubmitType } from '@/service/ServiceSMS';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { people } from '../world/people';
import { smsCodes } from '../world/smsCodes';

export default serve(
  ServiceSMS,
  {
    SendRegisterSMS: ({ request: { phone, user_submit_type: purpose } }) => {
      if (!Util.IsCorrectPhone(phone)) throw new Refusal('请输入正确的手机号码');
      const isNew = purpose === SubmitType.Register || purpose === SubmitType.Change_PhoneNum;
      // Runs before the general test below, so for a change of number a refusal by checkFree comes
      // first.
      if (purpose === SubmitType.Change_PhoneNum) people.checkFree(phone);
      if (isNew && people.byPhone(phone)) throw new Refusal('该手机号已注册');
      if (!isNew && !people.byPhone(phone)) throw new Refusal('该手机号未注册');
      smsCodes.send(phone, purpose);
    },
  },
  { open: ['SendRegisterSMS'] },
);
