import type { Ref } from 'react';
import { type KeyboardTypeOptions, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Colors } from '../theme';
import { useFollowed } from '../useFollowed';

interface ZTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** What a keyboard offers is no limit: a pasted text or a browser's keyboard brings anything. */
const refused: { [type in KeyboardTypeOptions]?: RegExp } = {
  'number-pad': /\D/g,
  numeric: /[^\d.-]/g,
  'decimal-pad': /[^\d.-]/g,
  'phone-pad': /[^\d+*#]/g,
};

/** The app's text input. It keeps its own text unless its owner passes one. */
export function ZTextInput({
  value,
  defaultValue = '',
  onChangeText,
  maxLength,
  style,
  ...props
}: ZTextInputProps) {
  const [typed, setTyped] = useFollowed(defaultValue);
  const forbidden = refused[props.keyboardType ?? 'default'];

  const change = (text: string) => {
    // Chinese keyboards also write digits in full width.
    const accepted = forbidden
      ? text.normalize('NFKC').replace(forbidden, '').slice(0, maxLength)
      : text;
    setTyped(accepted);
    onChangeText?.(accepted);
  };

  return (
    <TextInput
      placeholderTextColor="#999"
      underlineColorAndroid="transparent"
      {...props}
      // A pasted number may be written with spaces, which must not cost it its last digits.
      maxLength={forbidden ? undefined : maxLength}
      allowFontScaling={false}
      value={value ?? typed}
      onChangeText={change}
      style={[styles.input, style]}
    />
  );
}

/** A browser's own outline takes no width. */
const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;

const styles = StyleSheet.create({
  input: { height: 40, padding: 0, fontSize: 18, color: Colors.text, ...noOutline },
});
