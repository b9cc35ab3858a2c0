import { useEffect, useEffectEvent } from 'react';
import { DraftStore } from '@/core/DraftStore';
import { AppEvents, EventNames } from '@/core/events';
import type { ParamForAddEmergencyContact } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceProtect } from '@/service/ServiceProtect';
import { type Contact, ContactForm } from '@/widget/form/ContactForm';
import { confirmLeave, useLeaveCheck } from '@/widget/form/confirmLeave';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';

const draftKey = 'emergency';

type Given = Partial<ParamForAddEmergencyContact>;

function contactOf({ name = '', phone = '', relationType = 0, address = '' }: Given): Contact {
  return { name, phone, relation_type: relationType, address };
}

/** Adds somebody whom the user's alarm is to reach, or changes them. */
export default function AddEmergencyContactFromProtect({ route }: ScreenProps<Given>) {
  const { id = '' } = route.params;
  useHeader({ title: '添加紧急联系人' });
  const form = useForm(contactOf(route.params));
  const { name, phone, relation_type: relationType, address } = form.values;

  const restore = useEffectEvent((draft: Given) => form.reset(contactOf(draft)));
  useEffect(() => {
    if (id) return;
    DraftStore.getData(draftKey)
      .then((text) => text && restore(JSON.parse(text)))
      // A draft that cannot be read is none.
      .catch(() => {});
  }, [id]);

  const saveDraft = () =>
    DraftStore.setData(draftKey, JSON.stringify({ id: '', name, phone, relationType, address }));
  useLeaveCheck(Object.values(form.values).some(Boolean) && confirmLeave(saveDraft));

  const submit = () => {
    const service = new ServiceProtect();
    const done = { event: EventNames.emergencyListRefresh, back: 1 };
    if (id) {
      const save = () => service.callSaveEmergencyContact({ id, ...form.values });
      return submitOnce(save, { ...done, toast: '修改成功' });
    }
    return submitOnce(() => service.callInsertEmergencyContact(form.values), {
      ...done,
      toast: '添加成功',
      onSuccess() {
        AppEvents.emit(EventNames.guardianPageRefresh);
        DraftStore.removeData(draftKey).catch(() => {});
      },
    });
  };

  return <ContactForm form={form} onSubmit={submit} />;
}
