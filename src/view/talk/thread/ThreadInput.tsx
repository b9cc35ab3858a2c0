/*
 * Renders a controlled text field with a submit button beside it. The text lives with the caller,
 * who hears of changes through `onChangeText`. The keyboard's send key and the button both end in
 * `onSubmit`, which is declared without arguments, so the caller reads the text from its own state
 * and empties it there if need be.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Button } from '@/widget/Button';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Colors } from '@/widget/theme';
import { useKeyboardCover } from '@/widget/useKeyboardHeight';

interface ThreadInputProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  onSubmit: () => void;
  /**
   * When true, focus wipes the caller's text through `onChangeText('')`, a half-written draft
   * included; left out, focus changes nothing.
   */
  emptiesOnFocus?: boolean;
  ref?: Ref<TextInput>;
}

/** The box below a thread. It rides on the keyboard. */
export function ThreadInput({ onSubmit, emptiesOnFocus, ...field }: ThreadInputProps) {
  const marginBottom = useKeyboardCover();
  return (
    <View style={[styles.box, { marginBottom }]}>
      <ZTextInput
        {...field}
        accessibilityLabel={field.placeholder}
        returnKeyType="send"
        style={styles.input}
        onFocus={() => emptiesOnFocus && field.onChangeText('')}
        onSubmitEditing={() => onSubmit()}
      />
      <Button name="提交" style={styles.button} onPress={onSubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    columnGap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 15,
    borderRadius: 20,
    fontSize: 15,
    backgroundColor: Colors.ground,
  },
  button: { minWidth: 76 },
});
