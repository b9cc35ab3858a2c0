import { Pressable } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Picture } from './Picture';

/** A small picture that a tap shows large. */
export const LargePicture = ({ url, size }: { url: string; size: number }) => (
  <Pressable
    role="button"
    accessibilityLabel="查看图片"
    onPress={() => NavigationService.gotoChatShowLargePic({ url })}
  >
    <Picture uri={url} size={size} />
  </Pressable>
);
