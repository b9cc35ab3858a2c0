/*
 * Builds a form for a company's data from a single table. Each entry of fields gives a name, a
 * label, a prompt and a check, and from these come the starting values, the rules and the rows on
 * screen. useForm holds what is typed, and the save button is disabled until the form passes.
 */
import { StyleSheet, View } from 'react-native';
import { withLoading } from '@/core/events';
import { Util } from '@/core/Util';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** What a field asks for is also what is said when it is wrong. */
const fields = [
  ['companyName', '全  称', '请输入公司全称', Util.IsChinese],
  ['dutyParagraph', '税  号', '请输入税号', Util.IsDutyParagraph],
  ['address', '地  址', '请输入公司地址', Util.IsAddress],
  ['website', '网  址', '请输入公司网址', Util.IsWebsite],
  ['phone', '电话号码', '请输入电话号码', Util.IsTelephone],
  ['accountOpeningBank', '开户银行', '请输入开户银行', Util.IsChinese],
  ['bankAccount', '银行账号', '请输入银行卡号', Util.IsBankAccount],
  ['mailbox', '邮  箱', '请输入邮箱', Util.IsEmail],
] as const;

/**
 * Made from the table, so a field added there gets its starting value and its rule without a
 * change here.
 */
const empty = Object.fromEntries(fields.map(([name]) => [name, '']));
/**
 * A rule gives false for a text that fits and the prompt for one that does not: a mailbox refused
 * by IsEmail yields '请输入邮箱'. The gap in the pattern skips the label.
 */
const rules = Object.fromEntries(
  fields.map(([name, , wanted, fits]) => [name, (text: string) => !fits(text) && wanted]),
);

/** A company's data for invoices. They are checked, but kept nowhere. */
export default function Company() {
  useHeader({ title: '公司' });
  const form = useForm(empty, rules);
  const buttons = (
    <View style={styles.buttons}>
      <Button
        size="wide"
        kind="plain"
        name="重置"
        style={styles.button}
        onPress={() => showAlert('', '点击了重置')}
      />
      <Button
        size="wide"
        name="保存"
        disabled={!form.passes()}
        style={styles.button}
        onPress={() => withLoading(async () => {})}
      />
    </View>
  );
  return (
    <FormPage footer={buttons}>
      <Section>
        {fields.map(([name, title, placeholder]) => (
          <FormRow key={name} {...{ title, placeholder }} {...form.text(name)} />
        ))}
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', columnGap: 15 },
  button: { flex: 1 },
});
