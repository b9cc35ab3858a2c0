/*
 * Lists a medicine's fields in a single box, pairing each label of a fixed table with the field of
 * that name in the route parameters.
 */
import type { MedicineDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { InfoRows } from '@/widget/record/InfoRows';
import { FactBox, FactPage } from './FactPage';

/**
 * The order here is the order on the page. The const assertion keeps field names literal, so they
 * can index the typed record.
 */
const rows = [
  ['药品名称：', 'goods_name'],
  ['生产厂家：', 'company_name'],
  ['成分：', 'element'],
  ['用法用量：', 'usage'],
  ['功能：', 'functions'],
  ['注意事项：', 'notice'],
  ['禁忌：', 'taboo'],
  ['不良反应：', 'untoward_effect'],
  ['贮藏方法：', 'storage'],
] as const;

export default function MedicineDetails({ route }: ScreenProps<Partial<MedicineDetailsParam>>) {
  const { medicineDetails } = route.params;
  return (
    <FactPage title="药品详情">
      <FactBox>
        <InfoRows
          hasLines
          labelWidth={76}
          rows={rows.map(([label, field]) => [label, medicineDetails?.[field]])}
        />
      </FactBox>
    </FactPage>
  );
}
