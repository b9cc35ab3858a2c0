/*
 * Lays out the fields of an emergency contact on a form page and lets the button through only when
 * the required texts are there. The values live in the `form` that the caller passes, so saving
 * them is up to `onSubmit`.
 */
import { toast } from '@/core/events';
import { Section } from '../row/Section';
import { DropDown } from './DropDown';
import { FormPage } from './FormPage';
import { FormLine, FormRow } from './FormRow';
import type { Form } from './useForm';

export interface Contact {
  name: string;
  phone: string;
  /** `RelationType` */
  relation_type: number;
  address: string;
}

/**
 * Relation 0 is the position of '家人' in `contactRelations`, so a new contact starts with a valid
 * choice.
 */
export const noContact: Contact = { name: '', phone: '', relation_type: 0, address: '' };

/** The first four of `RelationType`. */
export const contactRelations = ['家人', '朋友', '同事', '配偶'];

/** The page on which an emergency contact is entered, of the guardian or of a health file. */
export function ContactForm({ form, onSubmit }: { form: Form<Contact>; onSubmit: () => unknown }) {
  const { name, phone, address } = form.values;
  // `FormPage` is given no `form` to check, so this is the only test before `onSubmit`. The
  // relation is left out because its 0 is a real choice.
  const confirm = () => (name && phone && address ? onSubmit() : toast('请填写必要信息'));
  return (
    <FormPage action="确定" onSubmit={confirm}>
      <Section>
        <FormRow
          title={'姓\u2003\u2003名\u2003'}
          accessibilityLabel="姓名"
          placeholder="最多输入15字"
          maxLength={15}
          limitText="名字不能超过15字哦！"
          {...form.text('name')}
        />
        <FormRow
          title={'电\u2003\u2003话\u2003'}
          accessibilityLabel="电话"
          keyboardType="phone-pad"
          maxLength={15}
          {...form.text('phone')}
        />
        <FormLine title={'关\u2003\u2003系\u2003'}>
          <DropDown label="关系" options={contactRelations} {...form.field('relation_type')} />
        </FormLine>
        <FormRow
          title={'通讯地址\u2003'}
          placeholder="最多输入50字"
          maxLength={50}
          {...form.text('address')}
        />
      </Section>
    </FormPage>
  );
}
