/*
 * Collects the facts and pictures of one clinic visit and writes them to a health file. Whether
 * the route brings a visit decides between a change and an insertion. Pictures have an upload of
 * their own, and `send` waits for their ids before it writes the record that refers to them.
 * `submitOnce` runs `send` and is told what to show on failure, what to emit and how far to go
 * back.
 */
import { timePattern } from '@/core/dateFormat';
import { toast } from '@/core/events';
import type { HealthEntryParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type CaseHistoryInfo,
  departments,
  ServiceCaseHistory,
} from '@/service/ServiceCaseHistory';
import { DateRow } from '@/widget/form/DateRow';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { HealthEvents } from './caseReports';

/** Adds a visit to a clinic to a health file, or changes one. */
export default function AddCaseHistory({ route }: ScreenProps<HealthEntryParam<CaseHistoryInfo>>) {
  // Two different ids are in play: `id` in the route is that of the health file, `visit.id` that
  // of the visit.
  const { data: visit, id: case_report_id } = route.params;
  useHeader({ title: '病历' });
  const service = new ServiceCaseHistory();

  // `??` falls back only on null or undefined, so a stored department 0 or an empty text is kept
  // when a visit is changed.
  const form = useForm({
    clinic_hospital: visit?.clinic_hospital ?? '',
    clinic_time: visit?.clinic_time ?? '2018-09-29',
    clinic_center: visit?.clinic_center ?? 0,
    clinic_description: visit?.clinic_description ?? '',
  });
  // A new visit has no id yet, so its pictures are uploaded under the id of the health file. A
  // visit that stands starts with the ids it already has.
  const pictures = useUploadedPictures(
    ({ path }) =>
      service.callAddCaseHistoryImage({ case_history_id: visit?.id ?? case_report_id }, [path]),
    { ids: visit?.clinic_pictures ?? [], addressOf: (id) => service.getUrlGetCaseHistoryImage(id) },
  );

  const send = async () => {
    const fields = { ...form.values, clinic_pictures: await pictures.ids(), case_report_id };
    return visit
      ? service.callSaveCaseHistory({ id_: visit.id, ...fields })
      : service.callInsertCaseHistory(fields);
  };

  const confirm = () => {
    const { clinic_hospital, clinic_time, clinic_description } = form.values;
    // The department is left out of this test: it starts at 0, which `!` would take for missing.
    // Pictures are only counted here, as their ids are not awaited before `send`.
    if (!pictures.count() || !clinic_time || !clinic_hospital || !clinic_description) {
      return toast('请填写必要信息!');
    }
    return submitOnce(send, {
      failure: visit ? '更新病历信息失败' : '上传病史信息失败',
      event: HealthEvents.AddCaseHistorySuccess,
      back: 1,
    });
  };

  return (
    <FormPage action="确定" onSubmit={confirm}>
      <Section title={'病史描述\u2003'}>
        <FormRow
          title={'医\u2003\u2003院\u2003'}
          accessibilityLabel="医院"
          placeholder="不能超过20字"
          maxLength={20}
          limitText="不能超过20字"
          {...form.text('clinic_hospital')}
        />
        <DateRow
          title={'时\u2003\u2003间\u2003'}
          pattern={timePattern}
          {...form.field('clinic_time')}
        />
        <FormLine title={'科\u2003\u2003室\u2003'}>
          <DropDown label="科室" options={departments} {...form.field('clinic_center')} />
        </FormLine>
        <FormRow
          title={'详情描述\u2003'}
          placeholder="不能超过80字"
          maxLength={80}
          limitText="不能超过80字"
          {...form.text('clinic_description')}
        />
      </Section>
      <Section title="上传病历图片">
        <PhotoPickerGrid {...pictures.grid} addText="添加病历图片" />
      </Section>
    </FormPage>
  );
}
