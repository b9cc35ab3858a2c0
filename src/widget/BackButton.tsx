import { ImageRoots } from '../core/config';
import { NavigationService } from '../navigation/NavigationService';
import { HeaderPicture } from './HeaderPicture';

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
    <HeaderPicture
      label="返回"
      source={{ uri: ImageRoots.MINE_ICON + picture }}
      onPress={onPress}
    />
  );
}
