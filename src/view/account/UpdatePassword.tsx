/*
 * Changes the login password from three inputs: the old one, the new one and its repeat. The
 * form's rules judge each field alone and keep the button disabled until all pass; comparisons
 * between fields wait for the submit. Success leads to the login screen, and a lost answer leads
 * to an offer to go there.
 */
import { StyleSheet } from 'react-native';
import { md5 } from '@/core/cipher';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceUser } from '@/service/ServiceUser';
import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { PasswordInput } from '@/widget/form/PasswordInput';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { offerLogin } from './offerLogin';
import { newPasswordRule } from './rules';

/**
 * The names must match the keys of the form's values, since each row binds itself through
 * `form.text(name)`.
 */
const fields = [
  ['oldPassword', '原密码', '填写原密码'],
  ['newPassword', '新密码', '填写新密码'],
  ['affirmPassword', '确认密码', '请重新输入新密码'],
] as const;

export default function UpdatePassword() {
  useHeader({ title: '修改登录密码' });
  const form = useForm(
    { oldPassword: '', newPassword: '', affirmPassword: '' },
    {
      oldPassword: newPasswordRule('请输入正确的密码'),
      newPassword: newPasswordRule('请输入6位密码'),
      affirmPassword: newPasswordRule('请输入正确的密码'),
    },
  );
  const { oldPassword, newPassword, affirmPassword } = form.values;

  // Only called through `submitOnce`. Both passwords are hashed alone, and the time travels beside
  // them as a string of milliseconds.
  const _onSet = () =>
    new ServiceUser().callUpdateUserPassword({
      old_password: md5(oldPassword),
      new_password: md5(newPassword),
      time: String(Date.now()),
    });

  // Compares the fields before sending. The old password is checked first, so typing the same text
  // in all three fields is refused as unchanged, not accepted as a matching repeat.
  function _contrastPassword() {
    if (newPassword === oldPassword) return toast('新密码不能与原密码相同');
    if (newPassword !== affirmPassword) return toast('两次输入密码不一致');
    void submitOnce(_onSet, {
      // The login screen ends the session.
      onSuccess: NavigationService.gotoLogin,
      toast: '修改成功',
      // Without an answer the old password may or may not still hold, so the user is asked before
      // leaving for the login.
      onUnknown: () => void offerLogin('登录密码可能已修改，请用新密码重新登录试试'),
    });
  }

  return (
    <FormPage
      action="完成"
      disabled={!form.passes()}
      onSubmit={_contrastPassword}
      footer={
        <Button
          kind="link"
          name="忘记原密码?"
          style={styles.link}
          onPress={() => NavigationService.gotoForgetPassword({ linkFrom: 1 })}
        />
      }
    >
      <Section
        title="使用绑定的账号+登录密码登录,更加简便快捷"
        note="密码必须是字母,数字,符号两两组合,不能带有空格"
      >
        {fields.map(([name, title, placeholder]) => (
          <PasswordInput
            key={name}
            title={title}
            placeholder={placeholder}
            style={styles.row}
            inputStyle={styles.input}
            {...form.text(name)}
          />
        ))}
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15 },
  input: { fontSize: 16 },
  link: { alignSelf: 'center', marginTop: 10, fontSize: 15 },
});
