/*
 * Keeps the text being written in its own state and hands it to the caller when the header button
 * is pressed. Each change in the input passes through one function that holds the text to the
 * limit. The input, the counter and the button all read that same state, so what is counted is
 * also what is submitted.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toast } from '../core/events';
import { HeaderButton } from './HeaderButton';
import { PageContainer } from './PageContainer';
import { useHeader } from './useHeader';
import { ZText } from './ZText';
import { ZTextInput } from './ZTextInput';

interface TextEditPageProps {
  title: string;
  /** The header's button. */
  action: string;
  text?: string;
  label?: string;
  placeholder?: string;
  maxLength?: number;
  /** Said when more is typed than fits. */
  limitText?: string;
  isMultiline?: boolean;
  isEditable?: boolean;
  onSubmit: (text: string) => void;
  children?: ReactNode;
}

/** A page on which one text is written and handed on by the button in its header. */
export function TextEditPage(props: TextEditPageProps) {
  const { title, action, label, placeholder, maxLength, limitText, isMultiline, onSubmit } = props;
  const { isEditable = true, children } = props;
  // The prop gives the starting text at the first render; a later change of it does not replace
  // what is being written.
  const [text, setText] = useState(props.text ?? '');

  // The button is made anew in each render, as its press must hand on the text of that render. A
  // page that cannot be edited has no button.
  useHeader({
    title,
    right: isEditable ? <HeaderButton text={action} onPress={() => onSubmit(text)} /> : null,
  });

  const change = (typed: string) => {
    // With a limit of 5, a pasted "abcdefg" is kept as "abcde" and the toast is shown. A limit of
    // 0 still counts as one.
    if (maxLength === undefined || typed.length <= maxLength) return setText(typed);
    setText(typed.slice(0, maxLength));
    toast(limitText);
  };

  return (
    <PageContainer style={styles.page}>
      {label ? <ZText style={styles.label}>{label}</ZText> : null}
      <View style={styles.field}>
        <ZTextInput
          value={text}
          onChangeText={change}
          placeholder={placeholder}
          accessibilityLabel={placeholder ?? title}
          editable={isEditable}
          multiline={isMultiline}
          style={isMultiline ? styles.multiline : styles.input}
        />
      </View>
      {maxLength !== undefined && isEditable ? (
        <ZText style={styles.count}>{`${text.length}/${maxLength}`}</ZText>
      ) : null}
      {children}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#f5f5f7' },
  label: { paddingHorizontal: 15, paddingTop: 15, fontSize: 14, color: '#888' },
  field: { marginTop: 12, paddingHorizontal: 15, backgroundColor: '#fff' },
  input: { height: 48, fontSize: 16 },
  multiline: { height: 160, paddingVertical: 12, fontSize: 16, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end', padding: 10, fontSize: 12, color: '#999' },
});
