import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
} from 'react-native';

interface ImageButtonProps {
  source: ImageSourcePropType;
  /** What the picture does, for people who cannot see it. Empty where a text beside it says so. */
  label: string;
  style?: StyleProp<ImageStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
}

/** A picture that can be pressed. Without a handler it is a plain picture and lets touches through. */
export function ImageButton({ source, label, style, disabled, ...press }: ImageButtonProps) {
  const picture = <Image source={source} style={style} accessibilityLabel={label || undefined} />;
  if (!press.onPress && !press.onLongPress) return picture;
  return (
    <Pressable role="button" accessibilityLabel={label} disabled={disabled} {...press}>
      <Image source={source} style={style} accessible={false} />
    </Pressable>
  );
}
