import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { RegisterParam } from '@/navigation/params';
import { WeChatLoginFlow } from '@/navigation/WeChatLoginFlow';
import { showAlert } from '@/platform/alert';
import { XGPushService } from '@/platform/XGPushService';
import { SubmitType } from '@/service/ServiceSMS';
import { ServiceUserState } from '@/service/session/ServiceUserState';
import { Button } from '@/widget/Button';
import { submitOnce } from '@/widget/form/submitOnce';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { AgreementLine, AppLogo } from './AccountPage';
import { enterAccount } from './enterAccount';
import { longestNewPassword, PasswordField, PhoneField, SmsCodeField } from './fields';
import { codeRule, newPasswordRule, phoneRule, useField } from './useField';
import { WeChatLink } from './WeChatLink';

const passwordRule = newPasswordRule('请输入6~20位密码');

/** A new account by phone number, SMS code and password, tied to a WeChat identity or not. */
export function RegisterForm(params: RegisterParam) {
  const { whereRegister, wxheadimgurl = '', wxnickname = '', token = '' } = params;
  const isFromWeChat = whereRegister === '来自微信的注册';
  const phone = useField(phoneRule);
  const code = useField(codeRule);
  const password = useField(passwordRule);
  const repeat = useField({
    accepts: passwordRule.accepts,
    refusal: (text) => (text === password.text ? undefined : '两次密码输入不一致'),
  });

  /** Only a wrong password or number is spoken of; any other field is shown by the cursor in it. */
  function isComplete(): boolean {
    if (!password.check() || !phone.check()) return false;
    const wrong = [code, repeat].find((field) => !field.passes());
    wrong?.focus();
    return !wrong;
  }

  async function register(weChatToken?: string) {
    const pushToken = await XGPushService.getRegisterToken();
    const own = [phone.text, password.text, code.text] as const;
    const isPlain = weChatToken === undefined;
    const { success, data } = isPlain
      ? await ServiceUserState.callRegister(...own, pushToken)
      : await ServiceUserState.callWXRegister(...own, weChatToken, pushToken);
    if (!success) return;
    if (!data.token) return isPlain ? showAlert('成功返回result为空') : undefined;
    await enterAccount(data, phone.text, '注册成功');
    NavigationService.gotoFillPersonalInformation({
      wxheadimgurl,
      wxnickname,
      isGetWXOpenInfo: false,
    });
  }

  async function _registerAndBindWeChat() {
    if (!isComplete()) return;
    const bindToken = await new WeChatLoginFlow().WXLogin('来自注册界面');
    if (bindToken) await submitOnce(() => register(bindToken));
  }

  const gotoBindAccount = () =>
    NavigationService.gotoRegister({
      ...{ wxheadimgurl, wxnickname, token },
      whereRegister: '来自微信绑定手机号码',
      showRegisterOrBindPhone: true,
    });

  return (
    <>
      {isFromWeChat ? <WeChatLink headPicture={wxheadimgurl} /> : <AppLogo />}
      <PhoneField field={phone} />
      <SmsCodeField field={code} phone={phone.text} purpose={SubmitType.Register} />
      <PasswordField
        field={password}
        placeholder="请输入6位密码"
        maxLength={longestNewPassword}
        isRight={password.passes()}
      />
      <PasswordField
        field={repeat}
        placeholder="重复输入密码"
        maxLength={longestNewPassword}
        isRight={repeat.passes()}
      />
      {isFromWeChat ? (
        <ZText style={styles.link} onPress={gotoBindAccount}>
          绑定已有的账号?
        </ZText>
      ) : null}
      <AgreementLine text="注册即代表阅读并同意" />
      <Button
        size="wide"
        name="注册"
        onPress={() => {
          if (isComplete()) void submitOnce(() => register(isFromWeChat ? token : undefined));
        }}
      />
      {isFromWeChat ? null : (
        <Button
          size="wide"
          kind="outline"
          name="注册并绑定微信"
          onPress={() => void _registerAndBindWeChat()}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', paddingVertical: 12, fontSize: 13, color: Colors.muted },
});
