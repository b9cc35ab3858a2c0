import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Colors } from '../theme';
import { useFollowed } from '../useFollowed';

interface ZTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The app's text input. It passes on what was typed, and keeps it unless its owner passes a text. */
export function ZTextInput({
  value,
  defaultValue = '',
  onChangeText,
  style,
  ...props
}: ZTextInputProps) {
  const [typed, setTyped] = useFollowed(defaultValue);

  const change = (text: string) => {
    setTyped(text);
    onChangeText?.(text);
  };

  return (
    <TextInput
      placeholderTextColor={Colors.placeholder}
      underlineColorAndroid="transparent"
      {...props}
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
