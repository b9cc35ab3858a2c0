/*
 * A round picture that can be tapped, with a spoken label that falls back to a general one.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
} from 'react-native';
import { ThumbRoom } from '../ThumbRoom';

interface AvatarButtonProps {
  source: ImageSourcePropType;
  label?: string;
  style?: StyleProp<ImageStyle>;
  onPress?: () => void;
}

export function AvatarButton({ source, label = '头像', style, onPress }: AvatarButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
      <ThumbRoom />
      <Image source={source} style={[styles.picture, style]} />
    </TouchableOpacity>
  );
}

/**
 * The radius is half of 60, which makes the circle; a `style` with another size needs its own
 * radius.
 */
const styles = StyleSheet.create({ picture: { width: 60, height: 60, borderRadius: 30 } });
