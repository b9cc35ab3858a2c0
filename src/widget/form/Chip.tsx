/*
 * Draws a pressable word in a rounded frame whose look and announced state both follow `isChosen`;
 * it holds no state itself.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ThumbRoom } from '../ThumbRoom';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface ChipProps {
  /** Whether one of its kind is chosen, or any number. */
  kind: 'radio' | 'checkbox';
  text: string;
  /**
   * Kept by the owner: a press only calls `onPress`, and the chip looks the same until a new value
   * is passed.
   */
  isChosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A word in a rounded frame that can be chosen. */
export const Chip = ({ kind, text, isChosen, onPress, style }: ChipProps) => (
  <Pressable
    role={kind}
    aria-checked={isChosen}
    style={[styles.chip, isChosen && styles.chosen, style]}
    onPress={() => onPress()}
  >
    <ThumbRoom />
    <ZText style={isChosen && styles.chosenText}>{text}</ZText>
  </Pressable>
);

/**
 * The radius is half the height, 16 of 32, which makes the ends half circles.
 */
const styles = StyleSheet.create({
  chip: {
    height: 32,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.disabled,
  },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  chosenText: { color: Colors.link },
});
