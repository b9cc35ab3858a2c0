/*
 * Two rows for the forms: one shows a code in at most three lines, the other takes a text.
 */
import { StyleSheet } from 'react-native';
import { FormLine, FormRow, type FormRowProps } from '@/widget/form/FormRow';
import type { Form } from '@/widget/form/useForm';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { Contribution } from './contribution';

export interface FormProps {
  code: string;
  form: Form<Contribution>;
}

export const longestInput = 140;

export const CodeRow = ({ title = '网址:', code }: { title?: string; code: string }) => (
  <FormLine title={title}>
    <ZText style={styles.code} numberOfLines={3}>
      {code}
    </ZText>
  </FormLine>
);

/**
 * The caller's props are spread last, so its own `placeholder` or `maxLength` wins. The title "品牌"
 * gives "品牌:" and the hint "请输入品牌".
 */
export const InputRow = ({ title, ...row }: FormRowProps) => (
  <FormRow title={`${title}:`} placeholder={`请输入${title}`} maxLength={longestInput} {...row} />
);

const styles = StyleSheet.create({
  code: { ...TextStyles.detail, marginVertical: 8, fontSize: 16 },
});
