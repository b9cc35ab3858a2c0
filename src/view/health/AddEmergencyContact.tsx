/*
 * Adds, changes or deletes one emergency contact with the same form. A contact in the route fills
 * the fields and brings the delete button, and its id turns the insertion into a change. All three
 * requests go through `submitOnce` with the same event and one step back.
 */
import { toast } from '@/core/events';
import type { HealthEntryParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type EmergencyContactData,
  ServiceCaseEmergencyContact,
} from '@/service/ServiceCaseEmergencyContact';
import { ContactForm, noContact } from '@/widget/form/ContactForm';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { HealthEvents } from './caseReports';

/**
 * Change and deletion use this as it stands; insertion replaces the failure text.
 */
const done = { event: HealthEvents.AddEmergencyContactSuccess, failure: '请求失败！', back: 1 };

/** Adds an emergency contact to a health file, changes or deletes one. */
export default function AddEmergencyContact({
  route,
}: ScreenProps<HealthEntryParam<EmergencyContactData>>) {
  const { data: contact, id: case_report_id } = route.params;
  const id = contact?.id_;
  // Only the editable fields are picked, so the values spread into a request cannot overwrite the
  // contact's `id`.
  const { name, phone, relation_type, address } = contact ?? noContact;
  const form = useForm({ name, phone, relation_type, address });
  const service = new ServiceCaseEmergencyContact();

  const confirm = () => {
    if (!case_report_id) return toast('请填写必要信息');
    const fields = { ...form.values, case_report_id };
    if (id) return submitOnce(() => service.callSaveEmergencyContact({ id, ...fields }), done);
    return submitOnce(() => service.callInsertEmergencyContact(fields), {
      ...done,
      failure: '请求失败!',
    });
  };

  const deleteEmergencyContact = () => {
    // The button shows for any contact that was passed, but a deletion needs its id.
    if (!id) return toast('参数错误');
    return submitOnce(() => service.callDeleteEmergencyContact({ id }), done);
  };

  // Stays below `deleteEmergencyContact`: a `const` cannot be read before its declaration has run.
  useHeader({
    title: '紧急联系人',
    right: contact ? <HeaderButton text="删除" onPress={deleteEmergencyContact} /> : null,
  });
  return <ContactForm form={form} onSubmit={confirm} />;
}
