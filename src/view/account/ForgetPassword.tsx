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
import { submitOnce } from '@/widget/form/submitOnce';
import { BackButton } from '@/widget/page/BackButton';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { useHeader } from '@/widget/page/useHeader';
import { AccountPage, AppLogo } from './AccountPage';
import { longestNewPassword, PasswordField, PhoneField, SmsCodeField } from './fields';
import { codeRule, newPasswordRule, payPasswordRule, phoneRule, useField } from './useField';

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
  const typedPhone = useField(phoneRule);
  const code = useField(codeRule);
  const password = useField(passwordRule);
  const phone = isSignedIn ? userPhone : typedPhone.text;

  async function next() {
    const reply = await new ServiceUser().callForgetPassword({
      phone,
      password: md5(password.text),
      SMS: code.text,
      user_submit_type: purpose,
    });
    if (!reply.success) return;
    NavigationService.gotoLogin();
    toast('修改成功');
  }

  const isComplete = password.isValid && code.isValid && (isSignedIn || typedPhone.isValid);
  return (
    <>
      {isSignedIn ? null : <PhoneField field={typedPhone} />}
      <SmsCodeField field={code} phone={phone} purpose={purpose} isOwnPhone={isSignedIn} />
      <PasswordField field={password} maxLength={longestNewPassword} isRight={password.passes()} />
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
  const code = useField(codeRule);
  const newPayPassword = useField(payPasswordRule);
  const repeat = useField({
    accepts: payPasswordRule.accepts,
    refusal: (text) =>
      payPasswordRule.refusal(text) ??
      (text === newPayPassword.text ? undefined : '两次密码输入不一致'),
  });

  async function _nextForgetPayPwd() {
    const time = String(Date.now());
    const reply = await new ServiceUser().callUpdateLostPayPassword({
      verification_code: code.text,
      new_password: md5(newPayPassword.text + time),
      time,
      phone_num: phone,
      user_submit_type: SubmitType.Reset_PayPassword,
    });
    if (reply.success) await StorageTokens.setPayPaswordTime(time);
    else toast('系统返回数据错误，请联系客服');
    return reply;
  }

  // A repeat that differs is refused on the press: the first entry may be the one to correct.
  const isRepeated = payPasswordRule.accepts(repeat.text);
  const isComplete = newPayPassword.isValid && code.isValid && isRepeated;
  return (
    <>
      <SmsCodeField field={code} phone={phone} purpose={SubmitType.Reset_PayPassword} isOwnPhone />
      <PasswordField
        field={newPayPassword}
        keyboardType="number-pad"
        maxLength={payPasswordLength}
        isRight={newPayPassword.passes()}
      />
      <PasswordField
        field={repeat}
        placeholder="重复输入密码"
        keyboardType="number-pad"
        maxLength={payPasswordLength}
        isRight={repeat.text === newPayPassword.text}
      />
      <Button
        size="wide"
        name="完成"
        disabled={!isComplete}
        onPress={() => {
          if (!repeat.check()) return;
          void submitOnce(_nextForgetPayPwd, { toast: '设置成功', back: 1 });
        }}
      />
    </>
  );
}
