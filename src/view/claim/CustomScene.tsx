/*
 * Draws a small form straight from a table of fields, without the ClaimForm that the claims use.
 * The button is disabled until the checks pass, and then opens an alert; the values that were
 * typed are not passed on.
 */
import { validators } from '@/core/validators';
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { type Fields, rowsOf, useFields } from './form/fields';

const initial = { entryName: '', telephoneNumber: '', description: '' };

/**
 * The description has no check, so it can stay empty.
 */
const fields: Fields<typeof initial> = {
  entryName: {
    title: '项目名称：',
    placeholder: '增值税发票基本信息',
    check: [validators.IsChinese, '请输入项目名称'],
  },
  telephoneNumber: {
    title: '联系方式：',
    placeholder: '输入联系电话',
    keyboardType: 'phone-pad',
    check: [validators.IsCorrectPhone, '请输入联系电话'],
  },
  description: {
    title: '详细说明：',
    placeholder: '税号91310000MA0000000X',
    multiline: true,
    maxLength: 1000,
  },
};

/** A scene of the user's own. No service takes one. */
export default function CustomScene() {
  useHeader({ title: '自定义场景' });
  const form = useFields(initial, fields);
  return (
    <FormPage action="确定" disabled={!form.passes()} onSubmit={() => showAlert('', '你想干哈？')}>
      <Section>{rowsOf(form, fields)}</Section>
    </FormPage>
  );
}
