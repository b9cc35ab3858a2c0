import { SubmitType } from '../../src/service/ServiceSMS';
import { ServiceUser } from '../../src/service/ServiceUser';
import { Answer, Refusal, serve } from '../serve';
import { logins, type Person, people } from '../world/people';
import { smsCodes } from '../world/smsCodes';
import { newestVersion } from '../world/version';

const profileMissing = 1;

function session(person: Person) {
  return {
    token: logins.open(person),
    tim_id: person.id,
    pp_set_time: person.payPassword.time,
  };
}

function registered(phone: string): Person {
  const person = people.byPhone(phone);
  if (!person) throw new Refusal('该手机号未注册');
  return person;
}

export default serve(
  ServiceUser,
  {
    Login: ({ request }) => {
      const person = registered(request.phone);
      if (!person.provesPassword(request.password, request.timestamp_str)) {
        throw new Refusal('手机号或密码错误');
      }
      return new Answer(session(person), person.hasProfile ? 0 : profileMissing);
    },

    Register: ({ request }) => {
      smsCodes.use(request.phone, SubmitType.Register, request.SMS);
      return session(people.add(request.phone, request.password));
    },

    Logout: ({ token }) => void logins.close(token),

    ForgetPassword: ({ request }) => {
      const person = registered(request.phone);
      smsCodes.use(request.phone, request.user_submit_type, request.SMS);
      person.passwordDigest = request.password;
      logins.closeAll(person);
    },

    UpdateUserPassword: ({ user, request }) => {
      if (request.old_password !== user.passwordDigest) throw new Refusal('原密码错误');
      user.passwordDigest = request.new_password;
    },

    UpdateUserPhone: ({ user, request }) => {
      smsCodes.use(request.user_phone, SubmitType.Change_PhoneNum, request.SMS);
      if (people.byPhone(request.user_phone)) throw new Refusal('该手机号已注册');
      user.phone = request.user_phone;
    },

    UpdatePayPassword: ({ user, request }) => {
      if (!user.provesPayPassword(request.old_password, request.time)) {
        throw new Refusal('原支付密码错误');
      }
      user.payPassword = { digest: request.new_password, time: request.time };
    },

    UpdateLostPayPassword: ({ user, request }) => {
      if (request.phone_num !== user.phone) throw new Refusal('手机号与账户不符');
      smsCodes.use(user.phone, SubmitType.Reset_PayPassword, request.verification_code);
      user.payPassword = { digest: request.new_password, time: request.time };
    },

    CheckAppVersionNoLogin: () => newestVersion,
  },
  { open: ['Login', 'Register', 'Logout', 'ForgetPassword', 'CheckAppVersionNoLogin'] },
);
