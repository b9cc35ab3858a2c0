/*
 * Draws a nickname form with a single row, which starts from a default text and is not bound to
 * any state here; the form page gets no submit handler.
 */
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** A form that saves nothing: nicknames are changed in `PersonalInfo`. */
export default function UpdateNickName() {
  useHeader({ title: '修改昵称' });
  return (
    <FormPage action="确定">
      <Section note="中文或英文开头,限4-10个字符,一个中文汉字占两个字符.">
        <FormRow title="昵称:" defaultValue="晚风少年" inputStyle={{ fontSize: 18 }} />
      </Section>
    </FormPage>
  );
}
