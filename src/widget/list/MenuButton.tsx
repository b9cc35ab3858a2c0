import { Animated, Pressable, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface MenuButtonProps {
  text: string;
  style: { width: number | Animated.Value; backgroundColor: string };
  onPress: () => void;
}

/** Whoever has swiped a row open means that row, however short a time it stands there. */
const touch = () => {
  NavigationService.touchRow(true);
  return false;
};

/** An action that a swiped row uncovers. */
export const MenuButton = ({ text, style, onPress }: MenuButtonProps) => (
  <Animated.View style={[styles.button, style]} onStartShouldSetResponderCapture={touch}>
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
