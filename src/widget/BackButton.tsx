import { StyleSheet } from 'react-native';

import { ImageRoots } from '../core/config';
import { NavigationService } from '../navigation/NavigationService';
import { ImageButton } from './ImageButton';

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
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 22, height: 22, marginVertical: 11, marginHorizontal: 15 },
});
