/*
 * Lays out one text that its owner holds: an optional caption, the input and, below it, a count.
 * Each change goes to the owner first, and a full field then brings up a toast. The count needs a
 * `maxLength` and can be hidden or replaced by the owner's words.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native';

import { toast } from '@/core/events';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { ZTextInput } from './ZTextInput';

export interface TextFieldProps
  extends Pick<TextInputProps, 'placeholder' | 'maxLength' | 'autoFocus' | 'accessibilityLabel'> {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Also names the field for a screen reader when no `accessibilityLabel` is given; the
   * placeholder comes last.
   */
  label?: string;
  /** Said when the field is full. */
  limitText?: string;
  hidesCount?: boolean;
  /** In place of the usual count. */
  countText?: string;
  isMultiline?: boolean;
  isEditable?: boolean;
}

/** One text of a form, with its caption and, where its length is limited, the room left. */
export function TextField(props: TextFieldProps) {
  const { value, onChangeText, label, placeholder, maxLength, limitText } = props;
  // A read-only field hides its count by default, as there is no room left to tell of;
  // `hidesCount={false}` still shows it.
  const { isMultiline, isEditable = true, autoFocus, hidesCount = !isEditable } = props;

  const change = (text: string) => {
    onChangeText(text);
    // With a `maxLength` of 10, the tenth character brings the toast, and so does a later change
    // that leaves ten. The test against undefined lets 0 count as a limit.
    if (maxLength !== undefined && text.length >= maxLength) toast(limitText);
  };

  return (
    <View>
      {label ? <ZText style={styles.label}>{label}</ZText> : null}
      <View style={styles.field}>
        <ZTextInput
          value={value}
          onChangeText={change}
          placeholder={placeholder}
          accessibilityLabel={props.accessibilityLabel ?? label ?? placeholder}
          maxLength={maxLength}
          editable={isEditable}
          autoFocus={autoFocus}
          multiline={isMultiline}
          style={isMultiline ? styles.multiline : styles.input}
        />
      </View>
      {maxLength !== undefined && !hidesCount ? (
        <ZText style={styles.count}>{props.countText ?? `${value.length}/${maxLength}`}</ZText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: 15, paddingTop: 15, fontSize: 14, color: Colors.muted },
  field: { marginTop: 12, paddingHorizontal: 15, backgroundColor: Colors.surface },
  input: { height: 48, fontSize: 16 },
  multiline: { height: 160, paddingVertical: 12, fontSize: 16, textAlignVertical: 'top' },
  count: {
    alignSelf: 'flex-end',
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 12,
    color: Colors.muted,
  },
});
