import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots, LQUrl } from '@/core/config';
import { AppEvents, EventNames, toast } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { WeChatLoginFlow } from '@/navigation/WeChatLoginFlow';
import { fillDeviceReport, pushType } from '@/platform/DeviceInfo';
import { OpenAppMarket } from '@/platform/OpenAppMarket';
import { WeChatService } from '@/platform/WeChatService';
import { XGPushService } from '@/platform/XGPushService';
import { RequestCheckAppVersionNoLogin, ServiceUser } from '@/service/ServiceUser';
import { ServiceUserState } from '@/service/session/ServiceUserState';
import { Button } from '@/widget/Button';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { phoneRule } from '@/widget/form/phoneRule';
import { cancelled, refused, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { AccountPage, AgreementLine, logo } from './AccountPage';
import { longestPassword, PasswordField, PhoneField } from './fields';
import { canSignIn } from './rules';
import { ServerRootDialog } from './ServerRootDialog';

/** A reply with this code comes from an account that has no profile yet. */
const profileMissing = 1;
const iconHoldTime = 5000;

const gotoRegister = () => NavigationService.gotoRegister({ whereRegister: '来自登录的注册' });

async function _updateCheck(): Promise<void> {
  const request = Object.assign(new RequestCheckAppVersionNoLogin(), {
    rn_version_name: LQUrl.buildTime,
    native_version_name: await OpenAppMarket.getAppVersion(),
    push_type: pushType(),
    push_token: await XGPushService.getRegisterToken(),
  });
  const reply = await new ServiceUser().callCheckAppVersionNoLogin(await fillDeviceReport(request));
  const { has_update, message, url } = reply.data;
  if (!reply.success || !has_update) return;
  AppEvents.emit(EventNames.need_Update_App, { updateText: message, url, form: 'Login' });
}

async function _login(phone: string, password: string) {
  const pushToken = await XGPushService.getRegisterToken();
  if (!pushToken) return refused('服务初始化中');
  const reply = await ServiceUserState.callLogin(phone, password, pushToken);
  const { success, code, data } = reply;
  if (!success) return reply;
  if (!(await ServiceUserState.userLoginSuccess(data))) return cancelled;
  await StorageTokens.setUserPhone(phone);
  if (code === profileMissing) {
    NavigationService.gotoFillPersonalInformation({
      wxheadimgurl: '',
      wxnickname: '',
      isGetWXOpenInfo: false,
    });
  } else {
    NavigationService.gotoLQHome();
  }
  if (LQUrl.urlHost !== LQUrl.defHost) toast(`当前调试URL=${LQUrl.urlHost}`);
  return reply;
}

/** The gate of the app. Whoever comes here is signed out. */
export default function Login() {
  const form = useForm({ phone: '', password: '' }, { phone: phoneRule });
  const { phone, password } = form.values;
  const [isWXAppSupported, setIsWXAppSupported] = useState(false);
  const serverRoots = useRef<ModalHandle>(null);

  useHeader({
    ...WhiteNavigationOptions,
    title: '登录',
    left: <HeaderButton text="注册" color={Colors.text} onPress={gotoRegister} />,
    right: null,
  });

  useEffect(() => {
    void new WeChatService().isSupported().then(setIsWXAppSupported);
    // What is asked while a session ends goes unanswered.
    void ServiceUserState.userLogout().then(() => {
      if (Util.isAndroidPlatform()) void _updateCheck();
    });
  }, []);

  const canLogin = canSignIn(form);
  const login = () => void submitOnce(() => _login(phone, password));

  return (
    <AccountPage>
      <Pressable
        accessible={false}
        delayLongPress={iconHoldTime}
        onLongPress={() => serverRoots.current?.show()}
        style={styles.icon}
      >
        <Image source={logo} accessibilityLabel="Lumo" style={styles.logo} />
      </Pressable>
      <PhoneField field={form.text('phone')} icon="loginPhone.png" />
      <PasswordField
        field={form.text('password')}
        icon="loginPassword.png"
        maxLength={longestPassword}
        onSubmitEditing={canLogin ? login : undefined}
      />
      <ZText
        style={styles.forgotten}
        onPress={() => NavigationService.gotoForgetPassword({ linkFrom: 0 })}
      >
        忘记密码?
      </ZText>
      <Button size="wide" name="登录" disabled={!canLogin} onPress={login} />
      {isWXAppSupported ? <OtherSignIns /> : null}
      <AgreementLine text="登录即代表同意 " />
      <ServerRootDialog ref={serverRoots} />
    </AccountPage>
  );
}

function OtherSignIns() {
  const end = { uri: `${ImageRoots.MINE_ICON}lingxing.png` };
  return (
    <View style={styles.others}>
      <View style={styles.othersTitle}>
        <ZSplitLine style={styles.line} />
        <Image source={end} accessible={false} style={styles.lineEnd} />
        <ZText style={styles.othersText}>第三方登录</ZText>
        <Image source={end} accessible={false} style={styles.lineEnd} />
        <ZSplitLine style={styles.line} />
      </View>
      <ImageButton
        label="微信登录"
        source={{ uri: `${ImageRoots.MINE_ICON}wxCricle.png` }}
        style={styles.weChat}
        onPress={() => void new WeChatLoginFlow().WXLogin('来自登录界面')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginVertical: 30 },
  logo: { width: 80, height: 80, borderRadius: 10 },
  forgotten: {
    alignSelf: 'flex-end',
    paddingVertical: 12,
    lineHeight: 20,
    fontSize: 13,
    color: Colors.muted,
  },
  others: { marginTop: 48, marginBottom: 16, alignItems: 'center', rowGap: 20 },
  othersTitle: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1 },
  lineEnd: { width: 8, height: 8 },
  othersText: { marginHorizontal: 10, fontSize: 13, color: Colors.muted },
  weChat: { width: 50, height: 50 },
});
