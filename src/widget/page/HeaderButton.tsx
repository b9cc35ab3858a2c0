/*
 * Shows a text as a button 44 points high, at half opacity while it is disabled.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface HeaderButtonProps {
  text: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
}

/** A word in the header that can be pressed. */
export function HeaderButton({
  text,
  onPress,
  color = Colors.surface,
  disabled,
}: HeaderButtonProps) {
  // `onPress` is called without arguments, so a handler with optional parameters doesn't take the
  // touch event for one of them.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => onPress()}
      style={styles.button}
    >
      <ZText style={[styles.text, { color }, disabled && styles.disabled]}>{text}</ZText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 15, height: 44, justifyContent: 'center' },
  text: { fontSize: 16 },
  disabled: { opacity: 0.5 },
});
