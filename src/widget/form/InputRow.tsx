import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { ZTextInput } from './ZTextInput';

export interface InputRowProps extends Omit<TextInputProps, 'style'> {
  onChangeText: (text: string) => void;
  /** The style of the row, not of the input in it. */
  style?: StyleProp<ViewStyle>;
  inputRef?: Ref<TextInput>;
  /** What stands after the input. */
  children?: ReactNode;
}

/** The row that the login and registration forms are made of. */
export function InputRow({ style, inputRef, children, ...input }: InputRowProps) {
  return (
    <View style={[styles.row, style]}>
      <ZTextInput {...input} ref={inputRef} style={styles.input} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minWidth: 0, fontSize: 14, color: '#000' },
});
