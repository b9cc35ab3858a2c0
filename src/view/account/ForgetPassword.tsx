import { md5 } from '@/core/cipher';
import { toast, withLoading } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import type { LinkFromParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { SubmitType } from '@/service/ServiceSMS';
import { ServiceUser } from '@/service/ServiceUser';
import { Button } from '@/widget/Button';
import { phoneRule } from '@/widget/form/phoneRule';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useMoneyMove } from '@/widget/money/useMoneyMove';
import { BackButton } from '@/widget/page/BackButton';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { useHeader } from '@/widget/page/useHeader';
import { useStoredPhone } from '@/widget/people/ownPhone';
import { AccountPage, AppLogo } from './AccountPage';
import { hasPayPasswordArrived } from './changePayPassword';
import { longestNewPassword, PasswordField, PhoneField, SmsCodeField } from './fields';
import { codeRule, hasCode, newPasswordRule, payPasswordRule, repeatRule } from './rules';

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

  async function next() {
    const reply = await new ServiceUser().callForgetPassword({
      phone,
      password: md5(password),
      SMS: code,
      user_submit_type: purpose,
    });
    if (!reply.success) return reply;
    NavigationService.gotoLogin();
    toast('修改成功');
    return reply;
  }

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
      <Button
        size="wide"
        name="完成"
        disabled={!isComplete}
        onPress={() => void submitOnce(next)}
      />
    </>
  );
}

function PayPasswordForm() {
  // Never that of the profile, which is no more than a line on the business card.
  const phone = useStoredPhone();
  const move = useMoneyMove();
  const form = useForm(
    { code: '', password: '', repeat: '' },
    {
      code: codeRule,
      password: payPasswordRule,
      repeat: (text, values) => payPasswordRule(text) || repeatRule(text, values),
    },
  );
  const { code, password, repeat } = form.values;

  async function _nextForgetPayPwd() {
    const time = String(Date.now());
    const request = {
      verification_code: code,
      new_password: md5(password + time),
      time,
      phone_num: phone,
      user_submit_type: SubmitType.Reset_PayPassword,
    };
    const done = async () => {
      await StorageTokens.setPayPaswordTime(time);
      move.leave();
      toast('设置成功');
    };
    const reply = await withLoading(() => new ServiceUser().callUpdateLostPayPassword(request));
    if (reply.success) await done();
    else if (isOutcomeUnknown(reply)) {
      await move.findOut(() => hasPayPasswordArrived(password, time), done);
    } else if (!reply.code_message) toast('系统返回数据错误，请联系客服');
  }

  // A repeat that differs is refused on the press: the first entry may be the one to correct.
  const isRepeated = !payPasswordRule(repeat);
  const isComplete = form.passes('password') && hasCode(form) && isRepeated;
  const button = move.askAgain ?? {
    name: '完成',
    onPress: () => {
      if (form.check('repeat')) void move.once(_nextForgetPayPwd);
    },
  };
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
      <Button size="wide" {...button} disabled={!move.askAgain && !isComplete} />
    </>
  );
}
