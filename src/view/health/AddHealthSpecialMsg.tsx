/*
 * Edits the special medical history and its description. The shared form does the reading, the
 * length limit and the saving; here are only title and rows.
 */
import type { ScreenProps } from '@/navigation/stack';
import type { CaseReportInfo } from '@/service/ServiceCaseReport';
import { TextsForm } from './TextsForm';

export default function AddHealthSpecialMsg({ route }: ScreenProps<CaseReportInfo>) {
  return (
    <TextsForm
      title="特殊病史"
      report={route.params}
      rows={[
        ['特殊病史\u2003 ', 'special_medicine_record'],
        ['病史描述\u2003 ', 'special_medicine_record_description'],
      ]}
    />
  );
}
