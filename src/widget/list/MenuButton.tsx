import { Animated, Pressable, StyleSheet } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { touchAsMeant } from './SettlingRow';

interface MenuButtonProps {
  text: string;
  style: { width: number | Animated.Value; backgroundColor: string };
  onPress: () => void;
}

/** An action that a swiped row uncovers: whoever has done so means that row, however new it is there. */
export const MenuButton = ({ text, style, onPress }: MenuButtonProps) => (
  <Animated.View style={[styles.button, style]} onStartShouldSetResponderCapture={touchAsMeant}>
    <Pressable role="button" style={styles.press} onPress={onPress}>
      <ZText style={styles.text} numberOfLines={1}>
        {text}
      </ZText>
    </Pressable>
  </Animated.View>
);

const styles = StyleSheet.create({
  button: { flexShrink: 0 },
  press: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: Colors.surface },
});
