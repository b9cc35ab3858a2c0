/*
 * Draws a right-aligned input together with a hint of its own in place of the built-in
 * placeholder. While the value is empty, the hint stands to the left of an input just wide enough
 * for the cursor; with the first character the hint goes and the input fills the row.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface HintTextInputProps extends TextInputProps {
  /**
   * Required, since the hint and the width both follow from it; the input must be controlled.
   */
  value: string;
  ref?: Ref<Pick<TextInput, 'focus' | 'blur'>>;
}

/** An input at the right edge. Its hint is drawn apart, so that the cursor stands behind it. */
export function HintTextInput({ placeholder, style, ref, ...props }: HintTextInputProps) {
  const input = useRef<TextInput>(null);
  // A press anywhere in the row lands here, as an empty input is too narrow to hit.
  const focus = () => input.current?.focus();
  // A parent gets focus and blur only, not the whole native input.
  useImperativeHandle(ref, () => ({ focus, blur: () => input.current?.blur() }));
  const isEmpty = props.value === '';
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={focus}>
      {isEmpty ? (
        <ZText style={styles.hint} numberOfLines={1}>
          {placeholder}
        </ZText>
      ) : null}
      <ZTextInput
        {...props}
        ref={input}
        style={[styles.input, isEmpty ? styles.empty : styles.filled, style]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  hint: { flexShrink: 1, fontSize: 14, color: Colors.placeholder },
  input: { fontSize: 16, textAlign: 'right' },
  // Room for the cursor alone.
  empty: { width: 2 },
  filled: { flex: 1, minWidth: 0 },
});
