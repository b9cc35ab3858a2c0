/*
 * Holds one text in local state and decides on submit what to say: a non-empty text brings up the
 * alert with `answer`, an empty one a toast with `whenEmpty`.
 */
import { useState } from 'react';
import { toast } from '@/core/events';
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

interface OneTextFormProps {
  title: string;
  placeholder: string;
  start?: string;
  action: string;
  whenEmpty: string;
  answer: string;
}

/** A form that no service stands behind: it takes a text and only answers with an alert. */
export function OneTextForm(props: OneTextFormProps) {
  const { title, placeholder, start = '', action, whenEmpty, answer } = props;
  // `start` counts only on the first render; a later change of the prop leaves the typed text
  // alone.
  const [text, setText] = useState(start);
  useHeader({ title });
  return (
    <FormPage action={action} onSubmit={() => (text ? showAlert(answer) : toast(whenEmpty))}>
      <Section>
        <FormRow placeholder={placeholder} value={text} onChangeText={setText} />
      </Section>
    </FormPage>
  );
}
