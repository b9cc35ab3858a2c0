/*
 * Handles accounts: logging in and out, registering, changing passwords and phone, and tying a
 * WeChat identity to an account. The ways in share a few steps: a password or an SMS code proves
 * the person, and session or logins.open then gives out a token. An unknown WeChat identity is
 * refused with a bind token, which the register and bind methods take back. The methods in the
 * open list include those that a person needs before having a login.
 */
import { SubmitType } from '@/service/ServiceSMS';
import { ServiceUser } from '@/service/ServiceUser';
import { Refusal } from '../refusal';
import { Answer, serve } from '../serve';
import { devices } from '../world/devices';
import { logins, type Person, people } from '../world/people';
import { referrals } from '../world/referrals';
import { smsCodes } from '../world/smsCodes';
import { newestVersion } from '../world/version';
import { webLogins } from '../world/webLogins';
import { weChat } from '../world/weChat';

/**
 * Sent with a successful login, so the client gets its session even though the profile is still to
 * be filled in.
 */
const profileMissing = 1;

/**
 * Registers the push token for the person as well as opening a login, so it is used by the app's
 * methods; those for the mini program, which send no push token, call logins.open alone.
 */
function session(person: Person, pushToken: string) {
  devices.register(person.id, pushToken);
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

/**
 * The password arrives as a proof made with the timestamp, so it is checked by provesPassword and
 * not compared with the stored digest.
 */
function proved(login: { phone: string; password: string; timestamp_str: string }): Person {
  const person = registered(login.phone);
  if (!person.provesPassword(login.password, login.timestamp_str)) {
    throw new Refusal('手机号或密码错误');
  }
  return person;
}

export default serve(
  ServiceUser,
  {
    Login: ({ request }) => {
      const person = proved(request);
      return new Answer(
        session(person, request.push_token),
        person.hasProfile ? 0 : profileMissing,
      );
    },

    Register: ({ request }) => {
      // The code is used up before the account is added, so a wrong code creates nobody.
      smsCodes.use(request.phone, SubmitType.Register, request.SMS);
      const person = people.add(request.phone, request.password);
      referrals.followLink(person, request.share_code);
      return session(person, request.push_token);
    },

    Logout: ({ token }) => {
      const person = logins.person(token);
      // A token that leads to nobody ends quietly, so logging out twice is no error.
      if (!person) return;
      devices.forget(person.id);
      // Closes all logins of the person, not just the one that asked.
      logins.closeAll(person);
    },

    ForgetPassword: ({ request }) => {
      // Looks the phone up first, so an unknown number is refused before a code is spent on it.
      const person = registered(request.phone);
      smsCodes.use(request.phone, request.user_submit_type, request.SMS);
      person.passwordDigest = request.password;
      // Whoever was logged in with the old password has to log in again.
      logins.closeAll(person);
    },

    UpdateUserPassword: ({ user, request }) => {
      // Here the old password comes as the plain digest, without a timestamp, and so can be
      // compared directly.
      if (request.old_password !== user.passwordDigest) throw new Refusal('原密码错误');
      user.passwordDigest = request.new_password;
    },

    UpdateUserPhone: ({ user, request }) => {
      smsCodes.use(request.user_phone, SubmitType.Change_PhoneNum, request.SMS);
      // Asked again although the SMS service asked before sending, since the number may have been
      // taken in between.
      people.checkFree(request.user_phone);
      // The phone in the profile follows only while it equals the account's phone; a different one
      // stays. The comparison has to come before the next line overwrites user.phone.
      if (user.profile.phone === user.phone) user.profile.phone = request.user_phone;
      user.phone = request.user_phone;
    },

    UpdatePayPassword: ({ user, request }) => {
      if (!user.provesPayPassword(request.old_password, request.time)) {
        throw new Refusal('原支付密码错误');
      }
      // The time is kept beside the digest, and session returns it as pp_set_time.
      user.payPassword = { digest: request.new_password, time: request.time };
    },

    // The SMS code replaces the old pay password as proof, and it must have been sent to the
    // account's own phone.
    UpdateLostPayPassword: ({ user, request }) => {
      if (request.phone_num !== user.phone) throw new Refusal('手机号与账户不符');
      smsCodes.use(user.phone, SubmitType.Reset_PayPassword, request.verification_code);
      user.payPassword = { digest: request.new_password, time: request.time };
    },

    AppWebScanLoginAccept: ({ user, request }) => webLogins.accept(request.url, user),

    CheckAppVersionNoLogin: ({ deviceId }) => newestVersion(deviceId),

    WXLoginForApp: ({ request }) => {
      const identity = weChat.identityOf(request.code);
      const person = weChat.accountOf(identity);
      if (person) return session(person, request.push_token);
      // The refusal carries what the client needs to go on: the bind token for WXRegisterForApp or
      // WXBindForApp, and the identity's own data.
      throw new Refusal('该微信号尚未注册', 1, {
        token: weChat.bindToken(identity),
        access_token: identity.accessToken,
        openid: identity.openId,
      });
    },

    WXRegisterForApp: ({ request }) => {
      smsCodes.use(request.phone, SubmitType.Register, request.SMS);
      // Passes a function instead of a person, which leaves it to bind when, or whether, the
      // account is created.
      const person = weChat.bind(request.token, () => people.add(request.phone, request.password));
      referrals.followLink(person, request.share_code);
      return session(person, request.push_token);
    },

    WXBindForApp: ({ request }) => {
      // As the password is checked inside the function, a wrong one throws out of bind before it
      // gets a person.
      const person = weChat.bind(request.token, () => proved(request));
      return session(person, request.push_token);
    },

    WXLoginForSmallProgram: ({ request }) => {
      const identity = weChat.identityOf(request.code);
      const person = weChat.accountOf(identity);
      if (person) return { token: logins.open(person) };
      throw new Refusal('该微信号尚未注册', 1, { token: weChat.bindToken(identity) });
    },

    WXBindForSmallProgram: ({ request }) => ({
      token: logins.open(weChat.bind(request.token, () => proved(request))),
    }),

    // Roles are for an administrator to give, and no account of the app is one.
    UpdateUserRole: () => {
      throw new Refusal('没有权限修改用户角色');
    },

    WXBindForAppCurrentAccount: ({ user, request }) => {
      // The phone is set after the spread, so the account's own number replaces any phone in the
      // request and the password has to match the current user.
      weChat.bind(request.token, () => proved({ ...request, phone: user.phone }));
      return '';
    },

    // Gives out a bind token only for an identity without an account; the binding itself is left
    // to WXBindForAppCurrentAccount.
    WXCanBindForAppCurrentAccount: ({ request }) => {
      const identity = weChat.identityOf(request.code);
      if (weChat.accountOf(identity)) throw new Refusal('该微信号已绑定其他账号');
      return {
        access_token: identity.accessToken,
        open_id: identity.openId,
        wx_bind_token: weChat.bindToken(identity),
      };
    },
  },
  {
    open: [
      'Login',
      'Register',
      'Logout',
      'ForgetPassword',
      'CheckAppVersionNoLogin',
      'WXLoginForApp',
      'WXRegisterForApp',
      'WXBindForApp',
      'WXLoginForSmallProgram',
      'WXBindForSmallProgram',
      'WXCanBindForAppCurrentAccount',
    ],
  },
);
