import { type ReactNode, useState } from 'react';

import { HeaderButton } from '../page/HeaderButton';
import { PageContainer } from '../page/PageContainer';
import { useHeader } from '../page/useHeader';
import { TextField, type TextFieldProps } from './TextField';

interface TextEditPageProps extends Omit<TextFieldProps, 'value' | 'onChangeText'> {
  title: string;
  /** The header's button. */
  action: string;
  text?: string;
  /** Hears every change, as for a warning. */
  onChangeText?: (text: string) => void;
  /** Stands in place of the back button. */
  left?: ReactNode;
  onSubmit: (text: string) => void;
  children?: ReactNode;
}

/** A page on which one text is written and handed on by the button in its header. */
export function TextEditPage(props: TextEditPageProps) {
  const { title, action, text: given, left, onChangeText, onSubmit, children, ...field } = props;
  const { isEditable = true, placeholder = title } = field;
  const [text, setText] = useState(given ?? '');

  const change = (changed: string) => {
    setText(changed);
    onChangeText?.(changed);
  };

  useHeader({
    title,
    left,
    right: isEditable ? <HeaderButton text={action} onPress={() => onSubmit(text)} /> : null,
  });

  return (
    <PageContainer isGrey>
      <TextField
        {...field}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        value={text}
        onChangeText={change}
      />
      {children}
    </PageContainer>
  );
}
