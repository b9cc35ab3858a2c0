import { StyleSheet } from 'react-native';

import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageButton } from '../ImageButton';

interface BackButtonProps {
  /** A file name of the profile pictures. */
  picture?: string;
  /** Asked first where something could be lost. */
  onPress?: () => void;
}

/** Closes the screen. For white headers, where the navigator's own arrow could not be seen. */
export function BackButton({
  picture = 'backNew.png',
  onPress = NavigationService.goBack,
}: BackButtonProps) {
  return (
    <ImageButton
      label="返回"
      source={{ uri: ImageRoots.MINE_ICON + picture }}
      style={styles.picture}
      onPress={() => NavigationService.tapBack(onPress)}
    />
  );
}

const styles = StyleSheet.create({
  // Where the navigator's own arrow stands, with room for a thumb.
  picture: { width: 16, height: 20, marginVertical: 12, marginLeft: 18, marginRight: 10 },
});
