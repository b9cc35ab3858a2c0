/*
 * Puts a photo picker grid into a form page and keeps no state itself, so this component does not
 * learn which pictures are picked.
 */
import { FormPage } from '@/widget/form/FormPage';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** A new coupon's pictures, which are not uploaded. */
export default function RuleImage() {
  useHeader({ title: '上传图片' });
  return (
    <FormPage action="提交">
      <Section>
        <PhotoPickerGrid />
      </Section>
    </FormPage>
  );
}
