/*
 * Draws one form of three text fields for the screens that differ only in their title. `useForm`
 * takes the start values and a check for each field, and `form.passes()` keeps the button disabled
 * until it holds. Submitting then just opens the code screen.
 */
import { StyleSheet } from 'react-native';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** About a person for whom a code is made. What is typed goes nowhere. */
export function SceneForm({ title }: { title: string }) {
  useHeader({ title });
  const form = useForm(
    { name: '', address: '', telephoneNumber: '' },
    {
      // Each check returns its message when the value fails and `false` when it passes, because
      // `!ok && text` stops at the first false part. A name that `IsChinese` accepts gives
      // `false`, another gives the text.
      name: (name) => !Util.IsChinese(name) && '请输入姓名',
      address: (address) => !Util.IsAddress(address) && '请输入地址',
      telephoneNumber: (number) => !Util.IsCorrectPhone(number) && '请输入联系号码',
    },
  );
  return (
    <FormPage
      action="生成二维码"
      disabled={!form.passes()}
      onSubmit={NavigationService.gotoToolBoxQRcode}
    >
      <Section>
        <FormRow
          inputStyle={styles.input}
          title="姓名："
          placeholder="输入您的姓名"
          {...form.text('name')}
        />
        <FormRow
          inputStyle={styles.input}
          title="现居地址："
          placeholder="输入居住地址"
          {...form.text('address')}
        />
        <FormRow
          inputStyle={styles.input}
          title="家人联系方式："
          placeholder="输入家人联系方式"
          {...form.text('telephoneNumber')}
        />
        <FormLine title="有无病史">
          <Button
            kind="outline"
            size="small"
            name="查看云病例"
            style={styles.small}
            onPress={() => showAlert('点击了云病例')}
          />
        </FormLine>
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  input: { textAlign: 'right' },
  small: { alignSelf: 'flex-end' },
});
