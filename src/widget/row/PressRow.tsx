import type { ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

interface PressRowProps {
  onPress?: () => void;
  /** Dims while it is pressed. */
  fades?: boolean;
  /** The row holds another control, such as a switch. */
  holdsControl?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white row that answers a press anywhere on it. */
export function PressRow({ onPress, fades, holdsControl, style, children }: PressRowProps) {
  if (!onPress) return <View style={[styles.row, style]}>{children}</View>;
  const Touchable = fades ? TouchableOpacity : Pressable;
  return (
    <Touchable
      // `TouchableOpacity` knows no `role` on phones.
      accessibilityRole={holdsControl ? undefined : 'button'}
      accessible={!holdsControl}
      onPress={() => onPress()}
      style={[styles.row, style]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', backgroundColor: '#fff' },
});
