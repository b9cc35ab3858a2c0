import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
} from 'react-native';
import { ThumbRoom } from './ThumbRoom';

export interface ImageButtonProps {
  source: ImageSourcePropType;
  /** What the picture does, for people who cannot see it. Empty where a text beside it says so. */
  label: string;
  style?: StyleProp<ImageStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
}

/** A picture that can be pressed. Without a handler it is a plain picture and lets touches through. */
export function ImageButton(props: ImageButtonProps) {
  const { source, label, style, onPress, onLongPress, disabled } = props;
  if (!onPress && !onLongPress) {
    return <Image source={source} style={style} accessibilityLabel={label || undefined} />;
  }
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
    >
      <ThumbRoom />
      <Image source={source} style={style} accessible={false} />
    </Pressable>
  );
}
