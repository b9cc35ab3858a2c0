import { useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { AppEvents, ServiceEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { RegisterParam } from '@/navigation/params';
import { XGPushService } from '@/platform/XGPushService';
import { ServiceUserState } from '@/service/session/ServiceUserState';
import { Button } from '@/widget/Button';
import { phoneRule } from '@/widget/form/phoneRule';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { enterAccount } from './enterAccount';
import { longestPassword, PasswordField, PhoneField } from './fields';
import { offerLogin } from './offerLogin';
import { canSignIn } from './rules';
import { WeChatLink } from './WeChatLink';

/** Ties a WeChat identity to the account that its owner has already. */
export function BindAccountForm({ wxheadimgurl = '', wxnickname = '', token = '' }: RegisterParam) {
  const form = useForm({ phone: '', password: '' }, { phone: phoneRule });
  const { phone, password } = form.values;
  const [asyncWXOpenInfo, setAsyncWXOpenInfo] = useState(true);

  async function weChatBind() {
    const pushToken = await XGPushService.getRegisterToken();
    const reply = await ServiceUserState.weChatBind(phone, password, token, pushToken);
    if (!reply.success || !reply.data.token) return { ...reply, success: false };
    if (!(await enterAccount(reply.data, phone, '绑定手机号码成功'))) return cancelled;
    if (asyncWXOpenInfo) {
      const profile = { headImg: wxheadimgurl, name: wxnickname };
      AppEvents.emit(ServiceEvents.asyncWeChatInfoFromRegister, profile);
    }
    NavigationService.gotoLQHome();
    return reply;
  }

  const box = asyncWXOpenInfo ? 'selectBox.png' : 'unselectbox.png';
  return (
    <>
      <WeChatLink headPicture={wxheadimgurl} />
      <Pressable
        role="checkbox"
        aria-checked={asyncWXOpenInfo}
        style={styles.choice}
        onPress={() => setAsyncWXOpenInfo(!asyncWXOpenInfo)}
      >
        <Image source={{ uri: ImageRoots.MINE_ICON + box }} accessible={false} style={styles.box} />
        <ZText style={styles.choiceText}>同步微信头像、昵称到该账号</ZText>
      </Pressable>
      <PhoneField field={form.text('phone')} />
      <PasswordField
        field={form.text('password')}
        placeholder="请输入登录密码"
        maxLength={longestPassword}
      />
      <Button
        size="wide"
        name="确定"
        disabled={!canSignIn(form)}
        onPress={() =>
          void submitOnce(weChatBind, {
            onUnknown: () => void offerLogin('微信可能已绑定，请用微信登录试试'),
          })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  box: { width: 14, height: 14, marginRight: 8 },
  choiceText: { fontSize: 13, color: Colors.muted },
});
