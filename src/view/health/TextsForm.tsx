/*
 * Turns a list of labels and field names into a form of short texts, at most 60 characters each,
 * and saves the result over the given record.
 */
import { EventNames } from '@/core/events';
import type { CaseReportInfo } from '@/service/ServiceCaseReport';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { orNone, saveCaseReport } from './caseReports';

type Field =
  | 'special_medicine_record'
  | 'special_medicine_record_description'
  | 'medicine_recent'
  | 'health_product_recent';

interface TextsFormProps {
  title: string;
  report: CaseReportInfo;
  rows: [label: string, field: Field][];
}

/** Changes a section of a health file that is nothing but texts. */
export function TextsForm({ title, report, rows }: TextsFormProps) {
  useHeader({ title });
  const form = useForm(Object.fromEntries(rows.map(([, field]) => [field, orNone(report[field])])));
  const save = () => saveCaseReport(report, form.values, { event: EventNames.guardianPageRefresh });
  return (
    <FormPage action="确定" onSubmit={save}>
      <Section>
        {rows.map(([label, field]) => (
          <FormRow
            key={field}
            title={label}
            placeholder="不能超过60字"
            maxLength={60}
            limitText="不能超过60字"
            {...form.text(field)}
          />
        ))}
      </Section>
    </FormPage>
  );
}
