/*
 * Lays out a form for a code received by text message, under a title that names a sample phone
 * number. The submit button and the help link each answer with an alert, and the page keeps no
 * state.
 */
import { StyleSheet } from 'react-native';

import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { VerifyCodeInput } from '@/widget/form/VerifyCodeInput';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';

/**
 * Appears only in the section title, already masked.
 */
const samplePhone = '138****0000';

export default function SMSVerify() {
  useHeader({ title: '短信验证码' });
  return (
    <FormPage action="确认支付" onSubmit={() => showAlert('确认支付')}>
      <Section title={`请输入手机${samplePhone}收到的短信验证码`}>
        <VerifyCodeInput
          title="验证码"
          placeholder="短信验证码"
          isDigits
          onPress={() => true}
          style={styles.row}
          inputStyle={styles.input}
          rightStyle={styles.ask}
        />
      </Section>
      <Button
        kind="link"
        size="small"
        name="收不到验证码?"
        onPress={() => showAlert('收不到肿么办?我也很绝望啊')}
        style={styles.help}
      />
    </FormPage>
  );
}

/**
 * `help` aligns itself to the end, which moves the link to the right without affecting the rest of
 * the form.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15 },
  input: { fontSize: 16 },
  ask: { color: Colors.link },
  help: { alignSelf: 'flex-end', marginTop: 8, marginRight: 15 },
});
