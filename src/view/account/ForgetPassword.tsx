import { md5 } from '@/core/cipher';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { LinkFromParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { SubmitType } from '@/service/ServiceSMS';
import { ServiceUser } from '@/service/ServiceUser';
import { sendPayPassword } from '@/service/session/provePayPassword';
import { Button } from '@/widget/Button';
import { tell } from '@/widget/dialog/ask';
import { phoneRule } from '@/widget/form/phoneRule';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { BackButton } from '@/widget/page/BackButton';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { useHeader } from '@/widget/page/useHeader';
import { useStoredPhone } from '@/widget/people/ownPhone';
import { AccountPage, AppLogo } from './AccountPage';
import { longestNewPassword, PasswordField, PhoneField, SmsCodeField } from './fields';
import { offerLogin } from './offerLogin';
import {
  codeRule,
  hasCode,
  mayHaveChanged,
  newPasswordRule,
  payPasswordRule,
  repeatRule,
} from './rules';

const passwordRule = newPasswordRule('请输入6~20位数字,字母,符号组合');
const payPasswordLength = 6;
const purposes = [
  SubmitType.ForgetPassword,
  SubmitType.Reset_Password,
  SubmitType.Reset_PayPassword,
];

/** Sets a new login or pay password for whoever has the account's phone in hand. */
export default function ForgetPassword({ route }: ScreenProps<LinkFromParam>) {
  const { linkFrom } = route.params;
  useHeader({
    ...WhiteNavigationOptions,
    title: '忘记密码',
    left: <BackButton />,
    right: null,
  });
  const purpose = purposes[linkFrom] ?? SubmitType.ForgetPassword;
  return (
    <AccountPage>
      <AppLogo />
      {purpose === SubmitType.Reset_PayPassword ? (
        <PayPasswordForm />
      ) : (
        <LoginPasswordForm purpose={purpose} />
      )}
    </AccountPage>
  );
}

function LoginPasswordForm({ purpose }: { purpose: number }) {
  const isSignedIn = purpose === SubmitType.Reset_Password;
  const userPhone = useStoredPhone();
  const form = useForm(
    { phone: '', code: '', password: '' },
    { phone: phoneRule, code: codeRule, password: passwordRule },
  );
  const { code, password } = form.values;
  const phone = isSignedIn ? userPhone : form.values.phone;

  const next = () =>
    submitOnce(
      () =>
        new ServiceUser().callForgetPassword({
          phone,
          password: md5(password),
          SMS: code,
          user_submit_type: purpose,
        }),
      {
        onSuccess: NavigationService.gotoLogin,
        toast: '修改成功',
        onUnknown: () => void offerLogin('登录密码可能已修改，请用新密码登录试试'),
      },
    );

  const isComplete =
    form.passes('password') && hasCode(form) && (isSignedIn || form.passes('phone'));
  return (
    <>
      {isSignedIn ? null : <PhoneField field={form.text('phone')} />}
      <SmsCodeField
        field={form.text('code')}
        phone={phone}
        purpose={purpose}
        isOwnPhone={isSignedIn}
      />
      <PasswordField
        field={form.text('password')}
        maxLength={longestNewPassword}
        isRight={form.passes('password')}
      />
      <Button size="wide" name="完成" disabled={!isComplete} onPress={next} />
    </>
  );
}

function PayPasswordForm() {
  // Never that of the profile, which is no more than a line on the business card.
  const phone = useStoredPhone();
  const form = useForm(
    { code: '', password: '', repeat: '' },
    {
      code: codeRule,
      password: payPasswordRule,
      repeat: (text, values) => payPasswordRule(text) || repeatRule(text, values),
    },
  );
  const { code, password, repeat } = form.values;

  function _nextForgetPayPwd() {
    // A repeat that differs is refused on the press: the first entry may be the one to correct.
    if (!form.check('repeat')) return;
    const time = String(Date.now());
    const request = {
      verification_code: code,
      new_password: md5(password + time),
      time,
      phone_num: phone,
      user_submit_type: SubmitType.Reset_PayPassword,
    };
    const send = () => new ServiceUser().callUpdateLostPayPassword(request);
    void submitOnce(() => sendPayPassword(time, send), {
      onSuccess: () => toast('设置成功'),
      back: 1,
      failure: '系统返回数据错误，请联系客服',
      onUnknown: () => void tell(mayHaveChanged),
    });
  }

  const isComplete = form.passes('password') && hasCode(form) && !payPasswordRule(repeat);
  return (
    <>
      <SmsCodeField
        field={form.text('code')}
        phone={phone}
        purpose={SubmitType.Reset_PayPassword}
        isOwnPhone
      />
      <PasswordField
        field={form.text('password')}
        isDigits
        maxLength={payPasswordLength}
        isRight={form.passes('password')}
      />
      <PasswordField
        field={form.text('repeat')}
        placeholder="重复输入密码"
        isDigits
        maxLength={payPasswordLength}
        isRight={repeat === password}
      />
      <Button size="wide" name="完成" disabled={!isComplete} onPress={_nextForgetPayPwd} />
    </>
  );
}
