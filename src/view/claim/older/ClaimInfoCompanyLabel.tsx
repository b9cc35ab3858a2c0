/*
 * Shows a company claim from the route as a head of name, telephone and activity above its label
 * sections. The head is drawn from the passed row alone, while LabelSections loads the labels by
 * the claim's id.
 */
import type { ClaimLabelParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ClaimAddressItem } from '@/service/records/claimRows';
import { FormPage } from '@/widget/form/FormPage';
import { ListNotice } from '@/widget/list/ListNotice';
import { useHeader } from '@/widget/page/useHeader';
import { LabelSections } from './LabelSections';
import { LabelsHead } from './LabelsHead';

export default function ClaimInfoCompanyLabel({
  route,
}: ScreenProps<Partial<ClaimLabelParam<ClaimAddressItem>>>) {
  const { data } = route.params;
  // Must stay above the early return, since hooks have to run in the same order on every render.
  useHeader({ title: '认领信息' });
  if (!data) return <ListNotice>没有找到认领信息</ListNotice>;
  return (
    <FormPage>
      <LabelsHead
        title={data.company_name}
        details={[data.company_telephone, data.company_active]}
        picture="round"
      />
      <LabelSections kind="company" id={data.id} />
    </FormPage>
  );
}
