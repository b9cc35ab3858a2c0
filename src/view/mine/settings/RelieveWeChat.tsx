/*
 * Asks for the login password and unbinds WeChat with it. The typed text stays in local state, and
 * the request carries what `loginDigest` makes of it. The button is disabled while the field is
 * empty.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { loginDigest } from '@/service/session/ServiceUserState';
import { FormPage } from '@/widget/form/FormPage';
import { PasswordInput } from '@/widget/form/PasswordInput';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** The longest login password that can be set. */
const longest = 20;

export default function RelieveWeChat() {
  useHeader({ title: '解绑微信' });
  const [password, setPassword] = useState('');

  // The event named here is the one the settings page gives to its profile load, so its WeChat row
  // can follow the change; renaming it in one place alone would leave that row showing the old
  // state.
  const unbind = () =>
    submitOnce(() => new ServicePersonalInfo().callRelieveWX(loginDigest(password)), {
      onSuccess: () => toast('微信解绑成功！'),
      failure: '密码错误，请重试',
      event: 'RefreshWXBindState',
      payload: {},
      back: 1,
    });

  return (
    <FormPage action="确定" disabled={!password} onSubmit={unbind}>
      <Section>
        <PasswordInput
          title="请输入登录密码："
          placeholder=""
          maxLength={longest}
          value={password}
          onChangeText={setPassword}
          style={styles.row}
        />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
