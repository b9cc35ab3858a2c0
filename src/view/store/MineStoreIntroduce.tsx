/*
 * Draws a titled page with a picture row that only opens an alert and a name row of at most ten
 * characters, whose text no code here reads.
 */
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { ImageRow } from '@/widget/row/ImageRow';
import { Section } from '@/widget/row/Section';

/** A sample of the store's settings, which loads and saves nothing. */
export default function MineStoreIntroduce() {
  useHeader({ title: '店铺资料' });
  return (
    <FormPage>
      <Section>
        <ImageRow title="头像" onPress={() => showAlert('点击更换头像')} />
        <FormRow title="名称" placeholder="编辑店铺名称" maxLength={10} />
      </Section>
    </FormPage>
  );
}
