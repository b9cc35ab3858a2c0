/*
 * Edits the two free texts on recent medicine and health products by handing their labels, field
 * names and the routed record to the shared form.
 */
import type { ScreenProps } from '@/navigation/stack';
import type { CaseReportInfo } from '@/service/ServiceCaseReport';
import { TextsForm } from './TextsForm';

export default function AddHealthRecentMsg({ route }: ScreenProps<CaseReportInfo>) {
  return (
    <TextsForm
      title="近期情况"
      report={route.params}
      rows={[
        ['最近用药\u2003 ', 'medicine_recent'],
        ['最近保健品 ', 'health_product_recent'],
      ]}
    />
  );
}
