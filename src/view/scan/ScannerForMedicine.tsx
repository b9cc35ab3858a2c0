/*
 * Adapts a medicine from the route to SampleMeetPage, turning its fields into labelled lines and
 * passing the same object on to the details screen.
 */
import { ScanCodeType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { MedicineDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ResponseGetCommonMedicineData } from '@/service/ServiceCommonMedicine';
import { SampleMeetPage } from './SampleMeetPage';

export default function ScannerForMedicine({ route }: ScreenProps<Partial<MedicineDetailParam>>) {
  // The default replaces a medicine that is undefined, not one that is null. A medicine that is
  // given is used as it is: unlike in ScannerForBooks, its missing fields are not filled from the
  // defaults.
  const { MedicineDetail: medicine = new ResponseGetCommonMedicineData() } = route.params;
  return (
    <SampleMeetPage
      title={medicine.goods_name}
      lines={[
        `药品名称：${medicine.goods_name}`,
        `生产厂家：${medicine.company_name}`,
        `成分：${medicine.element}`,
      ]}
      summary={`用法用量：${medicine.usage}`}
      onMore={() => NavigationService.gotoMedicineDetails({ medicineDetails: medicine })}
      objectId={medicine.medicine_id}
      objectType={ScanCodeType.ScanCode_Type_Medicine}
    />
  );
}
