import { useEffect, useState } from 'react';
import { md5 } from '@/core/cipher';
import { toast } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import type { LinkFromParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { SubmitType } from '@/service/ServiceSMS';
import { ServiceUser } from '@/service/ServiceUser';
import { Button } from '@/widget/Button';
import { phoneRule } from '@/widget/form/phoneRule';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { BackButton } from '@/widget/page/BackButton';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { useHeader } from '@/widget/page/useHeader';
import { AccountPage, AppLogo } from './AccountPage';
import { longestNewPassword, PasswordField, PhoneField, SmsCodeField } from './fields';
import { codeRule, hasCode, newPasswordRule, payPasswordRule, repeatRule } from './rules';

const passwordRule = newPasswordRule('请输入6~20位数字,字母,符号组合');
const payPasswordLength = 6;
const purposes = [
  SubmitType.ForgetPassword,
  SubmitType.Reset_Password,
  SubmitType.Reset_PayPassword,
];

/** Somebody who signed in by WeChat has no number on the phone, but one on the server. */
async function _getUserPhone(): Promise<string> {
  const stored = await StorageTokens.getUserPhone();
  return stored || (await new ServicePersonalInfo().callGetPersonalInfo()).data.phone;
}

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

function useOwnPhone(isWanted = true): string {
  const [userPhone, setUserPhone] = useState('');
  useEffect(() => {
    if (isWanted) void _getUserPhone().then(setUserPhone);
  }, [isWanted]);
  return userPhone;
}

function LoginPasswordForm({ purpose }: { purpose: number }) {
  const isSignedIn = purpose === SubmitType.Reset_Password;
  const userPhone = useOwnPhone(isSignedIn);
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
  const phone = useOwnPhone();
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
    const reply = await new ServiceUser().callUpdateLostPayPassword({
      verification_code: code,
      new_password: md5(password + time),
      time,
      phone_num: phone,
      user_submit_type: SubmitType.Reset_PayPassword,
    });
    if (reply.success) await StorageTokens.setPayPaswordTime(time);
    else toast('系统返回数据错误，请联系客服');
    return reply;
  }

  // A repeat that differs is refused on the press: the first entry may be the one to correct.
  const isRepeated = !payPasswordRule(repeat);
  const isComplete = form.passes('password') && hasCode(form) && isRepeated;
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
      <Button
        size="wide"
        name="完成"
        disabled={!isComplete}
        onPress={() => {
          if (!form.check('repeat')) return;
          void submitOnce(_nextForgetPayPwd, { toast: '设置成功', back: 1 });
        }}
      />
    </>
  );
}
