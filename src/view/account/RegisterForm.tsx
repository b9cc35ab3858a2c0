import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { RegisterParam } from '@/navigation/params';
import { WeChatLoginFlow } from '@/navigation/WeChatLoginFlow';
import { showAlert } from '@/platform/alert';
import { XGPushService } from '@/platform/XGPushService';
import { SubmitType } from '@/service/ServiceSMS';
import { ServiceUserState } from '@/service/session/ServiceUserState';
import { Button } from '@/widget/Button';
import { phoneRule } from '@/widget/form/phoneRule';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { AgreementLine, AppLogo } from './AccountPage';
import { enterAccount } from './enterAccount';
import { longestNewPassword, PasswordField, PhoneField, SmsCodeField } from './fields';
import { offerLogin } from './offerLogin';
import { codeRule, newPasswordRule, repeatRule } from './rules';
import { WeChatLink } from './WeChatLink';

const rules = {
  password: newPasswordRule('请输入6~20位密码'),
  phone: phoneRule,
  code: codeRule,
  repeat: repeatRule,
};

const onUnknown = () => void offerLogin('注册可能已成功，请用该手机号登录试试');

/** A new account by phone number, SMS code and password, tied to a WeChat identity or not. */
export function RegisterForm(params: RegisterParam) {
  const { whereRegister, wxheadimgurl = '', wxnickname = '', token = '' } = params;
  const isFromWeChat = whereRegister === '来自微信的注册';
  const form = useForm({ phone: '', code: '', password: '', repeat: '' }, rules);
  const { phone, code, password } = form.values;

  /** Only a wrong password or number is spoken of; any other field is shown by the cursor in it. */
  function isComplete(): boolean {
    if (!form.check('password', 'phone')) return false;
    const wrong = (['code', 'repeat'] as const).find((name) => !form.passes(name));
    if (wrong) form.focus(wrong);
    return !wrong;
  }

  async function register(weChatToken?: string) {
    const pushToken = await XGPushService.getRegisterToken();
    const own = [phone, password, code] as const;
    const isPlain = weChatToken === undefined;
    const reply = isPlain
      ? await ServiceUserState.callRegister(...own, pushToken)
      : await ServiceUserState.callWXRegister(...own, weChatToken, pushToken);
    const { success, data } = reply;
    if (!success) return reply;
    if (!data.token) {
      if (isPlain) showAlert('成功返回result为空');
      return { success: false as const, isTold: isPlain };
    }
    if (!(await enterAccount(data, phone, '注册成功'))) return cancelled;
    NavigationService.gotoFillPersonalInformation({
      wxheadimgurl,
      wxnickname,
      isGetWXOpenInfo: false,
    });
    return reply;
  }

  async function _registerAndBindWeChat() {
    if (!isComplete()) return;
    const bindToken = await new WeChatLoginFlow().WXLogin('来自注册界面');
    if (bindToken) await submitOnce(() => register(bindToken), { onUnknown });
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
      <PhoneField field={form.text('phone')} />
      <SmsCodeField field={form.text('code')} phone={phone} purpose={SubmitType.Register} />
      <PasswordField
        field={form.text('password')}
        placeholder="请输入6位密码"
        maxLength={longestNewPassword}
        isRight={form.passes('password')}
      />
      <PasswordField
        field={form.text('repeat')}
        placeholder="重复输入密码"
        maxLength={longestNewPassword}
        isRight={form.passes('repeat')}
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
          if (isComplete()) {
            void submitOnce(() => register(isFromWeChat ? token : undefined), { onUnknown });
          }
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
  link: {
    alignSelf: 'flex-end',
    paddingVertical: 12,
    lineHeight: 20,
    fontSize: 13,
    color: Colors.muted,
  },
});
