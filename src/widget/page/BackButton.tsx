import { Pressable, StyleSheet } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import { thumbSize } from '../ThumbRoom';
import { Colors } from '../theme';
import { DrawnArrow } from './DrawnArrow';

interface BackButtonProps {
  /** For a coloured header. */
  isWhite?: boolean;
  /** Asked first where something could be lost. */
  onPress?: () => void;
}

/** Closes the screen, in place of the navigator's own arrow. */
export function BackButton({ isWhite, onPress = NavigationService.goBack }: BackButtonProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel="返回"
      style={styles.button}
      onPress={() => NavigationService.tapBack(onPress)}
    >
      <DrawnArrow tintColor={isWhite ? Colors.surface : Colors.text} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Where the navigator's own arrow stands, with room for a thumb.
  button: {
    width: thumbSize,
    height: thumbSize,
    marginLeft: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
